namespace Zuvanta.Collection;

/// <summary>The area in which a staging is previewed: effect, girl and what is before her, as in a match.</summary>
static class StagingPreview
{
    public static SceneObject Build(out (SceneObject Area, SceneObject Effect, SceneObject Girl, SceneObject Holder, SceneObject Behind, SceneObject Before) parts)
    {
        SceneObject effect = CharacterPanel.Layer("BackgroundPreview"), behind = CharacterPanel.Layer("Effect3DTargetImage"), before = CharacterPanel.Layer("Effect3DTargetImage_front");
        SceneObject holder = CharacterPanel.Layer("Effect3DParent"), girl = CharacterPanel.Layer("CharacterPreview", Announcements.Cutin());
        var area = CharacterPanel.Layer("SettingsPreviewPanel", effect, behind, girl, before, holder, CharacterPanel.InvisibleButton());
        area.ActiveSelf = false;
        area.Add(new Picture("SkillEffect/back_plain"));
        parts = (area, effect, girl, holder, behind, before);
        return CharacterPanel.Layer("SettingsPreviewPanelParent", area);
    }
}
