/*
 * Opens the "battle" place on the day of a chosen festival and brings its event panel to the
 * front. At sets the local server's clock and then calls House.At; Arrive waits for the canvas,
 * marks the opening story as read, switches panels, waits for the event controller and at last
 * runs the scene's own routine, if it has one. A scene without a routine simply stays on the
 * panel.
 */
using Zuvanta.Scenes.ShellScenes;
using Zuvanta.Tests;
using Mode = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem.EventModeData;

namespace Zuvanta.Scenes.EventScenes;

public static class FestivalScenes
{
    [TestScene("festival", "a festival at which medals are won")]
    public static SceneObject Cards() => At("16");

    [TestScene("festival-calming", "a great one weeps over the roofs")]
    public static SceneObject Calming() => At("7");

    [TestScene("festival-evening", "the festival at which koi-koi counts")]
    public static SceneObject Evening() => At("19");

    [TestScene("festival-tour", "opens what belongs to a festival; with --shots it saves a picture of each")]
    public static SceneObject Visit() => At("7", Tour.Start("calming", ("levelButton_3", 0.6f), ("Event_Button_Bonus", 0.8f), ("main_button_close", 0.6f), ("Event_Button_Story", 3), ("Storymenu_button_Select", 1)));

    [TestScene("festival-price", "a festival whose matches cost something, as none does now")]
    public static SceneObject Priced()
    {
        // The tour is prepared here, but its routine is asked for only by visit() below, after the
        // terms have changed, so the press on the start button meets the price of 300 coins.
        var visit = Tour.Start("priced", ("Event_Button_Start", 1));
        return At("16", () =>
        {
            // Arrive calls this after the event controller has reached its main mode. The terms
            // are changed in place, in the object that the controller's item holds.
            var terms = BattleEventController.item!.event_mode_1_data!;
            (terms.remain_battle_count, terms.cost_type, terms.cost_value) = (0, Price.Coins, 300);
            return visit();
        });
    }

    static SceneObject At(string festival, Func<IEnumerator<Wait>>? arrived = null)
    {
        // The clock is static and must be set before the place opens, or the place could start on
        // another day.
        LocalServer.Clock = DayClock.AtFestival(festival);
        return House.At("battle", () => Arrive(arrived));
    }

    static IEnumerator<Wait> Arrive(Func<IEnumerator<Wait>>? arrived)
    {
        yield return Wait.Until(static () => Stage.Find<BattleCanvas>() is { m_mode: ControllerBase.MODE_MAIN });
        // The story with which it begins has been read.
        var festival = EventBattleButtonObj.GetCurrentEvent()!;
        // The story comes from the mode 1 data, or from the mode 2 data where the first is null. A
        // festival needs one of the two, or this line fails.
        SettingsSaveDataManager.LoadLocalSaveData().eventTopData.story.done_story_id = (festival.event_mode_1_data ?? (festival.event_mode_2_data as Mode)!).jump_story;
        // The panel is asked for again at each check until lastPanel confirms it, so a request
        // that doesn't take effect is repeated.
        yield return Wait.Until(static () =>
        {
            SceneMenuButtonsController.instance!.ChangePanel("event");
            return SceneMenuButtonsController.instance.lastPanel == "event";
        });
        yield return Wait.Until(static () => Stage.Find<BattleEventController>() is { m_mode: ControllerBase.MODE_MAIN });
        if (arrived != null) yield return Wait.For(arrived());
    }
}
