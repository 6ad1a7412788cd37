/*
 * Builds the home screen and wires it to HomeCanvas. Build makes the parts first, with Way for the
 * round buttons on the right and BattleButton for the large one, and only then the HomeCanvas that
 * holds references to them. Taps go one of two ways: to a method of HomeCanvas, for the girl, the
 * balloon and the free view, or to SceneMenuButtonsController, which changes the panel. The order
 * of the children in mainArea decides what lies over what and so which of them gets a tap.
 */
namespace Zuvanta.Shell;

/// <summary>The home screen: the girl, the ways to everything that lives here, and the one to the table.</summary>
static class HomeTemplate
{
    static readonly TextStyle Caption = Lettering.Caption with { Color = Palette.White, Edge = Lettering.OnPicture };

    /// <summary>The balloon comes with a little jump from where she stands.</summary>
    static readonly AnimationStates Popping = new()
    {
        ["view"] = new Clip(0.18f) { Track.Scale("", new(0, 0.8f), new(0.18f, 1, Ease.OutBack)) },
    };

    public static SceneObject Build()
    {
        // The parts need HomeCanvas for their taps, and HomeCanvas needs the parts. The lambdas
        // capture this variable and read it only when a tap comes, by which time it has been
        // assigned below. Calling one of them while the tree is being built would meet null.
        HomeCanvas home = null!;
        var girl = new SceneObject("CharaArea") { Place = GirlPlace.At(0.82f, 540, 1650) };
        var line = new Label("", Lettering.Message with { Size = 42, LineStep = 1.48f });
        var balloon = Kit.Piece("voiceDialoguePanel", "ui/balloon", Place.Box(165, 1318, 750, 226),
            new SceneObject("text") { Place = Place.Fill(28, 52, 28, 12), Components = { line } });
        // Hidden until there is something to say. The balloon lies above the girl's touch area, so
        // a tap on it closes it and doesn't count as touching her.
        balloon.ActiveSelf = false;
        balloon.Add(new Animator(Popping));
        balloon.Add(new Button { Bound = _ => home.CloseDialogueText() });
        // What belongs to the normal home screen is gathered under one object, so that HomeCanvas
        // can treat banner, side buttons and battle button as one. The girl and the effects stay
        // outside it.
        var parts = new SceneObject("homeParts")
        {
            Place = Place.Fill(),
            Children =
            {
                BannerTemplate.Build(),
                new SceneObject("slideIn_fromRight")
                {
                    Place = Place.Fill(),
                    Components = { PanelMoves.FromRight(1) },
                    Children =
                    {
                        Way("home_button_story", "ui/icon-story", "物語", 0, ActionButton.mainStoryActionButton,
                            Kit.Piece("badge", "ui/badge-new", Place.Anchored(1, 1, 46, 46, -12, -10)), static _ => Go("story")),
                        Way("home_button_mission", "ui/icon-mission", "目標", 1, ActionButton.mainMissionActionButton, Kit.Badge("badge"), static _ => Go("mission")),
                        Way("home_button_present", "ui/icon-present", "お届けもの", 2, ActionButton.mainPresentActionButton, Kit.Badge("badge"), static _ => Go("presentbox")),
                        Way("home_button_news", "ui/icon-news", "お知らせ", 3, null, null, static _ => Go("news")),
                        Way("home_button_view", "ui/icon-zoom", "ながめる", 4, null, null, _ => home.ShowCharacterView()),
                    },
                },
                new SceneObject("slideIn_fromBelow") { Place = Place.Fill(), Components = { PanelMoves.FromBelow(2) }, Children = { BattleButton(_ => home.PlayBattleSound()) } },
            },
        };
        var closeView = new Button { Bound = _ => home.HideCharacterView() };
        // The last child of mainArea, and as large as the screen: while it is active, a tap
        // anywhere ends the view and reaches nothing beneath. It has to start inactive, or it
        // would block every button of the home screen.
        var viewArea = new SceneObject("closeCharViewButton") { Place = Place.Fill(), ActiveSelf = false, Components = { new Fill(SkiaSharp.SKColors.Transparent), closeView } };
        // From back to front: the girl, the effects, the buttons, the balloon and the area that
        // closes the view. The effects thus pass before the girl but behind what can be pressed.
        // Her touch area ends at 190 + 700 = 890, just where the side buttons begin, and at 330 +
        // 1200 = 1530, above the battle button at 1542.
        var main = new SceneObject("mainArea")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("homeCharacter")
                {
                    Place = Place.Fill(),
                    Components = { PanelMoves.Appear(2) },
                    Children =
                    {
                        GirlPlace.Shadow(Place.Box(501, 1597, 100, 100), 0.82f),
                        girl,
                        new SceneObject("touch")
                        {
                            Place = Place.Box(190, 330, 700, 1200),
                            Components =
                            {
                                new Fill(SkiaSharp.SKColors.Transparent),
                                new Button { Bound = sender => home.OnCharacterTouched(sender) },
                            },
                        },
                    },
                },
                new SceneObject("effectArea") { Place = Place.Fill() },
                parts,
                balloon,
                viewArea,
            },
        };
        // Comes after everything it refers to, and fills the variable that the lambdas above have
        // captured.
        home = new()
        {
            mainPanel = main, CharaArea = girl, homeParts = parts, closeCharViewButton = closeView, voiceDialoguePanel = balloon, voiceDialogueText = line,
        };
        return new("HomePanel") { Place = Place.Fill(), Components = { home }, Children = { main } };
    }

    /// <summary>
    /// Rows are 176 apart, so row 0 stands at 164 and row 4 at 868. The argument news does two
    /// things: it names the action for the badge, and its absence makes the button smaller and
    /// lifts the caption from 122 to 108. A badge needs news as well, since news!.Value throws on
    /// null; news without a badge only makes the button large.
    /// </summary>
    static SceneObject Way(string name, string icon, string caption, int row, ActionButton? news, SceneObject? badge, Action<SceneObject> pressed)
    {
        // The last ones are for those who look for them.
        float scale = news == null ? 0.9f : 1.19f;
        // At 1.19 the width of 104 becomes about 124 and fills the "place" box; at 0.9 it is about
        // 94.
        var button = Kit.RoundButton(name + "_round", icon, Place.Centre(104, 111) with { Scale = new(scale) }, pressed);
        if (badge != null)
        {
            button.Children.Add(badge);
            button.Add(new ActionBadge(news!.Value, badge));
        }
        return new(name)
        {
            Place = Place.Box(890, 164 + row * 176, 180, 176),
            Children =
            {
                new SceneObject("place") { Place = Place.Box(28, 0, 124, 124), Children = { button } },
                Kit.Text("text", caption, Caption, Place.Box(0, news == null ? 108 : 122, 180, 44)),
            },
        };
    }

    /// <summary>The largest thing to press: it leads to the table.</summary>
    static SceneObject BattleButton(Action<SceneObject> pressed) => new("home_button_battle")
    {
        Place = Place.Box(180, 1542, 720, 165),
        Components =
        {
            new Picture("ui/button-main"),
            new ButtonLook("ui/button-main"),
            new Button
            {
                Bound = sender =>
                {
                    // The sound comes first and doesn't depend on the controller, so it is asked
                    // for even if there is none to change the panel. This way doesn't pass through
                    // Go and isn't held to its check of lastPanel.
                    pressed(sender);
                    SceneMenuButtonsController.instance?.ChangePanel("battle");
                },
            },
        },
        Children =
        {
            Kit.Icon("icon", "ui/icon-battle", Place.Box(82, 10, 136, 136)),
            Kit.Text("text", "対戦", Lettering.Sum with { Color = Palette.White, LetterSpacing = 0.24f }, Place.Fill(200, 0, 80, 12)),
        },
    };

    /// <summary>The first choice counts: the buttons can still be pressed while the next screen is on its way.</summary>
    static void Go(string panel)
    {
        // Both a missing controller and any other last panel, null included, end the tap here,
        // before the sound.
        if (SceneMenuButtonsController.instance is not { lastPanel: "home" or "news" } navigator) return;
        OutGameAPIDataManager.PlayMoveSE();
        navigator.ChangePanel(panel);
    }
}
