namespace Zuvanta.Table;

/// <summary>What a player's yaku are worth in this round: their sum, which of the two doublings apply, and the result.</summary>
public readonly record struct RoundPoints(int Sum, bool IsOver7, bool IsAfter)
{
    /// <summary>The sum from which the rule "over 7" doubles.</summary>
    const int Over7Threshold = 7;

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
        new(sum, rules.over7 && sum >= Over7Threshold, rules.after && sum >= 1 && opponentKoikoi >= 1);
}
