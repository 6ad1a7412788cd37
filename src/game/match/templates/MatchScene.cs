/*
 * Builds the whole object tree of a match and connects its parts. Build first makes the pieces
 * that several others need, such as cards, header, countdown, seats, shelves and slips, then hangs
 * them into the table, and at last gives the same instances to the components of the root, which
 * find the parts through these fields. The other methods make single pieces of furniture from the
 * measures in TablePlaces. In the lists by seat, index 0 is the own side and 1 the opponent's.
 */
using SkiaSharp;

namespace Zuvanta.Match;

/// <summary>The scene of a match: stage, table, cards and all views that come over them.</summary>
public static class MatchScene
{
    /// <summary>
    /// MatchTemplates registers Build under this key. The root object bears a shorter name, without
    /// the part before the slash.
    /// </summary>
    public const string Address = "Scenes/GameKoikoi";

    static readonly TextStyle ShelfText = new() { Font = FontRole.SerifBold, Size = 32, Color = new SKColor(0xD8, 0xD2, 0x9A), LineStep = 1.06f };

    /// <summary>
    /// Each piece is built once and kept in a variable where it is used twice: as a child in the
    /// tree and as a reference in a component. Calling a helper again in place of the variable
    /// would hand the component an object that isn't on the table.
    /// </summary>
    public static SceneObject Build()
    {
        var cards = new CardLayer();
        var header = new TableHeader();
        SceneObject mat = Mat(), timer = Countdown.Build(TablePlaces.Timer);
        // The own plate must come first, since the index chooses the place in TablePlaces.Plates
        // and the opponent's plate is taken as seats[1] for Pondering.
        SceneObject[] seats = [SeatPlate.BuildOwn(), SeatPlate.BuildOther()];
        // The order is seat times 2 plus level, which the table undoes with index / 2 and index %
        // 2. Index 3 gives seat 1, level 1, so that shelf lies at 12, 338 + 132 = 470. The four
        // stockTable fields below rely on the same order.
        SceneObject[] shelves = [Shelf(0, 0, "光", "たね"), Shelf(0, 1, "たん", "かす"), Shelf(1, 0, "光", "たね"), Shelf(1, 1, "たん", "かす")];
        SceneObject[] slips = [Slips(0), Slips(1)];
        // Comes after the cards and the countdown because it takes both. The exclamation mark
        // checks nothing when running, so the countdown's object must carry a TimerObj2 itself.
        var choice = new CardChoice(cards, timer.Get<TimerObj2>()!);
        var turnTimer = timer.Get<TimerObj2>()!;
        // The parts of these views go to several places: Thinking to Pondering and GameKoikoi2,
        // Stamps, Start and YourMove to GameKoikoi2 alone, OverTable and Windows straight under
        // the root.
        var views = new PlayViews(turnTimer);
        var input = new GameInput();
        SceneObject[] voices = TableSounds.BuildVoices();
        // Plates and shelves are put into holders by At, while the opening animation gets the
        // pieces themselves. A piece can thus be moved against its holder without losing the place
        // where it belongs.
        var table = new SceneObject("table")
        {
            Place = Place.Fill(),
            Components =
            {
                new Group { FadesAsOne = true }, new ShakeObj(), new GameInputTarget(),
                new Pondering { Sign = views.Thinking, Hand = cards.Hands[1], Face = seats[1].Get<GameStateArea>()!.iconObj.Object },
            },
            Children =
            {
                mat,
                seats.Select(static (plate, seat) => At(TablePlaces.Plates[seat], plate)),
                shelves.Select(static (shelf, index) => At(TablePlaces.Shelf(index / 2, index % 2), shelf)),
                slips,
                Legend(slips[0], choice.Hand),
                timer,
                choice.Targets,
                cards.Object,
                choice.CancelArea,
                choice.Question,
                header.Object,
            },
        };
        // Can only follow here, as the table is built with the choice's own parts among its
        // children and so doesn't exist when the choice is made.
        choice.BelongTo(table);
        // The input is both a component of the root and a field of GameKoikoi2, and must be the
        // same instance in both. The countdown's timer is likewise shared with the menu and the
        // question about resigning.
        return new("GameKoikoi")
        {
            Place = Place.Fill(),
            Components =
            {
                input,
                new InputTargetManager(),
                new KoikoiFirstAnime
                {
                    allParent = table,
                    gameTableBG = mat,
                    stockTableUp0 = shelves[0], stockTableDown0 = shelves[1], stockTableUp1 = shelves[2], stockTableDown1 = shelves[3],
                    gameState0 = seats[0], gameState1 = seats[1],
                    headBG = header.Band,
                },
                new GameKoikoi2
                {
                    gameInput = input,
                    cardAllParent = cards.Object,
                    yamaParent = cards.DrawPile,
                    moveParent = cards.Flying,
                    tefudaParents = cards.Hands,
                    bafudaGroup = cards.Table,
                    aifudaGroups = cards.Captured,
                    yakuParents = [.. slips.Select(static area => area.Get<YakuGroupManager>()!)],
                    cardObjPrefab = CardTemplates.Card,
                    yakuObjPrefab = CardTemplates.YakuPanel,
                    workHandSelect = choice.Hand,
                    workBafudaSelect = choice.Table,
                    roundValue = header.Round,
                    maxRoundValue = header.LastRound,
                    gameStateAreas = [.. seats.Select(static plate => plate.Get<GameStateArea>()!)],
                    timerObj = turnTimer,
                    menuButton = header.Menu,
                    gameVoices = [.. voices.Select(static voice => voice.Get<GameVoice>()!)],
                    gameStamps = views.Stamps,
                    logoStart = views.Start,
                    logoYourMove = views.YourMove,
                    logoThinking = views.Thinking,
                },
            },
            Children =
            {
                new SceneObject("stage") { Place = Place.Fill(), Components = { new ScreenBG { headLabelImage = header.Label } } },
                table,
                views.OverTable,
                Announcements.Build(),
                VersusTemplate.Build(),
                OyaSelectTemplate.Build(),
                ResultViewTemplate.Build(),
                PointViewTemplate.Build(),
                views.Windows,
                MenuWindows.BuildMenu(turnTimer),
                MenuWindows.BuildResign(turnTimer),
                voices,
                TableSounds.BuildJingle(),
            },
        };
    }

    /// <summary>
    /// The name is a child of the rest, so its place counts from there: 188, 72 within a rest that
    /// begins at 0, 1590 is 188, 1662 on the screen.
    /// </summary>
    static SceneObject Mat() => new("mat")
    {
        Place = Place.Fill(),
        Children =
        {
            Kit.Piece("cloth", "ui/table-mat", TablePlaces.Mat),
            Kit.Piece("rest", "ui/table-rest", TablePlaces.Rest, Kit.Text("kind", "役", ShelfText, TablePlaces.SlipsName)),
        },
    };

    /// <summary>Holds a piece of furniture that comes in from the side, at the place where it belongs.</summary>
    static SceneObject At(Place place, SceneObject piece) => new("place") { Place = place, Children = { piece } };

    /// <summary>
    /// The tray is centred with the full ShelfSize because its holder has just that size. Left and
    /// right must suit the widths of ShelfParts for the level.
    /// </summary>
    static SceneObject Shelf(int seat, int level, string left, string right)
    {
        // The line falls into the gap between the two parts: on level 0 they end at 248 and begin
        // at 254, and it covers 250 to 252; on level 1 it covers 302 to 304 between 300 and 306.
        // With 16 left free above and below, it is 128 - 32 = 96 high.
        var parts = TablePlaces.ShelfParts[level];
        return Kit.Piece($"shelf{seat}", "ui/table-tray", Place.Centre(TablePlaces.ShelfSize.X, TablePlaces.ShelfSize.Y),
            new SceneObject("line")
            {
                Place = Place.Box(parts[1].Left - 4, 16, 2, TablePlaces.ShelfSize.Y - 32),
                Components = { new Fill(Palette.Gold.WithAlpha(100)) { TakesTaps = false } },
            },
            Kind(parts[0].Left, left), Kind(parts[1].Left, right));

        // Written downwards, the names leave the cards the most room.
        static SceneObject Kind(float x, string name) =>
            Kit.Text("kind", string.Join('\n', name.AsEnumerable()), ShelfText, Place.Box(x + 6, 0, TablePlaces.KindWidth - 8, TablePlaces.ShelfSize.Y));
    }

    /// <summary>
    /// Needs the finished slips of the own seat, whose YakuGroupManager it looks up.
    /// </summary>
    static SceneObject Legend(SceneObject ownSlips, WorkHandSelect hand)
    {
        // Starts empty; the same label is shown by the object and handed to TableLegend.
        var text = new Label("", Lettering.Caption with { Size = 32, Color = Palette.Washi });
        return new("legend") { Place = TablePlaces.Legend, Components = { text, new TableLegend(ownSlips.Get<YakuGroupManager>()!, hand, text) } };
    }

    /// <summary>The slips of a seat; a tap on them opens the list of all yaku.</summary>
    static SceneObject Slips(int seat) => new($"yaku{seat}")
    {
        Place = TablePlaces.Slips[seat],
        Components =
        {
            new Fill(SKColors.Transparent),
            new Button { Bound = static _ => GameKoikoi2.GetInstance()?.ShowYakuList() },
            new YakuGroupManager { mostScale = TablePlaces.SlipScales[seat] },
        },
        Children =
        {
            YakuGroupManager.GROUP_YAKUS.Select(static _ => new SceneObject("row")
            {
                Place = new Place { Pivot = new(0, 0.5f), Size = CardTemplates.YakuPanelSize },
                Components = { new YakuGroup() },
            }),
        },
    };
}
