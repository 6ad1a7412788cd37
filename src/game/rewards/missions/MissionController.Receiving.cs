using static Zuvanta.Api.OutGameAPIDataManager;

namespace Zuvanta.Rewards;

// From the press of a seal to the reward.
public partial class MissionController
{
    /// <summary>Takes the reward of one goal, or all that have been reached on this tab.</summary>
    Steps connectMissionReciveItemsAsync(Category.Item? one)
    {
        string[] ids = one != null ? [one.item.mission_id] : [.. Shown!.items.Where(static row => row.clearFlag).Select(static row => row.item.mission_id)];
        yield return Wait.For(Client.AskUntilDone<MissionReciveItemsResponseFormat>(status => Client.PostMissionReciveItems(ids, status), static reply => reply.err, out var request));
        if (request.returnData is not { } reply) yield break;

        var blocker = InputBlocker.start(false, null);
        try
        {
            yield return Wait.For(Present(reply));
            yield return Wait.For(front.TakeDown(Shown!));
            yield return Wait.For(connectMissionInfoAsync(history: false));
            Fill(true);
        }
        finally
        {
            blocker.stop();
        }
    }

    /// <summary>Shows what has come, new girls first, and counts it.</summary>
    Steps Present(MissionReciveItemsResponseFormat reply)
    {
        var shown = new List<ItemDataJSONFormat>();
        var applied = new List<ItemDataJSONFormat>();
        bool needsReload = false;
        foreach (var result in reply.result)
        {
            if (result is not { err: 0, recive: true, recive_item: { } given }) continue;
            var item = given.confirm_item ?? given;
            shown.Add(item);
            if (!result.boxitem) applied.Add(item);
            if (front.categories.SelectMany(static category => category.items).FirstOrDefault(row => row.item.mission_id == result.mission_id) is { } row) (row.recivedFlag, row.is_new) = (true, false);
            front.Refresh(Shown);
            needsReload |= Category.Item.isCharType(item.item_type) || RewardIcon.IsEffect(item);
            if (!Category.Item.isCharType(item.item_type) || item.extra is not { some_id.Length: > 0 } girl) continue;
            yield return GachaCutInEffect.start(girl.some_id, girl.some_name, girl.voice_id);
        }
        if (shown.Count == 0)
        {
            yield return MsgBox3.Tell("目標", "受け取りに失敗しました。");
            yield break;
        }
        yield return SmallWindowReceiveItemController.start(SmallWindowReceiveItemController.Type.Mission, shown);
        needsReload |= CUtil.applyUserItems(applied) < applied.Count;
        CUtil.applyUserLastEffects(reply.last_effects);
        if (info.char_id != null) CUtil.applyUserMissionItemCnt(Math.Max(0, UserData.mission_item_cnt - shown.Count));
        if (needsReload) yield return Wait.For(ShopController.connectUserDataAsync());
    }
}
