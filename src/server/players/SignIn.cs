using Zuvanta.Server.Accounts;
using Zuvanta.Server.Hosting;

namespace Zuvanta.Server.Players;

/// <summary>The moment in which a player comes in.</summary>
static class SignIn
{
    /// <summary>A reply may be lost: whoever signs in again within this time is told of the same bonus again.</summary>
    static readonly TimeSpan retryTime = TimeSpan.FromMinutes(1);

    /// <summary>Signs a player in, here only, with the bonus of a new day, and tells all that there is to know.</summary>
    public static AuthorizedUserDataJSONFormat Open(Call call, string user)
    {
        var player = call.Player = call.Find(user);
        string token = Sessions.Open(call.Data, user);
        Housekeeping.Tidy(call.Tables, player);
        var attendance = player.Get<Attendance>();
        long now = call.Now.ToUnixTimeMilliseconds();
        // A clock that was ahead once mustn't keep the bonus back until its time has come.
        if (call.Today != attendance.last_day)
        {
            attendance.days++;
            attendance.last_day = call.Today;
            attendance.step = (attendance.step + 1) % call.Tables.LoginBonus.Days.Length;
            attendance.given = now;
            var day = call.Tables.LoginBonus.Days[attendance.step];
            Gifts.Give(player, day.Item, day.Count);
        }
        var data = Snapshot.Of(call, player);
        if (Math.Abs(now - attendance.given) < retryTime.TotalMilliseconds) data.login_bonus_info = [SheetOf(call, attendance.step)];
        return new()
        {
            user_id = user,
            user_data = data,
            movie_url = call.Settings.MovieUrl,
            online_svr_url = call.Settings.BattleServerUrl is { Length: > 0 } elsewhere ? elsewhere : call.Address,
            csrf_token = token,
            authorize_time = now,
            server_time = now,
        };
    }

    static JSONLoginBonusInfo SheetOf(Call call, int step) => new()
    {
        bonus_id = call.Tables.LoginBonus.Id,
        bonus_item = [.. call.Tables.LoginBonus.Days.Select(day => call.Tables.Describe<ItemDataJSONFormat>(day.Item, day.Count))],
        step = step,
    };
}
