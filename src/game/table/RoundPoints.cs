namespace Zuvanta.Table;

/// <summary>What a player's yaku are worth in this round: their sum, which of the two doublings apply, and the result.</summary>
public readonly record struct RoundPoints(int Sum, bool IsOver7, bool IsAfter)
{
    public int Total => Sum * (IsOver7 ? 2 : 1) * (IsAfter ? 2 : 1);

    /// <summary>The points of a player as the table stands now.</summary>
    public static RoundPoints Of(int player)
    {
        var yaku = GlobalStates.think.m_yakuMatch;
        int sum = 0;
        for (int i = 0; i < yaku.GetLength(1); i++) sum += yaku[player, i];
        var states = GlobalStates.gameStates;
        return Of(sum, states.GetRuleSettingKoikoi(), states.koikoiCount[1 - player]);
    }

    /// <param name="opponentKoikoi">How often the other player has called koi-koi in this round.</param>
    public static RoundPoints Of(int sum, RuleSettingKoikoi rules, int opponentKoikoi) =>
        new(sum, rules.GetDoubleThreshold() is > 0 and var threshold && sum >= threshold, rules.after && sum >= 1 && opponentKoikoi >= 1);
}
