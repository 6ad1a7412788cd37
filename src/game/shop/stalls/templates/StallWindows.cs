/*
 * Builds the shop's small windows as trees of scene objects, anew with each call. Exchange, Buy
 * and the supporter page share the frame made by Window, with its keeper and speech balloon, while
 * Birth, Girls and LineUp use the plain window of Kit. Many labels and icon spaces are left empty,
 * to be found by name and filled later, as Describe does with the description area; renaming a
 * child therefore breaks whoever looks for it. SeriesBanner differs in that it loads finished
 * templates and fills them at once.
 */
namespace Zuvanta.Shop;

/// <summary>The windows of the stalls, with whoever keeps one above them.</summary>
static class StallWindows
{
    /// <summary>
    /// The usual window covers 40 to 1040 across and 1052 to 1860 down. PartHeight is the 140 of
    /// one Part and the 10 between two in the column; HeightFor adds the 150 and 190 that LineUp
    /// keeps free above and below its list. Three parts give 340 + 450 = 790, and the clamp keeps
    /// the result between 490 and 1390. ClothScale makes the pattern, 179 high, about 319 high,
    /// enough to cover the 290 of the cloth.
    /// </summary>
    const float Left = 40, Top = 1052, Width = 1000, Height = 808, PartHeight = 150, ClothScale = 1.78f;

    /// <summary>
    /// For the year and month in Birth, whether typed or only shown; tags are off because the text
    /// can come from the player.
    /// </summary>
    static readonly TextStyle Digits = new() { Font = FontRole.SerifBold, Size = 84, Tags = false };

    /// <summary>Asks whether something is to be exchanged, and how much of it if that can be chosen.</summary>
    public static SceneObject Exchange(bool hasNumber) => Window(hasNumber ? "shop_small_window_exchange_select_on" : "shop_small_window_exchange_select_off", 0, 0,
        Cloth(), Icon(),
        hasNumber
            ? new SceneObject("item_selectNumber")
            {
                Place = Place.Fill(),
                Children =
                {
                    Stepper("main_button_coinsMinus", "ui/sign-minus", 448),
                    Kit.Text("text_number", "", Lettering.Sum with { Size = 128, Color = Palette.Ink, MinSize = 60 }, Place.Box(526, 172, 296, 150)),
                    Stepper("main_button_coinsPlus", "ui/sign-plus", 900),
                },
            }
            : Kit.Text("text_once", "ひとつだけ、もらえます。", Lettering.SmallMessage, Place.Box(386, 180, 570, 140)),
        Line(),
        new SceneObject("consumptionitems")
        {
            Place = Place.Box(386, 372, 572, 100),
            Children =
            {
                new SceneObject("number_group")
                {
                    // Reads from left to right as what is there before, an arrow, and what is left
                    // after. The parts end at 252, 294 and 570, so they just fit into the 572 of
                    // the group.
                    Place = Place.Fill(),
                    Children =
                    {
                        new SceneObject(" beforeitem")
                        {
                            // The name of this object begins with a space, which a search by name
                            // has to include.
                            Place = Place.Fill(),
                            Children =
                            {
                                new SceneObject("icon_space") { Place = Place.Box(0, 24, 52, 52) },
                                Kit.Text("text_before_number", "",
                                    Lettering.List with { Size = 44, Color = Palette.SoftInk, Align = TextAlign.Left, MinSize = 30 },
                                    Place.Box(62, 20, 190, 60)),
                            },
                        },
                        Kit.Icon("arrow", "ui/sign-right", Place.Box(252, 30, 42, 42), color: Palette.Crimson),
                        Kit.Text("text_after_number", "", Lettering.Sum with { Size = 64, Align = TextAlign.Right, MinSize = 40 }, Place.Box(296, 10, 274, 80)),
                    },
                },
            },
        },
        Description(),
        Cancel(),
        Priced(Kit.PrimaryButton("small_window_button_exchange", "買う", Place.Box(440, 636, 516, Kit.ButtonHeight))));

    /// <summary>Asks whether something is wanted that only a store has.</summary>
    public static SceneObject Buy() => Window("shop_small_window_buy_select_off", 0, 0,
        Cloth(), Icon(),
        Kit.Text("text_cost", "お代", Lettering.Name with { Size = 44, Color = Palette.SoftInk }, Place.Box(386, 170, 570, 60)),
        new SceneObject("consumptionitems")
        {
            Place = Place.Box(386, 226, 570, 130),
            Children = { Kit.Text("text_after_number", "", Lettering.Sum with { Size = 108 }, Place.Fill()) },
        },
        Line(),
        Kit.Text("text_free", "お金は、かかりません。", Lettering.SmallMessage, Place.Box(386, 380, 570, 80)),
        Description(),
        Cancel(),
        Kit.PrimaryButton("small_window_button_buy", "もらう", Place.Box(440, 636, 516, Kit.ButtonHeight)));

    /// <summary>Asks for the month of birth, or shows what has been typed.</summary>
    public static SceneObject Birth(bool isConfirm) => Kit.Frame(isConfirm ? "shop_small_window_buy_age_confirm" : "shop_small_window_buy_age",
        Kit.Window(isConfirm ? "この生年月でよろしいですか？" : "生まれた年と月", Place.Centre(900, 720),
        Kit.Text("text", isConfirm ? "この月で、おぼえておきます。" : "お買いものの前に、一度だけうかがいます。", Lettering.SmallMessage with { MinSize = 30 }, Place.Top(110, 150, 50)),
        new SceneObject("age_group")
        {
            Place = Place.Fill(),
            Children = { Number("year_group", "年", 110, 330, isConfirm ? 0 : 4), Number("month_group", "月", 540, 200, isConfirm ? 0 : 2) },
        },
        Kit.SecondaryButton("main_button_cancel", "やめる", Place.Anchored(0.5f, 0, 380, Kit.ButtonHeight, -205, 110)),
        Kit.PrimaryButton("main_button_done", "決定", Place.Anchored(0.5f, 0, 380, Kit.ButtonHeight, 205, 110))));

    /// <summary>Asks for whom something is.</summary>
    public static SceneObject Girls()
    {
        // The content starts with no height and the fitter lets it grow with its banners, but
        // leaves the width alone. Two cells of 446 and the 16 between them make 908, just what the
        // scroll area leaves of the window's 1000 after 46 on both sides; change these numbers
        // together.
        var banners = new SceneObject("Content")
        {
            Place = Place.Top(0),
            Components = { new Grid { CellSize = new(446, 184), Spacing = new(16, 16), Columns = 2 }, new SizeFitter { Width = false } },
        };
        // The space kept free below the scroll area is for the cancel button, which stands outside
        // it and so doesn't scroll away.
        return Kit.Frame("Shop_Small_Window_CharaSelect", Kit.Window("だれのため？", Place.Box(40, 250, 1000, 1500),
            new SceneObject("main_window_mainArea_withTitle") { Place = Place.Fill(), Children = { Kit.Scroll("scrollArea", Place.Fill(46, 150, 46, 162), banners) } },
            Kit.SecondaryButton("main_button_cancel", "やめる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 92))));
    }

    /// <summary>Shows what is in a set.</summary>
    public static SceneObject LineUp() => Kit.Frame("Shop_Window_LineUp", Kit.Window("セットの中身", Place.Centre(900, 1200),
        Kit.Scroll("list", Place.Fill(50, 150, 50, 190), new("Content") { Place = Place.Top(0), Components = { new Column { Spacing = 10 }, new SizeFitter { Width = false } } }),
        new SceneObject("baseArea") { Place = Place.Fill(), Children = { Kit.SecondaryButton("close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 100)) } }));

    /// <summary>One thing of a set.</summary>
    public static SceneObject Part() => Kit.Row("item", Place.Centre(800, 140),
        new SceneObject("icon") { Place = Place.Box(6, 4, 128, 128) },
        Kit.Text("name", "", Lettering.Name with { Align = TextAlign.Left, MinSize = 26 }, Place.Fill(172, 20, 30, 20)));

    /// <summary>The height of that window with so many things.</summary>
    public static float HeightFor(int parts) => 150 + 190 + PartHeight * Math.Clamp(parts, 1, 7);

    /// <summary>
    /// Makes the banner of a series from its template, with the description as its title. The
    /// portrait is added only if the series names a variation that the character table knows;
    /// otherwise the banner comes without one.
    /// </summary>
    public static SceneObject SeriesBanner(FudaGroup series)
    {
        var banner = Build("FudaeSetting_Button_SetType");
        banner.Find<Label>("nameArea/playernameTMP")!.Text = series.description;
        // The row gets the number of the series plus one, so group 3 is passed as 4.
        banner.Get<SeriesRow>()!.Show(series.fuda_group_id + 1);
        if (CharacterTable.Shared.FindVariation(series.variation_id) is { } girl)
            banner.Find("RectMask/charaArea/charaAdjust")!.Children.Add(Build($"Chara_{girl.Id}/Character_upperBody_{girl.Id}"));
        return banner;

        static SceneObject Build(string address)
        {
            // The result is read on the next line without waiting, which works only with a load
            // that is complete when the call returns.
            var load = Catalogue.LoadNow<Template>(address);
            var built = load.Result!.Build();
            // As soon as it is in the scene, it holds what it shows itself.
            load.Release();
            return built;
        }
    }

    /// <summary>Tells what an item is good for, with the mark of whom it pleases.</summary>
    public static void Describe(SceneObject area, ItemDataJSONFormat item)
    {
        // The description's own line breaks are taken out, so that the text runs on through the
        // width of its box.
        string text = item.description.ReplaceLineEndings("");
        var (label, mark) = (area.Find<Label>("text")!, area.Find("mark")!);
        // A missing param compares as not greater than 0, so only the plain text is written then.
        // With 50, the text is led by "+50".
        label.Text = item.param > 0 ? $"ひとつで +{item.param}。{text}" : text;
        // Without a value there is no mark, so the text moves from 78 to 10 at the left and takes
        // the room of the mark.
        if (item.param is null or 0) label.Object.Place = Place.Fill(10, 0, 10, 0);
        mark.ActiveSelf = item.param > 0;
        // The start of the item's number alone decides between star and heart. The address is set
        // even if the mark is hidden.
        mark.Get<Picture>()!.Address = item.item_id.StartsWith("20019", StringComparison.Ordinal) ? "ui/icon-star" : "ui/icon-heart";
    }

    /// <summary>A window of the stalls: its keeper looks over its upper edge.</summary>
    /// <param name="higher">How much higher than usual it is.</param>
    /// <param name="deeper">How much more of her than usual it covers.</param>
    public static SceneObject Window(string name, float higher, float deeper, params IEnumerable<SceneObject> contents) => Kit.Frame(name, new("window")
    {
        Place = Place.Box(Left, Top - higher, Width, Height + higher),
        Children =
        {
            new SceneObject("keeper") { Place = Place.Fill(0, deeper, 0, -deeper) },
            Kit.Piece("ground", "ui/window-title", Place.Fill()),
            Kit.Piece("balloon", "ui/balloon-right", Place.Box(-114, deeper - 738, 480, 304) with { Scale = new(0.625f) },
                Kit.Text("text", "", Lettering.SmallMessage with { Size = 61, MinSize = 42, Wrap = TextWrap.Off }, Place.Fill(24, 70, 24, 14))),
            Kit.Title(""),
            contents,
        },
    });

    /// <summary>
    /// The position is that of the button's middle: 230 with a width of 372 reaches from 44 to 416,
    /// which leaves 24 before the main button that starts at 440. The supporter page uses it too,
    /// so moving it changes that window as well.
    /// </summary>
    public static SceneObject Cancel() => Kit.SecondaryButton("main_button_cancel", "やめる", Place.Anchored(0, 0, 372, Kit.ButtonHeight, 230, 110));

    /// <summary>The thing on the cloth of its stall, as it lies on the counter.</summary>
    static SceneObject Cloth() => new("tile")
    {
        Place = Place.Box(46, 156, 298, 298),
        Components = { new Fill(Palette.White) { Radius = 26 } },
        Children =
        {
            new SceneObject("cloth")
            {
                // The inset of 4 leaves a white rim of the tile around the cloth, and the mask's
                // radius is smaller by the same 4, so that the corners run parallel. The mask also
                // cuts off what the enlarged pattern has beyond the square.
                Place = Place.Fill(4, 4, 4, 4),
                Components = { new Mask { Radius = 22 } },
                Children = { Kit.Icon("pattern", null, Place.Box(0, 0, 984, 179).WithPivot(0, 1) with { Scale = new(ClothScale) }) },
            },
        },
    };

    /// <summary>
    /// Lies in the middle of the tile, 20 in from each edge of its 298. It has to come after Cloth
    /// among the contents to be drawn above it.
    /// </summary>
    static SceneObject Icon() => new("icon_space") { Place = Place.Box(66, 176, 258, 258) };

    /// <summary>
    /// Only an ornament, so it lets taps pass.
    /// </summary>
    static SceneObject Line() => new("line") { Place = Place.Box(386, 364, 570, 3), Components = { new Fill(Palette.PaleGold) { TakesTaps = false } } };

    /// <summary>
    /// Describe relies on the names "mark" and "text" in here. The text starts at 78, clear of the
    /// mark, which ends at 60.
    /// </summary>
    static SceneObject Description() => new("text_description")
    {
        Place = Place.Box(44, 484, 912, 130),
        Children =
        {
            Kit.Icon("mark", null, Place.Box(6, 38, 54, 54)),
            Kit.Text("text", "", Lettering.SmallMessage with { Size = 38, Align = TextAlign.Left, MinSize = 28 }, Place.Fill(78, 0, 0, 0)),
        },
    };

    /// <summary>
    /// The middle is given rather than the left edge, so 448 puts the button between 396 and 500
    /// before it is enlarged.
    /// </summary>
    static SceneObject Stepper(string name, string sign, float middle)
    {
        var button = new SceneObject(name)
        {
            Place = Place.Box(middle - 52, 192, 104, 111) with { Scale = new(1.15f) },
            Components = { new Picture("ui/button-round"), new LongPressButton(), new ButtonLook("ui/button-round") },
            Children = { Kit.Icon("icon", sign, Place.Centre(62, 62, 0, 3)) },
        };
        return button;
    }

    /// <summary>Writes what is to be paid beside the word on the button.</summary>
    static SceneObject Priced(SceneObject button)
    {
        // The word gives up 250 at the right of the button. On the 516 of the exchange button it
        // ends at 266, the icon follows at 270 and the price runs from 328 to 498. A narrower
        // button would need other numbers.
        button.Find("text")!.Place = Place.Fill(40, 0, 250, 9);
        button.Children.Add(new SceneObject("requireditems")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("icon_space") { Place = Place.Box(270, 34, 50, 50) },
                Kit.Text("text_number", "", Lettering.List with { Size = 48, Color = Palette.White, Align = TextAlign.Left, MinSize = 26 }, Place.Box(328, 26, 170, 64)),
            },
        });
        return button;
    }

    /// <param name="digits">The most that can be typed; 0 for what can only be read.</param>
    static SceneObject Number(string name, string unit, float left, float width, int digits)
    {
        // The same label is shown by the input object and handed to the text field, so that what
        // is typed appears in it.
        var typed = new Label("", Digits);
        var input = new SceneObject("input") { Place = Place.Fill(16, 0, 16, 0), Children = { new SceneObject("text") { Place = Place.Fill(), Components = { typed } } } };
        // With 0 digits no text field is added, and the label can only be written by code, as the
        // confirming window needs it. The asking window allows 4 for the year and 2 for the month.
        if (digits > 0) input.Add(new TextField { Label = typed }).Edit.Limit = digits;
        // The 80 beyond the field hold the unit, which ends at width + 78. The year thus reaches
        // from 110 to 520, just before the month at 540.
        return new(name)
        {
            Place = Place.Box(left, 300, width + 80, 140),
            Children =
            {
                Kit.Piece("field", "ui/field-written", Place.Box(0, 0, width, 130), input),
                Kit.Text("unit", unit, Lettering.List with { Size = 56 }, Place.Box(width + 8, 24, 70, 90)),
            },
        };
    }
}
