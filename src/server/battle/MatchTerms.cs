namespace Zuvanta.Server.Battle;

/// <summary>What kind of match somebody wants to play.</summary>
/// <param name="Contest">The number of the festival or the competition in which it is played; empty for any other match.</param>
sealed record MatchTerms(string RoomType, bool IsFriendly = false, string Contest = "")
{
    /// <summary>Rounds by the kind of room.</summary>
    static readonly Dictionary<string, int> rounds = new() { ["1"] = 3, ["2"] = 6 };

    public int Rounds => rounds[RoomType];

    public static bool IsOpen(string roomType) => rounds.ContainsKey(roomType);
}
