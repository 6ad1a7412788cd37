/*
 * Checks what covers the screen while the player waits: the fade, the connecting sign, input
 * blockers, queued actions and the busy sign. Most tests place a button below and ask whether it
 * is reachable, since a cover left behind would lock the game without showing anything. Times are
 * bracketed by a few frames, because a change is seen only at a frame. The pressed list takes the
 * names of what has run, in order.
 */
namespace Zuvanta.Tests;

public sealed class WaitingTests : GameStage
{
    readonly List<string> pressed = [];

    [Fact]
    public void The_fade_covers_in_a_fifth_of_a_second_and_blocks_until_it_has_gone()
    {
        var below = AddButton("below", pressed).Object;
        var fade = Fade3.GetInstance()!;
        driver.Wait(0.1f);
        Assert.True(Driver.IsReachable(below));

        fade.StartFadeOut(true);
        Assert.False(Driver.IsReachable(below));
        // Looks two frames before the fifth of a second and one frame after it, so a fade that is
        // too short or too long by more than that fails.
        driver.Wait(0.2f - 2 * Frame);
        Assert.True(fade.IsBusy);
        driver.Wait(3 * Frame);
        Assert.False(fade.IsBusy);
        Assert.NotNull(fade.illustImage.Sprite);
        // Starting again without the animation ends at once and also takes the illustration away.
        fade.StartFadeOut(false);
        Assert.False(fade.IsBusy);
        Assert.Null(fade.illustImage.Sprite);

        Stage.ShowScene("next", () => new SceneObject("next"));
        driver.Wait(0.1f);
        Assert.Same(fade, Fade3.GetInstance());
        fade.StartFadeIn(false);
        driver.Wait(0.2f - 2 * Frame);
        // The object at the origin is whatever a tap there would meet. The fade stays in the way
        // until it has gone, and then nothing is left.
        Assert.Equal("Fade3", Stage.ObjectAt(default)?.Name);
        driver.Wait(3 * Frame);
        Assert.Null(Stage.ObjectAt(default));
    }

    [Fact]
    public void Requests_share_one_connecting_sign_which_goes_after_the_last()
    {
        var below = AddButton("below", pressed).Object;
        driver.Frame();
        // Even the type that shows nothing blocks input.
        var first = ConnectEffect.start(ConnectEffect.Type.None);
        Assert.False(Driver.IsReachable(below));
        Assert.Same(first, ConnectEffect.start(ConnectEffect.Type.Center));
        driver.Wait(0.5f);
        Assert.False(Driver.IsReachable(below));
        first.stop();
        first.stop();
        // Two starts need two stops. A start in the same frame as the last stop still gets the old
        // sign, which must then survive.
        Assert.Same(first, ConnectEffect.start(ConnectEffect.Type.None));
        driver.Wait(0.5f);
        Assert.True(first.Exists());

        first.stop();
        driver.Frame();
        driver.Frame();
        // After two frames the old sign is on its way out and cannot be taken up again, so a new
        // one is made. Another stop on the old one must not count against the new one.
        var second = ConnectEffect.start(ConnectEffect.Type.None);
        Assert.NotSame(first, second);
        first.stop();
        driver.Wait(0.5f);
        Assert.False(first.Exists());
        Assert.True(second.Exists());
        Assert.False(Driver.IsReachable(below));
        second.stop();
        driver.Wait(0.5f);
        Assert.True(Driver.IsReachable(below));
    }

    [Fact]
    public void Blockers_and_the_connecting_sign_come_and_go_in_a_third_of_a_second()
    {
        const float third = 1 / 3f;
        var blocker = InputBlocker.start(true, null);
        Assert.Equal(third, SecondsUntil(() => AlphaOf(blocker) == 1), 3 * Frame);
        blocker.setTranslucent(false);
        Assert.Equal(third, SecondsUntil(() => AlphaOf(blocker) == 0), 3 * Frame);
        blocker.setTranslucent(true);
        // Lets the blocker become opaque again, so that the way out is measured from full
        // strength.
        driver.Wait(0.5f);
        blocker.stop();
        Assert.Equal(third, SecondsUntil(() => !blocker.Exists()), 3 * Frame);

        var sign = ConnectEffect.start(ConnectEffect.Type.Center);
        Assert.Equal(third, SecondsUntil(() => AlphaOf(sign) == 1), 4 * Frame);
        sign.stop();
        Assert.Equal(third, SecondsUntil(() => !sign.Exists()), 3 * Frame);

        // Without a Group the result is null, which equals neither 0 nor 1, so the wait goes on.
        static float? AlphaOf(Component subject) => subject.Get<Group>()?.Alpha;
        float SecondsUntil(Func<bool> condition)
        {
            // One frame passes before the clock is read, so the change has begun when the
            // measuring starts.
            driver.Frame();
            double start = Stage.Time;
            Assert.True(driver.WaitUntil(condition));
            return (float)(Stage.Time - start);
        }
    }

    [Fact]
    public void A_connecting_sign_that_goes_with_its_parent_leaves_no_blocker()
    {
        var below = AddButton("below", pressed).Object;
        var panel = Stage.Place(new SceneObject("panel"));
        ConnectEffect.start(ConnectEffect.Type.None, panel);
        driver.Wait(0.5f);
        // The sign is never stopped here; destroying its parent alone has to release the input.
        panel.Destroy();
        driver.Wait(0.5f);
        Assert.True(Driver.IsReachable(below));
    }

    [Fact]
    public void What_ends_as_soon_as_it_has_begun_leaves_nothing_over_the_screen()
    {
        var below = AddButton("below", pressed).Object;
        driver.Frame();
        // Each begins and ends in one call, before a frame has passed, so the ending comes while
        // the opening has hardly started.
        foreach (var begin in (Action[])[
            static () => InputBlocker.start(true, null).stop(),
            static () => ConnectEffect.start(ConnectEffect.Type.None).stop(),
            static () => ActionSequencer.addAction(static info => { info.isDone = true; }),
            static () => FudaePreviewController.start("").stop()])
        {
            begin();
            driver.Wait(0.6f);
            Assert.True(Driver.IsReachable(below));
        }
    }

    [Fact]
    public void Queued_actions_run_in_order_and_a_failing_or_abandoned_one_holds_nobody_up()
    {
        var below = AddButton("below", pressed).Object;
        List<string> errors = [];
        // Collects errors that would otherwise leave the driver; the inner message is taken where
        // an error is wrapped.
        Stage.ErrorHandler = (error, _) => errors.Add((error.InnerException ?? error).Message);
        ActionSequencer.ActionInfo? second = null;
        ActionSequencer.addAction(info => throw new InvalidOperationException("broken"));
        // Does not set isDone, so the queue must stop here until the test sets it. The first
        // action throws and is passed over, and the third ends with its coroutine.
        ActionSequencer.addAction(info => { second = info; });
        ActionSequencer.addAction(info => Note("third"));
        Assert.Equal(3, ActionSequencer.actionCount);
        driver.Wait(0.2f);
        Assert.Equal(["broken"], errors);
        Assert.False(Driver.IsReachable(below));
        Assert.Empty(pressed);
        second!.isDone = true;
        driver.Wait(0.6f);
        Assert.Equal(["third"], pressed);
        Assert.True(Driver.IsReachable(below));

        // This action is never marked done. The scene change gives it up, and the fourth must then
        // run.
        ActionSequencer.addAction(static info => { });
        ActionSequencer.addAction(info => Note("fourth"));
        driver.Wait(0.2f);
        Stage.ShowScene("next", () => new SceneObject("next"));
        driver.Wait(0.2f);
        Assert.Equal(["third", "fourth"], pressed);
    }

    [Fact]
    public void The_busy_sign_stays_as_long_as_anybody_wants_it()
    {
        Finish(WaitIcon.InitCourutine());
        var icon = WaitIcon.GetInstance()!;
        icon.Show(0.5f, true);
        // Asks for no delay, yet the sign is still invisible at 0.45 s: the first request's delay
        // of 0.5 s stays in force. Two calls of Show need two of Hide, so the first Hide changes
        // nothing.
        icon.Show(0, false);
        driver.Wait(0.45f);
        Assert.Equal(0, icon.canvasGroup.Alpha);
        driver.Wait(0.3f);
        Assert.Equal(1, icon.canvasGroup.Alpha);
        icon.Hide();
        driver.Wait(0.3f);
        Assert.Equal(1, icon.canvasGroup.Alpha);
        icon.Hide();
        driver.Wait(0.3f);
        Assert.False(icon.imageObject.ActiveSelf || icon.saveImageObject.ActiveSelf);
    }

    /// <summary>
    /// Takes a tenth of a second before it notes its text, so an action that started too early
    /// would show in the order.
    /// </summary>
    IEnumerator<Wait> Note(string text)
    {
        yield return Wait.Seconds(0.1f);
        pressed.Add(text);
    }
}
