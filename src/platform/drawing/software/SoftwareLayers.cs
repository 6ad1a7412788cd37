using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Layers in plain memory, so that what lies in them can be filled directly too. Each has a sheet of its own as large as the target.</summary>
sealed class SoftwareLayers
{
    /// <summary>Frames without any layer after which the sheets are given back.</summary>
    const int Patience = 300;

    readonly List<PixelSheet> sheets = [];
    int open;
    long lastOpened;

    /// <summary>An empty sheet to draw a layer's part of an area on; none if Skia has to keep the layer.</summary>
    public PixelSheet? Open(in DrawingStep layer, PixelMap onto, SKRectI area)
    {
        if (layer is not { Kind: StepKind.Layer, IsFree: true, Paint: null or { IsSolid: true } or { IsLight: true } } || !ImageFiller.IsSupported) return null;
        lastOpened = Stage.Frame;
        // After a change of size none of the others will be needed as it is.
        if (sheets.Count > open && sheets[open].Pixels is var old && (old.Width, old.Height) != (onto.Width, onto.Height)) GiveBack();
        if (sheets.Count == open) sheets.Insert(open, new(onto.Width, onto.Height));
        var sheet = sheets[open++];
        var canvas = sheet.Surface.Canvas;
        canvas.Save();
        canvas.ResetMatrix();
        canvas.ClipRect(SKRectI.Intersect(layer.Bounds, area));
        canvas.Clear();
        return sheet;
    }

    /// <summary>Between two frames: keeps no sheets for which there has been no use for long.</summary>
    public void Tidy()
    {
        if (Stage.Frame > lastOpened + Patience) GiveBack();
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

    /// <summary>Frees the sheets that aren't open.</summary>
    void GiveBack()
    {
        for (int i = open; i < sheets.Count; i++) sheets[i].Dispose();
        sheets.RemoveRange(open, sheets.Count - open);
    }
}
