/*
 * Answers yes-or-no questions from single values. A sale is on while its time, turned into UTC, is
 * later than UtcNow; if the manager, the user data or the time is null, the comparison is with
 * null and gives false. Each of the others compares a type with one constant.
 */
namespace Zuvanta.Shop;

// What the present screens don't ask about items and sales.
public sealed partial class ShopController
{
    /// <summary>Congratulations wait at a stall.</summary>
    public static bool isNowOnSale() => OutGameAPIDataManager.instance?.userDataFromServer?.user_data.sale_date_time?.ToUniversalTime() > UtcNow;

    public sealed partial class CategoryGroup
    {
        public sealed partial class Category
        {
            public sealed partial class Item
            {
                public static bool isHogyokuType(string item_type) => item_type == ItemType.GemPack;

                public static bool isSetItemType(string item_type) => item_type == ItemType.Set;

                public static bool isTicketCostType(int cost_type) => cost_type == Items.Price.Item;

                public static bool isPresentCostType(int cost_type) => cost_type == Items.Price.TicketOrVideo;
            }
        }
    }
}
