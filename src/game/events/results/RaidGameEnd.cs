using System.Numerics;
using HitPoints = Zuvanta.Online.NetworkGame.RaidBattleEndData.HitPoints;

namespace Zuvanta.Events;

/// <summary>
/// The end of a match for a great one: what her calming has come from, line by line, and then how it works. A tap shortens what would take long.
/// Its button leads away from the table.
/// </summary>
public abstract class RaidGameEnd(RaidGameEnd.Pieces pieces) : StagedView
{
    const float ANIME_DURATION = 0.5f, FadeSeconds = 0.2f;
    const string POSITION_EASETYPE = "easeOutQuad";

    /// <summary>One of several is calmed in a part of this time, but not faster than in the other.</summary>
    const float AllSeconds = 2.5f, LeastSeconds = 0.2f;

    /// <summary>Heard when the rain thins, when she is calm, and when the next one comes.</summary>
    static readonly string[] SE_FILENAMES = ["SE/39990048", "SE/39990049", "SE/39990051"];

    const int CalmedForGood = 39980014;

    /// <summary>Where the lines come from, and where the great one does.</summary>
    static readonly Vector2 windowAway = new(0, 500), charaAway = new(0, -500);

    readonly SoundClip?[] seAudioClips = new SoundClip?[SE_FILENAMES.Length];
    bool isSkip;
    Routine? coShow;

    public bool IsShow { get; private set; }

    public Mode activeMode { get; private set; } = Mode.None;

    /// <summary>After the last one who was calmed another one comes.</summary>
    protected virtual bool HasNextOne => true;

    /// <summary>Calls of koi-koi in the whole match.</summary>
    protected static int Calls => GlobalStates.gameStates.koikoiTotalCount[GlobalStates.GetPlayerTeban()];

    /// <param name="great">What the server says of all great ones who were reached, in order; empty if it has said nothing.</param>
    /// <param name="closeListener">Called when the view has been closed otherwise than by its button.</param>
    public void Show(bool isWin, bool isGiveUp, IReadOnlyList<HitPoints> great, Action closeListener)
    {
        onClose = closeListener;
        coShow = Run(ShowCoroutine(isWin, isGiveUp, great));
    }

    /// <summary>Closes the view behind the cover of the screen; nothing while it is closed.</summary>
    public void Hide()
    {
        if (IsShow) Run(HideCoroutine());
    }

    /// <summary>Bound to the way back.</summary>
    public void OnButtonClick(SceneObject sender)
    {
        if (activeMode != Mode.Main) return;
        CommonSE.PlaySE(SEType.s_ok01);
        activeMode = Mode.None;
        GameKoikoi2.GetInstance()?.SceneBack();
    }

    public override bool OnMousePush(Vector2 position)
    {
        if (activeMode != Mode.Attack) return true;
        pieces.damageBar.SetStop();
        return isSkip = true;
    }

    protected override void OnWake()
    {
        base.OnWake();
        Vanish(pieces.allParent);
    }

    /// <summary>The lines in the order in which each kind of raid fills them.</summary>
    protected RaidEventGameAttackValueObj[] attackValueObjs => pieces.attackValueObjs;

    protected abstract int CalcDamage(bool isWin, bool isGiveUp);

    /// <summary>Fills the lines that lead to the damage.</summary>
    protected abstract void FillRows(bool isWin, int score, int damage);

    protected static string Write(int number) => number.ToString("N0");

    Steps ShowCoroutine(bool isWin, bool isGiveUp, IReadOnlyList<HitPoints> great)
    {
        IsShow = true;
        Reset();
        SetAlpha(pieces.allParent, 1);
        pieces.allParent.GetOrAdd<Group>().CatchesTaps = true;
        Claim(true, false);
        var loads = SE_FILENAMES.Select(LoadAssetAsync<SoundClip>).ToArray();
        foreach (var (i, load) in loads.Index())
        {
            yield return Wait.For(load);
            seAudioClips[i] = load.Result;
        }

        int damage = CalcDamage(isWin, isGiveUp);
        FillRows(isWin, GameKoikoi2.GetScore(isGiveUp), damage);
        // As it was before, so that all that was done can be seen.
        if (great.Count > 0) pieces.damageBar.SetValue(great[0].remain_hp + damage - great.Skip(1).Sum(static next => next.max_hp - next.remain_hp), great[0].max_hp, true);
        yield return Wait.Frame;
        Slide(pieces.mainWindow, windowAway);
        Slide(pieces.charaParent, charaAway);
        yield return Wait.Seconds(ANIME_DURATION);
        Claim(true, true);
        if (great.Count > 0)
        {
            yield return Wait.Seconds(1);
            if (great.Count > 1) yield return Wait.For(CalmCoroutine(great));
            if (great.Count == 1 || HasNextOne) yield return Wait.For(EaseCoroutine(great[^1]));
        }
        yield return Wait.Frame;
        activeMode = Mode.Main;
        pieces.back.GetOrAdd<Group>().FadeTo("alpha", 0, 1, FadeSeconds);
        pieces.allParent.GetOrAdd<Group>().Interactable = true;
    }

    Steps HideCoroutine()
    {
        coShow?.Stop();
        activeMode = Mode.None;
        Claim(true, false);
        pieces.allParent.GetOrAdd<Group>().Interactable = false;
        yield return Wait.For(CoverScreen());
        Vanish(pieces.allParent);
        IsShow = false;
        Close();
    }

    /// <summary>One after the other is calm, and then the next one comes, if there is one.</summary>
    Steps CalmCoroutine(IReadOnlyList<HitPoints> great)
    {
        int calmed = great.Count - 1;
        float speed = 1 / Math.Max(AllSeconds / calmed, LeastSeconds);
        isSkip = false;
        activeMode = Mode.Attack;
        int shown = HasNextOne ? calmed : great.Count;
        for (int i = 0; i < shown && !isSkip; i++)
        {
            if (i > 0) pieces.damageBar.SetValue(great[i].max_hp, great[i].max_hp, true);
            yield return Wait.For(pieces.damageBar.MoveValueCoroutine(great[i].remain_hp, speed, true, true));
        }
        if (isSkip)
        {
            yield return Wait.Frame;
            pieces.damageBar.SetValue(great[shown - 1].remain_hp, great[shown - 1].max_hp, true);
        }
        Run(CountCoroutine(calmed));
        yield return Wait.Seconds(1);
        pieces.effectHealingLv2.ActiveSelf = true;
        PlaySE(1);
        SetCharaAnime("Idle/Smile3");
        yield return Wait.Seconds(3);
        pieces.gameEndLogo.ActiveSelf = true;
        AudioJingle.Instance?.play(CalmedForGood);
        yield return Wait.Seconds(2);
        if (!HasNextOne)
        {
            yield return Wait.Seconds(1);
            yield break;
        }
        pieces.gameEndLogo.GetOrAdd<Group>().FadeTo("alpha", 1, 0, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds + 1);

        pieces.effectHealingLv2.ActiveSelf = false;
        pieces.effectDark.ActiveSelf = true;
        pieces.damageBar.SetValue(0, great[^1].max_hp, true);
        PlaySE(2);
        SetCharaAnime("Idle/Sad");
        var filling = pieces.damageBar.Run(pieces.damageBar.MoveValueCoroutine(great[^1].max_hp, 1, false, false));
        yield return Wait.Seconds(3);
        yield return filling;
        pieces.effectDark.ActiveSelf = false;
    }

    /// <summary>The rain thins for the one who is still there.</summary>
    Steps EaseCoroutine(HitPoints last)
    {
        if (last.remain_hp == pieces.damageBar.NowValue) yield break;
        isSkip = false;
        yield return Wait.For(pieces.damageBar.MoveValueCoroutine(last.remain_hp, RaidEventGameDamageBar.DEFAULT_VPS, true, true));
        if (isSkip) pieces.damageBar.SetValue(last.remain_hp, last.max_hp, true);
        pieces.effectHealingLv1.ActiveSelf = true;
        PlaySE(0);
        yield return Wait.Seconds(1);
    }

    Steps CountCoroutine(int calmed)
    {
        pieces.attackCountText.Text = $"{calmed}<size=45%>人</size>";
        var group = pieces.attackCount.GetOrAdd<Group>();
        group.FadeTo("alpha", 0, 1, FadeSeconds);
        yield return Wait.Seconds(1.2f);
        if (HasNextOne) group.FadeTo("alpha", 1, 0, FadeSeconds);
    }

    void Reset()
    {
        SetAlpha(pieces.mainWindow, 0);
        SetAlpha(pieces.charaParent, 0);
        SetAlpha(pieces.attackCount, 0);
        SetAlpha(pieces.gameEndLogo, 1);
        SetAlpha(pieces.back, 0);
        foreach (var effect in (SceneObject[])[pieces.effectDark, pieces.effectHealingLv1, pieces.effectHealingLv2, pieces.gameEndLogo]) effect.ActiveSelf = false;
        SetCharaAnime("Idle/Sad");
    }

    void SetCharaAnime(string name) => pieces.charaParent.GetInChildren<FigureView>()?.Player?.SetAnimation(0, name, loop: true);

    void PlaySE(int index) => CommonSE.GetInstance()?.PlayClipOneShot(seAudioClips[index]);

    /// <summary>Brings a part of the view from somewhere else to its place.</summary>
    static void Slide(SceneObject part, Vector2 away)
    {
        var place = part.Rect.Position;
        Tween.Value(part, "slide", place + away, place, ANIME_DURATION, position => part.Rect.Position = position, Ease.Named(POSITION_EASETYPE));
        part.GetOrAdd<Group>().FadeTo("alpha", 0, 1, ANIME_DURATION);
    }

    public enum Mode { None = -1, Attack, Main, Max }

    /// <summary>What the template has put together.</summary>
    /// <param name="charaParent">Holds the great one.</param>
    /// <param name="attackCount">How many were calmed.</param>
    /// <param name="effectDark">The sky when the next one comes.</param>
    /// <param name="effectHealingLv1">Light that falls when she weeps less.</param>
    /// <param name="effectHealingLv2">The same when she is calm.</param>
    public sealed record Pieces(
        SceneObject allParent, SceneObject mainWindow, SceneObject charaParent, RaidEventGameAttackValueObj[] attackValueObjs, RaidEventGameDamageBar damageBar,
        SceneObject attackCount, Label attackCountText, SceneObject effectDark, SceneObject effectHealingLv1, SceneObject effectHealingLv2,
        SceneObject gameEndLogo, SceneObject back);
}
