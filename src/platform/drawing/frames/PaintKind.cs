using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>How shapes are painted, apart from their colour. Equal paints share one, so that two frames can be compared.</summary>
sealed class PaintKind
{
    const int MostKept = 1000;

    [ThreadStatic] static Dictionary<Traits, PaintKind>? known;
    static int lastNumber;

    readonly SKPaint paint;
    readonly bool isPlainFill;

    /// <summary>No other has the same.</summary>
    public int Number { get; } = Interlocked.Increment(ref lastNumber);

    /// <summary>It changes nothing where nothing is painted.</summary>
    public bool IsPlain { get; }

    /// <summary>What is painted can appear in other places.</summary>
    public bool HasFilter { get; }

    /// <summary>Fills a shape evenly, so that nothing below shines through an opaque colour.</summary>
    public bool IsSolid { get; }

    /// <summary>Adds its light to what is there, and changes it in no other way.</summary>
    public bool IsLight { get; }

    PaintKind(SKPaint source, Traits traits)
    {
        // The copy also keeps the filters alive, so that no later one can be taken for them.
        paint = source.Clone();
        IsPlain = traits.Blending is SKBlendMode.SrcOver or SKBlendMode.Plus;
        HasFilter = traits.ImageFilter != 0;
        isPlainFill = traits is { Style: SKPaintStyle.Fill, MaskFilter: 0, ImageFilter: 0, PathEffect: 0 };
        bool isPure = isPlainFill && traits is { Shader: 0, ColorFilter: 0 };
        IsSolid = isPure && traits.Blending == SKBlendMode.SrcOver;
        IsLight = isPure && traits.Blending == SKBlendMode.Plus;
    }

    public static PaintKind Of(SKPaint paint)
    {
        known ??= [];
        var traits = new Traits(paint);
        if (known.TryGetValue(traits, out var kind)) return kind;
        // Whoever makes filters anew for each frame must not fill the memory.
        if (known.Count >= MostKept) known.Clear();
        return known[traits] = new PaintKind(paint, traits);
    }

    /// <summary>A paint of this kind that its owner may change.</summary>
    public SKPaint Copy() => paint.Clone();

    /// <summary>The area that a shape takes with its stroke and blur; none if that can't be told.</summary>
    public SKRect? Grow(SKRect shape) => isPlainFill ? shape : paint.GetFastBounds(shape, out var grown) ? grown : null;

    readonly record struct Traits(SKPaintStyle Style, float Width, float Miter, SKStrokeCap Cap, SKStrokeJoin Join, SKBlendMode Blending,
        bool IsAntialias, bool IsDithered, nint Shader, nint ColorFilter, nint MaskFilter, nint ImageFilter, nint PathEffect)
    {
        public Traits(SKPaint paint) : this(paint.Style, paint.StrokeWidth, paint.StrokeMiter, paint.StrokeCap, paint.StrokeJoin, paint.BlendMode,
            paint.IsAntialias, paint.IsDither, paint.Shader?.Handle ?? 0, paint.ColorFilter?.Handle ?? 0, paint.MaskFilter?.Handle ?? 0,
            paint.ImageFilter?.Handle ?? 0, paint.PathEffect?.Handle ?? 0)
        {
        }
    }
}
