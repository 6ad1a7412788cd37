namespace Zuvanta.Online;

// What a finished match has earned.
public sealed partial class NetworkGame
{
    partial class ResutData
    {
        partial class BonusItem
        {
            /// <summary>The record that the windows about items understand.</summary>
            public OutGameAPIDataManager.ItemDataJSONFormat CreateItemData() => new()
            {
                item_id = item_id,
                item_name = item_name,
                item_type = item_type,
                quantity = quantity,
                description = description,
                is_new = is_new,
                param = param,
                is_bonus = is_bonus,
                extra = extra == null ? null : new()
                {
                    category = extra.category,
                    some_id = extra.some_id,
                    some_name = extra.some_name,
                    some_description = extra.some_description,
                },
            };
        }
    }
}
