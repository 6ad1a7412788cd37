namespace Zuvanta.Server.Players;

/// <summary>The girls whom the player supports.</summary>
sealed class Supports : IPlayerState
{
    public static string Name => "supports";

    public SortedSet<string> girls = [];
}
