using System.Runtime.InteropServices;

namespace Zuvanta.Engine;

/// <summary>One engine game: its rules, its seed, every action made, and the state that they lead to.</summary>
internal sealed class Brimwell
{
    readonly List<ulong> history = [];

    /// <summary>The totals after each finished round; row 0 holds the starting points.</summary>
    readonly List<Seats<int>> totals = [];

    CFullState state;

    public CRules Rules { get; }

    public uint Seed { get; }

    public ref readonly CFullState State => ref state;

    public ReadOnlySpan<ulong> History => CollectionsMarshal.AsSpan(history);

    /// <summary>The card that the pile move plays, or -1 in every other state.</summary>
    public int DrawTop => state is { State: GameState.PileMove, DrawSize: > 0 } ? state.DrawTop : -1;

    public Brimwell(CRules rules, uint seed)
    {
        Rules = rules;
        Seed = seed;
        Start();
    }

    /// <summary>A round's totals, also those of the round being played.</summary>
    public Seats<int> GetTotals(int round) => round < totals.Count ? totals[round] : state.Totals;

    public bool IsLegal(ulong action)
    {
        Span<ulong> actions = stackalloc ulong[LibBrimwell.MaxActions];
        return actions[..state.GetActions(actions)].Contains(action);
    }

    public void MakeAction(ulong action)
    {
        Apply(action);
        history.Add(action);
    }

    /// <summary>Takes back the last action by playing all earlier ones again.</summary>
    public void Undo()
    {
        if (history.Count == 0) return;
        history.RemoveAt(history.Count - 1);
        Start();
        foreach (ulong action in history) Apply(action);
    }

    /// <summary>The yaku's points on the cards.</summary>
    public int YakuMatch(Yakus yaku, ulong cards) => Points(yaku, cards, Rules.tYakuPoints);

    /// <summary>The yaku's points on a hand at the deal.</summary>
    public int DealtYakuMatch(Yakus yaku, ulong cards) => Points(yaku, cards, Rules.tDealtYakuPoints);

    /// <summary>Whether the cards lack the yaku, and one card of <paramref name="extra"/> that nobody has captured would make it.</summary>
    public bool YakuPartialMatch(Yakus yaku, ulong cards, ulong extra)
    {
        if (Rules.yc[yaku].Match(cards) != 0) return false;
        for (extra &= ~state.AllCaptured; extra != 0; extra &= extra - 1)
            if (Rules.yc.Match(yaku, cards | CardSets.Lowest(extra)) != 0)
                return true;
        return false;
    }

    int Points(Yakus yaku, ulong cards, ReadOnlySpan<int> points)
    {
        int value = Rules.yc.Match(yaku, cards);
        return value == 0 ? 0 : points[(int)yaku] + value - 1;
    }

    void Start()
    {
        state = new CFullState(Rules, Seed);
        totals.Clear();
        totals.Add(state.PreviousTotals);
    }

    void Apply(ulong action)
    {
        state.MakeAction(action);
        if (state.Round > totals.Count) totals.Add(state.PreviousTotals);
    }
}
