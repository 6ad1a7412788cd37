/*
 * Spaces slips by their child index, so Organize must run again once children come or go.
 */
using System.Numerics;

namespace Zuvanta.Match;

/// <summary>A row of yaku slips, which are its children.</summary>
public sealed class YakuGroup : Component
{
    /// <summary>Distance of neighbours.</summary>
    public float panelInterval = 130;

    /// <summary>
    /// At the default interval, index 2 gives x = 260.
    /// </summary>
    public Vector2 GetPosition(int index, SceneObject? parent = null) => Rect.PointIn(new(panelInterval * index, 0), parent);

    public YakuObj? FindPanel(int yakuID)
    {
        // Children without a YakuObj are skipped; of duplicates the first wins.
        foreach (var child in Object.Children)
            if (child.Get<YakuObj>() is { } panel && panel.YakuID == yakuID) return panel;
        return null;
    }

    public void Organize()
    {
        // YakuGroupManager.Organize calls this first, then overwrites the positions in Arrange.
        for (int i = 0; i < Object.Children.Count; i++) Object.Children[i].Rect.Position = GetPosition(i);
    }

    public void Clear() => Object.DestroyChildren();
}
