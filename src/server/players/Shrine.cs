namespace Zuvanta.Server.Players;

/// <summary>
/// Draws for one player. An outfit never comes twice: what a finished kind leaves goes to the other kinds of outfits, and at last to
/// something that can always be used.
/// </summary>
sealed class Shrine(Work work, Player player)
{
    const int Special = 1;

    readonly GameTables tables = work.Tables;
    readonly ShrineTable table = work.Tables.Get<ShrineTable>();
    readonly Companions companions = player.Get<Companions>();
    readonly ShrineVisits visits = player.Get<ShrineVisits>();

    /// <summary>Draws since the last wish.</summary>
    public int Gauge => visits.gauge ?? table.Gauge.Start;

    /// <summary>How often the gauge is full.</summary>
    public int Wishes => Gauge / table.Gauge.Draws;

    /// <summary>Until it is full once more.</summary>
    public int DrawsToWish => table.Gauge.Draws - Gauge % table.Gauge.Draws;

    /// <summary>When the shrine chooses for the player.</summary>
    public DateTimeOffset? Limit => Wishes > 0 && table.Gauge.Days is { } days ? DateTimeOffset.FromUnixTimeMilliseconds(visits.full_at).AddDays(days) : null;

    /// <summary>Outfits that the player doesn't have.</summary>
    public IEnumerable<string> Missing => tables.Outfits.Keys.Except(companions.outfits);

    /// <summary>For each girl who lacks some, the one that a wish would bring.</summary>
    public string[] Wishable => [.. Missing.GroupBy(Companions.GirlOf).Select(static outfits => outfits.MinBy(StarsOf)!).Order(StringComparer.Ordinal)];

    /// <summary>The outfit would bring a girl whom the player doesn't have yet.</summary>
    public bool IsFromStranger(string outfit) => !companions.bonds.ContainsKey(Companions.GirlOf(outfit));

    public static int StarsOf(string outfit) => outfit[^1] - '0';

    /// <summary>What may come now, and how likely it is in per cent.</summary>
    public List<(ShrineTable.Lot Lot, double Percent)> FindChances()
    {
        var missing = Missing.Select(StarsOf).ToHashSet();
        double outfits = table.Odds.Where(static lot => lot.Outfit > 0).Sum(static lot => lot.Percent);
        double left = table.Odds.Where(lot => missing.Contains(lot.Outfit)).Sum(static lot => lot.Percent);
        return
        [
            .. table.Odds.Where(lot => lot.Outfit == 0 || missing.Contains(lot.Outfit)).Select(lot => (lot,
                lot.Outfit > 0 ? lot.Percent * outfits / left : lot.TakesRest && left == 0 ? lot.Percent + outfits : lot.Percent)),
        ];
    }

    /// <summary>Draws some things and fills the gauge. It has been paid for.</summary>
    public PostGachaSimulationResponse.Result[] Draw(int count)
    {
        var results = new PostGachaSimulationResponse.Result[count];
        for (int i = 0; i < count; i++) results[i] = Give(Choose());
        bool wasFull = Wishes > 0;
        visits.gauge = Gauge + count;
        if (!wasFull) visits.full_at = work.Now.ToUnixTimeMilliseconds();
        return Note(results);
    }

    /// <summary>Grants a wish out of the full gauge.</summary>
    /// <param name="outfit">One of <see cref="Wishable"/>; none for who has all.</param>
    public PostGachaSimulationResponse.Result[] Wish(string? outfit) => Note([TakeWish(outfit)]);

    /// <summary>Chooses for a player who has let the time for it pass: for the girl at her side, if she lacks something.</summary>
    public void DrawOverdue()
    {
        while (Limit <= work.Now) visits.untold.AddRange(Number([TakeWish(Wishable.OrderBy(outfit => Companions.GirlOf(outfit) != companions.MainGirl).FirstOrDefault())]));
    }

    PostGachaSimulationResponse.Result TakeWish(string? outfit)
    {
        visits.gauge = Gauge - table.Gauge.Draws;
        visits.full_at = work.Now.ToUnixTimeMilliseconds();
        return Give(outfit == null ? table.Gauge.Instead : new(outfit, 1));
    }

    Gift Choose()
    {
        var chances = FindChances();
        double lot = Random.Shared.NextDouble() * chances.Sum(static chance => chance.Percent);
        var drawn = chances.FirstOrDefault(chance => (lot -= chance.Percent) < 0, chances[^1]).Lot;
        return new(drawn switch
        {
            { Outfit: > 0 } => AnyOf([.. Missing.Where(outfit => StarsOf(outfit) == drawn.Outfit)]),
            { Favourite: > 0 } => tables.Girls[AnyOf([.. companions.bonds.Keys])].Presents[drawn.Favourite - 1],
            _ => drawn.Item,
        }, 1);
    }

    static string AnyOf(string[] things) => things[Random.Shared.Next(things.Length)];

    PostGachaSimulationResponse.Result Give(Gift gift)
    {
        var given = Gifts.Give(tables, player, gift);
        var result = new PostGachaSimulationResponse.Result
        {
            some_id = gift.Item,
            quantity = gift.Count,
            extra_data = new() { name = given.item_name, description = given.description },
        };
        if (tables.Outfits.ContainsKey(gift.Item))
        {
            string girl = Companions.GirlOf(gift.Item);
            (result.category, result.gacha_performance) = ("char", Special);
            result.new_chara_data = new() { variation = Snapshot.OutfitOf(tables, gift.Item), level = Snapshot.LevelOf(tables, girl, companions.bonds[girl]) };
        }
        else (result.category, result.item_data) = ("item", given);
        return result;
    }

    /// <summary>Keeps what the player has drawn last. No game draws again before it has heard of it, even if it has to ask twice.</summary>
    PostGachaSimulationResponse.Result[] Note(PostGachaSimulationResponse.Result[] results)
    {
        visits.untold_own = [.. Number(results)];
        return results;
    }

    /// <summary>Lets the player's game tell new draws from those that it knows.</summary>
    PostGachaSimulationResponse.Result[] Number(PostGachaSimulationResponse.Result[] results)
    {
        visits.last = Math.Max(visits.last + 1, work.Now.ToUnixTimeMilliseconds());
        foreach (var result in results) result.draw_no = visits.last;
        return results;
    }
}
