/*
 * Samples tweens, delayed starters, a slider display and the loading of prefabs at chosen moments
 * of stage time. The constructor places one subject with a Group and a TweenSceneObject, which the
 * arc and fade tests use; the others build objects of their own. Waits within a test add up, so
 * changing one shifts all later checks.
 */
using System.Numerics;

namespace Zuvanta.Tests;

/// <summary>Objects that move and change by themselves.</summary>
public sealed class MotionTests : GameStage
{
    readonly SceneObject subject = new("subject") { Components = { new Group(), new TweenSceneObject() } };

    TweenSceneObject Tweens => subject.Get<TweenSceneObject>()!;

    public MotionTests() => Stage.Place(subject);

    [Theory]
    [InlineData(50)]
    [InlineData(-50)]
    public void An_arc_reaches_beyond_its_ends_and_lands(float height)
    {
        // Moves for 1 s after a delay of 0.2 s. At 0.15 s nothing has moved; at 0.7 s half of the
        // way is done, which gives x = 50 and y at the full height; at 1.3 s the object has landed
        // exactly.
        Tweens.Run(Tweens.SetCurveAnimeCoroutine(default, new(100, 0), height, 1, 0.2f));
        driver.Wait(0.15f);
        Assert.Equal(Vector2.Zero, subject.Rect.Position);
        driver.Wait(0.55f);
        Assert.Equal(height, subject.Rect.Position.Y, 1f);
        Assert.Equal(50, subject.Rect.Position.X, 2f);
        driver.Wait(0.6f);
        Assert.Equal(new Vector2(100, 0), subject.Rect.Position);
    }

    [Fact]
    public void A_named_fade_takes_the_place_of_the_last_one_and_may_put_the_object_away()
    {
        Tweens.Run(Tweens.ChangeAlphaCoroutine("fade", 0, 1, 0, 0));
        driver.Wait(0.5f);
        // Starts from about 0.5, where the first fade has got to, and goes to 1 in 0.5 s. After
        // 0.4 s that makes about 0.5 + 0.5 × 0.8 = 0.9; had the first fade gone on as well, the
        // value would be pulled down.
        Tweens.Run(Tweens.ChangeAlphaCoroutine("fade", 1, 0.5f, 0, 2));
        driver.Wait(0.4f);
        Assert.InRange(subject.Get<Group>()!.Alpha, 0.8f, 0.95f);
        Assert.True(subject.ActiveSelf);
        driver.Wait(0.2f);
        Assert.Equal((1f, false), (subject.Get<Group>()!.Alpha, subject.ActiveSelf));
    }

    [Fact]
    public void What_is_to_start_later_does()
    {
        var animator = new Animator(new AnimationStates { ["still"] = new Clip(0), ["go"] = new Clip(1) }.OnTrigger("start", "go"));
        var late = Stage.Place(new SceneObject("late") { Components = { animator }, ActiveSelf = false });
        Stage.Place(new SceneObject("starter")
        {
            Components = { new startActive { items = { (late, 0.2f, true) } }, new startTriggers { items = { (late, 0.5f, "start") } } },
        });
        // At 0.4 s the object has been switched on, which was due at 0.2 s, but the trigger of 0.5
        // s is still to come. The check at 0.6 s finds it done.
        driver.Wait(0.4f);
        Assert.Equal((true, "still"), (late.IsActive, animator.State));
        driver.Wait(0.2f);
        Assert.Equal("go", animator.State);
        var end = new WaitForAnimation(animator);
        Assert.False(end.IsDone);
        // The clip "go" lasts 1 s and began at about 0.5 s, so at 1.6 s it is over.
        driver.Wait(1);
        Assert.True(end.IsDone);
    }

    [Theory]
    [InlineData(0.5f, "6,172", false, false)]
    [InlineData(0.3f, "3,704", true, false)]
    [InlineData(0.1f, "1,235", true, true)]
    public void A_slider_tells_what_it_stands_for(float value, string text, bool isMiddle, bool isLow)
    {
        // The two start in opposite states, so the cases prove that each is really switched: 0.5
        // must put the middle one away, and 0.1 must bring the low one out. Half of 12,345 is
        // 6,172.5 and is shown as 6,172.
        SceneObject middle = new("middle"), low = new("low") { ActiveSelf = false };
        var target = new Label("", Lettering.Name);
        var shown = new setSlideValue { mainSlider = new Slider { Knob = new("knob"), Value = value }, maxText = new Label("12,345", Lettering.Name), targetText = target, middleObject = middle, lowObject = low };
        shown.changeSlideValue();
        Assert.Equal((text, isMiddle, isLow), (target.Text, middle.ActiveSelf, low.ActiveSelf));
    }

    [Fact]
    public void A_screen_loads_what_it_names_into_the_places_it_names()
    {
        SceneObject?[] slots = new SceneObject?[5];
        var screen = ControllerBase.start<InputBlocker>();
        using var log = new LogCapture();
        // The numbers 2 and 3 are the first and last index to load, both included. So "a", "b" and
        // "e" are never tried and leave no error, index 2 is filled, and index 3 logs one and
        // stays empty.
        Finish(screen.loadPrefabsAsync(["a", "b", "Main/main_icon_stay", "no/such", "e"], slots, 2, 3));
        Assert.Equal([false, false, true, false, false], slots.Select(slot => slot?.Parent == screen.m_root && slot != null));
        Assert.Equal(["Asset Load Error: no/such"], log.Lines);
    }
}
