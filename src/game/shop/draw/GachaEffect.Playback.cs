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

    const float EndButtonAlone = 1.2f;

    /// <summary>Duplicates whose smoke has been heard: they all change at once.</summary>
    int soundPlayCnt;

    Steps Play()
    {
        SceneObject bell = go(gid.Gatya_zin), bells = go(gid.Gatya_ren);
        foreach (var part in gameObjects)
            if (part != null) part.ActiveSelf = false;
        gacha_button_end!.ActiveSelf = gacha_button_more!.ActiveSelf = false;
        Client.StopMusic();
        AudioJingle.Instance.play(DrawJingle);
        if (zinType == 2) Run(PlayOmen());
        yield return Wait.For(BuildItems(bells));

        bell.ActiveSelf = true;
        var ringing = bell.Get<Animator>()!;
        ringing.Play(ren switch { 1 => "Gatya", 3 => "Gatya_3", _ => "Gatya 10" });
        yield return Wait.For(fadeAnimAsync(Object, -1, 1, FADE_SECONDS));
        yield return ringing.WaitForEnd();
        ringing.Speed = 0;
        ringing.Play(ringing.State);

        bells.ActiveSelf = true;
        foreach (var item in items) item.PrickEarsAtStart();
        yield return Wait.Seconds(HangingSeconds);
        foreach (var item in items) yield return Wait.For(item.Reveal());

        soundPlayCnt = 0;
        var changes = items.Select(item => Run(item.Change())).ToArray();
        foreach (var change in changes) yield return change;

        Client.PlayMusic(ResultMusic);
        yield return Wait.For(ShowButtons());
        if (items.Count > 0 && items[^1].IsTitle && !smallWindowItemInfo.Exists())
        {
            CommonSE.PlaySE(SEType.s_select01);
            items[^1].OpenInfo();
        }
        GachaController.History.removeCurrent();
        if (requestAppReviewCnt > 0) AppReview.request();
    }

    Steps PlayOmen()
    {
        yield return Wait.Seconds(ren == 1 ? OmenOfOne : OmenOfMany);
        AudioJingle.Instance.play(OmenJingle);
    }

    /// <summary>Gives each prize its bell and its place; what the draw doesn't fill is put away.</summary>
    Steps BuildItems(SceneObject bells)
    {
        SceneObject crystals = bells.Find("Crystal")!, slots = bells.Find("item")!;
        var loads = new List<Routine>();
        for (int i = 0; i < crystals.Children.Count; i++)
        {
            if (i >= result.Length)
            {
                crystals.Children[i].ActiveSelf = slots.Children[i].ActiveSelf = false;
                continue;
            }
            var item = new Item(this, slots.Children[i], result[i], i);
            items.Add(item);
            loads.Add(Run(item.HangBell(crystals.Children[i])));
            loads.Add(Run(item.Create()));
        }
        foreach (var load in loads) yield return load;
        bells.Add(new Animator(BellMoves.For(BellRack.For(ren)!, [.. items.Select(static item => item.Ears)])));
    }

    Steps ShowButtons()
    {
        var end = gacha_button_end!;
        end.Rect.Position = end.Rect.Position with { X = 0 };
        end.Rect.Scale = end.Rect.Scale with { X = EndButtonAlone };
        end.ActiveSelf = true;
        yield return Wait.For(fadeAnimAsync(end, 0, 1, FADE_SECONDS));
        yield return Wait.Seconds(0.5f);
    }

    void WireButtons(SceneObject bells)
    {
        gacha_button_end = bells.Find("gacha_button_end")!;
        gacha_button_more = bells.Find("gacha_button_more")!;
        var end = gacha_button_end.GetInChildren<Button>()!;
        end.ClearClicked();
        end.Clicked += () =>
        {
            if (m_mode != MODE_MAIN) return;
            CommonSE.PlaySE(SEType.s_cancel);
            stop();
        };
        BackKeyManager.Regist(end, BackKeyManager.DELAY);
    }
}
