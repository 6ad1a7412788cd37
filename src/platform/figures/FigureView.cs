using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Shows a jointed figure in the object's rectangle and keeps it moving.</summary>
public sealed class FigureView : Graphic
{
    public FigureView() => TakesTaps = false;

    public FigureView(FigurePlayer player) : this() => Player = player;

    /// <summary>The figure; nothing is shown while there is none.</summary>
    public FigurePlayer? Player { get; set; }

    protected override void OnFrame() => Player?.Advance(Stage.Delta);

    protected override void Paint(Painter painter, SKRect bounds, float alpha)
    {
        if (Player is not { } player) return;
        player.Color = Color.WithAlpha((byte)(Color.Alpha * alpha + 0.5f));
        player.Paint(painter.Direct(), bounds);
    }
}
