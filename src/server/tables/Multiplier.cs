namespace Zuvanta.Server.Tables;

/// <summary>So many matches a day bring more.</summary>
sealed record Multiplier(int ADay, int Most, int Times) : Ration(ADay, Most);
