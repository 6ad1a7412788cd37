using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Layers in plain memory, so that what lies in them can be filled directly too. Each has a sheet of its own as large as the target.</summary>
sealed class PlainLayers
{
    readonly List<PixelSheet> sheets = [];
    int open;

    /// <summary>An empty sheet to draw a layer's part of an area on; none if Skia has to keep the layer.</summary>
    public PixelSheet? Open(in DrawingStep layer, PixelMap onto, SKRectI area)
    {
        if (layer is not { Kind: StepKind.Layer, IsFree: true, Paint: null or { IsSolid: true } or { IsLight: true } } || !ImageFiller.IsSupported) return null;
        // After a change of size none of the others will be needed as it is.
        if (sheets.Count > open && sheets[open].Pixels is var old && (old.Width, old.Height) != (onto.Width, onto.Height))
        {
            for (int i = open; i < sheets.Count; i++) sheets[i].Dispose();
            sheets.RemoveRange(open, sheets.Count - open);
        }
        if (sheets.Count == open) sheets.Insert(open, new(onto.Width, onto.Height));
        var sheet = sheets[open++];
        var canvas = sheet.Surface.Canvas;
        canvas.Save();
        canvas.ResetMatrix();
        canvas.ClipRect(SKRectI.Intersect(layer.Bounds, area));
        canvas.Clear();
        return sheet;
    }

    /// <summary>Lays the innermost open layer onto what is below it.</summary>
    public void Close(in DrawingStep layer, PixelSheet sheet, PixelMap onto, SKRectI area)
    {
        open--;
        sheet.Surface.Canvas.Restore();
        area = SKRectI.Intersect(layer.Bounds, area);
        ImageFiller.Draw(sheet.Pixels, area, Matrix3x2.Identity, SKColors.White.WithAlpha(layer.Color.Alpha), layer.Paint is { IsLight: true }, onto, area);
        GC.KeepAlive(sheet);
    }
}
