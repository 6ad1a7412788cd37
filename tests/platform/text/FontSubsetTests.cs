/*
 * Cuts a font down to the letters of one phrase and checks that these are written as with the
 * whole font, while another letter is gone.
 */
using SkiaSharp;
using Zuvanta.Tools.Pack;

namespace Zuvanta.Platform.Tests;

public sealed class FontSubsetTests
{
    [Theory]
    [InlineData(FontRole.Sans)]
    [InlineData(FontRole.SerifBold)]
    [InlineData(FontRole.Brush)]
    public void A_cut_font_writes_the_same_and_has_nothing_else(FontRole role)
    {
        var whole = Fonts.FindTypeface(role);
        using var cut = SKTypeface.FromStream(new MemoryStream(FontSubset.Cut(whole, "月見で一杯".Select(static letter => (int)letter))));
        // The system draws a font bolder that has no bold weight.
        using SKFont before = new(whole, 60), after = new(cut, 60) { Embolden = role == FontRole.Brush };
        Assert.Equal((true, false), (after.ContainsGlyphs("月見で一杯"), after.ContainsGlyph('花')));
        Assert.Equal(before.MeasureText("月見で一杯"), after.MeasureText("月見で一杯"), 0.01f);
        // The glyph is looked up in each font by itself, as the cut one may number its glyphs
        // differently.
        Assert.Equal(before.GetGlyphPath(before.GetGlyph('杯')).TightBounds, after.GetGlyphPath(after.GetGlyph('杯')).TightBounds);
    }
}
