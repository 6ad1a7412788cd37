/*
 * Switches the menu to the battle panel, and buys a further match of an event. The purchase asks
 * the server, copies the answer into the event's terms and the player's purse, and redraws the
 * view that fits the kind of event.
 */
using Reply = Zuvanta.Api.OutGameAPIDataManager.PostBattleContinueResponse;

namespace Zuvanta.Events;

public sealed partial class BattleEventController
{
    public static void changePanelToBattle() => SceneMenuButtonsController.instance?.ChangePanel("battle");

    /// <summary>Buys a further match of the festival.</summary>
    Steps connectBattleContinueAsync(string event_id)
    {
        yield return Wait.For(Client.AskUntilDone<Reply>(status => Client.PostBattleEventContinue(event_id, status), static reply => reply.err, out var request));
        // A failed answer, or an event without terms, ends here before any local number changes.
        if (request.returnData is not { err: 0 } reply || item?.Terms is not { } data) yield break;
        data.remain_battle_count = reply.remain_battle_count;
        CUtil.applyUserGem(reply.remain_coin, reply.remain_paid_gem, reply.remain_free_gem);
        if (data is OutGameAPIDataManager.GetBattleInfoResponse.EventItem.EventMode1Data medals && item!.event_mode == 3)
        {
            // Matches left, coins and gems come from the reply, but tickets are counted down here:
            // 10 with a cost of 3 become 7.
            if (user_data.item.Find(owned => owned.item_id == data.cost_ticket) is { } ticket) ticket.quantity -= data.cost_value;
            // The event keeps its own count of its ticket, which has to fall along with the
            // player's item before the view is redrawn.
            if (data.cost_ticket == medals.event_ticket_id) medals.event_ticket_num -= data.cost_value;
            updateView3(medals);
        }
        else if (data is OutGameAPIDataManager.GetBattleInfoResponse.EventItem.EventMode2Data raid) updateView2(raid);
        else updateView1(data);
    }
}
