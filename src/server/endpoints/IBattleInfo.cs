namespace Zuvanta.Server.Endpoints;

/// <summary>Something that can be played or looked at beside ranked matches: festivals, the competition, rankings. A new one needs nothing but a class.</summary>
interface IBattleInfo
{
    /// <summary>Adds to what the player's game is told whenever she comes to a place where one plays.</summary>
    void Tell(Call call, GetBattleInfoResponse info);
}
