/*
 * Builds the tiles from which the pages of girls and outfits are put together. Face makes a
 * complete tile for one girl and gives its changing parts to UnlockedTamsuCharacterBlock, while
 * Outfit makes a blank one whose picture and button are filled in later by whoever uses it. Marks
 * that depend on the player's progress are built at once but start hidden through Hidden, so
 * showing one later means switching it on and not building it.
 */
namespace Zuvanta.Collection;

/// <summary>Tiles with a girl's face or with one of her outfits.</summary>
static class GirlTiles
{
    /// <summary>
    /// Foot is the height of the strip with the numbers. Its half, 20, is also the height at which
    /// the level, the outfits and the lock in Away stand, but the two numbers have it written out,
    /// so change them together.
    /// </summary>
    const float Foot = 40, Rounding = 24;

    static readonly TextStyle Number = Lettering.Sum with { Size = 28, Color = Palette.PaleGold, Align = TextAlign.Left };

    /// <summary>Her face over the foot with her level and the number of her outfits.</summary>
    public static SceneObject Face(string girl)
    {
        // Empty until the block fills it in. The label is made ahead of the tree because both the
        // block and the tree need it.
        SceneObject level = Kit.Text("level", "", Number, Place.Anchored(0, 0, 44, 36, 66, 20));
        SceneObject outfits = Kit.Text("outfits", "", Number with { Color = Palette.Washi }, Place.Anchored(0, 0, 24, 36, 132, 20));
        SceneObject away = Hidden(Away(girl)), frame = Hidden(Kit.Piece("selectedFrame", "ui/girl-rim-selected", Place.Fill()));
        // Stands first in the active area, behind the face, while the frame comes after the rim
        // and so lies over it.
        SceneObject light = Hidden(new("selectedBG")
        {
            Place = Place.Fill(4, 4, 4, 4),
            Components = { new Fill(Palette.Gold.WithAlpha(60)) { Radius = Rounding, TakesTaps = false } },
        });
        var news = Hidden(Kit.NewBadge("ActionIconPrefab"));
        // The badge comes ready made with a place of its own, which this replaces.
        news.Rect.Place = Place.Anchored(1, 1, 50, 50, -16, -21);
        // The name carries the girl's id. A tap without a room does nothing, because of the
        // question mark after instance.
        return new("Sorrin_" + girl)
        {
            Components =
            {
                new Picture("ui/girl-tile-" + girl),
                new Button { Bound = _ => MainTamsuCanvasController.instance?.SelectCharacterFromPanel(girl) },
                new UnlockedTamsuCharacterBlock
                {
                    charID = girl,
                    levelTextObj = level.Get<Label>()!,
                    variationCountTextObj = outfits.Get<Label>()!,
                    selectedFrame = frame,
                    selectedBG = light,
                    Away = away,
                },
            },
            Children =
            {
                new SceneObject("activeArea")
                {
                    // The face below belongs to the variation 1, girl, 0011: for girl 101 that is
                    // 11010011. The table must know it, or building the tile fails.
                    Place = Place.Fill(),
                    Children =
                    {
                        light,
                        new SceneObject("Character")
                        {
                            Place = Place.Fill(2, 2, 2, 2),
                            Components = { new Mask { Radius = Rounding } },
                            // Who hasn't been met is known by her shadow.
                            Children = { Kit.Piece("usual", CharacterTable.Shared.FindVariation($"1{girl}0011")!.FaceAddress, Place.Centre(156, 156)) },
                        },
                        Kit.Piece("rim", "ui/girl-rim", Place.Fill()),
                        frame,
                        new SceneObject("numbers")
                        {
                            Place = Place.Bottom(Foot),
                            Children =
                            {
                                Icon("ui/icon-heart", 25), level,
                                Icon("ui/icon-outfit", 103), outfits,
                            },
                        },
                        away,
                        Hidden(Kit.Piece("bonusIcon", "ui/icon-star", Place.Anchored(0, 1, 54, 54, 12, -12))),
                        news,
                    },
                },
            },
        };
    }

    /// <summary>One of her outfits; "item" takes its picture.</summary>
    public static SceneObject Outfit() => new("VariationClickablePrefab")
    {
        Components = { new Picture(), new Button() },
        Children =
        {
            Kit.Icon("item", null, Place.Fill()),
            Kit.Piece("rim", "ui/picture-rim", Place.Fill()),
            Hidden(Kit.Piece("lock", "ui/sign-lock", Place.Centre(84, 84))),
            Hidden(Kit.Piece("selected_frame", "ui/picture-rim-selected", Place.Fill())),
            Hidden(Kit.Piece("main_iconDecoration_new", "ui/badge-new", Place.Anchored(1, 1, 64, 64, -26, -24))),
        },
    };

    /// <summary>Lies over a girl whom the player hasn't met, and tells where she can be met.</summary>
    static SceneObject Away(string girl)
    {
        // Centred across the tile at half the foot's height, on the strip with the numbers.
        var away = Kit.Piece("away", "ui/girl-rim-away", Place.Fill(), Kit.Piece("lock", "ui/sign-lock", Place.Anchored(0.5f, 0, 32, 32, 0, Foot / 2)));
        // This button lies over the tile's own, so while the cover is shown a tap tells where to
        // meet her and doesn't select her.
        away.Add(new Button { Bound = _ => MainTamsuCanvasController.TellWhereToMeet(girl) });
        return away;
    }

    /// <summary>
    /// Stands at x from the left edge, halfway up the strip. The numbers at 66 and 132 follow the
    /// icons at 25 and 103, so move them in pairs.
    /// </summary>
    static SceneObject Icon(string picture, float x) => Kit.Piece("icon", picture, Place.Anchored(0, 0.5f, 30, 30, x, 0));

    /// <summary>
    /// Returns the same object, so it can be wrapped around a piece right where the tree is
    /// written.
    /// </summary>
    internal static SceneObject Hidden(SceneObject mark)
    {
        mark.ActiveSelf = false;
        return mark;
    }
}
