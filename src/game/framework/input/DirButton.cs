namespace Zuvanta.Framework;

/// <summary>The directions of a pad: cross, left stick and right stick.</summary>
public enum DirButton
{
    UP, DOWN, RIGHT, LEFT,
    StickLUp, StickLDown, StickLRight, StickLLeft,
    StickRUp, StickRDown, StickRRight, StickRLeft,
    MAX,
}
