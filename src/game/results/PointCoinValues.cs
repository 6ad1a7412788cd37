namespace Zuvanta.Results;

/// <summary>The balances of a match's end and what was added to each.</summary>
public sealed class PointCoinValues : Component
{
    public ValueText? zeniValue, fudaValue, eventValue;
    public Label? zeniPlusText, fudaPlusText, eventPlusText;
}
