using SkiaSharp;

namespace Zuvanta.Tools.Pack;

/// <summary>
/// Arranges the pictures of one folder: large ones stay alone, small ones and those of a sheet share images with their neighbours,
/// but only with those about as fine as they are, because the game keeps no finer pixels of an image than it can show.
/// </summary>
static class Atlas
{
    const int LargestPart = 1024;
    const int LargestSide = 2048;

    public static IEnumerable<PackedImage> Arrange(IEnumerable<Picture> folder) =>
        folder.GroupBy(static picture => MathF.Round(MathF.Log2(picture.Pixels.Width / picture.Size.Width))).SelectMany(alike => ArrangeAlike([.. alike]));

    static IEnumerable<PackedImage> ArrangeAlike(List<Picture> folder)
    {
        var small = folder.Where(picture => Math.Max(picture.Pixels.Width, picture.Pixels.Height) <= LargestPartOf(picture)).ToList();
        foreach (var picture in folder.Except(small)) yield return Alone(picture);

        while (small.Count > 1)
        {
            int count = CountFitting(small);
            yield return Pack(small.GetRange(0, count))!;
            small.RemoveRange(0, count);
        }
        if (small.Count == 1) yield return Alone(small[0]);
    }

    // The sprites of a sheet are always drawn together.
    static int LargestPartOf(Picture picture) => picture.File.Sheet == null ? LargestPart : LargestSide - 2 * PackedImage.Margin;

    static PackedImage Alone(Picture picture) =>
        new(picture.Pixels.Width, picture.Pixels.Height, [(picture, new SKRectI(0, 0, picture.Pixels.Width, picture.Pixels.Height))]);

    static int CountFitting(List<Picture> pictures)
    {
        int fits = 1;
        int tooMany = pictures.Count + 1;
        while (tooMany - fits > 1)
        {
            int middle = (fits + tooMany) / 2;
            if (Pack(pictures.GetRange(0, middle)) != null) fits = middle;
            else tooMany = middle;
        }
        return fits;
    }

    /// <summary>The smallest image that holds all the pictures, or none if even the largest doesn't.</summary>
    static PackedImage? Pack(List<Picture> pictures)
    {
        var tallestFirst = pictures.OrderByDescending(picture => picture.Pixels.Height).ThenByDescending(picture => picture.Pixels.Width).ToList();
        PackedImage? best = null;
        long bestArea = long.MaxValue;
        for (int width = 256; width <= LargestSide; width += 64)
        {
            var places = Shelve(tallestFirst, width, out int height);
            if (places == null || height > LargestSide || (long)width * height >= bestArea) continue;
            bestArea = (long)width * height;
            best = new PackedImage(width, height, places);
        }
        return best;
    }

    /// <summary>Sets the pictures in rows, each into the first that has room; none when one is wider than the image.</summary>
    static List<(Picture, SKRectI)>? Shelve(List<Picture> tallestFirst, int width, out int height)
    {
        var places = new List<(Picture, SKRectI)>();
        var rows = new List<(int Top, int Used)>();
        height = 0;
        foreach (var picture in tallestFirst)
        {
            int w = picture.Pixels.Width + 2 * PackedImage.Margin;
            if (w > width) return null;
            int row = rows.FindIndex(each => each.Used + w <= width);
            if (row < 0)
            {
                row = rows.Count;
                rows.Add((height, 0));
                height += picture.Pixels.Height + 2 * PackedImage.Margin;
            }
            var (top, used) = rows[row];
            places.Add((picture, SKRectI.Create(used + PackedImage.Margin, top + PackedImage.Margin, picture.Pixels.Width, picture.Pixels.Height)));
            rows[row] = (top, used + w);
        }
        return places;
    }
}
