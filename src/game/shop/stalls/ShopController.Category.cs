namespace Zuvanta.Shop;

public sealed partial class ShopController
{
    public sealed partial class CategoryGroup
    {
        /// <summary>One stall with what it has.</summary>
        public sealed partial class Category(Category.id cid, SceneObject tab)
        {
            public id cid { get; } = cid;

            /// <summary>The strip of cloth that leads there.</summary>
            public SceneObject tab { get; } = tab;

            public List<Item> items { get; } = [];

            /// <summary>What the player has of the items that are taken here in place of money, in the order in which they are asked for.</summary>
            public Dictionary<string, int> tickets { get; } = [];

            /// <summary>Set while the stall is closed.</summary>
            public MaintenanceInfo? mente_info { get; internal set; }

            public Status status { get; private set; }

            /// <summary>What lies on the counter: all, or the chosen series of card art.</summary>
            internal List<Item> Listed => selects.items.Count > 0 ? selects.items : items;

            internal bool IsThere => items.Count > 0 || mente_info != null || status == Status.Error;

            public static id getCategoryID(string shop_id) => shop_id switch
            {
                "0" => id.hogyoku,
                "1" => id.normal,
                "2" => id.limited,
                "3" => id.Event,
                "4" => id.supporter,
                "5" => id.sale,
                "6" => id.card,
                _ => id.none,
            };

            internal void Clear()
            {
                items.Clear();
                tickets.Clear();
                groups.Clear();
                selects = new();
                (mente_info, status) = (null, Status.None);
            }

            /// <param name="hasStore">Without one, nothing of it can be shown.</param>
            internal void Add(ShopItemJSONFormat line, bool hasStore)
            {
                if (!hasStore && (line.iap_item != null || cid is id.hogyoku or id.supporter))
                {
                    status = Status.Error;
                    return;
                }
                var kind = cid switch
                {
                    id.hogyoku => type.buy,
                    id.supporter => Item.isUserSupporter(user_data, line.iap_item?.char_id) ? type.cancel : type.join,
                    _ => line.iap_item != null ? type.buy : type.exchange,
                };
                items.Add(new(this, line, kind));
                if (line.game_item is { cost_type: Price.Item, ticket: { Length: > 0 } ticket }) tickets[ticket] = Item.getUserQuantity(user_data, ticket);
            }

            /// <summary>Opens the stall, or closes it.</summary>
            internal void select(CategoryGroup stalls, bool on)
            {
                var controller = stalls.controller;
                Kit.OpenStrip(tab, on);
                if (on) stalls.Lay(updateSelects(stalls));
                else stalls.button_Select_on_tab.ActiveSelf = false;
                controller.main_button_help.Object.ActiveSelf = on && cid == id.supporter;
                if (!on || !controller.Object.IsActive) return;
                if (mente_info is { } closed) controller.Run(showMaintenanceMessage(Title, closed));
                else Client.OpenAutoHelp(cid == id.supporter ? SupporterHelp : StallHelp);
            }

            public enum id { none, normal, limited, Event, hogyoku, supporter, sale, card }

            /// <summary>What can be done with a line: pay a store, exchange, begin to support a girl, or see what that brings.</summary>
            public enum type { none, buy, exchange, join, cancel }

            /// <summary>Error if there would be more if the store could be reached.</summary>
            public enum Status { None, Error }
        }
    }
}
