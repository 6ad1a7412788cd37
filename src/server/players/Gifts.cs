using System.Globalization;
using Zuvanta.Online;

namespace Zuvanta.Server.Players;

/// <summary>Puts what a player gets where it belongs. Besides items this can be half a title or the back of a card.</summary>
static class Gifts
{
    const string TitleIcon = "shogo", CardArtIcon = "Fuda_";
    const int TitleDigits = 5;

    public static bool CanBeGiven(GameTables tables, string item) => tables.Items.ContainsKey(item) || IsTitle(item) && tables.Titles.ContainsKey(item) || BackOf(tables, item) != null;

    public static void Give(Player player, string item, int count)
    {
        var purse = player.Get<Purse>();
        switch (item)
        {
            case Item.Coins:
                purse.GiveCoins(count);
                break;
            case Item.FreeGems:
                purse.GiveFreeGems(count);
                break;
            case Item.PaidGems:
                purse.GivePaidGems(count);
                break;
            case ['6', ..]:
                player.Get<CardArt>().Add(int.Parse(item, CultureInfo.InvariantCulture));
                break;
            case var title when IsTitle(title):
                if (!player.Get<Titles>().owned.Contains(title)) player.Get<Titles>().owned.Add(title);
                break;
            default:
                player.Get<Bag>().Give(item, count);
                break;
        }
    }

    /// <summary>The record of a gift, for lists and for the window that shows it.</summary>
    public static ItemDataJSONFormat Describe(GameTables tables, Gift gift)
    {
        if (IsTitle(gift.Item)) return Named(TitleIcon, $"称号「{tables.Titles[gift.Item].Text}」");
        if (BackOf(tables, gift.Item) is { } back) return Named(CardArtIcon + gift.Item, $"札の裏「{back.Name}」");
        return tables.Describe<ItemDataJSONFormat>(gift.Item, gift.Count);

        static ItemDataJSONFormat Named(string icon, string name) => new() { item_id = icon, icon_id = icon, item_name = name, quantity = 1, display = true };
    }

    /// <summary>Gives something after a match and tells of it.</summary>
    public static NetworkGame.ResutData.BonusItem GiveBonus(GameTables tables, Player player, string item, int count)
    {
        int kinds = player.Get<Bag>().items.Count;
        Give(player, item, count);
        return new()
        {
            item_id = item,
            item_name = tables.Items[item].Name,
            item_type = Item.TypeOf(item),
            description = tables.Items[item].Description,
            quantity = count,
            is_new = player.Get<Bag>().items.Count > kinds,
        };
    }

    static bool IsTitle(string item) => item.Length == TitleDigits;

    static CardArtTable.Back? BackOf(GameTables tables, string item) =>
        tables.CardArts.Backs.Where((_, number) => item == CardArtTable.BackOf(number).ToString(CultureInfo.InvariantCulture)).FirstOrDefault();
}
