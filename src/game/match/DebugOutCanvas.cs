namespace Zuvanta.Match;

/// <summary>Shows developers what a match is made of; scenes for players don't have it.</summary>
public sealed class DebugOutCanvas : Component
{
    public required Label debugOutText;

    public static DebugOutCanvas? GetInstance() => Stage.Find<DebugOutCanvas>();
}
