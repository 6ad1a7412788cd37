namespace Zuvanta.Platform;

/// <summary>The side from which a meter fills.</summary>
public enum FillFrom { Left, Right, Bottom, Top }
