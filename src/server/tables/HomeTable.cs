namespace Zuvanta.Server.Tables;

/// <summary>What the home screen looks and sounds like. The first background whose time it is counts.</summary>
sealed record HomeTable(HomeTable.Background[] Backgrounds, HomeTable.Voice[] Voices)
{
    /// <summary>The year that stands for every year.</summary>
    public const int EveryYear = 2000;

    /// <param name="From">Month and day, every year; all year without them.</param>
    public sealed record Background(string Id, string Front, string Back, string Music, int[]? From = null, int[]? To = null);

    /// <param name="Number">The last four digits of the voice file.</param>
    /// <param name="Weight">Lots in the draw.</param>
    /// <param name="Hours">From which to which hour of the day; always without them.</param>
    public sealed record Voice(string Number, string Text, int Weight, int Level = 1, int[]? Hours = null);
}
