using System.Text.Json.Serialization;

namespace Zuvanta.Server.Players;

/// <summary>The girls whom the player supports.</summary>
sealed class Supports : IPlayerState
{
    public static string Name => "supports";

    public SortedSet<string> girls = [];

    /// <summary>How much the player supports each.</summary>
    [JsonIgnore]
    public Dictionary<string, int> Badges => girls.ToDictionary(static girl => girl, static _ => 1);
}
