/*
 * Registers one template per yaku and builds each from its entry in looks: the ground at the back,
 * then a flash and a ring of light, the name, and the sparks in front. The entry's animation runs
 * on the root, while the ground and the card count have animators of their own. Nothing is built
 * at registration; Register only has to run before one of the addresses is asked for. ShowGround
 * reads the same table to dress a single picture without building a tree.
 */
using SkiaSharp;

namespace Zuvanta.Table;

/// <summary>The names of the sixteen yaku, each on its own ground with its own light, flakes and way to come on.</summary>
static class YakuLogos
{
    /// <summary>Where sun and moon stand on the grounds.</summary>
    static readonly Place Sun = Place.Anchored(0.5f, 1, 1900, 1900, 0, -620);

    /// <summary>
    /// Must stand above looks: static fields are set in the order of the text, and the table copies
    /// Moonlight and Blossom while it is being filled. Further down they would still be empty
    /// colours at that moment.
    /// </summary>
    static readonly SKColor Moonlight = new(0xCF, 0xDF, 0xFF), Ember = new(0xFF, 0xC0, 0x60), Blossom = new(0xFF, 0xF0, 0xF4);

    /// <summary>
    /// Each entry gives name, ground, entry animation, flakes and spark picture; what is left out
    /// keeps the defaults of YakuLook. The name is also part of addresses: "tane" leads to
    /// "SkillEffect/yaku_tane" and "SkillEffect/logo_yaku_tane". The flakes are functions, so that
    /// each build makes its own object.
    /// </summary>
    static readonly YakuLook[] looks =
    [
        new("gokou", "sun", LogoMoves.Stamped, static () => Flakes.Falling("fx/gold-leaf", 42, 1.5f), "fx/spark") { Size = 1.32f, IsGreat = true },
        new("youkou", "sun", LogoMoves.Stamped, static () => Flakes.Rising("fx/spark", 26, 0.9f, Ember), "fx/gold-leaf") { Size = 1.32f, IsGreat = true },
        new("ameyoukou", "waves", LogoMoves.Dropped, static () => Flakes.Rain(170), "fx/spark") { Tint = new(0x8C, 0xA4, 0xC8), Light = Moonlight, Size = 1.08f },
        new("sankou", "moon", LogoMoves.Stamped, static () => Flakes.Falling("fx/petal", 22), "fx/spark") { Light = Moonlight, Size = 1.35f },
        new("hanami", "blossoms", LogoMoves.Opened, static () => Flakes.Falling("fx/petal", 46), "fx/petal") { Light = Blossom },
        new("tukimi", "moon", LogoMoves.Risen, static () => Flakes.Rising("fx/glow", 16, 0.3f, new SKColor(0xF6, 0xFF, 0xA0)), "fx/spark") { Light = Moonlight },
        new("nomi", "blossoms", LogoMoves.Opened, static () => Flakes.Falling("fx/gold-leaf", 34, 1.3f), "fx/petal")
            { Tint = new(0xE6, 0xC8, 0xF0), Light = Blossom, Size = 1.36f, IsGreat = true },
        new("inosikatyou", "leaves", LogoMoves.Stamped, static () => Flakes.Falling("fx/leaf", 24), "fx/leaf"),
        new("akatan", "sun", LogoMoves.Written, static () => Flakes.Falling("fx/petal", 30), "fx/petal") { Size = 1.32f },
        new("aotan", "waves", LogoMoves.Written, static () => Flakes.Falling("fx/leaf", 14, 0.8f), "fx/spark") { Light = SKColors.White, Size = 1.32f },
        new("buku", "sun", LogoMoves.Written, static () => Flakes.Falling("fx/gold-leaf", 42, 1.5f), "fx/gold-leaf") { Tint = new(0xFF, 0xE0, 0xFF), Size = 1.32f, IsGreat = true },
        new("tane", "leaves", LogoMoves.Dropped, static () => Flakes.Falling("fx/petal", 14), "fx/leaf") { Tint = new(0xFF, 0xDA, 0xC8), HasCount = true, Size = 1.36f },
        new("tan", "blossoms", LogoMoves.Written, static () => Flakes.Falling("fx/petal", 20), "fx/petal") { Tint = new(0xDC, 0xF2, 0xFF), HasCount = true, Size = 1.36f },
        new("kasu", "leaves", LogoMoves.Opened, static () => Flakes.Falling("fx/leaf", 16, 0.9f), "fx/leaf") { Tint = new(0xD8, 0xF0, 0xB0), HasCount = true, Size = 1.36f },
        new("teyotu", "plain", LogoMoves.Stamped, static () => Flakes.Falling("fx/gold-leaf", 30, 1.3f), "fx/spark") { Tint = new(0xFF, 0xB0, 0x90), Size = 1.32f },
        new("kutuki", "plain", LogoMoves.Dropped, static () => Flakes.Falling("fx/gold-leaf", 30, 1.3f), "fx/spark") { Tint = new(0x90, 0xC0, 0xFF), Light = Moonlight, Size = 1.25f },
    ];

    /// <summary>
    /// The empty path means the ground object itself, "picture" its child. The picture shrinks from
    /// 1.16 to 1 and doesn't go below, so no edge is bared on the way.
    /// </summary>
    static readonly AnimationStates GroundMoves = new()
    {
        ["enter"] = new Clip(0.5f)
        {
            Track.Alpha("", new(0, 0), new(0.24f, 1, Ease.OutQuad)),
            Track.Scale("picture", new(0, 1.16f), new(0.5f, 1, Ease.OutCubic)),
        },
    };

    static readonly TextStyle CountStyle = new()
    {
        Font = FontRole.SerifBold, Size = 84, Color = Palette.White, Edge = new(Palette.Vermilion, 10), OuterEdge = new(Palette.White, 6), Fit = false,
    };

    public static void Register()
    {
        // The loop variable is new in each turn, so every stored function keeps its own look.
        foreach (var look in looks) Template.Register("SkillEffect/yaku_" + look.Name, () => Build(look));
    }

    /// <summary>Lets a picture show the ground on which a name will stand, by the name's file.</summary>
    public static void ShowGround(Picture picture, string logo)
    {
        // For example, "yaku_tane" gives the address "SkillEffect/back_leaves" and the tint of
        // that look. A name that isn't in the table leaves the picture as it was.
        if (Array.Find(looks, look => "yaku_" + look.Name == logo) is { } look) (picture.Address, picture.Color) = ("SkillEffect/back_" + look.Ground, look.Tint);
    }

    static SceneObject Build(YakuLook look) => new("yaku_" + look.Name)
    {
        Place = Place.Fill(),
        Components = { new Animator(look.Entry) },
        Children =
        {
            Ground(look),
            Light("flash", "fx/glow", look.IsGreat ? 2300 : 1500, look.Light),
            Light("ring", "fx/ring", 420, SKColors.White),
            new SceneObject("logo") { Place = LogoPlace(1000, 600) with { Scale = new(look.Size) }, Children = { Name(look) } },
            Sparks(look),
        },
    };

    /// <summary>
    /// The beams start from the same place on every ground, also where no sun or moon is painted,
    /// in the look's light at alpha 110 of 255.
    /// </summary>
    static SceneObject Ground(YakuLook look) => new(YakuAnime2.GroundName)
    {
        Place = Place.Fill(),
        Components = { new Group(), new Animator(GroundMoves) },
        Children =
        {
            Kit.Icon("picture", "SkillEffect/back_" + look.Ground, Place.Fill(), color: look.Tint),
            Flakes.Beams(Sun, look.Light.WithAlpha(110)),
            look.Flakes(),
        },
    };

    /// <summary>
    /// Yields the layers from back to front: the emblem, the letters over it, and the count only
    /// where HasCount is set.
    /// </summary>
    static IEnumerable<SceneObject> Name(YakuLook look)
    {
        yield return Layer("emblem", $"SkillEffect/logo_yaku_{look.Name}_back");
        yield return Layer("letters", $"SkillEffect/logo_yaku_{look.Name}");
        // Lies inside the logo and is therefore enlarged by the look's Size, too: at 1.36 its
        // width of 240 becomes about 326. The label starts empty.
        if (look.HasCount) yield return new("count")
        {
            // Large at first: it grows from the side that is near the screen's edge.
            Place = Place.Centre(240, 120, 240, -176).WithPivot(1, 0.5f),
            Components = { new Animator(LogoMoves.Counted) },
            Children = { new SceneObject(YakuAnime2.CountName) { Place = Place.Fill(), Components = { new Label("", CountStyle) } } },
        };
    }

    /// <summary>
    /// Both layers have the 1000 by 600 of the logo object, so emblem and letters stay in register.
    /// </summary>
    static SceneObject Layer(string name, string picture) => Kit.Icon(name, picture, Place.Centre(1000, 600));

    /// <summary>
    /// Starts at alpha 0, so a light stays unseen until something raises its group's alpha. It is
    /// centred where the name stands.
    /// </summary>
    static SceneObject Light(string name, string picture, float size, SKColor color) => new(name)
    {
        Place = LogoPlace(size, size),
        Components = { new Group { Alpha = 0 }, new Picture(picture) { Color = color, TakesTaps = false } },
    };

    /// <summary>A great name throws them out from all its length.</summary>
    static SceneObject Sparks(YakuLook look)
    {
        var burst = look.IsGreat ? Flakes.Burst("sparks", look.Sparks, 90, 1.7f) : Flakes.Burst("sparks", look.Sparks, 46, 1.2f);
        // Has to follow the creation of the burst, because an ordinary one keeps the width and
        // height that it came with and is only moved to the name. A great one is stretched to 1000
        // by 440.
        burst.Place = look.IsGreat ? LogoPlace(1000, 440) : LogoPlace(burst.Rect.Width, burst.Rect.Height);
        return burst;
    }

    /// <summary>The name lies below the girl's face and above the cards.</summary>
    static Place LogoPlace(float width, float height) => Place.Anchored(0.5f, 1, width, height, 0, -1236);
}
