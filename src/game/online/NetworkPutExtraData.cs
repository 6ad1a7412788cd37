using System.Text.Json;

namespace Zuvanta.Online;

/// <summary>The table as the last mover of an online game saw it: order of the cards, counters and the move itself.</summary>
public sealed class NetworkPutExtraData : JsonRecord.IReader
{
    public const string KEY_OYASELECT = "oyaSelect", KEY_SCORE = "score", KEY_KOIKOICOUNT = "koikoi", KEY_KOIKOITOTALCOUNT = "koikoiTotal",
        KEY_TEFUDA = "tefuda", KEY_BAFUDA = "bafuda", KEY_HANDMOVE = "handMove", KEY_PILEMOVE = "pileMove", KEY_TIMEOUTCOUNT = "timeout",
        KEY_SEED = "seed", KEY_ROUND_SCORE = "roundScore", KEY_CURRENTROUND_SCORE = "currentRoundScore", KEY_NETWORK_PUT_TYPE = "networkPutType",
        KEY_RULE_EXTRA_COMPLETE = "ruleExtraComplete", KEY_RULE_EXTRA_COUNT = "ruleExtraCount",
        KEY_CONTINUOUS_KOIKOI_COUNT = "continuousKoikoiCount", KEY_ENGINE_HISTORY = "engineHistory";

    const int Seats = 2;

    /// <summary>By turn index, as all counters here.</summary>
    public int[] koikoiCount = [], koikoiTotalCount = [], gameTimeoutCount = [], ruleExtraCount = [], continuousKoikoiCount = [];

    /// <summary>Who has done the task of a competition.</summary>
    public bool[] ruleExtraComplete = [];

    /// <summary>Cards in the order in which they lay, by turn index and by row.</summary>
    public List<int>[] handCardLists = [], tableCardList = [];

    public ulong handMove, pileMove;

    /// <summary>The cards by which the dealer was chosen, by turn index.</summary>
    public List<int> oyaSelect = [];

    public NetworkPutExtraData() => Clear();

    public void Clear()
    {
        (koikoiCount, koikoiTotalCount, gameTimeoutCount) = (new int[Seats], new int[Seats], new int[Seats]);
        (ruleExtraCount, continuousKoikoiCount, ruleExtraComplete) = (new int[Seats], new int[Seats], new bool[Seats]);
        (handCardLists, tableCardList) = ([[], []], [[], []]);
        handMove = pileMove = 0;
        oyaSelect = [];
    }

    public void ReadJson(JsonElement extra)
    {
        Clear();
        Read(KEY_KOIKOICOUNT, koikoiCount, ReadNumber);
        Read(KEY_KOIKOITOTALCOUNT, koikoiTotalCount, ReadNumber);
        Read(KEY_TIMEOUTCOUNT, gameTimeoutCount, ReadNumber);
        Read(KEY_TEFUDA, handCardLists, ReadCards);
        Read(KEY_BAFUDA, tableCardList, ReadCards);
        if (JsonRecord.Find(extra, KEY_HANDMOVE) is { } hand) handMove = JsonRecord.ReadAction(hand);
        if (JsonRecord.Find(extra, KEY_PILEMOVE) is { } pile) pileMove = JsonRecord.ReadAction(pile);
        if (JsonRecord.Find(extra, KEY_OYASELECT) is { } drawn) oyaSelect = ReadCards(drawn);
        Read(KEY_RULE_EXTRA_COUNT, ruleExtraCount, ReadNumber);
        Read(KEY_RULE_EXTRA_COMPLETE, ruleExtraComplete, static value => value.GetBoolean());
        Read(KEY_CONTINUOUS_KOIKOI_COUNT, continuousKoikoiCount, ReadNumber);

        void Read<T>(string key, T[] seats, Func<JsonElement, T> read)
        {
            if (JsonRecord.Find(extra, key) is not { } values) return;
            foreach (var (index, value) in values.EnumerateArray().Take(seats.Length).Index())
                if (value.ValueKind != JsonValueKind.Null) seats[index] = read(value);
        }
    }

    /// <summary>Whether a player's hand holds the cards that the mover saw there.</summary>
    public bool CheckTefuda(int teban, ulong cards) => Rule.CardListToCards(handCardLists[teban]) == cards;

    /// <summary>Whether the table holds the cards that the mover saw there.</summary>
    public bool CheckBafuda(ulong cards) => (Rule.CardListToCards(tableCardList[0]) | Rule.CardListToCards(tableCardList[1])) == cards;

    /// <summary>Whether the own player has done the task of the competition.</summary>
    public bool GetRuleExtraComplete() => ruleExtraComplete.ElementAtOrDefault(GlobalStates.GetPlayerTeban());

    static int ReadNumber(JsonElement value) => value.GetInt32();

    /// <summary>A number that no card has stands for an empty slot. No row has more of them than the table.</summary>
    static List<int> ReadCards(JsonElement value) =>
        [.. value.EnumerateArray().Take(BafudaGroup.INDEX_MAX).Select(ReadNumber).Select(static card => card is >= 0 and < (int)Cards_n.Cards ? card : -1)];
}
