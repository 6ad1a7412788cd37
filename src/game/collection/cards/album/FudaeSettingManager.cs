namespace Zuvanta.Collection;

/// <summary>
/// The album of card art: which picture each of the 48 cards and their back show in each of three decks, and how far every picture has risen.
/// Whoever opens it hands over what the server has told.
/// </summary>
public sealed partial class FudaeSettingManager : Component
{
    const string FrontTitle = "札絵設定", BackTitle = "札絵設定【裏】";

    /// <summary>Where lists have their rows.</summary>
    const string ListPath = "mainArea_scroll_forMainPanel_panel/Viewport/Content";

    readonly AlbumWindow fudae_deck_set_window, fudae_level_window, fudae_setting_front_panel, bulk_fudae_deck_window, fudae_level_up_data_window;

    FudaeViewState fudaeViewState;
    FudaeDeckState fudaeDeckState = FudaeDeckState.Deck1;
    Action? call_back;
    InputBlocker? inputBlocker;

    /// <summary>The tab that stays marked, whatever else the player touches.</summary>
    SceneObject? lastSelectedObject;

    /// <summary>Bears the name of the deck: the first child of each of its children is a text.</summary>
    public required SceneObject fudae_deck_button { get; init; }

    public required SceneObject fudae_panel_front { get; init; }
    public required SceneObject fudae_panel_back { get; init; }

    /// <summary>None while the album is closed.</summary>
    public GetFudaeDataResponse? getFudaeDataResponse { get; private set; }

    SceneObject main_panel => Object.Children[0];

    SceneObject FrontTab => main_panel.Find("FudaeSetting_Button_Front")!;

    SceneObject BackTab => main_panel.Find("FudaeSetting_Button_Back")!;

    public FudaeSettingManager()
    {
        const string area = "window/main_window_mainArea_withTitle/";
        fudae_deck_set_window = new(this, "FudaeSetting_Window_FudaeSet_Back", "FudaeSetting_Window_FudaeSet", area + "main_button_none");
        fudae_level_window = new(this, "FudaeSetting_Window_FudaLevel_Back", "FudaeSetting_Window_FudaLevel", area + "main_button_return");
        fudae_setting_front_panel = new(this, "FudaeSetting_Front_panel_Back", "FudaeSetting_Front_panel", "main_button_return");
        bulk_fudae_deck_window = new(this, "FudaeSetting_Window_SetTypeSelect_Back", "FudaeSetting_Window_SetTypeSelect", area + "main_button_cancel");
        fudae_level_up_data_window = new(this, "FudaeSetting_RewardList_Back", "Common_Panel_RewardList", "main_panel/mainArea/buttonArea/main_button_return");
    }

    /// <summary>The month of a card's art, from 1; 0 for a back.</summary>
    public static int FudaeMonthCheck(int id) => id % 1000 / 10;

    /// <summary>Whether art is for the card of that place (from 0) in that month.</summary>
    public static bool FudaeTypeCheck(int id, int index_num, int month_index) => FudaeMonthCheck(id) == month_index && id % 10 == index_num;

    /// <summary>Whether two pieces of art are for the same card.</summary>
    public static bool FudaeFrontMonthCheck(int a, int b) => a % 1000 == b % 1000;

    /// <summary>Whether an id names a back.</summary>
    public static bool IsBack(int id) => id / 1000000 % 10 == 1;

    /// <summary>How brightly art of a level shines, from 0 to 4.</summary>
    public static int Rarity(int level) => CardObj.GetCardRarity(level);

    /// <summary>Opens the album.</summary>
    /// <param name="callback">Called when it has been closed.</param>
    public void Initialize(GetFudaeDataResponse data, Action? callback)
    {
        inputBlocker = InputBlocker.start(true, Object);
        getFudaeDataResponse = data;
        call_back = callback;
        fudaeDeckState = (FudaeDeckState)data.select_deck_no;
        SetDeckName(data.select_deck_no);
        foreach (var window in Windows) window.Drop();
        ShowView(FudaeViewState.FudaeFront);
        NotActiveFudaeDeck();
        LoadFudaeDeckAsync();
        Run(LoadFudaeBackListAsync());
        Run(UpdateSelectedButtonAsync());
        BindButtons();
        if (Client.OpenAutoHelp(data.help_id)) BringHelpToFront();
    }

    /// <param name="type">0 lets the player choose a deck, 1 shows the faces, 2 the backs.</param>
    public void OnClickTab(int type)
    {
        PlayMoveSE();
        switch (type)
        {
            case 0:
                Run(LoadFudaeDeckSetWindow());
                break;
            case 1 when fudaeViewState == FudaeViewState.FudaeBack:
                ShowView(FudaeViewState.FudaeFront);
                break;
            case 2 when fudaeViewState == FudaeViewState.FudaeFront:
                ShowView(FudaeViewState.FudaeBack);
                scrollToSelectedItem();
                break;
        }
    }

    public void OnClickFudaeSettingClose()
    {
        fudae_panel_back.Find(ListPath)!.DestroyChildren();
        getFudaeDataResponse = null;
        var closed = call_back;
        call_back = null;
        closed?.Invoke();
        ControllerBase.stopController(ref inputBlocker);
        foreach (var window in Windows) window.Release();
        Object.ActiveSelf = false;
    }

    /// <summary>Art of a card as the player owns it; empty if she doesn't.</summary>
    public FudaData GetFudaeFrontData(int id) => getFudaeDataResponse!.front_fuda.LastOrDefault(art => art.fuda_id == id) ?? new();

    /// <summary>Art of a back; for 0 that of the present deck.</summary>
    public FudaData GetFudaeBackData(int id)
    {
        if (id == 0) id = Deck.Find(static entry => FudaeMonthCheck(entry.fuda_id) == 0)?.fuda_id ?? 0;
        if (id == 0) Log.Error("エラー");
        return getFudaeDataResponse!.back_fuda.LastOrDefault(art => art.fuda_id == id) ?? new();
    }

    /// <summary>All art that the player owns for the same card.</summary>
    public List<FudaData> GetSameFrontFudaDataList(int id) => [.. getFudaeDataResponse!.front_fuda.Where(art => FudaeFrontMonthCheck(art.fuda_id, id))];

    /// <inheritdoc cref="ArtExperience.Within"/>
    public int ExpCalc(int exp, string key, int cap_level) => ArtExperience.Within(getFudaeDataResponse!.exp_tbl[key], exp, cap_level);

    protected override void OnDestroy()
    {
        foreach (var window in Windows) window.Release();
    }

    AlbumWindow[] Windows => [fudae_deck_set_window, fudae_level_window, fudae_setting_front_panel, bulk_fudae_deck_window, fudae_level_up_data_window];

    FudaData FindArt(int id) => IsBack(id) ? GetFudaeBackData(id) : GetFudaeFrontData(id);

    int[] TableOf(FudaData art) => getFudaeDataResponse!.exp_tbl[art.use_exp_tbl_key];

    /// <summary>Lets a tap make a sound and do something, instead of what it did before.</summary>
    static void LetTap(SceneObject? button, Action action, SEType sound = SEType.s_select01)
    {
        button!.Get<Button>()!.Bound = _ =>
        {
            CommonSE.PlaySE(sound);
            action();
        };
    }

    void BindButtons()
    {
        LetTap(Object.Find("HudaeSetting_Button_BulkSetting"), () => Run(ConnectBulkDataFudaeDeckAsync()));
        LetTap(Object.Find("main_button_return"), OnClickFudaeSettingClose, SEType.s_return);
        BackKeyManager.Regist(Object.Find<Button>("main_button_return")!, BackKeyManager.DELAY);
        BindBackButtons();
        var help = main_panel.Find("main_button_help")!;
        help.ActiveSelf = getFudaeDataResponse!.help_id.Length > 0;
        LetTap(help, () =>
        {
            BringHelpToFront();
            Client.OpenHelp(getFudaeDataResponse!.help_id);
        });
    }

    /// <summary>Over another screen the album lies where help would be hidden by it.</summary>
    void BringHelpToFront()
    {
        if (call_back != null) Object.Parent?.Find("HelpManager")?.SetAsLastSibling();
    }

    void ShowView(FudaeViewState view)
    {
        fudaeViewState = view;
        bool isFront = view == FudaeViewState.FudaeFront;
        fudae_panel_front.ActiveSelf = isFront;
        fudae_panel_back.ActiveSelf = !isFront;
        main_panel.Find<Label>("main_panel_titleTMP")!.Text = isFront ? FrontTitle : BackTitle;
        lastSelectedObject = isFront ? FrontTab : BackTab;
    }

    Steps UpdateSelectedButtonAsync()
    {
        while (true)
        {
            foreach (var tab in new[] { FrontTab, BackTab }) tab.Get<Toggle>()!.IsSwitchedOn = tab == lastSelectedObject;
            yield return Wait.Frame;
        }
    }

    /// <summary>Sends a request until the server has done it, or the player gives up.</summary>
    /// <param name="errorOf">0 for a good reply.</param>
    static Steps Connect<T>(Func<OutGameAPIRequestStatus<T>, Steps> request, Func<T, int> errorOf, Action<T> done, Action? givenUp = null) where T : class
    {
        yield return Wait.For(Client.AskUntilDone(request, errorOf, out var status));
        if (status.returnData is { } reply) done(reply);
        else givenUp?.Invoke();
    }
}
