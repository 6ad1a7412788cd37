namespace Zuvanta.Table;

/// <summary>Lets its object beat in the last seconds of a countdown, which is going to press it.</summary>
sealed class HurryPulse(TimerObj2 countdown) : Component
{
    const float LastSeconds = 5, Swell = 0.05f;

    protected override void OnFrame()
    {
        float left = countdown.GetTimeLeft();
        bool beats = countdown.IsTimerActive && left is > 0 and <= LastSeconds;
        Rect.Scale = new(beats ? 1 + Swell * MathF.Pow(left % 1, 2) : 1);
    }
}
