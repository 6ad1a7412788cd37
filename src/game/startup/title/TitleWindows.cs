namespace Zuvanta.Startup;

/// <summary>The windows of the title.</summary>
static class TitleWindows
{
    static readonly TextStyle Field = new() { Size = 40, Align = TextAlign.Left, Tags = false };

    public static SceneObject Menu() => Opening("menu", Kit.Window("メニュー", Place.Centre(900, 820, 0, -340),
        Entry("title_button_logout", "ui/icon-leave", "ログアウト", 0),
        Entry("title_button_clearCache", "ui/icon-broom", "キャッシュクリア", 1),
        Entry("title_button_contact", "ui/icon-letter", "お問い合わせ", 2),
        Kit.SecondaryButton("title_button_none", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 100))));

    public static SceneObject Logout() => Opening("logout", Kit.Window("ログアウト", Place.Centre(900, 1100, 0, -200),
        Kit.Text("text", "ログアウトしますか？\n引き継ぎIDとパスワードがあれば、\nいつでも続きから遊べます。", Lettering.SmallMessage, Place.Top(220, 150, 50)),
        Kit.IndigoButton("showInfoButton", "引き継ぎIDを見る", Place.Box(200, 390, 500, Kit.ButtonHeight)),
        new SceneObject("infoArea")
        {
            Place = Place.Box(50, 530, 800, 330),
            Children =
            {
                Value("id", "ID", 0), Kit.RoundButton("button_copy_ID", "ui/sign-copy", Place.Box(680, 20, 104, 111)),
                Value("password", "パスワード", 150), Kit.RoundButton("button_copy_Password", "ui/sign-copy", Place.Box(680, 170, 104, 111)),
            },
        },
        Kit.SecondaryButton("button_cancel", "やめる", Place.Anchored(0.5f, 0, 380, Kit.ButtonHeight, -210, 110)),
        Kit.PrimaryButton("button_logout", "ログアウト", Place.Anchored(0.5f, 0, 380, Kit.ButtonHeight, 210, 110))));

    static SceneObject Value(string name, string caption, float top) => new(name)
    {
        Place = Place.Box(10, top, 660, 140),
        Children =
        {
            Kit.Text("caption", caption, Lettering.Caption with { Align = TextAlign.Left }, Place.Box(10, 6, 640, 40)),
            new SceneObject("ground") { Place = Place.Box(0, 46, 650, 84), Components = { new Picture("ui/field-written") { TakesTaps = false } } },
            Kit.Text("text", "", Field, Place.Box(30, 46, 600, 84)),
        },
    };

    static SceneObject Entry(string name, string icon, string caption, int row)
    {
        var entry = Kit.Row(name, Place.Box(40, 150 + row * 156, 820, 140),
            new SceneObject("icon") { Place = Place.Box(34, 26, 88, 88), Components = { new Picture(icon) { TakesTaps = false } } },
            Kit.Text("text", caption, Lettering.Name with { Align = TextAlign.Left }, Place.Box(176, 40, 500, 60)),
            new SceneObject("arrow") { Place = Place.Anchored(1, 0.5f, 52, 52, -60, 0), Components = { new Picture("ui/sign-right") { Color = Palette.Crimson, TakesTaps = false } } });
        entry.Add(new Button());
        return entry;
    }

    static SceneObject Opening(string name, SceneObject window) => new(name) { Place = Place.Fill(), Components = { new Animator(WindowMoves.Window) }, Children = { window } };
}
