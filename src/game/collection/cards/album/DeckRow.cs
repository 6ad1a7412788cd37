namespace Zuvanta.Collection;

/// <summary>A deck in the window where one is chosen: its back and the cards that it is proud of.</summary>
public sealed class DeckRow : Component
{
    public required Picture Back { get; init; }

    /// <summary>They show the best cards of some months.</summary>
    public required (Picture Card, int Month)[] Cards { get; init; }

    /// <summary>Shown on the deck in use.</summary>
    public required SceneObject InUse { get; init; }

    public void Show(FudaeData[] deck, bool isInUse)
    {
        InUse.ActiveSelf = isInUse;
        Get<Picture>()!.Address = isInUse ? "ui/row-deck-selected" : "ui/row-deck";
        foreach (var entry in deck)
        {
            if (FudaeSettingManager.IsBack(entry.fuda_id)) Back.Address = CardPictures.Find(entry.fuda_id);
            foreach (var (card, month) in Cards)
                if (FudaeSettingManager.FudaeTypeCheck(entry.fuda_id, 0, month)) card.Address = CardPictures.Find(entry.fuda_id);
        }
    }
}
