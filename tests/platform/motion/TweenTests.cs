/*
 * Runs tweens from 0 to 10 on an object of the stage. Start collects each value in values and
 * counts completions in ends, so a test can tell how a tween went on and whether it finished, was
 * stopped or was cut short.
 */
namespace Zuvanta.Platform.Tests;

public sealed class TweenTests : StageTest
{
    readonly SceneObject subject;
    readonly List<float> values = [];
    int ends;

    public TweenTests() => subject = Stage.Place(new("subject"));

    Tween Start(string name, float seconds, float delay = 0, string easing = "easeOutBack") =>
        Tween.Value(subject, name, 0f, 10f, seconds, values.Add, Ease.Named(easing), delay, () => ends++);

    /// <summary>
    /// A tween of no length, or one shorter than a frame, must still deliver its target and
    /// complete once.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.01f)]
    [InlineData(0.25f)]
    [InlineData(0.25f, "punch")]
    [InlineData(0, "punch")]
    public void Ends_exactly_on_its_target(float seconds, string easing = "easeOutBack")
    {
        Start("x", seconds, easing: easing);
        Frames(20);
        Assert.Equal((10, 1), (values[^1], ends));
    }

    [Fact]
    public void Stopped_by_name_it_stays_where_it_is_and_completes_nothing()
    {
        Start("x", 0.2f);
        Start("y", 0.2f);
        Frames(5);
        Tween.Stop(subject, "x");
        int seen = values.Count;
        Frames(1);
        // Only "y" is still running, so one frame brings one value.
        Assert.Equal(seen + 1, values.Count);
        Frames(20);
        Assert.Equal(1, ends);
    }

    [Fact]
    public void Switched_off_on_the_way_an_object_is_at_its_end()
    {
        Start("x", 0.2f);
        Frames(5);
        // Unlike Stop, this jumps to the target and counts as completed.
        subject.ActiveSelf = false;
        Frames(1);
        Assert.Equal((10, 1), (values[^1], ends));
    }

    [Fact]
    public void A_delayed_one_changes_nothing_before_its_time()
    {
        Start("x", 0.1f, delay: 0.1f);
        Frames(4);
        // Not even the starting value is handed over during the delay.
        Assert.Empty(values);
        Frames(10);
        Assert.Equal((10, 1), (values[^1], ends));
    }
}
