/*
 * Builds three canvases that fill the screen and lie above the message boxes: one for overlapping
 * objects, one for the mark of a touch and one for the frame of the key cursor. Each starts with
 * nothing to see and gives its component a reference to the child that it will show. The touch
 * mark is on top, the other two share the order just below it.
 */
namespace Zuvanta.Framework;

/// <summary>What lies over every screen for the whole run.</summary>
static class OverlayTemplates
{
    const float MarkLength = 0.4f;

    public static SceneObject Overlap()
    {
        // Starts inactive, so OverlapObj has to switch it on through this reference.
        var parent = new SceneObject("allParent") { Place = Place.Fill(), ActiveSelf = false };
        return new("OverlapCanvas")
        {
            Place = Place.Fill(),
            Components = { new Canvas(Layer.TouchMark - 1), new OverlapObj { allParent = parent } },
            Children = { parent },
        };
    }

    public static SceneObject TouchMark()
    {
        // Clear at first, and clear again when the clip ends at 0.4 seconds, so nothing has to
        // hide it between touches.
        var mark = new SceneObject("mark")
        {
            Place = Place.Centre(160, 160),
            Components =
            {
                new Picture("TouchMark/ring") { TakesTaps = false },
                new Group { Alpha = 0 },
                new ClipPlayer
                {
                    ["Play"] = new Clip(MarkLength)
                    {
                        Track.Scale("", new(0, 0.3f), new(MarkLength, 1, Ease.OutCubic)),
                        Track.Alpha("", new(0, 0.8f), new(MarkLength, 0, Ease.InQuad)),
                    },
                },
            },
        };
        return new("TouchMark")
        {
            Place = Place.Fill(),
            Components = { new Canvas(Layer.TouchMark), new TouchMark { touchMarkObj = mark } },
            Children = { mark },
        };
    }

    public static SceneObject KeyCursor()
    {
        // Takes no taps, so what it surrounds can still be pressed.
        var frame = new SceneObject("frame") { Components = { new Picture("ui/cursor-frame") { TakesTaps = false }, new Group { Alpha = 0 }, new RectCursor() } };
        return new("KeyCursor")
        {
            Place = Place.Fill(),
            Components = { new Canvas(Layer.TouchMark - 1), new KeyCursor { frame = frame.Get<RectCursor>()! } },
            Children = { frame },
        };
    }
}
