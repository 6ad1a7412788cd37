namespace Zuvanta.Tests;

public sealed class DownloadTests : GameStage, IDisposable
{
    /// <summary>Stage time that passes at most while the server answers in real time.</summary>
    const float Patience = 300;

    readonly ServedContent content = new();

    public DownloadTests() => driver.BeforeFrame = static () => Thread.Sleep(1);

    public void Dispose() => content.Dispose();

    [Fact]
    public void The_player_sees_the_size_can_go_on_after_a_failure_and_comes_to_the_title()
    {
        bool isBroken = true;
        content.Add("Download/one", "first").Add("Download/two", "second").Publish();
        content.Answer = (file, response) =>
        {
            if (!isBroken || file.Contains("one")) return true;
            response.StatusCode = 500;
            response.Close();
            return false;
        };
        using var log = new LogCapture();
        Stage.LoadScene("Download");
        Assert.True(driver.WaitUntil(() => Driver.Find("downloadButton") != null, Patience));
        string size = $"size:{ContentServer.GetDownloadSize(ServedContent.Label).Result:N0}";
        Assert.Equal(size, TextOf("text"));

        driver.Wait(0.5f);
        driver.Tap("downloadButton");
        Assert.True(driver.WaitUntil(() => Driver.Find("downloadButton") != null, Patience));
        Assert.StartsWith("ダウンロードできませんでした。", TextOf("errText"));
        Assert.NotEqual(size, TextOf("text"));

        isBroken = false;
        // The first press of a key only shows which button is meant.
        driver.Press(Key.Enter);
        driver.Press(Key.Enter);
        Assert.True(driver.WaitUntil(() => TextOf("text").Contains("100.00％"), Patience));
        Assert.Equal("", TextOf("errText"));
        // The last byte has come, but may still be on its way to the disk.
        Assert.True(driver.WaitUntil(static () => ContentServer.GetDownloadSize(ServedContent.Label).Result == 0, Patience));
        Assert.True(driver.WaitUntil(static () => Stage.SceneName == OutGameAPIDataManager.loginSceneName, Patience));
    }
}
