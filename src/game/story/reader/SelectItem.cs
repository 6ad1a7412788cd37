namespace Zuvanta.Story;

/// <summary>An answer that the player can give, and the value by which the script knows it.</summary>
public sealed record SelectItem(string caption, int value);
