using BonusItem = Zuvanta.Online.NetworkGame.ResutData.BonusItem;
using EventItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem;

namespace Zuvanta.Results;

// After a match of a festival: the button that leads to what the festival has to offer or to tell, and what comes of it.
public sealed partial class PointView2
{
    const float ArrivalSeconds = 0.6f;

    Button? eventButton;

    /// <summary>Puts the festival's button beside the others, if there is something behind it.</summary>
    /// <param name="isWin">The own player has won.</param>
    Steps EventCoroutine(bool isWin)
    {
        if (!States.IsNetworkGame() || Result is not { } result) yield break;
        string id = GameKoikoi2.GetUserEventIDString();
        Func<Steps>? open = id switch
        {
            "8" or "11" or "14" when result.bonus_score_info != null => () => TellCoroutine(id, result, isWin),
            "9" or "10" or "13" or "15" or "16" or "17" or "18" when Offers(EventBattleButtonObj.GetCurrentEvent()) is { } terms =>
                () => BonusUpCoroutine(EventBonusUpWindow.start<EventBonusUpWindow>(terms, result.bonus_item)),
            "19" or "20" when Offers(EventBattleButtonObj.GetCurrentEvent(StartOfMatch)) is { } terms =>
                () => BonusUpCoroutine(EventBonusUpWindow.start<EventBonusUpWindow2>(terms, result.bonus_item)),
            _ => null,
        };
        if (open == null) yield break;
        var load = LoadAssetAsync<Template>("GameKoikoi/Event_Final_Button_Bonus");
        yield return Wait.For(load);
        if (load.Result is not { } template) yield break;
        eventButton = template.Place(allParent).Get<Button>()!;
        eventButton.Object.Find<Label>("word")!.Text = id is "8" or "11" or "14" ? "くわしく" : "ふやす";
        eventButton.Bound = _ =>
        {
            if (activeMode != Mode.Main) return;
            CommonSE.PlaySE(SEType.s_select02);
            Run(open());
        };

        EventItem.EventMode1Data? Offers(EventItem? festival) => result.bonus_item.Count > 0 && festival?.event_mode_1_data is { enable_bonus: true } terms ? terms : null;
    }

    static DateTime StartOfMatch => DateTimeOffset.FromUnixTimeMilliseconds(GlobalStates.networkDataRoomObj.start_time).LocalDateTime;

    Steps BonusUpCoroutine(EventBonusUpWindow window)
    {
        yield return window;
        if (window.Reply is not { bonus_up_items: { Count: > 0 } items }) yield break;
        eventButton!.Interactable = false;
        yield return Wait.For(BonusItemUpdateCoroutine(items));
    }

    /// <summary>Puts further items into the places that are free, one after the other.</summary>
    public Steps BonusItemUpdateCoroutine(IReadOnlyList<BonusItem> items)
    {
        int next = 0;
        for (int slot = 0; slot < itemParents.Length && next < items.Count; slot++)
        {
            if (itemParents[slot].Get<PointViewItemSlot>()!.bonusItem != null) continue;
            yield return Wait.For(AddItemCoroutine(slot, items[next++]));
            yield return Wait.For(BonusUpEffectCoroutine(slot));
        }
    }

    /// <summary>Lets an item appear in its place.</summary>
    public Steps BonusUpEffectCoroutine(int itemIndex)
    {
        if (itemParents[itemIndex] is not { ActiveSelf: true } item) yield break;
        var load = LoadAssetAsync<Template>("GameKoikoi/Get_Eff");
        yield return Wait.For(load);
        var icon = item.Children[0];
        var effect = load.Result?.Place(item);
        item.GetOrAdd<Group>().FadeTo(AlphaName, 0, 1, ArrivalSeconds);
        // Only the icon grows: the row keeps no room for a place that has no size yet.
        Tween.Value(icon, "arrive", 0, 1, ArrivalSeconds, scale => icon.Rect.Scale = new(scale), Ease.OutBack);
        CommonSE.PlaySE(SEType.s_gatya02);
        yield return Wait.Seconds(ArrivalSeconds);
        effect?.Destroy();
    }

    /// <summary>Shows what the festival has made of the points.</summary>
    Steps TellCoroutine(string id, NetworkGame.ResutData result, bool isWin)
    {
        EventFinalWindow window = id switch
        {
            "8" => ControllerBase.start<Event008FinalWindow>(),
            "11" => ControllerBase.start<Event011FinalWindow>(),
            _ => ControllerBase.start<Event014FinalWindow>(),
        };
        (window.Result, window.isWin, window.isGiveUp) = (result, isWin, isGiveUp);
        yield return window;
    }
}
