/*
 * Builds the menu and the logout window of the title as object trees. The buttons get names but no
 * handlers here, and the texts for ID and password start empty, so both have to be supplied once a
 * window is built.
 */
namespace Zuvanta.Startup;

/// <summary>The windows of the title.</summary>
static class TitleWindows
{
    static readonly TextStyle Field = new() { Size = 40, Align = TextAlign.Left, Tags = false };

    /// <summary>
    /// The entries step down by 156, so one put in between shifts those below it.
    /// </summary>
    public static SceneObject Menu() => Kit.Frame("menu", Kit.Window("メニュー", Place.Centre(900, 820, 0, -340),
        Kit.Entry("title_button_logout", "ui/icon-leave", "ログアウト", Place.Top(140, 150, 40)),
        Kit.Entry("title_button_clearCache", "ui/icon-broom", "キャッシュクリア", Place.Top(140, 306, 40)),
        Kit.Entry("title_button_contact", "ui/icon-letter", "お問い合わせ", Place.Top(140, 462, 40)),
        Kit.SecondaryButton("title_button_none", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 100))));

    /// <summary>
    /// The copy buttons follow the rows' step of 150 (20 and 170), so they move along with them.
    /// The lower buttons, 380 wide and 210 off the middle, leave a gap of 40.
    /// </summary>
    public static SceneObject Logout() => Kit.Frame("logout", Kit.Window("ログアウト", Place.Centre(900, 1100, 0, -200),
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

    /// <summary>
    /// The text comes after the ground and shares its top and height, so it lies on it.
    /// </summary>
    static SceneObject Value(string name, string caption, float top) => new(name)
    {
        Place = Place.Box(10, top, 660, 140),
        Children =
        {
            Kit.Text("caption", caption, Lettering.Caption with { Align = TextAlign.Left }, Place.Box(10, 6, 640, 40)),
            Kit.Icon("ground", "ui/field-written", Place.Box(0, 46, 650, 84)),
            Kit.Text("text", "", Field, Place.Box(30, 46, 600, 84)),
        },
    };
}
