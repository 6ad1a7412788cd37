namespace Zuvanta.Server.Tables;

/// <summary>What a match against others brings, and how the rank score moves. Each outcome has a value of its own.</summary>
/// <param name="CharmEvery">Every so many matches a charm comes with it.</param>
sealed record RewardTable(
    RewardTable.CoinTerms Coins, RewardTable.Outcomes Gems, RewardTable.PresentTerms Presents, RewardTable.FavouriteTerms Favourites, int CharmEvery,
    Multiplier Rest, RewardTable.ScoreTerms Score) : ITable
{
    public static string Name => "rewards";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        int ranks = tables.Ranks.Keys.Select(static key => key[..2]).Distinct().Count();
        if (Score.Lost.Length != ranks || Score.Computers.Length != ranks) yield return $"Defeats and computers need a number for each of the {ranks} ranks.";
        if (Favourites.Lots.Length != 5) yield return "A girl likes five presents best.";
        foreach (string item in Presents.Lots.Keys.Append(Score.Guard.Ticket))
            if (!tables.Items.ContainsKey(item)) yield return $"There is no item {item}.";
    }

    public record Outcomes(int Lost, int Drawn, int Won)
    {
        /// <param name="lead">Above 0 for a win, below 0 for a defeat.</param>
        public int At(int lead) => lead > 0 ? Won : lead < 0 ? Lost : Drawn;
    }

    /// <param name="Point">For each point, up to so many points.</param>
    public sealed record CoinTerms(int Lost, int Drawn, int Won, int Point, int MostPoints) : Outcomes(Lost, Drawn, Won);

    /// <param name="Lots">By item: how many of the lots draw it.</param>
    public sealed record PresentTerms(int Count, Dictionary<string, int> Lots);

    /// <param name="Lots">How many of the lots draw each of the five presents that the girl likes best.</param>
    public sealed record FavouriteTerms(int Lost, int Drawn, int Won, int[] Lots) : Outcomes(Lost, Drawn, Won);

    /// <param name="Lost">What a defeat costs at each rank.</param>
    /// <param name="Computers">How strong the computer plays at each rank.</param>
    /// <param name="Guard">For what a defeat is taken back.</param>
    public sealed record ScoreTerms(int Won, int Drawn, int[] Lost, int[] Computers, Price Guard);
}
