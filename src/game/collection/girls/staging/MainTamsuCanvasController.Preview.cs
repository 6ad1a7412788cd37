using System.Numerics;

namespace Zuvanta.Collection;

// Plays over the whole screen what a staging will look like in a match.
public sealed partial class MainTamsuCanvasController
{
    /// <summary>Stands for a preview of the background alone.</summary>
    const string NoCharacter = "NONE";

    /// <summary>Ids up to this length are places without an effect.</summary>
    const int LongestEmptyId = 3;

    const float BackgroundSeconds = 3, TapDelay = 0.25f, LeaveSeconds = 0.5f;

    /// <summary>She is seen for as long as this, even if her line is shorter.</summary>
    const float LeastSeconds = 1.6f;

    bool stagingPreviewOpen, skipCharacterPreview, closingPreview;

    /// <summary>When the preview may close, at the earliest for a girl, at the latest for a background.</summary>
    double previewEnd;
    double previewStart;
    Routine? characterPreview;

    /// <summary>The moment of a match that is previewed; none for effects alone.</summary>
    string previewedMoment = "";

    /// <summary>The frame of the preview area, and the area itself.</summary>
    public required SceneObject SettingsPreviewPanelParent { get; init; }

    /// <inheritdoc cref="SettingsPreviewPanelParent"/>
    public required SceneObject SettingsPreviewPanel { get; init; }

    /// <summary>Holds a background effect.</summary>
    public required SceneObject SettingsBackgroundPreviewPanel { get; init; }

    /// <summary>Holds the girl, an object named "CharaCutinObj".</summary>
    public required SceneObject SettingsCharacterPreviewPanel { get; init; }

    /// <summary>Take the ground and the name of a yaku.</summary>
    public required SceneObject PreviewGround { get; init; }

    /// <inheritdoc cref="PreviewGround"/>
    public required SceneObject PreviewName { get; init; }

    /// <summary>Emptied whenever a preview closes.</summary>
    public required SceneObject Effect3DParent { get; init; }

    /// <summary>Where the layers of a background effect are seen: behind the girl, and before her.</summary>
    public required SceneObject Effect3DTargetImage { get; init; }

    /// <inheritdoc cref="Effect3DTargetImage"/>
    public required SceneObject Effect3DTargetImage_front { get; init; }

    CharaCutinObj Cutin => SettingsCharacterPreviewPanel.Find<CharaCutinObj>("CharaCutinObj")!;

    /// <summary>Plays a movement before a background effect; a row that has neither is only heard.</summary>
    /// <param name="motionID">"-1" for any, "NONE" for the background alone.</param>
    /// <param name="bgEffectID">"-1" for any that chance may choose.</param>
    public void OpenStagingPreviewPanel(string motionID, string bgEffectID)
    {
        if (IsEmpty(motionID) || IsEmpty(bgEffectID) || closingPreview) return;
        stagingPreviewOpen = true;
        skipCharacterPreview = motionID == NoCharacter;
        previewStart = Stage.Time;
        previewEnd = previewStart + (skipCharacterPreview ? BackgroundSeconds : LeastSeconds);
        // Over the bars of the house too.
        if (Navigator?.MiniPanelHolder is { } top) SettingsPreviewPanelParent.Parent = top;
        SettingsPreviewPanelParent.Rect.Place = Place.Fill();
        SettingsPreviewPanel.Rect.Scale = Vector2.One / (SettingsPreviewPanel.GetInParents<SetSafeArea>()?.Rect.Scale ?? Vector2.One);
        ClearEffect();
        SettingsPreviewPanel.ActiveSelf = true;
        Run(PreviewBackground(bgEffectID));
        characterPreview?.Stop();
        characterPreview = skipCharacterPreview ? null : Run(PreviewCharacter(motionID));
    }

    /// <summary>The same at one moment of a match, with the name of its yaku.</summary>
    /// <param name="rowID">The number of the line that names it.</param>
    public void OpenStagingPreviewPanel(string motionID, string bgEffectID, string rowID)
    {
        previewedMoment = rowID;
        OpenStagingPreviewPanel(motionID, bgEffectID);
    }

    public void CloseSettingsPreviewPanel()
    {
        if (!closingPreview) Run(ClosePreview());
    }

    /// <summary>Closes the preview at a tap, but not at the second of two that have opened it.</summary>
    internal void TapPreview()
    {
        if (Stage.Time - previewStart > TapDelay) CloseSettingsPreviewPanel();
    }

    /// <summary>A place without an effect.</summary>
    internal static bool IsEmpty(string id) => id.Length <= LongestEmptyId && id != Random;

    void FollowPreview()
    {
        if (!stagingPreviewOpen) return;
        bool isOver = skipCharacterPreview
            ? Stage.Time >= previewEnd
            : characterPreview is not { IsDone: false } && Stage.Time >= previewEnd && !AudioVoice.Instance.isPlaying;
        if (isOver) CloseSettingsPreviewPanel();
    }

    void ForgetPreview()
    {
        stagingPreviewOpen = closingPreview = false;
        PutPreviewAway();
    }

    void PutPreviewAway()
    {
        previewedMoment = "";
        SettingsPreviewPanel.ActiveSelf = false;
        if (SettingsPreviewPanelParent.Parent != Object) SettingsPreviewPanelParent.Parent = Object;
    }

    internal void ClearEffect()
    {
        foreach (var holder in (SceneObject[])[PreviewGround, SettingsBackgroundPreviewPanel, Effect3DTargetImage, Effect3DTargetImage_front, PreviewName, Effect3DParent]) holder.DestroyChildren();
        Effect3DTargetImage.ActiveSelf = Effect3DTargetImage_front.ActiveSelf = false;
    }

    Steps PreviewBackground(string id)
    {
        if (id == Random)
        {
            string[] choices = [.. Client.GetBGEffectOptions().Where(static effect => User.use_random_effect.GetValueOrDefault(effect))];
            id = choices.Length > 0 ? choices[System.Random.Shared.Next(choices.Length)] : AlwaysRandom;
        }
        var load = new OutGameAPIRequestStatus<SceneObject>();
        Client.InstantiateSceneObject($"SkillEffect/Skill_eff_{id}", SettingsBackgroundPreviewPanel, 1, load);
        yield return Patience.Until(() => load.IsOver, LongestLoad);
        foreach (var camera in load.returnData?.GetAllInChildren<EffectCamera>() ?? [])
            camera.ShowIn(camera.Name == EffectCamera.FrontName ? Effect3DTargetImage_front : Effect3DTargetImage);
    }

    Steps PreviewCharacter(string id)
    {
        if (id == Random)
        {
            string[] owned = Client.GetMotionEffectOptions();
            if (owned.Length == 0) yield break;
            id = owned[System.Random.Shared.Next(owned.Length)];
        }
        Cutin.Object.ActiveSelf = true;
        yield return Wait.Frame;
        yield return Wait.For(Cutin.LoadCoroutine(Client.GetFullMainCharacterID(), id));
        Cutin.Play();
        previewEnd = Stage.Time + LeastSeconds;
        int yaku = int.TryParse(previewedMoment, out int line) ? Array.IndexOf(YakuAnime2.YakuVoiceIDs, line) : -1;
        if (yaku >= 0) yield return Wait.For(PreviewYaku(YakuAnime2.yakuLogoFileNames[yaku]));
    }

    Steps PreviewYaku(string logo)
    {
        var load = new OutGameAPIRequestStatus<SceneObject>();
        yield return Wait.Seconds(YakuAnime2.CHARA_ANIME_WAIT);
        Client.InstantiateSceneObject(string.Format(YakuAnime2.yakuLogoFilePathBase, logo), PreviewName, 1, load);
        yield return Patience.Until(() => load.IsOver, LongestLoad);
        load.returnData?.Find(YakuAnime2.GroundName)?.SetParent(PreviewGround);
        previewEnd = Stage.Time + LeastSeconds;
    }

    Steps ClosePreview()
    {
        (closingPreview, stagingPreviewOpen) = (true, false);
        characterPreview?.Stop();
        var group = SettingsPreviewPanel.GetOrAdd<Group>();
        var leaving = skipCharacterPreview ? null : Run(Cutin.StopCoroutine());
        yield return Wait.For(ControllerBase.fadeAnimAsync(SettingsPreviewPanel, 1, 0, skipCharacterPreview ? LeaveSeconds : ControllerBase.FADE_SECONDS));
        // Who can't be seen any more needs no time to leave, in which the room would take no taps.
        leaving?.Stop();
        Cutin.Init();
        group.Destroy();
        PutPreviewAway();
        ClearEffect();
        closingPreview = false;
    }
}
