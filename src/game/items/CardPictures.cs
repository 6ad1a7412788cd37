namespace Zuvanta.Items;

/// <summary>Where the pictures of card art lie. Art that this installation doesn't have is shown as the usual one.</summary>
public static class CardPictures
{
    const string UsualFace = "62000", UsualBack = "61000000";
    const int LettersOfSeries = 5;

    public static string Find(int art) => Find(art.ToString());

    /// <param name="art">Eight digits: 62, series, month and place for a face; 61, series and number for a back.</param>
    public static string Find(string art) => Catalogue.HasPicture(art) ? art : Usual(art);

    static string Usual(string art) => art.StartsWith("62", StringComparison.Ordinal) && art.Length > LettersOfSeries ? UsualFace + art[LettersOfSeries..] : UsualBack;
}
