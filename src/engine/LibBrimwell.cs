using System.Numerics;

namespace Zuvanta.Engine;

/// <summary>
/// The engine's one interface: the functions that the game calls in-process and that libBrimwell exports to C.
/// A caller's mistake (no current game, an index out of range, a buffer too short) answers 0 or does nothing.
/// </summary>
public static class LibBrimwell
{
    /// <summary>Bytes of a rules record.</summary>
    public const int RulesSize = 158 * sizeof(int);

    /// <summary>Entries that an action list must offer.</summary>
    public const int MaxActions = 48;

    /// <summary>Bytes of a score breakdown.</summary>
    public const int ScoreDetailsSize = 117 * sizeof(int);

    /// <summary>Bytes that callers reserve for a seed evaluation.</summary>
    public const int SeedEvaluationSize = 512;

    static Brimwell? game;

    /// <summary>Starts a new current game from a rules record; the previous one is gone.</summary>
    public static void BW_Initialize(ReadOnlySpan<byte> rules, uint seed)
    {
        if (ReadRules(rules) is { } read) game = new Brimwell(read, seed);
    }

    public static void BW_Release() => game = null;

    public static int BW_GetGameState() => game is null ? 0 : (int)game.State.State;

    /// <summary>Writes the legal actions of the seat to move and returns their count.</summary>
    public static int BW_GetActions(Span<ulong> actions)
    {
        if (game is null || actions.IsEmpty) return 0;
        Span<ulong> legal = stackalloc ulong[MaxActions];
        int count = Math.Min(game.State.GetActions(legal), actions.Length);
        legal[..count].CopyTo(actions);
        return count;
    }

    /// <summary>Makes any action, also one that isn't legal: callers choose from the list, or put the game into a position that they need.</summary>
    public static void BW_MakeAction(ulong action) => game?.MakeAction(action);

    public static void BW_Undo() => game?.Undo();

    public static void BW_GetRules(Span<byte> rules)
    {
        if (rules.Length >= RulesSize) game?.Rules.CopyTo(rules);
    }

    public static uint BW_GetSeed() => game?.Seed ?? 0;

    public static int BW_GetGameLength() => game?.History.Length ?? 0;

    public static ulong BW_GetActionHistory(int index) => (uint)index < (uint)BW_GetGameLength() ? game!.History[index] : 0;

    public static int BW_GetPlayerToMove() => game?.State.PlayerToMove ?? 0;

    public static int BW_GetOya() => game?.State.Oya ?? 0;

    /// <summary>The seat that last formed a new or better yaku in this round, or -1.</summary>
    public static int BW_GetKoiPlayer() => game?.State.KoiPlayer ?? 0;

    public static int BW_GetDrawSize() => game?.State.DrawSize ?? 0;

    /// <summary>The card that the pile move plays, or -1 in every other state.</summary>
    public static int BW_GetDrawTop() => game?.DrawTop ?? 0;

    public static ulong BW_GetTableCards() => game?.State.Table ?? 0;

    public static ulong BW_GetHand(int seat) => HasSeat(seat) ? game!.State.Hands[seat] : 0;

    public static ulong BW_GetCaptured(int seat) => HasSeat(seat) ? game!.State.Captured[seat] : 0;

    public static int BW_YakuMatch(int yaku, ulong cards) => HasYaku(yaku) ? game!.YakuMatch((Yakus)yaku, cards) : 0;

    public static int BW_DealtYakuMatch(int yaku, ulong cards) => HasYaku(yaku) ? game!.DealtYakuMatch((Yakus)yaku, cards) : 0;

    /// <summary>Whether one uncaptured card of <paramref name="extra"/> would complete the yaku.</summary>
    public static bool BW_YakuPartialMatch(int yaku, ulong cards, ulong extra) => HasYaku(yaku) && game!.YakuPartialMatch((Yakus)yaku, cards, extra);

    public static int BW_GetCurrentRound() => game?.State.Round ?? 0;

    /// <summary>The seat's total after a round; round 0 holds the starting points.</summary>
    public static int BW_GetScore(int round, int seat) =>
        HasSeat(seat) && round >= 0 && round <= game!.State.Round ? game.GetTotals(round)[seat] : 0;

    /// <summary>Writes the score breakdown that the round would have if it ended now.</summary>
    public static void BW_GetScoreDetails(Span<byte> details)
    {
        if (game is not null && details.Length >= ScoreDetailsSize) Scoring.ComputeScore(in game.State).CopyTo(details);
    }

    /// <summary>Values the given actions for the seat to move and sorts them, best first.</summary>
    public static void BW_GetActionValues(Span<ulong> actions, int count, Span<int> values, int playouts, int minScore, int maxScore, int slope)
    {
        if (game is null || count < 1 || count > Math.Min(MaxActions, Math.Min(actions.Length, values.Length))) return;
        actions = actions[..count];
        foreach (ulong action in actions)
            if (!game.IsLegal(action)) return;

        Search(playouts, new(minScore, maxScore, slope)).GetActionValues(in game.State, actions, values[..count]);
        CPlayer.SortActions(actions, values[..count]);
    }

    /// <summary>The computer player's choice for the seat to move.</summary>
    public static ulong BW_SelectAction(int playouts, int minScore, int maxScore, int slope) =>
        SelectAction(playouts, new(minScore, maxScore, slope));

    /// <summary>The same choice, found on another thread for the game as it is now, so that nobody has to stand still meanwhile.</summary>
    public static Task<ulong> BeginSelectAction(int playouts, int minScore, int maxScore, int slope)
    {
        if (game is null || game.State.State == GameState.GameOver) return Task.FromResult(0UL);
        var (state, player) = (game.State, Search(playouts, new(minScore, maxScore, slope)));
        return Task.Run(() => player.ChooseAction(in state));
    }

    /// <summary>The computer player's choice with a utility that follows from the standing of the game.</summary>
    public static ulong BW_SelectAction2(int playouts) =>
        game is null ? 0 : SelectAction(playouts, Utility.GetScoring(in game.State));

    /// <summary>Plays a seed's game many times at random and writes how its deals favour seat 0; the current game isn't touched.</summary>
    public static void BW_GetSeedEvaluation(ReadOnlySpan<byte> rules, uint seed, int playouts, Span<byte> evaluation)
    {
        if (playouts < 1 || ReadRules(rules) is not { } read || evaluation.Length < CSeedEvaluation.GetSize(read.Rounds)) return;
        new CSeedEvaluation(read, seed, playouts).CopyTo(evaluation);
    }

    /// <summary>
    /// Plays a round of its own, so that all code of the search is ready when a player waits for the first move.
    /// Any thread may call this; the current game isn't touched.
    /// </summary>
    public static void Rehearse(ReadOnlySpan<byte> rules)
    {
        if (ReadRules(rules) is not { } read) return;
        var rehearsal = new Brimwell(read, seed: 0);
        var player = Search(playouts: 1, default);
        while (rehearsal.State is { Round: 1, State: not GameState.GameOver }) rehearsal.MakeAction(player.ChooseAction(in rehearsal.State));
    }

    public static int BWE_PopCount(ulong cards) => BitOperations.PopCount(cards);

    /// <summary>The set without its <paramref name="count"/> lowest cards.</summary>
    public static ulong BWE_Remove(int count, ulong cards)
    {
        for (; count > 0 && cards != 0; count--) cards &= cards - 1;
        return cards;
    }

    public static bool BWE_PopEquals(int count, ulong cards) => BitOperations.PopCount(BWE_Remove(Math.Max(count, 1) - 1, cards)) == 1;

    /// <summary>The card number of a one-card set.</summary>
    public static int BWE_GetCardIndex(ulong card) => CardSets.t_magic_index[CardSets.Slot(card)];

    public static int BWE_CountPoints(ulong cards) => CardSets.CountPoints(cards);

    static CRules? ReadRules(ReadOnlySpan<byte> record)
    {
        if (record.Length < RulesSize) return null;
        var rules = new CRules(record);
        return rules.CanBeDealt ? rules : null;
    }

    static bool HasSeat(int seat) => game is not null && seat >= 0 && seat < game.Rules.Players;

    static bool HasYaku(int yaku) => game is not null && yaku >= 0 && yaku < (int)Yakus.Yakus;

    static CMCPlayer Search(int playouts, Utility utility) => new() { Playouts = playouts, Utility = utility };

    static ulong SelectAction(int playouts, Utility utility) =>
        game is null || game.State.State == GameState.GameOver ? 0 : Search(playouts, utility).ChooseAction(in game.State);
}
