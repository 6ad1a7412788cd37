/*
 * Serves two files from a local content server and breaks the second, to see that the title
 * reports the failure and later fetches only what is missing. The switch isBroken is shared with
 * the answering callback, so the test can mend the server midway.
 */
namespace Zuvanta.Tests;

public sealed class TitleDownloadTests : GameStage, IDisposable
{
    readonly ServedContent content = new();

    public TitleDownloadTests()
    {
        driver.BeforeFrame = static () =>
        {
            AwaitRequests();
            // What has arrived is written by other threads.
            Thread.Sleep(1);
        };
        ServerLink.Open(LocalServer.Start).Wait();
    }

    public void Dispose()
    {
        // The stage goes first, so that nothing in it still asks the server when that is closed.
        Stage.Reset();
        content.Dispose();
    }

    [Fact]
    public void The_title_offers_newer_content_and_goes_on_after_a_failure_where_it_was()
    {
        content.Add("Download/one", "first").Add("Download/two", "second").Publish();
        bool isBroken = true;
        content.Answer = (file, response) =>
        {
            // True lets the server answer as usual; false says that the response has been dealt
            // with here.
            if (!isBroken || !file.Contains("two")) return true;
            response.StatusCode = 500;
            response.Close();
            return false;
        };
        TitleScene.GoesOnByItself = false;
        TitleScene.RebootScene();
        using var log = new LogCapture();
        Tap("CautionObject");
        Tap("Title_tap");
        Tap("button0");
        Assert.True(driver.WaitUntil(static () => Driver.Find("text_title")?.Get<Label>() is { Text: "データのダウンロード" }));
        Tap("button1");
        Assert.True(driver.WaitUntil(static () => Driver.Find("text_title")?.Get<Label>() is { Text: "接続失敗" }));
        // Taken before the mending: the first file has arrived, so what is left has to equal the
        // size of Download/two alone.
        long left = ContentServer.GetDownloadSize(ServedContent.Label).Result;
        isBroken = false;
        Tap("button0");
        Tap("CautionObject");
        Tap("Title_tap");
        Tap("button0");
        Tap("button1");
        // The story goes on as long as the download, and then to its end or to a tap.
        Assert.True(driver.WaitUntil(static () => Driver.Find("Prologue_SkipButton") != null));
        Tap("Prologue_Obj");
        Assert.True(driver.WaitUntil(static () => Driver.Find("nameInput") != null, 10));
        Assert.Equal((content.InfoOf("Download/two").Size, 0), (left, ContentServer.GetDownloadSize(ServedContent.Label).Result));
    }

    void Tap(string button)
    {
        // A button can exist while something covers it, so the wait is for one that can be
        // reached, and its name is the message on failure.
        Assert.True(driver.WaitUntil(() => Driver.Find(button) is { } found && Driver.IsReachable(found)), button);
        driver.Wait(0.3f);
        driver.Tap(button);
    }
}
