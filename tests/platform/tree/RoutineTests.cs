/*
 * Checks when routines run, wait, end and clean up, by what their steps write into a list. Each
 * test hands an iterator to a worker component that is already on the stage and started, then
 * steps the stage by hand. The list is compared between the steps, which shows in which frame
 * something happened.
 */
namespace Zuvanta.Platform.Tests;

public sealed class RoutineTests : StageTest
{
    readonly Worker worker = new();
    readonly List<string> lines = [];

    public RoutineTests()
    {
        Stage.Place(new("worker") { Components = { worker } });
        Frames(1);
    }

    [Fact]
    public void Runs_at_once_up_to_the_first_wait()
    {
        IEnumerator<Wait> Steps()
        {
            lines.Add("a");
            yield return Wait.Frame;
            lines.Add("b");
        }

        var routine = worker.Run(Steps());
        Assert.Equal(["a"], lines);
        Frames(1);
        Assert.Equal(["a", "b"], lines);
        Assert.True(routine.IsDone);
    }

    /// <summary>
    /// A frame lasts 0.02 seconds: 0.05 is reached in the third, and 0.1 in the fifth without
    /// rounding costing a sixth. A wait of zero still takes one frame.
    /// </summary>
    [Theory]
    [InlineData(0f, 1)]
    [InlineData(0.02f, 1)]
    [InlineData(0.05f, 3)]
    [InlineData(0.1f, 5)]
    public void Seconds_count_in_stage_time_and_cost_a_frame_at_least(float seconds, int frames)
    {
        IEnumerator<Wait> Steps()
        {
            yield return Wait.Seconds(seconds);
            lines.Add("done");
        }

        worker.Run(Steps());
        Frames(frames - 1);
        Assert.Empty(lines);
        Frames(1);
        Assert.Single(lines);
    }

    [Fact]
    public void Waits_for_others_and_goes_on_at_once_when_they_have_ended()
    {
        IEnumerator<Wait> Inner(int frames)
        {
            for (int i = 0; i < frames; i++) yield return Wait.Frame;
            lines.Add("inner");
        }

        IEnumerator<Wait> Outer()
        {
            // These steps end without waiting, so the outer routine goes on within the same call
            // to Run.
            yield return Wait.For(Inner(0));
            var other = worker.Run(Inner(2));
            yield return Wait.For(Inner(1));
            lines.Add("one");
            yield return other;
            // The other routine has ended by now, and waiting for it again must not cost a frame:
            // "two" comes in the frame in which it ended.
            yield return other;
            lines.Add("two");
        }

        worker.Run(Outer());
        Assert.Equal(["inner"], lines);
        Frames(1);
        Assert.Equal(["inner", "inner", "one"], lines);
        Frames(1);
        Assert.Equal("two", lines[^1]);
    }

    [Fact]
    public void Ends_with_its_object_and_cleans_up()
    {
        IEnumerator<Wait> Steps(string name)
        {
            try
            {
                while (true) yield return Wait.Frame;
            }
            finally
            {
                lines.Add(name);
            }
        }

        var stopped = worker.Run(Steps("stopped"));
        worker.Run(Steps("switched off"));
        Frames(2);
        // Stopping runs the finally block before the call returns; so does switching off the
        // object below.
        stopped.Stop();
        Assert.Equal(["stopped"], lines);
        worker.Object.ActiveSelf = false;
        Assert.Equal(["stopped", "switched off"], lines);
        // A routine ended by switching off does not resume when its object is active again.
        worker.Object.ActiveSelf = true;
        Frames(2);
        Assert.Equal(2, lines.Count);
    }

    [Fact]
    public void May_destroy_its_own_object()
    {
        IEnumerator<Wait> Steps()
        {
            try
            {
                yield return Wait.Frame;
                // The running steps are not torn out of their code: they go on to their next
                // yield, and then the finally block runs instead of the rest.
                worker.Object.Destroy();
                lines.Add("after");
                yield return Wait.Frame;
                lines.Add("never");
            }
            finally
            {
                lines.Add("cleaned");
            }
        }

        worker.Run(Steps());
        Frames(3);
        Assert.Equal(["after", "cleaned"], lines);
    }

    [Fact]
    public void Does_nothing_on_an_inactive_object()
    {
        IEnumerator<Wait> Steps()
        {
            lines.Add("ran");
            yield break;
        }

        worker.Object.ActiveSelf = false;
        // Not even the steps before the first wait run, and the routine returned has already
        // ended, so a caller that waits for it is not stuck.
        Assert.True(worker.Run(Steps()).IsDone);
        Assert.Empty(lines);
    }

    [Fact]
    public void A_tween_has_arrived_when_a_wait_of_the_same_length_ends()
    {
        float value = 0, seen = 0;

        IEnumerator<Wait> Steps()
        {
            Tween.Value(worker.Object, "x", 0f, 10f, 0.3f, x => value = x);
            yield return Wait.Seconds(0.3f);
            seen = value;
        }

        worker.Run(Steps());
        Frames(40, 0.0167f);
        // After 18 frames of 0.0167 seconds, 0.3006 have passed. In that frame the tween must be
        // moved before the routine goes on, and must stop at exactly 10, for the steps to see the
        // end value.
        Assert.Equal(10, seen);
    }

    sealed class Worker : Component;
}
