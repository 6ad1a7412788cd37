namespace Zuvanta.Match;

// The end of a round: koi-koi or not, the result, the next round.
public sealed partial class GameKoikoi2
{
    /// <summary>Whether the match has played all its rounds.</summary>
    public static bool IsEngineGameEnd() =>
        think().m_bw.GetGameState() == GameState.GameOver || think().m_bw.GetCurrentRound() > GetRuleSetting().GetRounds(true);

    /// <summary>The own total after the last finished round, or in the one that was given up.</summary>
    public static int GetScore(bool isGiveUp) => GetScore(isGiveUp, GlobalStates.GetPlayerTeban());

    /// <inheritdoc cref="GetScore(bool)"/>
    public static int GetScore(bool isGiveUp, int player) => think().m_bw.GetScore(think().m_bw.GetCurrentRound() - (isGiveUp ? 0 : 1), player);

    /// <summary>The points that a player won in each round, 0 for those to come.</summary>
    public static List<int> GetRoundScore(int teban)
    {
        var bw = think().m_bw;
        var points = new List<int>();
        int total = 0;
        for (int round = 1; round <= GetRuleSetting().GetRounds(true); round++)
        {
            int after = round <= bw.GetCurrentRound() ? bw.GetScore(round, teban) : total;
            points.Add(after - total);
            total = after;
        }
        return points;
    }
}
