/*
 * Puts together the object tree in which a story is played and wires its parts to each other.
 * Build first makes the pieces that several owners need, then hands them to one
 * StoryScriptManager, and last places them in the tree. The script therefore holds direct
 * references to the labels, groups, planes and sound sources, while presses on the screen and on
 * the three control buttons go back to it. Message and Name build the two text areas, whose child
 * names Build relies on when it looks up their parts.
 */
using SkiaSharp;

namespace Zuvanta.Story;

/// <summary>The scene of a story: the stage, the message before it, and what the player can press.</summary>
static class StoryScene
{
    static readonly TextStyle MessageText = Lettering.Message with { Align = TextAlign.Left, Anchor = TextAnchor.Top, LineStep = 1.44f };
    static readonly TextStyle NameText = Lettering.Title with { Size = 44, LetterSpacing = 0.08f };

    /// <summary>
    /// The animator sits on "next" and its clips switch the child "sign", so the object that runs
    /// the animation stays active while the sign is hidden. The switch "Play" chooses the clip: off
    /// hides the sign, on shows it and moves it by -8 and back within 0.9 seconds.
    /// </summary>
    static readonly AnimationStates NextSign = new AnimationStates
    {
        ["off"] = new Clip(0) { Track.Active("sign", new KeyFrame(0, 0)) },
        ["on"] = StoryControls.Loop(0.9f, Track.Active("sign", new KeyFrame(0, 1)), Track.Y("sign", new(0, 0), new(0.45f, -8, Ease.InOutSine), new(0.9f, 0, Ease.InOutSine))),
    }.OnSwitch("Play", true, "on").OnSwitch("Play", false, "off");

    public static SceneObject Build()
    {
        // Input and data are made here and not inside the tree because more than one component
        // takes them: GameStory gets both, and StoryAhead shares the same data.
        var input = new GameInput();
        var data = new StoryDataManager();
        var stage = new StoryStage();
        SceneObject message = Message(), name = Name();
        // The script takes these by index further down, voice at 0, effects at 1 and jingles at 2,
        // so the order has to stay.
        SceneObject[] sources = [Source("VOICE"), Source("SE"), Source("JINGLE")];
        SceneObject auto = StoryControls.Build("autoButton", "オート", 684, "ui/sign-right");
        SceneObject fast = StoryControls.Build("fastButton", "早送り", 840, "ui/sign-right", "ui/sign-right");
        SceneObject menu = StoryControls.Build("menuButton", "メニュー", 996, "ui/icon-menu-plain");
        // Made after the pieces, since it takes their labels, groups and animator right away. In
        // playModeButtonObjs the position matters: auto is at 1 and fast at 3, and the entries at
        // 0 and 2 have no button.
        var script = new StoryScriptManager
        {
            bgParent = stage.Ground,
            charaParent = stage.Figures,
            backColorImage = stage.BackPlane,
            frontColorImage = stage.FrontPlane,
            textMessage = message.Find<Label>("text")!,
            messageWindow = message.Get<Group>()!,
            textCharaName = name.Find<Label>("text")!,
            nameArea = name.Get<Group>()!,
            waitAnime = message.Find<Animator>("next")!,
            playModeButtonObjs = [null, auto, null, fast],
            voiceAudioSource = sources[0].Get<SoundSource>()!,
            seAudioSource = sources[1].Get<SoundSource>()!,
            jingleAudioSource = sources[2].Get<SoundSource>()!,
        };
        // The buttons are built before the script exists, so their handler is set only now. All
        // three share one handler.
        foreach (var button in (SceneObject[])[auto, fast, menu]) button.Get<Button>()!.Bound = script.OnButtonClick;
        // The order of the children counts. The transparent "screen" lies over the stage and takes
        // presses for the script; the words come after it, but their group lets taps through, so a
        // tap on the message still reaches it. The controls and both windows follow, in front of
        // that surface.
        return new("GameStory")
        {
            Place = Place.Fill(),
            Components =
            {
                input, new InputTargetManager(), data, new StoryAhead { data = data }, script,
                new GameStory { gameInput = input, StoryData = data, StoryScript = script, menuButton = menu.Get<Button>()! },
            },
            Children =
            {
                stage.Object,
                new SceneObject("screen")
                {
                    Place = Place.Fill(),
                    Components = { new Fill(SKColors.Transparent), new Button { Bound = _ => script.OnScreenClicked() }, new StoryKeys() },
                },
                new SceneObject("words")
                {
                    Place = Place.Fill(),
                    Components = { new Group { CatchesTaps = false }, new HidesBehindPlane { plane = stage.FrontPlane } },
                    Children = { message, name },
                },
                StoryWindows.BuildSelect(),
                auto, fast, menu,
                StoryWindows.BuildMenu(),
                sources,
            },
        };
    }

    /// <summary>
    /// Build looks up "text" with its label, "next" with its animator, and the group on the root;
    /// keep these when changing the tree.
    /// </summary>
    static SceneObject Message()
    {
        // Held in a variable because the tail object shows this picture and PointsToSpeaker has to
        // work on the very same one.
        var tail = new Picture("ui/story-tail");
        return new("message")
        {
            Place = Place.Box(60, 1396, 960, 322),
            Components = { new Group() },
            Children =
            {
                new SceneObject("shade") { Place = Place.Box(-60, -56, 1080, 580), Components = { new Picture("ui/story-shade") } },
                new SceneObject("paper") { Place = Place.Fill(), Components = { new Picture("ui/story-message") } },
                new SceneObject("tail") { Place = Place.Anchored(0.5f, 1, 76, 60, 0, 20), Components = { tail, new PointsToSpeaker { picture = tail } } },
                new SceneObject("text")
                {
                    Place = Place.Fill(58, 54, 40, 30),
                    Components = { new Label("", MessageText), new StoryMessageAnime2 { playOnEnable = true } },
                },
                new SceneObject("next")
                {
                    Place = Place.Anchored(1, 0, 46, 46, -57, 45),
                    Components = { new Animator(NextSign) },
                    Children = { new SceneObject("sign") { Place = Place.Fill(), Components = { new Picture("ui/sign-down") { Color = Palette.Vermilion } } } },
                },
            },
        };
    }

    /// <summary>
    /// Spans 1352 to 1428 and so overlaps the message, which begins at 1396, by 32. It is placed
    /// after the message among the words. The script needs the group here and the label in "text".
    /// </summary>
    static SceneObject Name() => new("name")
    {
        Place = Place.Box(84, 1352, 360, 76),
        Components = { new Group(), new Picture("ui/name-slip") },
        Children = { Kit.Text("text", "", NameText, Place.Fill(16, 4, 36, 6)) },
    };

    /// <summary>
    /// The one string serves as object name and as the name of the mixer group, so it must be a
    /// group the mixer knows.
    /// </summary>
    static SceneObject Source(string group) => new(group) { Components = { new SoundSource { Group = Mixer.FindGroup(group) } } };
}
