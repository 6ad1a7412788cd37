/*
 * Builds the object tree of the sale window and ties it to a SalePopUp. Build makes the pieces
 * first, hands them to the SalePopUp by reference, and then points both buttons back at it. Title,
 * date, buy button and row texts are empty at this stage.
 */
namespace Zuvanta.Shop;

/// <summary>The window of congratulations: two girls bring a bundle.</summary>
static class SaleTemplate
{
    /// <summary>
    /// A row's icon is 108 high and starts 10 down, which leaves 10 below it within these 128.
    /// </summary>
    const float RowHeight = 128, GirlScale = 1.7f;

    public static SceneObject Build()
    {
        // The height follows the rows while the width stays as placed: two rows need 128 + 14 +
        // 128 = 270.
        var items = new SceneObject("items") { Place = Place.Top(0, 190, 60), Components = { new Column { Spacing = 14 }, new SizeFitter { Width = false } } };
        var blocker = new SceneObject("clickBlocker") { Place = Place.Fill(-400, -600, -400, -600), Components = { new Fill(Palette.Cover) } };
        // The number is the first of six: the left side holds 10010011 to 10060011, the right
        // 10070011 to 10120011. They start hidden, so one has to be switched on by its name.
        var (left, right) = (Girls("charaLeft", 1, 270), Girls("charaRight", 7, 810));
        var buy = Kit.PrimaryButton("buy", "", Place.Anchored(0.5f, 0, 470, Kit.ButtonHeight, 175, 110));
        var cancel = Kit.SecondaryButton("cancel", "あとで", Place.Anchored(0.5f, 0, 320, Kit.ButtonHeight, -240, 110));
        var frame = Kit.Window("", Place.Box(80, 930, 920, 750), items,
            Kit.Text("date", "", Lettering.Caption, Place.Bottom(40, 236, 56)),
            Kit.Text("note", "あとでも、お祝いの屋台で受け取れます。", Lettering.Caption, Place.Bottom(40, 192, 56)),
            cancel, buy);
        var bundle = new SceneObject("bundle") { Place = Place.Box(450, 780, 180, 180) };
        // Row goes in as a method, not as a finished object, so a row exists only once it is
        // called.
        var popUp = new SalePopUp
        {
            animator = new Animator(WindowMoves.Window),
            clickBlocker = blocker,
            bundle = bundle,
            windowTitleText = frame.Find<Label>("text_title")!,
            dateText = frame.Find<Label>("date")!,
            buyButtonText = buy.GetInChildren<Label>()!,
            charaLeftParent = left,
            charaRightParent = right,
            items = items,
            baseItem = Row,
            buyButton = buy.Get<Button>()!,
            cancelButton = cancel.Get<Button>()!,
        };
        // The pop-up needs the buttons and the buttons need the pop-up, so these actions can only
        // be set once both exist.
        buy.Get<Button>()!.Bound = _ => popUp.PurchaseButton();
        cancel.Get<Button>()!.Bound = _ => popUp.CancelButton();
        return new("ShopWindowSalePopUpMOD")
        {
            Place = Place.Fill(),
            ActiveSelf = false,
            Components = { popUp.animator, popUp },
            Children = { new SceneObject("window") { Place = Place.Fill(), Children = { blocker, left, right, frame, bundle } } },
        };
    }

    /// <summary>Places for six girls in their usual dress, of whom one comes.</summary>
    static SceneObject Girls(string name, int first, float x) => new(name)
    {
        Place = Place.Box(x, 790, 0, 0),
        Children =
        {
            Enumerable.Range(first, 6).Select(static girl => new SceneObject($"1{girl:D3}0011")
            {
                Place = Place.Centre(0, 0) with { Scale = new(GirlScale) },
                ActiveSelf = false,
            }),
        },
    };

    static SceneObject Row()
    {
        var row = Kit.Piece("row", "ui/row", Place.Centre(800, RowHeight),
            new SceneObject("icon") { Place = Place.Box(18, 10, 108, 108) },
            Kit.Text("name", "", Lettering.Name with { Size = 42, Align = TextAlign.Left, MinSize = 26 }, Place.Fill(160, 0, 200, 8)),
            Kit.Text("numTMP", "", Lettering.Sum with { Size = 52, Align = TextAlign.Right }, Place.Fill(560, 0, 40, 8)));
        row.Add(new Button());
        return row;
    }
}
