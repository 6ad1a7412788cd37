namespace Zuvanta.Tests.Match;

public sealed class LoadingTests
{
    [Fact]
    public void A_match_that_cant_be_loaded_says_so_and_leaves_the_table()
    {
        var match = new TableMatch(seed: 5);
        // Practice needs the server's settings, and there is no server.
        GlobalStates.gameStates.gameMode = GameStates2.GameMode.Training;
        Assert.True(match.Driver.WaitUntil(static () => Stage.Find<MsgBox3>() is { IsShow: true }));
        var box = Stage.Find<MsgBox3>()!;
        Assert.Equal("データの初期化に失敗しました", box.text.Text);

        match.Driver.Wait(1);
        match.Driver.Tap(box.buttons[0].Object);
        Assert.True(match.Driver.WaitUntil(static () => Stage.SceneName != "GameKoikoi"));
    }
}
