namespace Zuvanta.Tests;

/// <summary>The game as a player has it: with files of its own, which the server that comes with it uses too, and led by taps.</summary>
public abstract class PlayerStage : GameStage, IDisposable
{
    protected readonly LocalFiles files = new();

    protected PlayerStage() => driver.BeforeFrame = AwaitRequests;

    public void Dispose()
    {
        Stage.Reset();
        files.Dispose();
    }

    /// <summary>Taps a button a moment after it can be reached.</summary>
    protected void Tap(string button)
    {
        Assert.True(driver.WaitUntil(() => Driver.Find(button) is { } found && Driver.IsReachable(found)), button);
        driver.Wait(0.3f);
        driver.Tap(button);
    }
}
