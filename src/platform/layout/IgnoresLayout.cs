namespace Zuvanta.Platform;

/// <summary>Keeps its object out of the layout group above it.</summary>
public sealed class IgnoresLayout : Component;
