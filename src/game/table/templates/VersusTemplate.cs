/*
 * Builds the object tree of the versus screen and hands its movable pieces to the GameVS
 * component. Build puts both sides, the slash, the name plates and the sign into one "screen"
 * object, whose animator plays Moves, and adds a white sheet after it. The tracks in Moves find
 * their targets by child name, so the names given in Build, Side and NamePlate have to stay equal
 * to those in the tracks. In the lists for GameVS the own side comes first and the other second.
 */
using SkiaSharp;

namespace Zuvanta.Table;

/// <summary>The versus screen: the moon's side above for the other girl, the sun's side below for the own one, parted by a slant.</summary>
public static class VersusTemplate
{
    const float FigureScale = 0.66f;

    /// <summary>So far a plate has to move that its badges leave the screen, too.</summary>
    const float PlateAway = 1080;

    static readonly TextStyle Name = new() { Font = FontRole.SerifBold, Size = 62, Color = Palette.Washi, Tags = false };
    static readonly TextStyle Title = Lettering.Caption with { Size = 30, Color = Palette.PaleGold, Tags = false };

    /// <summary>Both sides clash, the sign is stamped on the slant, and the names follow.</summary>
    static readonly AnimationStates Moves = new AnimationStates
    {
        ["apart"] = new Clip(0)
        {
            Track.X("other", new KeyFrame(0, 1080)), Track.X("own", new KeyFrame(0, -1080)), Track.Alpha("sign", new KeyFrame(0, 0)), Track.Alpha("slash", new KeyFrame(0, 0)),
            Track.X("name_other", new KeyFrame(0, PlateAway)), Track.X("name_own", new KeyFrame(0, -PlateAway)),
        },
        ["clash"] = new Clip(0.9f)
        {
            Track.X("other", new(0, 1080), new(0.22f, 0, Ease.OutCubic)),
            Track.X("own", new(0, -1080), new(0.22f, 0, Ease.OutCubic)),
            Track.Alpha("slash", new(0, 0), new(0.16f, 0), new(0.24f, 1), new(0.5f, 0, Ease.InQuad)),
            Track.ScaleY("slash", new(0, 1), new(0.24f, 1.4f), new(0.5f, 0.2f)),
            Track.Alpha("sign", new(0, 0), new(0.42f, 0), new(0.48f, 1)),
            Track.Scale("sign", new(0, 2.6f), new(0.42f, 2.6f), new(0.56f, 0.94f, Ease.InQuad), new(0.66f, 1, Ease.OutQuad)),
            Track.X("name_other", new(0, PlateAway), new(0.5f, PlateAway), new(0.8f, 0, Ease.OutCubic)),
            Track.X("name_own", new(0, -PlateAway), new(0.58f, -PlateAway), new(0.88f, 0, Ease.OutCubic)),
        },
    }.OnTrigger(GameVS.ANIME_SHOW_PARAM, "clash");

    public static SceneObject Build()
    {
        // Made ahead of the tree because each figure is used twice: as a child of its side and as
        // an entry of charaParents.
        SceneObject own = Figure(-190, -590), other = Figure(215, 452);
        // This order carries over into nameTexts, titleTexts and subscriptions below and has to
        // match charaParents, or a name would land on the wrong side.
        SceneObject[] names = [NamePlate("own", 1700), NamePlate("other", 640)];
        var screen = new SceneObject("screen")
        {
            Place = Place.Fill(),
            Components = { new Group(), new Fill(SKColors.Transparent), new Animator(Moves) },
            Children =
            {
                Side("other", 0, other),
                Side("own", 800, own),
                Kit.Piece("slash", "fx/slash", Place.Centre(1500, 420, 0, 40) with { Rotation = 2 }),
                names,
                Kit.Piece("sign", "Game/vs_sign", Place.Box(300, 772, 320, 320)),
            },
        };
        // Comes after the screen and so covers it; it has a group of its own and lets taps
        // through.
        var white = new SceneObject("white") { Place = Place.Fill(), Components = { new Group(), new Fill(Palette.White) { TakesTaps = false } } };
        return new("GameVS")
        {
            Place = Place.Fill(),
            Components =
            {
                new GameInputTarget { inputOrder = GameInput.INPUTTARGET_ORDER_MENU },
                new GameVS
                {
                    allParent = screen,
                    charaParents = [own, other],
                    nameTexts = [.. names.Select(static plate => plate.Find<Label>("plate/name")!)],
                    titleTexts = [.. names.Select(static plate => plate.Find<Label>("plate/title")!)],
                    subscriptions = [.. names.Select(static plate => plate.Get<GameVSSubscription>()!)],
                    animator = screen.Get<Animator>()!,
                    whiteImageObj = white,
                },
            },
            Children = { screen, white },
        };
    }

    /// <summary>
    /// The wrapper fills its parent, so that one X track moves ground and figure together. Both
    /// grounds are 1120 high with tops at 0 and 800, so they overlap between 800 and 1120.
    /// </summary>
    static SceneObject Side(string side, float top, SceneObject figure) => new(side)
    {
        Place = Place.Fill(),
        Children = { Kit.Piece("ground", "Game/vs_" + side, Place.Box(0, top, 1080, 1120)), figure },
    };

    /// <summary>
    /// The place has no width or height: x and y set a point from the centre, and whatever is put
    /// inside is shrunk by FigureScale.
    /// </summary>
    static SceneObject Figure(float x, float y) => new("figure") { Place = Place.Centre(0, 0, x, y) with { Scale = new(FigureScale) } };

    /// <summary>A plate that runs out of the seat's edge of the screen, with the badges above it.</summary>
    static SceneObject NamePlate(string side, float top)
    {
        // The own plate spans 0 to 660 and its badges begin at 684, 24 to its right. The other
        // plate spans 420 to 1080 and its badges end 24 to its left, at -404 + 380 = -24. The own
        // badges end at 1064, so a shift by PlateAway, 1080, takes them out as well.
        bool isOwn = side == "own";
        // The badges lie beside the plate, where nobody stands.
        var badges = new SceneObject("badges")
        {
            ActiveSelf = false,
            Place = Place.Box(isOwn ? 684 : -404, 0, 380, 150),
            Components = { new Grid { Alignment = new(isOwn ? 0 : 1, 0.5f), Spacing = new(4) } },
        };
        // Build looks these labels up as "plate/title" and "plate/name" without a check for null,
        // so the three names must change together with those paths.
        var plate = Kit.Piece("plate", "Game/vs_name_" + side, Place.Fill(),
            Kit.Text("title", "", Title, Place.Centre(580, 36)),
            Kit.Text("name", "", Name, Place.Centre(580, 80)));
        plate.Add(new Column());
        return new("name_" + side)
        {
            Place = Place.Box(isOwn ? 0 : 420, top, 660, 150),
            Components = { new GameVSSubscription { subscriptionArea = badges, iconPrefab = new(Badge) } },
            Children = { badges, plate },
        };
    }

    /// <summary>
    /// Given to iconPrefab as a method. A badge starts without picture or size.
    /// </summary>
    static SceneObject Badge() => Kit.Icon("badge", null, Place.Centre(0, 0));
}
