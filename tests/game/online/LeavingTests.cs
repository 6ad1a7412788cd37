/*
 * Interrupts ranked matches against a Rival at chosen moments and checks how they go on. Most
 * tests follow one path: Meet starts the match, PlayUntil brings it to a certain turn, then a
 * restart, a cut, a silence or a resignation follows. Where the match is to be resumed, the test
 * waits until Match has reached Mode.Branch or a later mode, and FinishWith then plays it to the
 * end with the rival, which shows that both sides still agree. Waits on the rival's side run in
 * real time, not by the stage clock.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zuvanta.Tests;

/// <summary>Ranked matches in which somebody goes, and maybe comes back.</summary>
public sealed class LeavingTests : OnlineStage
{
    readonly Rival rival;

    public LeavingTests()
    {
        rival = NewRival(habits: 3);
        StartGame();
    }

    public override void Dispose()
    {
        rival.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// HandSelect alone is not enough: the selection must also be under way.
    /// </summary>
    static bool IsOwnTurn => Match is { activeMode: GameKoikoi2.Mode.HandSelect } match && match.workHandSelect.IsBusy();

    static bool IsOthersTurn => Match is { activeMode: GameKoikoi2.Mode.NetworkRecieveWaitHandMove };

    static bool IsDeciding => KoikoiSelect.GetInstance() is { activeMode: KoikoiSelect.Mode.Wait };

    [Fact]
    public void The_own_seat_is_kept_while_the_game_is_away()
    {
        Meet(rival);
        // The three moments are tried in one match, each after the return from the one before. A
        // moment may not come up again before the end, for instance when nobody has anything to
        // decide.
        foreach (var moment in (Func<bool>[])[static () => IsOwnTurn, static () => IsOthersTurn, static () => IsDeciding])
        {
            bool isHit = false;
            // isHit is set inside the condition, so afterwards it tells a moment that was reached
            // from a match that ended first. In the second case there is nothing to interrupt and
            // the loop stops.
            PlayUntil(() => (isHit = moment()) || IsAtResult);
            if (!isHit) break;
            Restart();
            Await(static () => Match is { activeMode: >= GameKoikoi2.Mode.Branch });
        }
        FinishWith(rival);
    }

    [Fact]
    public void A_lost_connection_leads_back_to_the_match()
    {
        Meet(rival);
        PlayUntil(static () => IsOwnTurn);
        CutCable();
        // The way back leads through the scene outside the match and from there into it, without a
        // tap.
        Await(static () => Stage.SceneName == OutGameAPIDataManager.outGameSceneName);
        Await(static () => Match is { activeMode: >= GameKoikoi2.Mode.Branch });
        FinishWith(rival);
    }

    [Fact]
    public void A_server_that_says_nothing_is_asked_anew()
    {
        Meet(rival);
        PlayUntil(static () => IsOwnTurn);
        SilenceCable();
        // The own move has been made and its confirmation is awaited, which the silent connection
        // won't bring.
        PlayUntil(static () => Match is { activeMode: GameKoikoi2.Mode.NetworkRecieveWait });
        const int maintenanceComes = -3;
        // This answer doesn't confirm the move: the message about the timeout still comes and the
        // match is resumed.
        Answer(maintenanceComes);
        PlayUntil(static () => BoxText == "処理がタイムアウトしました。\n対戦を再開します...");
        Await(static () => Stage.SceneName == OutGameAPIDataManager.outGameSceneName);
        Await(static () => Match is { activeMode: >= GameKoikoi2.Mode.Branch });
        FinishWith(rival);
    }

    [Fact]
    public void A_server_may_ask_for_patience_and_may_refuse()
    {
        const int waitLonger = 2, refused = 1;
        Meet(rival);
        PlayUntil(static () => IsOwnTurn);
        SilenceCable();
        PlayUntil(static () => Match is { activeMode: GameKoikoi2.Mode.NetworkRecieveWait });
        // With 2 the wait begins afresh. One second more than the usual timeout passes without a
        // message.
        Answer(waitLonger);
        driver.Wait(MatchExchange.NETWORK_TIMEOUT_SEC + 1);
        Assert.Null(BoxText);
        // With 1 the error is shown at once, not after another timeout.
        Answer(refused);
        Await(static () => BoxText == "送信エラー", limit: 1);
    }

    [Fact]
    public void The_way_back_is_open_at_the_table_too()
    {
        Meet(rival);
        PlayUntil(static () => GameKoikoi2.think().m_currentRound == 1 && IsOwnTurn);
        // The old match satisfies the mode condition below as well, so the new one can be told
        // only by being another object.
        var left = Match;
        // Starts the check for an unfinished match while the table is still on the stage, not from
        // the scene outside.
        Stage.Place(new("return") { Components = { new NetworkGameEntry(), new MatchReturn() } }).Get<MatchReturn>()!.TestStartCheckContinueLogin();
        Await(() => Match is { activeMode: >= GameKoikoi2.Mode.Branch } match && match != left);
        FinishWith(rival);
    }

    [Fact]
    public void Whoever_stays_plays_for_somebody_who_has_gone()
    {
        Meet(rival);
        PlayUntil(static () => IsOthersTurn);
        // Set before the cut, so that it holds when the server notices that the rival is gone.
        GiveUpAfter(TimeSpan.Zero);
        rival.Cut();
        // Told when it is her turn, or with the next own move.
        PlayUntil(() => GameKoikoi2.think().m_currentRound >= 2 && IsOwnTurn && GlobalStates.networkDataRoomObj.GetDisconnectWithUID(rival.User));
        // The rival returns to a match that has gone on for some rounds without her and must be
        // able to finish it.
        rival.Connect();
        FinishWith(rival);
    }

    [Fact]
    public void Whoever_is_led_to_the_title_has_gone_for_the_other_player_too()
    {
        Meet(rival);
        PlayUntil(static () => IsOwnTurn);
        GiveUpAfter(TimeSpan.Zero);
        TitleScene.RebootScene();
        Await(static () => Stage.Find<TitleScene>() != null);
        // The screen is kept on for the match alone and must be released when it is left this way.
        Assert.False(Desktop.KeepsScreenOn);
        // The rival hears this from the server, so leaving for the title must really have ended
        // the connection.
        Assert.True(SpinWait.SpinUntil(() => rival.Heard.Contains("server_user_disconnect"), patience));
    }

    [Fact]
    public void A_resignation_leaves_the_match_to_the_other_player()
    {
        Meet(rival);
        PlayUntil(static () => IsOwnTurn);
        rival.Say("resign", []);
        PlayUntil(static () => IsAtResult);
        // The result must have come from the server without an error, not merely be shown.
        Assert.Equal(0, Match!.networkResultData!.err);
    }

    [Fact]
    public void Whoever_resigns_sees_the_end_at_once()
    {
        Meet(rival);
        PlayUntil(static () => IsOwnTurn);
        Resign();
        Await(static () => IsAtResult);
        Assert.Equal(0, Match!.networkResultData!.err);
        Tap("main_button_end");
        Await(static () => Stage.Find<BattleCanvas>() is { m_mode: ControllerBase.MODE_MAIN });
        // Once resigned, the match must not be offered for a return.
        Assert.False(OutGameAPIDataManager.instance!.userDataFromServer!.user_data.resume_online);
    }

    [Fact]
    public void A_resignation_that_did_not_arrive_leaves_the_match_as_it_was()
    {
        Meet(rival);
        PlayUntil(static () => IsOwnTurn);
        // Silenced before resigning, so the server never confirms it.
        SilenceCable();
        Resign();
        // The clock of the turn stands still meanwhile, or it could play a card while the answer
        // is awaited.
        Assert.False(Match!.timerObj.IsTimerActive);
        Await(static () => BoxText == "処理がタイムアウトしました。\n対戦を再開します...");
        Await(static () => Stage.SceneName == OutGameAPIDataManager.outGameSceneName);
        Await(static () => Match is { activeMode: >= GameKoikoi2.Mode.Branch });
        // The resignation has not counted: the resumed match can be played to its regular end.
        FinishWith(rival);
    }

    [Fact]
    public void Stamps_are_seen_by_both_players()
    {
        Meet(rival);
        PlayUntil(static () => IsOwnTurn);
        // The rival's stamp must appear at seat 1, the own one further down at seat 0.
        rival.Say("send_room_data", new() { ["room_data"] = new JsonObject { ["stamp"] = new JsonObject { ["uid"] = rival.User, ["stampID"] = "50040001" } } });
        Await(static () => Match!.gameStamps[1].IsShow);
        NetworkGame.GetInstance()!.SendStamp(GlobalStates.networkDataUserInfo.user_id, "50010001");
        Await(static () => Match!.gameStamps[0].IsShow);
        // The server passes a stamp to its sender too, so the rival hears of both.
        Assert.True(SpinWait.SpinUntil(() => rival.Heard.Count(static api => api == "server_room_data") == 2, patience));
    }

    [Fact]
    public void Another_device_with_this_account_takes_over_the_match()
    {
        Meet(rival);
        PlayUntil(static () => IsOwnTurn);
        using var twin = rival.TakePlaceOf(OutGameAPIDataManager.instance!.userDataFromServer!.user_id, OutGameAPIDataManager.instance.cachedCsrfToken);
        // The rival and the twin play the match to its end between themselves while the stage
        // stands still. Only then does the game find out that it was replaced.
        Assert.True(SpinWait.SpinUntil(() => rival.IsOver && twin.IsOver, patience));
        PlayUntil(static () => BoxText != null);
        // Nor does it come back by itself when the time of the turn is over.
        driver.Wait(60);
        Assert.Equal("他端末でログインされました", BoxText);
        Tap("button0");
        Await(static () => Stage.Find<BattleCanvas>() is { m_mode: ControllerBase.MODE_MAIN });
    }

    [Fact]
    public void A_match_that_both_have_left_waits_for_them()
    {
        Meet(rival);
        PlayUntil(static () => IsOwnTurn);
        GiveUpAfter(TimeSpan.Zero);
        rival.Cut();
        // With the rival cut off as well, nobody is connected for a while. The match must still be
        // there for the one who returns first.
        Restart();
        Await(static () => Match is { activeMode: >= GameKoikoi2.Mode.Branch });
        // The game plays on alone for a time before the rival joins again.
        PlayUntil(static () => GameKoikoi2.think().m_currentRound == 1 && IsOwnTurn);
        rival.Connect();
        FinishWith(rival);
    }

    /// <summary>
    /// Opens the menu, chooses to resign and confirms. The pause after each tap gives the next
    /// button time to appear.
    /// </summary>
    void Resign()
    {
        foreach (string button in (string[])["MenuButton", "main_button_resign", GameResignSelect.ResignButton])
        {
            Tap(button);
            driver.Wait(0.3f);
        }
    }

    /// <summary>Says in the server's place whether the last action has arrived.</summary>
    static void Answer(int error) =>
        NetworkGame.GetInstance()!.resQueue.Enqueue(JsonSerializer.SerializeToElement(new { api = "response_send_put_ex", err = error }));
}
