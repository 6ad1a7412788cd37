using SkiaSharp;

namespace Zuvanta.Framework;

/// <summary>Night that falls towards its lower edge, so that what lies on it can be read over a list that goes on below.</summary>
public sealed class Dusk : Graphic
{
    /// <summary>One unit high. Most of it has fallen where the buttons begin, or words of the list would stand between them.</summary>
    static readonly SKPaint shade = new()
    {
        Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 1), [Palette.Night.WithAlpha(0), Palette.Night.WithAlpha(225), Palette.Night], [0, 0.55f, 1], SKShaderTileMode.Clamp),
    };

    public Dusk() => TakesTaps = false;

    protected override void Paint(Painter painter, SKRect bounds, float alpha)
    {
        var drawing = painter.Direct();
        drawing.Save();
        drawing.Translate(bounds.Left, bounds.Top);
        drawing.Scale(bounds.Width, bounds.Height);
        shade.Color = Color.Faded(alpha);
        drawing.DrawRect(0, 0, 1, 1, shade);
        drawing.Restore();
    }
}
