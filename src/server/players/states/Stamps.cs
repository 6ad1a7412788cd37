namespace Zuvanta.Server.Players;

/// <summary>The stamps that the player owns, and the four that are at hand with each girl.</summary>
sealed class Stamps : IPlayerState
{
    public static string Name => "stamps";

    public List<string> owned = [];
    public Dictionary<string, string[]> slots = [];

    /// <summary>Gives a girl's own stamps, and puts them at hand with her.</summary>
    public void Add(string girl)
    {
        string[] stamps = [.. GameTables.StampsOf(girl)];
        owned.AddRange(stamps.Except(owned));
        slots.TryAdd(girl, stamps);
    }
}
