namespace Zuvanta.Server.Players;

/// <summary>What the player has done at festivals.</summary>
sealed class Festivities : IPlayerState
{
    public static string Name => "festivals";

    /// <summary>Matches played to their end, by the number of the festival.</summary>
    public Dictionary<string, int> matches = [];

    /// <summary>Matches that cost nothing where others do, by the number of the festival.</summary>
    public Dictionary<string, RationBook> entries = [];

    public RationBook doublings = new();

    public void Count(string festival) => matches[festival] = matches.GetValueOrDefault(festival) + 1;
}
