namespace Zuvanta.Match;

// The task that a room may set its players. How far they are travels with every move, in what the mover tells of the table.
public sealed partial class GameKoikoi2
{
    static ExtraRule RuleExtraType => GetGameStates().IsNetworkGame() ? (ExtraRule)RuleExtra.rule_type : ExtraRule.None;

    static NetworkDataRoomObj.RuleExtra RuleExtra => GlobalStates.networkDataRoomObj.rule_extra;

    static NetworkPutExtraData Progress => GlobalStates.networkDataRoomObj.client_param.extra;

    public static void RuleExtraRoundInit()
    {
        if (RuleExtraType is ExtraRule.CallInRow or ExtraRule.AnswerCall) Array.Clear(Progress.continuousKoikoiCount);
    }

    /// <summary>Looks at the yaku after a player's capture; true if the task has been done by it.</summary>
    public static bool RuleExtraCheckYaku(int player)
    {
        var yaku = RuleExtra.rule_yaku;
        if (yaku == Yakus.Unknown) return false;
        int points = think().m_yakuMatch[player, (int)yaku];
        switch (RuleExtraType)
        {
            case ExtraRule.MakeYaku when points > 0:
                return ++Progress.ruleExtraCount[player] >= RuleExtra.rule_num && CompleteRuleExtra(player);
            case ExtraRule.AvoidYaku when points > 0:
                Progress.ruleExtraCount[player]++;
                return false;
            case ExtraRule.MakeLargeYaku:
                return GlobalStates.gameStates.GetRuleSettingKoikoi().CountCards(yaku, points) >= RuleExtra.rule_num && CompleteRuleExtra(player);
            default:
                return false;
        }
    }

    /// <summary>Counts a call of koi-koi; true if the task has been done by it.</summary>
    public static bool RuleExtraCheckKoikoi(int player)
    {
        var type = RuleExtraType;
        if (type is not (ExtraRule.CallInRow or ExtraRule.AnswerCall)) return false;
        int[] row = Progress.continuousKoikoiCount;
        bool isAnswer = row[1 - player] > 0;
        row[player]++;
        row[1 - player] = 0;
        int count = type == ExtraRule.CallInRow ? row[player] : isAnswer ? ++Progress.ruleExtraCount[player] : 0;
        return count > 0 && count >= RuleExtra.rule_num && CompleteRuleExtra(player);
    }

    /// <summary>Settles the tasks that only the end of the match can decide.</summary>
    public static void RuleExtraCheckLast(bool isGiveUp)
    {
        for (int player = 0; player < PLAYER_MAX; player++)
        {
            bool isDone = RuleExtraType switch
            {
                ExtraRule.AvoidYaku => Progress.ruleExtraCount[player] == 0,
                ExtraRule.Points => GetScore(isGiveUp, player) >= RuleExtra.rule_num,
                _ => false,
            };
            if (isDone) CompleteRuleExtra(player);
        }
    }

    /// <summary>False if the player had done it before.</summary>
    static bool CompleteRuleExtra(int player)
    {
        bool isNew = !Progress.ruleExtraComplete[player];
        Progress.ruleExtraComplete[player] = true;
        return isNew;
    }

    enum ExtraRule
    {
        None,

        /// <summary>Make a yaku so many times.</summary>
        MakeYaku,

        /// <summary>Never make a yaku.</summary>
        AvoidYaku,

        /// <summary>Make a yaku with so many cards.</summary>
        MakeLargeYaku,

        /// <summary>Call koi-koi so many times in a row within a round.</summary>
        CallInRow,

        /// <summary>Answer koi-koi with koi-koi so many times.</summary>
        AnswerCall,

        /// <summary>End the match with so many points.</summary>
        Points,
    }
}
