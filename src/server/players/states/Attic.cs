namespace Zuvanta.Server.Players;

/// <summary>What the player owns but the tables don't know any more. It comes back when they do.</summary>
sealed class Attic : IPlayerState
{
    public static string Name => "attic";

    public Dictionary<string, int> items = [];
    public List<string> outfits = [], titles = [];
    public Dictionary<string, Companions.Bond> bonds = [];
}
