namespace Zuvanta.Platform;

/// <summary>Children below one another, the first on top.</summary>
public sealed class Column() : Line(isRow: false);
