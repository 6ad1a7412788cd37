using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Brings a <see cref="Drawing"/> onto a canvas. Neighbours in drawing order whose pictures share an atlas go out together,
/// which is many times cheaper than one call each; what can't be seen is left out.
/// </summary>
sealed class DrawingPlayer
{
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    /// <summary>Never looks for smaller copies of an image, which costs time for every pixel.</summary>
    public static readonly SKSamplingOptions Plain = new(SKFilterMode.Linear);

    const int MostKept = 500;

    readonly SKPaint paint = new() { IsAntialias = true };
    readonly Dictionary<uint, SKColorFilter> tints = [];
    readonly Dictionary<PaintKind, SKPaint> paints = [];
    readonly SpriteBatch batch = new();
    readonly SoftwareLayers layers = new();
    readonly Stack<Group> groups = [];

    /// <summary>Counts the pixels of all that is drawn, one over the other.</summary>
    public long Pixels { get; set; }

    /// <summary>Between two frames: gives back what it hasn't needed for long.</summary>
    public void Tidy() => layers.Tidy();

    /// <summary>Draws the part of the picture that lies in an area.</summary>
    public void Play(Drawing drawing, SKCanvas canvas, SKRectI area) => Play(drawing, new Target(canvas, default), area, 0, int.MaxValue);

    /// <summary>Draws some of the steps in an area of plain memory, from one to before another. Both lie outside of any layer.</summary>
    public void Play(Drawing drawing, PixelSheet onto, SKRectI area, int from = 0, int to = int.MaxValue) =>
        Play(drawing, new Target(onto.Surface.Canvas, onto.Pixels), area, from, to);

    void Play(Drawing drawing, Target target, SKRectI area, int from, int to)
    {
        var steps = drawing.Steps;
        to = Math.Min(to, steps.Length);
        int first = Math.Max(from, FindCover(steps[..to], area)), state = target.Canvas.Save();
        target.Canvas.ResetMatrix();
        target.Canvas.ClipRect(area);
        for (int i = 0; i < steps.Length; i++)
        {
            ref readonly var step = ref steps[i];
            if (step.Kind == StepKind.End) target = Close(target, steps, area);
            else if (step.Kind <= StepKind.Layer)
            {
                if (step.End < first || i >= to || !step.Bounds.IntersectsWith(area)) i = step.End;
                else target = Open(target, step, i, area);
            }
            else if (i >= first && i < to && step.Bounds.IntersectsWith(area)) Draw(target, step, SKRectI.Intersect(step.Bounds, area));
        }
        batch.Send(target.Canvas);
        target.Canvas.RestoreToCount(state);
    }

    /// <summary>The last step that hides everything before it in the whole area.</summary>
    static int FindCover(ReadOnlySpan<DrawingStep> steps, SKRectI area)
    {
        for (int i = steps.Length - 1; i > 0; i--)
            if (steps[i].Cover.Contains(area)) return i;
        return 0;
    }

    /// <summary>Begins a clip or layer and answers on what its steps are drawn.</summary>
    Target Open(Target target, in DrawingStep step, int place, SKRectI area)
    {
        var canvas = target.Canvas;
        batch.Send(canvas);
        var layer = target.IsPlain ? layers.Open(step, target.Pixels, area) : null;
        groups.Push(new(place, target, layer));
        if (layer != null) return new(layer.Surface.Canvas, layer.Pixels);
        if (step.Kind == StepKind.Layer)
        {
            canvas.ResetMatrix();
            canvas.SaveLayer(step.Bounds, PaintOf(step));
            // Nobody knows where Skia keeps it.
            return new(canvas, default);
        }
        canvas.Save();
        canvas.SetMatrix(step.Matrix.ToSkia());
        if (step.Kind == StepKind.ClipRect) canvas.ClipRect(step.Shape, SKClipOperation.Intersect, step.IsAntialias);
        else canvas.ClipRoundRect(new SKRoundRect(step.Shape, step.Radius), SKClipOperation.Intersect, true);
        return target;
    }

    Target Close(Target target, ReadOnlySpan<DrawingStep> steps, SKRectI area)
    {
        batch.Send(target.Canvas);
        var group = groups.Pop();
        if (group.Layer == null) target.Canvas.Restore();
        else layers.Close(steps[group.Step], group.Layer, group.Around.Pixels, area);
        return group.Around;
    }

    void Draw(Target target, in DrawingStep step, SKRectI area)
    {
        Pixels += (long)area.Width * area.Height;
        if (target.IsPlain)
        {
            batch.Send(target.Canvas);
            if (PictureFiller.TryDraw(step, target.Pixels, area)) return;
        }
        if (batch.TryAdd(step, target.Canvas)) return;
        batch.Send(target.Canvas);
        Draw(step, target.Canvas);
    }

    void Draw(in DrawingStep step, SKCanvas canvas)
    {
        canvas.SetMatrix(step.Matrix.ToSkia());
        var shape = step.Shape;
        var own = PaintOf(step);
        switch (step.Kind)
        {
            case StepKind.Sprite: DrawImage(step, canvas, PaintOf(step.Color)); break;
            case StepKind.Sliced: DrawSliced((Sprite)step.Subject!, shape, PaintOf(step.Color), canvas); break;
            case StepKind.Image: DrawImage(step, canvas, own!); break;
            case StepKind.Rect: canvas.DrawRect(shape, own); break;
            case StepKind.RoundRect: canvas.DrawRoundRect(shape, step.Radius, step.Radius, own); break;
            case StepKind.Circle: canvas.DrawCircle(shape.MidX, shape.MidY, step.Radius, own); break;
            case StepKind.Line: canvas.DrawLine(shape.Left, shape.Top, shape.Right, shape.Bottom, own); break;
            case StepKind.Path: canvas.DrawPath((SKPath)step.Subject!, own); break;
            case StepKind.Text: canvas.DrawText((SKTextBlob)step.Subject!, shape.Left, shape.Top, own); break;
            case StepKind.Mesh: canvas.DrawVertices(((Mesh)step.Subject!).Vertices, SKBlendMode.Modulate, own); break;
            default: throw new InvalidOperationException($"{step.Kind} draws nothing.");
        }
    }

    static void DrawImage(in DrawingStep step, SKCanvas canvas, SKPaint paint)
    {
        if (step.Subject is Sprite { Pixels: var pixels })
        {
            var source = step.Source.Shrunk(pixels.Coarseness);
            canvas.DrawImage(pixels.Drawn, source, step.Shape, NeedsSmaller(step, source) ? Smooth : Plain, paint);
        }
        else canvas.DrawImage((SKImage)step.Subject!, step.Source, step.Shape, Smooth, paint);
    }

    /// <summary>Whether a smaller copy of the image would be taken: that happens from about half its size on.</summary>
    static bool NeedsSmaller(in DrawingStep step, SKRect source)
    {
        const float least = 0.55f;
        var m = step.Matrix;
        float across = step.Shape.Width / source.Width, down = step.Shape.Height / source.Height;
        return Math.Min((m.M11 * m.M11 + m.M12 * m.M12) * across * across, (m.M21 * m.M21 + m.M22 * m.M22) * down * down) < least * least;
    }

    static void DrawSliced(Sprite sprite, SKRect bounds, SKPaint paint, SKCanvas canvas)
    {
        // Corners keep their size, so the rectangle is given in the image's own pixels.
        var image = sprite.Pixels.Drawn;
        float scale = sprite.Scale / sprite.Pixels.Coarseness;
        canvas.Translate(bounds.Left, bounds.Top);
        canvas.Scale(1 / scale);
        canvas.DrawImageLattice(image, sprite.Lattice, new(0, 0, bounds.Width * scale, bounds.Height * scale), SKFilterMode.Linear, paint);
    }

    /// <summary>Own copies of the paints, because others may draw at the same time.</summary>
    SKPaint? PaintOf(in DrawingStep step)
    {
        if (step.Paint is not { } kind) return null;
        if (!paints.TryGetValue(kind, out var own))
        {
            if (paints.Count > MostKept) Clear(paints);
            paints[kind] = own = kind.Copy();
        }
        own.Color = step.Color;
        return own;
    }

    SKPaint PaintOf(SKColor color)
    {
        paint.Color = SKColors.White.WithAlpha(color.Alpha);
        paint.ColorFilter = TintOf(color);
        return paint;
    }

    SKColorFilter? TintOf(SKColor color)
    {
        uint key = (uint)color | 0xFF000000;
        if (key == 0xFFFFFFFF) return null;
        if (tints.TryGetValue(key, out var tint)) return tint;
        if (tints.Count > MostKept) Clear(tints);
        return tints[key] = SKColorFilter.CreateBlendMode(new SKColor(key), SKBlendMode.Modulate);
    }

    static void Clear<TKey, T>(Dictionary<TKey, T> kept) where TKey : notnull where T : IDisposable
    {
        foreach (var old in kept.Values) old.Dispose();
        kept.Clear();
    }

    /// <param name="Pixels">Those of the canvas if they lie in plain memory.</param>
    readonly record struct Target(SKCanvas Canvas, PixelMap Pixels)
    {
        public bool IsPlain => Pixels.Data != 0;
    }

    /// <summary>A clip or layer that is open, and what was drawn on before it.</summary>
    readonly record struct Group(int Step, Target Around, PixelSheet? Layer);
}
