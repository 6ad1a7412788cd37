using System.Runtime.InteropServices;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Decodes image files completely, so that the first frame that shows one doesn't have to.</summary>
static unsafe class ImageDecoder
{
    /// <summary>Larger images are refused: they come from the web, and no graphics card takes them.</summary>
    const int LargestSide = 8192;

    static ImageDecoder() => KeepPixelsApart();

    /// <summary>Throws <see cref="InvalidDataException"/> when the data holds no whole image.</summary>
    public static SKImage Decode(byte[] data)
    {
        using var stream = new SKMemoryStream(data);
        using var codec = SKCodec.Create(stream) ?? throw new InvalidDataException("This is no image.");
        var info = codec.Info.WithColorType(SKColorType.Rgba8888).WithAlphaType(SKAlphaType.Premul);
        if (Math.Max(info.Width, info.Height) > LargestSide) throw new InvalidDataException($"An image of {info.Width} x {info.Height} pixels is too large.");
        var bitmap = new SKBitmap(info);
        if (codec.GetPixels(info, bitmap.GetPixels()) != SKCodecResult.Success) throw new InvalidDataException("The image is damaged.");
        // An image of an immutable bitmap shares its pixels instead of copying them.
        bitmap.SetImmutable();
        var image = SKImage.FromBitmap(bitmap);
        PictureUploads.Add(image);
        return image;
    }

    /// <summary>
    /// Has the C library of Linux give every large block a mapping of its own. Otherwise it soon keeps the pixels of freed
    /// pictures in its heap, which grows by half with a few changes of scene.
    /// </summary>
    static void KeepPixelsApart()
    {
        const int mappingThreshold = -3, largeBlock = 1 << 20;
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out IntPtr library) && NativeLibrary.TryGetExport(library, "mallopt", out IntPtr mallopt))
            _ = ((delegate* unmanaged<int, int, int>)mallopt)(mappingThreshold, largeBlock);
    }
}
