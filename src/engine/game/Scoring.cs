/*
 * Scores a round from the cards the seats have captured, by one of two rule sets. ComputeScore
 * picks the branch by fKoiKoi and fills one details record: in koi-koi only the winner's yaku
 * count, otherwise each seat's yaku and card points do. Yaku points are moved with PayBySeats,
 * directly or through Pay, so that what one seat gains the others lose. The state is only read, so
 * a round can be scored before it has ended.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using static Zuvanta.Engine.Yakus;

namespace Zuvanta.Engine;

/// <summary>Turns captured cards and yaku into the points of a round.</summary>
internal static class Scoring
{
    /// <summary>The card points that each of three seats owns before the play.</summary>
    const int OwnCardPoints = 88;

    /// <summary>
    /// The comparison is strict: 20 points are fuke, 21 are not.
    /// </summary>
    const int FukeCardPoints = 21;

    /// <summary>The round's score as it would be if it ended now.</summary>
    [MethodImpl(Hot.Path)]
    public static CScoreDetails ComputeScore(in CFullState state)
    {
        var details = new CScoreDetails { Winner = state.Winner };
        if (state.Rules.fKoiKoi) ScoreKoiKoi(in state, ref details);
        else ScoreHanaAwase(in state, ref details);
        return details;
    }

    /// <summary>Gives a seat points, from the other seats when the rules make them pay.</summary>
    public static void Pay(ref Seats<int> points, int seat, int amount, CRules rules)
    {
        // With three players and an amount of 5, payment between seats gives the seat 10 and takes
        // 5 from each other; otherwise it just gets 5.
        if (rules.PaysBetweenSeats) PayBySeats(ref points, seat, amount, rules.Players);
        else points[seat] += amount;
    }

    static void PayBySeats(ref Seats<int> points, int seat, int amount, int players)
    {
        for (int other = 0; other < players; other++)
        {
            if (other == seat) continue;
            points[other] -= amount;
            points[seat] += amount;
        }
    }

    [MethodImpl(Hot.Path)]
    static void ScoreKoiKoi(in CFullState state, ref CScoreDetails details)
    {
        var rules = state.Rules;
        int winner = state.Winner;
        // Without a winner the dealer is reported as one and gets the fixed points directly, not
        // through Pay, so nobody is charged for them.
        if (winner == -1)
        {
            details.Winner = state.Oya;
            details.OyaPoints = rules.NoYakuPoints;
            details.tPoints[state.Oya] = rules.NoYakuPoints;
            return;
        }

        int score = 0;
        foreach (var yaku in rules.yc.Active)
        {
            int value = rules.yc.Match(yaku.Id, state.Counted[winner]);
            if (value == 0) continue;
            // A match value above 1 adds a point for each step: base 5 with value 3 gives 7.
            int points = rules.tYakuPoints[(int)yaku.Id] + value - 1;
            details.tYakuPoints[(int)yaku.Id][winner] = points;
            score += points;
        }
        // A threshold of 0 turns this off. It must be tested before the koi-koi doubling, which
        // would otherwise help to reach it: with threshold 7, a score of 4 ends as 8, not 16.
        if (rules.DoubleThreshold != 0 && score >= rules.DoubleThreshold)
        {
            score *= 2;
            details.ThresholdMultiplier = 2;
        }
        if (state.KoiDouble && rules.fDoubleKoiKoi)
        {
            score *= 2;
            details.KoikoiMultiplier = 2;
        }
        Pay(ref details.tPoints, winner, score, rules);
    }

    static void ScoreHanaAwase(in CFullState state, ref CScoreDetails details)
    {
        var rules = state.Rules;
        bool fuke = false, ameShima = false;
        // One seat is enough to set a flag for all, so both must be known before any points are
        // given.
        for (int seat = 0; seat < rules.Players; seat++)
        {
            fuke |= rules.fFuke && CardSets.CountPoints(state.Captured[seat]) < FukeCardPoints;
            ameShima |= rules.fAmeShimaNoYaku && rules.yc[Shima11].Match(state.Captured[seat]) != 0;
        }
        details.fFuke = fuke ? 1 : 0;
        details.fAmeShima = ameShima ? 1 : 0;

        // Fuke leaves all points at zero; ameShima cancels only the yaku, and card points still
        // count.
        for (int seat = rules.Players - 1; seat >= 0 && !fuke; seat--)
        {
            if (!ameShima) PayBySeats(ref details.tPoints, seat, ScoreYaku(in state, seat, ref details), rules.Players);
            details.tCardPoints[seat] = CardSets.CountPoints(state.Captured[seat]) - OwnCardPoints;
            // Added, not assigned, because payments to other seats may already have changed this
            // total.
            details.tPoints[seat] += details.tCardPoints[seat];
        }

        // The dealer is compared last and only a higher total replaces the leader, so a tie goes
        // to the seat that comes sooner after the dealer.
        details.Winner = (state.Oya + 1) % rules.Players;
        for (int i = 2; i <= rules.Players; i++)
        {
            int seat = (state.Oya + i) % rules.Players;
            if (details.tPoints[seat] > details.tPoints[details.Winner]) details.Winner = seat;
        }
    }

    static int ScoreYaku(in CFullState state, int seat, ref CScoreDetails details)
    {
        var rules = state.Rules;
        int score = 0;
        foreach (var yaku in rules.yc.Active)
        {
            if (rules.yc.Match(yaku.Id, state.Counted[seat]) == 0) continue;
            int points = rules.tYakuPoints[(int)yaku.Id];
            details.tYakuPoints[(int)yaku.Id][seat] = points;
            score += points;
        }

        int captured = BitOperations.PopCount(state.Captured[seat]);
        bool playsLast = seat == (state.Oya + 2) % rules.Players;
        // Up to 8 cards qualify any seat, 9 or 10 only the one two places after the dealer.
        if (rules.fOyaNakaHacchoBikiJyuccho && (captured <= 8 || captured <= 10 && playsLast))
        {
            details.tOyaNakaHacchoBikiJyuccho[seat] = rules.OyaNakaHacchoBikiJyucchoPoints;
            score += rules.OyaNakaHacchoBikiJyucchoPoints;
        }
        return score;
    }
}
