using EventItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem;

namespace Zuvanta.Events;

/// <summary>Lists what multiplies the reward of a festival's matches.</summary>
public sealed class EventWindowBonus() : SmallWindow("Event/Prefab/Event_Window_Bonus")
{
    const float Pale = 0.45f;

    EventItem item = null!;

    protected override SEType CloseSound => SEType.s_cancel;

    public static EventWindowBonus start(EventItem item)
    {
        var window = start<EventWindowBonus>();
        window.item = item;
        return window;
    }

    protected override Button Build(SceneObject window)
    {
        if (item.IsRaid) window.Find<Label>("text_title")!.Text = "浄化ボーナス一覧";
        var table = BonusTable.Of(item, Client.userDataFromServer!.user_data.profile.main_character, BattleEventController.LevelArea.index);
        var rows = window.Find("rows")!;
        foreach (var line in table.Lines)
        {
            var row = Stage.Place(FestivalWindows.BonusRow(line), rows);
            row.Require<Group>().Alpha = line.IsOn ? 1 : Pale;
        }
        var sum = window.Find("TableSum_group")!;
        sum.Find<Label>("text")!.Text = table.SumText;
        sum.Find<Label>("Text_TableSum_Number")!.Text = table.Sum;
        window.Find<Label>("info")!.Text = string.Join('\n', table.Notes);
        return window.Find<Button>("main_button_close")!;
    }
}
