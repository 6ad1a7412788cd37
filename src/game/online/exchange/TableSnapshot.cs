using System.Text.Json.Nodes;
using Extra = Zuvanta.Online.NetworkPutExtraData;
using Put = Zuvanta.Match.GameKoikoi2.NETWORK_PUT_TYPE;

namespace Zuvanta.Online;

/// <summary>
/// What a player tells of the table with each action: in which order the cards lie, the counters, and the game as the engine knows it.
/// The other side lays out its cards by it, and a match that is taken up again finds its counters there.
/// </summary>
static class TableSnapshot
{
    const int Seats = GameKoikoi2.PLAYER_MAX;

    static Think Think => GlobalStates.think;

    static Brimwell Engine => Think.m_bw;

    static GameStates2 States => GlobalStates.gameStates;

    static Extra Last => GlobalStates.networkDataRoomObj.client_param.extra;

    /// <summary>The table on the screen after an action that the engine has made.</summary>
    public static JsonObject GetExtraDataJson(GameKoikoi2 match, Put type, ulong action)
    {
        var told = Begin(type);
        AddScores(told);
        told[Extra.KEY_KOIKOICOUNT] = Numbers(States.koikoiCount);
        AddCounters(told);
        told[Extra.KEY_HANDMOVE] = Text(type == Put.ActionHandMove ? action : Last.handMove);
        told[Extra.KEY_PILEMOVE] = Text(type == Put.ActionPileMove ? action : 0);
        told[Extra.KEY_TEFUDA] = new JsonArray([.. Enumerable.Range(0, Seats).Select(teban => Numbers(HandOf(match, teban)))]);
        told[Extra.KEY_BAFUDA] = new JsonArray([.. TableOf(match).Select(Numbers)]);
        return End(told);
    }

    /// <summary>A fresh deal, which nobody has seen yet: the order is drawn here, and so are the cards that choose the dealer.</summary>
    public static JsonObject GetExtraDataJsonFromBW(Put type)
    {
        var told = Begin(type);
        told[Extra.KEY_OYASELECT] = Numbers(DrawDealerCards());
        AddScores(told);
        told[Extra.KEY_KOIKOICOUNT] = Numbers(new int[Seats]);
        AddCounters(told);
        told[Extra.KEY_TEFUDA] = new JsonArray([.. Enumerable.Range(0, Seats).Select(static teban => Numbers(Shuffled(Engine.GetHand(teban))))]);
        var table = Shuffled(Engine.GetTableCards());
        told[Extra.KEY_BAFUDA] = new JsonArray(Numbers(table.Where(static (_, i) => i % 2 == 0)), Numbers(table.Where(static (_, i) => i % 2 == 1)));
        return End(told);
    }

    static JsonObject Begin(Put type) => new() { [Extra.KEY_NETWORK_PUT_TYPE] = (int)type };

    static void AddScores(JsonObject told)
    {
        int round = Math.Min(Engine.GetCurrentRound() - (GameKoikoi2.IsEngineGameEnd() ? 1 : 0), GameKoikoi2.GetRuleSetting().GetRounds(true));
        told[Extra.KEY_SCORE] = Numbers(ScoresOf(round));
        told[Extra.KEY_ROUND_SCORE] = new JsonArray([.. Enumerable.Range(1, Math.Max(0, round)).Select(static i =>
            Numbers(i == 1 ? ScoresOf(1) : ScoresOf(i).Zip(ScoresOf(i - 1), static (after, before) => after - before)))]);
        told[Extra.KEY_CURRENTROUND_SCORE] = Numbers(Enumerable.Range(0, Seats).Select(PointsOfYaku));
        told[Extra.KEY_SEED] = Engine.GetSeed();
    }

    static void AddCounters(JsonObject told)
    {
        told[Extra.KEY_KOIKOITOTALCOUNT] = Numbers(States.koikoiTotalCount);
        told[Extra.KEY_TIMEOUTCOUNT] = Numbers(States.gameTimeoutCount);
    }

    static JsonObject End(JsonObject told)
    {
        told[Extra.KEY_RULE_EXTRA_COMPLETE] = new JsonArray([.. Last.ruleExtraComplete.Select(static isDone => JsonValue.Create(isDone))]);
        told[Extra.KEY_RULE_EXTRA_COUNT] = Numbers(Last.ruleExtraCount);
        told[Extra.KEY_CONTINUOUS_KOIKOI_COUNT] = Numbers(Last.continuousKoikoiCount);
        told[Extra.KEY_ENGINE_HISTORY] = new JsonArray([.. Enumerable.Range(0, Engine.GetGameLength()).Select(static i => Text(Engine.GetActionHistory(i)))]);
        return told;
    }

    static int[] ScoresOf(int round) => [.. Enumerable.Range(0, Seats).Select(teban => Engine.GetScore(round, teban))];

    /// <summary>What a player's yaku are worth now, without those that were dealt.</summary>
    static int PointsOfYaku(int teban)
    {
        var rules = GameKoikoi2.GetRuleSetting();
        int points = Enumerable.Range(0, (int)Yakus.Teshi).Sum(yaku => Think.m_yakuMatch[teban, yaku]);
        if (rules.over7 && points >= rules.GetDoubleThreshold()) points *= 2;
        return rules.after && States.koikoiCount[1 - teban] > 0 ? points * 2 : points;
    }

    /// <summary>The hand as it is fanned out, without what has just been played.</summary>
    static IEnumerable<int> HandOf(GameKoikoi2 match, int teban)
    {
        ulong hand = Engine.GetHand(teban);
        return match.tefudaParents[GameKoikoi2.GetSeat(teban)].Object.Children.Select(static card => card.Get<CardObj>()!.CardID).Where(card => Rule.FindCard(hand, card));
    }

    /// <summary>
    /// The rows with their empty slots. What has just been laid down takes the first free ones, since it is still flying; what has been
    /// captured lies in its own until then.
    /// </summary>
    static List<int>[] TableOf(GameKoikoi2 match)
    {
        ulong table = Engine.GetTableCards();
        List<int>[] rows = [.. match.bafudaGroup.bafudaGroups.Select(static _ => new List<int>())];
        for (int row = 0; row < rows.Length; row++) match.bafudaGroup.GetCardListWithGroup(row, rows[row]);
        foreach (int card in Rule.CardsToCardList(table).Where(card => !rows.Any(row => row.Contains(card))))
        {
            var row = rows.MinBy(static row => row.IndexOf(-1))!;
            row[row.IndexOf(-1)] = card;
        }
        return [.. rows.Select(row => row.ConvertAll(card => Rule.FindCard(table, card) ? card : -1))];
    }

    /// <summary>A card of another month for each seat; the earlier month is the dealer's.</summary>
    static int[] DrawDealerCards()
    {
        int[] months = [.. Enumerable.Range(0, 12)];
        Random.Shared.Shuffle(months);
        int first = Math.Min(months[0], months[1]), second = Math.Max(months[0], months[1]);
        return [.. Enumerable.Range(0, Seats).Select(teban => (teban == Engine.GetOya() ? first : second) * 4 + Random.Shared.Next(4))];
    }

    static List<int> Shuffled(ulong cards)
    {
        var list = new List<int>();
        Rule.SuffleCards(cards, list);
        return list;
    }

    static JsonArray Numbers(IEnumerable<int> values) => new([.. values.Select(static value => JsonValue.Create(value))]);

    static string Text(ulong action) => action.ToString();
}
