/*
 * Builds three reading windows. Information and HowTo hand their entries to List, which makes one
 * button for each and sizes the window by their number, while Yaku takes both its size and its
 * rows from TableWindows.
 */
namespace Zuvanta.Shell;

/// <summary>The drawers with something to read.</summary>
static class ReadingWindows
{
    public static SceneObject Information() => List("small_window_information", "規約・情報",
        ("eula", "ui/icon-news", "利用規約"), ("privacy", "ui/icon-account", "プライバシーポリシー"), ("license", "ui/icon-brushes", "ライセンス"),
        ("settlement", "ui/icon-gem", "資金決済法に基づく表示"), ("transaction", "ui/icon-shop", "特定商取引法に基づく表示"));

    public static SceneObject HowTo() => List("small_window_howto", "遊び方",
        ("movie", "ui/icon-training", "一分でわかる映像"), ("rule", "ui/icon-rules", "絵でわかるルール"), ("yaku", "ui/icon-yaku", "役の一覧"),
        ("qa", "ui/icon-voice", "よくある質問"), ("browser", "ui/icon-zoom", "ルールをブラウザで読む"));

    public static SceneObject Yaku()
    {
        var list = TableWindows.BuildYakuRows();
        return Kit.Frame("small_window_yaku", Kit.Window("役一覧", list.Place, list.Rows, Kit.CloseButton("button_close")));
    }

    /// <summary>
    /// Each entry is 140 high with a step of 156, which leaves 16 between them. The 150 and 180
    /// kept for title and close button appear in the height and again in the insets, and must
    /// agree: five entries give 150 + 780 + 180 = 1110.
    /// </summary>
    static SceneObject List(string name, string title, params (string Name, string Icon, string Word)[] entries) =>
        Kit.Frame(name, Kit.Window(title, Place.Centre(900, 150 + entries.Length * 156 + 180),
            new SceneObject("entries")
            {
                Place = Place.Fill(40, 150, 40, 180),
                Children = { entries.Select(static (entry, row) => Kit.Entry(entry.Name, entry.Icon, entry.Word, Place.Top(140, row * 156))) },
            },
            Kit.SecondaryButton("button_close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 100))));
}
