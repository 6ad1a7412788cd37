/*
 * Holds the values of a row and writes its price and amount to two labels when it starts.
 */
namespace Zuvanta.Shop;

/// <summary>A row of an earlier stall.</summary>
public sealed class OutGameYataiItem : Component
{
    public string itemName = "", missionDescription = "";
    public int price = 11, itemTotal = 555;
    public completionStatuses completionStatus = completionStatuses.unlocked;

    public Picture? itemImage { get; init; }

    public Picture? characterIconImage { get; init; }

    public required Label priceText { get; init; }

    public Label? yataiItemText { get; init; }

    public required Label itemTotalText { get; init; }

    public SceneObject? purchaseButton { get; init; }

    public void PurchaseItem() { }

    public void AcceptItem() { }

    protected override void OnStart()
    {
        // The fields are read only here, so a value set after the start doesn't reach the labels.
        // Left as they are, they give "11" and "x555".
        priceText.Text = price.ToString();
        itemTotalText.Text = $"x{itemTotal}";
    }

    public enum completionStatuses { locked, unlocked, accepted }
}
