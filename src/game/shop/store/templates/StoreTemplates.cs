/*
 * Ties template names to the methods that build their windows. Register passes the methods
 * themselves, so nothing is built until a template is asked for. The trees hold layout and fixed
 * texts; PaymentWindow looks up its parts by their names here, so renaming one breaks that lookup.
 */
namespace Zuvanta.Shop;

/// <summary>The window of the store, and the offers that come by themselves.</summary>
static class StoreTemplates
{
    public static void Register()
    {
        Template.Register("ShopWindowSalePopUpMOD", SaleTemplate.Build);
        // The name has to stay the same as the one PaymentWindow gives its base class.
        Template.Register("Store/payment", Payment);
        Template.Register(RewardedAd.Still, Advertisement);
    }

    /// <summary>
    /// Cancel and later, each 350 wide and 185 off the middle, span -360 to 360, just the 720 of
    /// the pay button. Without the choice to pay later, PaymentWindow hides later and note and
    /// moves cancel to 0. The caption stays unless a term replaces it.
    /// </summary>
    static SceneObject Payment() => new("payment")
    {
        Place = Place.Fill(),
        Components = { new Animator(WindowMoves.Window) },
        Children =
        {
            Kit.Window("お支払い", Place.Centre(900, 1010),
                Kit.Piece("ground", "ui/prize-tile-1", Place.Anchored(0.5f, 1, 232, 236, 0, -290), new SceneObject("icon") { Place = Place.Centre(160, 160) }),
                Kit.Text("name", "", Lettering.List with { MinSize = 32 }, Place.Top(72, 420, 56)),
                Kit.Text("price", "", Lettering.Sum, Place.Top(100, 488, 56)),
                Kit.Text("caption", "お試しの店なので、お金はかかりません。", Lettering.Caption, Place.Top(44, 590, 56)),
                Kit.PrimaryButton("pay", "支払う", Place.Anchored(0.5f, 1, 720, Kit.ButtonHeight, 0, -718)),
                Kit.SecondaryButton("cancel", "キャンセル", Place.Anchored(0.5f, 1, 350, Kit.ButtonHeight, -185, -860)),
                Kit.SecondaryButton("later", "保留", Place.Anchored(0.5f, 1, 350, Kit.ButtonHeight, 185, -860)),
                Kit.Text("note", "保留にした品は、次に遊ぶときに届きます。", Lettering.Caption, Place.Bottom(44, 36, 46))),
        },
    };

    /// <summary>
    /// The frame shares the picture's centre and is 12 larger each way, so it stands out by 6 on
    /// every side.
    /// </summary>
    static SceneObject Advertisement() => new("advertisement")
    {
        Place = Place.Fill(),
        Components = { new Animator(WindowMoves.Window) },
        Children =
        {
            Kit.Window("お知らせ", Place.Centre(900, 900),
                Kit.Icon("picture", "Home/banner_shrine", Place.Anchored(0.5f, 1, 764, 306, 0, -320)),
                Kit.Piece("frame", "ui/banner-frame", Place.Anchored(0.5f, 1, 776, 318, 0, -320)),
                Kit.Text("text", "十二の鈴が待っています。\n生肖神社へ、どうぞ。", Lettering.SmallMessage, Place.Top(130, 504, 56)),
                Kit.Text("time", "", Lettering.Caption with { Size = 32 }, Place.Top(48, 656, 56)),
                Kit.SecondaryButton("close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 110))),
        },
    };
}
