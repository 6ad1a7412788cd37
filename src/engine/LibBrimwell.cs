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

    /// <summary>Starts a new current game from a rules record; the previous one is gone.</summary>
    public static void BW_Initialize(ReadOnlySpan<byte> rules, uint seed) => throw new NotImplementedException();

    public static void BW_Release() => throw new NotImplementedException();

    public static int BW_GetGameState() => throw new NotImplementedException();

    /// <summary>Writes the legal actions of the seat to move and returns their count.</summary>
    public static int BW_GetActions(Span<ulong> actions) => throw new NotImplementedException();

    public static void BW_MakeAction(ulong action) => throw new NotImplementedException();

    public static void BW_Undo() => throw new NotImplementedException();

    public static void BW_GetRules(Span<byte> rules) => throw new NotImplementedException();

    public static uint BW_GetSeed() => throw new NotImplementedException();

    public static int BW_GetGameLength() => throw new NotImplementedException();

    public static ulong BW_GetActionHistory(int index) => throw new NotImplementedException();

    public static int BW_GetPlayerToMove() => throw new NotImplementedException();

    public static int BW_GetOya() => throw new NotImplementedException();

    /// <summary>The seat that last formed a new or better yaku in this round, or -1.</summary>
    public static int BW_GetKoiPlayer() => throw new NotImplementedException();

    public static int BW_GetDrawSize() => throw new NotImplementedException();

    /// <summary>The card that the pile move plays, or -1 in every other state.</summary>
    public static int BW_GetDrawTop() => throw new NotImplementedException();

    public static ulong BW_GetTableCards() => throw new NotImplementedException();

    public static ulong BW_GetHand(int seat) => throw new NotImplementedException();

    public static ulong BW_GetCaptured(int seat) => throw new NotImplementedException();

    public static int BW_YakuMatch(int yaku, ulong cards) => throw new NotImplementedException();

    public static int BW_DealtYakuMatch(int yaku, ulong cards) => throw new NotImplementedException();

    /// <summary>Whether one uncaptured card of <paramref name="extra"/> would complete the yaku.</summary>
    public static bool BW_YakuPartialMatch(int yaku, ulong cards, ulong extra) => throw new NotImplementedException();

    public static int BW_GetCurrentRound() => throw new NotImplementedException();

    /// <summary>The seat's total after a round; round 0 holds the starting points.</summary>
    public static int BW_GetScore(int round, int seat) => throw new NotImplementedException();

    /// <summary>Writes the score breakdown that the round would have if it ended now.</summary>
    public static void BW_GetScoreDetails(Span<byte> details) => throw new NotImplementedException();

    /// <summary>Values the given actions for the seat to move and sorts them, best first.</summary>
    public static void BW_GetActionValues(Span<ulong> actions, int count, Span<int> values, int playouts, int minScore, int maxScore, int slope) => throw new NotImplementedException();

    /// <summary>The computer player's choice for the seat to move.</summary>
    public static ulong BW_SelectAction(int playouts, int minScore, int maxScore, int slope) => throw new NotImplementedException();

    /// <summary>The computer player's choice with a utility that follows from the standing of the game.</summary>
    public static ulong BW_SelectAction2(int playouts) => throw new NotImplementedException();

    /// <summary>Plays a seed's game many times at random and writes how its deals favour seat 0; the current game isn't touched.</summary>
    public static void BW_GetSeedEvaluation(ReadOnlySpan<byte> rules, uint seed, int playouts, Span<byte> evaluation) => throw new NotImplementedException();

    public static int BWE_PopCount(ulong cards) => throw new NotImplementedException();

    /// <summary>The set without its <paramref name="count"/> lowest cards.</summary>
    public static ulong BWE_Remove(int count, ulong cards) => throw new NotImplementedException();

    public static bool BWE_PopEquals(int count, ulong cards) => throw new NotImplementedException();

    /// <summary>The card number of a one-card set.</summary>
    public static int BWE_GetCardIndex(ulong card) => throw new NotImplementedException();

    public static int BWE_CountPoints(ulong cards) => throw new NotImplementedException();
}
