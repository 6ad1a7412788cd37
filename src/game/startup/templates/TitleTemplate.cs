/*
 * Builds the title as a tree of scene objects: Title makes the four buttons and the two components
 * behind them, and Scene lays the buttons over the ground and the logo. The entrance is given the
 * same LoginManager that sits on the scene beside it.
 */
namespace Zuvanta.Startup;

/// <summary>The title: the game's name before the rising sun, and what to do next.</summary>
static class TitleTemplate
{
    const float ButtonStep = 150;

    public static SceneObject Title()
    {
        // Null until the buttons exist, because the entrance itself needs them. The lambdas below
        // read this variable when a button is pressed; handing over entrance.OnPlay directly would
        // bind the null of this moment.
        TitleEntrance entrance = null!;
        var newAccount = Kit.SecondaryButton("new", "新しいアカウントではじめる", At(3), sender => entrance.OnNewAccount(sender));
        var choices = new SceneObject("choices")
        {
            Place = Place.Fill(),
            Children =
            {
                Kit.PrimaryButton("play", "はじめる", At(0), sender => entrance.OnPlay(sender)),
                Kit.SecondaryButton("practise", "サーバーなしで練習", At(1), TitleEntrance.OnPractise),
                Kit.SecondaryButton("quit", "おわる", At(2), static _ => App.Quit()),
                newAccount,
            },
        };
        var login = new LoginManager();
        entrance = new() { Choices = choices, NewAccount = newAccount, Login = login };
        return Scene("title", [login, entrance], choices);
    }

    /// <summary>
    /// Rows go down from -420 in steps of 150, so row 3 lies at -870.
    /// </summary>
    static Place At(int row) => Kit.ButtonAt(0, -420 - row * ButtonStep, 560);

    static SceneObject Scene(string name, Component[] behaviour, params SceneObject[] contents)
    {
        var scene = new SceneObject(name)
        {
            Place = Place.Fill(),
            Components = { new Canvas() },
            Children =
            {
                new SceneObject("ground") { Place = Place.Fill(), Components = { new Picture("Title/ground") } },
                new SceneObject("logo") { Place = Place.Centre(1040, 440, 0, 660), Components = { new Picture("Title/logo") } },
                contents,
            },
        };
        foreach (var component in behaviour) scene.Add(component);
        return scene;
    }
}
