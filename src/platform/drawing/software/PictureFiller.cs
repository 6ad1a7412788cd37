using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Draws pictures and meshes into plain memory, as far as the fillers can do it. The rest is left to Skia.</summary>
static class PictureFiller
{
    /// <summary>Finds the pixels of all pictures. Without them Skia draws everything.</summary>
    public static void Prepare(Drawing drawing)
    {
        if (!ImageFiller.IsSupported) return;
        foreach (ref var step in drawing.Steps)
            if (step.Subject is Sprite sprite) step.Pixels = sprite.Pixels.MapFor(ScaleOf(step, sprite), out step.Coarseness);
    }

    /// <summary>Draws a step within an area; false if it has to be drawn in another way. Several threads may do this with one drawing.</summary>
    public static bool TryDraw(in DrawingStep step, PixelMap onto, SKRectI area)
    {
        if (!step.IsFree || !ImageFiller.IsSupported || step.Paint is { IsSolid: false, IsLight: false }) return false;
        if (step.Subject is Mesh mesh) MeshFiller.Draw(mesh, step.Matrix, step.Color, step.Paint is { IsLight: true }, onto, area);
        else if (step.Pixels.Data == 0) return false;
        else if (step.Kind == StepKind.Sliced) return TryDrawSliced(step, (Sprite)step.Subject!, onto, area);
        else Draw(step, step.Source, step.Shape, onto, area);
        return true;
    }

    /// <summary>Pixels of the target for one of the image, in the direction in which there are fewer.</summary>
    static float ScaleOf(in DrawingStep step, Sprite sprite)
    {
        var m = step.Matrix;
        // The borders of a stretched picture decide.
        float across = step.Kind == StepKind.Sliced ? 1 / sprite.Scale : step.Shape.Width / step.Source.Width,
            down = step.Kind == StepKind.Sliced ? across : step.Shape.Height / step.Source.Height;
        return MathF.Sqrt(Math.Min((m.M11 * m.M11 + m.M12 * m.M12) * across * across, (m.M21 * m.M21 + m.M22 * m.M22) * down * down));
    }

    static void Draw(in DrawingStep step, SKRect source, SKRect shape, PixelMap onto, SKRectI area)
    {
        var place = Matrix3x2.CreateScale(step.Coarseness) * Matrix3x2.CreateTranslation(-source.Left, -source.Top)
            * Matrix3x2.CreateScale(shape.Width / source.Width, shape.Height / source.Height)
            * Matrix3x2.CreateTranslation(shape.Left, shape.Top) * step.Matrix;
        var tint = step.Paint == null ? step.Color : SKColors.White.WithAlpha(step.Color.Alpha);
        ImageFiller.Draw(step.Pixels, source.Shrunk(step.Coarseness), place, tint, step.Paint is { IsLight: true }, onto, area);
    }

    /// <summary>Draws a picture whose borders keep their size as nine. They meet between two pixels, so that no seam is seen.</summary>
    static bool TryDrawSliced(in DrawingStep step, Sprite sprite, PixelMap onto, SKRectI area)
    {
        var m = step.Matrix;
        if (m is not { M12: 0, M21: 0, M11: > 0, M22: > 0 }) return false;
        SKRect shape = step.Shape, source = sprite.Source, slice = sprite.Slice;
        if (slice.Left + slice.Right > shape.Width || slice.Top + slice.Bottom > shape.Height) return false;
        float scale = sprite.Scale;
        ReadOnlySpan<float> columns = [source.Left, source.Left + slice.Left * scale, source.Right - slice.Right * scale, source.Right],
            rows = [source.Top, source.Top + slice.Top * scale, source.Bottom - slice.Bottom * scale, source.Bottom],
            xs = [shape.Left, Between(shape.Left + slice.Left, m.M11, m.M31), Between(shape.Right - slice.Right, m.M11, m.M31), shape.Right],
            ys = [shape.Top, Between(shape.Top + slice.Top, m.M22, m.M32), Between(shape.Bottom - slice.Bottom, m.M22, m.M32), shape.Bottom];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
            {
                SKRect from = new(columns[column], rows[row], columns[column + 1], rows[row + 1]), to = new(xs[column], ys[row], xs[column + 1], ys[row + 1]);
                if (from.Width > 0 && from.Height > 0 && to.Width > 0 && to.Height > 0) Draw(step, from, to, onto, area);
            }
        return true;

        static float Between(float place, float scale, float start) => (MathF.Round(place * scale + start) - start) / scale;
    }
}
