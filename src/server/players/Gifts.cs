using System.Globalization;
using Zuvanta.Online;
using Zuvanta.Server.Tables;

namespace Zuvanta.Server.Players;

/// <summary>Puts what a player gets where it belongs.</summary>
static class Gifts
{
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
            default:
                player.Get<Bag>().Give(item, count);
                break;
        }
    }

    /// <summary>The record of a gift after a match.</summary>
    public static NetworkGame.ResutData.BonusItem DescribeBonus(GameTables tables, string item, int count) => new()
    {
        item_id = item,
        item_name = tables.Items[item].Name,
        item_type = Item.TypeOf(item),
        description = tables.Items[item].Description,
        quantity = count,
    };
}
