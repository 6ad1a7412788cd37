using EventItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem;

namespace Zuvanta.Events;

/// <summary>Asks whether to pay for a match of a festival, or shows the way to the stalls if the player has too little.</summary>
public sealed class EventSmallWindow() : SmallWindow("Event/Prefab/Event_Small_Window_Paid")
{
    const string Lacking = "Event/Prefab/Event_Small_Window_Paid_Lacking";

    EventItem item = null!;

    /// <summary>What the player has chosen; neither if the window was just closed.</summary>
    public bool isStart { get; private set; }

    /// <inheritdoc cref="isStart"/>
    public bool isGoToShop { get; private set; }

    protected override SEType CloseSound => SEType.s_cancel;

    public static EventSmallWindow start(EventItem item)
    {
        var window = start<EventSmallWindow>();
        window.item = item;
        return window;
    }

    public static Price getEventModeDataParams(EventItem item) => item.Terms is { } terms ? new(terms.cost_type, terms.cost_value, terms.cost_ticket ?? "") : new(Price.Gems, 0);

    protected override Steps Prepare()
    {
        var price = getEventModeDataParams(item);
        if (price.PayFrom(Wallet.Open(price.Ticket)).IsCovered) yield break;
        var loaded = new SceneObject?[1];
        yield return Wait.For(loadPrefabsAsync([Lacking], loaded));
        content = loaded[0];
    }

    protected override Button Build(SceneObject window)
    {
        PriceArea.Show(window, getEventModeDataParams(item));
        LetChoose(window.Find<Button>("Event_Small_Button_Battle"), SEType.s_ok02, () => isStart = true);
        LetChoose(window.Find<Button>("small_window_button_shop"), SEType.s_select01, () => isGoToShop = true);
        return window.Find<Button>("main_button_cancel")!;
    }
}
