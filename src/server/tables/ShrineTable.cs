namespace Zuvanta.Server.Tables;

/// <summary>What can be drawn at the shrine.</summary>
/// <param name="Offers">Its pages, by the number under which games draw.</param>
/// <param name="Odds">For each draw of every page.</param>
sealed record ShrineTable(Dictionary<string, ShrineTable.Offer> Offers, ShrineTable.GaugeTerms Gauge, ShrineTable.Lot[] Odds) : ITable
{
    /// <summary>Each girl has outfits of one, two and three stars.</summary>
    public const int MostStars = 3;

    public static string Name => "shrine";

    /// <summary>By which other screens lead to an offer. Where several belong together they have a group, each of the others is one of its own.</summary>
    public string GroupOf(string id) => Offers[id].Group is { Length: > 0 } group ? group : id;

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        foreach (var (id, offer) in Offers)
            if (offer.Draws is not ([1] or [3] or [10] or [1, 10])) yield return $"{id}: one, three or ten can be drawn at a time, or one and ten.";
        if (Odds.Sum(static lot => lot.Percent) != 100) yield return "The odds don't make 100 %.";
        if (Odds.Count(static lot => lot.TakesRest) != 1) yield return "One of the odds must take what is left of others.";
        if (Odds.Where(static lot => lot.Outfit > 0).Select(static lot => lot.Outfit).Distinct().Count() != MostStars) yield return "Some outfits never come.";
        foreach (var lot in Odds)
            if (lot.Percent <= 0 || lot.Favourite is < 0 or > 5 || lot is { Outfit: 0, Favourite: 0 } && !tables.Items.ContainsKey(lot.Item)) yield return $"{lot} can't be drawn.";
        foreach (string fault in Gift.FindFaults(tables, [Gauge.Instead])) yield return fault;
        if (Gauge.Draws <= 0 || Gauge.Start < 0) yield return "The gauge must take some draws.";
    }

    /// <summary>A page of the shrine.</summary>
    /// <param name="Draws">How many things one may draw at a time.</param>
    /// <param name="Price">Of each.</param>
    /// <param name="Group">Of those that belong together; see <see cref="GroupOf"/>.</param>
    /// <param name="Daily">How often a player may draw there each day; none for as often as she likes.</param>
    public sealed record Offer(string Name, int[] Draws, Price Price, string Group = "", int? Daily = null, DateTimeOffset? Start = null, DateTimeOffset? End = null)
    {
        public bool IsOpen(DateTimeOffset now) => (Start == null || now >= Start) && (End == null || now < End);
    }

    /// <summary>Each time it is full, the player chooses a girl, whose next outfit comes for certain.</summary>
    /// <param name="Draws">That fill it.</param>
    /// <param name="Start">Those with which every player begins.</param>
    /// <param name="Instead">For who has all outfits.</param>
    /// <param name="Days">After which the shrine chooses for the player; none if it waits.</param>
    public sealed record GaugeTerms(int Draws, int Start, Gift Instead, int? Days = null);

    /// <summary>One thing that may come: an outfit, a present that one of the player's girls likes best, or an item.</summary>
    /// <param name="Outfit">Its stars.</param>
    /// <param name="Favourite">From 1, the one that is worth least.</param>
    /// <param name="TakesRest">Comes in place of outfits when there are none left.</param>
    public sealed record Lot(int Percent, int Outfit = 0, int Favourite = 0, string Item = "", bool TakesRest = false);
}
