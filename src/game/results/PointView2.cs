using System.Numerics;

namespace Zuvanta.Results;

/// <summary>Closes a match: the points round by round, the winner, what was earned, and the ways on.</summary>
public sealed partial class PointView2 : StagedView
{
    public const float FADE_DURATION = 0.4f, WAIT_DURATION = 0.4f, WAIT_LONG_DURATION = 1, ANIME_DURATION = 0.5f, ANIME_INTERVAL = 0.25f;
    public const float POINT_IN_DURATION = 0.5f, POINT_IN_INTERVAL = 0.5f, COINS_DURATION = 1.5f;
    public const string POSITION_EASETYPE = "easeOutQuad";

    /// <summary>Whoever has just won this much may like the game well enough to review it.</summary>
    const int ReviewPoints = 40;

    public required SceneObject allParent;

    /// <summary>Holders of the girls by seat.</summary>
    public required SceneObject[] charaParents;

    public required SceneObject headBG;

    /// <summary>Grounds, frames and plates of both sides, which slide in from the screen's edges.</summary>
    public required SceneObject[] centerWindowBGs, centerWindowBGFrames, pointWindowBGs;

    /// <summary>Passes by once for each round.</summary>
    public required SceneObject roundArea;

    /// <summary>By round; only the present one is seen.</summary>
    public required SceneObject[] roundNumPanels;

    /// <summary>The rounds of each seat, on the frames.</summary>
    public required RoundTally[] roundTallies;

    /// <summary>By seat, as names and labels are.</summary>
    public required ValueText[] pointValues;

    public required Label[] nameTexts;
    public required SceneObject[] winLabels;
    public required SceneObject winLogo, loseLogo, drawLogo;

    /// <summary>The balances without and with event points.</summary>
    public required SceneObject coinsArea, coinsAreaEvent;

    /// <summary>The way to the next rank.</summary>
    public required PointViewScoreBar pointViewScoreBar;

    /// <summary>Makes room for the items.</summary>
    public required SceneObject moveParent;

    public required SceneObject itemTable;
    public required SceneObject[] itemParents;

    /// <summary>Tells that a tap shortens what is shown, as long as one does.</summary>
    public required SceneObject skipHint;

    /// <summary>The ways on after matches that count for something, and after all others.</summary>
    public required SceneObject buttonParent, buttonParentFriend;

    public required Button retryButton, cancelButton, cancelButtonFriend;
    public required Label endButtonText;

    /// <summary>One for each kind of ways on, seen after online matches only.</summary>
    public required SceneObject[] reportButtons;

    /// <summary>The stamps of each seat while the view is open.</summary>
    public required GameStampObj[] gameStamps;

    bool isGiveUp, isNetworkDisconnect;
    int giveUpPlayer = -1;

    /// <summary>From the start of a show until the view has gone.</summary>
    public bool IsShow { get; set; }

    /// <summary>A tap has asked for the rest without waits.</summary>
    public bool IsSkip { get; set; }

    public Mode activeMode { get; private set; } = Mode.None;

    static GameStates2 States => GlobalStates.gameStates;

    public static PointView2? GetInstance() => Stage.Find<PointView2>();

    /// <summary>The player with the higher total of the finished match; −1 if they are equal.</summary>
    public static int GetWinPlayerGameEnd()
    {
        var bw = GlobalStates.think.m_bw;
        int last = bw.GetCurrentRound() - 1;
        return Math.Sign(bw.GetScore(last, 0) - bw.GetScore(last, 1)) switch { 1 => 0, -1 => 1, _ => -1 };
    }

    public void SetMode(Mode mode) => activeMode = mode;

    public void Show(Action closeListener) => Show(false, -1, false, closeListener);

    /// <param name="giveUpPlayer">Turn index of the player who has left the match; −1 if nobody lost it by that.</param>
    public void Show(bool isGiveUp, int giveUpPlayer, bool isNetworkDisconnect, Action closeListener) =>
        Run(ShowCoroutine(isGiveUp, giveUpPlayer, isNetworkDisconnect, closeListener));

    /// <summary>Closes the view; nothing while it is closed.</summary>
    public void Hide()
    {
        if (IsShow) Run(HideCoroutine());
    }

    /// <summary>The opponent doesn't want another match.</summary>
    public void OnNetworkRematchingCancel() => retryButton.Interactable = false;

    /// <summary>A tap cuts the present step short, and from the result on all that follow.</summary>
    public override bool OnMousePush(Vector2 position)
    {
        IsSkip = true;
        if (activeMode == Mode.RoundPoint) SetRoundPointSkip();
        if (activeMode == Mode.AddScore) pointViewScoreBar.SetSkip();
        if (activeMode == Mode.Addcoins) SkipCoins();
        return true;
    }

    protected override void OnWake()
    {
        base.OnWake();
        Vanish(allParent);
    }

    Steps ShowCoroutine(bool isGiveUp, int giveUpPlayer, bool isNetworkDisconnect, Action closeListener)
    {
        IsShow = true;
        this.isGiveUp = isGiveUp;
        this.giveUpPlayer = giveUpPlayer;
        this.isNetworkDisconnect = isNetworkDisconnect;
        onClose = closeListener;
        earnings = MatchEarnings.OfMatch();
        Result = GameKoikoi2.GetInstance()?.networkResultData;
        WindowStateReset();
        SetCatching(allParent, true);
        allParent.GetOrAdd<Group>().Interactable = false;
        Claim(true, false);
        foreach (var holder in charaParents) holder.DestroyChildren();
        yield return Wait.Frame;

        int winner = !isGiveUp ? GetWinPlayerGameEnd() : giveUpPlayer >= 0 ? 1 - giveUpPlayer : -1;
        bool isWin = winner == GlobalStates.GetPlayerTeban();
        if (States.IsRaidBattleGame()) endButtonText.Text = "次へ";
        for (int teban = 0; teban < charaParents.Length; teban++)
        {
            int seat = GameKoikoi2.GetSeat(teban);
            charaParents[seat].ActiveSelf = false;
            nameTexts[seat].Text = GameKoikoi2.GetName(teban);
            var rules = States.GetRuleSettingKoikoi();
            pointValues[seat].SetValue(rules.IsCompetition ? rules.startMon[teban] : 0);
            roundTallies[seat].Show(seat, 0);
            yield return Wait.For(LoadFigureCoroutine(teban, charaParents[seat]));
        }
        yield return Wait.For(WindowFadeInCoroutine());
        Claim(true, true);
        skipHint.ActiveSelf = true;

        if (!isGiveUp) yield return Wait.For(StepCoroutine(Mode.RoundPoint, RoundPointCoroutine()));
        else if (giveUpPlayer >= 0) yield return Wait.For(StepCoroutine(Mode.GiveUp, GiveUpCoroutine()));
        IsSkip = false;
        yield return Wait.For(StepCoroutine(Mode.Result, ResultCoroutine(winner, isWin)));
        if (States.gameMode == GameStates2.GameMode.NetworkRating && !States.GetRuleSettingKoikoi().IsCompetition)
            yield return Wait.For(StepCoroutine(Mode.AddScore, AddScoreCoroutine()));
        if (States.gameMode is GameStates2.GameMode.NetworkRating or GameStates2.GameMode.RaidBattle)
        {
            yield return Wait.For(StepCoroutine(Mode.Addcoins, AddCoinsCoroutine()));
            yield return Wait.For(StepCoroutine(Mode.AddItems, ItemCoroutine()));
        }
        if (States.gameMode == GameStates2.GameMode.NetworkRating && States.GetRuleSettingKoikoi().IsCompetition)
            yield return Wait.For(StepCoroutine(Mode.CompetitionAddWin, CompetitionAddWinCoroutine(winner, isWin)));
        bool isRated = GameKoikoi2.IsEvent() || States.gameMode == GameStates2.GameMode.NetworkRating;
        if (isRated && GameKoikoi2.GetScore(isGiveUp) >= ReviewPoints) AppReview.request();
        if (States.gameMode == GameStates2.GameMode.NetworkRating) Congratulate(isWin);
        SetMode(Mode.Main);
        skipHint.ActiveSelf = false;
        yield return Wait.For(ShowButtonCoroutine(isWin));
        allParent.GetOrAdd<Group>().Interactable = true;
    }

    Steps StepCoroutine(Mode mode, Steps step)
    {
        SetMode(mode);
        yield return Wait.For(step);
    }

    public enum Mode { None = -1, GiveUp, RoundPoint, Result, AddScore, Addcoins, AddItems, CompetitionAddWin, Main, Max }
}
