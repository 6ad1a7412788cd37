namespace Zuvanta.Server.Players;

/// <summary>The goals whose rewards the player has taken.</summary>
sealed class Trophies : IPlayerState
{
    public static string Name => "goals";

    /// <summary>By the goal's id: the day or week of which it was; 0 for a goal that stays.</summary>
    public Dictionary<string, int> taken = [];

    /// <summary>The last ones, the newest at the end.</summary>
    public List<Entry> log = [];

    public sealed class Entry
    {
        public string id = "";
        public DateTime at;
    }
}
