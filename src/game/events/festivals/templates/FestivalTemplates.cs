namespace Zuvanta.Events;

/// <summary>The screens of the festivals.</summary>
static class FestivalTemplates
{
    public static void Register()
    {
        Template.Register("Panels/event", static () =>
        {
            var main = new SceneObject("mainArea") { Place = Place.Fill() };
            return new("EventPanel") { Place = Place.Fill(), Components = { new BattleEventController { mainArea = main } }, Children = { main } };
        });
        AddLayout("0016", static () => FestivalPage.Build("0016", "red", "ui/word-festival"));
        AddLayout("0007", RaidPage.Build);
        AddLayout("0019", static () => FestivalPage.Build("0019", "plum", "ui/word-evening"));
        Template.Register("Home/homeBG/screenBg_festival", Ground);
        Template.Register("Event/Prefab/Event_Window_Bonus", FestivalWindows.Bonus);
        Template.Register("Event/Prefab/Event_Small_Window_Paid", FestivalWindows.Paid);
        Template.Register("Event/Prefab/Event_Small_Window_Paid_Lacking", FestivalWindows.Lacking);
    }

    static void AddLayout(string number, Func<SceneObject> build) => Template.Register($"Assets/design/Assets/Event/{number}/Prefab/EventParts_{number}.prefab", build);

    /// <summary>Where the festival takes place that is on now.</summary>
    static SceneObject Ground() => new("screenBg")
    {
        Place = Place.Fill(),
        Components =
        {
            new Picture(EventBattleButtonObj.GetCurrentEvent()?.event_id switch
            {
                "7" => "Event/storm",
                "19" => "GameStory/ground_60050011",
                _ => "GameStory/ground_60050008",
            }),
        },
    };
}
