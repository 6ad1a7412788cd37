namespace Zuvanta.Framework;

// The bar along the lower edge has five places. Screens that fill everything bring their own.
public static partial class Kit
{
    /// <summary>Width of a place, and height of the bar with what rises out of it.</summary>
    public const float BarStep = 216, BarHeight = 206;

    /// <summary>The place on a bar at the lower edge of the parent, from 0.</summary>
    public static Place BarPlace(int index) => Place.Anchored(0, 0, BarStep, BarHeight, (index + 0.5f) * BarStep, BarHeight / 2);

    /// <summary>A look of a place; the chosen one rises out of the bar on a slip of paper.</summary>
    public static SceneObject BarFace(string name, SceneObject icon, string caption, bool isChosen) => new(name)
    {
        Place = Place.Fill(),
        Children =
        {
            isChosen ? [Piece("ground", "ui/bar-bottom-chosen", Place.Box(6, 12, 204, 194))] : [],
            icon,
            Text("text", caption, Lettering.Caption with { Color = isChosen ? Palette.Ink : Palette.Washi, MinSize = 20 }, Place.Box(6, 152, BarStep - 12, 40)),
        },
    };

    /// <param name="picture">Such as "ui/icon-home".</param>
    public static SceneObject BarIcon(string picture, bool isChosen)
    {
        var (size, top) = isChosen ? (108, 44) : (92, 56);
        return Icon("icon", picture, Place.Box((BarStep - size) / 2, top, size, size), keepsAspect: true);
    }
}
