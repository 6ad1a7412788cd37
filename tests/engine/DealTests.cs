/*
 * Builds whole match states from seeds and checks what the engine dealt. One test pins the cards
 * of a fixed seed; the others let FindDeal search for a deal with a rare outcome and then make one
 * action to see how the match goes on.
 */
namespace Zuvanta.Engine.Tests;

/// <summary>The deals that every device must agree on.</summary>
public sealed class DealTests
{
    [Fact]
    public void Seed_one_deals_the_same_cards_everywhere()
    {
        var state = new CFullState(ReferenceRules.RulesOfKoiKoi(), 1);

        // Checked before the cards, so that a generator that differs shows up as such.
        Assert.Equal(0xA25132F4, new Jsf32(1).Next());
        Assert.Equal(0, state.Oya);
        Assert.Equal(CardSet.Of(2, 4, 22, 25, 29, 34, 40, 45), state.Hands[0]);
        Assert.Equal(CardSet.Of(6, 18, 31, 32, 33, 37, 41, 43), state.Hands[1]);
        Assert.Equal(CardSet.Of(0, 3, 10, 11, 20, 27, 38, 47), state.Table);
        // 48 cards less three times eight.
        Assert.Equal(24, state.DrawSize);
    }

    /// <summary>
    /// Six points pass from the other player to the holder, but a total of 0 doesn't fall below
    /// zero.
    /// </summary>
    [Theory]
    [InlineData(0, 6, 0)]
    [InlineData(20, 26, 14)]
    public void Dealt_yaku_is_paid_at_once_and_ends_the_round(int startPoints, int holderTotal, int otherTotal)
    {
        var state = FindDeal(startPoints, deal => deal.State == GameState.EarlyRoundEnd);
        int holder = state.Winner;
        Assert.True(CardSets.HasFullMonth(state.Hands[holder]) || CardSets.HasOnlyPairs(state.Hands[holder]));
        Assert.Equal((holderTotal, otherTotal), (state.Totals[holder], state.Totals[holder ^ 1]));

        state.MakeAction(CFullState.ACTION_SYOBU);
        Assert.Equal((2, holder), (state.Round, state.Oya));
        Assert.Equal(holderTotal, state.PreviousTotals[holder]);
    }

    [Fact]
    public void Void_deal_is_dealt_again_by_the_same_dealer()
    {
        var state = FindDeal(0, deal => deal.State == GameState.RoundCancelled && CardSets.HasFullMonth(deal.Table));
        int dealer = state.Oya;
        // Kept because the action deals again into the same state object.
        ulong table = state.Table;

        state.MakeAction(CFullState.ACTION_SYOBU);
        Assert.Equal((1, dealer), (state.Round, state.Oya));
        Assert.NotEqual(table, state.Table);
    }

    /// <summary>
    /// Seeds are tried upwards from 0, so each run finds the same deal; if none of the 10,000 fits,
    /// First throws and the test fails.
    /// </summary>
    static CFullState FindDeal(int startPoints, Func<CFullState, bool> wanted)
    {
        var rules = TestRules.Match().With((8, startPoints), (9, startPoints));
        return Enumerable.Range(0, 10_000).Select(seed => new CFullState(rules, (uint)seed)).First(wanted);
    }
}
