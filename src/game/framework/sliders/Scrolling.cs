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
        float below = content.Rect.Max.Y - item.Rect.LocalPosition.Y;
        view.Offset = view.Offset with { Y = Math.Clamp(below - view.Rect.Height / 2, 0, view.Room.Y) };
    }
}
