/*
 * Checks where TextLayout breaks lines, for Japanese rules, plain wrapping and centred text.
 * Letters are 10 wide, so a width in ems times 10 is the layout's width. Written turns the lines
 * back into text, so that the expected breaks can be read.
 */
namespace Zuvanta.Platform.Tests;

public sealed class LineBreakTests
{
    static readonly TextStyle Message = new() { Size = 10, Fit = false, Align = TextAlign.Left, Wrap = TextWrap.Kinsoku };

    /// <summary>
    /// At 5.5 ems the full stop still fits as the sixth letter; at 5 it takes two letters down with
    /// it. A number stays whole, and so does nobr text unless it is longer than a line, as six
    /// letters are at 4 ems. A newline at the end opens an empty line.
    /// </summary>
    [Theory]
    [InlineData("かきくけこさ", 3, "かきく|けこさ")]
    [InlineData("かきくけこ。", 5.5f, "かきくけこ。")]
    [InlineData("かきくけこ。", 5, "かきく|けこ。")]
    [InlineData("かきくけこ」と", 4, "かきくけ|こ」と")]
    [InlineData("かきくけっこう", 4, "かきく|けっこう")]
    [InlineData("「かきくけ「さしす」", 6, "「かきくけ|「さしす」")]
    [InlineData("まって……いた", 4, "まっ|て……い|た")]
    [InlineData("a long word", 3, "a long |word")]
    [InlineData("全部で1,200,000文", 5, "全部で|1,200,000|文")]
    [InlineData("あい<nobr>最大です</nobr>", 5, "あい|最大です")]
    [InlineData("<nobr>かきくけこさ</nobr>", 4, "かきく|けこさ")]
    [InlineData("かき\nくけ\n", 9, "かき|くけ|")]
    [InlineData("ゲームのデータを消去", 8, "ゲームの|データを消去")]
    public void Lines_end_where_a_reader_expects(string text, float ems, string expected)
    {
        using var layout = new TextLayout(text, Message, ems * 10);
        Assert.Equal(expected, string.Join('|', Written(layout)));
    }

    [Fact]
    public void No_line_of_any_width_starts_with_a_mark_or_ends_with_a_bracket()
    {
        const string text = "「こいこい」すると、つぎの手札で（もっと）高い役をねらえます……が、負けると０文です！？ちょっと『まって』、もう１回・２回。";
        const string notAtStart = "、。」』）！？・ょっ…";
        using var layout = new TextLayout(text, Message);
        for (int ems = 5; ems < 40; ems++)
        {
            // The same layout is broken anew at each width, so nothing may remain from the one
            // before.
            layout.Resize(ems * 10, 0);
            foreach (var line in layout.Lines)
            {
                Assert.True(line.Start == 0 || text[line.Start] == '…' || !notAtStart.Contains(text[line.Start]), $"{ems}: {text[line.Start..]}");
                Assert.True(line.Start == 0 || !"「『（".Contains(text[line.Start - 1]), $"{ems}: {text[line.Start..]}");
                Assert.True(line.Width <= ems * 10 + 1, $"{ems}: {text[line.Start..]}");
            }
        }
    }

    [Fact]
    public void Plain_wrapping_leaves_a_full_stop_where_it_falls()
    {
        // At 49 four letters fit. At 54 five do, and the full stop starts the next line, which
        // Kinsoku would not allow.
        using var layout = new TextLayout("かきくけこ。", Message with { Wrap = TextWrap.Plain }, 50 - 1);
        Assert.Equal(4, layout.Lines[1].Start);
        layout.Style = Message with { Wrap = TextWrap.Plain, LetterSpacing = 0.1f };
        layout.Resize(54, 0);
        Assert.Equal(5, layout.Lines[1].Start);
    }

    [Fact]
    public void Centred_lines_are_of_like_length()
    {
        // Eleven of the twelve letters would fit, but that would leave one alone; centred text is
        // split six and six.
        using var layout = new TextLayout("いろはにほへとちりぬるを", Message with { Align = TextAlign.Centre }, 110);
        Assert.Equal(["いろはにほへ", "とちりぬるを"], Written(layout));
    }

    static string[] Written(TextLayout layout)
    {
        var glyphs = layout.Glyphs.ToArray();
        // Lines are put together from their glyphs, so tags don't show; a newline belongs to the
        // line it ends and is trimmed.
        return [.. layout.Lines.ToArray().Select(line =>
            string.Concat(glyphs.Skip(line.FirstGlyph).Take(line.GlyphCount).Select(g => layout.Text[g.Index])).TrimEnd('\n'))];
    }
}
