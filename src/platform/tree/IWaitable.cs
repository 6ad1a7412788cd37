namespace Zuvanta.Platform;

/// <summary>Anything a routine can wait for: a loading handle, another routine, an animation.</summary>
public interface IWaitable
{
    bool IsDone { get; }
}
