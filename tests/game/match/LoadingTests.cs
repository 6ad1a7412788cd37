namespace Zuvanta.Tests.Match;

public sealed class LoadingTests
{
    /// <summary>Both need the server's settings, and there is no server. A story would take the match for drawn.</summary>
    [Theory]
    [InlineData(GameStates2.GameMode.Training)]
    [InlineData(GameStates2.GameMode.StoryBattle)]
    public void A_match_that_cant_be_loaded_says_so_and_leads_home(GameStates2.GameMode mode)
    {
        var match = new TableMatch(seed: 5);
        GlobalStates.gameStates.gameMode = mode;
        Assert.True(match.Driver.WaitUntil(static () => Stage.Find<MsgBox3>() is { IsShow: true }));
        var box = Stage.Find<MsgBox3>()!;
        Assert.Equal("データの初期化に失敗しました", box.text.Text);

        match.Driver.Wait(1);
        match.Driver.Tap(box.buttons[0].Object);
        Assert.True(match.Driver.WaitUntil(static () => Stage.SceneName != "GameKoikoi"));
        Assert.Equal(OutGameAPIDataManager.outGameSceneName, Stage.SceneName);
    }
}
