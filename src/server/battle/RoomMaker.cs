using Zuvanta.Online;

namespace Zuvanta.Server.Battle;

/// <summary>Sets up matches: who sits where, how everybody appears, and how strong a computer player is.</summary>
static class RoomMaker
{
    /// <summary>Seconds that games may take for a move. They play by themselves before that.</summary>
    const int MoveSeconds = 120;

    /// <summary>Seconds after which a turn is played for a player who does nothing.</summary>
    const int TurnSeconds = 30;

    static readonly Dictionary<string, float> zero = new() { ["value0"] = 0 };

    /// <param name="guest">None for a match against a computer player.</param>
    public static RoomRecord Make(Work work, MatchTerms terms, string owner, string? guest)
    {
        var contest = Contest.Find(work, terms.Contest);
        string? computer = guest == null ? PickComputer(work, OutfitOf(work, contest, work.Find(owner))).Id : null;
        string[] users = [owner, guest ?? computer!];
        string[] seats = [.. users];
        Random.Shared.Shuffle(seats);
        long now = work.Now.ToUnixTimeMilliseconds();
        var record = new RoomRecord
        {
            room_id = Secret.NewToken(),
            room_type = terms.RoomType,
            event_id = terms.Contest,
            game_count = terms.Rounds,
            owner_uid = owner,
            uid = users,
            create_time = now,
            last_access_time = now,
            start_time = now,
            bot = computer != null,
            bot_uid = computer ?? "",
            max_moti_sec = MoveSeconds,
            moti_sec = users.ToDictionary(static user => user, static _ => MoveSeconds),
            moti_sec_limit = users.ToDictionary(static user => user, static _ => MoveSeconds),
            auto_bot = !terms.IsFriendly,
            friend = terms.IsFriendly,
            client_param = { now_teban = seats[0], teban_uid = seats, teban = seats.Index().ToDictionary(static seat => seat.Item, static seat => seat.Index) },
            engine_rule = NewRules(),
        };
        foreach (string user in users)
        {
            if (user == computer) AddComputer(work, record, contest, owner);
            else AddPlayer(work, record, contest, user);
        }
        foreach (string user in users.Where(user => user != computer)) contest?.Begin(work, work.Find(user), record);
        return record;
    }

    /// <summary>Who a player is, as her own game is told when she comes.</summary>
    public static object Describe(Work work, string user)
    {
        var player = work.Find(user);
        return new { user_id = user, client_id = "zuvanta", player.Get<Person>().name, rating = RatingOf(player), guest = false, moti_sec = TurnSeconds };
    }

    static void AddPlayer(Work work, RoomRecord record, Contest? contest, string user)
    {
        var player = work.Find(user);
        var career = player.Get<Career>();
        record.user_data![user] = new() { name = player.Get<Person>().name, rating = RatingOf(player) };
        record.setting![user] = Appearance.OfPlayer(work.Tables, player, OutfitOf(work, contest, player));
        record.engine_rule!.battle_record[user] = new() { renzoku_win_cnt = Math.Max(0, career.streak), renzoku_lose_cnt = Math.Max(0, -career.streak) };
    }

    /// <summary>One of those in the rankings, who plays as another girl than the player.</summary>
    static ComputerPlayer PickComputer(Work work, string playersOutfit)
    {
        ComputerPlayer[] others = [.. ComputerPlayer.All(work.Tables).Where(computer => computer.Girl != Companions.GirlOf(playersOutfit))];
        return others[Random.Shared.Next(others.Length)];
    }

    /// <summary>The computer is as strong as the player's rank asks for.</summary>
    static void AddComputer(Work work, RoomRecord record, Contest? contest, string opponent)
    {
        const int levelsOfDress = 2;
        string user = record.bot_uid;
        var player = work.Find(opponent);
        int level = contest?.FindComputerLevel(work, player) ?? work.Tables.Rewards.Score.Computers[player.Get<Career>().rank - 1];
        var computer = ComputerPlayer.Find(work.Tables, user)!;
        record.user_data![user] = new() { name = computer.Name, bot = true, com_level = level };
        var setting = record.setting![user] = Appearance.OfComputer(work.Tables, Appearance.OutfitFor(work.Tables, computer.Girl, level / levelsOfDress));
        (setting.title, setting.badge_info) = (computer.Title, computer.Badges);
        record.engine_rule!.battle_record[user] = new();
    }

    static string OutfitOf(Work work, Contest? contest, Player player) => contest?.FindOutfit(work, player) ?? player.Get<Companions>().main;

    static Dictionary<string, NetworkDataUserInfo.Rating> RatingOf(Player player)
    {
        var career = player.Get<Career>();
        return new()
        {
            ["1"] = new()
            {
                rank = career.rank, rating = career.elo, max_rating = career.elo, cnt_win = career.wins, cnt_lose = career.losses,
                cnt_draw = career.draws,
            },
        };
    }

    /// <summary>Which deals are fair: the numbers with which games look for one.</summary>
    static NetworkDataRoomObj.EngineRule NewRules() => new()
    {
        engine_rule_playouts = new() { ["value0"] = 200 },
        engine_rule_win = new() { ["value0"] = 3 },
        engine_rule_normal = new() { ["value0"] = 0.6f },
        engine_rule_rank1 = new() { ["value0"] = 0.7f, ["value1"] = 10, ["value2"] = 1 },
        sheed_check_max = new() { ["value0"] = 100 },
        com_bias = zero,
    };
}
