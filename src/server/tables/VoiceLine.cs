namespace Zuvanta.Server.Tables;

/// <summary>A line that every girl speaks.</summary>
/// <param name="Number">The last four digits of the voice file.</param>
/// <param name="Occasion">When she says it: a key of the lists of voices.</param>
/// <param name="Level">From which level on she does.</param>
sealed record VoiceLine(string Number, string Occasion, string Text, int Level);
