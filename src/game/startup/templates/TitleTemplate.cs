namespace Zuvanta.Startup;

/// <summary>The title: the game's name before the rising sun.</summary>
static class TitleTemplate
{
    public static SceneObject Build()
    {
        TitleEntrance entrance = null!;
        var newAccount = Kit.SecondaryButton("new", "新しいアカウントではじめる", Kit.ButtonAt(0, -740, 560), sender => entrance.OnNewAccount(sender));
        var choices = new SceneObject("choices")
        {
            Place = Place.Fill(),
            Children =
            {
                Kit.PrimaryButton("play", "はじめる", Kit.ButtonAt(0, -420, 560), sender => entrance.OnPlay(sender)),
                Kit.SecondaryButton("practise", "サーバーなしで練習", Kit.ButtonAt(0, -580, 560), sender => entrance.OnPractise(sender)),
                newAccount,
            },
        };
        var login = new LoginManager();
        entrance = new() { Choices = choices, NewAccount = newAccount, Login = login };
        return new("title")
        {
            Place = Place.Fill(),
            Components = { new Canvas(), login, entrance },
            Children =
            {
                new SceneObject("ground") { Place = Place.Fill(), Components = { new Picture("Title/ground") } },
                new SceneObject("logo") { Place = Place.Centre(1040, 760, 0, 240), Components = { new Picture("Title/logo") } },
                choices,
            },
        };
    }
}
