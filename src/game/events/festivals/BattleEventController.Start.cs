using EventItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem;

namespace Zuvanta.Events;

// From the screen to a match.
public sealed partial class BattleEventController
{
    const string Title = "イベントバトル", OutOfPeriod = "イベント期間外です。";

    Routine? eventBattleCoroutine;

    /// <summary>Begins a match of the festival; false if one is beginning already or the player may not play.</summary>
    public bool GoEventBattleMatching()
    {
        if (eventBattleCoroutine != null) return false;
        if (EventBattleButtonObj.GetCurrentEvent() is not { } current)
        {
            MsgBox3.Note(OutOfPeriod);
            return true;
        }
        if (!EventBattleButtonObj.IsEligibility(current))
        {
            TellCondition(current);
            return false;
        }
        eventBattleCoroutine = Run(Match(current));
        return true;
    }

    /// <summary>Leaves for the table; whatever has set up the match has done so.</summary>
    public Steps LoadKoikoi()
    {
        setMode(MODE_OUT);
        yield return BattleCanvas.LoadKoikoi();
        setMode(MODE_MAIN);
    }

    /// <summary>To the stall where that is sold with which matches are paid.</summary>
    static void goToShop() => ShopController.OpenFrom("event", ShopController.StallFor(item?.Terms?.cost_type ?? Price.Item));

    Steps Match(EventItem current)
    {
        try
        {
            if (Client.OpenAutoHelp(current.help_id)) yield return Wait.Until(static () => !Client.helpPanelOpen);
            if (current.IsRaid)
            {
                var blocker = InputBlocker.start(false, null);
                NetworkGameEntry.SetRaidBattleMode(current.event_id, levelArea!.selected!.panel.request_id);
                yield return Wait.For(LoadKoikoi());
                blocker.stop();
            }
            else BattleMatchingWindow.ShowContest(current.text, current.room_type, current.event_id, NetworkGame.BattleMode.Normal);
            yield return Wait.Frame;
        }
        finally
        {
            eventBattleCoroutine = null;
        }
    }

    /// <summary>What has to be right before a match, and what is asked.</summary>
    Steps goToBattleAsync(EventItem current, EventItem.EventModeData data)
    {
        if (data is EventItem.EventMode1Data medals && (current.event_mode == 1 ? medals.event_coin : medals.event_ticket_num) >= medals.warning_coin_num)
            yield return MsgBox3.Ask("イベントメダルについて", $"イベントメダルは{medals.max_event_coin_num:N0}枚が最大です。", "閉じる");
        if (isEventEndCheckNeed(current, data))
        {
            if (OutGameAPIDataManager.UnixNow > data.event_end)
            {
                Client.Run(reloadAsync());
                yield break;
            }
        }
        else if (current is { disp_period: true, end: > 0 } && EventBattleButtonObj.IsOver(current))
        {
            MsgBox3.Open(Title, OutOfPeriod, ["OK"]);
            yield break;
        }
        if (!EventBattleButtonObj.IsEligibility(current))
        {
            TellCondition(current);
            yield break;
        }
        bool isFree = data.remain_battle_count != 0 || data.cost_value < 1 || current.IsRaid && levelArea?.selected is not { panel.daily_battle_limit: true };
        if (!isFree)
        {
            var window = EventSmallWindow.start(current);
            yield return window;
            if (window.isGoToShop) goToShop();
            if (!window.isStart) yield break;
        }
        GoEventBattleMatching();
    }

    static void TellCondition(EventItem current) => MsgBox3.Open(Title, $"参加条件を満たしていません。\n({current.entry_text})", ["OK"]);

    /// <summary>Whether the matches end before the festival is said to.</summary>
    public static bool isEventEndCheckNeed(EventItem current, EventItem.EventModeData data) =>
        data.event_end > 0 && (!current.disp_period || current.end <= 0 || data.event_end < current.end);

    /// <summary>Closes the screen and opens it anew, unless the player has gone elsewhere meanwhile. It outlives what it closes.</summary>
    Steps reloadAsync()
    {
        hide();
        yield return Wait.Until(() => !this.Exists() || !Object.ActiveSelf);
        if (this.Exists() && SceneMenuButtonsController.instance is { lastPanel: "event" }) Object.ActiveSelf = true;
    }
}
