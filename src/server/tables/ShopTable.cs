namespace Zuvanta.Server.Tables;

/// <summary>What the stalls sell. "{girl}" stands for the one who plays for the player, or for each of hers where she is supported.</summary>
/// <param name="Gems">From the store.</param>
/// <param name="Normal">Presents, and what cards are cared for with.</param>
/// <param name="Event">For what festivals bring.</param>
sealed record ShopTable(ShopTable.Pack[] Gems, ShopTable.Ware[] Normal, ShopTable.Ware[] Event, ShopTable.SupportTerms Supporters, ShopTable.Ware[] Cards) : ITable
{
    const string AnyGirl = "{girl}";

    public static string Name => "shop";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        Ware[] wares = [.. Normal, .. Event, .. Cards];
        foreach (int id in wares.Select(static ware => ware.Id).Concat(Gems.Select(static pack => pack.Id))
            .CountBy(static id => id).Where(static id => id.Value > 1).Select(static id => id.Key))
            yield return $"{id} is there twice.";
        foreach (var ware in wares.Where(static ware => ware.Price.Value <= 0 || ware.Price.Type is Price.TicketOrVideo or Price.Gauge))
            yield return $"{ware.Id} has no price that the stalls take.";
        var girls = tables.Girls.Keys;
        foreach (string fault in Gift.FindFaults(tables, [.. Gems.Select(static pack => pack.Goods), .. wares.SelectMany(ware => girls.Select(ware.GoodsFor))])) yield return fault;
        foreach (var pack in Gems.Where(static pack => pack.Times + pack.AMonth <= 0 || pack.Most < pack.AMonth))
            yield return $"{pack.Product} has to be there some times, or some a month.";
    }

    /// <summary>Something that the player exchanges for what she has.</summary>
    public sealed record Ware(int Id, string Item, int Count, Price Price)
    {
        public Gift GoodsFor(string girl) => new(Fill(Item, girl), Count);
    }

    /// <summary>Something that the store sells.</summary>
    /// <param name="Times">How often everybody can buy it; 0 if it comes by the month.</param>
    /// <param name="AMonth">How many more there are each month.</param>
    /// <param name="Most">So many wait.</param>
    /// <param name="Yen">What the store takes for it.</param>
    public sealed record Pack(int Id, string Product, string Name, string Text, string Icon, Gift Goods, int Times = 0, int AMonth = 0, int Most = 0, int Yen = 0);

    /// <param name="Level">How far a girl must have risen before she has supporters.</param>
    public sealed record SupportTerms(string Product, string Text, int Level, int Yen = 0)
    {
        public string ProductOf(string girl) => Fill(Product, girl);

        public static string NameFor(GameTables tables, string girl) => $"{tables.Figures[girl].Name}を応援";
    }

    static string Fill(string text, string girl) => text.Replace(AnyGirl, girl, StringComparison.Ordinal);
}
