namespace Zuvanta.Framework;

/// <summary>A button that does something more when it is held for a second; the click still follows at its release.</summary>
public sealed class ButtonExtensions : Button
{
    public Action? onLongPress;
    public float longPressTimer = 1;

    float pressTimer;
    bool longPressEnabled = true, isPressing, longPressing;

    /// <summary>True from the moment of the long press until the release.</summary>
    public bool LongPress() => longPressing;

    public override void OnPress(PointerEvent pointer)
    {
        base.OnPress(pointer);
        isPressing = true;
    }

    public override void OnRelease(PointerEvent pointer)
    {
        base.OnRelease(pointer);
        pressTimer = 0;
        longPressEnabled = true;
        isPressing = false;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (isPressing && longPressEnabled)
        {
            pressTimer += Stage.Delta;
            if (pressTimer >= longPressTimer)
            {
                onLongPress?.Invoke();
                longPressEnabled = false;
            }
        }
        longPressing = pressTimer >= longPressTimer;
    }
}
