namespace Zuvanta.Server.Tables;

/// <summary>A line that every girl speaks.</summary>
/// <param name="Number">The last four digits of the voice file.</param>
/// <param name="Occasion">When she says it: a key of the lists of voices.</param>
/// <param name="Text">With "{ending}" where each girl has words of her own.</param>
/// <param name="Level">From which level on she does.</param>
sealed record VoiceLine(string Number, string Occasion, string Text, int Level)
{
    public string SaidBy(Girl girl) => Text.Replace("{ending}", girl.Ending, StringComparison.Ordinal);
}
