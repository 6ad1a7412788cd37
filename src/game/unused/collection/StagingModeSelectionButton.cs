namespace Zuvanta.Collection;

/// <summary>Named what had been chosen in an earlier row of the staging.</summary>
public sealed class StagingModeSelectionButton : Component
{
    public required Label Text { get; init; }

    public string characterName { get; private set; } = "";

    public string displayText { get; private set; } = "...";

    public void ChangeSelectedCharacter(string name) => characterName = name;

    public void SetDisplayText(string text) => Text.Text = displayText = text;

    public void OpenSubPanel() => DebugLogger.Log("Open panel");
}
