namespace Zuvanta.Table;

/// <summary>Opens a new match: both girls, their names and titles, and a greeting from each, until a flash leads to the table.</summary>
public sealed class GameVS : FadingView
{
    public const float FADE_DURATION = 0.4f, WAIT_DURATION = 0.4f;
    public const string ANIME_SHOW_PARAM = "Show";

    const float StartDelay = 0.2f;

    /// <summary>The greeting animations by seat: each girl comes from her own side.</summary>
    static readonly string[] Entries = ["Normal/Left", "Normal/Right"];

    /// <summary>By seat, as all that follow.</summary>
    public required SceneObject[] charaParents;

    public required Label[] nameTexts, titleTexts;
    public required GameVSSubscription[] subscriptions;
    public required Animator animator;
    public required SceneObject whiteImageObj;

    /// <summary>The match shows only a screen that has been prepared.</summary>
    public bool IsInit { get; private set; }

    public static GameVS? GetInstance() => Stage.Find<GameVS>();

    /// <summary>Covers the table and loads everything that the screen will show.</summary>
    public Steps InitCoroutine()
    {
        IsInit = true;
        Claim(true, false);
        SetCatching(allParent, true);
        SetAlpha(allParent, 1);
        SetAlpha(whiteImageObj, 0);
        foreach (var holder in charaParents) holder.DestroyChildren();
        yield return Wait.Frame;
        // Both girls are on their way before the first is waited for.
        var figures = Enumerable.Range(0, charaParents.Length).Select(LoadFigure).ToArray();
        for (int teban = 0; teban < charaParents.Length; teban++)
        {
            int seat = GameKoikoi2.GetSeat(teban);
            charaParents[seat].ActiveSelf = false;
            nameTexts[seat].Text = GameKoikoi2.GetName(teban);
            titleTexts[seat].Text = GameKoikoi2.GetTitleName(teban);
            titleTexts[seat].Object.ActiveSelf = titleTexts[seat].Text.Length > 0;
            yield return Wait.For(figures[teban]);
            figures[teban].Result?.Place(charaParents[seat]);
            var badges = GlobalStates.networkDataSetting.GetBadgeInfoWithUID(GameKoikoi2.GetUIDWithTeban(teban));
            yield return Wait.For(subscriptions[seat].SetSubscriptionCoroutine(badges));
        }
    }

    /// <summary>Plays the intro and ends when the table can be seen; nothing if it hasn't been prepared.</summary>
    public Steps ShowCoroutine(Action listener)
    {
        if (IsInit) yield return Wait.For(PlayCoroutine(IntroCoroutine(), listener));
    }

    Steps IntroCoroutine()
    {
        activeMode = Mode.Wait;
        yield return Wait.Seconds(StartDelay);
        var jingle = GameJingle.GetInstance();
        if (jingle != null) yield return Patience.Until(() => jingle.IsLoaded);
        var music = jingle?.Run(jingle.PlayCoroutine(GameJingle.JingleType.j_match, 1));
        animator.SetTrigger(ANIME_SHOW_PARAM);
        for (int seat = 0; seat < charaParents.Length; seat++)
        {
            charaParents[seat].ActiveSelf = true;
            PlayFigure(charaParents[seat], Entries[seat]);
        }
        yield return Wait.Seconds(WAIT_DURATION);
        for (int seat = 0; seat < charaParents.Length; seat++)
        {
            if (GameVoice.OfSeat(seat) is not { } voice) continue;
            yield return Patience.Until(() => voice.IsLoaded);
            PlayFigure(charaParents[seat], "Neutral/Smile1");
            yield return Wait.For(voice.PlayCoroutine(GameVoice.VoiceType.Match, 1));
        }
        if (music != null) yield return music;
        yield return Wait.For(HideCoroutine());
    }

    /// <summary>Goes over into the table in a white flash.</summary>
    public Steps HideCoroutine()
    {
        activeMode = Mode.None;
        Claim(true, false);
        CommonSE.PlaySE(SEType.s_gatya03);
        Flash(0, 1);
        yield return Wait.Seconds(FADE_DURATION + WAIT_DURATION);
        SetAlpha(allParent, 0);
        // Nobody sees the girls any more, so they needn't go on moving.
        foreach (var holder in charaParents) holder.ActiveSelf = false;
        Flash(1, 0);
        yield return Wait.Seconds(FADE_DURATION);
    }

    protected override void OnWake()
    {
        base.OnWake();
        SetAlpha(whiteImageObj, 0);
    }

    void Flash(float from, float to) => Fade(whiteImageObj, from, to, FADE_DURATION);
}
