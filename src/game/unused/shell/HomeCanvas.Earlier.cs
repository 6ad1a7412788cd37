namespace Zuvanta.Shell;

// From an earlier home screen, with a notice over it and a balloon that could be held back.
public sealed partial class HomeCanvas
{
    public SceneObject? InfoWindow { get; init; }

    public void CloseInfoWindow()
    {
        if (InfoWindow != null) InfoWindow.ActiveSelf = false;
    }

    /// <summary>Lets her say nothing in writing until <see cref="UnlockDialogueText"/>.</summary>
    public void LockDialogueText() => dialogueLocked = true;

    public void UnlockDialogueText() => dialogueLocked = closeDialogueText = false;
}
