namespace Zuvanta.Engine.Tests;

/// <summary>The deals that every device must agree on.</summary>
public class DealTests
{
    [Fact]
    public void GeneratorFollowsItsPublishedForm() => Assert.Equal(0xA25132F4, new Jsf32(1).Next());

    [Fact]
    public void SeedOneDealsTheSameCardsEverywhere()
    {
        var state = new CFullState(ReferenceRules.RulesOfKoiKoi(), 1);

        Assert.Equal(0, state.Oya);
        Assert.Equal(Set(2, 4, 22, 25, 29, 34, 40, 45), state.Hands[0]);
        Assert.Equal(Set(6, 18, 31, 32, 33, 37, 41, 43), state.Hands[1]);
        Assert.Equal(Set(0, 3, 10, 11, 20, 27, 38, 47), state.Table);
        Assert.Equal(24, state.DrawSize);
    }

    static ulong Set(params int[] cards) => cards.Aggregate(0UL, (set, card) => set | 1UL << card);
}
