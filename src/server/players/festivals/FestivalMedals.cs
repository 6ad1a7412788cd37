using Zuvanta.Online;

namespace Zuvanta.Server.Players;

/// <summary>Gives medals for matches of a festival. A match that was begun in time brings them also after midnight.</summary>
sealed class FestivalMedals : IMatchFollower
{
    const float None = 1;

    public void Follow(Work work, Player player, MatchOutcome match, MatchResults.Entry result)
    {
        if (match.IsDeserted || work.Tables.Get<FestivalTable>().LastOf(match.Contest, work.Now) is not { } festival) return;
        player.Get<Festivities>().Count(match.Contest);

        var terms = work.Tables.Get<FestivalTable>().Medals;
        bool isWon = match.Lead > 0;
        float koikoi = isWon && match.HasWonKoikoi && festival.Kind.IsForKoikoi ? terms.Koikoi : None, girl = FactorOf(work.Tables, festival, player);
        int medals = terms.Played + (isWon ? terms.Won : 0) + Math.Clamp(match.Points / terms.Points, 0, terms.Most);
        var bonuses = result.result.bonus_item;
        bonuses.Insert(0, Gifts.GiveBonus(work.Tables, player, terms.Item, (int)MathF.Ceiling(medals * koikoi * girl)));
        result.result.bonus_score_info = new() { win_value = None, koikoi_value = koikoi, variation_value = girl, support_value = None };
        Note(work, player, bonuses[0].quantity);

        int more = work.Tables.Get<FestivalTable>().Doubling.Times - 1;
        result.bonus = [.. bonuses.Take(festival.Kind.IsForKoikoi ? bonuses.Count : 1).Select(item => new NetworkGame.ResutData.BonusItem
        {
            item_id = item.item_id,
            item_name = item.item_name,
            item_type = item.item_type,
            description = item.description,
            quantity = item.quantity * more,
            is_bonus = true,
        })];
    }

    /// <summary>How often the player may multiply the medals of a match free of charge, which is thanks for supporting a girl.</summary>
    public static int CountDoublings(Work work, Player player) =>
        player.Get<Supports>().girls.Count == 0 ? 0 : player.Get<Festivities>().doublings.CountOn(work.Today, work.Tables.Get<FestivalTable>().Doubling);

    /// <summary>Uses one up; false if there is none.</summary>
    public static bool TakeDoubling(Work work, Player player) =>
        CountDoublings(work, player) > 0 && player.Get<Festivities>().doublings.Take(work.Today, work.Tables.Get<FestivalTable>().Doubling);

    static float FactorOf(GameTables tables, Festival festival, Player player)
    {
        var (first, second) = festival.GirlsOf(tables);
        string girl = player.Get<Companions>().MainGirl;
        return girl == first ? tables.Get<FestivalTable>().Girls.First : girl == second ? tables.Get<FestivalTable>().Girls.Second : None;
    }

    /// <summary>Counts medals for goals and in the rankings.</summary>
    public static void Note(Work work, Player player, int medals)
    {
        Deeds.Add(work, player, Deed.FestivalMedals, medals);
        Standings.Add(work, player, Standings.Medals, medals);
    }
}
