namespace Zuvanta.Platform.Tests;

/// <summary>A test with several cases that opens windows; skipped where there is no screen.</summary>
public sealed class ScreenTheoryAttribute : TheoryAttribute
{
    public ScreenTheoryAttribute() => Skip = new ScreenFactAttribute().Skip;
}
