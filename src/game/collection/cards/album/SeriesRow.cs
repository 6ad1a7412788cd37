namespace Zuvanta.Collection;

/// <summary>A series in the window where one is put into the deck as a whole; it shows some of its cards.</summary>
public sealed class SeriesRow : Component
{
    const int FirstFace = 62000000, SeriesStep = 1000;

    /// <summary>They show the best cards of some months.</summary>
    public required (Picture Card, int Month)[] Cards { get; init; }

    /// <param name="series">From 1, as groups are numbered.</param>
    public void Show(int series)
    {
        foreach (var (card, month) in Cards) card.Address = CardPictures.Find(FirstFace + (series - 1) * SeriesStep + month * 10);
    }
}
