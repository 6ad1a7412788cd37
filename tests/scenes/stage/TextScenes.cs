/*
 * Shows text styling in one column: tag samples under their captions, then a long sentence that
 * wraps, then large brush lettering with an edge. Line makes each entry, and the column sets them
 * below each other in the order in which they are added.
 */
using SkiaSharp;

namespace Zuvanta.Scenes.StageScenes;

public static class TextScenes
{
    /// <summary>
    /// What is shown as plain caption and Text goes to the label with its tags. One colour value is
    /// in quotes and has eight digits, to cover that form too.
    /// </summary>
    static readonly (string What, string Text)[] samples =
    [
        ("size", "大 <size=150%>大</size> <size=28>小</size> 中"),
        ("b, color", "<b>太字</b> と <color=#C8402B>朱</color> と <color=\"#365FB3FF\">藍</color>"),
        ("space, cspace", "あ<space=1em>い <cspace=0.4em>ひろい</cspace> <cspace=-0.15em>せまい</cspace>"),
        ("voffset", "12<voffset=0.4em><size=60%>文</size></voffset>"),
        ("line-indent, br", "<line-indent=1em>一行目<br>二行目</line-indent>"),
    ];

    [TestScene("text-tags", "every tag of a text with its effect")]
    public static SceneObject Tags()
    {
        var column = new SceneObject("column") { Place = Place.Fill(60, 60, 60, 60), Components = { new Column { Spacing = 30, Alignment = new(0.5f, 1) } } };
        // Each sample adds two entries, a caption 40 high and the text itself at 160, which leaves
        // room for enlarged or raised characters.
        foreach (var (what, text) in samples)
        {
            column.Children.Add(Line(what, new() { Size = 30, Color = new(0xE0, 0xA5, 0x2C) }, 40));
            column.Children.Add(Line(text, new() { Size = 56, Color = new(0xF6, 0xEF, 0xDF), Font = FontRole.Serif }, 160));
        }
        column.Children.Add(Line("長い文章は、場所の幅に合わせて折り返されます。句読点は行の頭に来ません。「かっこ」も同じです。",
            new() { Size = 44, Color = SKColors.White, Wrap = TextWrap.Kinsoku, Align = TextAlign.Left }, 260));
        column.Children.Add(Line("こいこい", new()
        {
            Size = 190, Font = FontRole.Brush, Color = new(0xC8, 0x40, 0x2B), Edge = new(SKColors.White, 13),
        }, 300));
        return column;
    }

    static SceneObject Line(string text, TextStyle style, float height) =>
        new("line") { Place = Place.Centre(960, height), Components = { new Label(text, style) } };
}
