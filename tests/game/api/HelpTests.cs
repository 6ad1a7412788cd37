/*
 * Checks when help opens by itself and how its pages answer to flicks. OpenAutoHelp remembers what
 * it has shown, so the order of calls in the first test decides the results.
 */
namespace Zuvanta.Tests;

public sealed class HelpTests : ServerStage
{
    [Fact]
    public void Help_opens_by_itself_once_and_about_ranks_again_at_the_second()
    {
        SignIn();
        var profile = client.userDataFromServer!.user_data.profile;
        Assert.Equal([false, true, false], new[] { "", "100001", "100001" }.Select(client.OpenAutoHelp));
        // At rank 1 this help is new; rank 2 opens it once more although it has been shown, and
        // rank 3 doesn't.
        Assert.Equal([true, true, false], new[] { 1, 2, 3 }.Select(rank =>
        {
            profile.battle_rank = rank;
            return client.OpenAutoHelp("100005");
        }));
    }

    [Fact]
    public void A_long_help_is_scrolled_and_its_pages_are_turned_by_a_flick()
    {
        SignIn();
        client.FinishLoginBonus();
        client.FinishLoginNews();
        SettingsSaveDataManager.LoadLocalSaveData().showedAutoHelp["100001"] = 0;
        // The doubled backslash leaves an escape for the JSON reader, as a real line break isn't
        // allowed inside a JSON text.
        string words = string.Concat(Enumerable.Repeat("札を合わせて取ります。\\n", 30));
        Replies["help/info"] = $$"""{"err":0,"help_page":[{"title":"一","description":"{{words}}"},{"title":"二","description":"{{words}}"}]}""";
        Stage.LoadScene(OutGameAPIDataManager.outGameSceneName);
        // Flicks would be lost under the fade, so the home panel must be there and the fade gone.
        Assert.True(driver.WaitUntil(static () => SceneMenuButtonsController.instance is { lastPanel: "home" } && Fade3.instance is not { canvasGroup.Alpha: > 0 }));
        HelpManager.instance!.StartHelpMOD("100005", isFirst: true);
        Assert.True(driver.WaitUntil(static () => Driver.Find("scrollArea") != null));
        driver.Wait(0.5f);
        var text = Driver.Find("scrollArea")!.Get<ScrollView>()!;

        Flick(text.Rect.WorldPosition, new(0, 200));
        Assert.True(text.Offset.Y > 100);
        // The upward scroll must not turn the page: the close button is only expected on the
        // second and last one.
        Assert.False(IsVisible("button_close"));
        Flick(text.Rect.WorldPosition, new(-200, 0));
        Assert.True(IsVisible("button_close"));
        Assert.False(IsVisible("button_right"));
    }
}
