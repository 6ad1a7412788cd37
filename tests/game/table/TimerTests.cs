/*
 * Runs the turn's countdown through its end, a stop, time in the background and one very long
 * frame, and checks the time left. It also checks the sounds, pulses and copies that follow it. In
 * these tests ResetTimer sets the time before StartTimer, and the label shows the seconds rounded
 * up.
 */
namespace Zuvanta.Tests;

public sealed class TimerTests : TableStage
{
    [Fact]
    public void The_last_seconds_tick_each_second_pulses_and_the_time_runs_out_once()
    {
        List<string> ticks = [], pulses = [];
        int timeouts = 0;
        var disc = turnTimer.countdownFillImageAnime!;
        var speaker = Stage.Find<CommonSE>()!.Get<SoundSource>()!;
        bool wasPlaying = false;
        // Starting at 1 makes the very first pulse look like a restart, so it is counted too.
        float phase = 1;
        driver.BeforeFrame = () =>
        {
            // Only the change from silence to sound counts, or a tick lasting several frames would
            // be noted repeatedly.
            if (speaker.IsPlaying && !wasPlaying) ticks.Add(turnTimer.countdownText!.Text);
            wasPlaying = speaker.IsPlaying;
            // The animation's time falls back when it starts over, which marks a new pulse.
            if (disc.State == "pulse" && disc.NormalizedTime < phase) pulses.Add(turnTimer.countdownText!.Text);
            phase = disc.NormalizedTime;
        };
        turnTimer.SetTimeoutListener(static () => throw new InvalidOperationException("This listener has been replaced."));
        turnTimer.SetTimeoutListener(() => timeouts++);
        turnTimer.ResetTimer(10, 0);
        turnTimer.StartTimer();
        driver.Wait(12);
        Assert.Equal(["5", "4", "3", "2", "1", "0"], ticks);
        Assert.Equal(["10", "9", "8", "7", "6", "5", "4", "3", "2", "1"], pulses);
        Assert.Equal((1, false, 0f), (timeouts, turnTimer.IsTimerActive, turnTimer.GetTimeLeft()));
    }

    [Fact]
    public void A_stopped_countdown_goes_on_where_it_was()
    {
        turnTimer.ResetTimer(10, 0.7f);
        turnTimer.StartTimer();
        driver.Wait(1);
        turnTimer.StopTimer();
        driver.Wait(5);
        turnTimer.StartTimer();
        driver.Wait(1);
        // 10 less 0.7 at the reset and two running seconds gives 7.3, shown as 8. The 5 stopped
        // seconds cost nothing.
        Assert.Equal(7.3f, turnTimer.GetTimeLeft(), 0.05f);
        Assert.Equal("8", turnTimer.countdownText!.Text);
    }

    [Fact]
    public void Time_in_the_background_counts_once()
    {
        int timeouts = 0;
        turnTimer.SetTimeoutListener(() => timeouts++);
        turnTimer.ResetTimer(10, 0);
        turnTimer.StartTimer();
        turnTimer.OnApplicationPause(true);
        // Moving the start of the pause back makes it look 8 seconds longer without waiting.
        turnTimer.pauseTime -= 8;
        // The stage went on for a part of that time.
        driver.Wait(3);
        turnTimer.OnApplicationPause(false);
        driver.Frame();
        // The 3 seconds played meanwhile lie within the 8, so 2 are left. Counting both would have
        // used up the time.
        Assert.Equal(2, turnTimer.GetTimeLeft(), 0.5f);
        turnTimer.OnApplicationPause(true);
        // Ten more seconds exceed what is left, and the listener hears of it once.
        turnTimer.pauseTime -= 10;
        turnTimer.OnApplicationPause(false);
        driver.Frame();
        Assert.Equal(1, timeouts);
    }

    [Fact]
    public void A_program_that_stood_still_loses_the_time()
    {
        turnTimer.ResetTimer(10, 0);
        turnTimer.StartTimer();
        driver.Frame();
        Stage.Step(4);
        Assert.Equal(6, turnTimer.GetTimeLeft(), 0.1f);
    }

    [Fact]
    public void Copies_follow_and_those_switched_off_are_left_alone()
    {
        var copies = Enumerable.Range(0, 2).Select(static _ => Stage.Place(Countdown.Build(Place.Centre(100, 100))).Get<TimerObj2>()!).ToArray();
        turnTimer.syncTimerObjs = copies;
        driver.Wait(0.1f);
        copies[1].Object.ActiveSelf = false;
        turnTimer.Show(false);
        turnTimer.ResetTimer(10, 0);
        turnTimer.StartTimer();
        driver.Wait(2.5f);
        // 7.5 seconds are left, shown as 8 by the active copy. The other was switched off before
        // the start and keeps its empty text.
        Assert.Equal(["8", ""], copies.Select(static copy => copy.countdownText!.Text));
        Assert.Equal([1f, 0f], copies.Select(static copy => copy.Get<Group>()!.Alpha));
    }
}
