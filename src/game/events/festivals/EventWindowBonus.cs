/*
 * Fills the bonus window from the table that BonusTable.Of makes for the player's main character
 * and the chosen raid level. Build reads the festival, so start has to hand it over first.
 */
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
        ContestPieces.SeatGirl(window, item.Terms?.disp_main_character, "Idle/Normal");
        var paper = window.Find("paper")!;
        if (item.IsRaid) paper.Find<Label>("text_title")!.Text = "浄化ボーナス一覧";
        var table = BonusTable.Of(item, Client.userDataFromServer!.user_data.profile.main_character, BattleEventController.LevelArea.index);
        // The template's row area has no height, so the paper grows by 102 for each line: three
        // lines add 306.
        paper.Rect.Height += table.Lines.Count * FestivalWindows.RowHeight;
        foreach (var line in table.Lines)
        {
            var row = Stage.Place(FestivalWindows.BonusRow(line), paper.Find("rows"));
            // The alpha lies on a group over the whole row, so that picture and texts pale
            // together, besides the other background that BonusRow gives a line that is off.
            row.GetOrAdd<Group>().Alpha = line.IsOn ? 1 : Pale;
        }
        paper.Find<Label>("TableSum_group/text")!.Text = table.SumText;
        paper.Find<Label>("TableSum_group/Text_TableSum_Number")!.Text = table.Sum;
        paper.Find<Label>("info")!.Text = string.Join('\n', table.Notes);
        return paper.Find<Button>("main_button_close")!;
    }
}
