using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

// How the world gets onto the screen: size of the window, drawing, and what lies under a point.
public static partial class Stage
{
    /// <summary>Frames for each step of petals, snow and the like where drawing is dear.</summary>
    internal const int SceneryFrames = 4;

    /// <summary>The same for what is thrown into the air to be looked at.</summary>
    internal const int FlightFrames = 2;

    static readonly Painter painter = new();
    static readonly Drawing drawing = new();
    static readonly DrawingPlayer player = new();
    static readonly SKPaint surround = new();
    static readonly List<Canvas> layers = [];
    static Canvas[]? sortedFrom;
    static int sortedOrders;

    /// <summary>There is no graphics card. Then what moves by itself and slowly moves in fewer steps.</summary>
    internal static bool IsDear { get; set; }

    /// <summary>Pixels of the window.</summary>
    public static Vector2 ScreenSize { get; private set; } = CanvasSize;

    static SKRectI ScreenArea => SKRectI.Create((int)ScreenSize.X, (int)ScreenSize.Y);

    /// <summary>Pixels for one layout unit.</summary>
    public static float ScreenScale => Math.Min(ScreenSize.X / CanvasSize.X, ScreenSize.Y / CanvasSize.Y);

    /// <summary>What fills the window beside the canvas when their shapes differ.</summary>
    public static SKColor Surround { get; set; } = new(0x0E, 0x0B, 0x18);

    /// <summary>What lies beside the canvas in a wider window.</summary>
    public static Wings Wings { get; } = new();

    /// <summary>Tells the stage how large the picture is that it will be drawn on.</summary>
    public static void SetScreen(int width, int height) => ScreenSize = new(Math.Max(1, width), Math.Max(1, height));

    /// <summary>A point of the window (pixels from the upper left corner) in the world.</summary>
    public static Vector2 ScreenToWorld(Vector2 pixel) =>
        new((pixel.X - ScreenSize.X / 2) / ScreenScale, (ScreenSize.Y / 2 - pixel.Y) / ScreenScale);

    /// <summary>A point of the world in the window.</summary>
    public static Vector2 WorldToScreen(Vector2 world) =>
        new(ScreenSize.X / 2 + world.X * ScreenScale, ScreenSize.Y / 2 - world.Y * ScreenScale);

    /// <summary>Draws the present state of everything.</summary>
    public static void Draw(SKCanvas canvas)
    {
        Draw(drawing);
        player.Play(drawing, canvas, ScreenArea);
    }

    /// <summary>Writes down what the present state of everything looks like.</summary>
    internal static void Draw(Drawing drawing)
    {
        drawing.Start(ScreenArea);
        surround.Color = Surround;
        drawing.DrawRect(ScreenArea, surround);
        Vector2 corner = WorldToScreen(new(-CanvasSize.X / 2, CanvasSize.Y / 2)), size = CanvasSize * ScreenScale;
        var stage = SKRect.Create(corner.X, corner.Y, size.X, size.Y);
        drawing.Save();
        drawing.ClipRect(stage);
        painter.Start(drawing, Matrix3x2.CreateScale(ScreenScale, -ScreenScale) * Matrix3x2.CreateTranslation(ScreenSize / 2));
        painter.DrawChildren(Scene, 1);
        painter.DrawChildren(Persistent, 1);
        foreach (var layer in SortedLayers()) painter.DrawLayer(layer);
        drawing.Restore();
        Wings.Draw(drawing, stage);
    }

    /// <summary>A picture of the present state, of the size given by <see cref="SetScreen"/>.</summary>
    public static SKImage TakePicture()
    {
        var info = new SKImageInfo((int)ScreenSize.X, (int)ScreenSize.Y);
        if (PictureStore.IsPlain)
        {
            using var sheet = new PixelSheet(info.Width, info.Height);
            Draw(drawing);
            PictureFiller.Prepare(drawing);
            player.Play(drawing, sheet, ScreenArea);
            return sheet.Surface.Snapshot();
        }
        using var surface = PictureStore.CreateSurface(info) ?? SKSurface.Create(info);
        Draw(surface.Canvas);
        var picture = surface.Snapshot();
        if (!picture.IsTextureBacked) return picture;
        using (picture) return picture.ToRasterImage(true);
    }

    /// <summary>The object whose graphic lies on top at a point of the world and catches taps; none if nothing does.</summary>
    public static SceneObject? ObjectAt(Vector2 world)
    {
        var sorted = SortedLayers();
        for (int i = sorted.Count - 1; i >= 0; i--)
        {
            var subject = sorted[i].Object;
            if (IsReachable(subject, world) && HitIn(subject, world) is { } hit) return hit;
        }
        return HitInChildren(Persistent, world) ?? HitInChildren(Scene, world);
    }

    /// <summary>Canvases from the lowest order to the highest, equal ones in the order of activation.</summary>
    static List<Canvas> SortedLayers()
    {
        var all = FindAll<Canvas>();
        int orders = 17;
        foreach (var canvas in all) orders = orders * 31 + canvas.Order;
        if (all == sortedFrom && orders == sortedOrders) return layers;
        sortedFrom = all;
        sortedOrders = orders;
        layers.Clear();
        layers.AddRange(all.Where(static canvas => !canvas.IsOffStage).OrderBy(static canvas => canvas.Order));
        return layers;
    }

    /// <summary>Whether no group or mask above a canvas keeps the point from it.</summary>
    static bool IsReachable(SceneObject subject, Vector2 world)
    {
        for (var up = subject.Parent; up != null; up = up.Parent)
            if (Shuts(up, world)) return false;
        return true;
    }

    static bool Shuts(SceneObject subject, Vector2 world) =>
        subject.Group is { Enabled: true, CatchesTaps: false } || subject.Mask is { Enabled: true } && !subject.Rect.Contains(world);

    static SceneObject? HitInChildren(SceneObject parent, Vector2 world)
    {
        for (int i = parent.ChildList.Count - 1; i >= 0; i--)
        {
            var child = parent.ChildList[i];
            if (child.IsActive && child.Canvas is not { Enabled: true } && HitIn(child, world) is { } hit) return hit;
        }
        return null;
    }

    static SceneObject? HitIn(SceneObject subject, Vector2 world)
    {
        if (Shuts(subject, world)) return null;
        if (HitInChildren(subject, world) is { } below) return below;
        if (subject.Graphics is not { } graphics) return null;
        foreach (var graphic in graphics)
            if (graphic.IsHitAt(world)) return subject;
        return null;
    }
}
