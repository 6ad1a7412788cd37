namespace Zuvanta.Collection;

// For layouts whose tabs have a look of their own while they are held, and lists of the staging beside the room.
public sealed partial class MainTamsuCanvasController
{
    public SceneObject? VoiceSelectionSubPanel { get; init; }

    public SceneObject? AppearanceSelectionSubPanel { get; init; }

    public SceneObject? BackgroundSelectionSubPanel { get; init; }

    /// <param name="panelName">Of a page: "staging", "profile", "story", "variation" or "present".</param>
    public void PressButton(string panelName) => ShowPressed(panelName, true);

    /// <inheritdoc cref="PressButton"/>
    public void ReleaseButton(string panelName) => ShowPressed(panelName, false);

    public void CloseStagingSubpanel()
    {
        foreach (var list in (SceneObject?[])[VoiceSelectionSubPanel, AppearanceSelectionSubPanel, BackgroundSelectionSubPanel])
            if (list != null) list.ActiveSelf = false;
    }

    /// <summary>Has no effect, like the others: the navigator has the badges.</summary>
    public void EnableStagingAlert() { }

    /// <inheritdoc cref="EnableStagingAlert"/>
    public void EnableProfileAlert() { }

    /// <inheritdoc cref="EnableStagingAlert"/>
    public void EnableVariationAlert() { }

    /// <inheritdoc cref="EnableStagingAlert"/>
    public void EnablePresentAlert() { }

    void ShowPressed(string panelName, bool isPressed)
    {
        if (Enum.TryParse<displayedPanel>(panelName, out var panel) && SubPanelButtons.GetValueOrDefault(panel)?.Find("Pressed") is { } look) look.ActiveSelf = isPressed;
    }
}
