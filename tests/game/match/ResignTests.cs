/*
 * Gives up matches at chosen or random moments and checks that the result stays and that one can
 * go on from there. The tests play until the wanted moment, resign through TryResign and then
 * either let CheckResult watch the table or press a button of the result. CheckResult looks for
 * moves made late, by animations or by the computer, that would disturb a finished match.
 */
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
    public void Whenever_it_happens_the_match_stops_and_has_one_result(GameKoikoi2.Mode mode, bool inOwnTurn)
    {
        var match = new TableMatch(seed: 5);
        // The menu button must be usable as well, since resigning goes through the menu and the
        // wanted mode alone doesn't promise that.
        match.PlayUntil(() => match.IsIn(mode) && GlobalStates.IsPlayerMove() == inOwnTurn && match.Game.menuButton.Interactable);
        Assert.True(match.TryResign());
        CheckResult(match);
    }

    /// <summary>Also while a yaku is announced or a round ends, when the menu closes under the player's finger.</summary>
    [Fact]
    public void Any_frame_will_do()
    {
        int matches = SoakTests.CountMatches(usual: 3);
        for (int number = 0; number < matches; number++)
        {
            var random = new Random(number);
            var match = new TableMatch((uint)random.Next(), level: random.Next(Think.charactorLevelIDs.Length));
            match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.Branch));
            // Counted from the first Branch, when the match is running. With a draw of 0.25 the
            // player tries from 30 seconds later.
            double moment = Stage.Time + random.NextDouble() * LongestWait;
            // The time is checked first, so TryResign isn't called before the moment. After that
            // it is tried again and again until it succeeds.
            match.PlayUntil(() => Stage.Time >= moment && match.TryResign());
            CheckResult(match);
        }
    }

    [Fact]
    public void Afterwards_one_can_play_again()
    {
        var match = Resigned();
        match.Press("main_button_retry");
        // The first match was given up at the first own choice, so more than ten actions outside
        // GiveUp show that a new one is really being played.
        match.PlayUntil(() => GlobalStates.think.m_bw.GetGameLength() > 10 && !match.IsIn(GameKoikoi2.Mode.GiveUp));
        Assert.False(match.Game.IsGameEnd);
    }

    [Fact]
    public void Afterwards_one_can_leave()
    {
        var match = Resigned();
        match.Press("main_button_end");
        Assert.True(match.Driver.WaitUntil(static () => Stage.SceneName != "GameKoikoi"));
    }

    static TableMatch Resigned()
    {
        var match = new TableMatch(seed: 5);
        match.PlayUntil(() => match.IsIn(GameKoikoi2.Mode.HandSelect));
        Assert.True(match.TryResign());
        match.WaitForResult();
        return match;
    }

    static void CheckResult(TableMatch match)
    {
        // Has to be read before the waiting; a move made afterwards would otherwise be in both
        // numbers.
        int moves = GlobalStates.think.m_bw.GetGameLength();
        match.WaitForResult();
        match.Driver.Wait(Later);
        Assert.Equal(GameKoikoi2.Mode.GiveUp, match.Game.activeMode);
        Assert.Equal(PointView2.Mode.Main, PointView2.GetInstance()!.activeMode);
        Assert.Equal(moves, GlobalStates.think.m_bw.GetGameLength());
    }
}
