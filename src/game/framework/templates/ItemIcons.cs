/*
 * Registers one template for all item icons and builds an icon from the id in the address it is
 * asked for by. The number starts empty and both marks start hidden, so a fresh icon shows the
 * picture alone.
 */
namespace Zuvanta.Framework;

/// <summary>Items as pictures; whoever shows one sets its number and marks.</summary>
static class ItemIcons
{
    static readonly TextStyle Number = Lettering.Name with { Size = 40, Color = Palette.Washi, Edge = Lettering.OnPicture, Align = TextAlign.Right };

    /// <summary>
    /// The part of the address in braces arrives as values["id"]: "GatyaIcon/GatyaIcon_12" builds
    /// an icon with the picture "items/12".
    /// </summary>
    public static void Register() => Template.Register("GatyaIcon/GatyaIcon_{id}", static values => Build(values["id"]));

    /// <summary>Fills its parent.</summary>
    static SceneObject Build(string id)
    {
        SceneObject isNew = Kit.NewBadge("main_iconDecoration_new"), isBonus = Kit.Seal("result_bonus_icon", "倍", Place.Anchored(0, 1, 58, 61, 12, -12));
        // Both marks are in the tree from the start and only need to be made active to appear.
        isNew.ActiveSelf = isBonus.ActiveSelf = false;
        return new("GatyaIcon")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("item") { Place = Place.Fill(14, 12, 14, 16), Components = { new Picture($"items/{id}") { KeepsAspect = true, TakesTaps = false } } },
                Kit.Text("numTMP", "", Number, Place.Bottom(48, 10, 12)),
                isNew,
                isBonus,
            },
        };
    }
}
