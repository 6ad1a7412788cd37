/*
 * Moves the view in and out, and aside for a look at the table. A show first puts the panels in
 * their hidden places; once the contents are written, header, table, pieces and countdown panel
 * follow one another, and hiding takes the panels back in reverse. Slides run by themselves, so
 * the waits between them set the pace.
 */
using System.Numerics;

namespace Zuvanta.Results;

// How the view comes and goes.
public sealed partial class ResultView2
{
    /// <summary>Triggers that let a piece make more of its moment than a fade, and let the ground go.</summary>
    public const string SHOW_ANIME_KEY = "Show", HIDE_ANIME_KEY = "Hide";

    /// <summary>
    /// Seconds for each half of the fade, so a switch takes about 0.6 in all.
    /// </summary>
    const float TableFade = 0.3f;

    SceneObject[] Grounds => [windowWin, windowLose, windowDraw];

    /// <summary>
    /// Runs before ShowOutcome, which then switches on the one ground that fits.
    /// </summary>
    void WindowStateReset()
    {
        SetAlpha(allParent, 1);
        headBG.Rect.Position = headBGPosition[0];
        mainWindowBG.Rect.Position = mainWindowBGPosition[0];
        resultNextBG.Rect.Position = resultNextBGPosition[0];
        stampButtonParent.ActiveSelf = false;
        foreach (var ground in Grounds) ground.ActiveSelf = false;
    }

    Steps WindowFadeInCoroutine(List<SceneObject> appearing)
    {
        stampButtonParent.ActiveSelf = true;
        charaParent.ActiveSelf = true;
        PlayFigure(charaParent, "Normal/Right");
        yield return Wait.Seconds(ANIME_INTERVAL);
        // The slide takes 0.5 seconds but the next starts after 0.25, so the two overlap.
        Slide(headBG, headBGPosition[0], headBGPosition[1]);
        yield return Wait.Seconds(ANIME_INTERVAL);
        Slide(mainWindowBG, mainWindowBGPosition[0], mainWindowBGPosition[1]);
        yield return Wait.Seconds(ANIME_DURATION);
        foreach (var piece in appearing)
        {
            piece.GetOrAdd<Group>().FadeTo("alpha", 0, 1, POINT_IN_DURATION);
            piece.Get<Animator>()?.SetTrigger(SHOW_ANIME_KEY);
            CommonSE.PlaySE(SEType.s_yaku);
            // As long as a piece's fade, so each is fully visible when the next begins; five
            // pieces take 2.5 seconds.
            yield return Wait.Seconds(POINT_IN_INTERVAL);
        }
        // Not waited for: the points count up while the rest goes on.
        if (competitionWinnerNameArea.Object.ActiveSelf) competitionWinnerNameArea.Run(competitionWinnerNameArea.PointPlusAnimeCoroutine());
        if (!isFlow && winTeban >= 0)
        {
            PlayFigure(charaParent, "Neutral/Smile1");
            AddToFigure(charaParent, "Glad", loop: false);
            GameVoice.OfSeat(GameKoikoi2.GetSeat(winTeban))?.Play(GameVoice.VoiceType.Win_Result, 1);
        }
        Slide(resultNextBG, resultNextBGPosition[0], resultNextBGPosition[1]);
        // Lets the panel arrive before ShowCoroutine starts the countdown.
        yield return Wait.Seconds(ANIME_DURATION);
    }

    Steps HideCoroutine()
    {
        // From here a tap can no longer start the return from the table.
        SetMode(Mode.None);
        onPreClose?.Invoke();
        yield return Wait.Frame;
        yield return Wait.Seconds(ANIME_INTERVAL);
        Slide(resultNextBG, resultNextBGPosition[1], resultNextBGPosition[0]);
        yield return Wait.Seconds(ANIME_INTERVAL);
        Slide(mainWindowBG, mainWindowBGPosition[1], mainWindowBGPosition[0]);
        yield return Wait.Seconds(ANIME_INTERVAL);
        Slide(headBG, headBGPosition[1], headBGPosition[0]);
        yield return Wait.Seconds(ANIME_INTERVAL);
        foreach (var ground in Grounds) ground.Get<Animator>()?.SetTrigger(HIDE_ANIME_KEY);
        // Without an exit motion there is nothing to wait for, and the view goes at once.
        if (PlayFigure(charaParent, "Normal/SlideIn_end") is { } exit) yield return Wait.Until(() => exit.IsCompleted || exit.IsEnded);
        GameStampSelect.GetInstance()?.Hide();

        SetAlpha(allParent, 0);
        SetCatching(allParent, false);
        charaParent.DestroyChildren();
        foreach (var ground in Grounds) ground.ActiveSelf = false;
        // Cleared only at the end, so IsShow still holds during the whole way out.
        IsShow = false;
        Close();
    }

    /// <summary>Takes the view out of the way so that the table can be seen; a tap brings it back.</summary>
    public Steps StartCheckGameCoroutine()
    {
        Claim(true, false);
        yield return Wait.For(SwitchCoroutine(false));
        // Set only after the fade, so a tap during it doesn't start the way back.
        SetMode(Mode.CheckGame);
        Claim(true, true);
    }

    public Steps EndCheckGameCoroutine()
    {
        // Leaving CheckGame first keeps a second tap from starting another return.
        SetMode(Mode.None);
        Claim(true, false);
        yield return Wait.For(SwitchCoroutine(true));
        SetMode(Mode.Main);
        Claim(true, true);
    }

    /// <summary>Shows or hides the whole view behind the fade.</summary>
    Steps SwitchCoroutine(bool isShown)
    {
        var fade = Fade3.GetInstance();
        fade?.StartFadeOut(TableFade, true);
        // The view changes only once the fade has finished covering it; without a fade it changes
        // at once.
        if (fade != null) yield return Wait.Until(() => !fade.isFadeActive);
        SetAlpha(allParent, isShown ? 1 : 0);
        SetCatching(allParent, isShown);
        fade?.StartFadeIn(TableFade, true);
        if (fade != null) yield return Wait.Until(() => !fade.isFadeActive);
    }

    /// <summary>
    /// Starts at the given place, not at the panel's present one, and returns without waiting.
    /// </summary>
    static void Slide(SceneObject panel, Vector2 from, Vector2 to) =>
        Tween.Value(panel, "position", from, to, ANIME_DURATION, position => panel.Rect.Position = position, Ease.Named(POSITION_EASETYPE));
}
