/*
 * Drives the game from the battle tab through matchmaking, and in two tests on to the result and
 * back, against a server started for each test. The other seat goes to the server's computer
 * player or to a Rival, whose points must agree with the game's.
 */
namespace Zuvanta.Tests;

/// <summary>Whole matches on the server that players get, through the real screens.</summary>
public sealed class OnlineMatchTests : OnlineStage
{
    [Fact]
    public void A_computer_player_sits_down_when_nobody_comes()
    {
        StartGame();
        Tap("tamsuBattleButton");
        PlayUntil(static () => IsAtResult);
        Assert.Equal(0, Match!.networkResultData!.err);
        int score = OutGameAPIDataManager.instance!.userDataFromServer!.user_data.profile.battle_score;
        Await(static () => IsVisible("buttons/main_button_report"));
        Tap("main_button_end");
        Await(static () => IsVisible("tamsuBattleButton"));
        // The score noted at the result may stay or grow on the way back, but not fall.
        Assert.True(OutGameAPIDataManager.instance.userDataFromServer.user_data.profile.battle_score >= score);
    }

    [Fact]
    public void Old_news_of_an_unfinished_match_calls_nobody_away_from_the_wait()
    {
        StartGame();
        Tap("tamsuBattleButton");
        Await(static () => BattleMatchingWindow.GetInstance().IsShow);
        // Sets the stale news while the matching window is open; the match must begin all the
        // same.
        OutGameAPIDataManager.instance!.userDataFromServer!.user_data.resume_online = true;
        BattleNetworkManagger.GetInstance().CheckContinue();
        Await(static () => Match != null);
    }

    /// <summary>
    /// The number seeds the rival's moves, so each case plays a different match.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Two_players_see_the_same_match(int habits)
    {
        StartGame();
        using var rival = NewRival(habits);
        // The rival has to be waiting first, or a computer player would take the seat after a
        // second.
        Meet(rival);
        FinishWith(rival);
        Assert.Equal("まひろ", GameKoikoi2.GetName(1 - GlobalStates.GetPlayerTeban()));

        Tap("main_button_report");
        Tap("stalling");
        Await(static () => Stage.FindAll<MsgBox3>() is [.., { IsShow: true }]);
        Tap("button0");
        Tap("main_button_end");
        Await(static () => Stage.Find<BattleCanvas>() is { m_mode: ControllerBase.MODE_MAIN });
    }
}
