namespace Zuvanta.Server.Players;

/// <summary>What the player has reached in matches against others.</summary>
sealed class Career : IPlayerState
{
    public static string Name => "career";

    public int rank = 1, rank_class, score, elo = 1500, highest_rank = 1;
    public int wins, losses, draws;
}
