namespace Zuvanta.Rewards;

/// <summary>The player's missions, which the game server counts.</summary>
public static class MissionManager
{
    /// <summary>Adds to a counter. There are no missions yet, so this ends at once.</summary>
    /// <param name="variation_id">The outfit in which the player's girl did it.</param>
    public static Steps connectMissionUpdateAsync(int vid, int value, string? variation_id = null, Action? completed = null)
    {
        completed?.Invoke();
        yield break;
    }
}
