/*
 * Drives the news panel from its first appearance after the login bonus to its reopening from the
 * menu. The constructor signs in and finishes the bonus; the test then puts its entries into
 * Replies before ComeHome loads the home scene. Rows are opened by index through Press, and the
 * star in Titles tells which ones still count as new.
 */
namespace Zuvanta.Tests;

public sealed class NewsTests : ServerStage
{
    /// <summary>
    /// One entry with a page, one without any address and one with a urlto address, so that the
    /// rows can be told apart by what a press does.
    /// </summary>
    const string Entries = """
        {"news_id":"a","category":1,"disp_date":"4月1日","disp_title":"page","news_url":"/news/a"},
        {"news_id":"b","category":7,"disp_date":"4月2日","disp_title":"title only","news_url":null},
        {"news_id":"c","category":2,"disp_date":"4月3日","disp_title":"browser","news_url":"urlto://nowhere"}
        """;

    static NewsPanelController? List => Stage.Find<NewsPanelController>();

    /// <summary>The titles in order, those that are marked as new with a star.</summary>
    static string[] Titles => [.. List!.newsItems.Children.Select(static row => row.Find<Label>("news_title")!.Text + (row.Find("new") is { ActiveSelf: true } ? "*" : ""))];

    public NewsTests()
    {
        SignIn();
        client.FinishLoginBonus();
    }

    [Fact]
    public void They_open_by_themselves_until_they_are_known_and_are_new_until_they_have_been_read()
    {
        Replies["news/app_info"] = $$"""{"new_info":[{{Entries}}]}""";
        ComeHome();
        Assert.True(driver.WaitUntil(static () => List is { mpActivated: true }));
        Assert.Equal(["page*", "title only*", "browser*"], Titles);
        // The flag stays false while the panel is open, and turns true only after button_close.
        Assert.False(client.LoginBonusFinished());
        driver.Wait(0.5f);
        Press(0);
        driver.Wait(0.5f);
        Assert.Equal(("page", "4月1日"), (List!.newsContentTitleHeader.Text, List.newsContentDateHeader.Text));
        driver.Tap("button_back");
        driver.Wait(0.5f);
        // The third row is judged by the log, where its address must appear.
        using (var log = new LogCapture())
        {
            Press(2);
            driver.Wait(0.5f);
            Assert.Contains(log.Lines, static line => line.Contains("nowhere"));
        }
        // Row 1 was not pressed, so it alone keeps its star.
        Assert.Equal(["page", "title only*", "browser"], Titles);
        driver.Tap("button_close");
        Assert.True(driver.WaitUntil(static () => client.LoginBonusFinished()));

        client.ResetLoginBonusFlag();
        client.FinishLoginBonus();
        ComeHome();
        Assert.True(driver.WaitUntil(static () => client.LoginBonusFinished()));
        Assert.Null(List);
        Assert.True(driver.WaitUntil(static () => client.RequestIDsEmpty()));
        SceneMenuButtonsController.instance!.ChangePanel("news");
        Assert.True(driver.WaitUntil(static () => List is { mpActivated: true }));
        // The middle title has lost its star without ever having been pressed.
        Assert.Equal(["page", "title only", "browser"], Titles);
    }

    void Press(int row) => driver.Tap(List!.newsItems.Children[row]);

    void ComeHome()
    {
        Stage.LoadScene(OutGameAPIDataManager.outGameSceneName);
        Assert.True(driver.WaitUntil(static () => SceneMenuButtonsController.instance is { lastPanel: "home" }));
    }
}
