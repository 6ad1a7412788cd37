/*
 * Builds the bare page for an offer, with names by which other code finds and fills its parts.
 * Build looks only at the first letter of the type: D gives the wish page, B and E a page with
 * large buttons only, and any other letter one small and one large button. Page and Wish lay out
 * the parts, Button makes every button, and Hidden marks what has to be switched on later.
 * ShowChances is called separately, once the chances are known, to fill the strip that Odds leaves
 * blank.
 */
namespace Zuvanta.Shop;

/// <summary>What stands on the front of the box for one offer. Its colour says which buttons are the large ones.</summary>
static class ShrineOffers
{
    /// <summary>
    /// A page reaches from the top edge of the box to the bottom of a canvas 1920 high, so moving
    /// BoxTop changes its height.
    /// </summary>
    const float Width = 1080, Height = 1920 - ShrinePage.BoxTop;

    static readonly TextStyle Name = Lettering.Title with { Size = 58, Align = TextAlign.Left, Edge = new(Palette.Night, 8), MinSize = 36 };

    static readonly TextStyle Note = Lettering.Name with { Size = 32, Color = Palette.Washi, Align = TextAlign.Left };

    /// <param name="type">The letter and, after a line, the number of its look.</param>
    public static SceneObject Build(string type) => type[0] switch
    {
        'D' => Wish(),
        'B' or 'E' => Page(Button("gacha_button_left", true, "3回拝む", Place.Box(233, 0, 614, 152)), Button("gacha_button_right", true, "10回拝む", Place.Box(233, 0, 614, 152)),
            Hidden(Button("gacha_button_single_taypB_moviebonus", true, "絵を見て拝む", Place.Box(233, 0, 614, 152), isFree: true))),
        _ => Page(Button("gacha_button_left", false, "1回", Place.Box(0, 0, 330, 152)), Button("gacha_button_right", true, "10回拝む", Place.Box(354, 0, 614, 152))),
    };

    /// <summary>The words of a button that draws three times.</summary>
    public static SceneObject ThreeShot() => Button("gacha_button_3shot_taypE", true, "3回拝む", Place.Box(0, 0, 614, 152));

    /// <summary>
    /// From the top down the rows are title 116 to 212, chances 222 to 376, counts 376 to 432 and
    /// buttons 438 to 590. They nearly touch, so a taller row means moving those below it. Title,
    /// limit and numbers start empty, and the way back, the possession and the counter start
    /// hidden.
    /// </summary>
    static SceneObject Page(params SceneObject[] buttons) => new("gacha_panel")
    {
        Place = Place.Centre(Width, Height),
        Children =
        {
            new SceneObject("gacha_contents")
            {
                Place = Place.Fill(),
                Children =
                {
                    new SceneObject("gacha_bg")
                    {
                        // The limit's text is a child of this title block but lies far below it:
                        // 66 + 538 and 116 + 260 put it at 604, 376 on the page. That is the row
                        // of the counts, just right of the counter, which ends at 586.
                        Place = Place.Box(66, 116, 680, 96),
                        Children =
                        {
                            Kit.Text("text_title", "", Name, Place.Box(0, 0, 660, 90)),
                            new SceneObject("text_limit")
                            {
                                Place = Place.Box(538, 260, 420, 56),
                                Children = { Kit.Text("gacha_limittext_TMP", "", Note with { Align = TextAlign.Right }, Place.Fill()) },
                            },
                        },
                    },
                    Odds(),
                    new SceneObject("gacha_button_group") { Place = Place.Box(56, 438, 968, 152), Children = { buttons } },
                },
            },
            Kit.Icon("Image_gacha", null, Place.Box(260, -210, 560, 224), keepsAspect: true),
            Hidden(Kit.RoundButton("main_button_return", "ui/sign-back", Place.Box(32, -100, 104, 111))),
            new SceneObject("countArea")
            {
                Place = Place.Box(56, 376, 968, 56),
                Children =
                {
                    Hidden(new("possession")
                    {
                        Place = Place.Box(0, 0, 240, 56),
                        Children = { new SceneObject("currencyArea") { Place = Place.Box(4, 2, 52, 52) }, Kit.Text("number_text", "", Note, Place.Box(66, 0, 170, 56)) },
                    }),
                    Hidden(new("counter")
                    {
                        Place = Place.Box(250, 0, 280, 56),
                        Children =
                        {
                            Kit.Text("caption", "これまで　　　回", Note, Place.Fill()),
                            Kit.Text("number_text", "", Note with { Align = TextAlign.Centre }, Place.Box(132, 0, 92, 56)),
                        },
                    }),
                },
            },
        },
    };

    /// <summary>The strip with the chances; a tap tells more.</summary>
    static SceneObject Odds()
    {
        // The strip has no text yet; the button added to it makes it take taps.
        var strip = Kit.Piece("gacha_button_content", "ui/odds-strip", Place.Box(56, 222, 968, 154));
        strip.Add(new Button());
        return strip;
    }

    /// <summary>Writes on the strip how likely each kind of things is.</summary>
    public static void ShowChances(SceneObject strip, GachaChance[] chances)
    {
        // The strip's picture is drawn for this many columns. Any other number of chances, none
        // included, gets the plain picture and a single line of text instead.
        const int fields = 4;
        if (chances.Length != fields)
        {
            strip.Get<Picture>()!.Address = "ui/odds-strip-plain";
            Stage.Place(Kit.Text("text", "出るものを見る", Lettering.List, Place.Fill(40, 0, 40, 6)), strip);
            return;
        }
        // Columns are 242 wide, and four of them make up the strip's 968. The last one has its
        // icon at 22 + 726 = 748 and its text from 838 to 964. Parts are only added, never
        // cleared, so the strip should be a fresh one.
        foreach (var (i, chance) in chances.Index())
        {
            Stage.Place(Kit.Icon("icon", chance.icon, Place.Box(22 + 242 * i, 34, 84, 84), keepsAspect: true), strip);
            Stage.Place(Kit.Text("name", chance.name, Lettering.Caption with { MinSize = 18 }, Place.Box(112 + 242 * i, 22, 126, 44)), strip);
            // At most one decimal is written: 3 stays 3, and 2.5 stays 2.5.
            Stage.Place(Kit.Text("percent", $"{chance.percent:0.#}<size=60%>%</size>", Lettering.Sum with { Size = 58, MinSize = 30 }, Place.Box(112 + 242 * i, 62, 126, 70)),
                strip);
        }
    }

    /// <summary>
    /// Keeps the names gacha_contents, gacha_button_group, gacha_button_left and gacha_button_right
    /// of the other pages, so that a search for them works here too. The right button is only an
    /// empty hidden node, with no picture, label or price inside.
    /// </summary>
    static SceneObject Wish() => new("gacha_panel_wish")
    {
        Place = Place.Centre(Width, Height),
        Children =
        {
            new SceneObject("gacha_contents")
            {
                Place = Place.Fill(),
                Children =
                {
                    Kit.Text("text_question", "だれのことを願う？", Name, Place.Box(66, 116, 900, 90)),
                    new SceneObject("gacha_button_group")
                    {
                        Place = Place.Box(204, 476, 820, 140),
                        Children = { Button("gacha_button_left", true, "", Place.Centre(820, 140), isFree: true), Hidden(new("gacha_button_right")) },
                    },
                },
            },
            Kit.RoundButton("gacha_button_wishes", "ui/sign-back", Place.Box(58, 488, 110, 117)),
        },
    };

    /// <summary>Its look has the names by which prices are filled in.</summary>
    /// <param name="isFree">Its word has all the room.</param>
    static SceneObject Button(string name, bool isMain, string word, Place place, bool isFree = false)
    {
        // The ink follows the picture: white on the primary button, dark on the secondary.
        var ink = isMain ? Palette.White : Palette.Ink;
        return new(name)
        {
            Place = place,
            Components = { new Picture(isMain ? "ui/button-primary" : "ui/button-secondary"), new Button(), new ButtonLook(isMain ? "ui/button-primary" : "ui/button-secondary") },
            Children =
            {
                new SceneObject("Normal")
                {
                    // Nine units stay free at the bottom. On a main button the word ends 236
                    // before the right edge to leave room for the price: of 614 it gets 338, or
                    // 534 if isFree narrows that margin to 40. On a small button the price stands
                    // below the word. The price group is built even for a free button.
                    Place = Place.Fill(0, 0, 0, 9),
                    Children =
                    {
                        Kit.Text("gacha_button_pull_string", word, Lettering.List with { Size = isMain ? 68 : 52, Color = ink, MinSize = 30 },
                            isMain ? Place.Fill(40, 10, isFree ? 40 : 236, 10) : Place.Box(20, 12, 290, 66)),
                        new SceneObject("price_group")
                        {
                            Place = isMain ? Place.Anchored(1, 0.5f, 190, 80, -130, 0) : Place.Anchored(0.5f, 0, 200, 56, 0, 40),
                            Children =
                            {
                                new SceneObject("icon_space") { Place = isMain ? Place.Box(0, 12, 60, 60) : Place.Box(36, 6, 48, 48) },
                                Kit.Text("gacha_price_TMP", "", Lettering.Sum with { Size = isMain ? 56 : 44, Color = ink, Align = TextAlign.Left },
                                    isMain ? Place.Box(66, 4, 130, 72) : Place.Box(90, 0, 110, 58)),
                            },
                        },
                    },
                },
                Hidden(Kit.Piece("gacha_balloon", "ui/slip-bonus", Place.Box(20, -46, 290, 61),
                    Kit.Text("gacha_balloon_text", "", Lettering.Caption with { Color = Palette.Ink, MinSize = 18 }, Place.Fill(16, 6, 16, 10)))),
            },
        };
    }

    /// <summary>
    /// Gives back the same object, so that a part can be hidden right where it is listed among the
    /// children.
    /// </summary>
    static SceneObject Hidden(SceneObject part)
    {
        part.ActiveSelf = false;
        return part;
    }
}
