using SkiaSharp;
using Zuvanta.Platform;
using Zuvanta.Scenes;

namespace Zuvanta.Pictures.Tests;

/// <summary>Drawing only what changes must give the very picture that drawing everything gives, whatever happens on the stage.</summary>
public sealed class ChangeTests
{
    const int Width = 300, Height = 480, Looks = 5, FramesBefore = 3;

    /// <summary>Slight changes may wait, but not as long as this.</summary>
    const int Patience = 10;
    const float Between = 0.7f;

    /// <summary>Softened edges are rounded a little differently when only a part of them is drawn.</summary>
    const int Tolerance = 6, MostRounded = 12;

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
            for (int i = 0; i < FramesBefore; i++)
            {
                driver.Frame();
                kept.Update(surface);
            }
            for (int i = 0; i < Patience; i++) kept.Update(surface);
            using var whole = Stage.TakePicture();
            using var shown = surface.Snapshot();
            if (Difference(whole, shown) is not { } difference) continue;
            Save(shown, $"{name}-kept.png");
            Save(whole, $"{name}-whole.png");
            Assert.Fail($"{difference} in look {look}; see {Path.GetFullPath("pictures")}");
        }
    }

    static unsafe string? Difference(SKImage whole, SKImage shown)
    {
        using SKPixmap a = whole.PeekPixels(), b = shown.PeekPixels();
        ReadOnlySpan<byte> left = a.GetPixelSpan(), right = b.GetPixelSpan();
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

    static void Save(SKImage picture, string name)
    {
        Directory.CreateDirectory("pictures");
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(Path.Combine("pictures", name), data.ToArray());
    }
}
