/*
 * Checks the markup in texts by what comes out of a layout: widths, glyph counts, glyph positions
 * and painted pixels. A style of size 100 without fitting makes a full-width character 100 wide,
 * so the expected widths can be added up by hand. Sprites come from Pictures.Set, whose shape
 * number is the width for a height of 1.
 */
using SkiaSharp;

namespace Zuvanta.Platform.Tests;

public sealed class TagTests
{
    static readonly TextStyle Hundred = new() { Size = 100, Fit = false, Align = TextAlign.Left };

    /// <summary>
    /// Percentages go by the style's size, not the enclosing tag's: 50 + 70 + 50 + 100 makes 270.
    /// An em goes by the current size, so two half-size characters with 0.2em between take 2 * (50
    /// + 10), and the last one brings 220. With line breaks the widest line counts.
    /// </summary>
    [Theory]
    [InlineData("あ", 100)]
    [InlineData("<size=46>あ</size>あ", 146)]
    [InlineData("<size=50%>あ<size=70%>あ</size>あ</size>あ", 270)]
    [InlineData("<SIZE=\"50%\">あ</size>", 50)]
    [InlineData("<b>あ</b>い", 200)]
    [InlineData("あ<space=0.5em>あ", 250)]
    [InlineData("あ<space=12px>", 112)]
    [InlineData("<cspace=-0.15em>レベル</cspace>あ", 355)]
    [InlineData("<size=50%><cspace=0.2em>ああ</cspace></size>あ", 220)]
    [InlineData("<voffset=0.05em>あ</voffset>", 100)]
    [InlineData("<nobr>ああ</nobr>", 200)]
    [InlineData("あ<br>ああ", 200)]
    [InlineData("あ\r\nああ", 200)]
    [InlineData("<sprite=0>あ", 300)]
    [InlineData("<sprite index=1>", 100)]
    [InlineData("<size=150%><sprite name=coin></size>あ", 250)]
    [InlineData("<sprite name=\"none\">あ", 100)]
    [InlineData("<sprite=7>あ", 100)]
    [InlineData("</size></color></b>あ", 100)]
    public void Tags_shape_the_text_and_are_not_shown(string text, float width)
    {
        using var layout = new TextLayout(text, Hundred) { Sprites = Pictures.Set(("wide", 2), ("coin", 1)) };
        Assert.Equal(width, layout.PreferredWidth, 0.1f);
    }

    [Theory]
    [InlineData("<よみ>あ")]
    [InlineData("<size=>")]
    [InlineData("<size=-5>")]
    [InlineData("<color=#12>")]
    [InlineData("<color=nocolour>")]
    [InlineData("<blink>")]
    [InlineData("3 < 5 > 2")]
    [InlineData("<")]
    [InlineData("<b")]
    public void What_is_no_known_tag_is_shown(string text)
    {
        using var layout = new TextLayout(text, Hundred);
        // One glyph for each character, spaces and brackets included, means that nothing was
        // swallowed as a tag.
        Assert.Equal(text.Length, layout.Glyphs.Length);
    }

    [Fact]
    public void Typed_text_cannot_use_tags()
    {
        using var plain = new TextLayout("<size=900>あ", Hundred with { Tags = false });
        using var escaped = new TextLayout($"<size=50%>{TextLayout.Escape("<size=900>あ")}</size>", Hundred);
        // The escaped text stands at half size, so twice its width must equal the plain one; a
        // size tag that still worked would break this.
        Assert.Equal(plain.PreferredWidth, escaped.PreferredWidth * 2, 0.5f);
    }

    /// <summary>
    /// Tags give the alpha last, the expected numbers give it first. That is why #FF000000 is a red
    /// with no opacity and leaves the grey ground to be seen.
    /// </summary>
    [Theory]
    [InlineData("<color=#365FB3FF>■", 0xFF365FB3)]
    [InlineData("<color=#365FB3>■</color>", 0xFF365FB3)]
    [InlineData("<color=white>■", 0xFFFFFFFF)]
    [InlineData("<color=\"white\"><color=#102030>字</color>■", 0xFFFFFFFF)]
    [InlineData("<color=white>字</color>■", 0xFF000000)]
    [InlineData("<color=#FF000000>■", 0xFF808080)]
    public void Colours_nest_and_end(string text, uint expected)
    {
        using var layout = new TextLayout(text, Hundred with { Color = SKColors.Black });
        using var picture = Pictures.Paint(layout, 300, 120, new SKColor(0xFF808080));
        var last = layout.Glyphs[^1];
        // Half the size to the right and 38 above the baseline lies inside the filled square.
        Assert.Equal(new SKColor(expected), picture.GetPixel((int)(last.Position.X + 50), (int)last.Position.Y - 38));
    }

    [Fact]
    public void An_outdent_moves_the_lines_below_the_first_one_in()
    {
        // Of 420, the first line takes four characters; the second starts at 100 and takes the
        // other three. The line break starts a new paragraph, back at 0.
        using var layout = new TextLayout("<line-indent=-1em>※ああああああ\n※い", Hundred with { Wrap = TextWrap.Plain }, 420);
        float[] starts = [.. layout.Lines.ToArray().Select(line => layout.Glyphs[line.FirstGlyph].Position.X)];
        Assert.Equal([0, 100, 0], starts);
    }

    [Fact]
    public void Marks_replace_the_letters_they_have_pictures_for()
    {
        using var layout = new TextLayout("2w", Hundred with { Marks = Pictures.Set(("w", 3)) });
        var glyphs = layout.Glyphs;
        Assert.InRange(glyphs[0].Advance, 40, 70);
        Assert.Equal(300, glyphs[1].Advance);
    }
}
