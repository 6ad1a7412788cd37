using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Decodes image files completely, so that the first frame that shows one doesn't have to.</summary>
static unsafe class ImageDecoder
{
    /// <summary>Larger images are refused: they come from the web, and no graphics card takes them.</summary>
    const int LargestSide = 8192;

    static ImageDecoder() => NativeHeap.KeepPixelsApart();

    /// <summary>Size of an image, and whether it is opaque. Throws <see cref="InvalidDataException"/> when the data begins like no image.</summary>
    public static (SKSizeI Size, bool IsOpaque) Measure(byte[] data)
    {
        using var codec = Open(data);
        return (codec.Info.Size, codec.Info.AlphaType == SKAlphaType.Opaque);
    }

    /// <summary>Throws <see cref="InvalidDataException"/> when the data holds no whole image.</summary>
    public static SKImage Decode(byte[] data)
    {
        using var codec = Open(data);
        var info = FormOf(codec);
        var bitmap = new SKBitmap(info);
        Read(codec, info, bitmap.GetPixels());
        // An image of an immutable bitmap shares its pixels instead of copying them.
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    /// <summary>Decodes a packed image for drawing it in the window, with so many times fewer pixels across and down: that costs less than shrinking the whole.</summary>
    /// <inheritdoc cref="Decode"/>
    public static PixelLevels DecodeLevels(byte[] data, int coarseness)
    {
        using var codec = Open(data);
        bool isPlain = PictureStore.IsPlain;
        var levels = new PixelLevels(Math.Max(1, codec.Info.Width / coarseness), Math.Max(1, codec.Info.Height / coarseness), coarseness, hasSmaller: !isPlain);
        var form = FormOf(codec).WithSize(levels.Width, levels.Height);
        Read(codec, isPlain ? form.WithColorType(PixelMap.Order) : form, levels.Data);
        levels.FillSmallerLevels();
        return levels;
    }

    static SKCodec Open(byte[] data)
    {
        // The codec keeps the stream for itself.
        var codec = SKCodec.Create(new SKMemoryStream(data)) ?? throw new InvalidDataException("This is no image.");
        var info = codec.Info;
        if (Math.Max(info.Width, info.Height) <= LargestSide) return codec;
        codec.Dispose();
        throw new InvalidDataException($"An image of {info.Width} x {info.Height} pixels is too large.");
    }

    static SKImageInfo FormOf(SKCodec codec) =>
        codec.Info.WithColorType(SKColorType.Rgba8888).WithAlphaType(codec.Info.AlphaType == SKAlphaType.Opaque ? SKAlphaType.Opaque : SKAlphaType.Premul);

    static void Read(SKCodec codec, SKImageInfo info, nint pixels)
    {
        if (codec.GetPixels(info, pixels) != SKCodecResult.Success) throw new InvalidDataException("The image is damaged.");
    }
}
