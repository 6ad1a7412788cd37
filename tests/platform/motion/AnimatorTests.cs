/*
 * Drives one panel through a small set of states and checks time, transitions and what activation
 * resets. The tracks add to the panel's own place: it stands at X = 30, so the start of slideIn,
 * at -1000, shows as -970.
 */
namespace Zuvanta.Platform.Tests;

public sealed class AnimatorTests : StageTest
{
    static readonly AnimationStates Panel = new AnimationStates
    {
        ["idle"] = new Clip(0),
        ["slideIn"] = new Clip(0.5f) { Track.X("", new(0, -1000), new(0.5f, 0)) },
        ["gone"] = new Clip(0.1f) { Track.Alpha("", new(0, 1), new(0.1f, 0)) },
    }.OnTrigger("show", "slideIn").OnTrigger("hide", "gone").AtEnd("gone", "idle");

    readonly Animator animator = new(Panel);
    readonly SceneObject panel;

    public AnimatorTests() => panel = Stage.Place(new("panel") { Place = Place.Centre(10, 10, 30), Components = { animator } });

    [Fact]
    public void Plays_backwards_down_to_its_start()
    {
        // Play takes a share of the clip, so 1 is its end. Backwards at 60 frames a second it
        // needs 30 frames; 40 show that it stops at 0.
        animator.Play("slideIn", 1);
        animator.SpeedParameter = -1;
        Assert.Equal(30, panel.Rect.Position.X, 3);
        Frames(40);
        Assert.Equal(0, animator.NormalizedTime);
        Assert.True(animator.HasEnded);
        Assert.Equal(-970, panel.Rect.Position.X, 3);
    }

    [Fact]
    public void Starts_anew_at_each_activation()
    {
        animator.Play("slideIn", 1);
        animator.SpeedParameter = -1;
        panel.ActiveSelf = false;
        panel.ActiveSelf = true;
        Assert.Equal(("idle", 1f), (animator.State, animator.SpeedParameter));
    }

    [Fact]
    public void A_trigger_set_before_activation_is_not_lost()
    {
        panel.ActiveSelf = false;
        animator.SetTrigger("show");
        panel.ActiveSelf = true;
        Assert.Equal("slideIn", animator.State);
        // The first pose is there on activation, before any frame has run.
        Assert.Equal(-970, panel.Rect.Position.X, 3);
    }

    [Fact]
    public void A_missing_state_is_over_at_once()
    {
        using var log = new LogCapture();
        animator.Play("nothing");
        // Whoever waits for the end of an unknown state is thus not kept waiting for ever.
        Assert.Equal((0f, true), (animator.Length, animator.HasEnded));
    }

    [Fact]
    public void Follows_transitions_at_the_end_of_a_state()
    {
        animator.SetTrigger("hide");
        // At 60 frames a second 0.1 s is 6 frames: after 4 the state still runs, after 7 it has
        // given way.
        Frames(4);
        Assert.Equal("gone", animator.State);
        Frames(3);
        Assert.Equal("idle", animator.State);
    }
}
