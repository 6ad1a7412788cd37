namespace Zuvanta.Platform;

/// <summary>Where the lines of a text stand between the left and right side of its place.</summary>
public enum TextAlign
{
    Left,
    Centre,
    Right,
}
