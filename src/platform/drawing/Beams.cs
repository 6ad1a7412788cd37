using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// A wheel of light beams that fade from the middle of the object's rectangle towards its edge. They are drawn as triangles:
/// as a turning picture that fills the window they would cost three times as much without a graphics card.
/// </summary>
public sealed class Beams : Graphic
{
    /// <summary>Share of the radius within which the side of a beam fades, so that it isn't jagged.</summary>
    const float Softness = 1 / 600f;

    readonly Mesh mesh;
    readonly SKPaint paint = new();

    /// <param name="mesh">Made by <see cref="Wheel"/>; all that look alike can share one.</param>
    public Beams(Mesh mesh)
    {
        this.mesh = mesh;
        TakesTaps = false;
    }

    /// <param name="width">Of a beam, as an angle in degrees.</param>
    /// <param name="fade">Its colours on the way out, from a distance of 0 to one of 1.</param>
    public static Mesh Wheel(int count, float width, params (float Distance, SKColor Color)[] fade)
    {
        var points = new List<(Vector2, SKColor)>();
        var corners = new List<int>();
        for (int beam = 0; beam < count; beam++)
        {
            float angle = beam * 360f / count;
            Vector2 left = Direction(angle - width / 2), right = Direction(angle + width / 2), soft = Vector2.Normalize(right - left) * Softness;
            AddLine(left, -soft, 0);
            AddLine(left, soft, 1);
            AddLine(right, -soft, 1);
            AddLine(right, soft, 0);
            for (int line = 1; line < 4; line++) FillBeside(points.Count - line * fade.Length);
        }
        return new(points, corners);

        void AddLine(Vector2 rim, Vector2 aside, float strength)
        {
            // All of them begin in the middle.
            foreach (var (distance, color) in fade) points.Add((distance == 0 ? default : rim * distance + aside, color.Faded(strength)));
        }

        // Between the line that begins with this point and the one before.
        void FillBeside(int start)
        {
            for (int right = start + 1; right < start + fade.Length; right++)
            {
                int left = right - fade.Length;
                corners.AddRange([left - 1, left, right]);
                if (right > start + 1) corners.AddRange([left - 1, right, right - 1]);
            }
        }
    }

    protected override void Paint(Painter painter, SKRect bounds, float alpha)
    {
        paint.Color = Color.Faded(alpha);
        if (paint.Color.Alpha == 0) return;
        var drawing = painter.Direct();
        drawing.Translate(bounds.MidX, bounds.MidY);
        drawing.Scale(bounds.Width / 2, bounds.Height / 2);
        drawing.DrawMesh(mesh, paint);
    }

    static Vector2 Direction(float degrees) => new(MathF.Cos(degrees * MathF.PI / 180), MathF.Sin(degrees * MathF.PI / 180));
}
