namespace Zuvanta.Server.Battle;

/// <summary>What kind of match somebody wants to play.</summary>
sealed record MatchTerms(string RoomType, bool IsFriendly = false)
{
    /// <summary>Rounds by the kind of room. There are no rooms for events and competitions yet.</summary>
    static readonly Dictionary<string, int> rounds = new() { ["1"] = 3, ["2"] = 6 };

    public int Rounds => rounds[RoomType];

    public static bool IsOpen(string roomType) => rounds.ContainsKey(roomType);
}
