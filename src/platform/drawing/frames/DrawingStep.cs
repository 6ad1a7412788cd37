using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>One step of a <see cref="Drawing"/> with all that decides how it looks.</summary>
struct DrawingStep
{
    public StepKind Kind;

    /// <summary>From the shape's space to pixels.</summary>
    public Matrix3x2 Matrix;

    /// <summary>The part of an image that is shown.</summary>
    public SKRect Source;

    /// <summary>The rectangle that is drawn or left open, the ends of a line, or the point at which a text begins.</summary>
    public SKRect Shape;

    /// <summary>Of a circle or of rounded corners.</summary>
    public float Radius;

    /// <summary>The image, sprite, text, path or mesh.</summary>
    public object? Subject;

    /// <summary>The pixels of a sprite if they can be drawn directly, and how many times coarser they are than its image.</summary>
    public PixelMap Pixels;

    /// <inheritdoc cref="Pixels"/>
    public int Coarseness;

    /// <summary>All but the colour; none for sprites, which know only a tint.</summary>
    public PaintKind? Paint;

    public SKColor Color;
    public bool IsAntialias;

    /// <summary>The pixels that the step can touch.</summary>
    public SKRectI Bounds;

    /// <summary>Nothing but that limits it in its layer: no soft edge lies around it.</summary>
    public bool IsFree;

    /// <summary>The pixels of which nothing from before is seen any more.</summary>
    public SKRectI Cover;

    /// <summary>For a clip or layer: where its end is; while it is open, the one around it.</summary>
    public int End;

    /// <summary>For a layer: its place among the marks.</summary>
    public int Mark;

    /// <summary>Differs for everything that looks different apart from its colour, together with the clips and layers around it.</summary>
    /// <param name="thing">The same wherever it is drawn.</param>
    public readonly ulong LookIn(ulong surroundings, out ulong thing)
    {
        ulong hash = surroundings;
        void Add(float a, float b) => Mix((uint)BitConverter.SingleToInt32Bits(a) | (ulong)BitConverter.SingleToUInt32Bits(b) << 32);
        void Mix(ulong value)
        {
            hash = (hash ^ value) * 0x9E3779B97F4A7C15;
            hash ^= hash >> 29;
        }

        Mix((ulong)Kind << 1 | (IsAntialias ? 1UL : 0));
        Mix((ulong)(Paint?.Number ?? 0) << 32 | BitConverter.SingleToUInt32Bits(Radius));
        Add(Source.Left, Source.Top);
        Add(Source.Right, Source.Bottom);
        Add(Shape.Left, Shape.Top);
        Add(Shape.Right, Shape.Bottom);
        switch (Subject)
        {
            case SKImage image: Mix(image.UniqueId); break;
            case SKTextBlob text: Mix(text.UniqueId); break;
            case Mesh mesh: Mix((uint)mesh.Number); break;
            case Sprite sprite:
                Mix((uint)sprite.Pixels.Look);
                Add(sprite.Slice.Left, sprite.Slice.Top);
                Add(sprite.Slice.Right, sprite.Slice.Bottom);
                break;
            case SKPath path:
                Span<SKPoint> points = stackalloc SKPoint[4];
                using (var parts = path.CreateRawIterator())
                {
                    for (SKPathVerb verb; (verb = parts.Next(points)) != SKPathVerb.Done;)
                    {
                        Mix((ulong)verb);
                        foreach (var point in points) Add(point.X, point.Y);
                        if (verb == SKPathVerb.Conic) Add(parts.ConicWeight(), 0);
                    }
                }
                Mix((ulong)path.FillType);
                break;
        }
        thing = hash;
        // A layer lies where its steps do.
        if (Kind == StepKind.Layer) return hash;
        Add(Matrix.M11, Matrix.M12);
        Add(Matrix.M21, Matrix.M22);
        Add(Matrix.M31, Matrix.M32);
        return hash;
    }
}
