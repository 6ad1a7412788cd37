using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Zuvanta.Engine;

/// <summary>How a round's score comes about, in the order of the record that callers read.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct CScoreDetails
{
    public int Winner = -1;

    /// <summary>2 when the score reached the doubling threshold.</summary>
    public int ThresholdMultiplier = 1;

    /// <summary>2 when the winner scored after another seat's koi-koi.</summary>
    public int KoikoiMultiplier = 1;

    /// <summary>1 when a seat captured so little that nothing counts.</summary>
    public int fFuke;

    /// <summary>1 when a seat holds all of November, so that no yaku counts.</summary>
    public int fAmeShima;

    /// <summary>What the dealer got for a round without a winner.</summary>
    public int OyaPoints;

    public YakuPoints tYakuPoints;
    public Seats<int> tCardPoints;
    public Seats<int> tOyaNakaHacchoBikiJyuccho;

    /// <summary>The round's points of each seat.</summary>
    public Seats<int> tPoints;

    public CScoreDetails()
    {
    }

    public readonly void CopyTo(Span<byte> bytes) => MemoryMarshal.Write(bytes, in this);

    /// <summary>The points of each yaku for each seat.</summary>
    [InlineArray((int)Yakus.Yakus)]
    public struct YakuPoints
    {
        Seats<int> first;
    }
}
