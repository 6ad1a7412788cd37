namespace Zuvanta.Platform;

/// <summary>Where a text stands between the upper and lower side of its place.</summary>
public enum TextAnchor
{
    Top,
    Middle,
    Bottom,
}
