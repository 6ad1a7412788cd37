namespace Zuvanta.Platform;

/// <summary>An axis of a game pad, -1 to 1, right and up positive; "Trigger" is positive for L2 and negative for R2.</summary>
public enum PadAxis
{
    CrossX,
    CrossY,
    LeftStickX,
    LeftStickY,
    RightStickX,
    RightStickY,
    Trigger,
}
