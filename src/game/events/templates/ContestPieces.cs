namespace Zuvanta.Events;

/// <summary>
/// What all places have in common where matches of a special kind begin: the banner at one side, lanterns at the other, and below them
/// the own girl and the way to the table. Places count from the screen's upper left corner.
/// </summary>
static class ContestPieces
{
    const float LanternStep = 142, LanternTop = 170;

    public static readonly TextStyle OnPicture = Lettering.Caption with { Color = Palette.White, Edge = Lettering.OnPicture, LineStep = 1.25f };

    static readonly TextStyle Dark = Lettering.Caption with { Color = Palette.Ink };

    /// <summary>The banner with the place's name; its "limitTMP" tells until when it is open.</summary>
    /// <param name="word">Address of the written name.</param>
    /// <param name="height">Of the name.</param>
    public static SceneObject Flag(string dye, string word, float height, float left) => Kit.Piece("flag", "ui/flag-" + dye, Place.Box(left, 130, 180, 520),
        new SceneObject("word") { Place = Place.Box(-19, 38, 220, height), Components = { new Picture(word) { TakesTaps = false, KeepsAspect = true } } },
        Kit.Text("limitTMP", "", OnPicture, Place.Box(4, 424, 172, 74)));

    /// <summary>Lanterns on one cord, each of which leads somewhere.</summary>
    /// <param name="left">Of the lanterns.</param>
    public static IEnumerable<SceneObject> Lanterns(string dye, float left, Action<SceneObject> pressed, params (string Name, string Icon, string Word)[] lanterns) =>
    [
        Kit.Piece("cord", "ui/cord", Place.Box(left + 53, 110, 19, 60 + LanternStep * lanterns.Length)),
        .. lanterns.Select((lantern, i) => new SceneObject(lantern.Name)
        {
            Place = Place.Box(left, LanternTop + LanternStep * i, 124, 132),
            Components = { new Picture("ui/lantern-" + dye), new Button { Bound = pressed } },
            Children =
            {
                Icon("icon", lantern.Icon, Place.Box(24, 7, 76, 76)),
                Kit.Text("text", lantern.Word, Lettering.Caption with { Color = Palette.White, MinSize = 20 }, Place.Box(6, 84, 112, 36)),
            },
        }),
    ];

    /// <summary>The plate of the girl who plays, which <see cref="PlayingGirl"/> fills, with buttons beside it.</summary>
    public static SceneObject Girl(float top, Action<SceneObject> pressed, params (string Name, string Icon, string Word)[] buttons) => new("playersSorrin")
    {
        Place = Place.Box(0, top, 1080, 144),
        Components = { new PlayingGirl() },
        Children =
        {
            Kit.Piece("plate", "ui/plate", Place.Box(-40, 0, 600, 144)),
            new SceneObject("CharacterArea") { Place = Place.Box(12, -36, 172, 172), Components = { new Picture { TakesTaps = false } } },
            new SceneObject("icon") { Place = Place.Box(446, 26, 92, 92), Components = { new Picture { TakesTaps = false } } },
            Kit.Seal("charaTMP", "", Place.Box(196, 14, 52, 54)),
            Kit.Text("nameTMP", "", Lettering.List with { Size = 46, Color = Palette.Washi, Align = TextAlign.Left }, Place.Box(266, 8, 200, 64)),
            Icon("heart", "ui/icon-heart", Place.Box(196, 76, 52, 52)),
            Kit.Text("levelTMP", "", Lettering.List with { Size = 44, Color = Palette.PaleGold, Align = TextAlign.Left }, Place.Box(266, 70, 200, 64)),
            buttons.Select((button, i) => new SceneObject(button.Name + "_area")
            {
                Place = Place.Box(584 + 160 * i, -12, 126, 156),
                Children =
                {
                    Kit.RoundButton(button.Name, button.Icon, Place.Box(8, 0, 110, 117), pressed),
                    Kit.Text("text", button.Word, OnPicture, Place.Box(-12, 118, 150, 40)),
                },
            }),
        },
    };

    /// <summary>The great button, with cards before its word.</summary>
    public static SceneObject Start(string name, string word, Action<SceneObject> pressed, params IEnumerable<SceneObject> more)
    {
        var button = Kit.PrimaryButton(name, "", Place.Box(160, 1542, 722, 165), pressed);
        button.Children.Add([Icon("cards", "ui/icon-battle", Place.Box(30, 10, 130, 130)),
            Kit.Text("word", word, Lettering.Sum with { Color = Palette.White, Size = 78, LetterSpacing = 0.06f }, Place.Box(170, 18, 510, 120)), .. more]);
        return button;
    }

    /// <summary>The wooden token beside it, with a number and what that counts.</summary>
    public static SceneObject Token(string name, string word, Action<SceneObject>? pressed = null)
    {
        var token = Kit.Piece(name, "ui/token-rounds", Place.Box(900, 1542, 156, 165),
            Kit.Text("valueTMP", "", Lettering.Sum with { Size = 90, Color = Palette.Ink, MinSize = 40 }, Place.Box(8, 6, 140, 104)),
            Kit.Text("text", word, Dark, Place.Box(8, 106, 140, 38)));
        if (pressed != null) token.Add(new Button { Bound = pressed });
        return token;
    }

    /// <summary>Places for the marks of a run in the practice hall, all still empty.</summary>
    /// <param name="star">The picture of one that has been earned.</param>
    /// <param name="size">Of each.</param>
    public static SceneObject Marks(string name, string star, Place place, float size, int count) => new(name)
    {
        Place = place,
        Components = { new Row { Spacing = size * 0.08f, Alignment = new(0, 0.5f) }, new RunMarks { Star = star } },
        Children = { Enumerable.Range(0, count).Select(_ => new SceneObject("mark") { Place = Place.Centre(size, size * 1.053f), Components = { new Picture("ui/star-open") { TakesTaps = false } } }) },
    };

    /// <summary>A window above which the girl who is concerned stays bright; <see cref="SeatGirl"/> brings her. Its contents lie on "paper".</summary>
    public static SceneObject Window(string name, string title, float height, params IEnumerable<SceneObject> contents)
    {
        const float foot = 1860;
        var paper = Kit.Window(title, Place.Box(40, foot - height, 1000, height), contents);
        paper.Name = "paper";
        return new(name)
        {
            Place = Place.Fill(),
            Components = { new Animator(WindowMoves.Window) },
            Children = { new SceneObject("window") { Place = Place.Fill(), Children = { new SceneObject("girl") { Place = GirlPlace.At(0.79f, 560, 1400) }, paper } } },
        };
    }

    /// <summary>Puts a girl behind the paper of such a window, and says which.</summary>
    /// <param name="outfit">None for the player's main girl.</param>
    public static string SeatGirl(SceneObject window, string? outfit, string mood)
    {
        outfit ??= Client.userDataFromServer!.user_data.profile.main_character;
        if (CharacterTable.Shared.FindVariation(outfit) is { } girl) window.Find("girl")!.Add(new FigureView(girl.Figure) { InitialAnimation = mood });
        return outfit;
    }

    public static SceneObject Return(Action<SceneObject> pressed) => Kit.RoundButton("button_return", "ui/sign-back", Place.Box(28, 1566, 110, 117), pressed);

    public static SceneObject Icon(string name, string picture, Place place) => new(name) { Place = place, Components = { new Picture(picture) { TakesTaps = false } } };
}
