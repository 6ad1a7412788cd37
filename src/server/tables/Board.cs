namespace Zuvanta.Server.Tables;

/// <summary>What some visits in a row of their own bring, beside the sheet for every day.</summary>
/// <param name="Newcomers">Begins on the second day; the first has enough to show.</param>
/// <param name="Away">Begins when a player comes back after so many days.</param>
sealed record Board(string Id, string Text, Gift[] Days, bool Newcomers = false, int Away = 0);
