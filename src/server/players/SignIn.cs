namespace Zuvanta.Server.Players;

/// <summary>The moment in which a player comes in.</summary>
static class SignIn
{
    /// <summary>Marks a board that isn't the sheet for every day.</summary>
    const int Limited = 1;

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
        int away = call.Today - attendance.last_day;
        // A clock that was ahead once mustn't keep the bonus back until its time has come.
        if (attendance.Begin(call.Today))
        {
            attendance.step = (attendance.step + 1) % call.Tables.Get<LoginBonus>().Days.Length;
            attendance.given = now;
            var day = call.Tables.Get<LoginBonus>().Days[attendance.step];
            Gifts.Give(call.Tables, player, day);
            StampBoards(call.Tables, player, attendance, away);
        }
        new Shrine(call, player).DrawOverdue();
        Goals.Begin(call, player);
        Feasts.Celebrate(call, player);
        player.Get<Box>().Deliver(call, player);
        var data = Snapshot.Of(call, player);
        if (Math.Abs(now - attendance.given) < retryTime.TotalMilliseconds)
        {
            data.login_bonus_info =
            [
                SheetOf(call.Tables, call.Tables.Get<LoginBonus>().Id, call.Tables.Get<LoginBonus>().Days, attendance.step),
                .. call.Tables.Get<BoardTable>().Where(board => attendance.stamped.ContainsKey(board.Id))
                    .Select(board => BoardOf(call.Tables, board, attendance.stamped[board.Id])),
            ];
            data.appeal = FestivalNews.Announce(call, player);
        }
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

    static void StampBoards(GameTables tables, Player player, Attendance attendance, int away)
    {
        attendance.stamped = [];
        foreach (var board in tables.Get<BoardTable>())
        {
            bool begins = board.Newcomers && attendance.days == 2 || board.Away > 0 && attendance.days > 1 && away >= board.Away;
            if (begins) attendance.boards[board.Id] = 0;
            if (!attendance.boards.TryGetValue(board.Id, out int place)) continue;
            attendance.stamped[board.Id] = place;
            Gifts.Give(tables, player, board.Days[place]);
            if (++place < board.Days.Length) attendance.boards[board.Id] = place;
            else attendance.boards.Remove(board.Id);
        }
    }

    static JSONLoginBonusInfo SheetOf(GameTables tables, string id, Gift[] days, int step) => new()
    {
        bonus_id = id,
        bonus_item = [.. days.Select(day => Gifts.Describe(tables, day))],
        step = step,
    };

    static JSONLoginBonusInfo BoardOf(GameTables tables, Board board, int step)
    {
        var sheet = SheetOf(tables, board.Id, board.Days, step);
        (sheet.text, sheet.type) = (board.Text, Limited);
        return sheet;
    }
}
