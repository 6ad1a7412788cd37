using SkiaSharp;

namespace Zuvanta.Collection;

/// <summary>A band of light that crosses a card from the upper right to the lower left.</summary>
public sealed class Gleam : Graphic
{
    /// <summary>Corner of a card 330 wide.</summary>
    const float Corner = 16 / 330f;

    /// <summary>How far the band leans, in heights of the card.</summary>
    const float Lean = 0.42f;

    /// <summary>Width of the band, in widths of the card.</summary>
    const float Band = 0.5f;

    /// <summary>One unit wide; brightest in the middle.</summary>
    static readonly SKPaint light = new()
    {
        Shader = SKShader.CreateLinearGradient(new(0, 0), new(1, 0), [SKColors.White.WithAlpha(0), SKColors.White, SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp),
    };

    /// <summary>How far the band has come, from 0 to 1; it is seen only in between.</summary>
    public float Progress { get; set; }

    protected override void Paint(Painter painter, SKRect bounds, float alpha)
    {
        if (Progress is <= 0 or >= 1) return;
        float way = bounds.Width * (1 + Band) + bounds.Height * Lean;
        float left = bounds.Left - bounds.Width * Band + way * (1 - Progress);
        var drawing = painter.Direct();
        drawing.Save();
        drawing.ClipRoundRect(bounds, bounds.Width * Corner);
        drawing.Translate(left, bounds.Top);
        drawing.Skew(-Lean, 0);
        drawing.Scale(bounds.Width * Band, bounds.Height);
        light.Color = Color.Faded(alpha);
        drawing.DrawRect(0, 0, 1, 1, light);
        drawing.Restore();
    }
}
