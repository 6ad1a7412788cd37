namespace Zuvanta.Platform;

/// <summary>A button of a game pad; its name with the player's number after it ("Circle 1") is what the game asks for.</summary>
public enum PadButton
{
    Circle,
    Cross,
    Triangle,
    Square,
    L1,
    R1,
    L2,
    R2,
    L3,
    R3,
    Start,
}
