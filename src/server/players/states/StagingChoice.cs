namespace Zuvanta.Server.Players;

/// <summary>How the player's girls appear and speak in a match.</summary>
sealed class StagingChoice : IPlayerState
{
    public static string Name => "staging";

    /// <summary>By girl; whoever isn't there has the usual staging.</summary>
    public Dictionary<string, JSONEffectItems> chosen = [];

    /// <summary>Background effects that the player has left out of the random choice.</summary>
    public SortedSet<string> left_out = [];
}
