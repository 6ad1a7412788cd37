namespace Zuvanta.Match;

/// <summary>The counters of what a match has earned; any of them may be missing.</summary>
public sealed class PointCoinValues : Component
{
    public ValueText? zeniValue, fudaValue, eventValue;
    public Label? zeniPlusText, fudaPlusText, eventPlusText;
}
