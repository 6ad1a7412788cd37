/*
 * Shows what a festival's match costs and lets the player pay or leave, or go to the shop if the
 * wallet doesn't cover it. Address and Build both read item, which start sets after creating the
 * window, so neither may run before that.
 */
using EventItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem;

namespace Zuvanta.Events;

/// <summary>Asks whether to pay for a match of a festival. Who has too little sees another window.</summary>
public sealed class EventSmallWindow() : EntryWindow("Event/Prefab/Event_Small_Window_Paid")
{
    EventItem item = null!;

    /// <summary>
    /// The var pattern matches whatever the price is; it just names it, so that the wallet is
    /// opened for that price's own ticket.
    /// </summary>
    protected override string Address =>
        getEventModeDataParams(item) is var price && price.PayFrom(Wallet.Open(price.Ticket)).IsCovered ? base.Address : "Event/Prefab/Event_Small_Window_Paid_Lacking";

    public static EventSmallWindow start(EventItem item)
    {
        var window = start<EventSmallWindow>();
        window.item = item;
        return window;
    }

    /// <summary>
    /// A festival without terms costs 0 gems.
    /// </summary>
    public static Price getEventModeDataParams(EventItem item) => item.Terms is { } terms ? new(terms.cost_type, terms.cost_value, terms.cost_ticket ?? "") : new(Price.Gems, 0);

    protected override Button Build(SceneObject window)
    {
        PriceArea.Show(window, getEventModeDataParams(item));
        // The paid window has the first button and the lacking one the second, so one of the two
        // isn't found.
        LetChoose(window.Find<Button>("Event_Small_Button_Battle"), window.Find<Button>("small_window_button_shop"));
        return window.Find<Button>("main_button_cancel")!;
    }
}
