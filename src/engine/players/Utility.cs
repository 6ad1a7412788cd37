namespace Zuvanta.Engine;

/// <summary>What a round's outcome is worth to the computer player: steep between two scores, one for one outside them.</summary>
internal readonly record struct Utility(int MinScore, int MaxScore, int Slope)
{
    /// <summary>Plain points while rounds are left; in the last round what matters is to pass the leader.</summary>
    public static Utility GetScoring(in CFullState state)
    {
        if (state.Round < state.Rules.Rounds) return default;

        int me = state.PlayerToMove, rival = -1;
        for (int seat = state.Rules.Players - 1; seat >= 0; seat--)
            if (seat != me && (rival == -1 || state.PreviousTotals[seat] > state.PreviousTotals[rival])) rival = seat;
        int deficit = rival == -1 ? 0 : state.PreviousTotals[rival] - state.PreviousTotals[me];
        return new(deficit - 1, deficit + 1, 1000);
    }

    public int Of(int outcome)
    {
        if (outcome < MinScore) return outcome - MinScore;
        if (outcome <= MaxScore) return Slope * (outcome - MinScore);
        return Slope * (MaxScore - MinScore) + outcome - MaxScore;
    }
}
