namespace Zuvanta.Rewards;

/// <summary>Tells the player what has just been taken, new girls first, and counts it.</summary>
static class Arrivals
{
    /// <param name="items">Each with whether it belongs to the player now; otherwise it lies in the box.</param>
    public static Steps Show(SmallWindowReceiveItemController.Type type, (ItemDataJSONFormat Item, bool IsOwned)[] items)
    {
        ItemDataJSONFormat[] shown = [.. items.Select(static one => one.Item.confirm_item ?? one.Item)];
        bool needsReload = false;
        foreach (var item in shown)
        {
            bool isGirl = MissionController.Category.Item.isCharType(item.item_type);
            needsReload |= isGirl || ShopController.CategoryGroup.Category.Item.isEffectType(item.item_type);
            if (isGirl && item.extra is { some_id.Length: > 0 } girl) yield return GachaCutInEffect.start(girl.some_id, girl.some_name, girl.voice_id);
        }
        yield return SmallWindowReceiveItemController.start(type, [.. shown]);
        ItemDataJSONFormat[] owned = [.. items.Where(static one => one.IsOwned).Select(static one => one.Item.confirm_item ?? one.Item)];
        needsReload |= CUtil.applyUserItems(owned) < owned.Length;
        if (needsReload) yield return Wait.For(ShopController.connectUserDataAsync());
    }
}
