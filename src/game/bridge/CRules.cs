namespace Zuvanta.Bridge;

/// <summary>The rules of one engine game as the game layer fills them in.</summary>
public sealed class CRules
{
    public const int MaxPlayers = 3;

    /// <summary>Bytes reserved for the flattened record.</summary>
    public const int BUFFER_SIZE = 1024;

    public int Players;
    public int PlayerCards;
    public int TableCards;

    /// <summary>Rounds in a game; 0 for no limit.</summary>
    public int Rounds;

    public bool fKoiKoi;
    public bool fDoubleKoiKoi;
    public int DoubleThreshold;
    public int NoYakuPoints;
    public readonly int[] tInitialPoints = new int[MaxPlayers];
    public EOya Oya;
    public bool fWildLightning;
    public bool fMultipleSake;
    public bool fFuke;
    public bool fOyaNakaHacchoBikiJyuccho;
    public int OyaNakaHacchoBikiJyucchoPoints;
    public bool fAmeShimaNoYaku;
    public bool fAmenagare;
    public bool fKirinagare;
    public bool fTeshiOnTable;
    public bool fKuttsukiOnTable;
    public readonly int[] tYakuPoints = new int[(int)Yakus.Yakus];
    public readonly bool[] tYakuActive = new bool[(int)Yakus.Yakus];
    public readonly int[] tDealtYakuPoints = new int[(int)Yakus.Yakus];
    public readonly bool[] tDealtYakuActive = new bool[(int)Yakus.Yakus];

    public void Clear() => SetBytes(new byte[LibBrimwell.RulesSize]);

    public void ActivateYaku(int yaku, int points)
    {
        tYakuPoints[yaku] = points;
        tYakuActive[yaku] = true;
    }

    public void ActivateYaku(Yakus yaku, int points) => ActivateYaku((int)yaku, points);

    /// <summary>Lets a yaku count that is held in a hand at the deal.</summary>
    public void ActivateDealtYaku(int yaku, int points)
    {
        tDealtYakuPoints[yaku] = points;
        tDealtYakuActive[yaku] = true;
    }

    /// <inheritdoc cref="ActivateDealtYaku(int, int)"/>
    public void ActivateDealtYaku(Yakus yaku, int points) => ActivateDealtYaku((int)yaku, points);

    public void SetYaku(Yakus yaku, bool sw) => FlagsOf(yaku)[(int)yaku] = sw;

    public bool IsYaku(Yakus yaku) => FlagsOf(yaku)[(int)yaku];

    public void SetInitialPoints(int pt0, int pt1)
    {
        tInitialPoints[0] = pt0;
        tInitialPoints[1] = pt1;
    }

    public void SetRounds(int rounds) => Rounds = rounds;

    /// <summary>The record that the engine reads: every field as a little-endian integer.</summary>
    public byte[] GetBytes()
    {
        var stream = new MemoryStream(LibBrimwell.RulesSize);
        using var writer = new BinaryWriter(stream);
        void Flag(bool value) => writer.Write(value ? 1 : 0);
        void Numbers(int[] values) => Array.ForEach(values, writer.Write);
        void Flags(bool[] values) => Array.ForEach(values, Flag);

        writer.Write(Players);
        writer.Write(PlayerCards);
        writer.Write(TableCards);
        writer.Write(Rounds);
        Flag(fKoiKoi);
        Flag(fDoubleKoiKoi);
        writer.Write(DoubleThreshold);
        writer.Write(NoYakuPoints);
        Numbers(tInitialPoints);
        writer.Write((int)Oya);
        Flag(fWildLightning);
        Flag(fMultipleSake);
        Flag(fFuke);
        Flag(fOyaNakaHacchoBikiJyuccho);
        writer.Write(OyaNakaHacchoBikiJyucchoPoints);
        Flag(fAmeShimaNoYaku);
        Flag(fAmenagare);
        Flag(fKirinagare);
        Flag(fTeshiOnTable);
        Flag(fKuttsukiOnTable);
        Numbers(tYakuPoints);
        Flags(tYakuActive);
        Numbers(tDealtYakuPoints);
        Flags(tDealtYakuActive);
        return stream.ToArray();
    }

    public void SetBytes(byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        bool Flag() => reader.ReadInt32() > 0;
        void Numbers(int[] values) { for (int i = 0; i < values.Length; i++) values[i] = reader.ReadInt32(); }
        void Flags(bool[] values) { for (int i = 0; i < values.Length; i++) values[i] = Flag(); }

        Players = reader.ReadInt32();
        PlayerCards = reader.ReadInt32();
        TableCards = reader.ReadInt32();
        Rounds = reader.ReadInt32();
        fKoiKoi = Flag();
        fDoubleKoiKoi = Flag();
        DoubleThreshold = reader.ReadInt32();
        NoYakuPoints = reader.ReadInt32();
        Numbers(tInitialPoints);
        Oya = (EOya)reader.ReadInt32();
        fWildLightning = Flag();
        fMultipleSake = Flag();
        fFuke = Flag();
        fOyaNakaHacchoBikiJyuccho = Flag();
        OyaNakaHacchoBikiJyucchoPoints = reader.ReadInt32();
        fAmeShimaNoYaku = Flag();
        fAmenagare = Flag();
        fKirinagare = Flag();
        fTeshiOnTable = Flag();
        fKuttsukiOnTable = Flag();
        Numbers(tYakuPoints);
        Flags(tYakuActive);
        Numbers(tDealtYakuPoints);
        Flags(tDealtYakuActive);
    }

    bool[] FlagsOf(Yakus yaku) => yaku is Yakus.Teshi or Yakus.Kuttsuki ? tDealtYakuActive : tYakuActive;

    /// <summary>Who deals the next round.</summary>
    public enum EOya { OyaIsRoundWinner, OyaRotates, OyaDoesNotChange }
}
