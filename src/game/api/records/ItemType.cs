namespace Zuvanta.Api;

/// <summary>The kinds of things that players get, as <see cref="OutGameAPIDataManager.ItemDataJSONFormat.item_type"/> names them.</summary>
public static class ItemType
{
    public const string Present = "001", Coins = "002", Gems = "003", Title = "006", GemPack = "007", Stamp = "009", Ticket = "010", EventTicket = "011",
        Outfit = "012", Effect = "013", EffectSet = "014", Set = "015", CardArt = "016";
}
