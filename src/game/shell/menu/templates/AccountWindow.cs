/*
 * Lays out the account window as a tree of named objects, without binding a button or filling in
 * the id and password. Row builds both values alike: an empty text with a button over it.
 */
using SkiaSharp;

namespace Zuvanta.Shell;

/// <summary>The pair for another machine under its covers, and the way to give the account up.</summary>
static class AccountWindow
{
    /// <summary>
    /// Tags are off so that a value with angle brackets in it is shown as it stands.
    /// </summary>
    static readonly TextStyle Value = new() { Size = 40, Align = TextAlign.Left, Tags = false };

    /// <summary>
    /// The rows are 170 high and begin at 350 and 540, which leaves 20 between them. The second
    /// ends at 710, 24 above the warning.
    /// </summary>
    public static SceneObject Build() => Kit.Frame("account_panel", Kit.Window("アカウント", Place.Centre(940, 1180),
        Kit.Text("main_text_ caution", "ほかのコンピューターで続きを遊ぶときは、\n名前を書くページの「引き継ぎ」で、\nこのIDとパスワードを入れてください。", Lettering.SmallMessage with { Size = 36 }, Place.Top(190, 142, 50)),
        Row("userID", "引き継ぎID", 350), Row("password", "パスワード", 540),
        Kit.Text("warning", "だれにも見せないでください。", Lettering.Caption with { Color = Palette.Crimson }, Place.Top(44, 734, 50)),
        new SceneObject("line") { Place = Place.Top(2, 806, 60), Components = { new Fill(new SKColor(0xC9, 0xA8, 0x73, 0xB2)) { TakesTaps = false } } },
        Kit.SecondaryButton("delete", "アカウント削除", Place.Box(270, 850, 400, Kit.ButtonHeight)),
        Kit.SecondaryButton("button_close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 100))));

    /// <summary>
    /// The cover is the last child, so that it lies over the text.
    /// </summary>
    static SceneObject Row(string name, string caption, float top)
    {
        // Shares the line of the caption, which ends at 486 while this begins at 500.
        var copied = Kit.Text("copied", "コピーしました", Lettering.Caption with { Color = Palette.Indigo, Align = TextAlign.Right }, Place.Box(500, 0, 320, 44));
        copied.ActiveSelf = false;
        return new(name)
        {
            Place = Place.Box(60, top, 820, 170),
            Children =
            {
                Kit.Text("caption", caption, Lettering.Caption with { Align = TextAlign.Left }, Place.Box(6, 0, 480, 44)),
                copied,
                Kit.Icon("ground", "ui/field-written", Place.Box(0, 48, 820, 110)),
                Kit.Text("text", "", Value, Place.Box(34, 48, 760, 110)),
                Kit.IndigoButton("cover", "タップして表示・コピー", Place.Box(10, 52, 800, 104)),
            },
        };
    }
}
