namespace Zuvanta.Shell;

/// <summary>A place on the bottom bar. It shows one of its looks: chosen, pressed or usual.</summary>
public sealed partial class SceneMenuButton : Component
{
    bool isSelected, isPressed;

    /// <summary>The screen to which it leads.</summary>
    public required string Key { get; init; }

    public required SceneObject normalImage { get; init; }
    public required SceneObject selectedImage { get; init; }

    /// <summary>Lies over the usual look while a finger is on it.</summary>
    public required SceneObject pressedImage { get; init; }

    /// <summary>The player is at this place.</summary>
    public bool IsSelected
    {
        get => isSelected;
        set
        {
            isSelected = value;
            Refresh();
        }
    }

    protected override void OnWake()
    {
        Get<Button>()!.StateChanged += state =>
        {
            isPressed = state == ButtonState.Pressed;
            Refresh();
        };
        Refresh();
    }

    void Refresh()
    {
        normalImage.ActiveSelf = !isSelected;
        selectedImage.ActiveSelf = isSelected;
        pressedImage.ActiveSelf = isPressed && !isSelected;
    }
}
