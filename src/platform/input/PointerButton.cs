namespace Zuvanta.Platform;

/// <summary>A button of the pointer; a finger on a touch screen is the left one.</summary>
public enum PointerButton
{
    Left,
    Right,
    Middle,
}
