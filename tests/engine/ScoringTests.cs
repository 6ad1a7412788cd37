/*
 * Checks Scoring.ComputeScore on states whose captured cards are set directly, without playing.
 * Koikoi rounds are tested for their multipliers and for a round that nobody won, hana-awase
 * rounds for the card points, yaku payments and special rules among three seats.
 */
using static Zuvanta.Engine.Yakus;

namespace Zuvanta.Engine.Tests;

public sealed class ScoringTests
{
    const string Nine = "0 1 4 5 8 9 12 13 16", Twelve = "20 21 24 25 28 29 32 33 36 37 44 45";

    [Theory]
    [InlineData("2 6 10", false, 6, 1, 1)]
    [InlineData("2 6 10 14 18 26", false, 16, 2, 1)]
    [InlineData("2 6 10 14 18 26", true, 32, 2, 2)]
    [InlineData("2 6 10", true, 12, 1, 2)]
    public void Koikoi_score_doubles_for_high_points_and_for_an_answered_koikoi(string cards, bool koiDouble, int points, int threshold, int koiKoi)
    {
        foreach (int start in (int[])[0, 30])
        {
            var state = new CFullState(TestRules.Match().With((8, start), (9, start)), 1) { Winner = 1, KoiDouble = koiDouble };
            state.Counted[1] = state.Captured[1] = CardSet.Parse(cards);
            var details = Scoring.ComputeScore(in state);

            // Six ribbons are worth 8, of which Akatan gives 6. Doubled for high points that is
            // 16, and doubled again for an answered koikoi 32. The yaku itself stays listed with
            // its plain 6.
            Assert.Equal((1, threshold, koiKoi), (details.Winner, details.ThresholdMultiplier, details.KoikoiMultiplier));
            // With starting points of 0 the loser's result is 0; with 30 he loses the full amount,
            // even when it is 32.
            Assert.Equal((start == 0 ? 0 : -points, points), (details.tPoints[0], details.tPoints[1]));
            Assert.Equal(6, details.tYakuPoints[(int)Akatan][1]);
        }
    }

    [Fact]
    public void Round_without_winner_goes_to_the_dealer()
    {
        var state = new CFullState(ReferenceRules.RulesOfKoiKoi(), 1);
        var details = Scoring.ComputeScore(in state);
        Assert.Equal((0, 5, 5, 0), (details.Winner, details.OyaPoints, details.tPoints[0], details.tPoints[1]));
    }

    [Theory]
    [InlineData("one pile holds everything", "all", "", "", new[] { 256, -128, -128 }, 0)]
    [InlineData("too few card points void the round", "all", "", "", new[] { 0, 0, 0 }, 1, 14)]
    [InlineData("both others pay for a yaku", "2 6 10", "", "", new[] { 7, -128, -128 }, 0)]
    [InlineData("all of November voids the yaku", "2 6 10 40 41 42 43", "", "", new[] { -37, -88, -88 }, 0, 17)]
    [InlineData("nine cards earn the last seat a bonus", Twelve, Twelve, Nine, new[] { -106, -106, -19 }, 2, 15)]
    [InlineData("nine cards earn no other seat one, and the earlier seat wins", Twelve, Nine, Twelve, new[] { -76, -79, -76 }, 2, 15)]
    public void Hanaawase_counts_cards_and_yaku(string what, string first, string second, string third, int[] points, int winner, int flag = 18)
    {
        // Unless the round is void, a seat gets its card points less 88, and a yaku takes 40 from
        // each other seat: all cards give 264 - 88 + 80 = 256, the others 0 - 88 - 40 = -128. The
        // bonus for nine cards takes 30 in the same way, so nine plain cards end at 9 - 88 + 60 =
        // -19.
        var rules = new CRules { Players = 3, PlayerCards = 7, TableCards = 6, OyaNakaHacchoBikiJyucchoPoints = 30 }
            .ActivateYaku(Akatan, 40).With((flag, 1));
        var state = new CFullState(rules, 0) { Oya = 0 };
        string[] piles = [first, second, third];
        for (int seat = 0; seat < 3; seat++)
            state.Counted[seat] = state.Captured[seat] = CardSet.Parse(piles[seat]);

        var details = Scoring.ComputeScore(in state);
        // The name of the case stands in both texts only so that a failure shows which one it was.
        Assert.Equal($"{what}: {string.Join(' ', points)}, {winner} wins", $"{what}: {details.tPoints[0]} {details.tPoints[1]} {details.tPoints[2]}, {details.Winner} wins");
    }
}
