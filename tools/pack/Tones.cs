using SkiaSharp;

namespace Zuvanta.Tools.Pack;

/// <summary>Prints a picture anew in a few inks, from the darkest to the paper: what was light or dark stays so, its own colours go.</summary>
sealed class Tones
{
    // Middle tones lie further apart than in the original, or the print would look washed out.
    const double Contrast = 3;

    readonly SKColor[] inks;

    Tones(SKColor[] inks) => this.inks = inks;

    /// <summary>Reads colours such as "#0D1B3A #F6EFDF"; none when there are fewer than two or one can't be read.</summary>
    public static Tones? Parse(string text)
    {
        var inks = new List<SKColor>();
        foreach (string word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (!SKColor.TryParse(word, out var ink)) return null;
            inks.Add(ink);
        }
        return inks.Count > 1 ? new([.. inks]) : null;
    }

    public SKColorFilter CreateFilter()
    {
        byte[] same = new byte[256], red = new byte[256], green = new byte[256], blue = new byte[256];
        for (int i = 0; i < 256; i++)
        {
            var ink = InkFor(Spread(i / 255.0));
            (same[i], red[i], green[i], blue[i]) = ((byte)i, ink.Red, ink.Green, ink.Blue);
        }
        using var grey = SKColorFilter.CreateColorMatrix(
        [
            0.2126f, 0.7152f, 0.0722f, 0, 0,
            0.2126f, 0.7152f, 0.0722f, 0, 0,
            0.2126f, 0.7152f, 0.0722f, 0, 0,
            0, 0, 0, 1, 0,
        ]);
        using var table = SKColorFilter.CreateTable(same, red, green, blue);
        return SKColorFilter.CreateCompose(table, grey);
    }

    /// <summary>An S curve through 0, 1/2 and 1.</summary>
    static double Spread(double light)
    {
        double Curve(double x) => 1 / (1 + Math.Exp(Contrast * (0.5 - x)));
        return (Curve(light) - Curve(0)) / (Curve(1) - Curve(0));
    }

    SKColor InkFor(double light)
    {
        double place = light * (inks.Length - 1);
        int below = Math.Min((int)place, inks.Length - 2);
        var (dark, pale) = (inks[below], inks[below + 1]);
        double share = place - below;
        byte Mix(byte from, byte to) => (byte)Math.Round(from + (to - from) * share);
        return new SKColor(Mix(dark.Red, pale.Red), Mix(dark.Green, pale.Green), Mix(dark.Blue, pale.Blue));
    }
}
