/*
 * Runs a short preview as one sequence of steps, Preview, which borrows the staging preview area
 * from the girls' room, fills it, waits, fades it out and gives it back. The motion and the
 * background load side by side as routines kept in loads. The mode steers the sequence: it waits
 * only while the mode is MODE_MAIN, so a tap, which sets MODE_OUT, ends whichever wait is running.
 * The borrowed area is shared with the room, so whatever is changed on it here has to be undone in
 * the finally block or in Return.
 */
using System.Numerics;

namespace Zuvanta.Collection;

/// <summary>
/// Shows a motion of the main character, a background effect or both before the player takes them. It borrows the preview
/// area of the character panel, and closes after some seconds or at a tap.
/// </summary>
public sealed class EffectPreviewController : ControllerBase
{
    /// <summary>
    /// ShownSeconds counts from the end of loading, not from the start. LongestLoad limits only the
    /// wait for the background's template.
    /// </summary>
    const float ShownSeconds = 3, LongestLoad = 5;

    /// <summary>Stands for any one that the player owns.</summary>
    const string Any = OutGameAPIDataManager.JSONEffectSetting.Random;

    readonly List<Routine> loads = [];
    /// <summary>
    /// Null means that this half is left out. Both are set by start just after creation, and
    /// Preview relies on them.
    /// </summary>
    string? motionID, bgEffectID;

    /// <summary>Knows what the player owns; none before the sign-in.</summary>
    static OutGameAPIDataManager? Client => OutGameAPIDataManager.instance is { userDataFromServer: not null } client ? client : null;

    /// <summary>Previews a motion and a background effect by their ids; either may be left out.</summary>
    public static EffectPreviewController start(string? motionID, string? bgEffectID)
    {
        // Over the safe area, so that the whole screen belongs to the preview.
        var preview = start<EffectPreviewController>(getSafeArea().Parent);
        preview.motionID = motionID;
        preview.bgEffectID = bgEffectID;
        return preview;
    }

    protected override void OnStart() => Run(Preview());

    Steps Preview()
    {
        // Without the room's panel there is no area to borrow, so it stops before anything has
        // been changed.
        if (SceneMenuButtonsController.instance?.SorrinPanel?.Get<MainTamsuCanvasController>() is not { } panel)
        {
            stop();
            yield break;
        }
        var close = panel.InvisibleButtonPrefab.Place(m_root).Get<Button>()!;
        close.Bound = _ => OnTap();
        BackKeyManager.Regist(close, BackKeyManager.DELAY);
        // Has to come before the waits below, which end as soon as the mode is something else.
        setMode(MODE_MAIN);
        // The area has a button of its own that reports taps to the room. It is off while the area
        // is borrowed, so that taps reach the close button made here.
        var ownButton = panel.SettingsPreviewPanel.Find("InvisibleButton")!;
        ownButton.ActiveSelf = false;
        // The panel itself may be closed.
        var frame = panel.SettingsPreviewPanelParent;
        frame.Parent = m_root;
        frame.SetAsFirstSibling();
        // The finally block also runs if the steps fail or are disposed halfway, so the area goes
        // back in those cases too.
        try
        {
            // A null id doesn't count as empty here, so a motion alone or a background alone still
            // opens the area.
            if (!IsEmpty(motionID) && !IsEmpty(bgEffectID)) OpenStagingPreviewPanel(panel);
            // True at once for an empty list. Otherwise the slower of the two loads decides when
            // the time on show begins.
            yield return Wait.Until(() => m_mode != MODE_MAIN || loads.TrueForAll(static load => load.IsDone));
            // If loading took 2 seconds, the preview closes by itself 5 seconds after it opened.
            double end = Stage.Time + ShownSeconds;
            yield return Wait.Until(() => m_mode != MODE_MAIN || Stage.Time >= end);
            setMode(MODE_OUT);
            // Stopped before the fade, so that a load cut short by a tap can't put something into
            // the area while it goes away.
            foreach (var load in loads) load.Stop();
            if (motionID != null) yield return Wait.For(CutinOf(panel).StopCoroutine());
            yield return Wait.For(fadeAnimAsync(panel.SettingsPreviewPanel, -1, 0, FADE_SECONDS));
        }
        finally
        {
            Return(panel);
            // The room's panel may have been destroyed during the waits; only if it still exists
            // does the frame go back under it.
            if (panel.Exists()) frame.Parent = panel.Object;
            ownButton.ActiveSelf = true;
        }
        stop();
    }

    void OnTap() => WhenOpen(SEType.s_return, () => setMode(MODE_OUT));

    void OpenStagingPreviewPanel(MainTamsuCanvasController panel)
    {
        var area = panel.SettingsPreviewPanel;
        panel.SettingsPreviewPanelParent.Rect.Place = Place.Fill();
        // Cancels the scale of the safe area, so that the preview keeps the size of the screen: at
        // a scale of 0.8 the area gets 1.25.
        if (area.GetInParents<SetSafeArea>() is { } safeArea) area.Rect.Scale = Vector2.One / safeArea.Rect.Scale;
        // Clears away what an earlier preview left before new loads start.
        panel.ClearEffect();
        area.ActiveSelf = true;
        if (bgEffectID != null) loads.Add(Run(LoadBGEffectStagingPreviewPanel(panel, bgEffectID)));
        if (motionID != null) loads.Add(Run(LoadCharacterStagingPreviewPanel(panel, motionID)));
    }

    Steps LoadBGEffectStagingPreviewPanel(MainTamsuCanvasController panel, string id)
    {
        // Ends without a background if any one was asked for and the player owns none, or nothing
        // is known of the player yet.
        if (Choose(id, Client?.GetBGEffectOptions()) is not { } chosen) yield break;
        Template? effect = null;
        var load = Run(loadAssetAsync<Template>($"SkillEffect/Skill_eff_{chosen}", loaded => effect = loaded));
        yield return Patience.Until(() => load.IsDone, LongestLoad);
        // Reached when the load is done or the patience is over. Stopping it keeps a late result
        // from arriving; effect is then still null and the step below gives up.
        load.Stop();
        if (effect == null) yield break;
        // An effect may have several cameras. The one with the front name is shown on the layer
        // before the girl, the others on the layer behind her.
        foreach (var camera in effect.Place(panel.SettingsBackgroundPreviewPanel).GetAllInChildren<EffectCamera>())
            camera.ShowIn(camera.Name == EffectCamera.FrontName ? panel.Effect3DTargetImage_front : panel.Effect3DTargetImage);
        yield return Wait.Frame;
    }

    /// <summary>
    /// Needs the client even for a fixed motion, because the cut-in is loaded for the player's main
    /// character. The background can do without it.
    /// </summary>
    static Steps LoadCharacterStagingPreviewPanel(MainTamsuCanvasController panel, string id)
    {
        if (Client is not { } client || Choose(id, client.GetMotionEffectOptions()) is not { } chosen) yield break;
        var cutin = CutinOf(panel);
        cutin.Object.ActiveSelf = true;
        yield return Wait.For(cutin.LoadCoroutine(client.GetFullMainCharacterID(), chosen));
        cutin.Play();
        yield return Wait.Frame;
    }

    static bool IsEmpty(string? id) => id != null && MainTamsuCanvasController.IsEmpty(id);

    /// <summary>
    /// A fixed id is returned as it is, without a check that the player owns it. For Any, one of
    /// the owned ids is drawn evenly: with three, the index is 0, 1 or 2. Null means there is
    /// nothing to show.
    /// </summary>
    static string? Choose(string id, string[]? owned)
    {
        if (id != Any) return id;
        return owned is { Length: > 0 } ? owned[Random.Shared.Next(owned.Length)] : null;
    }

    static CharaCutinObj CutinOf(MainTamsuCanvasController panel) => panel.SettingsCharacterPreviewPanel.Find<CharaCutinObj>("CharaCutinObj")!;

    /// <summary>Leaves the borrowed area as it was.</summary>
    static void Return(MainTamsuCanvasController panel)
    {
        panel.SettingsPreviewPanel.ActiveSelf = false;
        // The group holds the transparency of the fade. Without removing it, the room's next
        // preview could start out invisible.
        panel.SettingsPreviewPanel.Get<Group>()?.Destroy();
        panel.ClearEffect();
    }
}
