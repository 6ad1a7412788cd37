/*
 * Builds the pages on which a new player gives a name and picks the first girl, and the window for
 * taking over an earlier account. Build puts the name page, the choice and the film of the rules
 * under one root; the objects made here are handed to UserCreationFirstPanel and
 * FirstCharacterSelectMenu, which do the work while the scene runs. Pages and components need each
 * other, so the buttons reach them through lambdas that look only when tapped. The places are
 * numbers on a page 1080 wide and 1920 high, and the small helpers at the end keep the pages
 * alike.
 */
using SkiaSharp;

namespace Zuvanta.Startup;

/// <summary>The scene of a new player: a name, then the first girl.</summary>
static class FirstRun
{
    public const string SceneName = "18_webView_outGame_first_test";

    const int LongestName = 12;

    /// <summary>Where the girls are at home in their months, in their own order: from December on.</summary>
    static readonly string[] grounds =
    [
        "GameStory/ground_60050013", "GameStory/ground_60050007", "Home/homeBG/ground_60010005", "Home/homeBG/ground_60010004",
        "GameStory/ground_60050003", "GameStory/ground_60050015", "Home/homeBG/ground_60010003", "GameStory/ground_60050009",
        "Home/homeBG/ground_60010001", "Home/homeBG/ground_60010002", "Game/Stage0002/stage", "GameStory/ground_60050012",
    ];

    /// <summary>
    /// Shared by the captions of both main buttons, the fixed one on the name page and the one the
    /// menu rewrites for each girl.
    /// </summary>
    static readonly TextStyle MainText = new() { Font = FontRole.SerifBold, Size = 58, Color = Palette.White, LetterSpacing = 0.06f };

    static readonly TextStyle White = new() { Font = FontRole.SansBold, Size = 28, Color = Palette.White, Edge = Lettering.OnPicture };

    /// <summary>
    /// The order is fixed by what each part needs: the choice takes the film's player, and the name
    /// page takes the finished choice, because its panel holds both pages.
    /// </summary>
    public static SceneObject Build()
    {
        // Filled by Name, after Choice has already been given a way to it. The lambdas capture the
        // variable and not its value, so they find the panel once a button is tapped; passing the
        // value itself to Choice would pass null.
        UserCreationFirstPanel panel = null!;
        FirstCharacterSelectMenu menu = null!;
        var film = RuleFilmTemplate.Build(out var player);
        var choice = Choice(player, () => panel, out menu);
        // The name comes first, so the choice waits switched off.
        choice.ActiveSelf = false;
        var name = Name(() => panel, choice, out panel);
        // The panel sits on the root, above both pages it holds. Later children lie over earlier
        // ones, so the film comes last.
        return new("first")
        {
            Place = Place.Fill(),
            Components = { new Canvas(), new Fill(Palette.Night), panel },
            Children = { name, choice, film },
        };
    }

    /// <summary>The shrine's ledger.</summary>
    static SceneObject Name(Func<UserCreationFirstPanel> panel, SceneObject mainArea, out UserCreationFirstPanel created)
    {
        // The menu and this page treat what a player types as plain text, hence no tags.
        var typed = new Label("", new() { Font = FontRole.SerifBold, Size = 100, Align = TextAlign.Left, Tags = false });
        var hint = Kit.Text("hint", "お名前", new() { Font = FontRole.SerifBold, Size = 76, Align = TextAlign.Left, Color = Palette.SoftInk.WithAlpha(90) }, Place.Fill());
        var input = new TextField { Label = typed, Hint = hint };
        input.Edit.Limit = LongestName;
        var count = new Label("", Lettering.Caption with { Align = TextAlign.Right });
        // Lies inside sealPlace and fills it, so it shares the tilt of the place it is pressed on.
        // The panel gets it to work with.
        var seal = Kit.Piece("seal", "ui/seal-pressed", Place.Fill(),
            Kit.Text("text", "同\n意", new() { Font = FontRole.SerifBold, Size = 56, Color = Palette.Washi, LineStep = 1.1f }, Place.Fill()));
        // Nothing is bound here; the panel receives the button itself as nameConfirmButton.
        var confirm = MainButton("name_button_confirm", new Label("名前を決める", MainText), null);
        // Boxes within a piece count from that piece: the name field at 190 in the ledger, which
        // starts at 40, stands at 230 on the page. The ledger ends at 1186 + 470 = 1656, just
        // above the main button at 1706.
        var page = new SceneObject("namePanel")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("ground") { Place = Place.Fill(), Components = { new Picture("Home/homeBG/ground_60010004") } },
                new SceneObject("girl") { Place = GirlPlace.At(0.78f, 540, 1410), Components = { new FigureView("maiden-shrine") { InitialAnimation = "Smile1/Neutral" } } },
                Curtain("はじめまして", ""),
                Rest(1000),
                Kit.Piece("balloon", "ui/balloon", Place.Box(130, 950, 820, 214),
                    Kit.Text("text", "神社の帳面に、お名前をどうぞ。\n札をあずかる「札番」さまですね。", Lettering.SmallMessage with { Size = 44 }, Place.Fill(28, 52, 28, 12))),
                Kit.Piece("ledger", "ui/ledger", Place.Box(40, 1186, 1000, 470),
                    Kit.Text("word", "札\n番", new() { Font = FontRole.SerifBold, Size = 66, LineStep = 1.25f }, Place.Box(50, 60, 90, 190)),
                    new SceneObject("nameInput")
                    {
                        Place = Place.Box(190, 70, 770, 160),
                        Components = { input },
                        Children = { new SceneObject("text") { Place = Place.Fill(), Components = { typed } }, hint },
                    },
                    new SceneObject("line") { Place = Place.Box(196, 236, 764, 3), Components = { new Fill(new(0xC9, 0xA8, 0x73)) } },
                    new SceneObject("count") { Place = Place.Box(700, 246, 260, 44), Components = { count } },
                    Kit.Text("consent", "名前を決めると、規約に同意したことになります", Lettering.Caption with { Align = TextAlign.Left }, Place.Box(196, 246, 640, 44)),
                    Link("terms", "利用規約", 300, 152, _ => panel().ClickEULA()),
                    Link("privacy", "プライバシーポリシー", 364, 380, _ => panel().ClickPrivacyPolicy()),
                    new SceneObject("sealPlace")
                    {
                        Place = Place.Box(800, 290, 132, 132) with { Rotation = -5 },
                        Components = { new Picture("ui/seal-place") { TakesTaps = false } },
                        Children = { seal },
                    }),
                confirm,
                Round("name_button_back", "ui/sign-back", "タイトル", 92, _ => panel().ReturnToTitle()),
                Round("restoreButton", "ui/sign-refresh", "引き継ぎ", 988, _ => panel().ActivateRestorePanel()),
            },
        };
        // Made after the page, since it takes the page and its confirm button. The link and round
        // buttons above reach it through panel() when tapped.
        created = new()
        {
            namePanel = page, mainArea = mainArea, nameInput = input, nameConfirmButton = confirm.Get<Button>()!, seal = seal, count = count,
        };
        return page;
    }

    /// <summary>The twelve like cards in the hand, and the one who is looked at on her landing.</summary>
    static SceneObject Choice(StreamingVideoWindow film, Func<UserCreationFirstPanel> panel, out FirstCharacterSelectMenu created)
    {
        // A lambda can't capture an out parameter, so the buttons hold on to this local instead.
        // It stays null until the menu is made further down, and no block or button may call it
        // before.
        FirstCharacterSelectMenu menu = null!;
        // Starts with the ground of 001, whom the menu selects by itself, so there is nothing to
        // fade for her. The earlier ground has no picture until the first change.
        Picture ground = new(grounds[0]), earlier = new() { TakesTaps = false };
        Label name = new("", new() { Font = FontRole.SerifBold, Size = 84, LineStep = 1.1f }),
            sign = new("", new() { Font = FontRole.SerifBold, Size = 42, Color = Palette.White }),
            voice = new("", White),
            profile = new("", new() { Font = FontRole.SansBold, Size = 38, Color = Palette.Washi }),
            caption = new("", MainText);
        // Empty at first: for each selected girl the menu clears it and places her figure.
        var area = new SceneObject("CharacterArea") { Place = GirlPlace.At(0.82f, 452, 1424) };
        // The numbers from 1 to 12 must match the length and order of grounds, where the menu
        // looks up number - 1. ToArray matters too: the sequence is used twice, and without it the
        // menu would get other blocks than those on the page.
        var blocks = Enumerable.Range(1, 12).Select(number => Block(number, id => menu.SelectCharacter(id))).ToArray();
        // Switched on when the choice is confirmed. The menu then looks up the label under "name"
        // and relies on finding it, so that object must keep its name and its Label.
        var cutin = new SceneObject("cutin")
        {
            Place = Place.Fill(),
            ActiveSelf = false,
            Components = { new Fill(SKColors.Transparent), PanelMoves.Appear() },
            Children =
            {
                new SceneObject("burst")
                {
                    Place = Place.Centre(300, 200, 0, 300),
                    Components =
                    {
                        new Particles("fx/petal", "fx/heart")
                        {
                            IsEmitting = false, Burst = 60, Life = (1.2f, 2.6f), Speed = (300, 1000), Size = (0.6f, 1.4f),
                            Pull = new(0, -260),
                        },
                    },
                },
                new SceneObject("name")
                {
                    Place = Place.Box(90, 1210, 900, 380),
                    Components =
                    {
                        new Label("", new() { Font = FontRole.Brush, Size = 300, Color = Palette.White, Edge = new(Palette.Crimson, 13) }),
                    },
                },
                Kit.Text("together", "これから、いっしょに。", MainText, Place.Box(90, 1620, 900, 90)),
            },
        };
        // Only what has to vanish on confirmation belongs in here. The girl and the sign with her
        // name are its siblings, so they stay while the cutin takes its place.
        var choice = new SceneObject("choice")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("profileText") { Place = Place.Box(50, 1172, 980, 70), Components = { profile } },
                new SceneObject("CharacterSelectors") { Place = Place.Fill(), Children = { blocks } },
                MainButton("choice_button_confirm", caption, _ => menu.OpenConfirmationPanel()),
                Round("choice_button_back", "ui/sign-back", "名前", 92, _ => panel().ReturnToName(), new BackKeyRegister()),
                Round("choice_button_voice", "ui/sign-sound", "声", 988, _ => menu.PlayVoice()),
            },
        };
        // The rules are offered in the room in which they will be needed.
        var room = new SceneObject("ruleFadeOutImage") { Place = Place.Fill(), ActiveSelf = false, Components = { new Picture("Game/Stage0009/stage") } };
        // Sets the local as well as the out parameter, and with it the lambdas above come to work.
        // The menu gets the very labels and pictures that stand on the page, so writing to them
        // changes what is seen.
        created = menu = new()
        {
            choice = choice, CharacterArea = area, ground = ground, earlierGround = earlier, grounds = grounds,
            CharacterSelectors = [.. blocks.Select(static block => block.Get<FirstCharacterSelectionBlock>()!)],
            nameText = name, charaText = sign, cvText = voice, profileText = profile, confirmText = caption, cutin = cutin, ruleFadeOutImage = room, film = film,
        };
        // The order is the layering. The ground lies over the earlier one, so that it can fade in
        // from transparent; the rest covers the girl from 1086 down; the room is last because it
        // has to come over everything on this page.
        return new("mainArea")
        {
            Place = Place.Fill(),
            Components = { menu },
            Children =
            {
                new SceneObject("earlier") { Place = Place.Fill(), Components = { earlier } },
                new SceneObject("ground") { Place = Place.Fill(), Components = { ground } },
                area,
                Curtain("はじめのひとり", "ほかの子にもまた会えます"),
                Kit.Piece("names", "ui/cartouche", Place.Box(896, 186, 130, 420),
                    Kit.Piece("seal", "ui/table-seal", Place.Box(27, 24, 76, 80), new SceneObject("charaText") { Place = Place.Fill(0, 0, 0, 6), Components = { sign } }),
                    new SceneObject("nameText") { Place = Place.Box(10, 112, 110, 290), Components = { name } }),
                new SceneObject("cvText") { Place = Place.Box(850, 612, 222, 44), Components = { voice } },
                Rest(1086),
                choice,
                cutin,
                room,
            },
        };
    }

    /// <summary>One of the twelve, on two arcs like cards in one's hand.</summary>
    static SceneObject Block(int number, Action<string> pressed)
    {
        // Always three digits, as the menu compares them: 1 becomes "001", and her variation is
        // then "10010011".
        string id = $"{number:D3}";
        // Each number needs an entry in the table; without one, reading the face address below
        // would throw.
        var girl = CharacterTable.Shared.FindVariation($"1{id}0011")!;
        // Reaches 2 beyond the tile on each side and lets taps through to the button below. It
        // starts switched off, in step with a block that isn't chosen yet; SetChosen switches it.
        var frame = new SceneObject("selectedFrame")
        {
            Place = Place.Fill(-2, -2, -2, -2),
            ActiveSelf = false,
            Components = { new Picture("ui/girl-rim-selected") { TakesTaps = false } },
        };
        // Distance from the middle of the row in columns, from -2.5 to 2.5. Numbers 1 and 7 both
        // get -2.5, because each row holds six.
        float place = (number - 1) % 6 - 2.5f;
        // Taking off 78 and 84, half the tile, turns a centre into a corner. The whole-number
        // division gives row 0 or 1, and the square of the distance bends the row into an arc.
        // Number 1 has its centre at 540 - 425 = 115 and 1334 + 32.5 = 1366.5, tilted by 4.25;
        // number 3 lies at 455 and only 1.3 below 1334. Columns are 170 apart, which leaves 14
        // between tiles.
        return new("selector_" + id)
        {
            Place = Place.Box(540 + place * 170 - 78, 1334 + (number - 1) / 6 * 204 + place * place * 5.2f - 84, 156, 168) with { Rotation = -place * 1.7f },
            Components =
            {
                new Picture("ui/girl-tile-" + id), new Button { Bound = _ => pressed(id) }, new FirstCharacterSelectionBlock { charID = id, selectedFrame = frame },
            },
            Children =
            {
                new SceneObject("face")
                {
                    // Leaves 148 of the tile's 156 in width, so the picture, 156 wide, sticks out
                    // by 4 on both sides and the mask cuts it there.
                    Place = Place.Fill(4, 4, 4, 4),
                    Components = { new Mask { Radius = 22 } },
                    Children = { Kit.Icon("picture", girl.FaceAddress, Place.Centre(156, 156, 0, 8)) },
                },
                Kit.Icon("rim", "ui/girl-rim", Place.Fill()),
                frame,
                Kit.Text("name", girl.Character.Name, Lettering.Caption with { Color = Palette.Washi }, Place.Bottom(42, 0, 8)),
            },
        };
    }

    /// <summary>
    /// Neither button is given a handler here. The fields are 200 high, so from 150 and 370 they
    /// end at 350 and 570, above the hint at 588. Both buttons are 380 wide with their centres 420
    /// apart, which leaves 40 between them.
    /// </summary>
    public static SceneObject Restore() => new("restore")
    {
        Place = Place.Fill(),
        Components = { new Animator(WindowMoves.Window) },
        Children =
        {
            Kit.Window("プレイデータの引き継ぎ", Place.Centre(900, 880),
                Field("restoreUsernameInput", "引き継ぎID", 150, 32), Field("restorePasswordInput", "パスワード", 370, 32),
                Kit.Text("hint", "前のコンピューターの「メニュー」→「アカウント」で見られます。", Lettering.Caption, Place.Top(44, 588, 50)),
                Kit.SecondaryButton("button_cancel", "やめる", Place.Anchored(0.5f, 0, 380, Kit.ButtonHeight, -210, 110)),
                Kit.PrimaryButton("restoreButton", "引き継ぐ", Place.Anchored(0.5f, 0, 380, Kit.ButtonHeight, 210, 110))),
        },
    };

    /// <summary>
    /// The name asked for goes to the object that carries the TextField; the frame around it gets
    /// "_place" added, so the two can be told apart by name.
    /// </summary>
    static SceneObject Field(string name, string caption, float top, int limit)
    {
        var typed = new Label("", new() { Size = 44, Align = TextAlign.Left, Tags = false });
        var input = new TextField { Label = typed };
        input.Edit.Limit = limit;
        return new(name + "_place")
        {
            Place = Place.Box(70, top, 760, 200),
            Children =
            {
                Kit.Text("caption", caption, Lettering.Caption with { Align = TextAlign.Left }, Place.Box(10, 10, 700, 44)),
                Kit.Icon("ground", "ui/field-written", Place.Box(0, 62, 760, 110)),
                new SceneObject(name)
                {
                    Place = Place.Box(30, 62, 700, 110),
                    Components = { input },
                    Children = { new SceneObject("text") { Place = Place.Fill(), Components = { typed } } },
                },
            },
        };
    }

    /// <summary>A line that opens a page.</summary>
    static SceneObject Link(string name, string text, float top, float width, Action<SceneObject> pressed)
    {
        // The width of the text is given by the caller and not measured, so it has to be changed
        // along with the text. The extra 60 make room for the arrow: at a width of 152 it runs
        // from 166 to 196 in a button of 212.
        var link = Kit.TextButton(name, text, Lettering.Name with { Color = Palette.Indigo, Align = TextAlign.Left }, Place.Box(196, top, width + 60, 64), pressed);
        // Lets taps through, so that the underline doesn't take them from the button.
        link.Children.Add(new SceneObject("line") { Place = Place.Box(0, 56, width, 3), Components = { new Fill(Palette.Indigo.WithAlpha(150)) { TakesTaps = false } } });
        link.Children.Add(Kit.Icon("sign", "ui/sign-right", Place.Box(width + 14, 18, 30, 30), color: Palette.Indigo));
        return link;
    }

    /// <summary>
    /// Without a second line the title is larger and sits lower, 52 at 24 instead of 46 at 14, to
    /// fill the space.
    /// </summary>
    static SceneObject Curtain(string title, string more) => Kit.Piece("curtain", "ui/result-header", Place.Top(150),
        Kit.Text("title", title, Lettering.Title with { Size = more.Length > 0 ? 46 : 52 }, Place.Box(360, more.Length > 0 ? 14 : 24, 360, 70)),
        Kit.Text("more", more, Lettering.Caption with { Size = 26, Color = Palette.PaleGold }, Place.Box(365, 80, 350, 40)));

    /// <summary>
    /// Reaches from the given height to the bottom of the page: 1086 leaves 834.
    /// </summary>
    static SceneObject Rest(float top) => new("rest") { Place = Place.Box(0, top, 1080, 1920 - top), Components = { new Picture("ui/answer-rest") } };

    /// <summary>
    /// Takes a finished label and not a text, so the caller can keep it and change the caption
    /// later, as the menu does. The handler may be null if the button is bound elsewhere.
    /// </summary>
    static SceneObject MainButton(string name, Label text, Action<SceneObject>? pressed) => new(name)
    {
        Place = Place.Box(180, 1706, 720, 165),
        Components = { new Picture("ui/button-main"), new Button { Bound = pressed }, new ButtonLook("ui/button-main") },
        Children = { new SceneObject("text") { Place = Place.Fill(40, 0, 40, 12), Components = { text } } },
    };

    /// <summary>
    /// x is the middle, not the left edge: 92 and 988 lie equally far from the two sides of the
    /// page and leave 8 on either side of the main button. Further components go on the button
    /// itself, not on the place around it.
    /// </summary>
    static SceneObject Round(string name, string icon, string caption, float x, Action<SceneObject> pressed, params IEnumerable<Component> more) => new(name + "_place")
    {
        Place = Place.Box(x - 80, 1710, 160, 190),
        Children =
        {
            Kit.RoundButton(name, icon, Place.Centre(104, 111, 0, 20) with { Scale = new(1.08f) }, pressed, more),
            Kit.Text("text", caption, White, Place.Box(0, 140, 160, 40)),
        },
    };
}
