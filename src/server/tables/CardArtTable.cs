namespace Zuvanta.Server.Tables;

/// <summary>The art on the players' cards, and how it rises.</summary>
/// <param name="Items">The experience that each item gives a card.</param>
/// <param name="Exp">Entry i is the experience with which level i + 2 begins.</param>
/// <param name="Rewards">What a card brings when it reaches a level.</param>
/// <param name="Series">Every card has a picture in each of them; the first is the usual one.</param>
/// <param name="Cards">Name and text of each card, from the best of the first month on.</param>
/// <param name="Backs">By the number at the end of their ids.</param>
sealed record CardArtTable(
    Dictionary<string, int> Items, int[] Exp, SortedDictionary<int, Gift> Rewards, CardArtTable.Print[] Series, string[][] Cards, CardArtTable.Back[] Backs) : ITable
{
    public static string Name => "card-arts";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        if (!LevelTable.IsRising(Exp)) yield return "Each level must take more experience than the one before.";
        foreach (string item in Items.Keys)
            if (!tables.Items.ContainsKey(item)) yield return $"There is no item {item}.";
        if (Items.Count != 5 || Items.Values.Any(static exp => exp <= 0)) yield return "Cards are cared for with five items, each of which must be worth something.";
        if (Cards.Length != CardCount || Cards.Any(static card => card.Length != 2)) yield return "All 48 cards need a name and a text.";
        if (Series is not [{ Matches: 0 }, ..] || Backs is not [{ Matches: 0 }, ..]) yield return "The first series and the first back belong to everybody.";
        foreach (var series in Series)
            if (!tables.Outfits.ContainsKey(series.Girl)) yield return $"There is no outfit {series.Girl}.";
        foreach (string fault in Gift.FindFaults(tables, Rewards.Values)) yield return fault;
    }

    public const int CardsOfMonth = 4, CardCount = 48;

    const int FirstFace = 62000000, FirstBack = 61000000, SeriesStep = 1000, MonthStep = 10;

    public int HighestLevel => Exp.Length + 1;

    /// <summary>The experience beyond which a card doesn't rise.</summary>
    public int HighestExp => Exp[^1];

    /// <summary>The art of a card in a series.</summary>
    /// <param name="card">From the best of the first month on.</param>
    public static int Face(int series, int card) => FirstFace + series * SeriesStep + (card / CardsOfMonth + 1) * MonthStep + card % CardsOfMonth;

    public static int BackOf(int number) => FirstBack + number;

    /// <summary>The place of an art in every deck: that of its card, or the last one for a back.</summary>
    public static int PlaceOf(int art) => art < FirstFace ? CardCount : (art % SeriesStep / MonthStep - 1) * CardsOfMonth + art % MonthStep;

    /// <summary>All art that whoever has played so many matches has.</summary>
    public IEnumerable<int> After(int matches) =>
    [
        .. Enumerable.Range(0, Series.Length).Where(series => Series[series].Matches <= matches)
            .SelectMany(static series => Enumerable.Range(0, CardCount).Select(card => Face(series, card))),
        .. Enumerable.Range(0, Backs.Length).Where(back => Backs[back].Matches <= matches).Select(BackOf),
    ];

    public int LevelAt(int exp)
    {
        int index = Array.BinarySearch(Exp, exp);
        return (index >= 0 ? index + 1 : ~index) + 1;
    }

    /// <param name="Girl">Who presents the series.</param>
    /// <param name="Matches">How many matches bring it.</param>
    public sealed record Print(string Name, string Girl, int Matches);

    /// <param name="Matches">How many matches bring it; none for one that is sold.</param>
    /// <param name="IsGift">Only a story brings it, and nobody else shows it.</param>
    public sealed record Back(string Name, string Text, int? Matches = null, bool IsGift = false);
}
