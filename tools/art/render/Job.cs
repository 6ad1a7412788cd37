/*
 * Renders pictures to PNG files as the command line asks. Parse turns the arguments into a Job and
 * refuses combinations that don't fit; Run then draws one file to a named target, many files into
 * a folder, or a sheet put together from lines on standard input. Draw and DrawSheet work out the
 * size in pixels and leave the bitmap and the writing to Save. Try turns expected failures into a
 * message and false, which Run passes on.
 */
using System.Globalization;
using SkiaSharp;

namespace Zuvanta.Tools.Render;

/// <summary>What one call of the renderer was asked to draw.</summary>
sealed class Job
{
    /// <summary>
    /// What these mean depends on the options: the target alone for a sheet, source and target
    /// without a folder, and nothing but sources with one.
    /// </summary>
    readonly List<string> files = [];
    string? folder;
    SKSizeI? sheet;
    float? scale;
    float? height;
    SKColor background = SKColors.Transparent;

    public static Job Parse(string[] args)
    {
        var job = new Job();
        var rest = new Queue<string>(args);
        while (rest.TryDequeue(out string? word))
        {
            string Next() => rest.TryDequeue(out string? value) ? value : throw new ArgumentException($"{word} lacks a value.");
            switch (word)
            {
                case "-o": job.folder = Next(); break;
                // Arguments are evaluated from left to right, so the width comes first. Fractions
                // are cut off.
                case "--sheet": job.sheet = new SKSizeI((int)Size(Next()), (int)Size(Next())); break;
                case "--scale": job.scale = Size(Next()); break;
                case "--height": job.height = Size(Next()); break;
                case "--background":
                    string colour = Next();
                    if (!SKColor.TryParse(colour, out job.background)) throw new ArgumentException($"{colour} is no colour.");
                    break;
                default:
                    if (word.StartsWith('-')) throw new ArgumentException($"{word} is no option.");
                    job.files.Add(word);
                    break;
            }
        }
        // A sheet takes its sources from standard input and so names just its target. A folder
        // needs at least one file and can't be combined with a sheet.
        int expected = job.sheet != null ? 1 : 2;
        if (job.folder == null ? job.files.Count != expected : job.files.Count == 0 || job.sheet != null)
            throw new ArgumentException("Which files?");
        return job;
    }

    /// <summary>Draws everything; a picture that can't be drawn is named and doesn't stop the others.</summary>
    public bool Run()
    {
        if (sheet is { } size) return Try(files[0], () => DrawSheet(size, files[0]));
        if (folder == null) return Try(files[0], () => Draw(files[0], files[1]));

        Directory.CreateDirectory(folder);
        bool good = true;
        Parallel.ForEach(files, file =>
        {
            string target = Path.Combine(folder, Path.GetFileNameWithoutExtension(file) + ".png");
            // Threads only ever set this to false, so they can't undo one another, and it is read
            // after ForEach has finished them.
            if (!Try(file, () => Draw(file, target))) Volatile.Write(ref good, false);
        });
        return good;
    }

    void Draw(string file, string target)
    {
        using var picture = new Picture(file);
        // A height wins over a scale, and a scale over the picture's own: 200 by 50 with height
        // 100 gives factor 2 and 400 by 100.
        float factor = height is { } pixels ? pixels / picture.Size.Height : scale ?? picture.Scale;
        // A very thin picture may round to 0, and a bitmap needs at least one pixel each way.
        var size = new SKSizeI(
            Math.Max(1, (int)MathF.Round(picture.Size.Width * factor)),
            Math.Max(1, (int)MathF.Round(picture.Size.Height * factor)));
        Save(size, target, canvas => picture.Draw(canvas, SKRect.Create(size.Width, size.Height)));
    }

    void DrawSheet(SKSizeI size, string target)
    {
        float factor = scale ?? 1;
        // Keeps a picture open for further lines that name the same file, until the sheet is
        // saved.
        var pictures = new Dictionary<string, Picture>();
        var pixels = new SKSizeI((int)(size.Width * factor), (int)(size.Height * factor));
        Save(pixels, target, canvas =>
        {
            // Places stay in units of the sheet: with scale 2, a picture at 10 lands on pixel 20.
            canvas.Scale(factor);
            while (Console.In.ReadLine() is { } line)
            {
                string[] words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
                if (words.Length == 0) continue;
                // A line has the file, x, y, width and height, and may end with an angle in
                // degrees. Later lines are drawn over earlier ones.
                if (words.Length is < 5 or > 6) throw new InvalidDataException($"\"{line}\" is no place.");
                float[] place = [.. words.Skip(1).Select(Number)];
                if (!pictures.TryGetValue(words[0], out var picture)) pictures[words[0]] = picture = new Picture(words[0]);

                var area = SKRect.Create(place[0], place[1], place[2], place[3]);
                // Undoes the rotation at the end of each line, so that it doesn't carry over to
                // the next picture.
                using var restore = new SKAutoCanvasRestore(canvas);
                if (place.Length > 4) canvas.RotateDegrees(place[4], area.MidX, area.MidY);
                picture.Draw(canvas, area);
            }
        });
        foreach (var picture in pictures.Values) picture.Dispose();
    }

    void Save(SKSizeI size, string target, Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(background);
        draw(canvas);
        canvas.Flush();
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        // Created after drawing and encoding, so a picture that fails to draw leaves an existing
        // target as it was.
        using var stream = File.Create(target);
        data.SaveTo(stream);
    }

    /// <summary>
    /// An ArgumentException isn't caught, so a bad number in a sheet's line ends the whole run.
    /// </summary>
    static bool Try(string file, Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException or System.Xml.XmlException)
        {
            Console.Error.WriteLine($"{file}: {e.Message}");
            return false;
        }
    }

    /// <summary>
    /// NaN fails the range check too and is refused. Places use Number directly, since they may be
    /// zero or negative.
    /// </summary>
    static float Size(string text) =>
        Number(text) is >= 1 / 64f and <= 16384 and var size ? size : throw new ArgumentException($"{text} is no size.");

    /// <summary>
    /// The invariant culture makes 0.5 read the same on any machine.
    /// </summary>
    static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float value)
            ? value
            : throw new ArgumentException($"{text} is no number.");
}
