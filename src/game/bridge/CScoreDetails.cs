/*
 * Holds the breakdown of a round's score, decoded from a flat block of 32-bit integers. SetBytes
 * fills the fields in a fixed order, and Reset sends a zeroed block down the same path before
 * setting the values whose neutral state isn't zero. The arrays are allocated once and refilled in
 * place, so a reference to one sees later numbers too.
 */
using System.Text;

namespace Zuvanta.Bridge;

/// <summary>How a round's points come about, line by line.</summary>
public sealed class CScoreDetails
{
    public const int BUFFER_SIZE = 512;

    /// <summary>Seat that wins the round, −1 for none.</summary>
    public int Winner;

    public int ThresholdMultiplier;
    public int KoikoiMultiplier;
    public bool fFuke;
    public bool fAmeShima;

    /// <summary>What the dealer gets for a round without a winner.</summary>
    public int OyaPoints;

    /// <summary>By yaku and seat.</summary>
    public readonly int[,] tYakuPoints = new int[(int)Yakus.Yakus, CRules.MaxPlayers];

    public readonly int[] tCardPoints = new int[CRules.MaxPlayers];
    public readonly int[] tOyaNakaHacchoBikiJyuccho = new int[CRules.MaxPlayers];

    /// <summary>The round's points of each seat.</summary>
    public readonly int[] tPoints = new int[CRules.MaxPlayers];

    public CScoreDetails() => Reset();

    public void Reset()
    {
        // Must hold as many bytes as SetBytes reads, or the constructor would throw. Decoding
        // leaves 0 everywhere, which as Winner would mean the first seat, so the assignments below
        // have to follow it.
        SetBytes(new byte[LibBrimwell.ScoreDetailsSize]);
        Winner = -1;
        ThresholdMultiplier = 1;
        KoikoiMultiplier = 1;
    }

    public void SetBytes(byte[] bytes)
    {
        // The order of the reads is the layout. A block that is too short throws midway, with the
        // earlier fields already overwritten; surplus bytes are ignored.
        using var reader = new BinaryReader(new MemoryStream(bytes));
        void Numbers(int[] values) { for (int i = 0; i < values.Length; i++) values[i] = reader.ReadInt32(); }

        Winner = reader.ReadInt32();
        ThresholdMultiplier = reader.ReadInt32();
        KoikoiMultiplier = reader.ReadInt32();
        fFuke = reader.ReadInt32() > 0;
        fAmeShima = reader.ReadInt32() > 0;
        OyaPoints = reader.ReadInt32();
        // Six integers come before this table and the seat runs fastest: yaku 2 of seat 1 is
        // integer 6 + 2 * MaxPlayers + 1, counted from 0.
        for (int yaku = 0; yaku < tYakuPoints.GetLength(0); yaku++)
            for (int seat = 0; seat < CRules.MaxPlayers; seat++)
                tYakuPoints[yaku, seat] = reader.ReadInt32();
        Numbers(tCardPoints);
        Numbers(tOyaNakaHacchoBikiJyuccho);
        Numbers(tPoints);
    }

    public bool HasCardPoints() => tCardPoints.Any(static points => points != 0);

    /// <summary>
    /// A two-dimensional array has no generic enumerator, hence the Cast. Negative points count as
    /// well.
    /// </summary>
    public bool HasYakuPoints() => tYakuPoints.Cast<int>().Any(static points => points != 0);

    public bool HasOyaNakaHacchoBikiJyuccho() => tOyaNakaHacchoBikiJyuccho.Any(static points => points != 0);

    public override string ToString()
    {
        var yaku = new StringBuilder("[[");
        for (int seat = 0; seat < CRules.MaxPlayers; seat++)
        {
            for (int i = 0; i < tYakuPoints.GetLength(0); i++) yaku.Append(tYakuPoints[i, seat]).Append(',');
            yaku.Append("],[");
        }
        yaku.Append("]]");
        static string List(int[] values) => "[" + string.Concat(values.Select(static value => value + ",")) + "]";
        return $"CScoreDetails: Winner={Winner}, ThresholdMultiplier={ThresholdMultiplier}, KoikoiMultiplier={KoikoiMultiplier}, "
            + $"fFuke={fFuke}, fAmeShima={fAmeShima}, OyaPoints={OyaPoints}, tYakuPoints={yaku}, tCardPoints={List(tCardPoints)}, "
            + $"tOyaNakaHacchoBikiJyuccho={List(tOyaNakaHacchoBikiJyuccho)}, tPoints={List(tPoints)}";
    }
}
