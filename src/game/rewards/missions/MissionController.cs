namespace Zuvanta.Rewards;

/// <summary>The goals: how far the player is with them, and the rewards that can be taken. For one girl it lists what is reached with her.</summary>
public partial class MissionController : PanelScreen, IPanel
{
    /// <summary>The panel to which the return button leads; home if there is none.</summary>
    public static string? backToPanel;

    public static readonly Info info = new();

    Category.id m_cid = Category.id.daily;
    Category? m_log;
    MissionSubscriptionImage? m_missionSubscriptionImage;

    /// <summary>What the server has told last of rewards that were taken; none after it may have changed.</summary>
    MissionInfoResponseFormat? _infoForLog;

    /// <summary>Goals that the player has seen for the first time since the screen opened.</summary>
    int dirtyCnt;

    /// <summary>The screen tells only of what has been done.</summary>
    protected virtual bool isLog => false;

    public required MissionFront front { get; init; }

    protected override SceneObject Content => front.mission_panel;

    protected override string PanelBefore => backToPanel ?? "home";

    static UserDataJSONFormatChild UserData => Client.userDataFromServer!.user_data;

    Category? Shown => Find(m_cid);

    int clearCnt => front.categories.Sum(static category => category.clearCnt);

    public void changeCategory(string name)
    {
        if (Enum.IsDefined(typeof(Category.id), name)) changeCategory(Enum.Parse<Category.id>(name), false);
    }

    /// <summary>Shows another tab, if there is such a one; before the goals are there it only notes which.</summary>
    /// <param name="isReload">Keeps the list where it is.</param>
    public void changeCategory(Category.id cid, bool isReload)
    {
        if (cid == m_cid || m_mode == MODE_MAIN && Find(cid) == null) return;
        Shown?.Leave();
        m_cid = cid;
        if (m_mode == MODE_MAIN) Show(isReload);
    }

    public override void hide()
    {
        if (Object.IsActive && m_mode != MODE_HIDE && dirtyCnt > 0) SettingsSaveDataManager.SaveLocalSaveData();
        base.hide();
    }

    protected override void OnWake()
    {
        Let(front.main_button_log, SEType.s_select01, () => Run(startLogAsync()));
        Let(front.main_button_receiveall, SEType.s_ok01, () => Run(connectMissionReciveItemsAsync(null)));
        front.main_button_resist.Bound = _ => OpenSupporters();
        foreach (var category in front.categories) Let(category.tab!.Get<Button>()!, SEType.s_select01, () => changeCategory(category.cid, false));
        front.FillRow = FillRow;
    }

    protected override Steps Open()
    {
        dirtyCnt = 0;
        _infoForLog = null;
        yield return Wait.For(connectMissionInfoAsync(isLog));
        // Nobody else stands behind the keeper.
        SceneMenuButtonsController.instance?.Panels?.Hide("home");
        front.mission_panel.ActiveSelf = true;
        front.Greet(info.char_id);
        Fill(false);
        LetClose(front.main_button_return);
        if (!isLog) playSound();
        Run(Refresh());
    }

    public override void Forget() => (m_cid, backToPanel, info.char_id) = (Category.id.daily, null, null);

    protected override void OnDisable()
    {
        base.OnDisable();
        m_log = null;
        // Half of it may still have been on its way.
        front.Banner.DestroyChildren();
        m_missionSubscriptionImage = null;
        foreach (var category in front.categories) category.items.Clear();
    }

    /// <summary>Fetches the goals, or what has been done.</summary>
    Steps connectMissionInfoAsync(bool history) => Fetch<MissionInfoResponseFormat>(status => Client.GetMissionInfo(history, info.char_id ?? AllGirls, status), static _ => 0, reply =>
    {
        if (history)
        {
            // Undated ones come last.
            reply.list = [.. reply.list.OrderByDescending(static item => item.recive_at ?? DateTime.MinValue)];
            _infoForLog = reply;
            return;
        }
        reply.list = [.. reply.list.OrderByDescending(static item => item.clearFlag == true)];
        (UserData.mission, UserData.profile.player_level, _infoForLog) = (reply, reply.player_level, null);
    });

    /// <summary>Sorts the goals onto their tabs.</summary>
    void Fill(bool isReload)
    {
        var listed = ListedOf(isLog ? _infoForLog?.list : UserData.mission.list, isLog).ToArray();
        foreach (var category in front.categories)
        {
            category.items.Clear();
            category.items.AddRange(listed.Where(item => Category.getCategoryID(item.mission_id) == (int)category.cid).Select(static item => new Category.Item(item)));
            category.Count(category.cid != Category.id.supporter || Category.isUserSupporter(UserData) && !info.isLock());
        }
        if (!isLog && info.char_id == null) CUtil.applyUserMissionItemCnt(clearCnt);
        if (Shown == null) m_cid = Category.id.daily;
        // A girl has no goals of the day.
        if (info.char_id != null && m_cid == Category.id.daily) m_cid = Category.id.normal;
        Show(isReload);
    }

    IEnumerable<JSONMissionItem> ListedOf(JSONMissionItem[]? list, bool isTaken) => (list ?? []).Where(item =>
        item.display && item.recivedFlag == true == isTaken
        && (info.char_id == null || Category.getCategoryID(item.mission_id) is (int)Category.id.normal
            or (int)Category.id.supporter && (item.any_id == AllGirls || item.any_id == info.char_id)));

    /// <summary>Shows the list of the present tab, and what can be done there.</summary>
    void Show(bool isReload)
    {
        var shown = Shown!;
        front.Hang([.. front.categories.Where(IsOffered)], m_cid);
        bool isLocked = m_cid == Category.id.supporter && info.isLock(), isPresent = !isLog && m_cid != Category.id.log;
        front.ShowButtons(hasLog: isPresent && UserData.mission.recived, isReady: isPresent && shown.IsReady, isLocked);
        front.ShowList(shown, isReload);
        m_missionSubscriptionImage ??= new(this, front.Banner);
        m_missionSubscriptionImage.setVisible(m_cid == Category.id.supporter && shown.items.Count == 0 && !Category.isUserSupporter(UserData));
    }

    /// <summary>Goals of the day and for supporters have their place even when there are none.</summary>
    bool IsOffered(Category category) => category.items.Count > 0 || category.cid == m_cid || info.char_id == null && category.cid is Category.id.daily or Category.id.supporter;

    /// <summary>A row has come into sight.</summary>
    void FillRow(SceneObject row, int index)
    {
        if (Shown is not { } shown || index >= shown.items.Count) return;
        var item = shown.items[index];
        bool isFirst = !item.isShown;
        item.isShown = true;
        if (isFirst && !item.IsPast && SettingsSaveDataManager.LoadLocalSaveData().missionIDs.TryAdd(item.item.mission_id, 1))
        {
            item.is_new = true;
            dirtyCnt++;
        }
        MissionRow.Fill(this, row, item, isLocked: shown.cid == Category.id.supporter && info.isLock(), isFirst,
            () => WhenOpen(SEType.s_ok01, () => Run(connectMissionReciveItemsAsync(item))));
    }

    Steps startLogAsync()
    {
        if (_infoForLog == null) yield return Wait.For(connectMissionInfoAsync(history: true));
        if (_infoForLog == null) yield break;
        m_log = new(Category.id.log, null);
        m_log.items.AddRange(ListedOf(_infoForLog.list, isTaken: true).Select(static item => new Category.Item(item)));
        changeCategory(Category.id.log, false);
    }

    /// <summary>The main girl is glad about what has been reached.</summary>
    void playSound()
    {
        if (clearCnt == 0) return;
        int lot = Random.Shared.Next(100);
        string voice = clearCnt < 5 ? lot < 50 ? "0350" : "0351" : lot < 25 ? "0350" : lot < 50 ? "0351" : "0352";
        AudioVoice.Instance.play(Client.GetMainCharacterID(), voice);
    }

    /// <summary>Lets the time that is left run down.</summary>
    Steps Refresh()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            if (m_mode == MODE_MAIN) front.Refresh(Shown);
        }
    }

    Category? Find(Category.id cid) => cid == Category.id.log ? m_log : Array.Find(front.categories, category => category.cid == cid);

    /// <summary>Leads to the stall where girls are supported.</summary>
    internal void OpenSupporters() => WhenOpen(SEType.s_select01, static () =>
    {
        ShopController.info.char_id = info.char_id;
        ShopController.OpenAt("supporter");
    });

    /// <summary>What the screen opens on once.</summary>
    public sealed class Info
    {
        /// <summary>The girl with whom the goals are; none for all of them.</summary>
        public string? char_id;

        /// <summary>The girl's goals for supporters can't be reached yet.</summary>
        public bool isLock() => char_id != null && !(UserData.support.GetValueOrDefault(char_id)?.flag ?? false);
    }
}
