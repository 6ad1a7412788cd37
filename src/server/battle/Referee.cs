using Zuvanta.Bridge;
using Zuvanta.Engine;

namespace Zuvanta.Server.Battle;

/// <summary>The match as the engine knows it: whose turn it is, what may be done, and who has how many points.</summary>
/// <param name="stakes">The points with which the seats begin, to win them from each other; none where nobody loses what she has.</param>
/// <param name="task">A yaku that the seats should make, if any.</param>
sealed class Referee(int rounds, uint seed, int[] stakes, Yakus task)
{
    public const int Seats = 2;

    static readonly Dictionary<(int, int), CRules> rules = [];

    readonly Brimwell game = new(RulesOf(rounds, stakes), seed);
    readonly int[] roundsWon = new int[Seats];

    /// <summary>Who has said koi-koi in this round, and who has won one after that.</summary>
    readonly bool[] saysKoikoi = new bool[Seats], hasWonKoikoi = new bool[Seats];

    readonly bool[] hasDoneTask = new bool[Seats];

    public int SeatToMove => game.State.PlayerToMove;

    /// <summary>Where points are won from each other the engine knows no last round.</summary>
    public bool IsOver => game.State.State == GameState.GameOver || RoundsPlayed >= rounds;

    public int RoundsPlayed => game.State.Round - 1;

    /// <summary>Whether the seat to move has no card to play but has to say how the round goes on.</summary>
    public bool AwaitsDecision => game.State.State is GameState.RoundEnd or GameState.EarlyRoundEnd or GameState.RoundCancelled;

    public ulong Table => game.State.Table;

    /// <summary>Makes a move of the seat to move; false, with nothing changed, if it isn't allowed.</summary>
    public bool Play(ulong action)
    {
        if (IsOver || !game.IsLegal(action)) return false;
        if (action == CFullState.ACTION_KOIKOI) saysKoikoi[SeatToMove] = true;
        var (round, totals, mover, isTurnOver) = (game.State.Round, game.State.PreviousTotals, SeatToMove, game.State.State == GameState.PileMove);
        game.MakeAction(action);
        if (isTurnOver && task != Yakus.Unknown) hasDoneTask[mover] |= game.YakuMatch(task, game.State.Captured[mover]) > 0;
        if (IsOver || game.State.Round > round) CountRound(totals);
        return true;
    }

    /// <summary>The points of a seat after the last round that has ended.</summary>
    public int PointsOf(int seat) => game.State.PreviousTotals[seat];

    public int RoundsWonBy(int seat) => roundsWon[seat];

    /// <summary>Whether a seat has won a round in which it had said koi-koi.</summary>
    public bool HasWonKoikoi(int seat) => hasWonKoikoi[seat];

    public bool HasDoneTask(int seat) => hasDoneTask[seat];

    public ulong HandOf(int seat) => game.State.Hands[seat];

    /// <param name="before">The points before the round that has just ended.</param>
    void CountRound(Seats<int> before)
    {
        for (int seat = 0; seat < Seats; seat++)
        {
            if (PointsOf(seat) > before[seat])
            {
                roundsWon[seat]++;
                hasWonKoikoi[seat] |= saysKoikoi[seat];
            }
            saysKoikoi[seat] = false;
        }
    }

    /// <summary>The rules by which games play when they are online.</summary>
    static CRules RulesOf(int rounds, int[] stakes)
    {
        // Both seats have the same.
        int stake = stakes.FirstOrDefault();
        lock (rules)
        {
            if (rules.TryGetValue((rounds, stake), out var known)) return known;
            return rules[(rounds, stake)] = stake == 0 ? NewRules(rounds, CRules.EOya.OyaIsRoundWinner) : NewRules(0, CRules.EOya.OyaRotates).StartWith(stakes);
        }
    }

    static CRules NewRules(int rounds, CRules.EOya dealer)
    {
        var rules = new CRules
        {
            Players = Seats, PlayerCards = 8, TableCards = 8, Rounds = rounds, Oya = dealer, fKoiKoi = true, fDoubleKoiKoi = true,
            DoubleThreshold = 7, fTeshiOnTable = true,
        };
        foreach (var (yaku, points) in RuleSettingKoikoi.defaultYakuPoints)
        {
            if (yaku is Yakus.Teshi or Yakus.Kuttsuki) rules.ActivateDealtYaku(yaku, points);
            else rules.ActivateYaku(yaku, points);
        }
        return rules;
    }
}
