/*
 * Checks that Dispatcher runs posted actions in order on RunPending, that an action which throws
 * is logged without stopping those after it, and that one posted during a run waits for the next.
 */
namespace Zuvanta.Platform.Tests;

public sealed class DispatcherTests
{
    [Fact]
    public void Runs_in_order_in_the_next_frame_even_when_one_action_fails()
    {
        using var log = new LogCapture();
        var seen = new List<string>();
        Dispatcher.Post(() => seen.Add("first"));
        Dispatcher.Post(() => throw new InvalidOperationException("broken step"));
        Dispatcher.Post(() => Dispatcher.Post(() => seen.Add("posted while running")));
        Dispatcher.Post(() => seen.Add("last"));

        Dispatcher.RunPending();
        Assert.Equal(["first", "last"], seen);
        Assert.Contains("broken step", Assert.Single(log.Lines));

        Dispatcher.RunPending();
        Assert.Equal(["first", "last", "posted while running"], seen);
    }
}
