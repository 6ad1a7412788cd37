namespace Zuvanta.Server.Players;

/// <summary>The stories that the player has read.</summary>
sealed class Readings : IPlayerState
{
    public static string Name => "stories";

    /// <summary>When each was first read to its end.</summary>
    public Dictionary<string, DateTime> read = [];

    /// <summary>The open stories that the player's list has shown; all others are news.</summary>
    public List<string> listed = [];
}
