/*
 * Reads one SVG file and draws it into a rectangle of a Skia canvas. The constructor does the
 * reading: a file with data-inks is a copy, so its picture is made by Print from the source
 * drawing that FindSource locates, while other files load directly. Draw then relies on Size to
 * fit the units into the caller's rectangle.
 */
using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Zuvanta.Tools.Render;

/// <summary>A parsed SVG with its size in units.</summary>
sealed class Picture : IDisposable
{
    readonly SKSvg svg = new();

    public SKSize Size { get; }

    /// <summary>Pixels for a unit, unless somebody asks for another size.</summary>
    public float Scale { get; }

    public Picture(string file)
    {
        var root = XDocument.Load(file).Root!;
        var print = (string?)root.Attribute("data-inks") is { } inks ? Print.Parse(inks, (string?)root.Attribute("data-keep")) : null;
        if (print != null)
        {
            // From here on root is the source's, so the size and data-scale come from there and
            // not from the copy.
            file = FindSource(file, (string)root.Attribute("data-source")!);
            root = XDocument.Load(file).Root!;
        }
        if ((print != null ? svg.FromSvg(print.Make(file)) : svg.Load(file)) == null) throw new InvalidDataException("no picture in it.");

        string[] box = ((string?)root.Attribute("viewBox") ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        // "100%" doesn't parse, so it falls back to the viewBox like a missing attribute: "0 0 200
        // 100" gives 200 by 100.
        float Side(string name, int index) =>
            Length((string?)root.Attribute(name)) ?? (box.Length == 4 ? Length(box[index]) : null)
            ?? throw new InvalidDataException($"neither {name} nor viewBox.");
        Size = new SKSize(Side("width", 2), Side("height", 3));
        Scale = Length((string?)root.Attribute("data-scale")) ?? 2;
    }

    public void Draw(SKCanvas canvas, SKRect area)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Translate(area.Left, area.Top);
        // Each side has its own factor, so an area of other proportions stretches the picture. The
        // clip below is in units and must follow.
        canvas.Scale(area.Width / Size.Width, area.Height / Size.Height);
        canvas.ClipRect(SKRect.Create(Size));
        canvas.DrawPicture(svg.Picture);
    }

    public void Dispose() => svg.Dispose();

    /// <summary>The file of an address: below the folder "art" that holds the copy, where cards are found by their bare names.</summary>
    static string FindSource(string copy, string address)
    {
        var art = new DirectoryInfo(Path.GetDirectoryName(Path.GetFullPath(copy))!);
        while (art.Name != "art") art = art.Parent ?? throw new InvalidDataException("a copy must lie in the content.");
        // "a/b" leads to art/a/b.svg, a bare "b" to art/cards/b.svg.
        return Path.Combine(art.FullName, address.Contains('/') ? "" : "cards", address + ".svg");
    }

    /// <summary>
    /// Null for zero and negative numbers too, so that callers can go on with ??.
    /// </summary>
    static float? Length(string? text) =>
        float.TryParse(text?.Replace("px", ""), NumberStyles.Float, CultureInfo.InvariantCulture, out float value) && value > 0
            ? value
            : null;
}
