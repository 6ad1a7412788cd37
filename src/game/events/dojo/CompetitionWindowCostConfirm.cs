/*
 * Shows the price of a run and offers either to begin or to visit the shop. The caller gets the
 * window from start, waits until it is closed, and then reads isStart and isGoToShop.
 */
using DojoBattle = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.DojoBattle;

namespace Zuvanta.Events;

/// <summary>Asks whether to pay for a run in the practice hall.</summary>
public sealed class CompetitionWindowCostConfirm() : EntryWindow("Competition/Prefab/Competition_Window_CostConfirm")
{
    DojoBattle item = null!;

    public static CompetitionWindowCostConfirm start(DojoBattle item)
    {
        var window = start<CompetitionWindowCostConfirm>();
        // Build reads the price from item, so it has to be set before the window is built.
        window.item = item;
        return window;
    }

    protected override Button Build(SceneObject window)
    {
        bool isEnough = PriceArea.Show(window, new(item.cost_type, item.cost_value, item.cost_ticket));
        window.Find("text_sentence_ticket")!.ActiveSelf = item.cost_type == Price.Item;
        window.Find("text_sentence_hogyoku")!.ActiveSelf = item.cost_type is Price.Gems or Price.PaidGems;
        // Just one of the two is visible: the start button if the player has enough, else the way
        // to the shop.
        Button start = window.Find<Button>("button_start")!, shop = window.Find<Button>("small_window_button_shop")!;
        (start.Object.ActiveSelf, shop.Object.ActiveSelf) = (isEnough, !isEnough);
        LetChoose(start, shop);
        return window.Find<Button>("button_cancel")!;
    }
}
