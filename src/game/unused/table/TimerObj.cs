/*
 * Counts elapseTime up to maxTime while active and shows the rest in whole seconds. ResetTimer
 * sets the length and leaves the timer stopped, StartTimer sets it going, and OnFrame adds the
 * frame's time until it raises OnTimeout.
 */
namespace Zuvanta.Table;

/// <summary>The countdown of the earlier table, with its seconds in pictures.</summary>
public sealed class TimerObj : Component
{
    public static readonly float FADE_DURATION = 0.2f;

    public required NumObj numObj;
    public required IReadOnlyList<Sprite> numSprites;

    /// <summary>Raised once when the time has run out.</summary>
    public event Action? OnTimeout;

    public bool isTimerActive { get; private set; }
    public float maxTime { get; private set; }
    public float elapseTime { get; private set; }

    public void ResetTimer(float maxTimer)
    {
        maxTime = maxTimer;
        elapseTime = 0;
        StopTimer();
    }

    public void StartTimer()
    {
        // elapseTime is kept, so a stopped timer goes on from where it stood.
        isTimerActive = true;
        RenewValue();
    }

    public void StopTimer()
    {
        isTimerActive = false;
        RenewValue();
    }

    /// <summary>
    /// Assigning replaces every handler added to the event before.
    /// </summary>
    public void SetTimeoutListener(Action listener) => OnTimeout = listener;

    public void Show(bool isAnime) => Fade(1, isAnime);

    public void Hide(bool isAnime) => Fade(0, isAnime);

    protected override void OnFrame()
    {
        if (!isTimerActive) return;
        elapseTime += Stage.Delta;
        RenewValue();
        if (elapseTime < maxTime) return;
        OnTimeout?.Invoke();
        isTimerActive = false;
    }

    /// <summary>
    /// Rounding up shows 5 with 4.2 seconds left and 0 only when time is up; Max keeps an overrun
    /// from going below 0.
    /// </summary>
    void RenewValue() => numObj.SetValue((int)MathF.Ceiling(Math.Max(0, maxTime - elapseTime)), numSprites);

    void Fade(float alpha, bool isAnime)
    {
        var group = Object.GetOrAdd<Group>();
        group.FadeTo("alphaAnime", group.Alpha, alpha, isAnime ? FADE_DURATION : 0);
    }
}
