/*
 * Checks how texts are fitted, placed, animated and painted, partly by the numbers a TextLayout
 * reports and partly by the pixels it leaves. Pictures.Paint draws a layout on a plain ground and
 * Pictures.Ink finds the rectangle that differs from it, so positions can be tested without
 * comparing whole images. Most expectations rest on a size of 50, at which a full-width character
 * is 50 wide.
 */
using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

public sealed class TextLayoutTests
{
    static readonly SKColor Ground = SKColors.White;
    static readonly TextStyle Label = new() { Size = 50, MinSize = 25 };

    /// <summary>
    /// Ten characters want 500. Narrowing alone serves for 400; for 300 the size falls to 0.8 and
    /// the width to 0.75, as 500 * 0.8 * 0.75 = 300. At 150 the size has reached its minimum, 25 of
    /// 50, so the narrowing goes further, to 0.6.
    /// </summary>
    [Theory]
    [InlineData(500, 1, 1)]
    [InlineData(400, 1, 0.8f)]
    [InlineData(300, 0.8f, 0.75f)]
    [InlineData(150, 0.5f, 0.6f)]
    public void A_long_label_is_narrowed_then_set_smaller(float width, float scale, float squeeze)
    {
        using var layout = new TextLayout("十文字ある名前ですよ", Label, width, 60);
        Assert.Equal(width, layout.Lines[0].Width, 1f);
        Assert.Equal((scale, squeeze), (MathF.Round(layout.Fitted.Size, 2), MathF.Round(layout.Fitted.Width, 2)));
        // The preferred width is that of the text before any fitting.
        Assert.Equal(500, layout.PreferredWidth, 0.1f);
    }

    [Fact]
    public void A_long_message_is_set_smaller_until_it_fits()
    {
        // At full size ten characters fit on a line, and the six lines are too high for 250. The
        // last baseline must come close to the bottom without passing it, so the text may not
        // shrink much more than it has to.
        using var layout = new TextLayout(new string('字', 60), Label with { Wrap = TextWrap.Kinsoku }, 500, 250);
        Assert.InRange(layout.Fitted.Size, 0.5f, 0.95f);
        Assert.InRange(layout.Lines[^1].Baseline, 200, 250);
        Assert.True(layout.PreferredHeight > 250);
    }

    [Theory]
    [InlineData(TextAlign.Left, TextAnchor.Top)]
    [InlineData(TextAlign.Centre, TextAnchor.Middle)]
    [InlineData(TextAlign.Right, TextAnchor.Bottom)]
    public void A_text_stands_where_its_style_says(TextAlign align, TextAnchor anchor)
    {
        using var layout = new TextLayout("国", Label with { Align = align, Anchor = anchor });
        using var picture = Pictures.Paint(layout, 200, 200, Ground);
        var ink = Pictures.Ink(picture, Ground);
        // A character 50 wide has its middle 25 from the edge it is aligned to, in a picture of
        // 200. The heights below, 29 and 171, lie equally far from the centre.
        int middle = align switch { TextAlign.Left => 25, TextAlign.Centre => 100, _ => 175 };
        Assert.InRange(ink.MidX, middle - 2, middle + 2);
        int height = anchor switch { TextAnchor.Top => 29, TextAnchor.Middle => 100, _ => 171 };
        Assert.InRange(ink.MidY, height - 2, height + 2);
    }

    [Fact]
    public void Glyphs_appear_move_and_fade_one_by_one()
    {
        using var layout = new TextLayout("国国", Label with { Align = TextAlign.Left, Anchor = TextAnchor.Top });
        layout.VisibleGlyphs = 0;
        using (var picture = Pictures.Paint(layout, 200, 200, Ground)) Assert.True(Pictures.Ink(picture, Ground).IsEmpty);

        layout.VisibleGlyphs = 1;
        // The first character ends at 50, so ink further right would belong to the second one.
        using (var picture = Pictures.Paint(layout, 200, 200, Ground)) Assert.InRange(Pictures.Ink(picture, Ground).Right, 40, 50);

        layout.VisibleGlyphs = int.MaxValue;
        // The first glyph is made invisible but keeps its room: the ink must start past 50. The
        // second is moved down by 70 and painted at half opacity.
        layout.SetGlyph(0, default, 0);
        layout.SetGlyph(1, new Vector2(0, 70), 0.5f);
        using (var picture = Pictures.Paint(layout, 200, 200, Ground))
        {
            var ink = Pictures.Ink(picture, Ground);
            Assert.InRange(ink.Left, 50, 60);
            Assert.InRange(ink.Top, 72, 82);
            Assert.True(picture.GetPixel(ink.Left + 2, ink.MidY).Red > 100);
        }
    }

    [Fact]
    public void A_new_text_starts_at_rest()
    {
        using var layout = new TextLayout("旧い", Label);
        layout.SetGlyph(0, new Vector2(0, 70), 0);
        layout.Text = "新しい";
        // Offsets and opacities belong to the glyphs of the old text; a new text must not take
        // them over.
        Assert.Equal((Vector2.Zero, 1f), (layout.Glyphs[0].Offset, layout.Glyphs[0].Opacity));
    }

    [Fact]
    public void An_edged_text_fades_as_one_picture()
    {
        using var layout = new TextLayout("■", Label with { Color = SKColors.Black, Edge = new TextEdge(SKColors.Red, 8) });
        using var picture = Pictures.Paint(layout, 100, 100, Ground, 0.5f);
        var middle = picture.GetPixel(50, 50);
        // Black at half opacity over white gives about 127 in all channels. If edge and letter
        // faded one after the other, red showing through would lift the red channel above the
        // green.
        Assert.Equal(middle.Red, middle.Green);
        Assert.InRange(middle.Red, 126, 129);
    }

    [Fact]
    public void Even_digits_keep_a_running_number_still()
    {
        // In a proportional face a 1 may be narrower than an 8 or a 0, so equal widths show that
        // EvenDigits evens them out.
        using var layout = new TextLayout("111", Label with { Font = FontRole.SerifBold, EvenDigits = true });
        float ones = layout.PreferredWidth;
        layout.Text = "808";
        Assert.Equal(ones, layout.PreferredWidth, 0.5f);
    }

    [Fact]
    public void Painting_an_unchanged_text_allocates_nothing()
    {
        using var surface = SKSurface.Create(new SKImageInfo(400, 100));
        using var layout = new TextLayout("<size=80%>レベル</size>12 <color=red>文</color><sprite=0>", Label with { Edge = new TextEdge(SKColors.Red, 4) })
        {
            Sprites = Pictures.Set(("coin", 1)),
        };
        var frame = new DrawnFrame(surface.Canvas, 400, 100);
        // The lambda is static and gets the layout as an argument, so it captures nothing, and the
        // delegate is made once before measuring starts.
        Action<Drawing, TextLayout> paint = static (drawing, layout) => layout.Paint(drawing, SKRect.Create(400, 100));
        // These rounds let caches fill and code compile before the allocations are counted. The
        // counter covers this thread alone, so other threads do not disturb it.
        for (int i = 0; i < 50; i++) frame.Draw(layout, paint);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 50; i++) frame.Draw(layout, paint);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void The_caret_is_found_again_where_it_was_put()
    {
        // Tags are off so that an index in the text is an index of a shown character. The loop
        // includes the place behind the last character, and the places before and after the line
        // break, 3 and 4, must be told apart.
        using var layout = new TextLayout("いろは\nabc", Label with { Tags = false }, 400, 200);
        for (int i = 0; i <= layout.Text.Length; i++)
            Assert.Equal(i, TextCaret.IndexAt(layout, TextCaret.At(layout, i)));

        layout.Text = "";
        // Without a glyph to go by, the caret still stands near the middle of the width of 400.
        Assert.InRange(TextCaret.At(layout, 0).X, 180, 200);
    }

    /// <summary>
    /// The parameter is an int because a character beyond U+FFFF does not fit a char. A control
    /// character, half a surrogate pair and a private-use code point count as not displayable.
    /// </summary>
    [Theory]
    [InlineData('鬼', true)]
    [InlineData('A', true)]
    [InlineData(0x20BB7, true)]
    [InlineData('\n', false)]
    [InlineData(0xD800, false)]
    [InlineData(0x10FFFD, false)]
    public void Fonts_tell_what_they_can_write(int character, bool can) => Assert.Equal(can, Fonts.CanDisplay(character));
}
