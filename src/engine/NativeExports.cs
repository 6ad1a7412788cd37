/*
 * Forwards each C call to the LibBrimwell function of the same name, where all rules and checks
 * live. Pointers become spans through At, sized by LibBrimwell's constants or by the caller's
 * count; plain values pass straight through. All calls share the one current game that LibBrimwell
 * holds, so BW_Initialize has to succeed before the functions that read or change a game have an
 * effect. The BWE_ functions and BW_GetSeedEvaluation need no game.
 */
using System.Runtime.InteropServices;

namespace Zuvanta.Engine;

/// <summary>
/// The C functions of libBrimwell: <see cref="LibBrimwell"/> with pointers, which may be null. A truth value is 0 or 1.
/// </summary>
internal static unsafe class NativeExports
{
    /// <summary>
    /// A null record becomes an empty span, which is shorter than RulesSize (158 ints, 632 bytes),
    /// so the current game stays as it was. nameof ties the exported symbol to the method name:
    /// renaming the method breaks C callers.
    /// </summary>
    [UnmanagedCallersOnly(EntryPoint = nameof(BW_Initialize))]
    static void BW_Initialize(int* rules, uint seed) => LibBrimwell.BW_Initialize(At<byte>(rules, LibBrimwell.RulesSize), seed);

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_Release))]
    static void BW_Release() => LibBrimwell.BW_Release();

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetGameState))]
    static int BW_GetGameState() => LibBrimwell.BW_GetGameState();

    /// <summary>
    /// The span claims 48 entries whatever the caller allocated, so the buffer must have room for
    /// 48 * 8 = 384 bytes, even when few actions are legal.
    /// </summary>
    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetActions))]
    static int BW_GetActions(ulong* actions) => LibBrimwell.BW_GetActions(At<ulong>(actions, LibBrimwell.MaxActions));

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_MakeAction))]
    static void BW_MakeAction(ulong action) => LibBrimwell.BW_MakeAction(action);

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_Undo))]
    static void BW_Undo() => LibBrimwell.BW_Undo();

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetRules))]
    static void* BW_GetRules(void* rules)
    {
        // Without a current game the buffer stays unwritten, yet its pointer is still returned, so
        // the result doesn't tell whether rules were copied.
        LibBrimwell.BW_GetRules(At<byte>(rules, LibBrimwell.RulesSize));
        return rules;
    }

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetSeed))]
    static uint BW_GetSeed() => LibBrimwell.BW_GetSeed();

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetGameLength))]
    static int BW_GetGameLength() => LibBrimwell.BW_GetGameLength();

    /// <summary>
    /// An index out of range gives 0, which is also the value of ACTION_SYOBU; only
    /// BW_GetGameLength tells the two apart.
    /// </summary>
    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetActionHistory))]
    static ulong BW_GetActionHistory(int index) => LibBrimwell.BW_GetActionHistory(index);

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetPlayerToMove))]
    static int BW_GetPlayerToMove() => LibBrimwell.BW_GetPlayerToMove();

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetOya))]
    static int BW_GetOya() => LibBrimwell.BW_GetOya();

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetKoiPlayer))]
    static int BW_GetKoiPlayer() => LibBrimwell.BW_GetKoiPlayer();

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetDrawSize))]
    static int BW_GetDrawSize() => LibBrimwell.BW_GetDrawSize();

    /// <summary>
    /// Without a game the answer is 0, which is also a card number; -1 means a game outside its
    /// pile move.
    /// </summary>
    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetDrawTop))]
    static int BW_GetDrawTop() => LibBrimwell.BW_GetDrawTop();

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetTableCards))]
    static ulong BW_GetTableCards() => LibBrimwell.BW_GetTableCards();

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetHand))]
    static ulong BW_GetHand(int seat) => LibBrimwell.BW_GetHand(seat);

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetCaptured))]
    static ulong BW_GetCaptured(int seat) => LibBrimwell.BW_GetCaptured(seat);

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_YakuMatch))]
    static int BW_YakuMatch(int yaku, ulong cards) => LibBrimwell.BW_YakuMatch(yaku, cards);

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_DealtYakuMatch))]
    static int BW_DealtYakuMatch(int yaku, ulong cards) => LibBrimwell.BW_DealtYakuMatch(yaku, cards);

    /// <summary>
    /// Unmanaged entry points can't return bool, which isn't blittable, hence the int.
    /// </summary>
    [UnmanagedCallersOnly(EntryPoint = nameof(BW_YakuPartialMatch))]
    static int BW_YakuPartialMatch(int yaku, ulong cards, ulong extra) => LibBrimwell.BW_YakuPartialMatch(yaku, cards, extra) ? 1 : 0;

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetCurrentRound))]
    static int BW_GetCurrentRound() => LibBrimwell.BW_GetCurrentRound();

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetScore))]
    static int BW_GetScore(int round, int seat) => LibBrimwell.BW_GetScore(round, seat);

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetScoreDetails))]
    static void BW_GetScoreDetails(void* details) => LibBrimwell.BW_GetScoreDetails(At<byte>(details, LibBrimwell.ScoreDetailsSize));

    /// <summary>
    /// Both arrays need count entries: for 3 actions, 24 bytes of actions and 12 of values. The
    /// actions are reordered in place. A count outside 1 to 48, or one illegal action, leaves both
    /// untouched.
    /// </summary>
    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetActionValues))]
    static void BW_GetActionValues(ulong* actions, int count, int* values, int playouts, int minScore, int maxScore, int slope) =>
        LibBrimwell.BW_GetActionValues(At<ulong>(actions, count), count, At<int>(values, count), playouts, minScore, maxScore, slope);

    /// <summary>
    /// Searches on the calling thread and only returns the choice; the game advances when the
    /// caller passes it to BW_MakeAction.
    /// </summary>
    [UnmanagedCallersOnly(EntryPoint = nameof(BW_SelectAction))]
    static ulong BW_SelectAction(int playouts, int minScore, int maxScore, int slope) =>
        LibBrimwell.BW_SelectAction(playouts, minScore, maxScore, slope);

    [UnmanagedCallersOnly(EntryPoint = nameof(BW_SelectAction2))]
    static ulong BW_SelectAction2(int playouts) => LibBrimwell.BW_SelectAction2(playouts);

    /// <summary>
    /// The space needed depends on the rounds in the rules; if it exceeds the 512 bytes claimed
    /// here, nothing is written.
    /// </summary>
    [UnmanagedCallersOnly(EntryPoint = nameof(BW_GetSeedEvaluation))]
    static void BW_GetSeedEvaluation(int* rules, uint seed, int playouts, void* evaluation) =>
        LibBrimwell.BW_GetSeedEvaluation(At<byte>(rules, LibBrimwell.RulesSize), seed, playouts, At<byte>(evaluation, LibBrimwell.SeedEvaluationSize));

    [UnmanagedCallersOnly(EntryPoint = nameof(BWE_PopCount))]
    static int BWE_PopCount(ulong cards) => LibBrimwell.BWE_PopCount(cards);

    [UnmanagedCallersOnly(EntryPoint = nameof(BWE_Remove))]
    static ulong BWE_Remove(int count, ulong cards) => LibBrimwell.BWE_Remove(count, cards);

    /// <summary>
    /// Drops count - 1 cards and tests whether exactly one remains: for count 3, a set of three
    /// loses two and answers 1.
    /// </summary>
    [UnmanagedCallersOnly(EntryPoint = nameof(BWE_PopEquals))]
    static int BWE_PopEquals(int count, ulong cards) => LibBrimwell.BWE_PopEquals(count, cards) ? 1 : 0;

    /// <summary>
    /// The set must hold exactly one card; any other set still yields some table entry, not an
    /// error.
    /// </summary>
    [UnmanagedCallersOnly(EntryPoint = nameof(BWE_GetCardIndex))]
    static int BWE_GetCardIndex(ulong card) => LibBrimwell.BWE_GetCardIndex(card);

    /// <summary>
    /// All four January cards (0xF) give 20 + 5 + 1 + 1 = 27.
    /// </summary>
    [UnmanagedCallersOnly(EntryPoint = nameof(BWE_CountPoints))]
    static int BWE_CountPoints(ulong cards) => LibBrimwell.BWE_CountPoints(cards);

    /// <summary>
    /// Counts elements of T, not bytes. The Span constructor throws on a negative length, so that
    /// case becomes an empty span, as null does, and the callee's length checks answer it.
    /// </summary>
    static Span<T> At<T>(void* start, int count) => start == null || count < 0 ? default : new Span<T>(start, count);
}
