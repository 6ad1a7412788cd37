namespace Zuvanta.Shell;

// The badges that tell where something new waits.
public sealed partial class SceneMenuButtonsController
{
    public void UpdateHomeActionButtons() { }

    public void UpdateBottomActionButtons() { }

    public void UpdateTamsuActionButtons() { }

    public void UpdateCharacterSelectorActionButton() { }
}
