namespace Zuvanta.Collection;

/// <summary>The area in which a staging is previewed: ground, effect, girl, what is before her, and the name of the yaku, as in a match.</summary>
static class StagingPreview
{
    public static SceneObject Build(out Parts parts)
    {
        parts = new(Layer("SettingsPreviewPanel"), Layer("grounds"), Layer("BackgroundPreview"), Layer("Effect3DTargetImage"),
            Layer("CharacterPreview", Announcements.Cutin()), Layer("Effect3DTargetImage_front"), Layer("names"), Layer("Effect3DParent"));
        parts.Area.ActiveSelf = false;
        parts.Area.Add(new Picture("SkillEffect/back_plain"));
        var close = CharacterPanel.InvisibleButton();
        close.Get<Button>()!.Bound = static _ => MainTamsuCanvasController.instance!.TapPreview();
        close.Add(new BackKeyRegister());
        parts.Area.Children.Add([parts.Ground, parts.Effect, parts.Behind, parts.Girl, parts.Before, parts.Name, parts.Holder, close]);
        return Layer("SettingsPreviewPanelParent", parts.Area);
    }

    static SceneObject Layer(string name, params IEnumerable<SceneObject> contents) => CharacterPanel.Layer(name, contents);

    /// <summary>The area and its layers, from behind.</summary>
    public sealed record Parts(SceneObject Area, SceneObject Ground, SceneObject Effect, SceneObject Behind, SceneObject Girl, SceneObject Before,
        SceneObject Name, SceneObject Holder);
}
