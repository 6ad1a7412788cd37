using System.Text.Json.Serialization;

namespace Zuvanta.Server.Tables;

/// <summary>What a player is given for having reached something.</summary>
/// <param name="Value">From where on it comes.</param>
/// <param name="Yen">What the store takes for it.</param>
sealed record Offer(int Id, Offer.Occasion When, int Value, string Name, Gift[] Items, int Yen = 0)
{
    /// <summary>Their numbers are those by which games know them.</summary>
    [JsonConverter(typeof(JsonStringEnumConverter<Occasion>))]
    public enum Occasion { Rank, Streak, Level }

    [JsonIgnore]
    public string Product => $"offer.{Id}";

    [JsonIgnore]
    public string Icon => "bundle_" + When switch { Occasion.Rank => "gold", Occasion.Streak => "red", _ => "plum" };

    public bool IsReached(GameTables tables, Player player) => Value <= When switch
    {
        Occasion.Rank => player.Get<Career>().highest_rank,
        Occasion.Streak => player.Get<Career>().longest_streak,
        _ => player.Get<Companions>().bonds.Values.Max(tables.LevelOf),
    };
}
