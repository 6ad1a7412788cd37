using SkiaSharp;

namespace Zuvanta.Tools.Pack;

/// <summary>
/// Arranges the pictures of one folder: large ones stay alone, small ones share images with their neighbours,
/// but only with those about as fine as they are, because the game keeps no finer pixels of an image than it can show.
/// </summary>
static class Atlas
{
    public static IEnumerable<PackedImage> Arrange(IEnumerable<Picture> folder) =>
        folder.GroupBy(static picture => MathF.Round(MathF.Log2(picture.Pixels.Width / picture.Size.Width))).SelectMany(alike => ArrangeAlike([.. alike]));

    static IEnumerable<PackedImage> ArrangeAlike(List<Picture> folder)
    {
        // The game holds the whole image for each picture that it shows. So only what is shown all together gets large ones: sheets and cards.
        var (largestPart, largestSide) = folder[0].File switch
        {
            { Sheet: not null } => (2048 - 2 * PackedImage.Margin, 2048),
            { Bundle: "cards" } => (1024, 2048),
            _ => (512, 1024),
        };
        var small = folder.Where(picture => Math.Max(picture.Pixels.Width, picture.Pixels.Height) <= largestPart).ToList();
        foreach (var picture in folder.Except(small)) yield return Alone(picture);

        while (small.Count > 1)
        {
            int count = CountFitting(small, largestSide);
            yield return Pack(small.GetRange(0, count), largestSide)!;
            small.RemoveRange(0, count);
        }
        if (small.Count == 1) yield return Alone(small[0]);
    }

    static PackedImage Alone(Picture picture) =>
        new(picture.Pixels.Width, picture.Pixels.Height, [(picture, new SKRectI(0, 0, picture.Pixels.Width, picture.Pixels.Height))]);

    static int CountFitting(List<Picture> pictures, int largestSide)
    {
        int fits = 1;
        int tooMany = pictures.Count + 1;
        while (tooMany - fits > 1)
        {
            int middle = (fits + tooMany) / 2;
            if (Pack(pictures.GetRange(0, middle), largestSide) != null) fits = middle;
            else tooMany = middle;
        }
        return fits;
    }

    /// <summary>The smallest image that holds all the pictures, or none if even the largest doesn't.</summary>
    static PackedImage? Pack(List<Picture> pictures, int largestSide)
    {
        var tallestFirst = pictures.OrderByDescending(picture => picture.Pixels.Height).ThenByDescending(picture => picture.Pixels.Width).ToList();
        PackedImage? best = null;
        long bestArea = long.MaxValue;
        for (int width = 256; width <= largestSide; width += 64)
        {
            var places = Shelve(tallestFirst, width, out int height);
            if (places == null || height > largestSide || (long)width * height >= bestArea) continue;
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
