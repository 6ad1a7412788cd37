namespace Zuvanta.Server.Tables;

/// <summary>What each day on which a player comes brings. After the last day the sheet begins anew.</summary>
sealed record LoginBonus(string Id, Gift[] Days);
