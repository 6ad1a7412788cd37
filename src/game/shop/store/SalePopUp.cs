namespace Zuvanta.Shop;

/// <summary>Congratulates the player on something that has just been reached, with a bundle from the store. What isn't taken waits at its stall.</summary>
public sealed class SalePopUp : ControllerBase
{
    const int MODE_HIDE = 10;

    const float RowPatience = 2, CloseSeconds = 1.5f;

    /// <summary>What is offered, and its line of the stall.</summary>
    ShopOfferJSONFormat? shopData;

    bool pressedBuy, pressedCancel;

    public required Animator animator { get; init; }

    /// <summary>Keeps taps from what lies below.</summary>
    public required SceneObject clickBlocker { get; init; }

    public required Label windowTitleText { get; init; }

    /// <summary>Congratulations wait for ever, so that the present design hides it.</summary>
    public required Label dateText { get; init; }

    public required Label buyButtonText { get; init; }

    /// <summary>One girl of each is there.</summary>
    public required SceneObject charaLeftParent { get; init; }

    /// <inheritdoc cref="charaLeftParent"/>
    public required SceneObject charaRightParent { get; init; }

    /// <summary>Where the bundle lies.</summary>
    public required SceneObject bundle { get; init; }

    /// <summary>Holds a row for each thing that is in the bundle.</summary>
    public required SceneObject items { get; init; }

    /// <summary>Makes such a row.</summary>
    public required Func<SceneObject> baseItem { get; init; }

    public required Button buyButton { get; init; }

    public required Button cancelButton { get; init; }

    public static SalePopUp? instance => Only<SalePopUp>.Current;

    /// <summary>The last list of the stalls that it has seen.</summary>
    public static ShopItemsListResult info { get; private set; } = new();

    ShopItemJSONFormat item => shopData!.shop_item!;

    /// <summary>"あと3日!" and so on, by the largest unit.</summary>
    public static string TextOf(TimeSpan left)
    {
        var (count, unit) = left switch
        {
            { Days: > 0 } => (left.Days, "日"),
            { Hours: > 0 } => (left.Hours, "時間"),
            _ => (left.Minutes, "分"),
        };
        return $"あと{count}{unit}!";
    }

    /// <summary>Fills the window, which has just been switched on, and lets it open.</summary>
    /// <param name="forceOpen">Has no effect.</param>
    public void UpdateData(ShopOfferJSONFormat data, bool forceOpen)
    {
        shopData = data;
        Run(UpdateDataCoroutine());
    }

    public void PurchaseButton()
    {
        if (pressedBuy || pressedCancel) return;
        pressedBuy = true;
        CommonSE.PlaySE(SEType.s_ok01);
        Run(Buy());
    }

    public void CancelButton()
    {
        if (!pressedBuy && !pressedCancel) Close();
    }

    /// <summary>Buy or cancel was pressed since it was switched on.</summary>
    public bool ButtonPressed() => pressedBuy || pressedCancel;

    public void Close() => Close(null);

    /// <param name="status">What has to be answered before it goes.</param>
    public void Close(OutGameAPIRequestStatus<UserDataJSONFormatChild>? status)
    {
        pressedCancel = true;
        animator.SetTrigger("hideTrigger");
        Run(CloseCoroutine(status));
    }

    /// <summary>Lets another girl come from each side; their places are named by their outfits.</summary>
    public void ShowRandomSDCharacter()
    {
        foreach (var group in (SceneObject[])[charaLeftParent, charaRightParent])
        {
            int chosen = Random.Shared.Next(Math.Max(1, group.Children.Count));
            for (int i = 0; i < group.Children.Count; i++) group.Children[i].ActiveSelf = i == chosen;
            if (chosen < group.Children.Count && group.Children[chosen] is { Children.Count: 0 } place)
                Run(loadAssetAsync<Template>($"Chara_{place.Name}/Character_SD_{place.Name}",
                    girl => girl?.Place(place).Get<FigureView>()?.Player?.SetAnimation(0, "Smile3/Joy", false)));
        }
    }

    public void show() => Object.ActiveSelf = true;

    public void hide()
    {
        if (!Object.IsActive || m_mode == MODE_HIDE) return;
        setMode(MODE_HIDE);
        Object.ActiveSelf = false;
    }

    public override void stop() => hide();

    protected override void OnWake() => Only<SalePopUp>.Enter(this);

    protected override void OnEnable() => OpenWindow();

    protected override void OnDestroy()
    {
        Only<SalePopUp>.Leave(this);
        base.OnDestroy();
    }

    void OpenWindow()
    {
        setMode(MODE_NONE);
        animator.SetTrigger("viewTrigger");
        (pressedBuy, pressedCancel) = (false, false);
        items.DestroyChildren();
        ShowRandomSDCharacter();
    }

    /// <summary>The opening stands still until everything is there.</summary>
    Steps UpdateDataCoroutine()
    {
        animator.Speed = 0;
        try
        {
            yield return Wait.For(Client.AskUntilDone<ShopItemsListResult>(Client.GetShopList, static reply => reply.err, out var list));
            if (list.returnData is { } reply)
            {
                CUtil.applyUserSupport(reply.support);
                CUtil.applyUserFreeGachaCnt(reply.free_gacha_cnt);
                info = reply;
            }
            var store = IAPManager.Instance;
            if (!store.isInitialized()) store.init(null);
            yield return Wait.Until(store.isDone);
            bundle.DestroyChildren();
            Run(loadAssetAsync<Template>("GatyaIcon/GatyaIcon_" + item.game_item!.item_data.icon_id, icon => icon?.Place(bundle)));
            Routine[] rows = [.. (item.game_item.set_item_data ?? []).Select(thing => Run(LoadNewItem(thing)))];
            yield return Patience.Until(() => rows.All(static row => row.IsDone), RowPatience);
        }
        finally
        {
            animator.Speed = 1;
        }
        clickBlocker.ActiveSelf = true;
        windowTitleText.Text = item.game_item.item_data.item_name;
        dateText.Text = TextOf(ConvertUnixTime(item.game_item.end_date, false) - UtcNow);
        dateText.Object.ActiveSelf = item.game_item.end_date > 0;
        buyButtonText.Text = IAPManager.Instance.getLocalizedPriceString(item.iap_item?.iapid ?? "") + "で購入";
        BackKeyManager.Regist(cancelButton, BackKeyManager.DELAY);
    }

    /// <summary>Adds a thing that is in the bundle; a tap tells more about it.</summary>
    Steps LoadNewItem(ItemDataJSONFormat thing)
    {
        var row = baseItem();
        row.Parent = items;
        Template? icon = null;
        yield return Wait.For(loadAssetAsync<Template>("GatyaIcon/GatyaIcon_" + (thing.icon_id.Length > 0 ? thing.icon_id : thing.item_id), loaded => icon = loaded));
        if (icon == null || !row.Exists()) yield break;
        icon.Place(row.Find("icon")!).Find("numTMP")!.ActiveSelf = false;
        row.Find<Label>("name")!.Text = thing.item_name;
        row.Find<Label>("numTMP")!.Text = thing.quantity > 1 ? $"×{thing.quantity:N0}" : "";
        row.Get<Button>()!.Bound = _ =>
        {
            CommonSE.PlaySE(SEType.s_select01);
            ShopController.Explain(thing);
        };
    }

    /// <summary>The window itself is the question, so that nothing more is asked than what the law wants.</summary>
    Steps Buy()
    {
        buyButton.Interactable = false;
        try
        {
            if (item.game_item is { start_date: > 0 and var start, end_date: > 0 and var end } && (UtcNow < ConvertUnixTime(start, false) || UtcNow > ConvertUnixTime(end, false)))
            {
                yield return MsgBox3.Tell("屋台", "購入期間外です。");
                yield break;
            }
            var allowance = new Allowance(info, Object);
            yield return Wait.For(allowance.Check(item.iap_item?.iapid ?? ""));
            if (!allowance.IsGranted) yield break;
            bool isCredited = false;
            if (item.iap_item is { } product) IAPManager.Instance.purchase(product.iapid, isPaid =>
            {
                if (isPaid) Credit();
            });
            else Credit();
            yield return Wait.Until(IAPManager.Instance.isDone);
            if (!isCredited)
            {
                // What is put off arrives by itself.
                if (IAPManager.Instance.isPurchasedProductDeferred(item.iap_item?.iapid ?? "")) Close();
                yield break;
            }
            if (item.iap_item?.char_id is { Length: > 0 } girl) yield return Wait.For(ShopController.ThankAsync(girl));
            Close(Client.Ask<UserDataJSONFormatChild>(Client.GetUserData));

            void Credit() => IAPManager.Instance.verifyItem(item, 1, success => isCredited = success);
        }
        finally
        {
            buyButton.Interactable = true;
            pressedBuy = false;
        }
    }

    Steps CloseCoroutine(OutGameAPIRequestStatus? status)
    {
        CommonSE.PlaySE(SEType.s_cancel);
        clickBlocker.ActiveSelf = false;
        yield return Wait.Seconds(CloseSeconds);
        if (status != null) yield return status;
        Object.ActiveSelf = false;
    }
}
