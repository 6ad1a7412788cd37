/*
 * Runs the training scene from its start until the automatic player finds something to act on.
 */
using Zuvanta.Platform;
using Zuvanta.Scenes;
using Zuvanta.Scenes.MatchScenes;

namespace Zuvanta.Pictures.Tests;

public sealed class TrainingTests
{
    /// <summary>With it the game is tried out on other systems.</summary>
    [Fact]
    public void The_scene_of_a_whole_start_comes_to_its_match()
    {
        GameContent.Register();
        // Holds each frame until no web request runs, for 20 s at most, so that the limit below
        // isn't used up by waiting for answers.
        var driver = new Driver { BeforeFrame = static () => SpinWait.SpinUntil(static () => WebRequest.Running == 0, TimeSpan.FromSeconds(20)) };
        TestScene.Find("training")!.Show();
        Assert.True(driver.WaitUntil(static () => AutoPlayer.FindTarget(0) != null, 60));
    }
}
