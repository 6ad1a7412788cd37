using System.Buffers.Binary;
using System.Runtime.CompilerServices;

namespace Zuvanta.Engine;

/// <summary>How a seed's deals favour seat 0, measured by playing its game many times at random.</summary>
internal sealed class CSeedEvaluation
{
    /// <summary>How far a game without a round limit is followed, which might never end.</summary>
    const int LongestGame = 200;

    readonly uint seedValue;
    readonly float weight;
    readonly int winCount;
    readonly bool fHasEarlyRoundEnd;

    /// <summary>Seat 0's lead over the others won in each round, summed over all games.</summary>
    readonly float[] tRoundValues;

    [MethodImpl(Hot.Path)]
    public CSeedEvaluation(CRules rules, uint seed, int playouts)
    {
        seedValue = seed;
        weight = 1f / playouts;
        tRoundValues = new float[rules.Rounds];
        var player = new CEvaluationPlayer();
        var start = new CFullState(rules, seed);
        int lastRound = rules.Rounds != 0 ? rules.Rounds : LongestGame;
        for (int i = 0; i < playouts; i++)
        {
            var state = start;
            var totals = state.PreviousTotals;
            while (state.State != GameState.GameOver && state.Round <= lastRound)
            {
                fHasEarlyRoundEnd |= state.State is GameState.EarlyRoundEnd or GameState.RoundCancelled;
                int round = state.Round;
                state.MakeAction(player.ChooseAction(in state));
                if (state.Round == round || round > rules.Rounds) continue;
                tRoundValues[round - 1] += CFullState.GetRoundValue(totals, state.PreviousTotals, rules.Players, 0);
                totals = state.PreviousTotals;
            }
            if (IsWon(totals, rules.Players)) winCount++;
        }
    }

    /// <summary>Bytes of the record for a game of so many rounds.</summary>
    public static long GetSize(int rounds) => 20 + 4L * rounds;

    public float GetFinalScore()
    {
        float sum = 0;
        foreach (float value in tRoundValues) sum += value;
        return sum * weight;
    }

    /// <summary>Writes the record that callers read: seed, win rate, round values, final score and the flag.</summary>
    public void CopyTo(Span<byte> bytes)
    {
        BinaryPrimitives.WriteUInt32LittleEndian(bytes, seedValue);
        BinaryPrimitives.WriteSingleLittleEndian(bytes[4..], winCount * weight);
        BinaryPrimitives.WriteInt32LittleEndian(bytes[8..], tRoundValues.Length);
        bytes = bytes[12..];
        foreach (float value in tRoundValues)
        {
            BinaryPrimitives.WriteSingleLittleEndian(bytes, value * weight);
            bytes = bytes[4..];
        }
        BinaryPrimitives.WriteSingleLittleEndian(bytes, GetFinalScore());
        BinaryPrimitives.WriteInt32LittleEndian(bytes[4..], fHasEarlyRoundEnd ? 1 : 0);
    }

    static bool IsWon(Seats<int> totals, int players)
    {
        for (int seat = 1; seat < players; seat++)
            if (totals[seat] >= totals[0]) return false;
        return true;
    }
}
