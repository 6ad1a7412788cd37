/*
 * Checks the points promised to a winner, first against fixed cases and then against the engine.
 * The second test plays 60 seeded games to their end, notes the promise before an action and
 * compares it with what the engine adds to the score when the round is stopped.
 */
namespace Zuvanta.Tests;

public sealed class RoundPointsTests
{
    /// <summary>
    /// The two doublings multiply: 7 points become 14 and, after a koi-koi of the other, 28. Three
    /// calls double no more than one does, so 6 points give 12.
    /// </summary>
    [Theory]
    [InlineData(7, true, true, 0, 14)]
    [InlineData(6, true, true, 1, 12)]
    [InlineData(6, false, true, 3, 12)]
    [InlineData(7, true, true, 1, 28)]
    [InlineData(7, true, false, 1, 14)]
    [InlineData(7, false, true, 0, 7)]
    [InlineData(0, true, true, 1, 0)]
    public void Seven_points_and_the_others_koikoi_double(int sum, bool over7, bool after, int opponentKoikoi, int total)
    {
        var points = RoundPoints.Of(sum, new RuleSettingKoikoi(false) { over7 = over7, after = after }, opponentKoikoi);
        Assert.Equal(total, points.Total);
    }

    [Fact]
    public void The_engine_pays_what_the_player_was_promised()
    {
        var think = GlobalStates.think;
        var states = GlobalStates.gameStates;
        int doubled = 0;
        for (uint seed = 1; seed <= 60; seed++)
        {
            states.Init(Think.RuleType.Koikoi, false);
            think.Init(Think.RuleType.Koikoi, seed);
            for (think.GetStatus(); think.m_gameState != GameState.GameOver; think.GetStatus())
            {
                int player = think.m_playerToMove, round = think.m_currentRound;
                bool decides = think.FindAction(Brimwell.ACTION_KOIKOI) && think.FindAction(Brimwell.ACTION_SYOBU);
                ulong action = think.IsTeYaku() ? 0 : think.SelectAction(0);
                // Now and then somebody is bolder than the computer would be.
                if (decides && (seed + (uint)think.m_gameLength) % 2 == 0) action = Brimwell.ACTION_KOIKOI;
                int before = think.m_bw.GetScore(round, player);
                // The promise and the score before must be read ahead of MakeAction, which changes
                // the state both depend on.
                var promised = RoundPoints.Of(player);
                think.m_bw.MakeAction(action);
                // The test itself counts the calls in the game states here, and clears them below
                // once the engine has moved to another round.
                if (decides && action == Brimwell.ACTION_KOIKOI) states.koikoiCount[player]++;
                if (decides && action == Brimwell.ACTION_SYOBU)
                {
                    Assert.Equal(promised.Total, think.m_bw.GetScore(round, player) - before);
                    if (promised.IsAfter) doubled++;
                }
                if (think.m_bw.GetCurrentRound() != round) Array.Clear(states.koikoiCount);
            }
        }
        // Without this the test could pass on games in which the doubling after a koi-koi hardly
        // occurred.
        Assert.True(doubled > 3, $"Only {doubled} rounds were won after the other's koi-koi.");
    }
}
