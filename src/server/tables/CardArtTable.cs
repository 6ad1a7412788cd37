namespace Zuvanta.Server.Tables;

/// <summary>How painted cards rise.</summary>
/// <param name="Items">The experience that each item gives a card.</param>
/// <param name="Exp">Entry i is the experience with which level i + 2 begins.</param>
/// <param name="Rewards">What a card brings when it reaches a level.</param>
sealed record CardArtTable(Dictionary<string, int> Items, int[] Exp, SortedDictionary<int, Gift> Rewards);
