/*
 * Builds the object trees of the title in two steps. Build makes the scene itself: the caution,
 * the sound sources and the components that run them. View makes the picture, the buttons and the
 * download bar, and hands these parts to a TitleView, which shows and hides them. Since the two
 * trees are built apart, the buttons look up TitleScene and TitleMenu through Stage.Find when they
 * are pressed, and a press does nothing if that finds none.
 */
using SkiaSharp;

namespace Zuvanta.Startup;

/// <summary>The title: the game's name between the girls and the sea, cards in the wind, and one place to tap.</summary>
static class TitleTemplate
{
    /// <summary>
    /// Both the first text of the line and the one that TapuserID puts back.
    /// </summary>
    const string HiddenID = "アカウントID:ここをタップで表示";

    static readonly TextStyle Small = new() { Size = 26, Color = Palette.Washi },
        Caption = Lettering.Caption with { Color = Palette.White, Edge = Lettering.OnPicture };

    /// <summary>
    /// Alpha goes from 1 to 0.6 at 0.8 s and back to 1 at 1.6 s. The last key equals the first and
    /// lies at the clip's end, so the loop shows no jump.
    /// </summary>
    static readonly AnimationStates Breathing = Looped("breathe", 1.6f, Track.Alpha("", new(0, 1), new(0.8f, 0.6f, Ease.InOutSine), new(1.6f, 1, Ease.InOutSine)));

    /// <summary>The scene with what comes first. Only that is loaded before the first picture of a run.</summary>
    public static SceneObject Build()
    {
        // Built ahead of the scene, because TitleScene needs its SkippablePlay at once; the same
        // object then becomes a child.
        SceneObject caution = Prelude.Caution();
        // One instance for all: the scene runs it as a component, TitleScene reads its status, and
        // TitleMenu holds it too.
        var login = new LoginManager();
        var (sounds, audio) = Audio();
        return new("title")
        {
            Place = Place.Fill(),
            // The title comes first: it makes the services that outlive it.
            Components =
            {
                new Canvas(),
                new Fill(Palette.Night),
                new TitleScene { Caution = caution.Get<SkippablePlay>()!, LoginManager = login },
                login,
                new TitleMenu { Login = login },
                audio,
            },
            Children = { caution, sounds, DebugTemplates.Switch() },
        };
    }

    /// <summary>The title itself.</summary>
    public static SceneObject View()
    {
        // These four stay in locals because TitleView switches them by account. The menu and the
        // contact button share the centre 104, which works since ShowButtons turns on only one of
        // the two.
        SceneObject id = Kit.TextButton("ACCOUNT_ID", HiddenID, Small, Place.Box(360, 1790, 504, 64), static id => TapuserID(id.Get<Label>()!)),
            menuButton = Round("main_button_Menu", "ui/icon-menu", "メニュー", 104, static _ => Stage.Find<TitleMenu>()?.Open()),
            official = Round("main_button_Official", "ui/icon-crane", "公式ページ", 260, static _ => TitleMenu.OpenOfficialPage()),
            contact = Round("main_button_Contact", "ui/icon-letter", "お問い合わせ", 104, static _ => TitleMenu.onInformation());
        // The tap area fills the screen and therefore comes first: later children lie over it and
        // get their own taps. The whole group is off until ShowButtons, and Leave turns it off
        // again.
        var buttons = new SceneObject("buttons")
        {
            Place = Place.Fill(),
            ActiveSelf = false,
            Children =
            {
                new SceneObject("Title_tap")
                {
                    Place = Place.Fill(),
                    Components =
                    {
                        new Fill(SKColors.Transparent),
                        new Button { Bound = static sender => Stage.Find<TitleScene>()?.onTitleScreenTap(sender) },
                    },
                },
                TapLine(),
                menuButton,
                official,
                contact,
                Round("practise", "ui/icon-battle", "ひとりで練習", 976, static sender => Stage.Find<TitleScene>()?.OnPractise(sender)),
                id,
                Kit.Text("APP_VER", $"Ver.{VersionText}  SV:{OutGameAPIDataManager.VERSION_CODE}", Small with { Color = new(0x8F, 0xA9, 0xCC) }, Place.Box(360, 1850, 504, 44)),
            },
        };
        // Appear only fades this to nothing and leaves it active over the scenery, so it must not
        // take taps.
        var fade = new SceneObject("TitleFade") { Place = Place.Fill(), Components = { new Fill(Palette.Night) { TakesTaps = false } } };
        // The order counts: the dark covers the scenery but not the buttons after it. Being
        // inactive until Appear, the picture can be placed while the caution is still read.
        var picture = new SceneObject("TitleObject") { Place = Place.Fill(), ActiveSelf = false, Children = { Scenery(), fade, buttons } };
        var bar = DownloadBar(out var download);
        var view = new TitleView
        {
            Download = download, TitleObject = picture, TitleFade = fade, Buttons = buttons,
            ForPlayers = [menuButton, official, id], ForNewcomers = [contact],
        };
        // The bar is a sibling of the picture, not its child, because the prologue and its
        // download run before Appear, while the picture is still off.
        return new("view") { Place = Place.Fill(), Components = { view }, Children = { picture, bar } };
    }

    static string VersionText => typeof(TitleTemplate).Assembly.GetName().Version?.ToString(3) ?? "1.0.0";

    /// <summary>The id is shown on request, and hidden again.</summary>
    static void TapuserID(Label line)
    {
        CommonSE.PlaySE(SEType.s_select01);
        string account = SettingsSaveDataManager.LoadLocalSaveData().fbname;
        // The text itself is the only record of what is shown. With the account "A12", a line
        // ending in "A12" goes back to the hidden text, and any other gets the id. An empty
        // account ends every text, so the line then stays hidden.
        line.Text = line.Text.EndsWith(account, StringComparison.Ordinal) ? HiddenID : "アカウントID:" + account;
    }

    /// <summary>
    /// Listed from back to front: the sea comes after the girls and lies over them, and the logo
    /// over everything.
    /// </summary>
    static SceneObject Scenery() => new("scenery")
    {
        Place = Place.Fill(),
        Children =
        {
            Layer("Title/sky", Place.Fill()),
            Layer("Title/branches", Place.Top(620)),
            Card("62000030", 100, 500, 236, -20, 0),
            Card("62000120", 982, 496, 236, 19, 1),
            Card("62000010", 196, 246, 190, -12, 2),
            Card("62000080", 846, 250, 190, 13, 3),
            new SceneObject("petals")
            {
                Place = Place.Top(40, -60),
                Components =
                {
                    new Particles("fx/petal")
                    {
                        IsScenery = true, Rate = 1.4f, Life = (10, 14), Speed = (110, 170), Direction = (245, 280),
                        Size = (0.5f, 1), Spin = (-40, 40), Sway = 50,
                    },
                },
            },
            Girl("tiger-bamboo", "Smile1/Neutral", 0.72f, 540, 1230, 0),
            Girl("rat-snow", "Smile1/Neutral", 0.55f, 206, 1500, 3),
            Girl("rabbit-blossom", "Smile3/Neutral", 0.56f, 876, 1500, -3),
            Layer("Title/sea", Place.Bottom(620)),
            Layer("Title/logo", Place.Box(20, 1086, 1040, 440)),
        },
    };

    /// <summary>
    /// TitleView.ShowButtons finds the label by the path "Text_Tap/text" and sets its colour there,
    /// so both names must stay as they are.
    /// </summary>
    static SceneObject TapLine() => new("Text_Tap")
    {
        Place = Place.Box(90, 1560, 900, 120),
        Components = { new Animator(Breathing) },
        Children =
        {
            Kit.Text("text", "タップしてはじめる",
                new() { Font = FontRole.SerifBold, Size = 58, Color = Palette.White, Edge = new(new(0x10, 0x19, 0x2E), 7), LetterSpacing = 0.06f },
                Place.Fill()),
        },
    };

    /// <summary>
    /// x and y are the card's centre. Each order lengthens the swing by half a second, from 3.2 s
    /// for 0 to 4.7 s for 3, so the cards drift out of step. The keys at half and full length have
    /// to follow the same sum, or the loop would jump.
    /// </summary>
    static SceneObject Card(string card, float x, float y, float height, float turn, int order)
    {
        // Keeps the card's proportions of 33 to 54: a height of 236 gives a width of about 144.
        float width = height * 33 / 54;
        return new("card" + order)
        {
            Place = Place.Box(x - width / 2, y - height / 2, width, height) with { Rotation = -turn },
            Components =
            {
                new Picture(card) { TakesTaps = false },
                new Animator(Looped("bob", 3.2f + order * 0.5f, Track.Y("", new(0, 0), new(1.6f + order * 0.25f, 8, Ease.InOutSine), new(3.2f + order * 0.5f, 0, Ease.InOutSine)))),
            },
        };
    }

    static SceneObject Girl(string figure, string animation, float scale, float x, float feet, float turn) => new(figure)
    {
        Place = GirlPlace.At(scale, x, feet) with { Rotation = turn },
        Components = { new FigureView(figure) { InitialAnimation = animation } },
    };

    static SceneObject Layer(string picture, Place place) => Kit.Icon(picture, picture, place);

    /// <summary>
    /// x is the centre, so 104 puts the left edge at 14. The returned object holds button and
    /// caption together, so switching it off hides both.
    /// </summary>
    static SceneObject Round(string name, string icon, string caption, float x, Action<SceneObject> pressed) => new(name + "_place")
    {
        Place = Place.Box(x - 90, 1720, 180, 180),
        Children =
        {
            Kit.RoundButton(name, icon, Place.Centre(104, 111, 0, 22) with { Scale = new(1.08f) }, pressed),
            Kit.Text("text", caption, Caption, Place.Box(-20, 130, 220, 44)),
        },
    };

    /// <summary>
    /// The helper sits on the outer object, which stays active while the bar inside is off.
    /// PlayPrologue moves that outer object over the story.
    /// </summary>
    static SceneObject DownloadBar(out DownloadHelper download)
    {
        // The two look alike but aren't interchangeable: the first fills the upper, thicker meter
        // and becomes meterAll, the second the thin one below.
        Picture whole = new("ui/meter-fill"), part = new("ui/meter-fill");
        var value = new Label("", Caption with { Size = 34 });
        var bar = new SceneObject("DownloadBar_second")
        {
            Place = Place.Box(140, 1650, 800, 150),
            ActiveSelf = false,
            Children =
            {
                Kit.Piece("main_expBar", "ui/meter", Place.Box(40, 50, 720, 36), new SceneObject("fill") { Place = Place.Fill(), Components = { whole } }),
                Kit.Piece("main_expBar2", "ui/meter", Place.Box(40, 100, 720, 20), new SceneObject("fill") { Place = Place.Fill(), Components = { part } }),
                new SceneObject("valueTMP") { Place = Place.Box(40, 0, 720, 46), Components = { value } },
            },
        };
        download = new() { meterAll = whole, meter = part, valueTMP = value, DownloadBar = bar };
        return new("Downloader") { Place = Place.Fill(), Components = { download }, Children = { bar } };
    }

    /// <summary>
    /// The manager only refers to the sources, so the caller has to put their objects into the
    /// scene as well.
    /// </summary>
    static (SceneObject[] Sources, TitleAudioManager Audio) Audio()
    {
        SoundSource effects = new() { Group = Mixer.FindGroup("SE") }, voices = new() { Group = Mixer.FindGroup("VOICE") };
        return ([new("SE") { Components = { effects } }, new("VOICE") { Components = { voices } }], new() { SESource = effects, VOICESource = voices });
    }

    static AnimationStates Looped(string state, float length, params Track[] tracks)
    {
        var clip = new Clip(length) { Loops = true };
        foreach (var track in tracks) clip.Add(track);
        return new() { [state] = clip };
    }
}
