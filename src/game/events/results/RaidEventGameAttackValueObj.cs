namespace Zuvanta.Events;

/// <summary>A line that tells what has made a result larger.</summary>
public sealed class RaidEventGameAttackValueObj : Component
{
    public required Label valueText { get; init; }

    public required Label captionText { get; init; }

    public void SetText(string text) => valueText.Text = text;

    public void SetCaption(string text) => captionText.Text = text;

    /// <summary>Shows a factor, or hides the line if there is none.</summary>
    public void ShowFactor(float factor, bool isShown)
    {
        Object.ActiveSelf = isShown;
        SetText($"×{factor:G7}");
    }

    /// <summary>Shows what is added, or hides the line if there is nothing.</summary>
    public void ShowPlus(int plus, bool isShown)
    {
        Object.ActiveSelf = isShown;
        SetText($"+{plus}");
    }
}
