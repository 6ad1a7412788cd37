namespace Zuvanta.Platform;

/// <summary>Children side by side, the first at the left.</summary>
public sealed class Row() : Line(isRow: true);
