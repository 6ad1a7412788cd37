using Zuvanta.Tests.Match;

namespace Zuvanta.Tests;

/// <summary>Many ranked matches in a row, in which the connections of both players break at any moment.</summary>
public sealed class OnlineSoakTests : OnlineStage
{
    /// <summary>Seconds between two mishaps of the same player, more or less.</summary>
    const double Calm = 60;

    readonly Rival rival;

    public OnlineSoakTests()
    {
        rival = NewRival();
        GiveUpAfter(TimeSpan.FromSeconds(1));
        StartGame();
    }

    public override void Dispose()
    {
        rival.Dispose();
        base.Dispose();
    }

    /// <summary>The game has come back too late, and the other player has ended the match alone.</summary>
    static bool IsBackAtTab => Stage.Find<BattleCanvas>() is { m_mode: ControllerBase.MODE_MAIN }
        && OutGameAPIDataManager.instance!.userDataFromServer!.user_data.resume_online != true && !BattleNetworkManagger.GetInstance().Matching.IsShow;

    [Fact]
    public void Matches_end_alike_on_both_sides_whatever_breaks()
    {
        int matches = SoakTests.CountMatches(usual: 1);
        for (int number = 0; number < matches; number++) Play(new Random(number));
    }

    void Play(Random random)
    {
        Assert.True(Arrival.PassTo(driver, "tamsuBattleButton"));
        rival.Connect();
        Tap("tamsuBattleButton");
        PlayUntil(static () => Match != null);
        double ownMishap = Next(), otherMishap = Next(), otherReturn = double.MaxValue;
        PlayUntil(() =>
        {
            if (Stage.Time > ownMishap)
            {
                CutCable();
                ownMishap = Next();
            }
            if (Stage.Time > otherMishap)
            {
                rival.Cut();
                (otherMishap, otherReturn) = (double.MaxValue, Stage.Time + random.Next(30));
            }
            if (Stage.Time > otherReturn)
            {
                rival.Connect();
                (otherMishap, otherReturn) = (Next(), double.MaxValue);
            }
            return IsAtResult || IsBackAtTab;
        });
        if (IsAtResult)
        {
            Assert.Equal(Points[GlobalStates.GetPlayerTeban()], Match!.networkResultData!.last_mon);
            // Whoever wasn't there at the end has seen only a part.
            if (rival.IsOver) Assert.Equal(rival.Points, Points);
            LeaveResult();
            PlayUntil(static () => IsBackAtTab);
        }
        rival.Cut();

        double Next() => Stage.Time + random.NextDouble() * 2 * Calm;
    }
}
