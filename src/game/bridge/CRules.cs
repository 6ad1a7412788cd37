/*
 * Holds the rules of a game and turns them into the flat record of 32-bit integers that the engine
 * takes, and back. One private pass, Exchange, sets the layout for both directions: GetBytes gives
 * it a delegate that writes each value, SetBytes one that reads the next. Brimwell hands the
 * engine the bytes as they are when a game is created, so a field changed afterwards doesn't reach
 * that game.
 */
namespace Zuvanta.Bridge;

/// <summary>The rules of one engine game as the game layer fills them in.</summary>
public sealed class CRules
{
    /// <summary>
    /// Sets the length of tInitialPoints and so the offset of everything behind it in the record.
    /// </summary>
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

    /// <summary>
    /// Reads a record of zeros: numbers become 0, flags false and Oya OyaIsRoundWinner.
    /// </summary>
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

    /// <summary>
    /// Switches only the flag. The points stay as they were, so after Clear a yaku switched on here
    /// is worth 0 until points are set.
    /// </summary>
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
        // The size is only a starting capacity; the array returned is as long as what Exchange
        // wrote.
        var record = new MemoryStream(LibBrimwell.RulesSize);
        using var writer = new BinaryWriter(record);
        Exchange(value =>
        {
            writer.Write(value);
            // Handing the value back unchanged keeps the rules as they are while they are written.
            return value;
        });
        return record.ToArray();
    }

    /// <summary>
    /// Surplus bytes are ignored. A record that is too short throws midway, with the earlier fields
    /// already overwritten.
    /// </summary>
    public void SetBytes(byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        Exchange(_ => reader.ReadInt32());
    }

    /// <summary>Hands over every field in the order of the record, and keeps what comes back.</summary>
    void Exchange(Func<int, int> pass)
    {
        bool Flag(bool value) => pass(value ? 1 : 0) > 0;
        void Numbers(int[] values) { for (int i = 0; i < values.Length; i++) values[i] = pass(values[i]); }
        void Flags(bool[] values) { for (int i = 0; i < values.Length; i++) values[i] = Flag(values[i]); }

        // The order of these calls is the layout, four bytes a value: Rounds is at 12, fKoiKoi at
        // 16, tInitialPoints at 32 to 43, Oya at 44.
        Players = pass(Players);
        PlayerCards = pass(PlayerCards);
        TableCards = pass(TableCards);
        Rounds = pass(Rounds);
        fKoiKoi = Flag(fKoiKoi);
        fDoubleKoiKoi = Flag(fDoubleKoiKoi);
        DoubleThreshold = pass(DoubleThreshold);
        NoYakuPoints = pass(NoYakuPoints);
        Numbers(tInitialPoints);
        Oya = (EOya)pass((int)Oya);
        fWildLightning = Flag(fWildLightning);
        fMultipleSake = Flag(fMultipleSake);
        fFuke = Flag(fFuke);
        fOyaNakaHacchoBikiJyuccho = Flag(fOyaNakaHacchoBikiJyuccho);
        OyaNakaHacchoBikiJyucchoPoints = pass(OyaNakaHacchoBikiJyucchoPoints);
        fAmeShimaNoYaku = Flag(fAmeShimaNoYaku);
        fAmenagare = Flag(fAmenagare);
        fKirinagare = Flag(fKirinagare);
        fTeshiOnTable = Flag(fTeshiOnTable);
        fKuttsukiOnTable = Flag(fKuttsukiOnTable);
        Numbers(tYakuPoints);
        Flags(tYakuActive);
        Numbers(tDealtYakuPoints);
        Flags(tDealtYakuActive);
    }

    /// <summary>
    /// These two have their switch in the dealt table, so ActivateYaku doesn't make IsYaku true for
    /// them, but ActivateDealtYaku does.
    /// </summary>
    bool[] FlagsOf(Yakus yaku) => yaku is Yakus.Teshi or Yakus.Kuttsuki ? tDealtYakuActive : tYakuActive;

    /// <summary>Who deals the next round.</summary>
    public enum EOya { OyaIsRoundWinner, OyaRotates, OyaDoesNotChange }
}
