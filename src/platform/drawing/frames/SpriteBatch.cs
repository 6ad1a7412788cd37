using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Sprites of one atlas that follow one another in drawing order, to be drawn by a single call.</summary>
sealed class SpriteBatch
{
    /// <summary>The atlas call never takes smaller copies of an image, so whatever shrinks more than this would lose its fine lines.</summary>
    const float LeastScale = 0.7f;

    readonly Dictionary<int, Arrays> pool = [];
    readonly List<SKRect> sources = [];
    readonly List<SKRotationScaleMatrix> places = [];
    readonly List<SKColor> colors = [];
    SKImage? image;

    /// <summary>Takes the step in if it shows a sprite of an atlas that is only turned and evenly scaled; sends the batch first if it is of another atlas.</summary>
    public bool TryAdd(in DrawingStep step, SKCanvas canvas)
    {
        if (step.Kind != StepKind.Sprite || step.Subject is not Sprite { IsPart: true } sprite) return false;
        var m = step.Matrix;
        var drawn = sprite.Pixels.Drawn;
        var source = step.Source.Shrunk(sprite.Pixels.Coarseness);
        float across = step.Shape.Width / source.Width, down = step.Shape.Height / source.Height;
        // The atlas call knows one scale and one angle, no mirror and no slant.
        float a = m.M11 * across, b = m.M12 * across, c = m.M21 * down, d = m.M22 * down;
        if (a * a + b * b < LeastScale * LeastScale) return false;
        float tolerance = 0.002f * (MathF.Abs(a) + MathF.Abs(b));
        if (MathF.Abs(a - d) > tolerance || MathF.Abs(b + c) > tolerance) return false;
        if (image != drawn)
        {
            Send(canvas);
            image = drawn;
        }
        var corner = Vector2.Transform(new Vector2(step.Shape.Left, step.Shape.Top), m);
        sources.Add(source);
        places.Add(new SKRotationScaleMatrix(a, b, corner.X, corner.Y));
        colors.Add(step.Color);
        return true;
    }

    /// <summary>Draws what has been collected, if anything.</summary>
    public void Send(SKCanvas canvas)
    {
        if (image == null) return;
        var arrays = Take(sources.Count);
        sources.CopyTo(arrays.Sources);
        places.CopyTo(arrays.Places);
        colors.CopyTo(arrays.Colors);
        canvas.ResetMatrix();
        canvas.DrawAtlas(image, arrays.Sources, arrays.Places, arrays.Colors, SKBlendMode.Modulate, DrawingPlayer.Plain, null);
        image = null;
        sources.Clear();
        places.Clear();
        colors.Clear();
    }

    // The call wants arrays of exactly the right length.
    Arrays Take(int count)
    {
        if (!pool.TryGetValue(count, out var arrays)) pool[count] = arrays = new Arrays(count);
        return arrays;
    }

    sealed class Arrays(int count)
    {
        public readonly SKRect[] Sources = new SKRect[count];
        public readonly SKRotationScaleMatrix[] Places = new SKRotationScaleMatrix[count];
        public readonly SKColor[] Colors = new SKColor[count];
    }
}
