namespace Zuvanta.Rewards;

// From the press of a seal to the reward.
public partial class MissionController
{
    /// <summary>Takes the reward of one goal, or all that have been reached on this tab.</summary>
    Steps connectMissionReciveItemsAsync(Category.Item? one)
    {
        string[] ids = one != null ? [one.item.mission_id] : [.. Shown!.items.Where(static row => row.clearFlag).Select(static row => row.item.mission_id)];
        yield return Wait.For(Client.AskUntilDone<MissionReciveItemsResponseFormat>(status => Client.PostMissionReciveItems(ids, status),
            static reply => reply.err, out var request));
        if (request.returnData is not { } reply) yield break;

        yield return Wait.For(Present(reply));
        var blocker = InputBlocker.start(false, null);
        try
        {
            // The player can go on as soon as the rows have left.
            var fetching = Run(connectMissionInfoAsync(history: false));
            yield return Wait.For(front.TakeDown(Shown!));
            yield return fetching;
            Fill(true);
        }
        finally
        {
            blocker.done();
        }
    }

    Steps Present(MissionReciveItemsResponseFormat reply)
    {
        var received = reply.result.Where(static result => result is { err: 0, recive: true, recive_item: not null }).ToArray();
        foreach (var row in front.categories.SelectMany(static category => category.items))
            if (received.Any(result => result.mission_id == row.item.mission_id)) (row.recivedFlag, row.is_new) = (true, false);
        front.Refresh(Shown);
        if (received.Length == 0)
        {
            yield return MsgBox3.Tell("目標", "受け取りに失敗しました。");
            yield break;
        }
        yield return Wait.For(Arrivals.Show(SmallWindowReceiveItemController.Type.Mission, [.. received.Select(static result => (result.recive_item!, !result.boxitem))]));
        CUtil.applyUserLastEffects(reply.last_effects);
    }
}
