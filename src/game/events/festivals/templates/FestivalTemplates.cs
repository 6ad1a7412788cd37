/*
 * Ties the addresses of the festival screens to the methods that build them, so Register has to
 * run before one of these addresses is asked for. The page and the ground are chosen by the mode
 * of the festival at the moment of building, so the same address can give another screen later.
 * The windows come from FestivalWindows.
 */
namespace Zuvanta.Events;

/// <summary>The screens of the festivals.</summary>
static class FestivalTemplates
{
    public static void Register()
    {
        Template.Register("Panels/event", static () =>
        {
            // One object is both a child of the panel and the controller's mainArea, so what the
            // controller puts into it is seen in the panel.
            var main = new SceneObject("mainArea") { Place = Place.Fill() };
            return new("EventPanel") { Place = Place.Fill(), Components = { new BattleEventController { mainArea = main } }, Children = { main } };
        });
        Template.Register("Assets/design/Assets/Event/{number}/Prefab/EventParts_{number}.prefab", static values => Layout(values["number"]));
        Template.Register("Home/homeBG/screenBg_festival", Ground);
        Template.Register("Event/Prefab/Event_Window_Bonus", FestivalWindows.Bonus);
        Template.Register("Event/Prefab/Event_Small_Window_Paid", FestivalWindows.Paid);
        Template.Register("Event/Prefab/Event_Small_Window_Paid_Lacking", FestivalWindows.Lacking);
    }

    /// <summary>Of the festival that is shown, or will be in a moment.</summary>
    static int? Mode => (BattleEventController.item ?? EventBattleButtonObj.GetCurrentEvent())?.event_mode;

    /// <summary>
    /// The number from the address is passed on but doesn't choose the page. Without a festival
    /// Mode is null and the red page is built.
    /// </summary>
    static SceneObject Layout(string number) => Mode switch
    {
        2 => RaidPage.Build(number),
        3 => FestivalPage.Build(number, "plum"),
        _ => FestivalPage.Build(number, "red"),
    };

    /// <summary>Where the festival takes place.</summary>
    static SceneObject Ground() => new("screenBg")
    {
        Place = Place.Fill(),
        Components = { new Picture(Mode switch { 2 => "Event/storm", 3 => "GameStory/ground_60050011", _ => "GameStory/ground_60050008" }), PanelMoves.Appear() },
    };
}
