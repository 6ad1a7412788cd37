namespace Zuvanta.Events;

/// <summary>What the screens of all festivals are put together from, and in part the practice hall. Places count from the screen's upper left corner.</summary>
static class FestivalParts
{
    public static readonly TextStyle Light = Lettering.Caption with { Size = 30, Color = Palette.White, Edge = Lettering.OnPicture, MinSize = 18 };
    public static readonly TextStyle Number = new() { Font = FontRole.SerifBold, Size = 46, Color = Palette.PaleGold, Align = TextAlign.Left, MinSize = 26 };
    public static readonly TextStyle Dark = Lettering.Caption with { Color = Palette.Ink };

    /// <summary>A date has to keep to the cloth of its flag.</summary>
    public static readonly TextStyle OnCloth = Light with { Size = 26, LineStep = 1.2f };

    /// <summary>She comes when there is something that hides her feet.</summary>
    public const int AfterGround = 7;

    /// <summary>The lanterns that lead to what else there is at a festival.</summary>
    static readonly (string Name, string Icon, string Word)[] ways =
    [
        ("main_button_help", "ui/icon-rules", "遊び方"),
        ("Event_Button_Story", "ui/icon-story", "物語"),
        ("Event_Button_Mission", "ui/icon-mission", "目標"),
        ("Event_Button_Shop", "ui/icon-shop", "屋台"),
        ("Event_Button_Gacha", "ui/icon-shrine", "神社"),
        ("Event_Button_Ranking", "ui/icon-ranking", "順位"),
    ];

    /// <summary>A string of lanterns at the left edge.</summary>
    public static IEnumerable<SceneObject> Lanterns(string dye, params string[] leftOut) => Lanterns(dye, 22, [.. ways.Where(way => !leftOut.Contains(way.Name))]);

    /// <summary>Lanterns on one cord, each of which leads somewhere.</summary>
    /// <param name="left">Of the lanterns.</param>
    public static IEnumerable<SceneObject> Lanterns(string dye, float left, params (string Name, string Icon, string Word)[] shown)
    {
        const float step = 142;
        yield return Kit.Piece("cord", "ui/cord", Place.Box(left + 53, 118, 19, 60 + step * shown.Length));
        foreach (var (row, way) in shown.Index())
        {
            var lantern = Kit.Piece(way.Name, "ui/lantern-" + dye, Place.Box(left, 170 + step * row, 124, 132).WithPivot(0.5f, 1),
                Kit.Icon("icon", way.Icon, Place.Box(24, 10, 76, 76), keepsAspect: true),
                Kit.Text("word", way.Word, Lettering.Caption with { Size = 29, Color = Palette.White }, Place.Box(4, 86, 116, 38)));
            lantern.Add(new Button());
            lantern.Add(new Animator(new() { ["swing"] = Swing(1 + 0.5f * row) }));
            if (way.Name == "Event_Button_Story") lantern.Children.Add(Kit.Piece("action", "ui/badge-new", Place.Box(88, -8, 52, 52)));
            if (way.Name == "Event_Button_Mission") lantern.Children.Add(Kit.Icon("action", "ui/badge-number", Place.Box(94, -2, 38, 38), keepsAspect: true));
            yield return lantern;
        }
    }

    /// <summary>The flag with the festival's name and its last day.</summary>
    public static SceneObject Flag(string dye) => new("flag")
    {
        Place = Place.Box(890, 130, 180, 520),
        Children =
        {
            // Its pole stands at the edge of the screen.
            Kit.Icon("cloth", "ui/flag-" + dye, Place.Fill() with { Scale = new(-1, 1) }, keepsAspect: true),
            Kit.Icon("word", null, Place.Box(0, 38, 158, 392), keepsAspect: true),
            Kit.Text("tab_end", "", OnCloth, Place.Box(10, 434, 140, 72)),
        },
    };

    /// <summary>Who plays, on a plate that runs out of the left edge; its <see cref="PlayingGirl"/> fills it.</summary>
    /// <param name="height">A low one has everything in one line.</param>
    public static SceneObject Plate(float top, float height, params IEnumerable<SceneObject> more)
    {
        bool isLow = height < 140;
        var plate = Kit.Piece("main_playersSorrin", "ui/plate", Place.Box(0, top, 560, height),
            new SceneObject("CharacterArea")
            {
                Place = isLow ? Place.Box(28, -14, 136, 136) : Place.Box(10, -22, 176, 176),
                Children = { Kit.Icon("face", null, Place.Fill(), keepsAspect: true) },
            },
            Kit.Seal("sign", "", isLow ? Place.Box(176, 32, 52, 54) : Place.Box(204, 22, 52, 54)),
            Kit.Text("nameTMP", "", Number with { Size = 50, Color = Palette.Washi }, isLow ? Place.Box(240, 22, 160, 66) : Place.Box(270, 16, 200, 66)),
            Kit.Text("variationTMP", "", Light with { Size = isLow ? 24 : 28, Color = Palette.PaleGold, Align = TextAlign.Left }, isLow ? Place.Box(242, 75, 160, 34) : Place.Box(426, 26, 126, 44)),
            Kit.Icon("heart", "ui/icon-heart", isLow ? Place.Box(408, 34, 50, 50) : Place.Box(204, 88, 52, 52), keepsAspect: true),
            Kit.Text("levelTMP", "", Number, isLow ? Place.Box(464, 28, 80, 62) : Place.Box(270, 82, 80, 62)));
        plate.Children.Add([.. more]);
        plate.Add(new PlayingGirl());
        return plate;
    }

    /// <summary>Tells on her plate how much more she brings.</summary>
    public static SceneObject Bonus() => new("bonusIconArea")
    {
        Place = Place.Box(356, 86, 160, 56),
        Children =
        {
            Kit.Piece("icon", "ui/button-primary", Place.Centre(380, 125) with { Scale = new(0.42f) },
                Kit.Text("label", "", Number with { Size = 84, Color = Palette.White, Align = TextAlign.Centre }, Place.Fill(20, 0, 20, 12))),
        },
    };

    /// <summary>A round button, with its word below if there is one.</summary>
    public static IEnumerable<SceneObject> Round(string name, string icon, string word, float left, float top)
    {
        yield return Kit.RoundButton(name, icon, Place.Box(left, top, 104, 111));
        if (word.Length > 0) yield return Kit.Text("word", word, Light, Place.Box(left - 30, top + 112, 164, 40));
    }

    /// <summary>The way to the table, between the way back and what multiplies the reward.</summary>
    public static IEnumerable<SceneObject> Ways(string start)
    {
        yield return Kit.RoundButton("main_button_return", "ui/sign-back", Place.Box(30, 1568, 104, 111));
        yield return Start("Event_Button_Start", start,
            Kit.Piece("battlesLeftBase", "ui/slip-bonus", Place.Box(470, -30, 230, 61),
                Kit.Text("battlesLeftTMP", "", Dark, Place.Fill(14, 4, 14, 8))));
        var bonus = Token("Event_Button_Bonus", "ボーナス", 58);
        bonus.Add(new Button());
        yield return bonus;
    }

    /// <summary>The great button that leads to the table.</summary>
    public static SceneObject Start(string name, string word, params IEnumerable<SceneObject> more)
    {
        var button = Kit.PrimaryButton(name, "", Place.Box(160, 1542, 722, 165));
        button.Children.Add([Kit.Icon("icon", "ui/icon-battle", Place.Box(34, 12, 130, 130), keepsAspect: true),
            Kit.Text("word", word, Number with { Size = 78, Color = Palette.White, Align = TextAlign.Centre, LetterSpacing = 0.06f, MinSize = 50 },
                Place.Box(180, 18, 510, 118)),
            .. more]);
        return button;
    }

    /// <summary>The wooden token beside it, with a number and what that counts.</summary>
    /// <param name="size">Of the number.</param>
    public static SceneObject Token(string name, string word, float size) => Kit.Piece(name, "ui/token-rounds", Place.Box(900, 1542, 156, 165),
        Kit.Text("value", "", Number with { Size = size, Color = Palette.Ink, Align = TextAlign.Centre }, Place.Box(10, 12, 136, 92)),
        Kit.Text("text", word, Dark with { Size = 27 }, Place.Box(8, 100, 140, 40)));

    /// <summary>All parts of a festival's layout under the names by which its screen finds them.</summary>
    public static SceneObject Layout(string number, IEnumerable<SceneObject> stage, IEnumerable<SceneObject> left, SceneObject flag, SceneObject side, IEnumerable<SceneObject> main, params IEnumerable<SceneObject> more) => new("EventParts_" + number)
    {
        Place = Place.Fill(),
        Children =
        {
            stage,
            Kit.Part("right", PanelMoves.FromRight(2), flag),
            new SceneObject("Side_Panel")
            {
                Place = Place.Fill(),
                Components = { PanelMoves.FromBelow(2) },
                Children = { new SceneObject("Event_Panel_Side_" + number) { Place = Place.Fill(), Children = { side } } },
            },
            new SceneObject("Event_Panel_" + number)
            {
                Place = Place.Fill(),
                Components = { PanelMoves.FromBelow(1) },
                Children = { new SceneObject("main_panel") { Place = Place.Fill(), Children = { left, main } }, more },
            },
        },
    };

    static Clip Swing(float start)
    {
        var clip = new Clip(12) { Loops = true };
        clip.Add(Track.Rotation("", new(start, 0), new(start + 0.6f, 3, Ease.InOutSine), new(start + 1.5f, -2, Ease.InOutSine),
            new(start + 2.3f, 1, Ease.InOutSine), new(start + 3, 0, Ease.InOutSine)));
        return clip;
    }
}
