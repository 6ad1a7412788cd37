/*
 * Shows lines of Japanese text for checking by eye: text too long for its box, text with edges,
 * shadow, marks and even digits, and letters that move. The public methods make each line with
 * Line, which puts a Label into a box of fixed size, and stack the lines with Column. Glyphs also
 * adds FallingLetters to its line, which then moves the glyphs of the Label on the same object in
 * each frame.
 */
using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Scenes.StageScenes;

public static class TextUseScenes
{
    static readonly SKColor Washi = new(0xF6, 0xEF, 0xDF), PaleGold = new(0xF3, 0xD5, 0x8A), Night = new(0x14, 0x19, 0x2B);
    static readonly TextStyle Message = new() { Size = 50, Color = Washi, Wrap = TextWrap.Kinsoku };

    [TestScene("text-fit", "messages and labels that are too long for their places")]
    public static SceneObject Fit() => Column(
        Line("ダウンロード済みのデータを削除し、再度ダウンロードし直します。よろしいですか？", Message, 300),
        Line("「こいこい」すると、つぎの手札でもっと高い役をねらえます。お金は大切に。", Message with { Align = TextAlign.Left }, 300),
        Line("<line-indent=-1em>※加入数によらず、1つ以上加入していた場合<nobr>1.5倍と</nobr>なります。", Message with { Align = TextAlign.Left }, 300),
        Line("場所が低いと、文字はぜんぶの行が入るまで小さくなります。場所が低いと、文字はぜんぶの行が入るまで小さくなります。", Message, 130),
        Line("すこし長い名前は細くなります", Message with { Wrap = TextWrap.Off, Font = FontRole.SansBold }, 70, 520),
        Line("もっともっと長い名前はそのうえ小さくなります", Message with { Wrap = TextWrap.Off, Font = FontRole.SansBold }, 70, 520));

    [TestScene("text-looks", "edges, shadow, marks and even digits")]
    public static SceneObject Looks()
    {
        // The lines below take this style or the next and change single properties through "with",
        // so a change of size or shadow here shows in each line derived from it.
        var sum = new TextStyle { Font = FontRole.SerifBold, Size = 84, Color = PaleGold, Shadow = new(new(0, 0, 0, 160), new(0, 5), 6) };
        var call = new TextStyle { Font = FontRole.Brush, Size = 260, Edge = new(Washi, 13), Thicken = 3.5f };
        var marks = Catalogue.LoadNow<SpriteSheet>("marks/round").Result;
        return Column(
            Line("勝負", call, 320),
            Line("勝", call with { Color = Washi, Edge = new(new(0x8F, 0x23, 0x28), 14), OuterEdge = new(new(0xE0, 0xA5, 0x2C), 6) }, 320),
            Line("絵の上の文字", new() { Font = FontRole.SansBold, Size = 42, Color = Washi, Edge = new(Night, 4) }, 70),
            Line("12<size=35>文</size>", sum, 110),
            Line("3r 2w 1l 0d", sum with { Size = 60, Marks = marks }, 90),
            Line("1,111", sum with { EvenDigits = true }, 110),
            Line("8,088", sum with { EvenDigits = true }, 110));
    }

    [TestScene("text-glyphs", "letters that fall into place one by one")]
    public static SceneObject Glyphs()
    {
        var line = Line("物語の文字が\n一つずつ落ちてくる。", Message with { Align = TextAlign.Left }, 300);
        line.Components.Add(new FallingLetters());
        return Column(line);
    }

    static SceneObject Column(params SceneObject[] lines)
    {
        var column = new SceneObject("column") { Place = Place.Fill(60, 60, 60, 60), Components = { new Column { Spacing = 30, Alignment = new(0.5f, 1) } } };
        foreach (var line in lines) column.Children.Add(line);
        return column;
    }

    /// <summary>
    /// The width of 960 holds unless a caller gives another; the two long names in Fit pass 520 to
    /// force the text to shrink.
    /// </summary>
    static SceneObject Line(string text, TextStyle style, float height, float width = 960) =>
        new("line") { Place = Place.Centre(width, height), Components = { new Label(text, style) } };

    sealed class FallingLetters : Component
    {
        float time;

        protected override void OnFrame()
        {
            // The remainder keeps time between 0 and 3 seconds, so the fall starts again every
            // three seconds.
            time = (time + Stage.Delta) % 3;
            // Needs a Label on the same object; without one this fails on null.
            var layout = Object.Get<Label>()!.Layout;
            for (int i = 0; i < layout.Glyphs.Length; i++)
            {
                // Each glyph starts 0.06 s after the one before and takes 0.4 s. Glyph 10 starts
                // at 0.6 s, so at 0.8 s its t is 0.5; the clamp holds it at 0 before its start and
                // at 1 after its end.
                float t = Math.Clamp((time - i * 0.06f) / 0.4f, 0, 1);
                // The offset runs from -70 at t = 0 to 0 at t = 1, fast at first and then slower:
                // at t = 0.5 it is already down to -70 * 0.0625, about -4.4.
                layout.SetGlyph(i, new Vector2(0, -70 * MathF.Pow(1 - t, 4)), t);
            }
        }
    }
}
