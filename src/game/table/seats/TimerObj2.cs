using System.Diagnostics;

namespace Zuvanta.Table;

/// <summary>The countdown of the table: the seconds left on a disc that pulses each second, and a tick for the last ones.</summary>
public sealed class TimerObj2 : Component
{
    public const float FADE_DURATION = 0.2f;

    const string FadeName = "alphaAnime";

    /// <summary>Plays "Play" at each new second.</summary>
    public Animator? countdownFillImageAnime;

    public Label? countdownText;

    /// <summary>From how many seconds on each new one ticks; 0 for never.</summary>
    public int playSECount;

    /// <summary>Countdowns that do whatever this one is told to do.</summary>
    public TimerObj2[] syncTimerObjs = [];

    /// <summary>When the program went into the background, in real seconds since the machine was started; 0 while it is in front.</summary>
    public float pauseTime;

    /// <summary>Time in the background that is still to be counted.</summary>
    public float addTime;

    /// <summary>What had been counted when the program went into the background.</summary>
    float pauseElapseTime;

    /// <summary>Raised once when the time has run out.</summary>
    public event Action? OnTimeout;

    public bool IsShow { get; private set; }
    public bool IsTimerActive { get; private set; }
    public float maxTime { get; private set; }
    public float elapseTime { get; private set; }

    IEnumerable<TimerObj2> Copies => syncTimerObjs.Where(static copy => copy.Exists() && copy.Object.IsActive);

    public void Show(bool isAnime)
    {
        if (IsShow) return;
        Tween.Stop(Object, FadeName);
        if (Get<Group>() is not { } group) return;
        IsShow = true;
        group.FadeTo(FadeName, group.Alpha, 1, isAnime ? FADE_DURATION : 0);
        foreach (var copy in Copies) copy.Show(isAnime);
    }

    public void Hide(bool isAnime)
    {
        IsShow = false;
        Tween.Stop(Object, FadeName);
        if (Get<Group>() is not { } group) return;
        group.FadeTo(FadeName, group.Alpha, 0, isAnime ? FADE_DURATION : 0);
        foreach (var copy in Copies) copy.Hide(isAnime);
    }

    public void ResetTimer(float maxTime, float elapseTime)
    {
        this.maxTime = maxTime;
        this.elapseTime = elapseTime;
        pauseTime = 0;
        addTime = 0;
        IsTimerActive = false;
        RenewValue(false);
        foreach (var copy in Copies) copy.ResetTimer(maxTime, elapseTime);
    }

    /// <summary>Starts, or goes on after <see cref="StopTimer"/>.</summary>
    public void StartTimer()
    {
        IsTimerActive = true;
        RenewValue(true);
        foreach (var copy in Copies) copy.StartTimer();
    }

    public void StopTimer()
    {
        IsTimerActive = false;
        RenewValue(false);
        foreach (var copy in Copies) copy.StopTimer();
    }

    public float GetTimeLeft()
    {
        float left = maxTime - elapseTime;
        return left > float.Epsilon ? left : 0;
    }

    /// <summary>Replaces the listener of <see cref="OnTimeout"/>.</summary>
    public void SetTimeoutListener(Action listener) => OnTimeout = listener;

    /// <summary>Counts the time for which the program stood still in the background, as it ran on for the other player.</summary>
    public void OnApplicationPause(bool paused)
    {
        if (!IsTimerActive) return;
        float now = (float)Stopwatch.GetElapsedTime(0).TotalSeconds;
        if (paused)
        {
            pauseTime = now;
            pauseElapseTime = elapseTime;
        }
        else if (pauseTime > 0)
        {
            // What was played while the window was put away has been counted already.
            addTime = Math.Max(0, now - pauseTime - (elapseTime - pauseElapseTime));
            pauseTime = 0;
        }
    }

    protected override void OnEnable() => App.Paused += OnApplicationPause;

    protected override void OnStart() => Hide(false);

    protected override void OnFrame()
    {
        if (!IsTimerActive) return;
        // The stage plays little of a frame that took long, but the other player's time has gone on.
        elapseTime += Stage.Delta + (addTime > 0 ? addTime : Math.Max(0, Stage.UnscaledDelta - Stage.Delta));
        addTime = 0;
        RenewValue(false);
        if (GetTimeLeft() > 0) return;
        OnTimeout?.Invoke();
        IsTimerActive = false;
    }

    protected override void OnDisable() => App.Paused -= OnApplicationPause;

    void RenewValue(bool isStart)
    {
        int seconds = (int)MathF.Ceiling(GetTimeLeft());
        string digits = seconds.ToString();
        if (digits == countdownText?.Text && !isStart) return;
        if (IsTimerActive && seconds <= playSECount && playSECount >= 1) CommonSE.PlaySE(SEType.s_timer);
        if (countdownText != null) countdownText.Text = digits;
        if (seconds > 0) countdownFillImageAnime?.SetTrigger("Play");
    }
}
