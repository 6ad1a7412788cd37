namespace Zuvanta.Server.Players;

/// <summary>Halves of titles that the player has earned, and those that are shown.</summary>
sealed class Titles : IPlayerState
{
    /// <summary>Stands for no title.</summary>
    public const string None = "0";

    public static string Name => "titles";

    public List<string> owned = [None];
    public string first = None, second = None;
}
