namespace Zuvanta.Tools.Pack;

/// <summary>Names every content file that can't be packed, and why.</summary>
sealed class ContentException(IReadOnlyList<(string File, string Message)> faults) : Exception(faults[0].Message)
{
    public IReadOnlyList<(string File, string Message)> Faults { get; } = faults;

    public ContentException(string file, string message) : this([(file, message)])
    {
    }
}
