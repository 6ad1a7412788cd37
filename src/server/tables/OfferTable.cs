namespace Zuvanta.Server.Tables;

/// <summary>Congratulations: each comes once, as soon as the player has reached something, and waits until it is taken.</summary>
sealed class OfferTable : List<Offer>, ITable
{
    public static string Name => "offers";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        foreach (var id in this.CountBy(static offer => offer.Id).Where(static id => id.Value > 1)) yield return $"{id.Key} is there twice.";
        foreach (string fault in Gift.FindFaults(tables, this.SelectMany(static offer => offer.Items))) yield return fault;
    }
}
