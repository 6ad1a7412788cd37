using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>A component that draws something in its object's rectangle and can be hit by taps.</summary>
public abstract class Graphic : Component
{
    /// <summary>Tints the graphic; white shows it as it is.</summary>
    public SKColor Color { get; set; } = SKColors.White;

    /// <summary>Opacity by itself, without touching the tint.</summary>
    public float Alpha
    {
        get => Color.Alpha / 255f;
        set => Color = Color.WithAlpha(255).Faded(value);
    }

    /// <summary>Off: taps go through this graphic.</summary>
    public bool TakesTaps { get; set; } = true;

    /// <summary>Draws into a space with the pivot as origin and y downwards.</summary>
    /// <param name="alpha">Opacity by the groups above; to be multiplied with the own colour's.</param>
    protected abstract void Paint(Painter painter, SKRect bounds, float alpha);

    /// <summary>Whether a point (local, y upwards) inside the rectangle hits the graphic.</summary>
    protected virtual bool IsHit(System.Numerics.Vector2 point) => true;

    internal void PaintOn(Painter painter, float alpha)
    {
        int state = painter.Direct().SaveCount;
        try
        {
            painter.Begin(Rect);
            Paint(painter, Rect.Bounds, alpha);
        }
        catch (Exception error)
        {
            Enabled = false;
            painter.Direct().RestoreToCount(state);
            Stage.Report(error, this);
        }
    }

    internal bool IsHitAt(System.Numerics.Vector2 world)
    {
        if (!TakesTaps || !Enabled || !Rect.Contains(world)) return false;
        return IsHit(Rect.FromWorld(world));
    }
}
