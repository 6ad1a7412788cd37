using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>Tells when a finger flicks over its object to the side. One that has come to rest before it leaves doesn't count.</summary>
/// <param name="flicked">Gets the way to the page that is wanted: −1 for the one at the left, 1 for the one at the right.</param>
/// <param name="screen">While it is busy, such as with the last page, no flick can begin.</param>
public sealed class FlickHandler(Action<int> flicked, ControllerBase? screen = null) : Component, IDraggable
{
    /// <summary>Units a second.</summary>
    const float Slowest = 100;

    Vector2 lastMove;
    double lastMoveTime;
    bool counts;

    public void OnDragBegin(PointerEvent pointer) => (lastMove, counts) = (Vector2.Zero, screen is null or { m_mode: ControllerBase.MODE_MAIN });

    public void OnDrag(PointerEvent pointer) => (lastMove, lastMoveTime) = (pointer.Delta, Stage.Time);

    public void OnDragEnd(PointerEvent pointer)
    {
        double seconds = Math.Max(Stage.Time - lastMoveTime, Stage.Delta);
        if (counts && MathF.Abs(lastMove.X) / seconds >= Slowest) flicked(lastMove.X > 0 ? -1 : 1);
    }
}
