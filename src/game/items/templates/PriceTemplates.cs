/*
 * Builds the pieces into which PriceArea.Show writes, and the icons it places there. Show finds
 * labels and icon spaces by path, so the names here, even the blank that begins " beforeitem",
 * must match its strings exactly; a label that isn't found is skipped silently. Register has to
 * run before an icon is loaded by its address.
 */
namespace Zuvanta.Items;

/// <summary>How prices look: the icons of what is paid with, and the area that compares before and after.</summary>
static class PriceTemplates
{
    /// <summary>
    /// The first look is the one that is switched on in a new icon, so the order counts. An ending
    /// of "disabled" makes a look half transparent.
    /// </summary>
    static readonly string[] looks = ["normal", "normal_disabled", "outline", "outline_disabled"];

    /// <summary>
    /// What follows "icon_" becomes the id: PriceArea.IconOf gives "Main/Common/icon_money" for
    /// coins, which arrives as "money".
    /// </summary>
    public static void Register() => Template.Register("Main/Common/icon_{id}", static values => Icon(values["id"]));

    /// <summary>The two groups of <see cref="PriceArea"/>, for a window that shows a price.</summary>
    /// <param name="left">In the window, like the upper edge.</param>
    public static IEnumerable<SceneObject> Area(float left, float top) =>
    [
        new("requireditems")
        {
            // 440 wide, then a gap of 20: the second group starts at 460 and takes the remaining
            // 442 of 902.
            Place = Place.Box(left, top, 440, PriceArea.Height),
            Children =
            {
                new SceneObject("icon_space") { Place = Place.Box(36, 26, 128, 128) },
                Kit.Text("text_number", "", Lettering.Sum with { Size = 112, Color = Palette.Ink, Align = TextAlign.Left, MinSize = 56 }, Place.Box(188, 10, 252, 150)),
            },
        },
        new("consumptionitems")
        {
            Place = Place.Box(left + 460, top, PriceArea.Width - 460, PriceArea.Height),
            Children =
            {
                new SceneObject("line") { Place = Place.Box(0, 4, 3, 172), Components = { new Fill(Palette.PaleGold) { TakesTaps = false } } },
                Kit.Text("text_left", "のこり", Lettering.Name with { Size = 34, Color = Palette.SoftInk, Align = TextAlign.Left }, Place.Box(40, 58, 130, 46)),
                new SceneObject("number_group")
                {
                    Place = Place.Fill(),
                    Children =
                    {
                        new SceneObject(" beforeitem")
                        {
                            // Holds no "icon_space", so Show, which looks for one here too, puts
                            // its icon only at the left.
                            Place = Place.Fill(),
                            Children =
                            {
                                Kit.Text("text_before_number", "",
                                    Lettering.List with { Size = 50, Color = Palette.SoftInk, Align = TextAlign.Right }, Place.Box(44, -8, 370, 62)),
                            },
                        },
                        Kit.Icon("arrow", "ui/sign-down", Place.Box(368, 67, 36, 30), keepsAspect: true, color: Palette.Crimson),
                        Kit.Text("text_after_number", "", Lettering.Sum with { Size = 74, Align = TextAlign.Right, MinSize = 44 }, Place.Box(44, 104, 370, 84)),
                    },
                },
            },
        },
    ];

    /// <summary>Fills its parent. Buttons show one of the other looks.</summary>
    static SceneObject Icon(string id)
    {
        // Gems and coins are also known by item numbers, which must lead to the same picture; any
        // other id is looked up among the items.
        string picture = id switch
        {
            "hogyoku" or "20030001" or "20030002" => "ui/icon-gem",
            "money" or "20020001" => "ui/icon-coin",
            _ => $"items/{id}",
        };
        return new("icon_" + id)
        {
            Place = Place.Fill(),
            Children =
            {
                looks.Select(look => new SceneObject(look)
                {
                    Place = Place.Fill(),
                    ActiveSelf = look == looks[0],
                    Components =
                    {
                        new Picture(picture)
                        {
                            // Taps pass through the picture, so that a button under the icon still
                            // gets them.
                            KeepsAspect = true,
                            TakesTaps = false,
                            Alpha = look.EndsWith("disabled", StringComparison.Ordinal) ? 0.5f : 1,
                        },
                    },
                }),
            },
        };
    }
}
