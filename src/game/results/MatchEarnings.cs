using BonusItem = Zuvanta.Online.NetworkGame.ResutData.BonusItem;

namespace Zuvanta.Results;

/// <summary>What a match has earned by the server's reply.</summary>
/// <param name="Points">Of an event.</param>
public sealed record MatchEarnings(int Coins, int Gems, int Points, bool IsEvent, IReadOnlyList<BonusItem> Items)
{
    /// <summary>The rank score after the match; none if it doesn't count for the rank.</summary>
    public int? Score { get; init; }

    public bool HasCoins => IsEvent || Coins > 0 || Gems > 0;

    /// <summary>None without a valid reply.</summary>
    public static MatchEarnings? Of(NetworkGame.ResutData? result)
    {
        if (result is not { err: 0 }) return null;
        int points = result.event_point_A != 0 ? result.event_point_A : result.event_point_B;
        return new(result.zeni, result.free_gem, points, result.event_point_A > 0 || result.event_point_B > 0, result.bonus_item)
        {
            Score = result.battle_score < 0 ? null : result.battle_score,
        };
    }

    /// <inheritdoc cref="Of(NetworkGame.ResutData)"/>
    public static MatchEarnings? Of(NetworkGame.RaidBattleEndData? result) => result is { err: 0 } ? new(result.zeni, 0, 0, false, result.bonus_item) : null;

    /// <summary>Those of the match that has just ended.</summary>
    public static MatchEarnings? OfMatch()
    {
        var match = GameKoikoi2.GetInstance();
        return GlobalStates.gameStates.IsRaidBattleGame() ? Of(match?.raidBattleEndData) : Of(match?.networkResultData);
    }
}
