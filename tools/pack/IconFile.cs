using System.Buffers.Binary;
using System.Text;
using SkiaSharp;
using Svg.Skia;

namespace Zuvanta.Tools.Pack;

/// <summary>The picture that stands for the game among the player's files, in the forms that Windows and macOS read.</summary>
static class IconFile
{
    // Bars and lists show the small ones, and the desktop the others, also enlarged.
    static readonly int[] sides = [16, 20, 24, 32, 40, 48, 64, 256];

    /// <summary>What macOS calls its sizes.</summary>
    static readonly (string Name, int Side)[] macSides = [("ic11", 32), ("ic12", 64), ("ic07", 128), ("ic08", 256), ("ic09", 512), ("ic10", 1024)];

    /// <param name="output">An .ico file for Windows or an .icns file for macOS.</param>
    public static void Write(string svgFile, string output)
    {
        using var svg = new SKSvg();
        var picture = svg.Load(svgFile) ?? throw new InvalidDataException($"There is no picture in {svgFile}.");
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(output))!);
        using var writer = new BinaryWriter(File.Create(output));
        if (Path.GetExtension(output) == ".icns") WriteForMac(writer, picture);
        else WriteForWindows(writer, picture);
    }

    static void WriteForMac(BinaryWriter writer, SKPicture picture)
    {
        byte[][] images = [.. macSides.Select(size => Part(size.Name, Draw(picture, size.Side)))];
        writer.Write(Part("icns", [.. images.SelectMany(static image => image)]));

        static byte[] Part(string name, byte[] data)
        {
            byte[] length = new byte[4];
            BinaryPrimitives.WriteInt32BigEndian(length, 8 + data.Length);
            return [.. Encoding.ASCII.GetBytes(name), .. length, .. data];
        }
    }

    static void WriteForWindows(BinaryWriter writer, SKPicture picture)
    {
        var images = sides.Select(side => Draw(picture, side)).ToArray();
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
