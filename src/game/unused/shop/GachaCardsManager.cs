/*
 * Switches between two panels of which at most one is seen, all through Show, which also switches
 * this object itself. Choosing a card opens the display of unlocked cards, whichever card it was.
 */
namespace Zuvanta.Shop;

/// <summary>The cards of the earlier menu by themselves: one, or ten.</summary>
public sealed class GachaCardsManager : Component
{
    public required SceneObject oneCardGacha { get; init; }
    public required SceneObject tenCardGacha { get; init; }
    public required UnlockedCardDisplayPanel unlockedCardDisplay { get; init; }

    public void OpenOneCardPanel() => Show(true, oneCardGacha);

    public void OpenTenCardPanel() => Show(true, tenCardGacha);

    public void ClosePanel() => Show(false, null);

    public void SelectCard(SceneObject card) => unlockedCardDisplay.ActivatePanel();

    void Show(bool isOpen, SceneObject? panel)
    {
        Object.ActiveSelf = isOpen;
        // A null panel equals neither, so closing switches both off.
        oneCardGacha.ActiveSelf = panel == oneCardGacha;
        tenCardGacha.ActiveSelf = panel == tenCardGacha;
    }
}
