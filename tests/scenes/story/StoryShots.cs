/*
 * Drives the story scene frame by frame and saves what the reader reports. StoryReader calls Keep
 * through Seen; Keep either saves a picture at once or collects it for a sheet. All local
 * functions share count and sheet.
 */
using SkiaSharp;
using Zuvanta.Tests.Story;

namespace Zuvanta.Scenes.StoryScenes;

/// <summary>Reads a story without a window and saves a picture of every message and question, or sheets with many of them.</summary>
static class StoryShots
{
    /// <summary>Until girls have come to rest.</summary>
    const float Patience = 0.5f;

    /// <summary>Whoever takes longer has come to a standstill.</summary>
    const float LongestStory = 3600;

    const int Columns = 8, Rows = 4;

    public static void Take(Options options)
    {
        var driver = new Driver(options.Width, options.Height);
        var sheet = new List<SKImage>();
        int count = 0;
        var reader = new StoryReader(options.Way) { Patience = Patience, Seen = Keep };
        Stage.ShowScene("opening", StoryScenes.Story);
        // Act runs before each frame and ends the loop when it returns false. The limit is
        // measured in stage time, not real time.
        for (double since = Stage.Time; reader.Act() && Stage.Time < since + LongestStory;) driver.Frame();
        // Saves the last sheet, which is seldom full.
        if (sheet.Count > 0) SaveSheet();
        Console.WriteLine($"{StoryScenes.Id}: {reader.Messages} messages, way {reader.Chosen}");

        void Keep()
        {
            count++;
            if (!options.IsSheet) Driver.SavePicture(FileOf(count));
            else
            {
                sheet.Add(Stage.TakePicture());
                if (sheet.Count == Columns * Rows) SaveSheet();
            }
        }

        void SaveSheet()
        {
            // Rows are rounded up, so a last sheet with 10 pictures is two rows high: (10 - 1) / 8
            // + 1 = 2.
            using var surface = SKSurface.Create(new SKImageInfo(options.Width * Columns, options.Height * ((sheet.Count - 1) / Columns + 1)));
            for (int i = 0; i < sheet.Count; i++) surface.Canvas.DrawImage(sheet[i], i % Columns * options.Width, i / Columns * options.Height, SKSamplingOptions.Default);
            sheet.Clear();
            using var picture = surface.Snapshot();
            using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
            Directory.CreateDirectory(options.Shots!);
            // A sheet bears the number of its last picture: 40 pictures give files 032 and 040.
            File.WriteAllBytes(FileOf(count), data.ToArray());
        }

        string FileOf(int number) => Path.Combine(options.Shots!, $"{StoryScenes.Id}-{number.ToString("000")}.png");
    }
}
