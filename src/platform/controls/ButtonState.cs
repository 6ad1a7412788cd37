namespace Zuvanta.Platform;

/// <summary>How a button looks.</summary>
public enum ButtonState { Normal, Hovered, Pressed, Selected, Disabled }
