namespace Zuvanta.Shell;

// The looks of the bottom bar, the buttons of developers, and other scenes.
public sealed partial class SceneMenuButtonsController
{
    /// <summary>Seen by developers only.</summary>
    public SceneObject[] debugButtons { get; init; } = [];

    /// <summary>Shows a place of the bar as pressed.</summary>
    public void PressButton(string key) => SetPressed(key, true);

    public void ReleaseButton(string key) => SetPressed(key, false);

    /// <summary>Shows a place of the bar as the chosen one, without going there.</summary>
    public void UpdateButtons(string key)
    {
        foreach (var button in BarButtons)
        {
            if (button.Key == key) button.SelectButton();
            else button.DeselectButton();
        }
    }

    public void ManualChangeScene(string scene) => SceneAssetManager.ChangeScene(scene, true);

    public void ToggleDebugButtons()
    {
        Client?.ToggleDebugMode();
        ShowDebugButtons();
    }

    /// <summary>Fetches the player's data, and shows what is new for the characters.</summary>
    public void CountPresents() => Run(Count());

    void ShowDebugButtons()
    {
        foreach (var button in debugButtons) button.ActiveSelf = Client is { displayDebugButtons: 1 };
    }

    void SetPressed(string key, bool isPressed)
    {
        if (BarButtons.FirstOrDefault(button => button.Key == key) is { } place) place.pressedImage.ActiveSelf = isPressed;
    }

    Steps Count()
    {
        var connecting = ConnectEffect.start(ConnectEffect.Type.None);
        try
        {
            yield return Client!.Ask<OutGameAPIDataManager.UserDataJSONFormatChild>(Client.GetUserData);
        }
        finally
        {
            connecting.stop();
        }
        yield return Wait.Frame;
        UpdateCharacterEffectsActionDisplay();
        UpdateCharacterSelectorActionButton();
    }
}
