namespace Zuvanta.Server.Tables;

/// <summary>What a new player has.</summary>
sealed record StartTable(int Coins, int Gems, Dictionary<string, int> Items, string[] Titles);
