/*
 * Builds the object trees of four views that lie over the table, and hands each view's component
 * the pieces it works on. Pieces are made before the tree that holds them, because the same
 * objects go both into the component's fields and among the children. Koikoi, Shobu and Cancel
 * wrap their contents with Staged, which adds the darkening ground, while Yaku stacks layers of
 * its own around the girl from Cutin. The pieces of the two calls are moved by the clips in
 * CallMoves, which find them by name.
 */
using SkiaSharp;

namespace Zuvanta.Table;

/// <summary>The views that are played over the table: a yaku, the two calls, and the message of a deal that doesn't count.</summary>
public static class Announcements
{
    /// <summary>Cards of a yaku are shown smaller than they lie on the table, so that five fit side by side.</summary>
    const float CardScale = 0.82f;

    /// <summary>Leaves the sun or moon of the ground in sight behind her.</summary>
    const float GirlScale = 0.64f;

    /// <summary>Colours of the call of each seat and of the other's.</summary>
    static readonly SKColor Warm = new(0xFF, 0xD8, 0x90), Cool = new(0xB8, 0xD0, 0xFF);

    public static void Register()
    {
        YakuLogos.Register();
        SkillEffects.Register();
        CutinEffects.Register();
    }

    /// <summary>All of them, in drawing order.</summary>
    public static IEnumerable<SceneObject> Build() => [Yaku(), Koikoi(), Shobu(), Cancel()];

    /// <summary>From behind: ground, effect, girl, flakes before her, name, cards.</summary>
    public static SceneObject Yaku()
    {
        SceneObject grounds = Layer("grounds");
        SceneObject ground = new("bgObj")
        {
            Place = Place.Fill(),
            Components = { new Group(), new Picture("SkillEffect/back_plain") },
            Children = { grounds },
        };
        // The effect gets these three by reference, yet they end up on both sides of the girl:
        // holder and behind go into stage, before goes into show.
        SceneObject behind = Layer("effect3DTargetImage"), before = Layer("effect3DTargetImage_front"), holder = Layer("effect3DParent");
        var effect = Layer("SkillEffectObj", new SkillEffectObj { effect3DParent = holder, effect3DTargetImage = behind, effect3DTargetImage_front = before });
        var girl = Cutin();
        var names = Layer("yakuParent");
        var cards = new SceneObject("yakuCardGroup")
        {
            Place = Place.Anchored(0.5f, 0, 1040 / CardScale, 390, 0, 210) with { Scale = new(CardScale) },
            Components = { new Group(), new YakuCardGroup() },
        };
        // The girl isn't faded: she leaves by herself.
        SceneObject stage = Layer("stage"), show = Layer("show");
        // Children are drawn in the order they are added, so the ground has to come first.
        stage.Children.Add([ground, effect, holder, behind]);
        // The cards come last and lie over the name. Their row is laid out 1040 / 0.82, about
        // 1268, wide, which the scale brings back to 1040.
        show.Children.Add([before, names, cards]);
        // The girl stands between stage and show as their sibling. That puts her between the two
        // in depth and keeps her out of the fades, which work on those two only.
        return new("YakuAnime2")
        {
            Place = Place.Fill(),
            Components =
            {
                new GameInputTarget(),
                new YakuAnime2
                {
                    fadeTargets = [stage, show],
                    bgObj = ground,
                    groundParent = grounds,
                    yakuCardGroup = cards.Get<YakuCardGroup>()!,
                    yakuCardObjPrefab = CardTemplates.YakuCard,
                    cardLightPrefab = new(Flakes.Twinkling),
                    charaCutinObj = girl.Get<CharaCutinObj>()!,
                    skillEffectObj = effect.Get<SkillEffectObj>()!,
                    yakuParent = names,
                },
            },
            Children = { stage, girl, show },
        };
    }

    /// <summary>A girl who comes on, with her effects behind and before her; for every screen that shows one.</summary>
    public static SceneObject Cutin()
    {
        // Both layers start empty and are handed to CharaCutinObj; their places among the children
        // decide what is drawn behind the girl and what before her.
        SceneObject back = Layer("BackParent"), before = Layer("FrontParent");
        // At this scale the 1000 by 1600 frame covers 640 by 1024.
        var girl = new SceneObject("CharaParent") { Place = Place.Centre(1000, 1600, 0, 158) with { Scale = new(GirlScale) } };
        return new("CharaCutinObj")
        {
            Place = Place.Fill(),
            Components = { new CharaCutinObj { charaParent = girl, backParent = back, frontParent = before } },
            Children = { back, girl, before },
        };
    }

    public static SceneObject Koikoi()
    {
        // The own call is at index 0 and the other's at index 1, the order in which KoikoiAnime
        // receives them. The same array serves as the contents and as the pieces the table darkens
        // with.
        SceneObject[] calls = [Call("own", -300), Call("other", 300)];
        var all = Staged(calls, calls);
        return new("KoikoiAnime")
        {
            Place = Place.Fill(),
            Components = { new GameInputTarget(), new KoikoiAnime { allParent = all, logoImages = calls } },
            Children = { all },
        };

        // The name of the seat also picks the colour of the beams, the picture of the letters and
        // the kind of sparks. Each call has an Animator of its own, whose tracks look for "ring",
        // "letters" and "sparks", so renaming a child here means renaming it in CallMoves too.
        static SceneObject Call(string seat, float y) => new(seat)
        {
            Place = Place.Centre(1000, 560, 0, y),
            Components = { new Group(), new TweenSceneObject(), new Animator(CallMoves.Koikoi) },
            Children =
            {
                Flakes.Beams(Place.Centre(1700, 1700), (seat == "own" ? Warm : Cool).WithAlpha(150)),
                Piece("ring", "fx/ring", 420, 420, SKColors.White),
                Piece("letters", "Game/call_koikoi_" + seat, 1000, 560, SKColors.White),
                Flakes.Burst("sparks", seat == "own" ? "fx/petal" : "fx/spark", 40, 1.2f),
            },
        };
    }

    public static SceneObject Shobu()
    {
        // Made ahead of the call because it is needed twice: as a child there, and as the piece
        // the table darkens with.
        var moon = Piece("moon", "Game/call_shobu_back", 1000, 560, SKColors.White);
        var call = new SceneObject("call")
        {
            Place = Place.Fill(),
            Components = { new Animator(CallMoves.Shobu) },
            Children =
            {
                new SceneObject("beams") { Place = Place.Centre(2400, 2400), Components = { new Group(), Lights.Rays(Cool.WithAlpha(150)) } },
                moon,
                Piece("ring", "fx/ring", 420, 420, SKColors.White),
                Piece("letters", "Game/call_shobu", 1000, 420, SKColors.White),
                Piece("slash", "fx/slash", 1400, 390, SKColors.White),
                Flakes.Burst("sparks", "fx/spark", 50, 1.1f),
            },
        };
        // Only the moon is named, so the darkness follows its alpha, which rises within the first
        // 0.15 seconds of the clip and falls to 0 at its end, and not that of the letters or the
        // slash.
        var all = Staged([moon], call);
        return new("ShobuAnime")
        {
            Place = Place.Fill(),
            Components = { new GameInputTarget(), new ShobuAnime { allParent = all, logoObj = call } },
            Children = { all },
        };
    }

    public static SceneObject Cancel()
    {
        // Both messages lie on the same spot in the centre, so showing them together would put one
        // over the other. CancelMessage receives them in this order, the same month at index 0.
        SceneObject[] messages = [Piece("SameMonth", "Game/msg_cancel_same_month", 1000, 400, SKColors.White),
            Piece("SpecialYaku", "Game/msg_cancel_special_yaku", 1000, 400, SKColors.White)];
        var all = Staged(messages, messages);
        return new("CancelMessage")
        {
            Place = Place.Fill(),
            Components = { new GameInputTarget(), new CancelMessage { allParent = all, messageImageObjs = messages } },
            Children = { all },
        };
    }

    /// <summary>Contents over the table, which darkens with the pieces that are named.</summary>
    static SceneObject Staged(IReadOnlyList<SceneObject> darkening, params IEnumerable<SceneObject> contents) => new("all")
    {
        Place = Place.Fill(),
        Components = { new Group(), new Fill(Palette.Night), new DarkensWith { Pieces = darkening, Most = 0.6f } },
        Children = { contents },
    };

    /// <summary>
    /// A layer fills its parent and has a Group, so that what is put into it can be faded as one.
    /// Without components it is a plain holder for children.
    /// </summary>
    static SceneObject Layer(string name, params IEnumerable<Component> components)
    {
        var layer = new SceneObject(name) { Place = Place.Fill(), Components = { new Group() } };
        foreach (var component in components) layer.Add(component);
        return layer;
    }

    /// <summary>
    /// Each piece has its own Group, so its alpha can be moved apart from that of its neighbours.
    /// The name is what the animation tracks look for, and the picture is kept from taking taps.
    /// </summary>
    static SceneObject Piece(string name, string picture, float width, float height, SKColor color) => new(name)
    {
        Place = Place.Centre(width, height),
        Components = { new Group(), new Picture(picture) { Color = color, TakesTaps = false } },
    };
}
