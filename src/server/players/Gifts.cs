using System.Globalization;
using Zuvanta.Online;

namespace Zuvanta.Server.Players;

/// <summary>
/// Puts what a player gets where it belongs. Besides items this can be an outfit, a stamp, half a title or the back of a card, of which nobody needs two:
/// something else comes in place of a second one.
/// </summary>
static class Gifts
{
    const string CardArtIcon = "Fuda_";
    const int TitleDigits = 5;

    static readonly Gift inPlaceOfSecond = new(Item.FreeGems, 10);

    public static bool CanBeGiven(GameTables tables, string item) => TypeOf(tables, item) != null;

    /// <summary>Whether nobody needs two of it.</summary>
    public static bool IsSingle(GameTables tables, string item) => IsSingle(TypeOf(tables, item));

    /// <summary>Whether the player has such a thing already.</summary>
    public static bool IsOwned(GameTables tables, Player player, string item) => TypeOf(tables, item) switch
    {
        ItemType.Title => player.Get<Titles>().owned.Contains(item),
        ItemType.Stamp => player.Get<Stamps>().owned.Contains(item),
        ItemType.CardArt => CardArt.OwnedBy(tables, player).Contains(int.Parse(item, CultureInfo.InvariantCulture)),
        ItemType.Outfit => player.Get<Companions>().outfits.Contains(item),
        _ => player.Get<Bag>().Count(item) > 0,
    };

    /// <summary>Gives something and tells what it was. What has come in place of it stands in its <c>confirm_item</c>.</summary>
    public static ItemDataJSONFormat Give(GameTables tables, Player player, Gift gift)
    {
        var record = Describe(tables, gift);
        record.is_new = record.item_type switch
        {
            ItemType.Title => AddTo(player.Get<Titles>().owned, gift.Item),
            ItemType.Stamp => AddTo(player.Get<Stamps>().owned, gift.Item),
            ItemType.CardArt => AddTo(player.Get<CardArt>().gifts, int.Parse(gift.Item, CultureInfo.InvariantCulture)),
            ItemType.Outfit => Dress(player, gift.Item),
            _ => Count(player, gift.Item, gift.Count),
        };
        if (record is { is_new: false } && IsSingle(record.item_type)) record.confirm_item = Give(tables, player, inPlaceOfSecond);
        return record;
    }

    /// <summary>Gives some of an item of which there can be any number.</summary>
    public static void Give(Player player, string item, int count) => Count(player, item, count);

    /// <summary>The record of a gift, for lists and for the window that shows it.</summary>
    public static ItemDataJSONFormat Describe(GameTables tables, Gift gift)
    {
        string type = TypeOf(tables, gift.Item) ?? throw new ArgumentException($"Nobody can be given {gift.Item}.", nameof(gift));
        return type switch
        {
            ItemType.Title => Single(gift.Item, $"称号「{tables.Titles[gift.Item].Text}」", gift.Item[0] == '1' ? "二つ名の前半分。" : "二つ名の後ろ半分。"),
            ItemType.Stamp => Single(gift.Item, $"スタンプ「{tables.Figures[gift.Item.Substring(1, 3)].Name}」", "対局の相手に送れます。"),
            ItemType.CardArt => Single(CardArtIcon + gift.Item, $"札の裏「{BackOf(tables, gift.Item)!.Name}」", "四十八枚の裏を飾ります。"),
            ItemType.Outfit => Single(gift.Item, $"{tables.Figures[Companions.GirlOf(gift.Item)].Name}「{tables.Outfits[gift.Item]}」", "キャラの部屋で着られます。",
                new() { some_id = gift.Item, some_name = tables.Outfits[gift.Item] }),
            _ => tables.Describe<ItemDataJSONFormat>(gift.Item, gift.Count),
        };

        ItemDataJSONFormat Single(string icon, string name, string text, ItemDataJSONFormat.Extra? extra = null) =>
            new() { item_id = gift.Item, icon_id = icon, item_type = type, item_name = name, description = text, quantity = 1, display = true, extra = extra };
    }

    /// <summary>Gives something after a match and tells of it.</summary>
    public static NetworkGame.ResutData.BonusItem GiveBonus(GameTables tables, Player player, string item, int count)
    {
        var given = Give(tables, player, new(item, count));
        return new()
        {
            item_id = given.item_id,
            item_name = given.item_name,
            item_type = given.item_type,
            description = given.description,
            quantity = given.quantity,
            is_new = given.is_new == true,
        };
    }

    static bool IsSingle(string? type) => type is ItemType.Title or ItemType.Stamp or ItemType.CardArt or ItemType.Outfit;

    /// <summary>The kind of something, as games know it; none if it can't be given.</summary>
    static string? TypeOf(GameTables tables, string item) => item switch
    {
        { Length: TitleDigits } => tables.Titles.ContainsKey(item) ? ItemType.Title : null,
        ['1', ..] => tables.Outfits.ContainsKey(item) ? ItemType.Outfit : null,
        ['5', ..] => item.Length == GameTables.IdDigits && tables.Figures.ContainsKey(item.Substring(1, 3)) ? ItemType.Stamp : null,
        ['6', ..] => BackOf(tables, item) == null ? null : ItemType.CardArt,
        _ => tables.Items.ContainsKey(item) ? Item.TypeOf(item) : null,
    };

    /// <summary>True for a kind that the player has never had.</summary>
    static bool Count(Player player, string item, int count)
    {
        var (purse, bag) = (player.Get<Purse>(), player.Get<Bag>());
        int kinds = bag.items.Count;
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
            default:
                bag.Give(item, count);
                break;
        }
        return bag.items.Count > kinds;
    }

    /// <summary>An outfit brings its girl too, with her stamps.</summary>
    static bool Dress(Player player, string outfit)
    {
        if (!player.Get<Companions>().Add(outfit)) return false;
        player.Get<Stamps>().Add(Companions.GirlOf(outfit));
        return true;
    }

    static bool AddTo<T>(List<T> owned, T one)
    {
        if (owned.Contains(one)) return false;
        owned.Add(one);
        return true;
    }

    static CardArtTable.Back? BackOf(GameTables tables, string item) =>
        tables.CardArts.Backs.Where((_, number) => item == CardArtTable.BackOf(number).ToString()).FirstOrDefault();
}
