/*
 * Builds the window frame and, apart from it, the banners that belong in its scrolling grid. Build
 * leaves the grid empty; CharacterBanner and EventBanner each make one entry, and both pass their
 * contents through Banner, which gives them the same size and a button. HeightFor reckons with the
 * same banner height and gap as the grid, so a change to these constants reaches both. Nothing is
 * kept between calls.
 */
using SkiaSharp;

namespace Zuvanta.Story;

/// <summary>The windows in which a girl or an event is chosen, and their banners.</summary>
static class StoryGroupWindow
{
    /// <summary>
    /// Two banners, the gap between them and the grid's padding of 12 at each side make 932, which
    /// is the window's 1000 less the scroll's 34 at each side. A row takes 184 + 16 = 200, and
    /// HeightFor rounds an odd banner up to a full row: three banners give 300 + 2 * 200 = 700.
    /// </summary>
    const float BannerWidth = 446, BannerHeight = 184, Gap = 16;

    static readonly TextStyle Name = Lettering.List with { Size = 46, Color = Palette.White, Edge = Lettering.OnPicture, Align = TextAlign.Left };

    /// <summary>The window's height with so many banners.</summary>
    public static float HeightFor(int banners) => 300 + (banners + 1) / 2 * (BannerHeight + Gap);

    /// <summary>
    /// The fitter leaves the width alone and lets only the height follow the banners, so that the
    /// list can grow downwards.
    /// </summary>
    public static SceneObject Build(string title)
    {
        // The marks of new stories stick out of their banners.
        var banners = new SceneObject("Content")
        {
            Place = Place.Top(0),
            Components =
            {
                new Grid { CellSize = new(BannerWidth, BannerHeight), Spacing = new(Gap, Gap), Columns = 2, Padding = new(12, 16, 12, 8) }, new SizeFitter { Width = false },
            },
        };
        return new("Storymenu_Window")
        {
            Place = Place.Fill(),
            Components = { new Animator(WindowMoves.Window) },
            Children =
            {
                Kit.Window(title, Place.Box(40, 250, 1000, 1500), new SceneObject("main_window_mainArea_withTitle")
                {
                    Place = Place.Fill(),
                    Children =
                    {
                        Kit.Scroll("scrollArea", Place.Fill(34, 134, 34, 158), banners),
                        Kit.SecondaryButton("main_button_cancel", "キャンセル", Place.Anchored(0.5f, 0, 400, Kit.ButtonHeight, 0, 92)),
                    },
                }),
            },
        };
    }

    /// <summary>A girl with her name and her sign.</summary>
    public static SceneObject CharacterBanner(string variation)
    {
        // The variation must be in the table, as its girl is used at once for pictures, sign and
        // name.
        var girl = CharacterTable.Shared.FindVariation(variation)!;
        // Only the face lies in the mask, which cuts it where its 236 exceed the banner's 184. The
        // mark of a new story stays outside: it ends at 400 + 58 = 458, so 12 beyond the banner.
        return Banner(new SceneObject("translateArea")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("ground") { Place = Place.Fill(), Components = { new Picture($"ui/girl-tile-{girl.Character.Id}") } },
                new SceneObject("charaArea") { Place = Place.Fill(6, 5, 8, 12), Components = { new Mask() }, Children = { Face(girl) } },
                Kit.Icon("rim", "ui/picture-rim", Place.Fill()),
                Kit.Seal("sign", girl.Character.Sign, Place.Box(18, 18, 62, 65)),
                Kit.Text("name", girl.Character.Name, Name, Place.Box(24, 100, 220, 64)),
                Kit.Piece("main_iconDecoration_new", "ui/badge-new", Place.Box(400, -12, 58, 58)),
            },
        });
    }

    /// <summary>
    /// The mark is handed over beside the masked picture and not within it, or the mask would cut
    /// off what sticks out.
    /// </summary>
    public static SceneObject EventBanner(string group) => Banner(
        new SceneObject("mask")
        {
            Place = Place.Fill(),
            Components = { new Mask { Radius = 16 } },
            Children =
            {
                new SceneObject("banner") { Place = Place.Fill(), Components = { new Picture($"Storymenu/Banner/Storymenu_Event_Banner_{group}") } },
            },
        },
        Kit.Piece("main_iconDecoration_new", "ui/badge-new", Place.Box(400, -12, 58, 58)));

    static SceneObject Banner(params IEnumerable<SceneObject> contents) => new("banner")
    {
        Place = Place.Centre(BannerWidth, BannerHeight),
        Components = { new Fill(SKColors.Transparent), new Button() },
        Children = { contents },
    };

    /// <summary>Her head with its ears, beside her name.</summary>
    static SceneObject Face(Variation girl) => Kit.Icon("face", girl.FaceAddress, Place.Box(198, -14, 236, 236));
}
