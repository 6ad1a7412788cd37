namespace Zuvanta.Tests;

/// <summary>The home screen, with the server that players get.</summary>
public sealed class HomeTests : GameStage, IDisposable
{
    readonly LocalFiles files = new();

    public HomeTests()
    {
        driver.BeforeFrame = AwaitRequests;
        Arrival.Start(driver);
    }

    public void Dispose()
    {
        Stage.Reset();
        files.Dispose();
    }

    [Fact]
    public void She_goes_on_talking_when_the_news_have_been_read()
    {
        Tap("home_button_news_round");
        Tap("button_close");
        Assert.True(driver.WaitUntil(static () => Driver.Find("voiceDialoguePanel") == null));
        Assert.True(driver.WaitUntil(static () => Driver.Find("voiceDialoguePanel") != null, 70));
    }

    void Tap(string button)
    {
        Assert.True(driver.WaitUntil(() => Driver.Find(button) is { } found && Driver.IsReachable(found)), button);
        driver.Wait(0.3f);
        driver.Tap(button);
    }
}
