using System.Numerics;

namespace Zuvanta.Results;

/// <summary>Closes a round: who won it with which yaku for how many points. A countdown leads on to the next one.</summary>
public sealed partial class ResultView2 : StagedView
{
    public const float ANIME_DURATION = 0.5f, ANIME_INTERVAL = 0.25f, POINT_IN_DURATION = 0.5f, POINT_IN_INTERVAL = 0.5f;

    /// <summary>Seconds until the next round.</summary>
    public const float WAIT_TIME = 3;

    public const string POSITION_EASETYPE = "easeOutQuad";

    // The letters are marks of the header's writing.
    public const string HEAD_WIN_TEXT_BASE = "{0}r w", HEAD_LOSE_TEXT_BASE = "{0}r l", HEAD_DRAW_TEXT_BASE = "{0}r d";
    public const string TOTALPOINT_TEXT_BASE = "{0}<size=42>文</size>";

    const string StampButton = "result_button_stamp_inner";

    /// <summary>What the countdown leads to: another round, or the end of the match.</summary>
    public static readonly string[] nextMessages = ["次のバトルまであと", "最終結果まであと"];

    /// <summary>Where each panel is while it is hidden, and where it is shown.</summary>
    public static readonly Vector2[] headBGPosition = [new(0, 1395), new(0, 895)];

    /// <inheritdoc cref="headBGPosition"/>
    public static readonly Vector2[] mainWindowBGPosition = [new(-1360, -259), new(-60, -259)];

    /// <inheritdoc cref="headBGPosition"/>
    public static readonly Vector2[] resultNextBGPosition = [new(0, -1451), new(0, -951)];

    public required SceneObject allParent;

    /// <summary>Holds the girl of the winner.</summary>
    public required SceneObject charaParent;

    public required SceneObject headBG, mainWindowBG, resultNextBG;
    public required Label headWinText, headLoseText, headDrawText;
    public required SceneObject windowWin, windowLose, windowDraw;
    public required SceneObject labelWin, labelLose, labelWinSpecial, labelLoseSpecial, labelDraw;

    /// <summary>Its children are the rows, each with a <see cref="ResultYakuTableObj"/>.</summary>
    public required SceneObject yakuGroup;

    /// <summary>The seals of the two doublings, for a round that the own player has won and for one she has lost.</summary>
    public required SceneObject[] Over7Images, AfterImages;

    public required SceneObject yakuNone;
    public required SceneObject totalPointObj;
    public required Label totalPointText;

    /// <summary>The winner's name, for a round that the own player has won and for one she has lost.</summary>
    public required SceneObject[] nameSpaceObjs;

    /// <inheritdoc cref="nameSpaceObjs"/>
    public required Label[] nameTexts;

    public required ResultViewCompetitionWinnerNameArea competitionWinnerNameArea;
    public required TimerObj2 timerObj;
    public required Label nextMessageText;
    public required SceneObject stampButtonParent;

    /// <summary>The stamps of each seat while the view is open.</summary>
    public required GameStampObj[] gameStamps;

    int winTeban = -1;
    bool isFlow;
    Routine? coShow, coHide;

    /// <summary>Called when the view begins to close.</summary>
    public Action? onPreClose { get; private set; }

    /// <summary>From the start of a show until the view has gone.</summary>
    public bool IsShow { get; private set; }

    public Mode activeMode { get; private set; } = Mode.None;

    public static ResultView2? GetInstance() => Stage.Find<ResultView2>();

    /// <param name="isTeyaku">The round ended by a dealt hand.</param>
    /// <param name="isFlow">The round was drawn.</param>
    public void Show(bool isTeyaku, CScoreDetails scoreDetails, bool isFlow, Action preCloseListener, Action closeListener) =>
        coShow = Run(ShowCoroutine(isTeyaku, scoreDetails, isFlow, preCloseListener, closeListener));

    /// <summary>Closes the view; nothing while it is closed or closing.</summary>
    public void Hide()
    {
        if (!IsShow || coHide is { IsDone: false }) return;
        coShow?.Stop();
        coHide = Run(HideCoroutine());
    }

    public void SetMode(Mode mode) => activeMode = mode;

    /// <summary>Bound to the button beside the countdown, which nobody has to wait for.</summary>
    public void OnNext()
    {
        if (timerObj.IsTimerActive) Hide();
    }

    /// <summary>Bound to the stamp button.</summary>
    public void OnButtonClick(SceneObject obj)
    {
        if (obj.Name == StampButton) GameStampSelect.Toggle(GameStampSelect.Type.Result);
    }

    public override bool OnMousePull(Vector2 position)
    {
        if (activeMode == Mode.CheckGame) Run(EndCheckGameCoroutine());
        return true;
    }

    protected override void OnWake()
    {
        base.OnWake();
        Vanish(allParent);
    }

    Steps ShowCoroutine(bool isTeyaku, CScoreDetails scoreDetails, bool isFlow, Action preCloseListener, Action closeListener)
    {
        IsShow = true;
        timerObj.SetTimeoutListener(Hide);
        timerObj.ResetTimer(WAIT_TIME, 0);
        onPreClose = preCloseListener;
        onClose = closeListener;
        WindowStateReset();
        Claim(true, false);
        foreach (var row in yakuGroup.Children) row.ActiveSelf = false;
        charaParent.DestroyChildren();
        yield return Wait.Frame;

        winTeban = scoreDetails.Winner;
        this.isFlow = isFlow;
        ShowOutcome(isTeyaku);
        ShowCompetition();
        var appearing = FillTable(isTeyaku, out var missions);
        var sender = Run(SendMissionsCoroutine(missions));
        yield return Wait.For(LoadFigureCoroutine(isFlow || winTeban < 0 ? GlobalStates.GetPlayerTeban() : winTeban, charaParent));

        charaParent.ActiveSelf = false;
        nextMessageText.Text = nextMessages[GlobalStates.think.m_bw.GetGameState() == GameState.GameOver ? 1 : 0];
        SetCatching(allParent, true);
        Claim(true, true);
        yield return Wait.For(WindowFadeInCoroutine(appearing));
        timerObj.StartTimer();
        yield return sender;
        SetMode(Mode.Main);
    }

    static Steps SendMissionsCoroutine(List<(Deed Deed, int Value)> missions)
    {
        if (GameKoikoi2.GetInstance() is not { } match) yield break;
        foreach (var (deed, value) in missions) yield return Wait.For(match.SendMissionCoroutine(deed, value));
    }

    public enum Mode
    {
        None = -1,
        Main,

        /// <summary>The view is out of the way so that the table can be seen.</summary>
        CheckGame,

        Max,
    }
}
