/*
 * Checks which option values come back from the player's folder, and how a volume step becomes
 * decibels.
 */
namespace Zuvanta.Tests;

public sealed class OptionsTests : IDisposable
{
    readonly PlayerFolder player = new();

    public void Dispose() => player.Dispose();

    [Fact]
    public void Options_come_back_within_their_limits()
    {
        var options = new GameConfig2 { volumeBGM = 2, guide = false, playSpeed = 9, roundMode = RuleSettingKoikoi.RoundMode.Month12 };
        options.Save();
        var read = new GameConfig2();
        read.Load();
        Assert.Equal((2, false, 2, RuleSettingKoikoi.RoundMode.Month3), (read.volumeBGM, read.guide, read.playSpeed, read.roundMode));
        // A second Load on the same object doesn't bring the saved 2 back.
        read.volumeBGM = 7;
        read.Load();
        Assert.Equal(7, read.volumeBGM);
    }

    /// <summary>
    /// Steps 1 and 6 follow 20 * log10(step / 10), so 6 gives -4.437. Step 0 has no logarithm and
    /// gets -80; 11 stays at 0.
    /// </summary>
    [Theory]
    [InlineData(0, -80)]
    [InlineData(1, -20)]
    [InlineData(6, -4.437)]
    [InlineData(11, 0)]
    public void Volume_steps_are_decibels(int step, double decibels) => Assert.Equal(decibels, GameConfig2.GetVolumeDB(step), 3);
}
