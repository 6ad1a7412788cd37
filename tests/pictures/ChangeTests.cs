/*
 * Compares a picture that is only updated where something changed with one drawn whole at the same
 * moment. The first test does so with a surface in memory for nearly all scenes, the second with
 * real windows for a few. Both let a scene run, then go on drawing without moving the stage, so
 * that postponed changes are caught up, and compare. On a difference both pictures are saved and
 * the test fails with the place of the first deviation.
 */
using SkiaSharp;
using Zuvanta.Platform;
using Zuvanta.Platform.Tests;
using Zuvanta.Scenes;

namespace Zuvanta.Pictures.Tests;

/// <summary>Drawing only what changes must give the very picture that drawing everything gives, whatever happens on the stage.</summary>
public sealed class ChangeTests
{
    const int Width = 300, Height = 480, Looks = 5, FramesBefore = 3;

    /// <summary>Slight changes may wait, but not as long as this.</summary>
    const int Patience = 30;
    /// <summary>
    /// Seconds between two looks, so that each look meets the scene at another moment.
    /// </summary>
    const float Between = 0.7f;

    /// <summary>Softened edges are rounded a little differently when only a part of them is drawn.</summary>
    const int Tolerance = 16, MostRounded = 40;

    /// <summary>All but the one that needs a server beside it.</summary>
    public static TheoryData<string> Scenes => [.. TestScene.All.Select(static scene => scene.Name).Where(static name => name != "duel")];

    [Theory, MemberData(nameof(Scenes))]
    public void No_stale_picture_stays(string name)
    {
        GameContent.Register();
        var driver = new Driver(Width, Height);
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        var kept = new KeptPicture();
        TestScene.Find(name)!.Show();
        for (int look = 0; look < Looks; look++)
        {
            driver.Wait(Between);
            // The picture has to be updated while things move, for only then can something stale
            // be left behind.
            for (int i = 0; i < FramesBefore; i++)
            {
                driver.Frame();
                kept.Update(surface);
            }
            // The stage stands still here, so any change that was put off must be drawn by the end
            // of these updates.
            for (int i = 0; i < Patience; i++) kept.Update(surface);
            using var whole = Stage.TakePicture();
            using var shown = surface.Snapshot();
            if (Difference(whole, shown) is not { } difference) continue;
            Save(shown, $"{name}-kept.png");
            Save(whole, $"{name}-whole.png");
            Assert.Fail($"{difference} in look {look}; see {Path.GetFullPath("pictures")}");
        }
    }

    [ScreenTheory, InlineData(true, "masks", "yaku-goko"), InlineData(false, "table", "title", "kit", "masks", "yaku-goko")]
    public void Nor_does_it_in_a_window(bool onCard, params string[] names)
    {
        const int frames = 150;
        GameContent.Register();
        foreach (string name in names)
        {
            // The scenes of one row follow each other on the same stage, which has to be empty for
            // each.
            Stage.Reset();
            using var window = GameWindow.Open(name, Width, Height, onCard: onCard);
            TestScene.Find(name)!.Show();
            for (int frame = 0; frame < frames; frame++)
            {
                Assert.True(window.NextFrame());
                // Pictures still loading are finished before the step, so that the scene doesn't
                // depend on the speed of the disk.
                Catalogue.FinishLoads();
                Stage.SetScreen(window.PixelSize.Width, window.PixelSize.Height);
                // 150 steps of a sixtieth make 2.5 s of the scene, however long drawing them
                // really takes.
                Stage.Step(1 / 60f);
                window.Draw();
                window.Present();
            }
            for (int i = 0; i < Patience; i++)
            {
                Assert.True(window.NextFrame());
                // Presenting comes first here, unlike above, so that the loop ends with a drawing
                // that hasn't been presented yet when the picture is taken.
                window.Present();
                window.Draw();
            }
            using SKImage whole = Stage.TakePicture(), shown = window.TakePicture();
            if (Difference(whole, shown) is not { } difference) continue;
            Save(shown, $"{name}-window-kept.png");
            Save(whole, $"{name}-window-whole.png");
            Assert.Fail($"{difference} in {name}; see {Path.GetFullPath("pictures")}");
        }
    }

    /// <summary>
    /// Returns null if the pictures are alike. It counts colour values and not pixels, so one pixel
    /// can count several times; up to 40 values may be off by more than 16. Both pictures must have
    /// the same size and be Width pixels wide: byte 2408 belongs to pixel 602, which is at 2, 2.
    /// </summary>
    static string? Difference(SKImage whole, SKImage shown)
    {
        ReadOnlySpan<byte> left = Read(whole), right = Read(shown);
        int first = -1, count = 0, most = 0;
        for (int i = 0; i < left.Length; i++)
        {
            int difference = Math.Abs(left[i] - right[i]);
            if (difference <= Tolerance) continue;
            if (first < 0) first = i / 4;
            count++;
            most = Math.Max(most, difference);
        }
        return count <= MostRounded ? null : $"{count} values differ by up to {most}, the first at {first % Width}, {first / Width}";
    }

    static unsafe byte[] Read(SKImage picture)
    {
        // A fixed format of four bytes a pixel makes pictures from different surfaces comparable
        // byte by byte.
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888);
        var values = new byte[info.BytesSize];
        fixed (byte* place = values) Assert.True(picture.ReadPixels(info, (nint)place, info.RowBytes, 0, 0));
        return values;
    }

    static void Save(SKImage picture, string name)
    {
        // The folder is relative to the working directory, and a picture of the same name is
        // overwritten.
        Directory.CreateDirectory("pictures");
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(Path.Combine("pictures", name), data.ToArray());
    }
}
