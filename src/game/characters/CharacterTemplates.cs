/*
 * Registers address patterns with the Catalogue, in which {v} stands for a variation's id. When
 * such an address is asked for, Find looks the id up in the shared CharacterTable, and Figure or
 * Still builds the object from the variation found. The outfit picture alone is handed out as a
 * sprite instead of a template.
 */
using SkiaSharp;

namespace Zuvanta.Characters;

/// <summary>All the ways to show a variation: one figure, seen whole, from nearer or in a small icon.</summary>
public static class CharacterTemplates
{
    const float IconSize = 200, FaceSize = 156;
    const float SmallScale = 0.3f;

    public static void Register()
    {
        Add("Chara_{v}/Skill_{v}_01", variation => Figure(variation, "view"));
        Add("Chara_{v}/Skill_{v}_02", variation => Figure(variation, "view"));
        Add("Chara_{v}/Character_view_{v}", variation => Figure(variation, "view"));
        Add("Chara_{v}/Character_upperBody_{v}", variation => Figure(variation, "upperBody"));
        Add("Chara_{v}/Character_face_{v}", static variation => Still(variation, variation.FaceAddress, FaceSize));
        Add("Chara_{v}/Character_SD_{v}", variation => Figure(variation, "view", SmallScale));
        Add("Chara_{v}/main_character_icon_{v}", static variation => Still(variation, variation.IconAddress, IconSize));
        Catalogue.Register("Chara_{v}/Chara_{v}_GatyaIcon.png", values => Catalogue.LoadNow<Sprite>(Find(values["v"]).OutfitAddress).Result!);
    }

    /// <summary>
    /// Find runs before the template is made, so an unknown id throws InvalidKeyException at the
    /// request for the address and not later, when the template builds.
    /// </summary>
    static void Add(string pattern, Func<Variation, SceneObject> build) => Catalogue.Register(pattern, values =>
    {
        var variation = Find(values["v"]);
        return new Template(() => build(variation));
    });

    static Variation Find(string id) => CharacterTable.Shared.FindVariation(id) ?? throw new InvalidKeyException(id);

    /// <summary>
    /// The scale changes only the place, not the crop: at 0.3, a crop 1000 wide gets a place 300
    /// wide and still covers the same part of the figure.
    /// </summary>
    static SceneObject Figure(Variation variation, string view, float scale = 1)
    {
        SKRect crop = CharacterTable.Shared.Crop(view);
        return new(variation.Figure)
        {
            Place = Place.Centre(crop.Width * scale, crop.Height * scale),
            Components = { new FigureView(variation.Figure) { Crop = crop } },
        };
    }

    static SceneObject Still(Variation variation, string picture, float size) => Kit.Icon(variation.Figure, picture, Place.Centre(size, size));
}
