namespace Zuvanta.Server.Tables;

/// <summary>Half of a player's title.</summary>
/// <param name="Half">1 for the first, 2 for the second.</param>
sealed record Title(int Half, string Text, string Ruby);
