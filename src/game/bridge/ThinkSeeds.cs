namespace Zuvanta.Bridge;

// Which deals a match gets.
public sealed partial class Think
{
    const int CompetitionRounds = 8;

    /// <summary>Any deal.</summary>
    public static uint GetSeed() => (uint)Random.Shared.Next();

    /// <inheritdoc cref="GetSeed"/>
    public static uint GetSeedNetworkFriends(RuleType ruleType) => GetSeed();

    /// <summary>A deal that no hand ends early.</summary>
    public static uint GetSeedTraining(int playouts, RuleType ruleType) =>
        GetEngineNotHasEarlyRoundEnd(GetRules(ruleType), playouts, new()).GetSeed();

    /// <inheritdoc cref="GetSeedTraining"/>
    public static uint GetSeedWinCountOver(int playouts, RuleType ruleType) => GetSeedTraining(playouts, ruleType);

    /// <summary>A deal for all rounds that a competition can have.</summary>
    public static uint GetSeedSettingCompetition(RuleType ruleType)
    {
        var rules = GetRules(ruleType);
        rules.SetRounds(CompetitionRounds);
        return GetEngineNotHasEarlyRoundEnd(rules, 1, new()).GetSeed();
    }

    /// <summary>A deal that favours nobody by much: the win rate lies between the given one and its opposite, if such a deal is found in time.</summary>
    public static uint GetSeedMild(int playouts, float svrWR, int checkMax, RuleType ruleType)
    {
        var rules = GetRules(ruleType);
        var evaluation = new Brimwell.CSeedEvaluation();
        for (int count = 1; ; count++)
        {
            uint seed = GetEngineNotHasEarlyRoundEnd(rules, playouts, evaluation).GetSeed();
            if (count >= checkMax || isCompareAndWinRate(evaluation.winRate, svrWR)) return seed;
        }
    }

    /// <summary>A deal that favours a seat as much as asked; after too many tries the best one seen.</summary>
    public static uint GetSeedNetworkBot(int playerTeban, int playouts, float svrWR, float svrFS, int svrUse, int checkMax, RuleType ruleType)
    {
        var rules = GetRules(ruleType);
        var evaluation = new Brimwell.CSeedEvaluation();
        float best = 0.5f;
        uint? kept = null;
        for (int count = 1; ; count++)
        {
            uint seed = GetEngineNotHasEarlyRoundEnd(rules, playouts, evaluation).GetSeed();
            kept ??= seed;
            if (CompareOver(best, evaluation.winRate, playerTeban))
            {
                kept = seed;
                best = evaluation.winRate;
            }
            if (count >= checkMax) return kept.Value;
            if (isCompareOverWinRate(evaluation.winRate, svrWR, playerTeban)
                && isCompareOverFinalScore(evaluation.finalScore, svrFS, playerTeban)
                && isCompareAllScoreWin(svrUse, evaluation.roundValues, playerTeban)) return seed;
        }
    }

    /// <summary>Draws deals until none of the rounds ends by its deal alone.</summary>
    public static Brimwell GetEngineNotHasEarlyRoundEnd(CRules rules, int playouts, Brimwell.CSeedEvaluation se)
    {
        while (true)
        {
            var engine = new Brimwell(rules, GetSeed());
            engine.GetCurrentSeedEvaluation(playouts, se);
            if (!se.hasEarlyRoundEnd) return engine;
        }
    }

    public static bool isRuleSettingCompetition(RuleType ruleType) =>
        ruleType == RuleType.Koikoi && GlobalStates.gameStates.IsNetworkGame() && GlobalStates.networkDataRoomObj.IsCompetition();

    public static bool CompareOver(float value0, float value1, int playerTeban) => playerTeban == 1 ? value0 > value1 : value0 < value1;

    public static bool isCompareOverWinRate(float engValue, float svrValue, int judgePlayer) =>
        judgePlayer == 0 ? engValue >= svrValue : engValue <= 1 - svrValue;

    public static bool isCompareAndWinRate(float engValue, float svrValue) => engValue <= svrValue && engValue >= 1 - svrValue;

    public static bool isCompareOverFinalScore(float engValue, float svrValue, int judgePlayer) =>
        judgePlayer == 0 ? engValue >= svrValue : engValue <= -svrValue;

    /// <summary>Whether no round goes against the judged seat, if that is asked for at all.</summary>
    public static bool isCompareAllScoreWin(int use, float[] roundValues, int judgePlayer) =>
        use <= 0 || roundValues.All(value => judgePlayer == 0 ? value >= 0 : value <= 0);
}
