/*
 * Pins down the engine's operations on card sets, in which card n is bit n of a ulong.
 */
namespace Zuvanta.Engine.Tests;

public sealed class CardTests
{
    [Fact]
    public void Every_card_is_found_from_its_set()
    {
        for (int card = 0; card < 48; card++) Assert.Equal(card, LibBrimwell.BWE_GetCardIndex(1UL << card));
        // 48 and 63 lie beyond the deck and still have slots; all the slots expected here differ.
        int[] cards = [0, 1, 2, 3, 4, 11, 31, 35, 40, 43, 47, 48, 63];
        Assert.Equal([0, 1, 2, 5, 10, 33, 36, 13, 40, 7, 62, 61, 32], cards.Select(card => CardSets.Slot(1UL << card)));
    }

    [Theory]
    [InlineData(Cards.cardsAll, 264)]
    [InlineData(Cards.cardsTwentyPoints, 100)]
    [InlineData(1UL << 35, 10)]
    [InlineData(0UL, 0)]
    public void Points_add_up(ulong cards, int points) => Assert.Equal(points, LibBrimwell.BWE_CountPoints(cards));

    /// <summary>
    /// A count of 3 wants exactly three cards, but for 0 and int.MinValue a single card will do,
    /// and 0 refuses the empty set.
    /// </summary>
    [Theory]
    [InlineData(0, "5", true)]
    [InlineData(0, "", false)]
    [InlineData(int.MinValue, "5", true)]
    [InlineData(3, "5 6 7", true)]
    [InlineData(3, "5 6 7 8", false)]
    [InlineData(3, "5 6", false)]
    public void Counts_are_compared(int count, string cards, bool equal) =>
        Assert.Equal(equal, LibBrimwell.BWE_PopEquals(count, CardSet.Parse(cards)));

    /// <summary>
    /// Zero and negative counts remove nothing, and a count above the set's size empties it.
    /// </summary>
    [Theory]
    [InlineData(2, "3 11 31", "31")]
    [InlineData(0, "3 11", "3 11")]
    [InlineData(-1, "3 11", "3 11")]
    [InlineData(int.MaxValue, "3 11", "")]
    public void Lowest_cards_are_removed(int count, string cards, string rest) =>
        Assert.Equal(CardSet.Parse(rest), LibBrimwell.BWE_Remove(count, CardSet.Parse(cards)));
}
