using System.Numerics;

namespace Zuvanta.Match;

/// <summary>A row of yaku slips, which are its children.</summary>
public sealed class YakuGroup : Component
{
    /// <summary>Distance of neighbours.</summary>
    public float panelInterval = 130;

    /// <summary>Size of the slips as long as all of them fit into the row.</summary>
    public float panelScale = 1;

    /// <summary>Length of the row in its parent. Whatever doesn't fit makes all slips smaller.</summary>
    public float rowWidth = float.PositiveInfinity;

    public Vector2 GetPosition(int index, SceneObject? parent = null) => Rect.PointIn(new(panelInterval * index, 0), parent);

    public YakuObj? FindPanel(int yakuID)
    {
        foreach (var child in Object.Children)
            if (child.Get<YakuObj>() is { } panel && panel.YakuID == yakuID) return panel;
        return null;
    }

    public void Organize()
    {
        for (int i = 0; i < Object.Children.Count; i++) Object.Children[i].Rect.Position = GetPosition(i);
        Rect.Scale = new(Math.Min(panelScale, rowWidth / (panelInterval * Object.Children.Count)));
    }

    public void Clear() => Object.DestroyChildren();
}
