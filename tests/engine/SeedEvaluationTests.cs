/*
 * Checks BW_GetSeedEvaluation, which rates the deals of a seed under given rules. Evaluate passes
 * the rules as a record, asks for 200 play-outs and unpacks the answer; the tests compare its
 * parts for normal matches, early ends and games without a limit of rounds.
 */
using System.Runtime.InteropServices;

namespace Zuvanta.Engine.Tests;

public sealed class SeedEvaluationTests
{
    [Fact]
    public void Deals_of_a_seed_always_have_the_same_worth()
    {
        Assert.Equal(0.805f, Evaluate(TestRules.Match(), out float[] rounds, out float final, out bool early));
        // Averages over 200 play-outs are multiples of 1/200, hence the rounding to whole numbers.
        // The rounds add up to the final value: 1281 + 842 + 3 = 2126, and 2126 / 200 = 10.63.
        Assert.Equal([1281, 842, 3], rounds.Select(value => MathF.Round(value * 200)));
        Assert.Equal(10.63f, final);
        Assert.False(early);
    }

    [Fact]
    public void Rounds_after_an_early_end_count_nothing()
    {
        var rules = TestRules.Match().With((3, 8), (8, 1), (9, 1));
        Assert.Equal(0.805f, Evaluate(rules, out float[] rounds, out float final, out _));
        Assert.Equal([14.62f, 0.38f, 0, 0, 0, 0, 0, 0], rounds);
        Assert.Equal(15, final);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    public void Game_without_a_round_limit_is_decided_by_its_starting_points(int startPoints)
    {
        var rules = TestRules.Match().With((3, 0), (8, startPoints), (9, startPoints / 2));
        Assert.Equal(startPoints == 0 ? 0 : 1, Evaluate(rules, out float[] rounds, out float final, out _));
        Assert.Empty(rounds);
        Assert.Equal(0, final);
    }

    [Fact]
    public void Game_that_nobody_can_lose_is_given_up()
    {
        // No yaku is switched on, so nobody loses the 20 starting points. The evaluation must
        // still return, with a worth of 0.
        var rules = new CRules { Players = 2, PlayerCards = 8, TableCards = 8, fKoiKoi = true }.With((8, 20), (9, 20));
        Assert.Equal(0, Evaluate(rules, out _, out _, out bool early));
        Assert.False(early);
    }

    [Fact]
    public void Early_round_ends_are_reported()
    {
        var rules = TestRules.Match();
        // Looks for the first seed whose deal does not lead to a hand move.
        uint seed = 0;
        while (new CFullState(rules, seed).State == GameState.HandMove) seed++;
        Evaluate(rules, out _, out _, out bool early, seed);
        Assert.True(early);
    }

    static float Evaluate(CRules rules, out float[] rounds, out float final, out bool early, uint seed = 1)
    {
        byte[] record = new byte[LibBrimwell.RulesSize], evaluation = new byte[LibBrimwell.SeedEvaluationSize];
        rules.CopyTo(record);
        LibBrimwell.BW_GetSeedEvaluation(record, seed, 200, evaluation);

        // The same bytes are read as floats and as integers: seed, worth, number of rounds, the
        // rounds, final value, early flag. The last two move with the length of the list: for 3
        // rounds they are at 6 and 7.
        var floats = MemoryMarshal.Cast<byte, float>(evaluation);
        var numbers = MemoryMarshal.Cast<byte, int>(evaluation);
        Assert.Equal((int)seed, numbers[0]);
        int count = numbers[2];
        rounds = floats.Slice(3, count).ToArray();
        final = floats[3 + count];
        early = numbers[4 + count] != 0;
        return floats[1];
    }
}
