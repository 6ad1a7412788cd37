namespace Zuvanta.Table;

/// <summary>A yaku's line in the koi-koi choice.</summary>
public sealed class KoikoiSelectYakuObj : Component
{
    public void SetText(string text)
    {
        if (Object.Find<Label>("text") is not { } label) return;
        label.Text = text;
        label.Rect.Size = label.GetPreferredSize();
    }

    /// <summary>Marks points that only this game's rules give.</summary>
    public void SetIconActive(bool sw)
    {
        if (Object.Find("icon") is { } icon) icon.ActiveSelf = sw;
    }
}
