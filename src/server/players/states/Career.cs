using System.Text.Json.Serialization;

namespace Zuvanta.Server.Players;

/// <summary>What the player has reached in matches against others.</summary>
sealed class Career : IPlayerState
{
    public static string Name => "career";

    public int rank = 1, rank_class, score, elo = 1500, highest_rank = 1;
    public int wins, losses, draws;

    /// <summary>How many of these the player left before their end.</summary>
    public int deserted;

    /// <summary>Matches won in a row, or lost if it is below 0.</summary>
    public int streak;

    /// <summary>The most matches won in a row, and the most points of one match.</summary>
    public int longest_streak, most_points;

    [JsonIgnore]
    public int Matches => wins + losses + draws;

    /// <param name="lead">Above 0 for a won match, below 0 for a lost one.</param>
    public void Count(int lead, int points)
    {
        if (lead > 0) wins++;
        else if (lead < 0) losses++;
        else draws++;
        streak = lead == 0 ? 0 : Math.Sign(streak) == Math.Sign(lead) ? streak + Math.Sign(lead) : Math.Sign(lead);
        (longest_streak, most_points) = (Math.Max(longest_streak, streak), Math.Max(most_points, points));
    }
}
