namespace Zuvanta.Collection;

/// <summary>The panel of the player's characters. Other screens borrow the area in which it shows how a girl's staging looks.</summary>
public sealed class MainTamsuCanvasController : Component
{
    /// <summary>The frame of the preview area, and the area itself.</summary>
    public required SceneObject SettingsPreviewPanelParent { get; init; }

    /// <inheritdoc cref="SettingsPreviewPanelParent"/>
    public required SceneObject SettingsPreviewPanel { get; init; }

    /// <summary>Holds a background effect.</summary>
    public required SceneObject SettingsBackgroundPreviewPanel { get; init; }

    /// <summary>Holds the girl, an object named "CharaCutinObj".</summary>
    public required SceneObject SettingsCharacterPreviewPanel { get; init; }

    /// <summary>Emptied whenever a preview closes.</summary>
    public required SceneObject Effect3DParent { get; init; }

    /// <summary>Where the layers of a background effect are seen: behind the girl, and before her.</summary>
    public required SceneObject Effect3DTargetImage { get; init; }

    /// <inheritdoc cref="Effect3DTargetImage"/>
    public required SceneObject Effect3DTargetImage_front { get; init; }

    /// <summary>A button over the whole screen that can't be seen.</summary>
    public required Template InvisibleButtonPrefab { get; init; }
}
