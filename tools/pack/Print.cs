using System.Xml.Linq;
using SkiaSharp;

namespace Zuvanta.Tools;

/// <summary>
/// Prints a drawing anew with a few inks, as from other blocks: what was light or dark stays so, its own colours go.
/// A second row of inks takes what was red, pink or orange, so that blossoms still stand out of their leaves.
/// </summary>
sealed class Print
{
    // Middle tones lie further apart than in the original, or the print would look washed out.
    const double Contrast = 3;

    /// <summary>Colours are warm up to this hue, and from this one on.</summary>
    const float Yellow = 44, Purple = 285;

    /// <summary>Below this saturation a colour counts as grey.</summary>
    const float Grey = 30;

    static readonly string[] Paints = ["fill", "stroke", "stop-color"];

    readonly SKColor[] inks, warmInks;
    readonly string kept;

    Print(SKColor[] inks, SKColor[] warmInks, string kept)
    {
        this.inks = inks;
        this.warmInks = warmInks;
        this.kept = kept;
    }

    /// <summary>Reads rows of inks such as "#0D1B3A #F6EFDF / #8F2328 #FBF1E2", each from the darkest to the paper; none when one can't be read.</summary>
    /// <param name="kept">Groups whose names begin so keep their own colours.</param>
    public static Print? Parse(string rows, string? kept)
    {
        var inks = new List<SKColor[]>();
        foreach (string row in rows.Split('/'))
        {
            string[] words = row.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            var colours = words.Select(static word => SKColor.TryParse(word, out var ink) ? ink : SKColor.Empty).ToArray();
            if (colours.Length < 2 || colours.Contains(SKColor.Empty)) return null;
            inks.Add(colours);
        }
        return inks.Count <= 2 ? new(inks[0], inks[^1], kept ?? "-") : null;
    }

    /// <summary>The text of the printed drawing.</summary>
    public string Make(string file)
    {
        var drawing = XDocument.Load(file);
        Paint(drawing.Root!);
        return drawing.ToString(SaveOptions.DisableFormatting);
    }

    void Paint(XElement element)
    {
        if (((string?)element.Attribute("id"))?.StartsWith(kept, StringComparison.Ordinal) == true) return;
        foreach (string paint in Paints)
            if (element.Attribute(paint) is { } colour && colour.Value.StartsWith('#') && SKColor.TryParse(colour.Value, out var old))
                colour.Value = $"#{(uint)InkFor(old) & 0xFFFFFF:X6}";
        foreach (var part in element.Elements()) Paint(part);
    }

    SKColor InkFor(SKColor colour)
    {
        colour.ToHsv(out float hue, out float saturation, out _);
        bool isWarm = saturation > Grey && hue is < Yellow or > Purple;
        var row = isWarm ? warmInks : inks;
        double light = (0.2126 * colour.Red + 0.7152 * colour.Green + 0.0722 * colour.Blue) / 255;
        double place = Spread(light) * (row.Length - 1);
        int below = Math.Min((int)place, row.Length - 2);
        var (dark, pale) = (row[below], row[below + 1]);
        byte Mix(byte from, byte to) => (byte)Math.Round(from + (to - from) * (place - below));
        return new SKColor(Mix(dark.Red, pale.Red), Mix(dark.Green, pale.Green), Mix(dark.Blue, pale.Blue));
    }

    /// <summary>An S curve through 0, 1/2 and 1.</summary>
    static double Spread(double light)
    {
        static double Curve(double x) => 1 / (1 + Math.Exp(2 * Contrast * (0.5 - x)));
        return (Curve(light) - Curve(0)) / (Curve(1) - Curve(0));
    }
}
