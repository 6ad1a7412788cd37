/*
 * Lists the offers side by side and leads a player from a price to the cards. CheckCreditsCost
 * works out the price and opens one of two panels: the one for buying leads through
 * PurchaseCredits back to the same check, the one for paying leads through UseCredits to
 * OpenCardsPanel. Two numbers carry the choice along: lastCardTotal is what was last asked for and
 * serves to ask again, while selectedCardTotal is set only by the panel for paying and decides
 * which cards open.
 */
using System.Numerics;

namespace Zuvanta.Shop;

/// <summary>An earlier menu of draws, which are paid with credits that nobody has yet. Its layout calls it. It draws nothing from the server.</summary>
public sealed partial class GachaMenuManager : Component
{
    const float ScrollSeconds = 0.4f, PurchaseSeconds = 0.5f;

    readonly List<SceneObject> eventContentsItems = [];
    readonly Vector2 eventDisplayOffset = new(1100, 0);
    /// <summary>
    /// Shift of the next offer to be added, 1100 further for each one: 0, 1100, 2200.
    /// </summary>
    Vector2 eventDisplayPosition;
    int currentEventIndex;

    public required SceneObject useCreditsPanel { get; init; }
    public required SceneObject purchaseCreditsPanel { get; init; }
    public required SceneObject playAgainPanel { get; init; }
    public required SceneObject oneTimePrayButton { get; init; }
    public required SceneObject tenTimesPrayButton { get; init; }
    public required SceneObject eventDisplayParent { get; init; }
    public required Template EventContentsObject { get; init; }

    /// <summary>The price, and what the player has before and after paying, or buying as much.</summary>
    public required Label useCreditsPanelCostCredits { get; init; }

    /// <inheritdoc cref="useCreditsPanelCostCredits"/>
    public required Label useCreditsPanelBeforeCredits { get; init; }

    /// <inheritdoc cref="useCreditsPanelCostCredits"/>
    public required Label useCreditsPanelAfterCredits { get; init; }

    /// <inheritdoc cref="useCreditsPanelCostCredits"/>
    public required Label purchaseCreditsPanelCostCredits { get; init; }

    /// <inheritdoc cref="useCreditsPanelCostCredits"/>
    public required Label purchaseCreditsPanelBeforeCredits { get; init; }

    /// <inheritdoc cref="useCreditsPanelCostCredits"/>
    public required Label purchaseCreditsPanelAfterCredits { get; init; }

    public int oneCardPrice { get; init; } = 300;

    public long totalCost { get; private set; }
    public int selectedCardTotal { get; private set; }
    public int lastCardTotal { get; private set; }

    protected override void OnStart() => Run(ListOffers());

    Steps ListOffers()
    {
        var request = Client.Ask<GachaInfoGroupFormat>(Client.GetGachaInfoTest);
        yield return request;
        Log.Info(request.returnData == null ? "ガチャデータ取得失敗" : "ガチャデータ取得成功");
        // A failed answer, or one without a list, adds no offers. Only the name comes from the
        // answer; the other values are the same for each offer.
        foreach (var offer in request.returnData?.gacha_info ?? []) AddEventObject(1, offer.name, "クリスマス", "うし（牛）", 8, "NEW", "");
    }

    /// <summary>Puts an offer beside the last one.</summary>
    public void AddEventObject(int stars, string name, string variation, string tamsu, int level, string eventName, string imageName)
    {
        var row = EventContentsObject.Place(eventDisplayParent);
        row.Get<GachaEventDisplay>()!.SetData(stars, name, variation, tamsu, level, eventName, imageName);
        // Added to the position the row already has after being placed, so the template's own
        // place is kept.
        row.Rect.LocalPosition += eventDisplayPosition;
        eventDisplayPosition += eventDisplayOffset;
        eventContentsItems.Add(row);
    }

    /// <summary>Shows the next offer at one side; the last and the first are neighbours.</summary>
    public void StartScrollEvents(int direction)
    {
        if (eventContentsItems.Count == 0) return;
        currentEventIndex += direction;
        // With three offers, a step of 1 from index 2 gives 3 and so 0, and a step of -1 from 0
        // gives 2. A longer step past an end also lands on the opposite end, without counting on
        // from there.
        if (currentEventIndex < 0) currentEventIndex = eventContentsItems.Count - 1;
        else if (currentEventIndex >= eventContentsItems.Count) currentEventIndex = 0;
        var rect = eventDisplayParent.Rect;
        // A scroll still under way is stopped first, or two would move the same parent. The new
        // one starts from wherever the parent is now.
        Tween.Stop(eventDisplayParent, "scroll");
        // The parent moves against the offers: for index 2 it goes to -2200, which brings the
        // offer at 2200 into view.
        Tween.Value(eventDisplayParent, "scroll", rect.LocalPosition, -eventDisplayOffset * currentEventIndex, ScrollSeconds,
            at => rect.LocalPosition = at, ControllerBase.easeOutExpo);
    }

    /// <summary>Asks for the credits of some cards, or to buy them first.</summary>
    public void CheckCreditsCost(int cardTotal)
    {
        const long balance = 0;
        // Widened before multiplying, so a large number of cards can't overflow an int. Ten cards
        // at 300 make 3000.
        totalCost = (long)cardTotal * oneCardPrice;
        useCreditsPanelCostCredits.Text = purchaseCreditsPanelCostCredits.Text = $"{totalCost}";
        useCreditsPanelBeforeCredits.Text = purchaseCreditsPanelBeforeCredits.Text = $"{balance}";
        // For a cost of 3000 this reads -3000, and the label for buying reads 3000.
        useCreditsPanelAfterCredits.Text = $"{balance - totalCost}";
        purchaseCreditsPanelAfterCredits.Text = $"{balance + totalCost}";
        lastCardTotal = cardTotal;
        // The balance is 0, so a price above 0 leads to buying; paying is reached only with a
        // total of 0 or less.
        if (balance < totalCost) OpenPurchaseCreditsPanel(cardTotal);
        else OpenUseCreditsPanel(cardTotal);
    }

    public void OpenPurchaseCreditsPanel(int cardTotal)
    {
        purchaseCreditsPanel.ActiveSelf = true;
        useCreditsPanel.ActiveSelf = false;
    }

    public void OpenUseCreditsPanel(int cardTotal)
    {
        useCreditsPanel.ActiveSelf = true;
        purchaseCreditsPanel.ActiveSelf = false;
        // Kept for OpenCardsPanel, which opens cards only for 1 or 10.
        selectedCardTotal = cardTotal;
        // For another number both buttons stay as they were.
        if (cardTotal is not (1 or 10)) return;
        oneTimePrayButton.ActiveSelf = cardTotal == 1;
        tenTimesPrayButton.ActiveSelf = cardTotal == 10;
    }

    public void PurchaseCredits()
    {
        CloseCreditsPanel();
        Run(AskAgain());
    }

    /// <summary>
    /// Repeats the whole check after a short wait, so the prices are written anew and the panel is
    /// chosen again.
    /// </summary>
    Steps AskAgain()
    {
        yield return Wait.Seconds(PurchaseSeconds);
        CheckCreditsCost(lastCardTotal);
    }

    public void CloseCreditsPanel() => useCreditsPanel.ActiveSelf = purchaseCreditsPanel.ActiveSelf = false;

    /// <summary>
    /// Relies on OpenUseCreditsPanel having set selectedCardTotal; an older choice would otherwise
    /// decide which cards open.
    /// </summary>
    public void UseCredits()
    {
        CloseCreditsPanel();
        OpenCardsPanel();
    }

    /// <summary>
    /// Asks for as many cards as last time, through the same check of the price.
    /// </summary>
    public void PlayAgainButton()
    {
        CheckCreditsCost(lastCardTotal);
        ClosePlayAgainPanel();
    }

    public void ClosePlayAgainPanel() => playAgainPanel.ActiveSelf = false;
}
