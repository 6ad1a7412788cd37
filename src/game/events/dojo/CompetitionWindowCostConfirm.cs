using DojoBattle = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.DojoBattle;

namespace Zuvanta.Events;

/// <summary>Asks whether to pay for a run in the practice hall. Whoever hasn't got as much may go to the stalls instead.</summary>
public sealed class CompetitionWindowCostConfirm() : SmallWindow("Competition/Prefab/Competition_Window_CostConfirm")
{
    DojoBattle item = null!;

    /// <summary>The player wants to begin, or to go to the stalls first.</summary>
    public bool isStart { get; private set; }

    /// <inheritdoc cref="isStart"/>
    public bool isGoToShop { get; private set; }

    protected override SEType CloseSound => SEType.s_cancel;

    public static CompetitionWindowCostConfirm start(DojoBattle item)
    {
        var window = start<CompetitionWindowCostConfirm>();
        window.item = item;
        return window;
    }

    protected override Button Build(SceneObject window)
    {
        bool isEnough = PriceArea.Show(window, new(item.cost_type, item.cost_value, item.cost_ticket));
        window.Find("text_sentence_ticket")!.ActiveSelf = item.cost_type == Price.Item;
        window.Find("text_sentence_hogyoku")!.ActiveSelf = item.cost_type is Price.Gems or Price.PaidGems;
        Bind("button_start", isEnough, SEType.s_ok02, () => isStart = true);
        Bind("small_window_button_shop", !isEnough, SEType.s_select01, () => isGoToShop = true);
        return window.Find<Button>("button_cancel")!;

        void Bind(string name, bool isSeen, SEType sound, Action choose)
        {
            var button = window.Find<Button>(name)!;
            button.Object.ActiveSelf = isSeen;
            LetChoose(button, sound, choose);
        }
    }
}
