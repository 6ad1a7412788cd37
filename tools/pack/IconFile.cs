using SkiaSharp;
using Svg.Skia;

namespace Zuvanta.Tools.Pack;

/// <summary>The picture that stands for the game among the player's files, in the form that Windows reads.</summary>
static class IconFile
{
    // Bars and lists show the small ones, and the desktop the others, also enlarged.
    static readonly int[] sides = [16, 20, 24, 32, 40, 48, 64, 256];

    public static void Write(string svgFile, string output)
    {
        using var svg = new SKSvg();
        var picture = svg.Load(svgFile) ?? throw new InvalidDataException($"There is no picture in {svgFile}.");
        var images = sides.Select(side => Draw(picture, side)).ToArray();
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(output))!);
        using var writer = new BinaryWriter(File.Create(output));
        writer.Write([0, 0, 1, 0, (byte)images.Length, 0]);
        int start = 6 + 16 * images.Length;
        foreach (var (side, image) in sides.Zip(images))
        {
            // A byte for each side, in which 256 is 0; then one plane and 32 bits a pixel.
            writer.Write([(byte)side, (byte)side, 0, 0, 1, 0, 32, 0]);
            writer.Write(image.Length);
            writer.Write(start);
            start += image.Length;
        }
        foreach (byte[] image in images) writer.Write(image);
    }

    static byte[] Draw(SKPicture picture, int side)
    {
        using var surface = SKSurface.Create(new SKImageInfo(side, side));
        surface.Canvas.Scale(side / picture.CullRect.Width, side / picture.CullRect.Height);
        surface.Canvas.DrawPicture(picture);
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
