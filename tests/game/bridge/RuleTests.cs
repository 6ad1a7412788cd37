/*
 * Checks the helpers of Rule for sets of cards, which are held as a ulong with one bit per card,
 * card 0 being the lowest.
 */
namespace Zuvanta.Tests;

public sealed class RuleTests
{
    [Fact]
    public void Card_sets_and_lists_agree()
    {
        // -1 is skipped, and a card that is named twice counts once.
        Assert.Equal(Rule.CardToCards(5) | Rule.CardToCards(40), Rule.CardListToCards([5, -1, 5, 40]));
        Assert.Equal([40, 5], Rule.CardsToCardList(Rule.CardListToCards([5, 40])));
        Assert.Equal(new string('0', 47) + "1", Rule.DumpCards(1));
        Assert.Equal((Rule.CardType.Type1, Rule.CardType.Type10, Rule.CardType.Type20), (Rule.GetCardType(40), Rule.GetCardType(35), Rule.GetCardType(43)));
    }

    [Fact]
    public void Dealt_yaku_are_found_in_a_hand()
    {
        // Cards 4 to 7 and 20 to 23 are two whole months, of which only the higher is returned.
        // Four cards of a month don't count as pairs.
        ulong month = Rule.CardListToCards([4, 5, 6, 7, 20, 21, 22, 23]);
        Assert.Equal(Rule.CardListToCards([20, 21, 22, 23]), Rule.GetTeshiYakuCards(month));
        Assert.False(Rule.CheckKuttuki(month));
        ulong pairs = Rule.CardListToCards([0, 1, 5, 6, 10, 11, 40, 43]);
        Assert.True(Rule.CheckKuttuki(pairs));
        Assert.Equal(pairs, Rule.GetKuttsukiYakuCards(pairs));
        Assert.False(Rule.CheckKuttuki(0));
    }

    [Fact]
    public void An_unknown_yaku_has_no_cards()
    {
        using var log = new LogCapture();
        Assert.Equal(0UL, Rule.GetYakuCards(Yakus.Teshi));
        Assert.Equal(["unkhown Yaku Carda. yaku = Teshi"], log.Lines);
    }
}
