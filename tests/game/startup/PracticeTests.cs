/*
 * Walks from the house to the title, into the practice match and back, and then home, awaiting
 * each scene before the next tap.
 */
namespace Zuvanta.Tests;

/// <summary>The match at the title, for which nobody has to sign in.</summary>
public sealed class PracticeTests : PlayerStage
{
    static string Title => OutGameAPIDataManager.loginSceneName;

    [Fact]
    public void It_leads_back_to_the_title_and_leaves_the_way_home_open()
    {
        Arrival.Start(driver);
        Tap("bar_menu");
        Tap("menu_button_title");
        Await(static () => Stage.SceneName == Title);
        Tap("practise");
        Await(static () => GameKoikoi2.GetInstance() is { IsInit: true });
        GameKoikoi2.GetInstance()!.SceneBack();
        Await(static () => Stage.SceneName == Title);
        Tap("Title_tap");
        // Waits for any panel at all and compares it afterwards, so that a wrong one is named in
        // the failure instead of running into the time limit.
        Await(static () => SceneMenuButtonsController.instance is { lastPanel.Length: > 0 });
        Assert.Equal("home", SceneMenuButtonsController.instance!.lastPanel);
        Assert.True(Arrival.Pass(driver));
    }

    void Await(Func<bool> condition) => Assert.True(driver.WaitUntil(condition));
}
