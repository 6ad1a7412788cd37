namespace Zuvanta.Rewards;

/// <summary>The present box: what waits for the player, until she takes it.</summary>
public partial class PresentBoxController : PanelScreen
{
    /// <summary>What the server has told last, to the box and its log alike.</summary>
    static GetBoxItemResponseFormat? _info;

    /// <summary>The player comes back from the log, so that nobody greets again.</summary>
    public static bool isBack;

    List<Item> items = [];

    /// <summary>Presents that the player has seen for the first time since the screen opened.</summary>
    int dirtyCnt;

    /// <summary>The screen tells of what has been taken.</summary>
    protected virtual bool isLog => false;

    public required PresentFront front { get; init; }

    protected override SceneObject Content => front.presentbox_panel;

    /// <summary>The log leads back to the box, and the box home.</summary>
    protected override string PanelBefore => isLog ? "presentbox" : "home";

    static UserDataJSONFormatChild UserData => Client.userDataFromServer!.user_data;

    int gotCnt => _info?.boxitem.Length ?? 0;

    int recivedCnt => _info?.recive_boxitem.Length ?? 0;

    public override void stop()
    {
        isBack = isLog;
        base.stop();
    }

    public override void hide()
    {
        if (Object.IsActive && m_mode != MODE_HIDE && dirtyCnt > 0) SettingsSaveDataManager.SaveLocalSaveData();
        base.hide();
    }

    protected override void OnWake()
    {
        Let(front.main_button_log, SEType.s_select01, () => Run(LeaveFor("presentlog")));
        Let(front.main_button_receiveall, SEType.s_ok01, () => Run(Receive([.. items.Where(static row => row.CanBeTaken).Select(static row => row.item.unique_id)])));
        front.FillRow = FillRow;
    }

    protected override Steps Open()
    {
        dirtyCnt = 0;
        yield return Wait.For(Fetch());
        // Nobody else stands behind the keeper.
        SceneMenuButtonsController.instance?.Panels?.Hide("home");
        front.presentbox_panel.ActiveSelf = true;
        Fill(false);
        LetClose(front.main_button_return);
        Greet();
        Run(Refresh());
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        items = [];
    }

    Steps Fetch() => Fetch<GetBoxItemResponseFormat>(Client.GetBoxItem, static reply => reply.err, reply =>
    {
        _info = reply;
        UserData.box_item = isLog ? reply.recive_boxitem : reply.boxitem;
        UserData.profile.player_level = reply.player_level;
        if (reply.mission_item_cnt >= 0) CUtil.applyUserMissionItemCnt(reply.mission_item_cnt);
    });

    void Fill(bool isReload)
    {
        var seen = SettingsSaveDataManager.LoadLocalSaveData().presentBoxIDs;
        items = [.. UserData.box_item.Select(item => new Item(item) { is_new = !isLog && seen.TryAdd(item.unique_id, 1) })];
        dirtyCnt += items.Count(static row => row.is_new);
        CUtil.applyUserBoxItemCnt(gotCnt);
        front.Show(items, isLog, hasLog: recivedCnt > 0, isReload);
    }

    /// <summary>A row has come into sight.</summary>
    void FillRow(SceneObject row, int index)
    {
        if (index >= items.Count) return;
        var item = items[index];
        PresentRow.Fill(this, row, item, isLog, () => WhenOpen(SEType.s_ok01, () => Run(Receive([item.item.unique_id]))));
    }

    void Greet()
    {
        bool comesBack = isBack;
        isBack = false;
        if (!isLog && !comesBack && gotCnt > 0) AudioVoice.Instance.play(Client.GetMainCharacterID(), Random.Shared.Next(330, 333).ToString("D4"));
    }

    /// <summary>Lets the time that is left run down.</summary>
    Steps Refresh()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            if (m_mode == MODE_MAIN) front.Refresh(items, isLog);
        }
    }

    /// <summary>A present in the list.</summary>
    public sealed class Item(JSONBoxItem item)
    {
        public JSONBoxItem item { get; } = item;

        /// <summary>The player sees it for the first time.</summary>
        public bool is_new { get; internal set; }

        /// <summary>It has just been taken.</summary>
        public bool IsTaken { get; internal set; }

        /// <summary>Its row has been in sight.</summary>
        internal bool isShown;

        /// <summary>Those without a time can only be looked at.</summary>
        public bool CanBeTaken => item.expire_time > 0 && !IsTaken;

        /// <summary>How much time is left.</summary>
        public static string getRemainingString(long expire_time) => expire_time <= 0 ? "なし" : MissionController.Category.Item.getRemainingString(expire_time);
    }
}
