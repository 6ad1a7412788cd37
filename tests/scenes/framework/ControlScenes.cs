/*
 * Lays out controls to be tried by hand: buttons, sliders, presents to hold and cursors to steer.
 * Table gives each scene its background, its input components and a label named "told". Tell looks
 * that label up by name and writes into it, so a control can report without a reference to it.
 * Tile and Track put a control on its picture, and Walker turns arrows and taps into moves of the
 * two cursors.
 */
namespace Zuvanta.Scenes.FrameworkScenes;

public static class ControlScenes
{
    /// <summary>
    /// Each clip begins where the other ends: pressing shrinks from 1 to 0.9 in 0.1 s, and
    /// returning grows from 0.9 to 1. Changing the scale in one clip alone would make the button
    /// jump.
    /// </summary>
    static readonly AnimationStates Moves = new AnimationStates
    {
        ["normal"] = new Clip(0.1f) { Platform.Track.Scale("", new(0, 0.9f), new(0.1f, 1)) },
        ["pressed"] = new Clip(0.1f) { Platform.Track.Scale("", new(0, 1), new(0.1f, 0.9f)) },
    }.OnTrigger("Normal", "normal").OnTrigger("Pressed", "pressed");

    [TestScene("buttons", "the buttons and sliders of a table, and buttons that can be held; the lowest line tells what happened")]
    public static SceneObject Buttons()
    {
        // The group fills the table, so its toggles are placed in the same coordinates as the
        // tiles beside it.
        SceneObject toggles = new("toggles") { Place = Place.Fill(), Components = { new CustomToggleGroup() } };
        for (int i = 0; i < 3; i++)
        {
            // The group is looked up through Parent at the click, because the toggle has no parent
            // yet when it is made. This works only while toggles are direct children of the group.
            var toggle = new CheckedButton { OnClick = chosen => chosen.Parent!.Get<CustomToggleGroup>()!.SetChecked(chosen) };
            toggle.faces.checkedColor = Palette.Gold;
            toggles.Children.Add(Tile($"toggle{i}", $"{i + 1}", Place.Box(140 + i * 280, 380, 240, 160), toggle));
        }
        var off = new CustomButton { targetEnable = false };
        // The four reports of this button share one label, so only the last event of a press stays
        // readable.
        var held = new LongPressButton();
        held.onLongPressUpdate += seconds => Tell("held for {0:F1} s", seconds);
        held.onLongPressEnd += () => Tell("let go");
        held.onDown += () => Tell("down");
        held.Bound = _ => Tell("clicked");
        var once = new ButtonExtensions();
        once.onLongPress += () => Tell("held for a second");
        return Table("buttons",
            Tile("plain", "押す", Place.Box(140, 180, 240, 160), new CustomButton { OnClick = _ => Tell("pressed") }),
            Tile("off", "使えない", Place.Box(420, 180, 240, 160), off),
            Tile("moving", "動く", Place.Box(700, 180, 240, 160), new CustomAnimationButton { OnClick = _ => Tell("pressed") }, new Animator(Moves)),
            toggles,
            Tile("held", "長押し", Place.Box(140, 620, 380, 160), held),
            Tile("once", "1秒押す", Place.Box(560, 620, 380, 160), once),
            Track("slider", 900, new SliderButton { moveLength = 700, OnValueChange = static (_, value) => Tell("{0:P0}", value) }),
            Track("notches", 1060, new SliderButton2 { movePositionPitch = 140, OnValueChange = static (_, value) => Tell("notch {0}", value) }));
    }

    [TestScene("presents-burst", "hearts around two presents: a tap makes them burst once, holding goes on; the number tells how many were given")]
    public static SceneObject Presents() => Table("presents-burst", Present("20010001", 300), Present("20010002", 600));

    [TestScene("cursors", "a frame and a hand that arrows and pointer move from tile to tile; the dull tile is passed over")]
    public static SceneObject Cursors()
    {
        // Tile i stands in column i % 3 and row i / 3: tile 5 is in column 2 and row 1, at x = 130
        // + 580 = 710 and y = 590. The middle tile, 4, is the dull one, with isActive false.
        var tiles = Enumerable.Range(0, 9).Select(i => new SceneObject($"tile{i}")
        {
            Place = Place.Box(130 + i % 3 * 290, 300 + i / 3 * 290, 240, 240),
            Components = { new Picture(i == 4 ? "ui/tile-disabled" : "ui/tile"), new CursorNavigator { isActive = i != 4 } },
        }).ToArray();
        // The dull tile is linked like the others, so the way from tile 3 to tile 5 leads through
        // it. At the rim a link stays unset: tile 2 has none up and none to the right.
        for (int i = 0; i < tiles.Length; i++)
        {
            var navigator = tiles[i].Get<CursorNavigator>()!;
            if (i >= 3) navigator.upObject = tiles[i - 3];
            if (i < 6) navigator.downObject = tiles[i + 3];
            if (i % 3 > 0) navigator.leftObject = tiles[i - 1];
            if (i % 3 < 2) navigator.rightObject = tiles[i + 1];
        }
        // The frame lies over a tile and the hand may too, so neither takes taps. Otherwise the
        // pointer would be over a cursor and Walker, which accepts only tiles, would ignore the
        // tap.
        var frame = new SceneObject("frame") { Components = { new Picture("ui/cursor-frame") { TakesTaps = false }, new Group(), new RectCursor { offsetMinShift = new(-8), offsetMaxShift = new(8) } } };
        var hand = new SceneObject("hand") { Place = Place.Centre(120, 140) with { Pivot = new(0.4f, 1) }, Components = { new Picture("ui/cursor-hand") { TakesTaps = false }, new Group(), new HandCursor() } };
        var scene = Table("cursors", [.. tiles, frame, hand]);
        scene.Add(new Walker(frame.Get<RectCursor>()!, hand.Get<HandCursor>()!, tiles));
        return scene;
    }

    /// <summary>
    /// A press gives one present at once, and each update of a hold gives one more: a press with
    /// five updates gives 1 + 5 = 6.
    /// </summary>
    static SceneObject Present(string item, float left)
    {
        var button = new LongPressButton();
        // Kept between the begin and the end of a hold, so that the end stops the effect which
        // that hold started.
        LongPressEffect? held = null;
        // Each present has its own count, but both write to the same label. Three from the left
        // and then one from the right show 1.
        int given = 0;
        button.onDown += () => Give(true);
        button.onLongPressBegin += () => held = LongPressEffect.start(button.Object, false);
        button.onLongPressUpdate += _ => Give(false);
        button.onLongPressEnd += () => ControllerBase.stopController(ref held);
        return new(item)
        {
            Place = Place.Box(left, 800, 184, 184),
            Components = { new Picture("ui/tile"), button },
            Children = { Kit.Piece("item", $"items/{item}", Place.Fill(16, 16, 16, 16)) },
        };

        void Give(bool isTap)
        {
            // Only the press itself starts a single burst; during a hold the effect begun in
            // onLongPressBegin goes on, and updates just raise the count.
            if (isTap) LongPressEffect.start(button.Object, true);
            Tell("{0}", ++given);
        }
    }

    /// <summary>
    /// Needs a Table on the stage, since the label is searched for at each call. The format is that
    /// of string.Format, so a slider value of 0.4 with {0:P0} is told as 40 percent.
    /// </summary>
    static void Tell(string format, params object[] values) =>
        Driver.Find("told")!.Get<Label>()!.Text = string.Format(format, values);

    static SceneObject Table(string name, params IEnumerable<SceneObject> contents) => new(name)
    {
        Place = Place.Fill(),
        Components = { new Picture("ui/home-moon-night"), new Services(), new GameInput(), new InputTargetManager() },
        Children = { contents, Kit.Text("told", "", Lettering.Message with { Color = Palette.White, Edge = Lettering.OnPicture }, Place.Box(90, 1500, 900, 100)) },
    };

    /// <summary>
    /// Components are added in the order given, so the moving tile has its button before its
    /// Animator.
    /// </summary>
    static SceneObject Tile(string name, string label, Place place, params IEnumerable<Component> components)
    {
        var tile = Kit.Piece(name, "ui/tile", place, Kit.Text("label", label, Lettering.Name, Place.Fill()));
        foreach (var component in components) tile.Add(component);
        return tile;
    }

    /// <summary>
    /// The slider component sits on the knob and not on the track. The track is 700 wide, which
    /// matches the moveLength of 700 and holds five steps of the pitch of 140.
    /// </summary>
    static SceneObject Track(string name, float top, SliderButtonBase thumb)
    {
        var knob = Kit.Piece("knob", "ui/slider-knob", Place.Anchored(0, 0.5f, 64, 64));
        knob.Add(thumb);
        return Kit.Piece(name, "ui/slider-track", Place.Box(190, top, 700, 18), knob);
    }

    /// <summary>Moves the cursors by the arrows, or to the tile that is tapped.</summary>
    sealed class Walker(RectCursor frame, HandCursor hand, SceneObject[] tiles) : Component
    {
        static readonly (Key Key, CursorNavigator.Dir Dir)[] ways =
            [(Key.Up, CursorNavigator.Dir.Up), (Key.Left, CursorNavigator.Dir.Left), (Key.Down, CursorNavigator.Dir.Down), (Key.Right, CursorNavigator.Dir.Right)];

        /// <summary>
        /// Puts both cursors on the first tile without animation. OnFrame relies on this, because
        /// it reads the frame's TargetObject without a check for null.
        /// </summary>
        protected override void OnStart() => Move(tiles[0], false);

        protected override void OnFrame()
        {
            // Where there is no next tile the cursors stay. Two arrows pressed in one frame are
            // both handled, in the order of ways, each from the target the frame has at that
            // moment.
            foreach (var (key, dir) in ways)
                if (Input.WasPressed(key) && frame.TargetObject!.Get<CursorNavigator>()!.GetNextObj(dir) is { } next) Move(next, true);
            // Contains also turns down null, which is why Over can be used unchecked afterwards.
            if (Input.WasPressed(PointerButton.Left) && tiles.Contains(Pointers.Over)) Move(Pointers.Over!, true);
        }

        /// <summary>
        /// Both cursors must move together, as the arrows take their starting tile from the frame
        /// alone.
        /// </summary>
        void Move(SceneObject target, bool isAnime)
        {
            frame.MoveCursor(target, isAnime);
            hand.MoveCursor(target, isAnime);
        }
    }
}
