using Zuvanta.Match;
using Zuvanta.Results;

namespace Zuvanta.Tests.Match;

/// <summary>The own player gives up.</summary>
public sealed class ResignTests
{
    /// <summary>Long enough for anything that was under way to come back.</summary>
    const float Later = 20;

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
        Assert.True(match.Driver.WaitUntil(() => match.Game.activeMode == GameKoikoi2.Mode.GiveUp));
        int moves = GlobalStates.think.m_bw.GetGameLength();

        Assert.True(match.Driver.WaitUntil(static () => PointView2.GetInstance() is { activeMode: PointView2.Mode.Main }));
        match.Driver.Wait(Later);
        Assert.Equal(GameKoikoi2.Mode.GiveUp, match.Game.activeMode);
        Assert.Equal(moves, GlobalStates.think.m_bw.GetGameLength());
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
        return match;
    }

    static void Resign(TableMatch match)
    {
        Press(match, "MenuButton");
        Press(match, "main_button_resign");
        Press(match, GameResignSelect.ResignButton);
    }

    static void Press(TableMatch match, string button)
    {
        Assert.True(match.Driver.WaitUntil(() => Driver.Find(button) is { } found && found.Get<Button>()!.IsUsable && Driver.IsReachable(found)), button);
        match.Driver.Tap(button);
        match.Driver.Wait(0.2f);
    }
}
