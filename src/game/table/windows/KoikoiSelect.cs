namespace Zuvanta.Table;

/// <summary>Asks the player who has made a yaku whether to go on or to take the points. Silence goes on.</summary>
public sealed class KoikoiSelect : InputLayer
{
    public const string YAKU_TEXT_BASE = "{0}…{1}文";
    public const string TOTAL_TEXT_BASE = "<size=70%>所持: {0}文　獲得: {1}文</size>　合計: {2}文";
    public const float FADE_DURATION = 0.4f;
    public const float WAIT_TIME = 10;

    const string KoikoiButton = "game_button_koikoi";

    /// <summary>From this many yaku on the second kind of list is used.</summary>
    const int ManyYaku = 7;

    /// <summary>The window, with a group.</summary>
    public required SceneObject allParent;

    /// <summary>The lists of rows for few and for many yaku.</summary>
    public required SceneObject[] yakuTextParents;

    public required Label totalText;

    /// <summary>Marks of the two doublings.</summary>
    public required SceneObject over7Icon, koikoiIcon;

    public required Button[] buttons;
    public required TimerObj2 timerObj;

    /// <summary>Gets true for koi-koi and false for shobu, once the window is gone.</summary>
    public Action<bool>? OnSelect { get; private set; }

    public Mode activeMode { get; private set; } = Mode.None;

    Group Window => allParent.GetOrAdd<Group>();

    public static KoikoiSelect? GetInstance() => Stage.Find<KoikoiSelect>();

    /// <param name="score">The player's points before this round.</param>
    public void Show(CScoreDetails? scoreDetails, int score, Action<bool> listener) => Run(ShowCoroutine(score, listener));

    /// <summary>Closes the window with an answer; nothing unless it waits for one.</summary>
    public void Hide(bool select)
    {
        if (activeMode == Mode.Wait) Run(HideCoroutine(select));
    }

    /// <summary>Bound to both buttons.</summary>
    public void OnButtonClick(SceneObject obj)
    {
        if (activeMode != Mode.Wait) return;
        CommonSE.PlaySE(SEType.s_ok01);
        Hide(obj.Name == KoikoiButton);
    }

    protected override void OnWake()
    {
        base.OnWake();
        Window.Alpha = 0;
        Window.Interactable = false;
        Window.CatchesTaps = false;
    }

    Steps ShowCoroutine(int score, Action<bool> listener)
    {
        OnSelect = listener;
        timerObj.Hide(false);
        Claim(true, false);
        Window.CatchesTaps = true;
        int player = GlobalStates.think.m_playerToMove;
        var rows = ChooseRows(player);
        yield return Wait.Frame;
        FillRows(rows, player);
        ShowPoints(RoundPoints.Of(player), score);
        Window.FadeTo("alpha", 0, 1, FADE_DURATION);
        yield return Wait.Seconds(FADE_DURATION);
        timerObj.ResetTimer(WAIT_TIME, 0);
        timerObj.Show(true);
        timerObj.SetTimeoutListener(() => Hide(true));
        timerObj.StartTimer();
        if (GlobalStates.gameConfig2.dispTebanNotification) CommonSE.PlaySE(SEType.s_teban);
        Claim(true, true);
        Window.Interactable = true;
        activeMode = Mode.Wait;
    }

    /// <summary>Switches to the list that suits the number of yaku, with all its rows hidden.</summary>
    SceneObject ChooseRows(int player)
    {
        var yaku = GlobalStates.think.m_yakuMatch;
        int count = 0;
        for (int i = 0; i < yaku.GetLength(1); i++)
            if (yaku[player, i] > 0) count++;
        int chosen = count < ManyYaku ? 0 : 1;
        yakuTextParents[chosen].ActiveSelf = true;
        yakuTextParents[1 - chosen].ActiveSelf = false;
        foreach (var row in yakuTextParents[chosen].Children) row.ActiveSelf = false;
        return yakuTextParents[chosen];
    }

    static void FillRows(SceneObject rows, int player)
    {
        var yaku = GlobalStates.think.m_yakuMatch;
        var rules = GlobalStates.gameStates.GetRuleSettingKoikoi();
        int next = 0;
        for (int i = 0; i < yaku.GetLength(1) && next < rows.Children.Count; i++)
        {
            int points = yaku[player, i];
            if (points <= 0) continue;
            var row = rows.Children[next++];
            row.ActiveSelf = true;
            if (row.Get<KoikoiSelectYakuObj>() is not { } line) continue;
            line.SetText(string.Format(YAKU_TEXT_BASE, Rule.YAKU_NAMES[i], points));
            rules.GetYakuPoints((Yakus)i, out bool isOverride);
            line.SetIconActive(isOverride);
        }
    }

    void ShowPoints(RoundPoints points, int score)
    {
        over7Icon.ActiveSelf = points.IsOver7;
        koikoiIcon.ActiveSelf = points.IsAfter;
        totalText.Text = string.Format(TOTAL_TEXT_BASE, score, points.Total, score + points.Total);
    }

    Steps HideCoroutine(bool select)
    {
        timerObj.StopTimer();
        timerObj.Hide(true);
        Window.Interactable = false;
        activeMode = Mode.None;
        Claim(true, false);
        Window.FadeTo("alpha", 1, 0, FADE_DURATION);
        yield return Wait.Seconds(FADE_DURATION);
        Window.CatchesTaps = false;
        Claim(false, false);
        OnSelect?.Invoke(select);
    }

    public enum Mode { None = -1, Wait, Max }
}
