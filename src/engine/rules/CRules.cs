using System.Runtime.InteropServices;

namespace Zuvanta.Engine;

/// <summary>The rules of one game, kept in the order of the rules record that callers exchange.</summary>
internal sealed class CRules
{
    public const int MaxPlayers = 3;

    const int Length = 158, Yakus = (int)Engine.Yakus.Yakus;
    const int YakuPoints = 22, YakuActive = YakuPoints + Yakus, DealtYakuPoints = YakuActive + Yakus, DealtYakuActive = DealtYakuPoints + Yakus;

    readonly int[] record = new int[Length];
    CYakuCollection? yakus;
    YakuCounters? counters;

    public int Players { get => record[0]; init => record[0] = value; }
    public int PlayerCards { get => record[1]; init => record[1] = value; }
    public int TableCards { get => record[2]; init => record[2] = value; }

    /// <summary>Rounds in a game, 0 for no limit.</summary>
    public int Rounds { get => record[3]; init => record[3] = value; }

    /// <summary>Koi-Koi play and scoring; otherwise hana-awase.</summary>
    public bool fKoiKoi { get => record[4] != 0; init => record[4] = value ? 1 : 0; }

    public bool fDoubleKoiKoi { get => record[5] != 0; init => record[5] = value ? 1 : 0; }
    public int DoubleThreshold { get => record[6]; init => record[6] = value; }

    /// <summary>What the dealer gets for a Koi-Koi round without a winner.</summary>
    public int NoYakuPoints { get => record[7]; init => record[7] = value; }

    public ReadOnlySpan<int> tInitialPoints => record.AsSpan(8, MaxPlayers);
    public EOya Oya { get => (EOya)record[11]; init => record[11] = (int)value; }

    /// <summary>The lightning card stands in for a missing card of a yaku.</summary>
    public bool fWildLightning { get => record[12] != 0; init => record[12] = value ? 1 : 0; }

    /// <summary>The sake cup also counts as a plain card.</summary>
    public bool fMultipleSake { get => record[13] != 0; init => record[13] = value ? 1 : 0; }

    public bool fFuke { get => record[14] != 0; init => record[14] = value ? 1 : 0; }
    public bool fOyaNakaHacchoBikiJyuccho { get => record[15] != 0; init => record[15] = value ? 1 : 0; }
    public int OyaNakaHacchoBikiJyucchoPoints { get => record[16]; init => record[16] = value; }
    public bool fAmeShimaNoYaku { get => record[17] != 0; init => record[17] = value ? 1 : 0; }
    public bool fAmenagare { get => record[18] != 0; init => record[18] = value ? 1 : 0; }
    public bool fKirinagare { get => record[19] != 0; init => record[19] = value ? 1 : 0; }
    public bool fTeshiOnTable { get => record[20] != 0; init => record[20] = value ? 1 : 0; }
    public bool fKuttsukiOnTable { get => record[21] != 0; init => record[21] = value ? 1 : 0; }

    public ReadOnlySpan<int> tYakuPoints => record.AsSpan(YakuPoints, Yakus);
    public ReadOnlySpan<int> tDealtYakuPoints => record.AsSpan(DealtYakuPoints, Yakus);

    /// <summary>With starting points the seats pay each other, and a seat without points ends the game.</summary>
    public bool PaysBetweenSeats => tInitialPoints[0] != 0;

    /// <summary>Whether the cards suffice for every hand and one draw after each hand move, and not every deal is void.</summary>
    public bool CanBeDealt =>
        Players is >= 1 and <= MaxPlayers
        && PlayerCards is >= 1 and <= 24
        && TableCards is >= 0 and <= 48
        && Players * PlayerCards * 2 + TableCards <= 48
        && Rounds >= 0
        && !(fTeshiOnTable && TableCards > 36)
        && !(fKuttsukiOnTable && TableCards == 0);

    /// <summary>The yaku as these rules read them.</summary>
    public CYakuCollection yc => yakus ??= new CYakuCollection(this);

    /// <summary>The same yaku as counters, for rules that <see cref="YakuCounters.Covers"/> covers.</summary>
    public YakuCounters Counters => counters ??= new YakuCounters(yc, tYakuPoints);

    public CRules()
    {
    }

    /// <summary>Reads a rules record of little-endian integers; any flag that isn't 0 is set.</summary>
    public CRules(ReadOnlySpan<byte> bytes)
    {
        MemoryMarshal.Cast<byte, int>(bytes)[..Length].CopyTo(record);
        for (int i = 0; i < Length; i++)
            if (IsFlag(i) && record[i] != 0) record[i] = 1;
    }

    public bool IsYakuActive(int yaku) => record[YakuActive + yaku] != 0;

    public bool IsDealtYakuActive(int yaku) => record[DealtYakuActive + yaku] != 0;

    public CRules ActivateYaku(Yakus yaku, int points)
    {
        record[YakuPoints + (int)yaku] = points;
        record[YakuActive + (int)yaku] = 1;
        return this;
    }

    public CRules ActivateDealtYaku(Yakus yaku, int points)
    {
        record[DealtYakuPoints + (int)yaku] = points;
        record[DealtYakuActive + (int)yaku] = 1;
        return this;
    }

    /// <summary>Lets each seat begin with some points, which then go from one to the other.</summary>
    public CRules StartWith(params ReadOnlySpan<int> points)
    {
        points.CopyTo(record.AsSpan(8, MaxPlayers));
        return this;
    }

    public void CopyTo(Span<byte> bytes) => MemoryMarshal.AsBytes(record.AsSpan()).CopyTo(bytes);

    static bool IsFlag(int i) =>
        i is 4 or 5 or >= 12 and <= 15 or >= 17 and < YakuPoints or >= YakuActive and < DealtYakuPoints or >= DealtYakuActive;

    /// <summary>Who deals the next round.</summary>
    public enum EOya
    {
        OyaIsRoundWinner,
        OyaRotates,
        OyaDoesNotChange,
    }
}
