namespace Zuvanta.Collection;

/// <summary>A text about a girl; as long as it is locked, it says which level opens it.</summary>
public sealed class ProfileInfoItemDisplay : Component
{
    public required Label headText { get; init; }

    public required Label bodyText { get; init; }

    /// <summary>The mark of a text that hasn't been read.</summary>
    public SceneObject? newDisplay { get; init; }

    public bool locked { get; init; }

    public void UpdateDisplay(string header, string body, string charName, int requiredLevel)
    {
        headText.Text = header;
        bodyText.Text = locked ? $"解放条件：{charName}のレベルを{requiredLevel}にする" : body;
    }

    public void DisableNewDisplay()
    {
        if (newDisplay != null) newDisplay.ActiveSelf = false;
    }
}
