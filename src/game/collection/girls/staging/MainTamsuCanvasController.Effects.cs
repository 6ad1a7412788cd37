/*
 * Lists the background effects, lets a short press take one out of the random choice or back into
 * it, and tells at a long press which girls have it. ListEffects fills effectIcons, and from then
 * on the mark on each icon is the state itself. SwitchRandom flips a mark, lets the server's reply
 * settle it and calls CheckRandomButtonStatuses, which copies the marks into
 * User.use_random_effect, from which a random preview draws. Marks can be read only once their
 * icons are loaded.
 */
namespace Zuvanta.Collection;

// All background effects: which of them chance may choose, and who has which.
public sealed partial class MainTamsuCanvasController
{
    const string EffectHelp = "100026";

    /// <summary>Chance always needs one to choose.</summary>
    const string AlwaysRandom = "1001";

    const float OwnedAlpha = 1, MissingAlpha = 0.2f;

    /// <summary>
    /// By effect id, only those whose icon did load. Emptied at each listing, as the icons of the
    /// last one are destroyed.
    /// </summary>
    readonly Dictionary<string, SceneObject> effectIcons = [];
    /// <summary>
    /// Set whenever the info window opens, so that its preview button knows which effect to play.
    /// </summary>
    string infoWindowEffectID = AlwaysRandom;

    public required SceneObject EffectListPanel { get; init; }

    public required SceneObject EffectListGatyaIconArea { get; init; }

    /// <summary>Tells about one effect; a <see cref="MiniPanel"/> of its own.</summary>
    public required SceneObject SmallWindowEffectInfo { get; init; }

    public required Label SmallWindowEffectInfoTitleTMP { get; init; }

    public required SceneObject SmallWindowEffectInfoGatchaIconParent { get; init; }

    public required SceneObject SmallWindowEffectInfoCharaIconParent { get; init; }

    /// <summary>Shows how the random choice works.</summary>
    public required SceneObject EffectInfoPanel { get; init; }

    public void OpenAllEffectsList()
    {
        PlayMoveSE();
        EffectListPanel.ActiveSelf = true;
        Client.OpenAutoHelp(EffectHelp);
        Run(ListEffects());
    }

    public void CloseAllEffectsList()
    {
        PlayBackSE();
        Run(CloseList());

        Steps CloseList()
        {
            // The panel stays active until its animation is over; switched off at once, it would
            // vanish without it.
            yield return Wait.For(RoomMoves.PlayBack(EffectListPanel.Get<Animator>()));
            EffectListPanel.ActiveSelf = false;
        }
    }

    /// <summary>Tells who of the player's girls has an effect.</summary>
    public Steps ShowEffectInfoCharIcons(string effectID, JSONBGEffect effect)
    {
        SmallWindowEffectInfo.ActiveSelf = true;
        yield return Wait.Frame;
        SmallWindowEffectInfo.Get<MiniPanel>()!.ActivateClickBlocker(null, true);
        Swing(SmallWindowEffectInfo, "hideTrigger", "viewTrigger");
        SmallWindowEffectInfoTitleTMP.Text = effect.name;
        infoWindowEffectID = effectID;
        SmallWindowEffectInfoGatchaIconParent.DestroyChildren();
        // Nobody waits for this icon: the status is thrown away, and the window fills when the
        // load is done.
        Client.InstantiateSceneObject(StagingIds.BackgroundIcon(effectID), SmallWindowEffectInfoGatchaIconParent, 1, new());
        SmallWindowEffectInfoCharaIconParent.DestroyChildren();
        // Every unlocked girl gets a portrait; one who lacks the effect is only faint, not left
        // out.
        foreach (string girl in Client.GetUnlockedCharacterIDs())
        {
            Stage.Place(new(girl)
            {
                Components =
                {
                    new Picture($"Chara_{girl}/Chara_{girl}_icon[Chara_{girl}_icon_outLine]") { KeepsAspect = true },
                    new Group { Alpha = effect.char_list.Contains(girl) ? OwnedAlpha : MissingAlpha },
                },
            }, SmallWindowEffectInfoCharaIconParent);
        }
    }

    public void CloseShowEffectInfoCharIcons()
    {
        PlayBackSE();
        SmallWindowEffectInfo.Get<MiniPanel>()!.DeactivateClickBlocker();
        Swing(SmallWindowEffectInfo, "viewTrigger", "hideTrigger");
    }

    /// <summary>
    /// NoCharacter makes the preview skip the girl and close by the time set for backgrounds.
    /// </summary>
    public void ShowInfoWindowEffectPreview() => OpenStagingPreviewPanel(NoCharacter, infoWindowEffectID);

    public void ActivateEffectInfoPanel()
    {
        PlayConfirmSE();
        EffectInfoPanel.ActiveSelf = true;
        EffectInfoPanel.Get<MiniPanel>()!.ActivateClickBlocker(null, true);
        Swing(EffectInfoPanel, "hideTrigger", "viewTrigger");
    }

    public void DeactivateEffectInfoPanel()
    {
        PlayBackSE();
        EffectInfoPanel.Get<MiniPanel>()!.DeactivateClickBlocker();
        EffectInfoPanel.ActiveSelf = false;
    }

    /// <summary>
    /// Clears the opposite trigger first, since one still pending would swing the window back after
    /// this.
    /// </summary>
    static void Swing(SceneObject window, string before, string trigger)
    {
        var animator = window.Get<Animator>()!;
        animator.ResetTrigger(before);
        animator.SetTrigger(trigger);
    }

    /// <summary>
    /// Active means out of the random choice, so use_random is always the opposite of this mark.
    /// </summary>
    static SceneObject RandomMark(SceneObject icon) => icon.Find("addItem/randomOFF")!;

    Steps ListEffects()
    {
        EffectListGatyaIconArea.DestroyChildren();
        effectIcons.Clear();
        yield return Wait.Frame;
        var sign = ConnectEffect.start(ConnectEffect.Type.None);
        try
        {
            var request = Client.Ask<GetBGEffectResponse>(Client.GetBGEffect);
            yield return request;
            // Without a reply the list stays empty; the finally block still takes the sign away.
            if (request.returnData is not { } reply) yield break;
            // ToArray is needed: the query is lazy, and each look at it below would otherwise
            // start all the loads again.
            var loads = reply.effect.Select(effect => (effect.Key, effect.Value, Load: LoadEffect(effect.Key))).ToArray();
            yield return Patience.Until(() => loads.All(static entry => entry.Load.IsOver), LongestLoad);
            // An effect whose icon hasn't come gets no button and no entry in effectIcons.
            foreach (var (id, effect, load) in loads)
                if (load.returnData is { } icon) AddEffect(id, effect, icon);
        }
        finally
        {
            if (sign.Exists()) sign.stop();
        }
    }

    OutGameAPIRequestStatus<SceneObject> LoadEffect(string id)
    {
        var load = new OutGameAPIRequestStatus<SceneObject>();
        // The place is made before the load starts, so the icons keep the order of the reply
        // whichever arrives first.
        var place = Stage.Place(new SceneObject(id), EffectListGatyaIconArea);
        Client.InstantiateSceneObject(StagingIds.BackgroundIcon(id), place, 1, load);
        return load;
    }

    void AddEffect(string id, JSONBGEffect effect, SceneObject icon)
    {
        effectIcons[id] = icon;
        RandomMark(icon).ActiveSelf = !effect.use_random;
        icon.Find<Picture>("item")!.TakesTaps = true;
        var button = icon.Add(new LongPressButton());
        // Otherwise letting go after a long press would also switch the effect.
        button.IgnoreShortPressAfterLong(true);
        button.Bound = _ => Run(SwitchRandom(id));
        button.onLongPressBegin += () => Run(ShowEffectInfoCharIcons(id, effect));
    }

    /// <summary>Takes an effect out of the random choice or back into it, at once for the eye; the server has the last word.</summary>
    Steps SwitchRandom(string id)
    {
        PlayMoveSE();
        var mark = RandomMark(effectIcons[id]);
        mark.ActiveSelf = !mark.ActiveSelf;
        var request = Client.Ask<PostBGEffectResponse>(status => Client.PostBGEffect(id, status));
        yield return request;
        // The list may have been filled anew during the request, and then this mark is gone.
        if (!mark.Exists()) yield break;
        // A reply with err 0 decides; anything else turns the mark back. An effect in the choice
        // shows no mark, a tap shows it, and a failed request hides it again.
        mark.ActiveSelf = request.returnData is { err: 0 } reply ? !reply.use_random : !mark.ActiveSelf;
        CheckRandomButtonStatuses();
    }

    /// <summary>When the last effect has gone from the random choice, one comes back.</summary>
    void CheckRandomButtonStatuses()
    {
        // Comes before the early return, so the switch is noted even when nothing has to come
        // back.
        NoteRandomSet();
        // Goes on only if every icon is marked as out and AlwaysRandom is among those loaded.
        if (effectIcons.Values.Any(static icon => !RandomMark(icon).ActiveSelf) || !effectIcons.TryGetValue(AlwaysRandom, out var always)) return;
        Client.Run(Client.PostBGEffect(AlwaysRandom, null));
        // Set without waiting for the server, then noted a second time because the first note
        // still had it as out.
        RandomMark(always).ActiveSelf = false;
        NoteRandomSet();
    }

    /// <summary>
    /// Writes only the effects listed now; entries for others stay as they were.
    /// </summary>
    void NoteRandomSet()
    {
        foreach (var (id, icon) in effectIcons) User.use_random_effect[id] = !RandomMark(icon).ActiveSelf;
    }
}
