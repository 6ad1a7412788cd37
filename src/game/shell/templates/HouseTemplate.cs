/*
 * Builds the scene that holds everything outside of a match and gives SceneMenuButtonsController
 * its parts. The shelf, the two bars, the background and the holder of small panels are made
 * first, because each is both placed in the tree and handed to the controller. From then on the
 * controller works on these same objects.
 */
namespace Zuvanta.Shell;

/// <summary>The scene outside of matches: the ground, the screens over it, and over these the header bar, the bottom bar and small panels.</summary>
static class HouseTemplate
{
    public static SceneObject Build()
    {
        // One shelf for both: the controller knows it as Panels, and as a component it sits on
        // MenuPanelParent, between the background and the bars.
        var shelf = new PanelShelf();
        var background = new SceneObject("BackgroundComponents")
        {
            Place = Place.Fill(),
            // Seen until the ground of the season is there, and if there is none.
            Children = { new SceneObject("default") { Place = Place.Fill(), Components = { new Picture("ui/home-moon-night") } } },
        };
        var holder = new SceneObject("MiniPanelHolder") { Place = Place.Fill() };
        // The battle shortcut already hangs inside the bar; it comes out separately only so that
        // the controller can reach it. The bar's buttons are collected from the finished tree, so
        // a new place in BottomBar needs no change here.
        SceneObject header = HeaderBar.Build(), bar = BottomBar.Build(out var returnToBattle);
        // Lies above the bars and the small panels, so it has to start inactive or it would hide
        // them. Only the help window comes after it.
        var bonuses = new SceneObject("MainCover") { Place = Place.Fill(), ActiveSelf = false, Components = { new Fill(Palette.Night) } };
        return new("75_outGame_main")
        {
            Place = Place.Fill(),
            Components =
            {
                new SceneMenuButtonsController
                {
                    Panels = shelf,
                    Bars = [header, bar],
                    returnBattleButtons = [returnToBattle],
                    BarButtons = [.. bar.GetAllInChildren<SceneMenuButton>()],
                    BackgroundComponents = background,
                    MiniPanelHolder = holder,
                },
                new LoginBonusChecker { MainCover = bonuses },
            },
            Children =
            {
                new SceneObject("Canvas")
                {
                    Place = Place.Fill(),
                    Components = { new Canvas() },
                    Children =
                    {
                        background,
                        new SceneObject("MenuPanelParent") { Place = Place.Fill(), Components = { shelf } },
                        header,
                        bar,
                        holder,
                        new SceneObject("SharedComponents") { Place = Place.Fill(), Components = { new SetSafeArea() } },
                        bonuses,
                        HelpWindow.Build(),
                    },
                },
            },
        };
    }
}
