/*
 * Starts matches with seeds whose deals end the first round at once, and follows them into the
 * next deal. A winning hand brings six points and round two, while a cancelled deal leaves both
 * points and round as they were.
 */
namespace Zuvanta.Tests.Match;

/// <summary>Deals that end the round before a card is played.</summary>
public sealed class SpecialDealTests
{
    [Theory]
    [InlineData(331, 0)]
    [InlineData(456, 1)]
    [InlineData(1600, 0)]
    [InlineData(47, 1)]
    public void A_hand_of_one_month_or_of_four_pairs_wins_the_round(uint seed, int winner)
    {
        var match = new TableMatch(seed);
        match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.EarlyRoundEnd));
        // The special end is announced first; the points are added only later.
        Assert.Equal((0, 0), (match.PointsShown(0), match.PointsShown(1)));

        // Either player may begin the next round, so both the own choice and a moving hand card
        // are accepted.
        match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.HandSelect) || match.IsIn(GameKoikoi2.Mode.HandMove));
        Assert.Contains(GameKoikoi2.Mode.YakuMatchRoundEnd, match.Modes);
        Assert.Equal(2, GlobalStates.think.m_currentRound);
        Assert.Equal((6, 0), (match.PointsShown(winner), match.PointsShown(1 - winner)));
    }

    [Theory]
    [InlineData(252)]
    [InlineData(12011)]
    [InlineData(65598)]
    [InlineData(34328)]
    public void A_month_on_the_table_or_two_winning_hands_are_dealt_anew(uint seed)
    {
        var match = new TableMatch(seed);
        match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.RoundCancelled));
        Assert.Equal((0, 0), (match.PointsShown(0), match.PointsShown(1)));

        match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.HandSelect) || match.IsIn(GameKoikoi2.Mode.HandMove));
        Assert.Contains(GameKoikoi2.Mode.CancelRoundEnd, match.Modes);
        // Still round one: the new deal replaces the cancelled one and doesn't use up a round.
        Assert.Equal(1, GlobalStates.think.m_currentRound);
        Assert.Equal((0, 0), (match.PointsShown(0), match.PointsShown(1)));
    }
}
