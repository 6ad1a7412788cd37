namespace Zuvanta.Match;

// Which deals a match gets.
public sealed partial class GameKoikoi2
{
    public EngineRlueSeverInfo m_engineRlueServerInfo { get; private set; } = new();

    /// <summary>The deal of a new game, as its kind asks for.</summary>
    public uint GetSeedFromServerInfo()
    {
        const Think.RuleType koikoi = Think.RuleType.Koikoi;
        if (GetGameStates().IsStoryBattleGame()) return GetSeedStory(Settings.story_seed_mode);
        if (Think.isRuleSettingCompetition(koikoi)) return Think.GetSeedSettingCompetition(koikoi);
        setEngineRuleServerInfo();
        var info = m_engineRlueServerInfo;
        var room = GlobalStates.networkDataRoomObj;
        int playouts = info.engine_rule_playouts_v0;
        if (GetGameStates().IsTrainingGame()) return Think.GetSeedTraining(playouts, koikoi);
        if (room.friend) return Think.GetSeedNetworkFriends(koikoi);
        if (room.bot && info.com_bias_v0 != 0)
        {
            int own = GlobalStates.GetPlayerTeban();
            return Think.GetSeedNetworkBot(info.com_bias_v0 > 0 ? own : 1 - own, playouts,
                info.engine_rule_rank1_v0, info.engine_rule_rank1_v1, info.engine_rule_rank1_v2, info.sheed_check_max, koikoi);
        }
        bool bothOnStreak = Math.Min(info.renzoku_win_cnt_0, info.renzoku_win_cnt_1) >= info.engine_rule_win_v0;
        return !room.bot && bothOnStreak
            ? Think.GetSeedWinCountOver(playouts, koikoi)
            : Think.GetSeedMild(playouts, info.engine_rule_normal_v0, info.sheed_check_max, koikoi);
    }

    public static uint GetSeedStory(GameStates2.StorySeedMode seedMode) => seedMode switch
    {
        GameStates2.StorySeedMode.Rank1Com => Think.GetSeedNetworkBot(GlobalStates.GetPlayerTeban(), 200, 0.7f, 10, 1, 100, Think.RuleType.Koikoi),
        GameStates2.StorySeedMode.Friend => Think.GetSeedNetworkFriends(Think.RuleType.Koikoi),
        GameStates2.StorySeedMode.Normal => Think.GetSeedTraining(1, Think.RuleType.Koikoi),
        _ => Think.GetSeed(),
    };

    /// <summary>Takes over what the room says about deals. What it leaves out stays, unless it says nothing at all.</summary>
    public void setEngineRuleServerInfo()
    {
        var room = GlobalStates.networkDataRoomObj;
        var told = room.engine_rule;
        if (told.engine_rule_playouts.Count == 0)
        {
            m_engineRlueServerInfo = new();
            return;
        }
        static float Told(Dictionary<string, float> values, int index, float present) => values.GetValueOrDefault($"value{index}", present);

        var info = m_engineRlueServerInfo;
        info.engine_rule_playouts_v0 = (int)Told(told.engine_rule_playouts, 0, info.engine_rule_playouts_v0);
        info.engine_rule_win_v0 = (int)Told(told.engine_rule_win, 0, info.engine_rule_win_v0);
        info.engine_rule_lose_v0 = (int)Told(told.engine_rule_lose, 0, info.engine_rule_lose_v0);
        info.engine_rule_lose_v1 = (int)Told(told.engine_rule_lose, 1, info.engine_rule_lose_v1);
        info.engine_rule_lose_v2 = (int)Told(told.engine_rule_lose, 2, info.engine_rule_lose_v2);
        info.engine_rule_normal_v0 = Told(told.engine_rule_normal, 0, info.engine_rule_normal_v0);
        info.engine_rule_rank1_v0 = Told(told.engine_rule_rank1, 0, info.engine_rule_rank1_v0);
        info.engine_rule_rank1_v1 = Told(told.engine_rule_rank1, 1, info.engine_rule_rank1_v1);
        info.engine_rule_rank1_v2 = (int)Told(told.engine_rule_rank1, 2, info.engine_rule_rank1_v2);
        info.sheed_check_max = (int)Told(told.sheed_check_max, 0, info.sheed_check_max);
        info.com_bias_v0 = (int)Told(told.com_bias, 0, info.com_bias_v0);

        NetworkDataRoomObj.Streaks? StreaksOf(int teban) => told.battle_record.GetValueOrDefault(room.client_param.teban_uid.ElementAtOrDefault(teban) ?? "");
        if (StreaksOf(0) is { } first) (info.renzoku_win_cnt_0, info.renzoku_lose_cnt_0) = (first.renzoku_win_cnt, first.renzoku_lose_cnt);
        if (StreaksOf(1) is { } second) (info.renzoku_win_cnt_1, info.renzoku_lose_cnt_1) = (second.renzoku_win_cnt, second.renzoku_lose_cnt);
    }

    /// <summary>How the server wants deals to be chosen, and what it says about the players.</summary>
    public sealed class EngineRlueSeverInfo
    {
        public int engine_rule_playouts_v0 = 200;

        /// <summary>Wins in a row from which a player counts as being on a streak.</summary>
        public int engine_rule_win_v0 = 3;

        /// <summary>The same for defeats. No choice of deals asks for them yet.</summary>
        public int engine_rule_lose_v0 = 5, engine_rule_lose_v1, engine_rule_lose_v2 = 2;

        /// <summary>Win rate that a fair deal may reach.</summary>
        public float engine_rule_normal_v0 = 0.6f;

        // What a deal has to promise the seat that it favours: win rate, points, and no lost round.
        public float engine_rule_rank1_v0 = 0.7f;
        public float engine_rule_rank1_v1 = 10;
        public int engine_rule_rank1_v2 = 1;

        /// <summary>Most deals that are looked at.</summary>
        public int sheed_check_max = 100;

        /// <summary>Above 0 deals favour the own seat against a computer, below 0 the other.</summary>
        public int com_bias_v0;

        /// <summary>Matches won and lost in a row by the player of each turn index.</summary>
        public int renzoku_win_cnt_0, renzoku_win_cnt_1, renzoku_lose_cnt_0, renzoku_lose_cnt_1;
    }
}
