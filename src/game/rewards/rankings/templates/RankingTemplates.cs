/*
 * Ties template paths to the methods that build the ranking screens, and builds two of them
 * itself: the window for choosing a ranking and the panel that lists rewards. Register hands over
 * the methods without calling them, so no scene object is made at that point, and it has to run
 * before a path is asked for. The pages for players, girls and profiles come from RankingPages.
 */
namespace Zuvanta.Rewards;

/// <summary>The rankings, who stands in them, and what the dans of the competition bring.</summary>
static class RankingTemplates
{
    public static void Register()
    {
        Template.Register("Panels/ranking", RankingPages.Players);
        Template.Register("Panels/ranking-sorrin", RankingPages.Girls);
        Template.Register("Panels/" + RankingProfileController.Key, RankingPages.Profile);
        Template.Register("Ranking/Prefab/Window/ranking_window_select_flexible", SelectWindow);
        Template.Register("Common/Prefab/Panel/Common_Panel_RewardList", RewardPanel);
    }

    /// <summary>A ranking to choose.</summary>
    public static SceneObject Choice(string text) => Kit.Entry("ranking_button_select_blank", "ui/icon-ranking", text, Place.Centre(820, 140));

    /// <summary>
    /// The "rankings" column is built empty, and its spacing and alignment arrange whatever entries
    /// are put into it later.
    /// </summary>
    static SceneObject SelectWindow() => new("ranking_window_select_flexible")
    {
        Place = Place.Fill(),
        Components = { new Animator(WindowMoves.Window) },
        Children =
        {
            Kit.Window("番付", Place.Centre(960, 760),
                new SceneObject("rankings") { Place = Place.Fill(0, 160, 0, 60), Components = { new Column { Spacing = 24, Alignment = new(0.5f, 0.5f) } } },
                Kit.RoundButton("main_button_help", "ui/sign-question", Place.Anchored(0, 1, 104, 111, 30, -30)),
                Kit.CloseButton("main_button_none")),
        },
    };

    static SceneObject RewardPanel()
    {
        // The list begins with no rows and no height. The fitter leaves the width alone, so the
        // height follows the rows and the scroll area around it has something to scroll.
        var rows = new SceneObject("Content")
        {
            Place = Place.Top(0),
            Components = { new Column { Padding = new(0, 12, 0, 12), Alignment = new(0.5f, 1) }, new SizeFitter { Width = false } },
        };
        // The title is empty here too, so whoever opens the panel has to fill both it and
        // "Content", finding them by these names.
        return new("Common_Panel_RewardList")
        {
            Place = Place.Fill(),
            Children =
            {
                Kit.Piece("main_panel", "ui/window-title", Place.Box(40, 250, 1000, 1450),
                    Kit.Text("main_panel_titleTMP", "", Lettering.Title, Place.Top(Kit.TitleBand, 6, 56)),
                    new SceneObject("mainArea")
                    {
                        Place = Place.Fill(),
                        Children =
                        {
                            Kit.Scroll("scrollArea", Place.Fill(34, 146, 34, 180), rows),
                            new SceneObject("buttonArea") { Place = Place.Bottom(200), Children = { Kit.SecondaryButton("main_button_return", "閉じる", Kit.ButtonAt(0, 0)) } },
                        },
                    }),
            },
        };
    }
}
