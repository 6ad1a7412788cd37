namespace Zuvanta.Framework;

/// <summary>Marks a see-through button.</summary>
public sealed class TransparentButtonDisabler : Component;
