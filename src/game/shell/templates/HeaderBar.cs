/*
 * Builds the header with the player's level, title and name, and two fields for money. Build makes
 * the five labels first and uses each of them twice: once in the tree, where it is drawn, and once
 * in CreditsDisplayManager, which therefore holds the very labels on screen. They start empty, and
 * no value is set here.
 */
namespace Zuvanta.Shell;

/// <summary>The bar that tells who the player is and what money there is.</summary>
static class HeaderBar
{
    public const float Height = 128;

    /// <summary>Where the player's name stands: below the title, or in the middle if there is none.</summary>
    internal static readonly Place NameBelowTitle = Place.Box(136, 54, 370, 54), NameAlone = Place.Box(136, 31, 370, 54);

    /// <summary>
    /// Right-aligned, so that a longer number grows to the left, towards the icon, and its last
    /// digit stays where it is.
    /// </summary>
    static readonly TextStyle Number = Lettering.Name with { Size = 36, Color = Palette.Washi, Align = TextAlign.Right };

    public static SceneObject Build()
    {
        // A label made anew for the tree would leave the manager holding one that nobody sees, so
        // these same instances must go to both. The name starts at NameAlone because the title is
        // still empty.
        Label level = new("", new() { Font = FontRole.SerifBold, Size = 40, Color = Palette.PaleGold }),
            title = new("", new() { Size = 26, Color = Palette.PaleGold, Align = TextAlign.Left }),
            name = new("", Lettering.Name with { Size = 40, Color = Palette.Washi, Align = TextAlign.Left }),
            coins = new("", Number),
            gems = new("", Number);
        return new("HeaderBar")
        {
            Place = Place.Top(152),
            Components =
            {
                new Picture("ui/bar-top"),
                new CreditsDisplayManager { coinsValue = coins, gemsValue = gems, playerLevelValue = level, playerName = name, shogoName = title },
            },
            Children =
            {
                Kit.Piece("level", "ui/seal-level", Place.Box(24, 14, 92, 95),
                    Kit.Text("caption", "Lv.", Lettering.Caption with { Size = 22, Color = Palette.Washi }, Place.Box(16, 12, 60, 26)),
                    Text("text", level, Place.Fill(8, 28, 8, 12))),
                Text("title", title, Place.Box(136, 16, 370, 40)),
                Text("name", name, NameAlone),
                Money("coins", "ui/icon-coin", coins, Place.Box(520, 32, 264, 56)),
                Money("gems", "ui/icon-gem", gems, Place.Box(814, 32, 238, 56)),
            },
        };
    }

    /// <summary>
    /// The text keeps 64 free on the left for the icon and 24 on the right: a field 264 wide leaves
    /// 176 for the number, one of 238 leaves 150.
    /// </summary>
    static SceneObject Money(string name, string icon, Label value, Place place) => Kit.Piece(name, "ui/bar-field", place,
        Text("text", value, Place.Fill(64, 0, 24, 2)),
        new SceneObject("icon") { Place = Place.Anchored(0, 0.5f, 74, 74, 23, 1), Components = { new Picture(icon) } });

    static SceneObject Text(string name, Label label, Place place) => new(name) { Place = place, Components = { label } };
}
