/*
 * Gathers what is sold for yen into one list, built anew from the tables at each call.
 */
namespace Zuvanta.Server.Tables;

/// <summary>Something that stores sell.</summary>
/// <param name="Girl">Whom it supports, if it does.</param>
sealed record Product(string Id, string Name, string Icon, int Yen, string? Girl = null)
{
    /// <summary>
    /// Gem packs come first, then one support product for each girl, then the offers. Only support
    /// products carry a Girl, which tells them from the rest.
    /// </summary>
    public static IEnumerable<Product> All(GameTables tables)
    {
        var supporters = tables.Get<ShopTable>().Supporters;
        return
        [
            .. tables.Get<ShopTable>().Gems.Select(static pack => new Product(pack.Product, pack.Name, pack.Icon, pack.Yen)),
            .. tables.Girls.Keys
                .Select(girl => new Product(supporters.ProductOf(girl), ShopTable.SupportTerms.NameFor(tables, girl), GameTables.FirstOutfitOf(girl), supporters.Yen, girl)),
            .. tables.Get<OfferTable>().Select(static offer => new Product(offer.Product, offer.Name, offer.Icon, offer.Yen)),
        ];
    }
}
