/*
 * Writes an icon from a drawn circle, then walks the ICO directory by hand and decodes each image
 * to check its size, its red middle and its clear corner.
 */
using SkiaSharp;
using Zuvanta.Tools.Pack;

namespace Zuvanta.Platform.Tests;

public sealed class IconFileTests
{
    [Fact]
    public void The_icon_of_the_program_can_be_read_in_every_size()
    {
        using var folder = new PlayerFolder();
        string drawing = Path.Combine(folder.Path, "moon.svg"), icon = Path.Combine(folder.Path, "moon.ico");
        File.WriteAllText(drawing, """<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 10 10"><circle cx="5" cy="5" r="5" fill="#F00"/></svg>""");
        IconFile.Write(drawing, icon);

        byte[] file = File.ReadAllBytes(icon);
        // The header takes 6 bytes with the count at byte 4, and each entry takes 16, so three
        // entries would end at 54.
        for (int entry = 6; entry < 6 + 16 * file[4]; entry += 16)
        {
            int length = BitConverter.ToInt32(file, entry + 8), start = BitConverter.ToInt32(file, entry + 12);
            using var image = SKBitmap.Decode(file.AsSpan(start, length));
            // A side is stored in one byte, where 0 means 256.
            int side = file[entry] == 0 ? 256 : file[entry];
            Assert.Equal((side, side), (image.Width, image.Height));
            Assert.Equal((SKColors.Red, 0), (image.GetPixel(side / 2, side / 2), image.GetPixel(0, 0).Alpha));
        }
    }
}
