namespace Zuvanta.Online;

// What a finished match has earned.
public sealed partial class NetworkGame
{
    public sealed partial class ResutData
    {
        public List<BonusItem> bonus_item = [];

        /// <summary>Coins.</summary>
        public int zeni;

        public int free_gem;
        public int event_point_A, event_point_B;

        /// <summary>An item that the player gets.</summary>
        public sealed class BonusItem
        {
            public string item_id = "", item_name = "", item_type = "", description = "";
            public int quantity, param;
            public bool is_new, is_bonus;
            public OutGameAPIDataManager.ItemDataJSONFormat.Extra? extra;

            /// <summary>The record that the windows about items understand.</summary>
            public OutGameAPIDataManager.ItemDataJSONFormat CreateItemData() => new()
            {
                item_id = item_id,
                item_name = item_name,
                quantity = quantity,
                description = description,
                is_new = is_new,
                param = param,
                is_bonus = is_bonus,
                extra = extra == null ? null : new() { category = extra.category, some_name = extra.some_name },
            };
        }
    }

    public sealed partial class RaidBattleEndData
    {
        public List<ResutData.BonusItem> bonus_item = [];

        /// <summary>Coins.</summary>
        public int zeni;
    }
}
