namespace Zuvanta.Server.Players;

/// <summary>What the player has done at the shrine.</summary>
sealed class ShrineVisits : IPlayerState
{
    public static string Name => "shrine";

    /// <summary>Draws since the last wish; none before the first draw.</summary>
    public int? gauge;

    /// <summary>When the gauge became full, in Unix milliseconds.</summary>
    public long full_at;

    /// <summary>Number of the day to which <see cref="drawn"/> belongs.</summary>
    public int day;

    /// <summary>How often each offer has been used that day.</summary>
    public Dictionary<string, int> drawn = [];

    /// <summary>Number of the last draw.</summary>
    public long last;

    /// <summary>What the shrine has drawn for the player, and what she has drawn last herself, as long as it isn't sure that her game knows of it.</summary>
    public List<PostGachaSimulationResponse.Result> untold = [], untold_own = [];

    public int CountDraws(string offer, int today) => day == today ? drawn.GetValueOrDefault(offer) : 0;

    public void Count(string offer, int today)
    {
        if (day != today) (day, drawn) = (today, []);
        drawn[offer] = drawn.GetValueOrDefault(offer) + 1;
    }
}
