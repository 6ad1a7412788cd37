/*
 * Takes the measures of an SVG file from the attributes of its root, and draws the picture into a
 * given area later on. The constructor reads the source first, as scale, size, edge and borders
 * may rest on it, and throws a ContentException for what it can't use. Draw then shows the file's
 * own drawing, or its source in other inks, cut out or blurred; with a source, the file's own
 * shapes are not drawn.
 */
using System.Globalization;
using System.Xml;
using SkiaSharp;
using Svg.Skia;
using Zuvanta.Platform;

namespace Zuvanta.Tools.Pack;

/// <summary>An SVG file as the game will show it: its measures, and how to draw it.</summary>
sealed class Picture
{
    /// <summary>Pixels for a unit. A screen of 2160 lines shows 1.125, so more would only cost memory and loading time.</summary>
    const float LargestScale = 1.25f;

    const int LargestSide = 8192;

    // A blur of this many pixels hides that the picture is drawn coarsely and enlarged.
    const float SmoothBlur = 3;

    /// <summary>
    /// Null when the file draws itself; blur, print, part and fade are read only with a source.
    /// </summary>
    readonly Picture? source;
    readonly float blur;
    readonly Print? print;

    /// <summary>What is cut out of the source, in its units, and from which share of the width on it fades away to the right.</summary>
    readonly float[]? part;
    readonly float? fade;

    public ContentFile File { get; }

    /// <summary>Width and height in layout units, the free edge included.</summary>
    public SKSize Size { get; }

    public SKSizeI Pixels { get; }

    public float Edge { get; }

    /// <summary>
    /// The first and third numbers are borders across the width, the second and fourth across the
    /// height, in layout units.
    /// </summary>
    public float[]? Slice { get; }

    /// <summary>Changes whenever the packed picture would.</summary>
    public string Hash => source == null ? File.Hash : $"{File.Hash}+{source.Hash}";

    public Picture(ContentFile file, Func<string, Picture?> find)
    {
        File = file;
        var root = ReadRoot(file.Path);
        if (root.GetValueOrDefault("data-source") is { } original)
        {
            source = find(original) ?? throw Fault($"there is no picture {original} to copy.");
            blur = Numbers(root, "data-blur", 1)?[0] ?? 0;
            part = Numbers(root, "data-part", 4);
            fade = Numbers(root, "data-fade", 1)?[0];
            if (root.GetValueOrDefault("data-inks") is { } inks)
                print = Print.Parse(inks, root.GetValueOrDefault("data-keep")) ?? throw Fault($"data-inks=\"{inks}\" needs two colours or more, such as #0D1B3A #F6EFDF.");
        }
        // Without data-scale, the blur decides: 12 units give 3 / 12 = 0.25, so 400 units become
        // 100 pixels. A blur of 2 would give 1.5 and is held at 1.25.
        float scale = Math.Min(LargestScale, Numbers(root, "data-scale", 1)?[0] ?? (blur > 0 ? SmoothBlur / blur : LargestScale));
        Size = ReadSize(root) ?? source?.Size ?? throw Fault("the size is missing: neither width and height nor viewBox.");
        Edge = Numbers(root, "data-edge", 1)?[0] ?? source?.Edge ?? 0;
        Slice = Numbers(root, "data-slice", 4) ?? source?.Slice;
        Pixels = new SKSizeI(Math.Max(1, (int)MathF.Round(Size.Width * scale)), Math.Max(1, (int)MathF.Round(Size.Height * scale)));

        if (Math.Max(Pixels.Width, Pixels.Height) > LargestSide) throw Fault($"{Pixels.Width} x {Pixels.Height} pixels are too many; lower data-scale.");
        // The edge lies on both sides: 100 x 40 units with an edge of 19 leave 62 x 2, with 20 no
        // height at all.
        if (2 * Edge >= Math.Min(Size.Width, Size.Height)) throw Fault("the free edge leaves nothing of the picture.");
        if (Slice != null && (Slice[0] + Slice[2] > Size.Width || Slice[1] + Slice[3] > Size.Height)) throw Fault("the borders of data-slice overlap.");
    }

    public PictureInfo Describe(SKRectI place) => new()
    {
        Source = [place.Left, place.Top, place.Width, place.Height],
        Size = [Size.Width - 2 * Edge, Size.Height - 2 * Edge],
        Slice = Slice,
        Edge = Edge,
    };

    public void Draw(SKCanvas canvas, SKRect area)
    {
        // Undoes clip and matrix at the end, so that the next picture of an atlas isn't cut or
        // shifted by them.
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.ClipRect(area);
        // The order decides when several are set: inks win over a part, and a part over a blur. A
        // print starts from the text of the source's file, the other copies from the source's
        // Draw.
        if (print != null) DrawSvg(canvas, area, svg => svg.FromSvg(print.Make(source!.File.Path)));
        else if (part != null) DrawPart(canvas, area);
        else if (source != null) DrawBlurred(canvas, area);
        else DrawSvg(canvas, area, svg => svg.Load(File.Path));
    }

    void DrawSvg(SKCanvas canvas, SKRect area, Func<SKSvg, SKPicture?> load)
    {
        // The picture belongs to svg, so it must be drawn before svg is disposed.
        using var svg = new SKSvg();
        var picture = Load(svg, load) ?? throw Fault("there is no picture in it.");
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width / Size.Width, area.Height / Size.Height);
        canvas.DrawPicture(picture);
    }

    SKPicture? Load(SKSvg svg, Func<SKSvg, SKPicture?> load)
    {
        try
        {
            return load(svg);
        }
        catch (Exception e)
        {
            // The parser throws whatever it stumbles over; the artist needs to know the file.
            throw Fault(e.Message);
        }
    }

    void DrawBlurred(SKCanvas canvas, SKRect area)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)area.Width, (int)area.Height));
        source!.Draw(surface.Canvas, SKRect.Create(area.Width, area.Height));
        using var image = surface.Snapshot();
        float sigma = blur * area.Width / Size.Width;
        // Clamp carries the outermost colours on beyond the picture, so its rim doesn't fade into
        // transparency.
        using var filter = SKImageFilter.CreateBlur(sigma, sigma, SKShaderTileMode.Clamp, null, area);
        using var paint = new SKPaint { ImageFilter = filter };
        canvas.DrawImage(image, area.Left, area.Top, SKSamplingOptions.Default, paint);
    }

    void DrawPart(SKCanvas canvas, SKRect area)
    {
        // One scale serves both directions. For the part "200 100 400 300" on an area 500 wide it
        // is 1.25, so the source starts 250 pixels left of the area and 125 above it, and the clip
        // set in Draw cuts off the rest.
        float scale = area.Width / part![2];
        // The layer makes the fade work on this picture's pixels alone, not on what the canvas
        // holds beneath.
        canvas.SaveLayer(area, null);
        source!.Draw(canvas, SKRect.Create(area.Left - part[0] * scale, area.Top - part[1] * scale, source.Size.Width * scale, source.Size.Height * scale));
        if (fade is { } start)
        {
            // DstIn keeps as much of the picture as the gradient is opaque; its black is never
            // seen. With a fade of 0.6 on 500 pixels, all stays up to 300, half at 400 and nothing
            // at 500.
            using var shader = SKShader.CreateLinearGradient(new(area.Left, 0), new(area.Right, 0), [SKColors.Black, SKColors.Black, SKColors.Transparent], [0, start, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
            canvas.DrawRect(area, paint);
        }
        canvas.Restore();
    }

    static Dictionary<string, string> ReadRoot(string path)
    {
        // Ignore lets files with a DOCTYPE through, which the reader's default settings refuse.
        using var reader = XmlReader.Create(path, new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });
        reader.MoveToContent();
        if (reader.LocalName != "svg") throw new ContentException(path, $"the root is {reader.LocalName}, not svg.");
        var attributes = new Dictionary<string, string>();
        while (reader.MoveToNextAttribute()) attributes[reader.LocalName] = reader.Value;
        return attributes;
    }

    /// <summary>
    /// Null sends the constructor on to the source's size. A width such as "100%" is a fault even
    /// beside a good viewBox.
    /// </summary>
    SKSize? ReadSize(Dictionary<string, string> root)
    {
        if (root.ContainsKey("width") && root.ContainsKey("height"))
            return new SKSize(Numbers(root, "width", 1)![0], Numbers(root, "height", 1)![0]);
        return Numbers(root, "viewBox", 4) is { } box ? new SKSize(box[2], box[3]) : null;
    }

    /// <summary>
    /// Null means only that the attribute is absent; an empty one or a wrong count is a fault.
    /// "10px, 20 30 40" gives four numbers.
    /// </summary>
    float[]? Numbers(Dictionary<string, string> root, string name, int count)
    {
        if (!root.TryGetValue(name, out string? text)) return null;
        var numbers = new List<float>();
        foreach (string word in text.Replace("px", "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries))
        {
            // TryParse also accepts "NaN" and "Infinity", hence IsFinite. Only a viewBox may hold
            // negative numbers, as its origin can lie below zero.
            if (!float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) || !float.IsFinite(number) || (number < 0 && name != "viewBox"))
                throw Fault($"{name}=\"{text}\" can't be read.");
            numbers.Add(number);
        }
        return numbers.Count == count ? [.. numbers] : throw Fault($"{name}=\"{text}\" has {numbers.Count} numbers instead of {count}.");
    }

    ContentException Fault(string message) => new(File.Path, message);
}
