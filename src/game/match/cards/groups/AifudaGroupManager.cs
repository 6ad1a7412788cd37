namespace Zuvanta.Match;

/// <summary>The captured cards of one seat.</summary>
public sealed class AifudaGroupManager : Component
{
    /// <summary>The piles by <see cref="Rule.CardType"/>.</summary>
    public required AifudaGroup[] aifudaGroups;

    public void Clear()
    {
        foreach (var pile in aifudaGroups) pile.Clear();
    }
}
