namespace Zuvanta.Server.Players;

/// <summary>Rested matches: some a day bring more.</summary>
sealed class Rest : RationBook, IPlayerState
{
    public static string Name => "rest";
}
