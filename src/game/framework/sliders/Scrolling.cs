using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>Brings parts of what can be scrolled into sight.</summary>
public static class Scrolling
{
    /// <summary>Puts an entry of a scroll view's content into the middle, as far as the content reaches.</summary>
    public static Steps Centre(SceneObject content, SceneObject item)
    {
        var view = content.GetInParents<ScrollView>()!;
        yield return Wait.Until(() => item.IsActive && content.Rect.Height > 0 && view.Rect.Height > 0);
        if (view.Room.Y <= 0 || item.Parent != content) yield break;
        // Rows lie at their places only after the layout of this frame.
        yield return Wait.FrameEnd;
        Centre(item);
    }

    /// <summary>Puts something anywhere in a scroll view into its middle at once, as far as the content reaches.</summary>
    public static void Centre(SceneObject item)
    {
        if (item.GetInParents<ScrollView>() is not { } view) return;
        var way = (item.Rect.WorldMiddle - view.Rect.WorldMiddle) / view.Rect.WorldScale;
        var offset = view.Offset + new Vector2(view.Horizontal ? way.X : 0, view.Vertical ? -way.Y : 0);
        view.Offset = Vector2.Clamp(offset, Vector2.Zero, view.Room);
    }
}
