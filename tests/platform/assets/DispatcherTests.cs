/*
 * Checks that posted actions run in order, that one which throws is logged without stopping the
 * rest, and that an action posted during a run waits for the next. Log.Sink is static, so it is
 * swapped only for the test.
 */
namespace Zuvanta.Platform.Tests;

public class DispatcherTests
{
    [Fact]
    public void Runs_in_order_in_the_next_frame_even_when_one_action_fails()
    {
        var seen = new List<string>();
        var errors = new List<string>();
        Action<LogLevel, string> sink = Log.Sink;
        Log.Sink = (_, text) => errors.Add(text);
        try
        {
            Dispatcher.Post(() => seen.Add("first"));
            Dispatcher.Post(() => throw new InvalidOperationException("broken step"));
            // The inner post must not join the run it was made in, or an action that reposts
            // itself would never let the frame end.
            Dispatcher.Post(() => Dispatcher.Post(() => seen.Add("posted while running")));
            Dispatcher.Post(() => seen.Add("last"));

            Dispatcher.RunPending();
            Assert.Equal(["first", "last"], seen);
            Assert.Contains("broken step", Assert.Single(errors));

            Dispatcher.RunPending();
            Assert.Equal(["first", "last", "posted while running"], seen);
        }
        finally
        {
            Log.Sink = sink;
        }
    }
}
