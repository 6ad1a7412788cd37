using SkiaSharp;

namespace Zuvanta.Shell;

/// <summary>Pages that follow each other in a ring. They are turned by arrows or a swipe, and dots tell which one is shown.</summary>
public sealed class RecordCarousel : Component, IDraggable
{
    const float carouselWidth = 1100, Seconds = 0.3f;

    /// <summary>The share of the screen over which a finger has to move.</summary>
    const float Swipe = 0.1f;

    static readonly SKColor now = Palette.Vermilion, other = Palette.White;

    readonly List<SceneObject> pages = [];
    Fill[] dots = [];
    int index;
    bool movingCarousel;

    /// <summary>Holds the pages, and cuts off what is beside the present one.</summary>
    public required SceneObject recordCardsParent { get; init; }

    /// <summary>Holds the dots.</summary>
    public required SceneObject profileCirclesParent { get; init; }

    public void Fill(IEnumerable<SceneObject> built)
    {
        foreach (var page in built)
        {
            page.ActiveSelf = pages.Count == 0;
            pages.Add(Stage.Place(page, recordCardsParent));
        }
        dots = [.. pages.Select((_, place) => Stage.Place(Dot(place - (pages.Count - 1) / 2f), profileCirclesParent).Find<Fill>("now")!)];
        MarkDots();
    }

    /// <param name="direction">1 for the next page, −1 for the one before.</param>
    public void MoveCarousel(int direction)
    {
        if (movingCarousel || pages.Count < 2) return;
        movingCarousel = true;
        OutGameAPIDataManager.PlayMoveSE();
        var left = pages[index];
        var next = pages[index = Tools.RepeatInt(index + direction, pages.Count)];
        next.ActiveSelf = true;
        MarkDots();
        Tween.Value(Object, "turn", 0, 1, Seconds, way =>
        {
            left.Rect.Position = new(-direction * way * carouselWidth, 0);
            next.Rect.Position = new(direction * (1 - way) * carouselWidth, 0);
        }, Ease.OutExpo, completed: EndTurn);
    }

    public void OnDragBegin(PointerEvent pointer) { }

    public void OnDrag(PointerEvent pointer) { }

    /// <summary>Only where the finger leaves the page counts.</summary>
    public void OnDragEnd(PointerEvent pointer)
    {
        float way = pointer.Position.X - pointer.PressPosition.X;
        if (MathF.Abs(way) > Stage.CanvasSize.X * Swipe) MoveCarousel(way < 0 ? 1 : -1);
    }

    void EndTurn()
    {
        foreach (var (place, page) in pages.Index()) page.ActiveSelf = place == index;
        pages[index].Rect.Position = default;
        movingCarousel = false;
    }

    void MarkDots()
    {
        foreach (var (place, dot) in dots.Index()) dot.Color = place == index ? now : other;
    }

    static SceneObject Dot(float place) => new("dot")
    {
        Place = Place.Centre(24, 24, place * 40, 0),
        Components = { new Fill(Palette.SoftInk) { Radius = 12, TakesTaps = false } },
        Children = { new SceneObject("now") { Place = Place.Fill(3, 3, 3, 3), Components = { new Fill(other) { Radius = 9, TakesTaps = false } } } },
    };
}
