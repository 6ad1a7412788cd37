using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>A list without end: an item that leaves at one side comes in again at the other.</summary>
public sealed class InfiniteScroll : Component
{
    const float StepSeconds = 0.25f;

    /// <summary>Marks of the visible area's two ends.</summary>
    public required SceneObject topCursor, bottomCursor;

    /// <summary>Holds the items, two at least.</summary>
    public required SceneObject panelTr;

    public bool verticalScroll = true, horizontalScroll;

    bool scrolling;

    /// <summary>Moves the list on by one item, up or down.</summary>
    public void ScrollClick(int direction)
    {
        if (!scrolling) Run(Scroll(direction));
    }

    protected override void OnFrame()
    {
        if (verticalScroll) Recycle(static point => point.Y, Vector2.UnitY);
        else if (horizontalScroll) Recycle(static point => -point.X, -Vector2.UnitX);
    }

    protected override void OnDisable() => scrolling = false;

    Steps Scroll(int direction)
    {
        scrolling = true;
        var start = panelTr.Rect.LocalPosition;
        var goal = start + new Vector2(0, (PositionOf(0).Y - PositionOf(1).Y) * direction);
        for (float timer = 0; timer < StepSeconds;)
        {
            timer += Stage.Delta;
            panelTr.Rect.LocalPosition = Tween.PassFunction(Tween.easeOutExpo, start, goal, timer / StepSeconds);
            yield return Wait.Frame;
        }
        scrolling = false;
    }

    /// <summary>Moves one item to the other end if the list no longer reaches over the visible area.</summary>
    void Recycle(Func<Vector2, float> along, Vector2 towardsFirst)
    {
        var items = panelTr.Children;
        SceneObject first = items[0], last = items[^1];
        float dist = MathF.Abs(along(PositionOf(0)) - along(PositionOf(1)));
        if (along(first.Rect.WorldPosition) < along(topCursor.Rect.WorldPosition))
        {
            last.Rect.LocalPosition = first.Rect.LocalPosition + towardsFirst * dist;
            last.SetAsFirstSibling();
        }
        else if (along(last.Rect.WorldPosition) > along(bottomCursor.Rect.WorldPosition))
        {
            first.Rect.LocalPosition = last.Rect.LocalPosition - towardsFirst * dist;
            first.SetAsLastSibling();
        }
    }

    Vector2 PositionOf(int item) => panelTr.Children[item].Rect.LocalPosition;
}
