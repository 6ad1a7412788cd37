/*
 * Moves the view in and out and answers its buttons. ShowCoroutine calls WindowStateReset first,
 * then WindowFadeInCoroutine, and ShowButtonCoroutine once all results have been shown. Clicks
 * count only in Mode.Main, and each way out sets Mode.None, so leaving can't be started twice by a
 * button. A raid battle ends by hiding the view; other matches go back a scene or play again.
 */
using System.Numerics;

namespace Zuvanta.Results;

// How the view comes and goes, and its buttons.
public sealed partial class PointView2
{
    /// <summary>
    /// Counted from the start of the last slides: they take 0.5 s, which leaves 0.4 s at rest.
    /// </summary>
    const float SlideRest = 0.9f;

    /// <summary>For each piece the place where it waits and the one where it is seen.</summary>
    static readonly Vector2[] headBGPosition = [new(0, 1395), new(0, 895)];

    /// <inheritdoc cref="headBGPosition"/>
    static readonly Vector2[,] centerWindowBGPosition = { { new(-1900, 0), new(0, 0) }, { new(1900, 0), new(0, 0) } };

    /// <inheritdoc cref="headBGPosition"/>
    static readonly Vector2[,] centerWindowBGFramePosition = { { new(-1900, -150), new(0, -150) }, { new(1900, 150), new(0, 150) } };

    /// <inheritdoc cref="headBGPosition"/>
    static readonly Vector2[,] pointWindowBGFramePosition = { { new(2166, -400), new(266, -400) }, { new(-2166, 400), new(-266, 400) } };

    /// <inheritdoc cref="headBGPosition"/>
    static readonly Vector2[] moveParentPosition = [new(0, -47), new(0, 119)];

    /// <summary>Bound to all buttons of the view, which are told apart by their names.</summary>
    public void OnButtonClick(SceneObject obj)
    {
        // The mode turns to Main only after the last step, so earlier clicks are dropped.
        if (activeMode != Mode.Main) return;
        switch (obj.Name)
        {
            case "main_button_retry":
                CommonSE.PlaySE(SEType.s_ok01);
                PlayAgain();
                break;
            case "main_button_end":
                CommonSE.PlaySE(SEType.s_ok01);
                if (States.IsRaidBattleGame()) Hide();
                else Leave();
                break;
            case "main_button_report":
                CommonSE.PlaySE(SEType.s_ok01);
                ReportView.Show();
                break;
            case "final_button_guardTicket":
                CommonSE.PlaySE(SEType.s_ok01);
                Run(GuardCoroutine());
                break;
            case "button_retry":
                CommonSE.PlaySE(SEType.s_ok01);
                Run(OfferReturnCoroutine());
                break;
            case "final_button_stamp":
                GameStampSelect.Toggle(GameStampSelect.Type.Normal);
                break;
        }
    }

    void PlayAgain()
    {
        var match = GameKoikoi2.GetInstance();
        switch (States.gameMode)
        {
            // The view stays open while the opponent is asked. The mode stays Main, so the end
            // button still works, and the disabled retry button keeps a second request from being
            // sent.
            case GameStates2.GameMode.NetworkFriends:
                retryButton.Interactable = false;
                match?.Run(match.NetworkRematchingCoroutine());
                break;
            case GameStates2.GameMode.NetworkRating:
                Leave();
                break;
            // The match is set up anew before its scene is loaded again.
            default:
                SetMode(Mode.None);
                States.RetryGame();
                match?.ChangeScene("GameKoikoi");
                break;
        }
    }

    void Leave()
    {
        SetMode(Mode.None);
        GameKoikoi2.GetInstance()?.SceneBack();
    }

    /// <summary>
    /// Undoes what an earlier show has left, such as the zero alpha from HideCoroutine. It must
    /// come before the slides, which start from these places.
    /// </summary>
    void WindowStateReset()
    {
        SetAlpha(allParent, 1);
        headBG.Rect.Position = headBGPosition[0];
        // One index serves three arrays and the position tables, so the arrays need equal lengths,
        // of two at most.
        for (int i = 0; i < pointWindowBGs.Length; i++)
        {
            centerWindowBGs[i].Rect.Position = centerWindowBGPosition[i, 0];
            centerWindowBGFrames[i].Rect.Position = centerWindowBGFramePosition[i, 0];
            pointWindowBGs[i].Rect.Position = pointWindowBGFramePosition[i, 0];
        }
        SetAlpha(roundArea, 0);
        foreach (var piece in (SceneObject[])[.. winLabels, winLogo, loseLogo, drawLogo, coinsArea, coinsAreaEvent, itemTable, skipHint, buttonParent, buttonParentFriend])
            piece.ActiveSelf = false;
        moveParent.Rect.Position = moveParentPosition[0];
    }

    /// <summary>
    /// The slides overlap: the head starts at 0 s, the middle at 0.25 s and the plates at 0.5 s,
    /// and the steps end at 1.4 s. The figures must have been loaded by then, as ShowCoroutine
    /// does.
    /// </summary>
    Steps WindowFadeInCoroutine()
    {
        if (ScreenBG.GetInstance() is { } stage) stage.Run(stage.SetBlurCororutine(true, FADE_DURATION));
        Slide(headBG, headBGPosition[0], headBGPosition[1]);
        yield return Wait.Seconds(ANIME_INTERVAL);
        for (int i = 0; i < centerWindowBGs.Length; i++)
        {
            Slide(centerWindowBGs[i], centerWindowBGPosition[i, 0], centerWindowBGPosition[i, 1]);
            Slide(centerWindowBGFrames[i], centerWindowBGFramePosition[i, 0], centerWindowBGFramePosition[i, 1]);
            charaParents[i].ActiveSelf = true;
            PlayFigure(charaParents[i], i == 0 ? "Normal/Left" : "Normal/Right");
        }
        yield return Wait.Seconds(ANIME_INTERVAL);
        for (int i = 0; i < pointWindowBGs.Length; i++) Slide(pointWindowBGs[i], pointWindowBGFramePosition[i, 0], pointWindowBGFramePosition[i, 1]);
        yield return Wait.Seconds(SlideRest);
    }

    /// <param name="isWin">The own player has won.</param>
    Steps ShowButtonCoroutine(bool isWin)
    {
        // Both offers run beside the buttons' fade, which doesn't wait for them.
        Run(OfferGuardCoroutine());
        Run(EventCoroutine(isWin));
        // Chooses the set of buttons, and with it the cancel button for the back key, so the two
        // must agree.
        bool isRewarded = States.gameMode is GameStates2.GameMode.NetworkRating or GameStates2.GameMode.RaidBattle or GameStates2.GameMode.StoryBattle;
        var buttons = isRewarded ? buttonParent : buttonParentFriend;
        retryButton.Interactable = true;
        foreach (var report in reportButtons) report.ActiveSelf = States.IsNetworkGame();
        BackKeyManager.Regist(isRewarded ? cancelButton : cancelButtonFriend, BackKeyManager.DELAY);
        buttons.ActiveSelf = true;
        buttons.GetOrAdd<Group>().FadeTo(AlphaName, 0, 1, POINT_IN_DURATION);
        // ShowCoroutine makes the view interactable only after this wait, so half-faded buttons
        // take no clicks.
        yield return Wait.Seconds(POINT_IN_DURATION);
    }

    /// <summary>
    /// Input is shut off first, and Close comes last, when the view is out of sight and IsShow is
    /// false.
    /// </summary>
    Steps HideCoroutine()
    {
        SetMode(Mode.None);
        Claim(true, false);
        allParent.GetOrAdd<Group>().Interactable = false;
        if (States.IsRaidBattleGame())
        {
            allParent.GetOrAdd<Group>().FadeTo(AlphaName, 1, 0, FADE_DURATION);
            yield return Wait.Seconds(FADE_DURATION);
        }
        else yield return Wait.For(CoverScreen());
        // Only the raid path has faded the view, so the alpha is set here for both. Without the
        // next step the unseen view would go on catching taps.
        SetAlpha(allParent, 0);
        allParent.GetOrAdd<Group>().CatchesTaps = false;
        IsShow = false;
        Close();
    }

    /// <summary>
    /// Only starts the movement; callers wait themselves, so several pieces can slide at once.
    /// </summary>
    static void Slide(SceneObject piece, Vector2 from, Vector2 to) =>
        Tween.Value(piece, PositionName, from, to, ANIME_DURATION, place => piece.Rect.Position = place, Ease.Named(POSITION_EASETYPE));
}
