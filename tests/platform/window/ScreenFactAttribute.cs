namespace Zuvanta.Platform.Tests;

/// <summary>A test that opens a window; skipped where there is no screen.</summary>
public sealed class ScreenFactAttribute : FactAttribute
{
    public ScreenFactAttribute()
    {
        if (OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"))) Skip = "There is no screen.";
    }
}
