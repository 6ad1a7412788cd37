using System.Globalization;
using EventItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem;

namespace Zuvanta.Events;

// What the screen shows of each kind of festival.
public sealed partial class BattleEventController
{
    /// <summary>An outfit that nobody wears.</summary>
    const string Nobody = "????????";

    /// <summary>Shares of the rain at which the sky changes.</summary>
    const float HalfCalm = 0.5f, NearlyCalm = 0.2f;

    SceneObject? charaArea, Side_Panel, Event_Panel, pointBar, charaSkill;
    Label? battlesLeftTMP, medalAreaValueTMP;
    LevelArea? levelArea;

    /// <summary>How the girl behaves who receives the guests.</summary>
    string pose = "";

    /// <summary>The number of the layout; festivals of one kind share it.</summary>
    static string event_id_xxxx
    {
        get
        {
            int.TryParse(item!.event_id, CultureInfo.InvariantCulture, out int number);
            return (number switch { >= 16 and <= 18 => 16, 19 or 20 => 19, _ => number }).ToString("D4");
        }
    }

    /// <summary>Fetches the layout; without one there is no festival.</summary>
    Steps LoadLayout()
    {
        mainArea.DestroyChildren();
        SceneObject? layout = null;
        string number = event_id_xxxx;
        yield return Wait.For(loadAssetAsync<Template>($"Assets/design/Assets/Event/{number}/Prefab/EventParts_{number}.prefab", template => layout = template?.Place(mainArea)));
        if (layout == null)
        {
            item = null;
            yield break;
        }
        charaArea = layout.Find("charaArea");
        Side_Panel = layout.Find("Side_Panel/Event_Panel_Side_" + number);
        Event_Panel = layout.Find("Event_Panel_" + number);
        pointBar = Event_Panel!.Find("pointBar");
    }

    Steps CreateLayout() => item!.event_mode switch
    {
        1 => createAsync1(item, item.event_mode_1_data ?? new() { disp_main_character = Nobody }),
        2 => createAsync2(item, item.event_mode_2_data ?? new() { disp_main_character = Nobody }),
        _ => createAsync3(item, item.event_mode_1_data ?? new() { disp_main_character = Nobody }),
    };

    /// <summary>A festival at which medals are won.</summary>
    Steps createAsync1(EventItem festival, EventItem.EventMode1Data data)
    {
        FillMainPanel(festival, data);
        FillMedals(data, data.event_coin);
        updateView1(data);
        return ShowGirl(data.disp_main_character, "Idle/Smile1");
    }

    /// <summary>The great one who weeps.</summary>
    Steps createAsync2(EventItem festival, EventItem.EventMode2Data data)
    {
        FillLevels(data);
        FillMainPanel(festival, data);
        float share = data.max_hp > 0 ? (float)data.remain_hp / data.max_hp : 0;
        pointBar!.Get<RainPipe>()!.Show(data.remain_hp, data.max_hp);
        Write(Side_Panel!, "mainArea/max/value", data.max_damage);
        Write(Side_Panel!, "mainArea/cleared_player/value", data.total_subjugation, "回");
        Write(Side_Panel!, "mainArea/cleared_all/value", data.all_total_subjugation, "回");
        updateView2(data);
        foreach (var rain in mainArea.GetAllInChildren<Particles>()) rain.Rate *= share;
        yield return Wait.For(ShowOwnGirl());
        yield return Wait.For(ShowGirl(data.disp_main_character, share > HalfCalm ? "Idle/Sad" : share > NearlyCalm ? "Idle/Normal" : "Idle/Smile1"));
    }

    /// <summary>The same as the first, where koi-koi counts.</summary>
    Steps createAsync3(EventItem festival, EventItem.EventMode1Data data)
    {
        FillMainPanel(festival, data);
        FillMedals(data, data.event_ticket_num);
        updateView3(data);
        return ShowGirl(data.disp_main_character, "Idle/Smile1");
    }
}
