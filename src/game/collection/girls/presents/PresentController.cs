namespace Zuvanta.Collection;

/// <summary>
/// Presents for the girl: each raises her experience, at once for the eye and in one request for several gifts. At her highest
/// level a breakthrough may be offered, for which one of two screens beside this one opens.
/// </summary>
public partial class PresentController : ControllerBase
{
    /// <summary>Gifts are being given or on their way to the server.</summary>
    public const int MODE_CONSUME = 10;

    public const int MODE_HIDE = 20;

    const string Help = "100004", PresentType = "001";

    /// <summary>How far above the middle of the cover a tap means the way to the next highest level.</summary>
    const float BreakZone = 180;

    /// <summary>Presents that everybody likes.</summary>
    static readonly string[] commonPresents = ["20010001", "20010002", "20010003", "20010004", "20010005"];

    /// <summary>The last offer of a breakthrough, shared by the three screens.</summary>
    protected static Info _info;

    /// <summary>What opens the screen, later what will send the gifts.</summary>
    Routine? pendingRoutine;
    LevelUpBlocker? levelUpBlocker;

    /// <summary>The screen is built anew after a level; its pictures are there at once.</summary>
    bool isReload;

    LevelArea m_levelArea = null!;

    /// <summary>The visible part, which slides in.</summary>
    public required SceneObject sorrin_panel_present { get; init; }

    public required SceneObject levelArea { get; init; }

    /// <summary>The two rows; each has a place for five presents.</summary>
    public required SceneObject present1Area { get; init; }

    /// <inheritdoc cref="present1Area"/>
    public required SceneObject present2Area { get; init; }

    public required SceneObject main_button_help { get; init; }

    /// <summary>The gifts fill the way to a higher limit instead of a level.</summary>
    protected bool isLimit { get; init; }

    /// <summary>The breakthrough costs certain presents and is done at once.</summary>
    protected bool isLimit2 { get; init; }

    protected static UserDataJSONFormatChild User => Client.userDataFromServer!.user_data;

    /// <summary>Shows the girl's thanks.</summary>
    static PresentReactions Reactions => MainTamsuCanvasController.instance!.Get<PresentReactions>()!;

    public void show() => Object.ActiveSelf = true;

    public override void stop() => hide();

    public void hide()
    {
        if (!Object.IsActive || m_mode == MODE_HIDE) return;
        DropWaiting();
        Run(HideAsync());
    }

    /// <summary>Gifts that still wait to be sent when the player leaves haven't been given.</summary>
    public void DropWaiting() => stopCoroutine(ref pendingRoutine);

    /// <summary>Builds the level and the presents from what the server has told.</summary>
    public virtual Steps createAsync()
    {
        ShowLevel();
        var presents = User.variation.FirstOrDefault(static owned => owned.variation_id == User.profile.main_character);
        PresentArea common = new(present1Area, this), own = new(present2Area, this);
        List<Routine> builds = [];
        if (presents != null)
        {
            string[] liked = [presents.present1, presents.present2, presents.present3, presents.present4, presents.present5];
            builds.AddRange(commonPresents.Select(item => Run(common.addItemAsync(FindItem(item)))));
            builds.AddRange(liked.Select(item => Run(own.addItemAsync(FindItem(item)))));
        }
        if (m_levelArea.isCapLevelReached()) startLevelUpBlocker();
        else stopController(ref levelUpBlocker);
        foreach (var build in builds) yield return build;
    }

    /// <summary>Asks whether the girl can break through to a higher limit.</summary>
    public Steps connectCharLimitbreakInfoAsync()
    {
        // Above 0 it is no error: there is just nothing to offer.
        yield return Wait.For(Client.AskUntilDone<GetCharLimitbreakInfoResponse>(Client.GetCharLimitbreakInfo, static reply => Math.Min(reply.err, 0), out var request));
        if (request.returnData is not { } offer) yield break;
        if (offer.mode == Info.PaidAtOnce) Prepare(offer);
        _info = new(offer);
    }

    /// <summary>Covers the presents of a girl who can't rise any more.</summary>
    public void startLevelUpBlocker()
    {
        if (levelUpBlocker.Exists()) return;
        levelUpBlocker = LevelUpBlocker.start(this, sorrin_panel_present.Find("main_panel/mainArea_forMainPanel"), null);
        m_levelArea.main_button_limit?.SetAsLastSibling();
    }

    protected override void OnWake() => Let(main_button_help.Get<Button>()!, null, static () => Client.OpenHelp(Help));

    protected override void OnEnable() => pendingRoutine = Run(OpenAsync());

    protected override void OnDisable()
    {
        levelUpBlocker?.done();
        levelUpBlocker = null;
        aap().release(true);
    }

    protected void ShowLevel()
    {
        m_levelArea = new(levelArea, this);
        m_levelArea.updateView(true);
    }

    /// <summary>The player's record of an item; one of which there is none counts as nothing.</summary>
    protected static JSONItem FindItem(string id) => User.item.Find(owned => owned.item_id == id) ?? new() { item_id = id, item_type = PresentType, param = 0 };

    SceneObject? Sibling(string name) => Object.Parent?.Find(name);

    Steps OpenAsync()
    {
        setMode(MODE_IN);
        sorrin_panel_present.ActiveSelf = false;
        yield return Wait.Until(static () => Client.userDataFromServer != null);
        if (!isLimit && User.effects.char_level >= User.effects.cap_level) yield return Wait.For(connectCharLimitbreakInfoAsync());
        sorrin_panel_present.ActiveSelf = true;
        yield return Wait.For(createAsync());
        Client.OpenAutoHelp(Help);
        setMode(MODE_MAIN);
        pendingRoutine = null;
    }

    Steps HideAsync()
    {
        setMode(MODE_HIDE);
        var blocker = InputBlocker.start(false, null);
        try
        {
            if (sorrin_panel_present.ActiveSelf) yield return Wait.For(RoomMoves.PlayBack(sorrin_panel_present.Get<Animator>()));
        }
        finally
        {
            if (blocker.Exists()) blocker.done();
        }
        Object.ActiveSelf = false;
    }

    /// <summary>Goes to the breakthrough that is offered.</summary>
    void OpenLimit()
    {
        if (m_mode != MODE_MAIN) return;
        CommonSE.PlaySE(SEType.s_ok01);
        string name = _info.res?.mode == Info.PaidAtOnce && Sibling(nameof(PresentLimit2Controller)) != null ? nameof(PresentLimit2Controller) : nameof(PresentLimitController);
        stop();
        if (Sibling(name) is { } screen) screen.ActiveSelf = true;
    }

    /// <summary>For each present of the price: how many it takes, and how many there are.</summary>
    static void Prepare(GetCharLimitbreakInfoResponse offer)
    {
        foreach (var cost in offer.cost_present) (cost.extra_id, cost.quantity) = (cost.quantity, FindItem(cost.item_id).quantity);
    }

    /// <summary>What the server says about a breakthrough; none before it was asked.</summary>
    protected readonly record struct Info(GetCharLimitbreakInfoResponse? res)
    {
        /// <summary>The mode in which it is paid with certain presents.</summary>
        public const int PaidAtOnce = 1;

        public bool canLimitbreak() => res is { err: 0 };
    }
}
