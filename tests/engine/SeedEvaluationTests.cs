using System.Runtime.InteropServices;

namespace Zuvanta.Engine.Tests;

public class SeedEvaluationTests
{
    [Fact]
    public void DealsOfASeedAlwaysHaveTheSameWorth()
    {
        Assert.Equal(0.805f, Evaluate(TestRules.Match(), out float[] rounds, out float final, out bool early));
        Assert.Equal([1281, 842, 3], rounds.Select(value => MathF.Round(value * 200)));
        Assert.Equal(10.63f, final);
        Assert.False(early);
    }

    [Fact]
    public void RoundsAfterAnEarlyEndCountNothing()
    {
        var rules = TestRules.Match().With((3, 8), (8, 1), (9, 1));
        Assert.Equal(0.805f, Evaluate(rules, out float[] rounds, out float final, out _));
        Assert.Equal([14.62f, 0.38f, 0, 0, 0, 0, 0, 0], rounds);
        Assert.Equal(15, final);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    public void GameWithoutARoundLimitIsDecidedByItsStartingPoints(int startPoints)
    {
        var rules = TestRules.Match().With((3, 0), (8, startPoints), (9, startPoints / 2));
        Assert.Equal(startPoints == 0 ? 0 : 1, Evaluate(rules, out float[] rounds, out float final, out _));
        Assert.Empty(rounds);
        Assert.Equal(0, final);
    }

    [Fact]
    public void GameThatNobodyCanLoseIsGivenUp()
    {
        var rules = new CRules { Players = 2, PlayerCards = 8, TableCards = 8, fKoiKoi = true }.With((8, 20), (9, 20));
        Assert.Equal(0, Evaluate(rules, out _, out _, out bool early));
        Assert.False(early);
    }

    [Fact]
    public void EarlyRoundEndsAreReported()
    {
        var rules = TestRules.Match();
        uint seed = 0;
        while (new CFullState(rules, seed).State == GameState.HandMove) seed++;
        Evaluate(rules, out _, out _, out bool early, seed);
        Assert.True(early);
    }

    static float Evaluate(CRules rules, out float[] rounds, out float final, out bool early, uint seed = 1)
    {
        byte[] record = new byte[LibBrimwell.RulesSize], evaluation = new byte[512];
        rules.CopyTo(record);
        LibBrimwell.BW_GetSeedEvaluation(record, seed, 200, evaluation);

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
