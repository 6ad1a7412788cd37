namespace Zuvanta.Shop;

public sealed partial class ShopController
{
    public sealed partial class CategoryGroup
    {
        public sealed partial class Category
        {
            /// <summary>One line of a stall; and what other screens ask about items.</summary>
            public sealed partial class Item(Category category, ShopItemJSONFormat item, type type)
            {

                public ShopItemJSONFormat item { get; } = item;

                public type type { get; } = type;

                public Category category { get; } = category;

                /// <summary>What is asked for it; none for what only a store sells.</summary>
                internal Price? Price => item is { iap_item: null, game_item: { } game } ? new(game.cost_type, game.price, game.ticket) : null;

                /// <summary>The three digits after the kind of card art.</summary>
                internal string? SeriesKey => item.game_item is { } game && IdOf(game.item_data) is { Length: >= 5 } art ? art.Substring(2, 3) : null;

                public static bool isEffectType(string item_type) => item_type is ItemType.Effect or ItemType.EffectSet;

                public static bool isEffectSetType(string item_type) => item_type == ItemType.EffectSet;

                public static bool isFudaType(string item_type) => item_type == ItemType.CardArt;

                /// <summary>Nobody has two of them.</summary>
                public static bool isOnlyOneType(string item_type) => item_type is ItemType.Outfit or ItemType.Effect or ItemType.EffectSet or ItemType.CardArt
                    or ItemType.Title or ItemType.Stamp or ItemType.Set;

                public static bool isSubscription(ShopIAPResultJSONFormat iap_item) => iap_item.type == ShopIAPResultJSONFormat.Subscription;

                public static bool isUserSupporter(UserDataJSONFormatChild user_data, string? char_id) =>
                    char_id != null && user_data.support.GetValueOrDefault(char_id) is { flag: true };

                public static int getUserQuantity(UserDataJSONFormatChild user_data, string item_id) =>
                    user_data.item.Find(item => item.item_id == item_id)?.quantity ?? 0;

                public static int getUserQuantity(UserDataJSONFormatChild user_data, ItemDataJSONFormat item_data) => item_data switch
                {
                    { item_type: ItemType.Coins } => user_data.savedata.coin,
                    { item_type: ItemType.Gems, item_id: CUtil.FreeGems } => user_data.savedata.free_gem,
                    { item_type: ItemType.Gems, item_id: CUtil.PaidGems } => user_data.savedata.paid_gem,
                    { item_type: ItemType.Gems } => 0,
                    { item_type: ItemType.GemPack } => user_data.savedata.paid_gem + user_data.savedata.free_gem,
                    _ => isOnlyOneType(item_data.item_type) ? 1 : getUserQuantity(user_data, item_data.item_id),
                };

                /// <summary>The number of the mark that stands before a price; −1 if the set has none for it.</summary>
                /// <param name="marks">Of things that are taken in place of money; none for a set that begins with them.</param>
                public static int getCostTypeSpriteIndex(int cost_type, string item_id, SpriteSheet? marks) => cost_type switch
                {
                    Items.Price.TicketOrVideo or Items.Price.Item => marks?.IndexOf("main_icon_currency_" + item_id) ?? 0,
                    Items.Price.Gems or Items.Price.PaidGems => 1,
                    _ => 0,
                };

                /// <summary>How long something can still be had, by this machine's clock.</summary>
                /// <param name="end_date">Milliseconds; 0 for what stays.</param>
                public static string getRemainingString(long end_date) => end_date <= 0 ? "" : MissionController.Category.Item.getRemainingString(end_date);

                /// <summary>What an item stands for has an id of its own.</summary>
                internal static string IdOf(ItemDataJSONFormat item_data) => item_data.extra is { some_id.Length: > 0 } extra ? extra.some_id : item_data.item_id;

                /// <summary>The number of a movement or effect, behind that of its girl.</summary>
                internal static string EffectOf(string id) => id.Length >= 7 ? id.Substring(3, 4) : "";
            }
        }
    }
}
