/*
 * Holds the file "playing" without sharing, as a running game would, and expects the title to
 * refuse without creating the server's folder.
 */
namespace Zuvanta.Tests;

/// <summary>The player starts the game though it is open already.</summary>
public sealed class SecondStartTests : PlayerStage
{
    [Fact]
    public void The_second_one_says_so_and_leaves_the_data_alone()
    {
        using (File.Open(Path.Combine(UserFolder.Data, "playing"), FileMode.Create, FileAccess.ReadWrite, FileShare.None))
        {
            using var log = new LogCapture();
            ServerLink.OpenLater(LocalServer.Start);
            TitleScene.GoesOnByItself = false;
            TitleScene.RebootScene();
            Assert.True(driver.WaitUntil(static () => Driver.Find("text_title")?.Get<Label>() is { Text: "もう開いています" }, 30));
            Assert.False(Directory.Exists(Path.Combine(UserFolder.Data, "server")));
        }
        // The handle is closed by now, so the same start has to succeed and IsOpenElsewhere has to
        // be false again.
        LocalServer.Start();
        Assert.False(LocalServer.IsOpenElsewhere);
    }
}
