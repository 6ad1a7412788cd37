/*
 * Answers whether a game is too old and what time the server has, and hands out the password for
 * assets. The two checks give the same answer, one for games without a player and one for players.
 */
namespace Zuvanta.Server.Endpoints;

/// <summary>Tells games whether they can play here now.</summary>
sealed class CheckEndpoints : IEndpointFamily
{
    /// <summary>Games before this version have to be renewed.</summary>
    const int OldestVersion = 57;

    public void Declare(EndpointList list)
    {
        list.Get("check/system", Access.Game, CheckSystem);
        list.Get("check/user_system", Access.Player, CheckUserSystem);
        list.Get("crypt/asset_str", Access.Game, static call => new AssetPasswordResult { crypt_password = call.Settings.ContentPassword });
    }

    static SystemCheckResult CheckSystem(Call call) => new() { version_up = IsOld(call), server_time = call.Now.ToUnixTimeMilliseconds() };

    static UserSystemResult CheckUserSystem(Call call) => new() { version_up = IsOld(call), server_time = call.Now.ToUnixTimeMilliseconds() };

    /// <summary>
    /// Version 56 is old and 57 isn't. A missing or unreadable version doesn't count as old.
    /// </summary>
    static bool IsOld(Call call) => int.TryParse(call.Query("version_code"), out int version) && version < OldestVersion;
}
