namespace Zuvanta.Engine.Tests;

/// <summary>Writes card sets as people read them.</summary>
internal static class CardSet
{
    public static ulong Of(params int[] cards) => cards.Aggregate(0UL, (set, card) => set | 1UL << card);

    /// <summary>The cards listed in a text, "3 11 31", or "all".</summary>
    public static ulong Parse(string cards) =>
        cards == "all" ? Cards.cardsAll : Of([.. cards.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)]);
}
