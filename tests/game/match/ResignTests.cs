using Zuvanta.Match;
using Zuvanta.Results;

namespace Zuvanta.Tests.Match;

/// <summary>The own player gives up.</summary>
public sealed class ResignTests
{
    /// <summary>Long enough for anything that was under way to come back.</summary>
    const float Later = 20;

    /// <summary>Seconds in which the first round may be over.</summary>
    const double LongestWait = 120;

    [Theory]
    [InlineData(GameKoikoi2.Mode.HandSelect, true)]
    [InlineData(GameKoikoi2.Mode.HandMove, true)]
    [InlineData(GameKoikoi2.Mode.PileOpen, true)]
    [InlineData(GameKoikoi2.Mode.AifudaMove, true)]
    [InlineData(GameKoikoi2.Mode.HandMove, false)]
    [InlineData(GameKoikoi2.Mode.PileOpen, false)]
    [InlineData(GameKoikoi2.Mode.PileMove, false)]
    [InlineData(GameKoikoi2.Mode.AifudaMove, false)]
    public void WheneverItHappensTheMatchStopsAndHasOneResult(GameKoikoi2.Mode mode, bool inOwnTurn)
    {
        var match = new TableMatch(seed: 5);
        match.PlayUntil(() => match.IsIn(mode) && GlobalStates.IsPlayerMove() == inOwnTurn && match.Game.menuButton.Interactable);
        Resign(match);
        CheckResult(match);
    }

    /// <summary>Also while a yaku is announced or a round ends, when the menu closes under the player's finger.</summary>
    [Fact]
    public void AnyFrameWillDo()
    {
        int matches = SoakTests.CountMatches(usual: 3);
        for (int number = 0; number < matches; number++)
        {
            var random = new Random(number);
            var match = new TableMatch((uint)random.Next(), level: random.Next(Think.charactorLevelIDs.Length));
            match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.Branch));
            double moment = Stage.Time + random.NextDouble() * LongestWait;
            match.PlayUntil(() => Stage.Time >= moment && TryResign(match));
            CheckResult(match);
        }
    }

    [Fact]
    public void AfterwardsOneCanPlayAgain()
    {
        var match = Resigned();
        Press(match, "main_button_retry");
        match.PlayUntil(() => GlobalStates.think.m_bw.GetGameLength() > 10 && !match.IsIn(GameKoikoi2.Mode.GiveUp));
        Assert.False(match.Game.IsGameEnd);
    }

    [Fact]
    public void AfterwardsOneCanLeave()
    {
        var match = Resigned();
        Press(match, "main_button_end");
        Assert.True(match.Driver.WaitUntil(static () => Stage.SceneName == OutGameAPIDataManager.outGameSceneName));
    }

    static TableMatch Resigned()
    {
        var match = new TableMatch(seed: 5);
        match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.HandSelect));
        Resign(match);
        WaitForResult(match);
        return match;
    }

    static void Resign(TableMatch match) => Assert.True(TryResign(match));

    /// <summary>False if the match has gone on to where one can't resign.</summary>
    static bool TryResign(TableMatch match) =>
        TryPress(match, "MenuButton") && TryPress(match, "main_button_resign") && TryPress(match, GameResignSelect.ResignButton)
        && match.Driver.WaitUntil(() => match.Game.activeMode == GameKoikoi2.Mode.GiveUp, 1);

    static void CheckResult(TableMatch match)
    {
        int moves = GlobalStates.think.m_bw.GetGameLength();
        WaitForResult(match);
        match.Driver.Wait(Later);
        Assert.Equal(GameKoikoi2.Mode.GiveUp, match.Game.activeMode);
        Assert.Equal(PointView2.Mode.Main, PointView2.GetInstance()!.activeMode);
        Assert.Equal(moves, GlobalStates.think.m_bw.GetGameLength());
    }

    static void WaitForResult(TableMatch match) =>
        Assert.True(match.Driver.WaitUntil(static () => PointView2.GetInstance() is { activeMode: PointView2.Mode.Main }));

    static void Press(TableMatch match, string button) => Assert.True(TryPress(match, button), button);

    static bool TryPress(TableMatch match, string button)
    {
        const float patience = 1;
        if (!match.Driver.WaitUntil(() => Driver.Find(button) is { } found && found.Get<Button>()!.IsUsable && Driver.IsReachable(found), patience)) return false;
        match.Driver.Tap(button);
        match.Driver.Wait(0.2f);
        return true;
    }
}
