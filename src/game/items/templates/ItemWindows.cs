namespace Zuvanta.Items;

/// <summary>The windows about items that many screens share.</summary>
static class ItemWindows
{
    /// <summary>Of a line in the list of received items, with the picture before it.</summary>
    public const float LineHeight = 96;

    const float TextSize = 42, PictureSize = 64;

    /// <summary>A sixth line is cut in half, which tells beside the sign that the list goes on.</summary>
    const float MostHeight = 902;

    static readonly TextStyle Lines = Lettering.Name with { Size = TextSize, Align = TextAlign.Left, LineStep = LineHeight / TextSize };

    public static SceneObject Received()
    {
        var list = Kit.Scroll("main_small_window_scroll_forMainPanel", Place.Fill(56, 184, 56, 212), new("text_receiveitem")
        {
            Place = Place.Top(0, 0, 150),
            Components = { new Label("", Lines), new SizeFitter { Width = false } },
        });
        MoreBelow.Watch(list);
        return Kit.Frame("small_window_receiveitem", Kit.Window("", Place.Centre(900, MostHeight), list, Close()));
    }

    /// <summary>The picture before a line of the list, which is its parent.</summary>
    public static SceneObject Received(string item, int line) => Kit.Icon("picture", item,
        Place.Box(-PictureSize - 24, line * LineHeight + (TextSize * 1.2f - PictureSize) / 2, PictureSize, PictureSize), keepsAspect: true);

    public static SceneObject Info() => Kit.Frame("small_window_itemInfo", Kit.Window("", Place.Centre(900, 860),
        new SceneObject("GatyaIconArea") { Place = Place.Anchored(0.5f, 1, 260, 260, 0, -290) },
        Kit.Text("text_sub", "", Lettering.Caption, Place.Top(40, 420, 56)),
        Kit.Text("text_main", "", Lettering.SmallMessage with { MinSize = 28 }, Place.Fill(56, 430, 56, 200)),
        Kit.SecondaryButton("main_button_close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 110))));

    /// <summary>A card art, as large as the screen allows, with the mark of a sample across it.</summary>
    public static SceneObject CardArt() => new("FudaePreviewBack")
    {
        Place = Place.Fill(),
        Components = { new Fill(Palette.Cover), new Button() },
        Children =
        {
            new SceneObject("Object_Fuda_Preview")
            {
                Place = Place.Centre(788, 1200),
                Children =
                {
                    new SceneObject("Image_Fuda")
                    {
                        Place = Place.Fill(),
                        Components = { new Picture { KeepsAspect = true } },
                        // Art that was raised shines here.
                        Children = { new SceneObject("Center") { Place = Place.Centre(733, 1200) } },
                    },
                    new SceneObject("Image_SampleCover")
                    {
                        Place = Place.Anchored(0.5f, 0, 730, 130, 0, 240),
                        ActiveSelf = false,
                        Components = { new Fill(Palette.Cover) },
                        Children = { Kit.Text("text", "見　本", Lettering.Title with { Size = 80 }, Place.Fill()) },
                    },
                },
            },
        },
    };

    static SceneObject Close() => Kit.PrimaryButton("main_button_close", "閉じる", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 110));
}
