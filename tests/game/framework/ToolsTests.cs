/*
 * Checks the helpers in Tools and the numbered texts in Str against small values worked out by
 * hand. Most cases are plain calls; those on labels and pictures first place an object on the
 * stage, because the helpers read its size and position.
 */
using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Tests;

public sealed class ToolsTests : GameStage
{
    /// <summary>
    /// The result is never negative: -6 leaves a remainder of -1, and -1 + 5 = 4. A length of 0
    /// gives 0 instead of a division by zero.
    /// </summary>
    [Theory]
    [InlineData(7, 5, 2)]
    [InlineData(-6, 5, 4)]
    [InlineData(-5, 5, 0)]
    [InlineData(3, 0, 0)]
    public void Numbers_wrap_around(int value, int length, int expected) => Assert.Equal(expected, Tools.RepeatInt(value, length));

    /// <summary>
    /// In order: a crossing at (2, 2), an end touching at (2, 0), two parallels, and two pieces of
    /// one line with a gap from 1 to 2.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 4, 4, 0, 4, 4, 0, true)]
    [InlineData(0, 0, 2, 0, 2, 0, 2, 3, true)]
    [InlineData(0, 0, 4, 4, 3, 0, 4, 1, false)]
    [InlineData(0, 0, 1, 0, 2, 0, 3, 0, false)]
    public void Segments_meet_also_where_they_touch(float ax, float ay, float bx, float by, float cx, float cy, float dx, float dy, bool expected) =>
        Assert.Equal(expected, Tools.Intersect(new(ax, ay), new(bx, by), new(cx, cy), new(dx, dy)));

    /// <summary>
    /// At size 40 a width of 210 holds five characters, so the full stop would open the second line
    /// and takes お along. A break already in the text stays, and a text of nothing but full stops
    /// has no place to break.
    /// </summary>
    [Theory]
    [InlineData("あいうえお。", "あいうえ\nお。")]
    [InlineData("あいうえお\n。か", "あいうえお\n。か")]
    [InlineData("。。。。。。", "。。。。。。")]
    public void No_line_begins_with_what_belongs_to_the_last(string text, string expected)
    {
        var label = new Label(text, new() { Size = 40, Wrap = TextWrap.Plain, Fit = false });
        Stage.Place(new SceneObject("text") { Place = Place.Centre(210, 300), Components = { label } });
        driver.Frame();
        Tools.Kinsoku(label);
        Assert.Equal(expected, label.Text);
    }

    [Fact]
    public void Only_the_opaque_part_of_a_picture_is_hit()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(10, 10, SKColorType.Rgba8888, SKAlphaType.Premul));
        bitmap.Erase(SKColors.Transparent);
        for (int y = 0; y < 10; y++) bitmap.SetPixel(9, y, SKColors.Red);
        var sprite = new Sprite { Name = "edge", Pixels = new(SKImage.FromBitmap(bitmap)), Source = SKRectI.Create(10, 10), Size = new(10, 10) };
        var subject = Stage.Place(new SceneObject("picture") { Place = Place.Centre(100, 100, 200, 0), Components = { new Picture(sprite) } });
        // The picture is 100 wide around x = 200, so it spans 150 to 250 and a pixel covers 10.
        // The opaque column 9 lies from 240 to 250: 140 and 252 are outside, 160 is transparent,
        // 248 hits.
        bool[] hits = [.. new float[] { 140, 160, 248, 252 }.Select(x => Tools.ContainsImage2(subject, new(x, 0)))];
        Assert.Equal([false, false, true, false], hits);
        Assert.Equal(SKColors.Blue, SKBitmap.FromImage(Tools.CreateMaskSprite(sprite, SKColors.Blue).Image).GetPixel(9, 0));
    }

    [Fact]
    public void An_ellipse_touches_the_sides_of_its_field()
    {
        const int a = 20, b = 10;
        byte[] cells = Tools.GetElipseBytes(a, b);
        // The field has 2a = 40 cells a row. The indices are row 10 column 0, row 1 column 20, the
        // corner and the centre, which is empty since only the outline is drawn.
        Assert.Equal((255, 255, 0, 0), (cells[b * 2 * a], cells[3 * a], cells[0], cells[b * 2 * a + a]));
        for (int row = 1; row < 2 * b; row++) Assert.Contains((byte)255, cells[(row * 2 * a)..(row * 2 * a + a)]);
    }

    /// <summary>
    /// The offset (2, 0) from the centre (1, 1) turns into (0, 2), which gives (1, 3).
    /// </summary>
    [Fact]
    public void Points_turn_counter_clockwise() =>
        Assert.True(Vector2.Distance(new(1, 3), Tools.GetPointRotate(new(3, 1), new(1, 1), 90)) < 1e-4f);

    [Fact]
    public void The_texts_of_a_failed_connection_are_known_by_number()
    {
        Assert.EndsWith("\n(404)", Str.load(Str.id.error_net_fmt, 404));
        // A text without a placeholder ignores its argument, and an unknown number gives null.
        Assert.Equal((Str.load(Str.id.error_net), null), (Str.load(Str.id.error_net, 404), Str.load(7)));
    }
}
