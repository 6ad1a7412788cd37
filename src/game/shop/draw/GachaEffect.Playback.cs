namespace Zuvanta.Shop;

// The show itself, from the great bell to the buttons below the prizes.
public partial class GachaEffect
{
    const int DrawJingle = 39980001, OmenJingle = 39980015;
    const string ResultMusic = "39970005";

    /// <summary>Seconds from the first note to the omen: it sounds where the music opens.</summary>
    const float OmenOfOne = 4.25f, OmenOfMany = 4.717f;

    /// <summary>The bells hang, and everybody sees which have ears.</summary>
    const float HangingSeconds = 1.5f;

    /// <summary>Duplicates whose smoke has been heard: they all change at once.</summary>
    int soundPlayCnt;

    Steps Play()
    {
        SceneObject bell = go(gid.Gatya_zin), bells = go(gid.Gatya_ren);
        Client.StopMusic();
        AudioJingle.Instance.play(DrawJingle);
        if (zinType == 2) Run(PlayOmen());
        yield return building!;

        bell.ActiveSelf = true;
        var ringing = bell.Get<Animator>()!;
        ringing.Play(ren switch { 1 => "Gatya", 3 => "Gatya_3", _ => "Gatya 10" });
        Run(Ring());
        yield return Wait.For(fadeAnimAsync(Object, -1, 1, FADE_SECONDS));
        prayer?.Destroy();
        yield return new WaitForAnimation(ringing);

        bells.ActiveSelf = true;
        foreach (var item in items) item.PrickEarsAtStart();
        yield return Wait.Seconds(HangingSeconds);
        // It lies behind the belfry now, and mustn't shine through when the show fades.
        bell.ActiveSelf = false;
        foreach (var item in items) yield return Wait.For(item.Reveal());

        soundPlayCnt = 0;
        var changes = items.Select(item => Run(item.Change())).ToArray();
        foreach (var change in changes) yield return change;

        Client.PlayMusic(ResultMusic);
        yield return Wait.For(ShowGuests());
        yield return Wait.Until(() => gachaController is not { m_pai.done: false });
        // Everything has been seen, and from now on the player may leave.
        GachaController.History.removeCurrent();
        isAllSeen = true;
        yield return Wait.For(ShowButtons());
        if (items.Count > 0 && items[^1].IsTitle && !smallWindowItemInfo.Exists())
        {
            CommonSE.PlaySE(SEType.s_select01);
            items[^1].OpenInfo();
        }
        if (requestAppReviewCnt > 0) AppReview.request();
    }

    static Steps Ring()
    {
        yield return Wait.Seconds(GreatBell.Ring);
        CommonSE.PlaySE(SEType.s_gatya02);
    }

    Steps PlayOmen()
    {
        yield return Wait.Seconds(ren == 1 ? OmenOfOne : OmenOfMany);
        AudioJingle.Instance.play(OmenJingle);
    }
}
