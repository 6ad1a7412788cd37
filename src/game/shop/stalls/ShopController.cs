namespace Zuvanta.Shop;

/// <summary>The stalls of the fair, side by side: things for coins and medals, gems, card art, congratulations, and the girls whom one can support.</summary>
public sealed partial class ShopController : PanelScreen, IPanel
{
    const string Title = "屋台", StallHelp = "100011", SupporterHelp = "100008";

    /// <summary>The screen that has sent the player here, and to which a button leads back; none if the player came alone.</summary>
    public static string? backToPanel;

    /// <summary>What the stalls sell, as the server has told last.</summary>
    static ShopItemsListResult? _info;

    /// <summary>Everything of the screen; hidden until the list is there.</summary>
    public required SceneObject shop_panel { get; init; }

    public required CategoryGroup m_categoryGroup { get; init; }

    /// <summary>The documents about gems, which lie where those are handed out.</summary>
    public required Button button_transaction { get; init; }

    /// <inheritdoc cref="button_transaction"/>
    public required Button button_settlement { get; init; }

    public required Button main_button_help { get; init; }

    public required Button main_button_return { get; init; }

    protected override SceneObject Content => shop_panel;

    protected override string PanelBefore => backToPanel ?? "home";

    internal static UserDataJSONFormatChild user_data => Client.userDataFromServer!.user_data;

    /// <summary>Leads to a stall, also from the home in which developers try out single screens.</summary>
    public static void OpenAt(string stall)
    {
        if (SceneMenuButtonsController.instance is { } navigator) navigator.ChangePanelToShopWithCategory(stall);
        else Stage.Find<OutGameHomeForTest>()?.ChangePanelToShopWithCategory(stall);
    }

    /// <summary>Leads from a screen to a stall, and back from there.</summary>
    public static void OpenFrom(string panel, string stall)
    {
        backToPanel = panel;
        SceneMenuButtonsController.instance?.ChangePanelToShopWithCategory(stall);
    }

    /// <summary>The stall where that is sold in which a match is paid.</summary>
    public static string StallFor(int cost_type) => cost_type is Price.Gems or Price.PaidGems ? "hogyoku" : "Event";

    /// <param name="name">Of a <see cref="CategoryGroup.Category.id"/>; any other is ignored.</param>
    public void changeCategory(string name)
    {
        if (Enum.TryParse<CategoryGroup.Category.id>(name, out var category)) changeCategory(category);
    }

    /// <summary>Goes to another stall, or begins there when the screen opens next.</summary>
    public void changeCategory(CategoryGroup.Category.id category)
    {
        if (m_mode == MODE_MAIN) m_categoryGroup.changeCategory(category, false);
        else CategoryGroup.cid = category;
    }

    protected override void OnWake()
    {
        m_categoryGroup.controller = this;
        Let(button_transaction, SEType.s_select01, static () => InformationWindow.start(InformationWindow.Type.transaction));
        Let(button_settlement, SEType.s_select01, static () => InformationWindow.start(InformationWindow.Type.settlement));
        Let(main_button_help, null, static () => Client.OpenHelp(SupporterHelp));
    }

    protected override Steps Open()
    {
        var store = IAPManager.Instance;
        if (!store.isInitialized())
        {
            store.init(static _ => { });
            yield return Wait.Until(store.isDone);
        }
        yield return Wait.For(connectShopListAsync());
        shop_panel.ActiveSelf = true;
        Fill(isReload: false);
        Run(m_categoryGroup.updateViewAsync());
        if (info.char_id is { } girl) Run(m_categoryGroup.onClickSupporterAsync(girl));
        info.char_id = null;
    }

    public override void Forget() => (CategoryGroup.cid, backToPanel, info.char_id) = (CategoryGroup.Category.id.none, null, null);

    protected override void OnDisable()
    {
        base.OnDisable();
        m_categoryGroup.Clear();
    }

    /// <summary>Asks what is sold.</summary>
    Steps connectShopListAsync() => Fetch<ShopItemsListResult>(Client.GetShopList, static reply => reply.err, static reply =>
    {
        CUtil.applyUserSupport(reply.support);
        CUtil.applyUserFreeGachaCnt(reply.free_gacha_cnt);
        _info = reply;
    });

    void Fill(bool isReload)
    {
        main_button_return.Object.ActiveSelf = backToPanel != null;
        if (backToPanel != null) LetClose(main_button_return);
        m_categoryGroup.Fill(_info!, isReload);
    }
}
