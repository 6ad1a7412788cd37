/*
 * Loads the stage behind the table, and fades two layers of it, a blurred picture and a black
 * cover. LoadCoroutine clears the old stage, places the new one, finds its two layers and sets the
 * header picture; SetBlurCororutine then fades both layers together. The fades are named tweens on
 * this object that write through the layer fields, so those fields always have to belong to the
 * present stage or be null. A missing stage or layer is passed over without an error.
 */
namespace Zuvanta.Table;

/// <summary>The stage behind the table, which is blurred and darkened while something stands in front of it, and the name in the header.</summary>
public sealed class ScreenBG : Component
{
    public const float COVER_DURATION_DEFAULT = 0.4f;
    /// <summary>
    /// The stage ID goes in twice: "01" gives "Game/Stage01/screenBg_600301".
    /// </summary>
    public const string SCREENBG_FILE_NAME_BASE = "Game/Stage{0}/screenBg_6003{0}";
    public const string HEADLABEL_FILE_NAME_BASE = "Game/Stage{0}/game_head_Stage{0}";
    public const string HEADLABEL_FRIEND_FILE_NAME = "Game/game_head_friend";
    public const string HEADLABEL_TRAINING_FILE_NAME = "Game/game_head_renshu";
    public const string HEADLABEL_EVENT_FILE_NAME = "Game/game_head_event";
    public const string HEADLABEL_COMPETITION_FILE_NAME = "Game/game_head_competition";
    public const string HEADLABEL_STORY_FILE_NAME = "Game/game_head_story";
    public const string BLUREDIMAGE_TARGET_NAME = "setAnimationHere/bluredImage";
    public const string COVERBLACK_TARGET_NAME = "coverBlack";

    /// <summary>
    /// Two names, so that both fades can run at once and each can be stopped without touching the
    /// other.
    /// </summary>
    const string BlurFade = "BlurAlphaUpdate", CoverFade = "CoverAlphaUpdate";

    /// <summary>
    /// Collects the loads of each LoadCoroutine call and gives them back together in OnDestroy, not
    /// when the stage changes.
    /// </summary>
    readonly AssetHandles handleList = new();

    /// <summary>Where the header shows what kind of match this is.</summary>
    public Picture? headLabelImage;

    /// <summary>The loaded stage.</summary>
    public SceneObject? screenBGParent { get; private set; }

    public SceneObject? bluredImageObj { get; private set; }
    public SceneObject? coverBlackObj { get; private set; }

    public static ScreenBG? GetInstance() => Stage.Find<ScreenBG>();

    public static string GetScreenBGFileName(string stageID) => string.Format(SCREENBG_FILE_NAME_BASE, stageID);

    /// <summary>Replaces the stage. What can't be loaded is left out.</summary>
    public Steps LoadCoroutine(string stageID)
    {
        // Stopped before anything is replaced: the updates look up the layer at the time they run,
        // so a fade left over from the old stage would go on to change the new one.
        Tween.Stop(Object, BlurFade);
        Tween.Stop(Object, CoverFade);
        Object.DestroyChildren();
        // If the load fails these stay null, and later fades do nothing instead of reaching for
        // removed objects.
        screenBGParent = bluredImageObj = coverBlackObj = null;
        yield return Wait.Frame;
        var stage = handleList.Load<Template>(GetScreenBGFileName(stageID));
        yield return Wait.For(stage);
        if (stage.Result is { } template)
        {
            screenBGParent = template.Place(Object);
            bluredImageObj = screenBGParent.Find(BLUREDIMAGE_TARGET_NAME);
            coverBlackObj = screenBGParent.Find(COVERBLACK_TARGET_NAME);
        }
        if (headLabelImage != null)
        {
            var label = handleList.Load<Sprite>(GetHeadLabelFileName(stageID));
            yield return Wait.For(label);
            // When the sprite can't be loaded, the header keeps the picture it had.
            if (label.Result is { } sprite) headLabelImage.Sprite = sprite;
        }
        // A duration of 0 brings the new stage forward without a visible fade, whatever alpha its
        // layers were built with.
        yield return Wait.For(SetBlurCororutine(false, 0));
    }

    /// <summary>Pushes the stage back behind what is shown now, or brings it forward again.</summary>
    public Steps SetBlurCororutine(bool sw, float duration)
    {
        // Both fades start together and share the duration, so one wait covers them. The wait
        // takes place even if neither layer exists, which keeps the timing the same for callers.
        Fade(bluredImageObj, BlurFade, sw, duration, OnBlurAlphaUpdate);
        Fade(coverBlackObj, CoverFade, sw, duration, OnCoverAlphaUpdate);
        yield return Wait.Seconds(duration);
        yield return Wait.Frame;
    }

    public void OnBlurAlphaUpdate(float alpha) => SetAlpha(bluredImageObj, alpha);

    public void OnCoverAlphaUpdate(float alpha) => SetAlpha(coverBlackObj, alpha);

    protected override void OnDestroy() => handleList.Release();

    /// <summary>
    /// The first matching arm wins, so for rated matches a competition comes before an event, and
    /// the picture of the stage itself is used only when neither applies. Modes not listed get the
    /// training header.
    /// </summary>
    static string GetHeadLabelFileName(string stageID)
    {
        var states = GlobalStates.gameStates;
        return states.gameMode switch
        {
            GameStates2.GameMode.NetworkRating when GlobalStates.networkDataRoomObj.IsCompetition() => HEADLABEL_COMPETITION_FILE_NAME,
            GameStates2.GameMode.NetworkRating when GameKoikoi2.IsEvent() => HEADLABEL_EVENT_FILE_NAME,
            GameStates2.GameMode.NetworkRating => string.Format(HEADLABEL_FILE_NAME_BASE, stageID),
            GameStates2.GameMode.NetworkFriends => HEADLABEL_FRIEND_FILE_NAME,
            GameStates2.GameMode.RaidBattle => HEADLABEL_EVENT_FILE_NAME,
            GameStates2.GameMode.StoryBattle => HEADLABEL_STORY_FILE_NAME,
            _ => HEADLABEL_TRAINING_FILE_NAME,
        };
    }

    void Fade(SceneObject? piece, string name, bool sw, float duration, Action<float> update)
    {
        // Stops the running fade of this name first, then starts from the alpha reached so far.
        // Reversed halfway, a layer goes from 0.5 back to 0 without jumping to 1.
        Tween.Stop(Object, name);
        if (piece?.Get<Group>() is { } group) Tween.Value(Object, name, group.Alpha, sw ? 1 : 0, duration, update);
    }

    static void SetAlpha(SceneObject? piece, float alpha)
    {
        if (piece?.Get<Group>() is { } group) group.Alpha = alpha;
    }
}
