/*
 * Walks down from an object through its children, handing on the alpha that the groups so far have
 * left. An object paints its own graphics first, so its children lie over them. Children with an
 * enabled canvas are skipped here; DrawLayer begins at such an object.
 */
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Goes through the objects in drawing order.</summary>
static class PainterWalk
{
    /// <summary>Draws a canvas with all below it, under the groups above it.</summary>
    public static void DrawLayer(this Painter painter, Canvas layer)
    {
        float alpha = layer.Object.Parent is { } parent ? Group.AlphaOf(parent) : 1;
        painter.DrawObject(layer.Object, alpha);
    }

    public static void DrawChildren(this Painter painter, SceneObject parent, float alpha)
    {
        var children = parent.ChildList;
        for (int i = 0; i < children.Count; i++)
            if (children[i].IsActive && children[i].Canvas is not { Enabled: true }) painter.DrawObject(children[i], alpha);
    }

    /// <summary>
    /// Doesn't check whether the subject itself is active; DrawChildren does so for children.
    /// </summary>
    public static void DrawObject(this Painter painter, SceneObject subject, float alpha)
    {
        bool isLayer = false;
        if (subject.Group is { Enabled: true } group)
        {
            if (group.Alpha <= 0) return;
            if (group.FadesAsOne && group.Alpha < 1)
            {
                // Alpha stays unmultiplied here: at 0.5 the branch is painted in full and the
                // layer halved once, so overlapping parts don't show through each other.
                using var paint = new SKPaint { Color = SKColors.White.Faded(group.Alpha) };
                painter.Direct().SaveLayer(paint);
                isLayer = true;
            }
            else alpha *= group.Alpha;
        }
        var mask = subject.Mask is { Enabled: true } own ? own : null;
        mask?.Begin(painter);
        if (subject.Graphics is { } graphics)
            foreach (var graphic in graphics)
                if (graphic.Enabled) graphic.PaintOn(painter, alpha);
        painter.DrawChildren(subject, alpha);
        mask?.End(painter);
        // Saves nest, so the layer opened before the mask closes after it.
        if (isLayer) painter.Direct().Restore();
    }
}
