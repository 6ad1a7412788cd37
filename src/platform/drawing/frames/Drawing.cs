using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// What a frame shows, written down step by step instead of drawn at once, so that it can be compared with the frame before.
/// It is drawn on like an <see cref="SKCanvas"/>; images and texts must stay alive until the frame has been drawn.
/// </summary>
public sealed class Drawing
{
    /// <summary>Parts of a pixel that calculating may lose.</summary>
    const float Rounding = 1 / 256f;

    readonly List<DrawingStep> steps = [];
    readonly List<DrawingMark> marks = [];
    readonly Stack<State> saved = [];
    State state;
    SKSizeI size;

    internal Span<DrawingStep> Steps => CollectionsMarshal.AsSpan(steps);

    /// <summary>Everything that leaves a trace, in drawing order; not what lies hidden behind something large.</summary>
    internal Span<DrawingMark> Marks => CollectionsMarshal.AsSpan(marks);

    /// <summary>From the present space to pixels.</summary>
    public Matrix3x2 Matrix
    {
        get => state.Matrix;
        set => state.Matrix = value;
    }

    public int SaveCount => saved.Count;

    // A straight line stays one, and an upright rectangle too.
    bool IsUpright => state.Matrix is { M12: 0, M21: 0 } or { M11: 0, M22: 0 };

    /// <summary>The picture that covers an area as a whole, over all others that do; none if that is a plain colour.</summary>
    /// <param name="tint">The colour in which it is seen.</param>
    /// <param name="light">The share of it that comes through what is spread over all of the area.</param>
    internal Sprite? FindGround(SKRectI area, out SKColor tint, out float light)
    {
        (tint, light) = (SKColors.White, 1);
        for (int i = steps.Count - 1; i >= 0; i--)
        {
            var step = steps[i];
            if (step is { Kind: StepKind.Rect, Paint.IsSolid: true } && step.Bounds.Contains(area))
                light *= 1 - step.Color.Alpha / 255f * (1 - Math.Max(step.Color.Red, Math.Max(step.Color.Green, step.Color.Blue)) / 255f);
            if (!step.Cover.Contains(area) && !IsMostlySeen(step, area)) continue;
            if (step.Kind == StepKind.Sprite) tint = step.Color.WithAlpha(255);
            return step.Subject as Sprite;
        }
        return null;

        // One that fades in or out, over another.
        static bool IsMostlySeen(DrawingStep step, SKRectI area) =>
            step is { Kind: StepKind.Sprite, Color.Alpha: > 127, Subject: Sprite { Pixels.IsOpaque: true } } && step.Bounds.Contains(area);
    }

    /// <summary>Begins anew for a picture with these pixels.</summary>
    internal void Start(SKRectI area)
    {
        foreach (ref var step in Steps)
            if (step.Subject is SKPath path) path.Dispose();
        steps.Clear();
        marks.Clear();
        saved.Clear();
        size = area.Size;
        state = new() { Matrix = Matrix3x2.Identity, Clip = area, Hiding = area, Group = -1, IsFree = true };
    }

    /// <summary>Shows a thing where and in the colour in which another drawing has shown it.</summary>
    internal void Hold(int mark, Drawing from, int fromMark)
    {
        ref DrawingMark now = ref Marks[mark], shown = ref from.Marks[fromMark];
        ref DrawingStep step = ref Steps[now.Step], shownStep = ref from.Steps[shown.Step];
        (now.Color, now.Frame) = (shown.Color, shown.Frame);
        step.Color = shown.Color;
        // A layer lies where its steps do.
        if (step.Kind == StepKind.Layer) return;
        now = shown with { Step = now.Step };
        (step.Matrix, step.Bounds, step.Cover) = (shownStep.Matrix, shownStep.Bounds, shownStep.Cover);
    }

    /// <summary>Draws at once on a canvas.</summary>
    public static void DrawOn(SKCanvas canvas, Action<Drawing> draw)
    {
        var drawing = new Drawing();
        var m = canvas.TotalMatrix;
        drawing.Start(canvas.DeviceClipBounds);
        drawing.Matrix = new(m.ScaleX, m.SkewY, m.SkewX, m.ScaleY, m.TransX, m.TransY);
        draw(drawing);
        new DrawingPlayer().Play(drawing, canvas, canvas.DeviceClipBounds);
    }

    /// <summary>Keeps matrix and clip until the <see cref="Restore"/>.</summary>
    public int Save()
    {
        saved.Push(state);
        return saved.Count - 1;
    }

    /// <summary>Collects what follows, up to the <see cref="Restore"/>, and lays it on as one picture.</summary>
    public int SaveLayer(SKPaint? paint = null)
    {
        int count = Save();
        var kind = paint == null ? null : PaintKind.Of(paint);
        var color = paint?.Color ?? SKColors.White;
        OpenGroup(new() { Kind = StepKind.Layer, Paint = kind, Color = color, Mark = marks.Count, IsFree = state.IsFree });
        marks.Add(new(state.Look, state.Look, color, state.Clip, steps.Count - 1, Stage.Frame));
        (state.Hiding, state.IsFree) = (SKRectI.Empty, true);
        state.IsSpread |= kind is { HasFilter: true };
        return count;
    }

    public void Restore()
    {
        int outer = saved.Peek().Group;
        while (state.Group != outer) CloseGroup();
        state = saved.Pop();
    }

    public void RestoreToCount(int count)
    {
        while (saved.Count > count) Restore();
    }

    public void Translate(float x, float y) => Matrix = Matrix3x2.CreateTranslation(x, y) * Matrix;

    public void Scale(float x, float y) => Matrix = Matrix3x2.CreateScale(x, y) * Matrix;

    public void RotateDegrees(float degrees) => Matrix = Matrix3x2.CreateRotation(degrees * MathF.PI / 180) * Matrix;

    public void Skew(float x, float y) => Matrix = new Matrix3x2(1, y, x, 1, 0, 0) * Matrix;

    public void ClipRect(SKRect rect, bool antialias = false)
    {
        // Such a clip cuts between the pixels.
        bool isSharp = IsUpright && !antialias;
        if (!state.IsSpread) state.Clip = SKRectI.Intersect(state.Clip, isSharp ? Centres(rect, Rounding) : Around(rect));
        state.IsFree &= isSharp;
        state.Hiding = isSharp ? SKRectI.Intersect(state.Hiding, Centres(rect, -Rounding)) : SKRectI.Empty;
        OpenGroup(new() { Kind = StepKind.ClipRect, Shape = rect, IsAntialias = antialias });
    }

    public void ClipRoundRect(SKRect rect, float radius)
    {
        if (!state.IsSpread) state.Clip = SKRectI.Intersect(state.Clip, Around(rect));
        (state.Hiding, state.IsFree) = (SKRectI.Empty, false);
        OpenGroup(new() { Kind = StepKind.ClipRoundRect, Shape = rect, Radius = radius });
    }

    public void DrawRect(SKRect rect, SKPaint paint) => Add(new() { Kind = StepKind.Rect, Shape = rect }, rect, paint);

    public void DrawRect(float x, float y, float width, float height, SKPaint paint) => DrawRect(SKRect.Create(x, y, width, height), paint);

    public void DrawRoundRect(SKRect rect, float radius, SKPaint paint) => Add(new() { Kind = StepKind.RoundRect, Shape = rect, Radius = radius }, rect, paint);

    public void DrawCircle(SKPoint middle, float radius, SKPaint paint)
    {
        var area = new SKRect(middle.X - radius, middle.Y - radius, middle.X + radius, middle.Y + radius);
        Add(new() { Kind = StepKind.Circle, Shape = area, Radius = radius }, area, paint);
    }

    public void DrawLine(SKPoint from, SKPoint to, SKPaint paint) =>
        Add(new() { Kind = StepKind.Line, Shape = new(from.X, from.Y, to.X, to.Y) }, new SKRect(from.X, from.Y, to.X, to.Y).Standardized, paint);

    public void DrawPath(SKPath path, SKPaint paint) => Add(new() { Kind = StepKind.Path, Subject = new SKPath(path) }, path.Bounds, paint);

    public void DrawText(SKTextBlob text, float x, float y, SKPaint paint)
    {
        var area = text.Bounds;
        area.Offset(x, y);
        Add(new() { Kind = StepKind.Text, Subject = text, Shape = new(x, y, x, y) }, area, paint);
    }

    /// <summary>Draws coloured triangles, tinted by the paint.</summary>
    public void DrawMesh(Mesh mesh, SKPaint paint) => Add(new() { Kind = StepKind.Mesh, Subject = mesh }, mesh.Bounds, paint);

    public void DrawImage(SKImage image, SKRect source, SKRect target, SKPaint paint) =>
        Add(new() { Kind = StepKind.Image, Subject = image, Source = source, Shape = target }, target, paint);

    /// <summary>Fills a rectangle with a sprite, its free edge included.</summary>
    public void DrawSprite(Sprite sprite, SKRect target, SKPaint paint)
    {
        sprite.Pixels.FitTo(target.Width / sprite.Source.Width, state.Matrix);
        Add(new() { Kind = StepKind.Image, Subject = sprite, Source = sprite.Source, Shape = target }, target, paint);
    }

    /// <summary>Fills a rectangle with a part of a sprite's image, tinted.</summary>
    internal void DrawSprite(Sprite sprite, SKRect source, SKRect target, SKColor color)
    {
        sprite.Pixels.FitTo(target.Width / source.Width, state.Matrix);
        Add(new() { Kind = StepKind.Sprite, Subject = sprite, Source = source, Shape = target, Color = color }, target, color.Alpha == 255 && sprite.Pixels.IsOpaque);
    }

    /// <summary>Fills a rectangle with a whole sprite whose borders keep their size.</summary>
    internal void DrawSliced(Sprite sprite, SKRect target, SKColor color) =>
        Add(new() { Kind = StepKind.Sliced, Subject = sprite, Source = sprite.Source, Shape = target, Color = color }, target, isOpaque: false);

    void Add(DrawingStep step, SKRect area, SKPaint paint)
    {
        step.Paint = PaintKind.Of(paint);
        step.Color = paint.Color;
        Add(step, step.Paint.Grow(area), step.Kind == StepKind.Rect && step.Paint.IsSolid && step.Color.Alpha == 255);
    }

    /// <param name="area">The space that the step takes; none if that can't be told.</param>
    void Add(DrawingStep step, SKRect? area, bool isOpaque)
    {
        step.Matrix = state.Matrix;
        step.Bounds = area is { } known && !state.IsSpread ? SKRectI.Intersect(state.Clip, Around(known)) : state.Clip;
        if (!step.Bounds.HasPixels()) return;
        step.IsFree = state.IsFree;
        if (isOpaque && !state.Hiding.IsEmpty && IsUpright) step.Cover = SKRectI.Intersect(state.Hiding, Inside(step.Shape));
        if (IsLarge(step.Cover)) ForgetBehind(step.Cover);
        ulong look = step.LookIn(state.Look, out ulong thing);
        marks.Add(new(thing, look, step.Color, step.Bounds, steps.Count, Stage.Frame));
        steps.Add(step);
    }

    /// <summary>Whether an opaque thing takes more than half of the picture. Then it is worth to forget what moves behind it.</summary>
    bool IsLarge(SKRectI cover) => 2L * cover.Width * cover.Height > (long)size.Width * size.Height;

    void ForgetBehind(SKRectI cover) => marks.RemoveAll(mark => cover.Contains(mark.Bounds));

    /// <summary>Begins a clip or layer; whatever is drawn in it looks different for it.</summary>
    void OpenGroup(DrawingStep group)
    {
        group.Matrix = state.Matrix;
        group.Bounds = state.Clip;
        group.End = state.Group;
        state.Look = group.LookIn(state.Look, out _);
        state.Group = steps.Count;
        steps.Add(group);
    }

    void CloseGroup()
    {
        ref var group = ref Steps[state.Group];
        state.Group = group.End;
        group.End = steps.Count;
        if (group.Kind == StepKind.Layer && group.Paint is null or { IsPlain: true, HasFilter: false })
        {
            // The layer need be no larger than what is on it.
            var inside = SKRectI.Empty;
            foreach (var mark in Marks[(group.Mark + 1)..]) inside = inside.IsEmpty ? mark.Bounds : SKRectI.Union(inside, mark.Bounds);
            group.Bounds = Marks[group.Mark].Bounds = inside;
        }
        steps.Add(new() { Kind = StepKind.End });
    }

    /// <summary>All pixels that a shape can touch, its softened edge included.</summary>
    SKRectI Around(SKRect shape)
    {
        var area = ToPixels(shape);
        area.Inflate(1, 1);
        return Whole(MathF.Floor(area.Left), MathF.Floor(area.Top), MathF.Ceiling(area.Right), MathF.Ceiling(area.Bottom));
    }

    /// <summary>The pixels whose middles lie in an upright rectangle.</summary>
    /// <param name="more">What lies this close to the edge counts too, or for a negative distance doesn't: drawing may round it either way.</param>
    SKRectI Centres(SKRect shape, float more)
    {
        var area = ToPixels(shape);
        return Whole(MathF.Floor(area.Left + 0.5f - more), MathF.Floor(area.Top + 0.5f - more), MathF.Ceiling(area.Right - 0.5f + more), MathF.Ceiling(area.Bottom - 0.5f + more));
    }

    /// <summary>The pixels that lie in an upright rectangle completely.</summary>
    SKRectI Inside(SKRect shape)
    {
        var area = ToPixels(shape);
        return Whole(MathF.Ceiling(area.Left - Rounding), MathF.Ceiling(area.Top - Rounding), MathF.Floor(area.Right + Rounding), MathF.Floor(area.Bottom + Rounding));
    }

    static SKRectI Whole(float left, float top, float right, float bottom)
    {
        // Far outside of any screen numbers would run over.
        const float far = 1e6f;
        return new((int)Math.Clamp(left, -far, far), (int)Math.Clamp(top, -far, far), (int)Math.Clamp(right, -far, far), (int)Math.Clamp(bottom, -far, far));
    }

    SKRect ToPixels(SKRect shape)
    {
        var m = state.Matrix;
        var middle = Vector2.Transform(new(shape.MidX, shape.MidY), m);
        float width = (MathF.Abs(m.M11) * shape.Width + MathF.Abs(m.M21) * shape.Height) / 2;
        float height = (MathF.Abs(m.M12) * shape.Width + MathF.Abs(m.M22) * shape.Height) / 2;
        return new(middle.X - width, middle.Y - height, middle.X + width, middle.Y + height);
    }

    struct State
    {
        public Matrix3x2 Matrix;

        /// <summary>The pixels that can be reached.</summary>
        public SKRectI Clip;

        /// <summary>Stands for all clips and layers around what is drawn now.</summary>
        public ulong Look;

        /// <summary>The innermost clip or layer.</summary>
        public int Group;

        /// <summary>Where an opaque thing hides everything below it; in a layer or behind a soft edge it needn't.</summary>
        public SKRectI Hiding;

        /// <inheritdoc cref="DrawingStep.IsFree"/>
        public bool IsFree;

        /// <summary>A filter around what is drawn now may carry it anywhere within the clip.</summary>
        public bool IsSpread;
    }
}
