namespace Zuvanta.Shell;

/// <summary>The home screen: the girl, the ways to everything that lives here, and the one to the table.</summary>
static class HomeTemplate
{
    static readonly TextStyle Caption = Lettering.Caption with { Color = Palette.White, Edge = Lettering.OnPicture };

    public static SceneObject Build()
    {
        var girl = new SceneObject("CharaArea") { Place = GirlPlace.At(0.82f, 540, 1650) };
        var main = new SceneObject("mainArea")
        {
            Place = Place.Fill(),
            Children =
            {
                new SceneObject("homeCharacter") { Place = Place.Fill(), Components = { PanelMoves.Appear(3) }, Children = { girl } },
                new SceneObject("homeParts")
                {
                    Place = Place.Fill(),
                    Children =
                    {
                        new SceneObject("slideIn_fromRight")
                        {
                            Place = Place.Fill(),
                            Components = { PanelMoves.FromRight(1) },
                            Children =
                            {
                                Way("home_button_story", "ui/icon-story", "物語", 0, "story", ActionButton.mainStoryActionButton, Kit.NewBadge("badge")),
                                Way("home_button_mission", "ui/icon-mission", "目標", 1, "mission", ActionButton.mainMissionActionButton, Kit.Badge("badge")),
                                Way("home_button_present", "ui/icon-present", "プレゼント", 2, "presentbox", ActionButton.mainPresentActionButton, Kit.Badge("badge")),
                            },
                        },
                        new SceneObject("slideIn_fromBelow")
                        {
                            Place = Place.Fill(),
                            Components = { PanelMoves.FromBelow(2) },
                            Children = { BattleButton() },
                        },
                    },
                },
            },
        };
        return new("HomePanel")
        {
            Place = Place.Fill(),
            Components = { new HomeCanvas { mainPanel = main, CharaArea = girl } },
            Children = { main },
        };
    }

    static SceneObject Way(string name, string icon, string caption, int row, string panel, ActionButton news, SceneObject badge)
    {
        var button = Kit.RoundButton("button", icon, Place.Centre(104, 111) with { Scale = new(1.19f) }, _ => Go(panel));
        button.Children.Add(badge);
        button.Add(new ActionBadge(news, badge));
        return new(name)
        {
            Place = Place.Box(990 - 90, 226 - 62 + row * 176, 180, 176),
            Children =
            {
                new SceneObject("place") { Place = Place.Box(28, 0, 124, 124), Children = { button } },
                Kit.Text("text", caption, Caption, Place.Box(0, 122, 180, 44)),
            },
        };
    }

    /// <summary>The largest thing to press: it leads to the table.</summary>
    static SceneObject BattleButton() => new("home_button_battle")
    {
        Place = Place.Box(180, 1542, 720, 165),
        Components = { new Picture("ui/button-main"), new Button { Bound = static _ => Go("battle") }, new ButtonLook("ui/button-main") },
        Children =
        {
            new SceneObject("icon") { Place = Place.Box(82, 10, 136, 136), Components = { new Picture("ui/icon-battle") { TakesTaps = false } } },
            Kit.Text("text", "対戦", Lettering.Sum with { Color = Palette.White, LetterSpacing = 0.24f }, Place.Fill(200, 0, 80, 12)),
        },
    };

    static void Go(string panel)
    {
        OutGameAPIDataManager.PlayMoveSE();
        SceneMenuButtonsController.instance?.ChangePanel(panel);
    }
}
