using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>A panel that slides in from an edge of the screen, over what is dimmed behind it, and back out. A tap beside it closes it too.</summary>
public abstract class SlidingPanel(string address, SlidingPanel.Edge edge) : LoadedScreen(address)
{
    const float SlideSeconds = 0.25f;

    Vector2 place;

    Vector2 Outside => place + Stage.CanvasSize * edge switch
    {
        Edge.Left => new(-1, 0),
        Edge.Right => new(1, 0),
        Edge.Bottom => new(0, -1),
        _ => new Vector2(0, 1),
    };

    protected override Steps PlayView()
    {
        place = content!.Rect.Position;
        inputBlocker?.setAction(stopByTap);
        return Slide(Outside, place, Ease.OutCubic);
    }

    protected override Steps PlayHide() => Slide(content!.Rect.Position, Outside, Ease.InCubic);

    void stopByTap() => WhenOpen(SEType.s_return, stop);

    Steps Slide(Vector2 from, Vector2 to, Func<float, float> ease)
    {
        Tween.Stop(content!, "slide");
        Tween.Value(content!, "slide", from, to, SlideSeconds, position => content!.Rect.Position = position, ease);
        yield return Wait.Seconds(SlideSeconds);
    }

    /// <summary>Where the panel comes from.</summary>
    public enum Edge { Left, Right, Bottom, Top }
}
