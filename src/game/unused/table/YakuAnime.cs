/*
 * Announces a yaku over the table. Show runs ShowCoroutine, which loads the logo, lays out the
 * cards, plays the entrance, deals the cards and sets a timer that calls Hide; a tap, enter or
 * cancel can call Hide sooner. HideCoroutine fades out, then waits for the routine in coStart
 * before it resets the clips and closes. Both share isShow, which lets closing run once per Show
 * and keeps an announcement hidden early from starting its timer.
 */
using System.Numerics;

namespace Zuvanta.Table;

/// <summary>The announcement of one yaku on the earlier table: name, cards and number, without a girl or a sound. A tap ends it.</summary>
public sealed class YakuAnime : FadingView
{
    public const float FADE_DURATION = 0.4f;

    const string PictureFolder = "etc_common";
    const string Enter = "Play", Rest = "Default";
    const float CardStep = 0.05f, CountDelay = 0.2f, ReadingTime = 1.5f;

    /// <summary>By <see cref="Yakus"/>; empty for those without a picture.</summary>
    public static readonly string[] yakuLogoFileNames = [.. Enumerable.Range(0, (int)Yakus.Yakus).Select(static yaku => LogoOf((Yakus)yaku))];

    public required YakuCardGroup yakuCardGroup;

    /// <summary>All show the name.</summary>
    public required Picture[] yakuLogoImages;

    public required SceneObject pointCount;
    public required NumObj pointNumObj;
    public required IReadOnlyList<Sprite> pointNumSprites;
    public required Template yakuCardObjPrefab;
    public required ClipPlayer charaAnimation, yakuAnimation;

    /// <summary>
    /// coStart is the running announcement, which closing waits for; waitCoroutine is the reading
    /// time, which closing stops.
    /// </summary>
    Routine? coStart, waitCoroutine;
    bool isShow;

    public override bool ReadsKeys => activeMode == Mode.Wait;

    protected override bool TakesPointer => activeMode == Mode.Wait;

    public static YakuAnime? GetInstance() => Stage.Find<YakuAnime>();

    public void Show(Yakus yaku, int point, ulong cards, Action listener) => coStart = Run(ShowCoroutine(yaku, point, cards, listener));

    public void Hide() => Run(HideCoroutine());

    public YakuCardObj CreateYakuCard(int cardID) => YakuCardObj.CreateCard(yakuCardObjPrefab, cardID, false, yakuCardGroup.Object);

    public override bool OnMousePull(Vector2 position)
    {
        if (!TakesPointer) return false;
        Hide();
        return true;
    }

    public Steps HideCoroutine()
    {
        // A tap and the timer may both call Hide; the second call ends here.
        if (!isShow) yield break;
        isShow = false;
        waitCoroutine?.Stop();
        yield return Wait.For(FadeOut(FADE_DURATION));
        // The cards are dealt to their end even when nobody sees them any more.
        if (coStart != null) yield return Wait.For(coStart);
        SetCatching(allParent, false);
        charaAnimation.Play(Rest);
        yakuAnimation.Play(Rest);
        Close();
    }

    protected override void OnFrame()
    {
        if (activeMode != Mode.Wait || gameInput == null) return;
        if (gameInput.GetButtonDown(GameInput.BUTTON_ENTER, Object, 0) || gameInput.GetButtonDown(GameInput.BUTTON_CANCEL, Object, 0)) Hide();
    }

    Steps ShowCoroutine(Yakus yaku, int point, ulong cards, Action listener)
    {
        isShow = true;
        onClose = listener;
        Claim(true, false);
        SetCatching(allParent, true);
        // Cards of an earlier announcement would otherwise lie among the new ones.
        yakuCardGroup.Object.DestroyChildren();
        bool hasLogo = yakuLogoFileNames[(int)yaku].Length > 0;
        if (hasLogo) yield return Wait.For(LoadLogoCoroutine(yakuLogoFileNames[(int)yaku]));

        bool hasCount = RuleSettingKoikoi.IsCounting(yaku);
        // The number shown is what CountCards makes of the points under the present rules, not the
        // points themselves.
        if (hasCount) pointNumObj.SetValue(GlobalStates.gameStates.GetRuleSettingKoikoi().CountCards(yaku, point), pointNumSprites);
        // Hidden here and faded in only at the end, so a yaku without a logo or a count never
        // shows the number.
        SetAlpha(pointCount, 0);
        var row = yakuCardGroup.LayOut(cards, CreateYakuCard);

        SetAlpha(allParent, 1);
        yakuAnimation.Play(Enter);
        yield return Wait.For(Tools.PlayClipAnimation(charaAnimation, Enter));
        Claim(true, true);
        // From here on taps and keys can close the view, while the cards are still being dealt.
        activeMode = Mode.Wait;
        // Each card starts 0.05 seconds after the one before it, so the fifth starts after 0.2.
        // ToArray starts the routines now and once.
        var dealt = row.Select((card, i) => Run(card.DispAnimeCoroutine(CardStep * i, 0))).ToArray();
        // Without a logo the cards are all there is to see, so their routines are awaited; with
        // one, a pause of 0.05 seconds per card is enough.
        if (!hasLogo) yield return Wait.Until(() => dealt.All(static routine => routine.IsDone));
        else yield return Wait.Seconds(CardStep * row.Count);
        if (hasLogo && hasCount) Tween.Value(pointCount, "alpha", 0, 1, FADE_DURATION, alpha => SetAlpha(pointCount, alpha), delay: CountDelay);
        // Hide may have come during the deal, and then no reading time is needed.
        if (isShow) waitCoroutine = Run(Tools.DelayMethodCoroutine(ReadingTime, Hide));
    }

    Steps LoadLogoCoroutine(string name)
    {
        var load = LoadAssetAsync<Sprite>($"{PictureFolder}/{name}");
        yield return Wait.For(load);
        foreach (var image in yakuLogoImages) image.Sprite = load.Result;
    }

    static string LogoOf(Yakus yaku)
    {
        // Shima01 gives an empty name, Shima04 gives img_yaku_logo_shima04. ShowCoroutine takes
        // the empty name as having no logo.
        bool isPlainMonth = yaku is >= Yakus.Shima01 and <= Yakus.Shima12 and not (Yakus.Shima04 or Yakus.Shima11 or Yakus.Shima12);
        return isPlainMonth ? "" : "img_yaku_logo_" + yaku.ToString().ToLowerInvariant();
    }
}
