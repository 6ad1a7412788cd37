namespace Zuvanta.Tests;

/// <summary>The server can't start with the game, as on a full disk, but can a moment later.</summary>
public sealed class LateServerTests : PlayerStage
{
    [Fact]
    public void A_newcomer_begins_like_any_other()
    {
        using var log = new LogCapture();
        ServerLink.OpenLater(static () => throw new IOException("No room."));
        TitleScene.GoesOnByItself = false;
        TitleScene.RebootScene();
        Tap("CautionObject");
        Tap("Title_tap");
        Assert.True(driver.WaitUntil(static () => Driver.Find("text_title")?.Get<Label>() is { Text: "サーバーがありません" }));
        var server = LocalServer.Start();
        ServerLink.OpenLater(() => server);
        Tap("button0");
        Tap("Title_tap");
        Tap("button0");
        Assert.True(driver.WaitUntil(static () => Driver.Find("nameInput") != null, 10));
    }
}
