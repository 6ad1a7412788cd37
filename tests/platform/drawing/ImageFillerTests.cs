/*
 * Compares what ImageFiller draws with what Skia draws from the same pixels. The constructor
 * paints a small image into unmanaged memory between two margins of a striking colour, so that a
 * read outside the image can show up as a wrong pixel. Each named case is drawn by Skia and by
 * ImageFiller onto equal grounds, and the results are compared pixel by pixel. Two further tests
 * do without Skia's drawing: one computes the coverage at edges itself, the other compares two
 * drawings by ImageFiller.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

public sealed unsafe class ImageFillerTests : IDisposable
{
    const int Width = 30, Height = 20, Side = 80;

    /// <summary>In front of the image and behind it, where nothing may be read.</summary>
    const int Around = 3 * Width;

    const uint Striking = 0xFFFF00FF;

    /// <summary>
    /// Place maps coordinates of the whole image, not of the part, to the target: in "last pixel"
    /// the pixel at 29, 19 lands at 29 * 20 - 560 = 20 across and 19 * 20 - 360 = 20 down, and is
    /// 20 pixels wide.
    /// </summary>
    static readonly Dictionary<string, Case> cases = new()
    {
        ["upright"] = new(At(12.3f, 20.6f, 0.8f)),
        ["pixel by pixel"] = new(At(12, 20)),
        ["pixel by pixel, tinted"] = new(At(12, 20)) { Tint = new SKColor(120, 255, 200, 130) },
        ["part, pixel by pixel"] = new(At(12, 20)) { Part = new(4, 3, 21, 18), Area = new(17, 20, 70, 36) },
        ["mirrored"] = new(At(60.2f, 20, -1.2f, 1.1f)),
        ["upside down"] = new(Turned(MathF.PI)),
        ["turned a little"] = new(Turned(0.03f)),
        ["turned"] = new(Turned(0.7f)),
        ["lying"] = new(Turned(MathF.PI / 2)),
        ["slanted"] = new(Matrix3x2.CreateSkew(0.4f, 0) * At(15, 20)),
        ["enlarged"] = new(At(-200.4f, -150.2f, 14)),
        ["enlarged and turned"] = new(Matrix3x2.CreateScale(9) * Matrix3x2.CreateRotation(0.3f) * Matrix3x2.CreateTranslation(-30, -90)),
        ["shrunk"] = new(At(20.2f, 20.1f, 0.4f)),
        ["tinted"] = new(At(10, 20, 1.5f)) { Tint = new SKColor(255, 190, 90) },
        ["faded and turned"] = new(Turned(0.2f)) { Tint = new SKColor(120, 255, 200, 130) },
        ["added light"] = new(At(10, 20, 1.5f)) { Adds = true },
        ["added light, faded and turned"] = new(Turned(-0.4f)) { Tint = SKColors.White.WithAlpha(90), Adds = true },
        ["first corner"] = new(At(12, 15, 3)) { Part = new(0, 0, 9, 7) },
        ["last corner"] = new(At(-20, -10, 3)) { Part = new(Width - 9, Height - 7, Width, Height) },
        ["last corner, turned"] = new(Turned(0.3f)) { Part = new(Width - 9, Height - 7, Width, Height) },
        ["one column"] = new(At(10, 15, 9, 2)) { Part = new(5, 0, 6, Height) },
        ["first column, turned"] = new(Turned(0.2f)) { Part = new(0, 0, 1, Height) },
        ["last column"] = new(At(-230, 15, 9, 2)) { Part = new(Width - 1, 0, Width, Height) },
        ["last row, turned"] = new(Turned(0.1f)) { Part = new(0, Height - 1, Width, Height) },
        ["last pixel"] = new(At(-560, -360, 20)) { Part = new(Width - 1, Height - 1, Width, Height) },
        ["clipped"] = new(At(5, 5, 2)) { Area = new(13, 17, 54, 42) },
        ["clipped and turned"] = new(Turned(0.5f)) { Area = new(33, 30, 51, 47) },
    };

    /// <summary>
    /// Holds 90 + 600 + 90 = 780 pixels, with the image starting at Around. The garbage collector
    /// doesn't know this block, so Dispose has to free it.
    /// </summary>
    readonly uint* memory = (uint*)NativeMemory.Alloc(2 * Around + Width * Height, PixelMap.PixelBytes);

    public ImageFillerTests()
    {
        new Span<uint>(memory, 2 * Around + Width * Height).Fill(Striking);
        using var surface = SKSurface.Create(InfoOf(Width, Height), (nint)(memory + Around));
        using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 0), new(Width, Height), [SKColors.Orange, SKColors.DarkGreen.WithAlpha(150), SKColors.SkyBlue], SKShaderTileMode.Clamp) };
        // Clears only the 600 pixels of the image, since the surface begins behind the first
        // margin; both margins keep the striking colour.
        surface.Canvas.Clear();
        surface.Canvas.DrawRect(0, 0, Width, 6, paint);
        // The oval leaves the corners empty, so the last corner gets pixels of its own; without
        // them the case that shows only the last pixel would change nothing.
        surface.Canvas.DrawRect(Width - 3, Height - 3, 3, 3, paint);
        using var white = new SKPaint { Color = SKColors.White };
        surface.Canvas.DrawRect(2, 8, 24, 4, white);
        surface.Canvas.DrawOval(Width / 2f, Height / 2f, Width / 2f, Height / 2f, paint);
    }

    public static TheoryData<string> Names => [.. cases.Keys];

    public void Dispose() => NativeMemory.Free(memory);

    [FillerTheory, MemberData(nameof(Names))]
    public void Images_look_as_Skia_draws_them(string name)
    {
        var drawing = cases[name];
        var (place, part, tint, area) = (drawing.Place, drawing.Part, drawing.Tint, drawing.Area);
        using SKSurface expected = Ground(), drawn = Ground(), before = Ground();
        // The tint is split: its colour goes opaque into the filter, its alpha into the paint.
        // With the alpha in both, Skia would fade the image twice.
        using (var image = SKImage.FromPixels(InfoOf(Width, Height), (nint)(memory + Around)))
        using (var colours = SKColorFilter.CreateBlendMode(tint.WithAlpha(255), SKBlendMode.Modulate))
        using (var paint = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(tint.Alpha), ColorFilter = colours, BlendMode = drawing.Adds ? SKBlendMode.Plus : SKBlendMode.SrcOver })
        {
            expected.Canvas.ClipRect(area);
            // Matrix3x2 multiplies row vectors, so M21, which carries y into x, takes the place of
            // Skia's horizontal skew.
            expected.Canvas.SetMatrix(new SKMatrix(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1));
            // Of the whole image Skia would mix what lies beside the part into its edges.
            using var shown = image.Subset(SKRectI.Round(part));
            // The subset starts at 0, 0, so the source does too, while the target stays the part's
            // place within the whole image, as the matrix expects.
            expected.Canvas.DrawImage(shown, SKRect.Create(part.Width, part.Height), part, new SKSamplingOptions(SKFilterMode.Linear), paint);
        }

        ImageFiller.Draw(new((nint)(memory + Around), Width, Height), part, place, tint, drawing.Adds, MapOf(drawn), area);

        Assert.True(Matrix3x2.Invert(place, out var back));
        int changed = 0;
        for (int y = 0; y < Side; y++)
            for (int x = 0; x < Side; x++)
            {
                uint now = PixelOf(drawn, x, y);
                if (now != PixelOf(before, x, y)) changed++;
                if (!area.Contains(x, y)) Assert.Equal(PixelOf(before, x, y), now);
                int difference = Difference(PixelOf(expected, x, y), now);
                // Skia is less exact where an edge runs askew through a pixel.
                Assert.True(difference <= (IsCut(x, y, back, part) ? 30 : 5), $"{x}, {y}: {now:X8} instead of {PixelOf(expected, x, y):X8}");
            }
        Assert.True(changed > 20, "Hardly anything was drawn.");
    }

    [FillerTheory, InlineData(0), InlineData(0.03f), InlineData(0.4f), InlineData(0.785f)]
    public void Pixels_at_edges_are_filled_as_far_as_the_image_covers_them(float angle)
    {
        // Each pixel is probed at 16 * 16 = 256 points. Upright, the image begins at x = 25.2, so
        // 13 of the 16 columns of points in pixel 25 lie inside, and away from the top and bottom
        // its alpha should be near 208 * 255 / 256 = 207.
        const int Fine = 16;
        uint white = 0xFFFFFFFF;
        var place = Matrix3x2.CreateScale(30.3f, 20.4f) * Matrix3x2.CreateRotation(angle) * Matrix3x2.CreateTranslation(25.2f, 12.7f);
        using var drawn = SKSurface.Create(InfoOf(Side, Side));
        ImageFiller.Draw(new((nint)(&white), 1, 1), new(0, 0, 1, 1), place, SKColors.White, false, MapOf(drawn), new(0, 0, Side, Side));

        Assert.True(Matrix3x2.Invert(place, out var back));
        for (int y = 0; y < Side; y++)
            for (int x = 0; x < Side; x++)
            {
                int covered = 0;
                for (int i = 0; i < Fine * Fine; i++)
                {
                    var inside = Vector2.Transform(new(x + (i % Fine + 0.5f) / Fine, y + (i / Fine + 0.5f) / Fine), back);
                    if (inside is { X: >= 0 and < 1, Y: >= 0 and < 1 }) covered++;
                }
                Assert.Equal(covered * 255f / (Fine * Fine), PixelOf(drawn, x, y) >> 24, 12f);
            }
    }

    [FillerTheory, InlineData(0), InlineData(0.2f)]
    public void Nothing_is_read_beyond_an_image_that_ends_before_its_part(float angle)
    {
        var place = Matrix3x2.CreateScale(5) * Matrix3x2.CreateRotation(angle) * Matrix3x2.CreateTranslation(-60, -70);
        using SKSurface whole = Ground(), longer = Ground();
        ImageFiller.Draw(new((nint)(memory + Around), Width, Height), new(15, 10, Width, Height), place, SKColors.White, false, MapOf(whole), new(0, 0, Side, Side));
        // Upright, this part would end at 20.6 * 5 - 70 = 33 down the target instead of 30. Those
        // rows must stay ground, as behind the last row of the image lies only the margin.
        ImageFiller.Draw(new((nint)(memory + Around), Width, Height), new(15, 10, Width + 0.4f, Height + 0.6f), place, SKColors.White, false, MapOf(longer), new(0, 0, Side, Side));
        for (int i = 0; i < Side * Side; i++) Assert.Equal(PixelOf(whole, i % Side, i / Side), PixelOf(longer, i % Side, i / Side));
    }

    static Matrix3x2 At(float x, float y, float scale = 1, float scaleDown = 0) => Matrix3x2.CreateScale(scale, scaleDown == 0 ? scale : scaleDown) * Matrix3x2.CreateTranslation(x, y);

    /// <summary>Turned around the middle of the target.</summary>
    static Matrix3x2 Turned(float angle) => Matrix3x2.CreateTranslation(-Width / 2f, -Height / 2f) * Matrix3x2.CreateScale(1.3f) * Matrix3x2.CreateRotation(angle) * Matrix3x2.CreateTranslation(Side / 2f, Side / 2f);

    static SKImageInfo InfoOf(int width, int height) => new(width, height, PixelMap.Order, SKAlphaType.Premul);

    /// <summary>
    /// Runs from opaque through transparent to opaque again, so blending is tested over full, faint
    /// and clear pixels. Each call gives a new surface with the same pixels, which the caller
    /// disposes.
    /// </summary>
    static SKSurface Ground()
    {
        var surface = SKSurface.Create(InfoOf(Side, Side));
        using var paint = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(Side, 0), [SKColors.SteelBlue, SKColors.Transparent, SKColors.Maroon], SKShaderTileMode.Clamp) };
        surface.Canvas.DrawPaint(paint);
        return surface;
    }

    static PixelMap MapOf(SKSurface surface) => new(surface.PeekPixels().GetPixels(), Side, Side);

    static uint PixelOf(SKSurface surface, int x, int y) => ((uint*)surface.PeekPixels().GetPixels())[y * Side + x];

    /// <summary>
    /// The largest difference in one of the four bytes: 0xFF102030 and 0xFF142233 differ by 4, 2
    /// and 3, which gives 4.
    /// </summary>
    static int Difference(uint one, uint other) => Enumerable.Range(0, 4).Max(i => Math.Abs((int)(one >> 8 * i & 0xFF) - (int)(other >> 8 * i & 0xFF)));

    /// <summary>
    /// Carries the four corners of the pixel back into the image and sees whether they lie on both
    /// sides of an edge. An edge counts as an endless line here, so pixels beyond a corner of the
    /// part but in line with its edge get the wider tolerance too.
    /// </summary>
    static bool IsCut(int x, int y, Matrix3x2 back, SKRect part)
    {
        Vector2[] corners = [.. from i in Enumerable.Range(0, 4) select Vector2.Transform(new(x + i % 2, y + i / 2), back)];
        return Crosses(part.Left, static at => at.X) || Crosses(part.Right, static at => at.X) || Crosses(part.Top, static at => at.Y) || Crosses(part.Bottom, static at => at.Y);

        // Strict on both sides: an edge that runs exactly along the pixel's border doesn't cut it,
        // so the narrow tolerance holds for images placed pixel by pixel.
        bool Crosses(float edge, Func<Vector2, float> along) => corners.Min(along) < edge && corners.Max(along) > edge;
    }

    sealed record Case(Matrix3x2 Place)
    {
        public SKRect Part { get; init; } = new(0, 0, Width, Height);

        public SKColor Tint { get; init; } = SKColors.White;

        public bool Adds { get; init; }

        public SKRectI Area { get; init; } = new(0, 0, Side, Side);
    }

    sealed class FillerTheoryAttribute : TheoryAttribute
    {
        public FillerTheoryAttribute()
        {
            if (!ImageFiller.IsSupported) Skip = "This processor leaves the drawing to Skia.";
        }
    }
}
