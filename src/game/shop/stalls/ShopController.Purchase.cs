namespace Zuvanta.Shop;

// From the press on a price to the things in the player's hands.
public sealed partial class ShopController
{
    const float ThanksSeconds = 1.5f;

    Routine? purchase;

    public sealed partial class CategoryGroup
    {
        public sealed partial class Category
        {
            public sealed partial class Item
            {
                bool IsInSeason
                {
                    get
                    {
                        if (item.game_item is not { start_date: > 0, end_date: > 0 } game) return true;
                        long now = UnixNow;
                        return now >= game.start_date && now <= game.end_date;
                    }
                }

                /// <summary>Begins to buy. A second press does nothing while the first is being dealt with.</summary>
                internal void Buy(ShopController screen)
                {
                    if (screen is { m_mode: MODE_MAIN, purchase: null or { IsDone: true } }) screen.purchase = screen.Run(showConfirmAsync(screen));
                }

                Steps showConfirmAsync(ShopController screen)
                {
                    if (!IsInSeason)
                    {
                        yield return MsgBox3.Tell(ShopController.Title, "購入期間外です。");
                        yield return Wait.For(reloadAsync(screen));
                        yield break;
                    }
                    // Whoever supports a girl already only sees again what that brings.
                    if (item.iap_item is { } product && type != type.cancel)
                    {
                        var allowance = new Allowance(_info!);
                        yield return Wait.For(allowance.Check(product.iapid));
                        if (!allowance.IsGranted) yield break;
                    }
                    if (isEffectSetType(item.game_item?.item_data.item_type ?? ""))
                    {
                        var girls = ShopSmallWindowCharSelect.start(item);
                        yield return girls;
                        if (girls.char_id == null) yield break;
                        item.char_id = girls.char_id;
                    }
                    var window = ShopSmallWindow.start(category.cid, item);
                    var front = screen.m_categoryGroup.front;
                    front.StepForward(true);
                    yield return window;
                    front.StepForward(false);
                    if (!window.isBuy) yield break;

                    bool isCredited = false;
                    var store = IAPManager.Instance;
                    if (item.iap_item is not { } sold) Credit();
                    else
                    {
                        log("Item ID: {0}", sold.iapid);
                        // What has been paid is credited even if the player is somewhere else by then.
                        store.purchase(sold.iapid, isPaid =>
                        {
                            if (isPaid) Credit();
                        });
                    }
                    yield return Wait.Until(store.isDone);
                    if (isCredited) yield return Wait.For(Receive(screen));
                    else if (item.iap_item is { limit: 1 } awaited && store.isPurchasedProductDeferred(awaited.iapid)) yield return Wait.For(reloadAsync(screen));

                    void Credit() => store.verifyItem(item, window.number, success => isCredited = success);
                }

                /// <summary>The things are there; the stall and what the player owns are shown anew.</summary>
                Steps Receive(ShopController screen)
                {
                    if (category.cid == id.supporter) screen.Run(ThankAsync(item.iap_item!.char_id!));
                    else screen.m_categoryGroup.front.Thank();
                    var bought = item.game_item?.item_data;
                    if (item.iap_item == null && bought is { item_type: ItemType.Outfit, extra: { some_id.Length: > 0 } girl })
                    {
                        screen.Run(connectUserDataAsync());
                        yield return GachaCutInEffect.start(girl.some_id, girl.some_name, girl.voice_id);
                    }
                    else if (category.cid == id.sale || bought != null && isOnlyOneType(bought.item_type)) yield return Wait.For(connectUserDataAsync());
                    if (category is { cid: id.sale, items.Count: 1 })
                    {
                        // With the last congratulation the stall goes too, but not before its keeper has said thanks.
                        screen.m_categoryGroup.Swing(item);
                        yield return Wait.Seconds(ThanksSeconds);
                    }
                    yield return Wait.For(reloadAsync(screen));
                    screen.m_categoryGroup.Swing(item);
                }

                /// <summary>Asks anew what is sold; the player stays at the same place of the list.</summary>
                Steps reloadAsync(ShopController screen)
                {
                    if (category.selects is { items.Count: > 0 } series) info.fuda_group_id = series.fuda_group.fuda_group_id;
                    yield return Wait.For(screen.connectShopListAsync());
                    screen.Fill(isReload: true);
                }
            }
        }
    }
}
