namespace Zuvanta.Events;

/// <summary>Asks whether to pay for matches, or shows the way to the stalls if the player has too little.</summary>
public abstract class EntryWindow(string address) : SmallWindow(address)
{
    /// <summary>What the player has chosen; neither if the window was just closed.</summary>
    public bool isStart { get; private set; }

    /// <inheritdoc cref="isStart"/>
    public bool isGoToShop { get; private set; }

    protected override SEType CloseSound => SEType.s_cancel;

    protected void LetChoose(Button? start, Button? shop)
    {
        LetChoose(start, SEType.s_ok02, () => isStart = true);
        LetChoose(shop, SEType.s_select01, () => isGoToShop = true);
    }
}
