/*
 * Shows a table of rewards in a sliding panel, scrolled to the player's row. The static start
 * keeps the kind and the score, Prepare fetches the table into the shared _info or stops the
 * panel, and Build turns _info into rows. Build reads all three, so it has to come after both.
 * NewRow decides whether a row is covered, marked as the player's, or neither.
 */
namespace Zuvanta.Rewards;

/// <summary>What each dan of the competition brings. Those that the player has passed are covered, and hers is in the middle.</summary>
public sealed class CommonPanelRewardList() : SlidingPanel("Common/Prefab/Panel/Common_Panel_RewardList", Edge.Right)
{
    /// <summary>What the server has told last.</summary>
    static GetDojoBattleRewardResponse _info = new();

    Type type;
    int score;

    protected override SEType CloseSound => SEType.s_cancel;

    /// <param name="score">The player's dan, counted like those of the table.</param>
    public static CommonPanelRewardList start(Type type, int score)
    {
        var panel = start<CommonPanelRewardList>();
        (panel.type, panel.score) = (type, score);
        return panel;
    }

    protected override Steps Prepare()
    {
        yield return Wait.For(Client.AskUntilDone<GetDojoBattleRewardResponse>(Client.GetDojoBattleReward, static reply => reply.err, out var request));
        if (request.returnData is { } reply) _info = reply;
        else stop();
    }

    protected override Button Build(SceneObject window)
    {
        var panel = window.Find("main_panel")!;
        panel.Find<Label>("main_panel_titleTMP")!.Text = type == Type.dojo ? "昇段報酬" : "";
        var rewards = _info.rewards;
        // A table may run either way, which its first two rows tell. With fewer than two it counts
        // as descending, and highest is the only row or null.
        bool isAscending = rewards.Length > 1 && rewards[0].no < rewards[1].no;
        var highest = isAscending ? rewards[^1] : rewards.FirstOrDefault();
        var list = panel.Find("mainArea/scrollArea/Viewport/Content")!;
        SceneObject? selected = null;
        foreach (var reward in rewards)
        {
            var row = NewRow(reward, reward == highest, list);
            if (reward.no == score) selected = row;
        }
        // Whoever is further than the table finds herself at its end.
        if (selected == null && rewards.Length > 1 && (isAscending ? score > rewards[^1].no : score < rewards[^1].no)) selected = list.Children[^1];
        // Runs once all rows are in place. Without a selected row the list isn't scrolled: in a
        // table from 9 down to 0, a score of 12 leaves it at its beginning, where the highest row
        // is.
        if (selected != null) Run(Scrolling.Centre(list, selected));
        return panel.Find<Button>("mainArea/buttonArea/main_button_return")!;
    }

    SceneObject NewRow(GetDojoBattleRewardResponse.RewardItem reward, bool isHighest, SceneObject list)
    {
        // The highest row stands for all further dans too, so it isn't covered. With 9 as the
        // highest and a score of 12, row 9 is marked as hers and row 8 is covered.
        bool isGot = !isHighest && reward.no < score;
        var row = Stage.Place(RewardRow.Build(isGot, reward.no == score || isHighest && reward.no < score, reward.items.Length), list);
        var head = row.Find<Label>("headTMP")!;
        if (isHighest) head.Style = head.Style with { Size = 30, LineStep = 1.1f };
        // Dans are counted from 0 in the table, so 4 reads 5段. The highest gets a second line, for
        // which its letters were made smaller above.
        head.Text = type != Type.dojo ? "" : $"{reward.no + 1}段{(isHighest ? "\n以降" : "")}";
        row.Find<Label>("rewardTMP")!.Text = string.Concat(reward.items.Select(static item =>
            item.quantity > 1 ? $"{item.item_name} ×{item.quantity:N0}\n" : item.item_name + "\n"));
        row.Find("gotCover")!.ActiveSelf = isGot;
        return row;
    }

    /// <summary>Kinds of lists.</summary>
    public enum Type { dojo }
}
