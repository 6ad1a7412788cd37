namespace Zuvanta.Platform;

/// <summary>How far a load has come.</summary>
public enum LoadStatus
{
    /// <summary>Still under way.</summary>
    None,
    Succeeded,
    Failed,
}
