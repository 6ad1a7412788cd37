/*
 * Builds the tree of the character panel: full-size layers in a preview that starts hidden, inside
 * a frame, with one controller on the root. Build makes the layers first, because the controller
 * must hold the very objects that stand in the tree.
 */
using SkiaSharp;

namespace Zuvanta.Collection;

/// <summary>The panel of the player's characters; so far only the area that previews a staging.</summary>
public static class CharacterPanel
{
    public static SceneObject Build()
    {
        SceneObject effect = Layer("BackgroundPreview"), behind = Layer("Effect3DTargetImage"), before = Layer("Effect3DTargetImage_front");
        SceneObject holder = Layer("Effect3DParent"), girl = Layer("CharacterPreview");
        girl.Children.Add(Announcements.Cutin());
        var preview = Layer("SettingsPreviewPanel");
        preview.ActiveSelf = false;
        preview.Add(new Picture("SkillEffect/back_plain"));
        // The girl stands between the two effect images, so the order of this list decides what
        // lies behind her and what before her.
        preview.Children.Add([effect, behind, girl, before, holder, InvisibleButton()]);
        var frame = Layer("SettingsPreviewPanelParent");
        frame.Children.Add(preview);
        return new("SorrinPanel")
        {
            Place = Place.Fill(),
            Components =
            {
                new MainTamsuCanvasController
                {
                    SettingsPreviewPanelParent = frame,
                    SettingsPreviewPanel = preview,
                    SettingsBackgroundPreviewPanel = effect,
                    SettingsCharacterPreviewPanel = girl,
                    Effect3DParent = holder,
                    Effect3DTargetImage = behind,
                    Effect3DTargetImage_front = before,
                    InvisibleButtonPrefab = new(InvisibleButton),
                },
            },
            Children = { frame },
        };
    }

    static SceneObject InvisibleButton() => new("InvisibleButton")
    {
        Place = Place.Fill(),
        Components = { new Fill(SKColors.Transparent), new Button() },
    };

    static SceneObject Layer(string name) => new(name) { Place = Place.Fill() };
}
