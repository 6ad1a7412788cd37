using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using SkiaSharp;

namespace Zuvanta.Tools.Pack;

/// <summary>One image of the packed content: a large picture by itself, or an atlas of small ones that are drawn together.</summary>
sealed class PackedImage
{
    /// <summary>Raise this when pictures are drawn or encoded differently, so that all are packed anew.</summary>
    const int Version = 1;

    /// <summary>Each picture of an atlas repeats its outermost pixels this far, so that its neighbours don't shine in when it is drawn smaller.</summary>
    public const int Margin = 4;

    const float Quality = 88;
    const float LosslessEffort = 50;

    /// <summary>Pixels up to which a picture may be so plain that it gets smaller without any loss.</summary>
    const int MostPlain = 1 << 18;

    readonly int width;
    readonly int height;

    public IReadOnlyList<(Picture Picture, SKRectI Place)> Parts { get; }

    /// <summary>Names the image by everything that goes into it.</summary>
    public string Name { get; }

    public PackedImage(int width, int height, IReadOnlyList<(Picture, SKRectI)> parts)
    {
        this.width = width;
        this.height = height;
        Parts = parts;
        string recipe = $"{Version} {width} {height} " + string.Join(' ', Parts.Select(part => $"{part.Picture.Hash}@{part.Place}"));
        Name = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(recipe)))[..20];
    }

    public byte[] Encode()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            Draw(canvas, bitmap);
        }
        if (Parts.Count > 1)
            foreach (var (_, place) in Parts) RepeatEdges(bitmap, place);

        byte[] lossy = Encode(bitmap, SKWebpEncoderCompression.Lossy, Quality);
        if (width * height > MostPlain) return lossy;
        byte[] lossless = Encode(bitmap, SKWebpEncoderCompression.Lossless, LosslessEffort);
        return lossless.Length <= lossy.Length ? lossless : lossy;
    }

    void Draw(SKCanvas canvas, SKBitmap bitmap)
    {
        var faults = new List<(string, string)>();
        foreach (var (picture, place) in Parts)
        {
            try
            {
                picture.Draw(canvas, place);
                if (IsEmpty(bitmap, place)) faults.Add((picture.File.Path, "nothing of it is visible."));
            }
            catch (ContentException e)
            {
                faults.AddRange(e.Faults);
            }
        }
        if (faults.Count > 0) throw new ContentException(faults);
    }

    static bool IsEmpty(SKBitmap bitmap, SKRectI place)
    {
        var pixels = PixelsOf(bitmap);
        for (int y = place.Top; y < place.Bottom; y++)
            if (pixels.Slice(y * bitmap.Width + place.Left, place.Width).ContainsAnyExcept(0u)) return false;
        return true;
    }

    static byte[] Encode(SKBitmap bitmap, SKWebpEncoderCompression compression, float quality)
    {
        using var pixels = bitmap.PeekPixels();
        using var data = pixels.Encode(new SKWebpEncoderOptions(compression, quality));
        return data?.ToArray() ?? throw new InvalidOperationException("The picture can't be encoded.");
    }

    static void RepeatEdges(SKBitmap bitmap, SKRectI place)
    {
        var pixels = PixelsOf(bitmap);
        int left = place.Left - Margin;
        int full = place.Width + 2 * Margin;
        for (int y = place.Top; y < place.Bottom; y++)
        {
            var row = pixels.Slice(y * bitmap.Width + left, full);
            row[..Margin].Fill(row[Margin]);
            row[^Margin..].Fill(row[^(Margin + 1)]);
        }
        for (int i = 1; i <= Margin; i++)
        {
            pixels.Slice(place.Top * bitmap.Width + left, full).CopyTo(pixels[((place.Top - i) * bitmap.Width + left)..]);
            pixels.Slice((place.Bottom - 1) * bitmap.Width + left, full).CopyTo(pixels[((place.Bottom - 1 + i) * bitmap.Width + left)..]);
        }
    }

    static Span<uint> PixelsOf(SKBitmap bitmap) => MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
}
