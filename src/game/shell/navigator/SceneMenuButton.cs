namespace Zuvanta.Shell;

/// <summary>A place on the bottom bar. It shows one of its looks: chosen, pressed or usual.</summary>
public sealed partial class SceneMenuButton : Component
{
    bool selected, isPressed;

    /// <summary>The screen to which it leads.</summary>
    public required string Key { get; init; }

    public required SceneObject normalImage { get; init; }
    public required SceneObject selectedImage { get; init; }

    /// <summary>Lies over the usual look while a finger is on it.</summary>
    public required SceneObject pressedImage { get; init; }

    /// <summary>The player is at this place.</summary>
    public void SelectButton() => Select(true);

    public void DeselectButton() => Select(false);

    protected override void OnWake()
    {
        Get<Button>()!.StateChanged += state =>
        {
            isPressed = state == ButtonState.Pressed;
            Refresh();
        };
        Refresh();
    }

    void Select(bool isHere)
    {
        selected = isHere;
        Refresh();
    }

    void Refresh()
    {
        normalImage.ActiveSelf = !selected;
        selectedImage.ActiveSelf = selected;
        pressedImage.ActiveSelf = isPressed && !selected;
    }
}
