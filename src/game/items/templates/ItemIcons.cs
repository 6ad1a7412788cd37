namespace Zuvanta.Items;

/// <summary>
/// Items as pictures, and everything else that players win or choose: girls, card art, titles, voices, movements and effects.
/// Whoever shows one sets its number and marks; they are hidden until then.
/// </summary>
static class ItemIcons
{
    const string CardArt = "Fuda_";

    static readonly TextStyle Number = Lettering.Name with { Size = 40, Color = Palette.Washi, Edge = Lettering.OnPicture, Align = TextAlign.Right };

    public static void Register() => Template.Register("GatyaIcon/GatyaIcon_{id}", static values => Build(values["id"]));

    /// <summary>Fills its parent.</summary>
    static SceneObject Build(string id) => new("GatyaIcon")
    {
        Place = Place.Fill(),
        Children =
        {
            Sprite("item", new(PictureOf(id)), Place.Fill(14, 12, 14, 16)),
            Kit.Text("numTMP", "", Number, Place.Bottom(48, 10, 12)),
            Hidden(Sprite("main_icon_chara", new(), Place.Anchored(0, 0, 64, 64, 24, 24))),
            Hidden(Kit.Piece("selected_frame", "ui/cursor-frame", Place.Fill(-4, -4, -4, -4))),
            Hidden(new("Disabled") { Place = Place.Fill(), Components = { new Fill(Palette.Cover) } }),
            Hidden(Kit.NewBadge("main_iconDecoration_new")),
            // An effect that chance doesn't choose.
            new SceneObject("addItem")
            {
                Place = Place.Fill(),
                Children =
                {
                    Hidden(new("randomOFF")
                    {
                        Place = Place.Fill(),
                        Components = { new Fill(Palette.Night.WithAlpha(150)) { Radius = 18, TakesTaps = false } },
                        Children = { Kit.Seal("mark", "外", Place.Centre(58, 61)) },
                    }),
                },
            },
            Hidden(Kit.Seal("result_bonus_icon", "倍", Place.Anchored(0, 1, 58, 61, 41, -12))),
        },
    };

    /// <summary>The address of the picture for an item, a girl or card art.</summary>
    public static string PictureOf(string id)
    {
        string art = id.StartsWith(CardArt, StringComparison.Ordinal) ? id[CardArt.Length..] : id;
        return art switch
        {
            // These stand for any back and any face.
            "61XXXXXX" => "61000000",
            "62XXXXXX" => "62000080",
            ['6', ..] => CardPictures.Find(art),
            _ => CharacterTable.Shared.FindVariation(id)?.IconAddress ?? $"items/{id}",
        };
    }

    static SceneObject Sprite(string name, Picture picture, Place place)
    {
        picture.KeepsAspect = true;
        picture.TakesTaps = false;
        return new(name) { Place = place, Components = { picture } };
    }

    static SceneObject Hidden(SceneObject mark)
    {
        mark.ActiveSelf = false;
        return mark;
    }
}
