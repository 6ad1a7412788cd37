/*
 * Plays runs of the practice hall from the hall to the result and back, and compares the record of
 * wins and losses after each match. A test starts the game and enters the hall, then BeginMatch
 * leads to the first choice of a card, the match is resigned or played out, and BackToHall
 * returns. Record is compared only back in the hall. DieInTheMiddle can be put in during a match
 * to show that a run outlives its server.
 */
using DojoBattle = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.DojoBattle;

namespace Zuvanta.Tests;

/// <summary>Whole runs in the practice hall, through the real screens. The server is a program of its own, which dies in the middle.</summary>
public sealed class DojoTests() : OnlineStage(canBeKilled: true)
{
    /// <summary>
    /// Looked up at each use, so that a newer battleInfo is seen after a match.
    /// </summary>
    static DojoBattle Dojo => Client.battleInfo!.dojo_battle!;

    /// <summary>What a new dan brings is shown.</summary>
    static bool IsRewarded => Stage.Find<SmallWindowReceiveItemController>() is { m_mode: ControllerBase.MODE_MAIN };

    static (int Wins, int Losses) Record => (Dojo.record.win_count, Dojo.record.lose_count);

    [Fact]
    public void A_lost_run_is_saved_by_a_charm_and_the_next_defeat_ends_it()
    {
        StartGame();
        EnterHall();
        // Two defeats are only counted, as 0 to 1 and 0 to 2; the third, below, is the one that
        // would end the run.
        for (int defeats = 1; defeats <= 2; defeats++)
        {
            Lose();
            BackToHall();
            Assert.Equal((0, defeats), Record);
        }
        BeginMatch();
        DieInTheMiddle();
        Resign();
        Tap("button_retry");
        Tap("button_ok");
        Await(static () => IsVisible("saved"));
        BackToHall();
        // The charm took back the third defeat, so the record still says two, and the charm itself
        // is spent.
        Assert.Equal((0, 2), Record);
        Assert.True(IsVisible("button_restart"));
        Assert.Equal("0", TextOf("ticketArea/value"));

        // With no charm left there is no second chance, and the record starts again from nothing.
        Lose();
        Assert.False(IsVisible("button_retry"));
        BackToHall();
        Assert.Equal((0, 0), Record);
        Assert.False(IsVisible("button_restart"));
    }

    [Fact]
    public void Three_wins_turn_the_dan_over()
    {
        StartGame();
        EnterHall();
        // Nobody wins for certain, and a lost run begins anew.
        while (Dojo.dan == 0)
        {
            // Read before the match, because the record afterwards already holds its result.
            var (wins, losses) = Record;
            BeginMatch();
            // Two separate wins away from a loss-free start are not needed: one win and no loss is
            // enough for the server to have something to lose.
            if (wins == 1 && losses == 0) DieInTheMiddle();
            // The window with the reward may already be open when the driver looks, so either
            // sight ends the play.
            PlayUntil(static () => IsAtResult || IsRewarded);
            // The turn number is 0 or 1, so 1 minus it is the opponent.
            int lead = Points[GlobalStates.GetPlayerTeban()] - Points[1 - GlobalStates.GetPlayerTeban()];
            // A draw or defeat adds no win, a plain win one, and a win with the extra rule
            // complete two. With one win before and rank_up at 3, such a win is enough to rise.
            int won = lead <= 0 ? 0 : GlobalStates.networkDataRoomObj.client_param.extra.GetRuleExtraComplete() ? 2 : 1;
            bool hasRisen = wins + won >= Dojo.condition.rank_up;
            if (hasRisen)
            {
                Assert.True(IsVisible("rankUp"));
                Await(static () => IsRewarded);
                Tap("main_button_close");
            }
            BackToHall();
            Assert.Equal(hasRisen ? 1 : 0, Dojo.dan);
            // A defeat after two others may end the run and clear the record, so it isn't compared
            // then. A draw leaves both numbers as they were.
            if (Dojo.dan == 0 && (lead >= 0 || losses < 2)) Assert.Equal((wins + won, losses + (lead < 0 ? 1 : 0)), Record);
        }
        Assert.Equal("1<size=45%>段</size>", TextOf("rankTMP"));
    }

    [Fact]
    public void Whoever_resigns_after_the_season_is_told_so_and_led_back()
    {
        StartGame();
        EnterHall();
        BeginMatch();
        // Puts the season's end one unit before the start of this match, so the match counts as
        // begun too late.
        Dojo.end = GlobalStates.networkDataRoomObj.start_time - 1;
        // Resign would wait for a result, which doesn't come here.
        TapToResign();
        Await(static () => BoxText == "イベント開催期間は終了しました。");
        Assert.False(IsAtResult);
        Tap("button0");
        AwaitHall();
    }

    void EnterHall()
    {
        Tap("flag_compe");
        AwaitHall();
        // A page of help comes a moment after it.
        driver.Wait(0.5f);
        // Closes the help, if there is any, until the hall's own button can be reached.
        Assert.True(Arrival.PassTo(driver, "button_record"));
    }

    void AwaitHall() => Await(static () => Stage.Find<BattleCompeController>() is { m_mode: ControllerBase.MODE_MAIN });

    void BackToHall()
    {
        Await(static () => IsAtResult);
        LeaveResult();
        AwaitHall();
    }

    /// <summary>By whichever button there is; the first match of a run in a hard month asks first.</summary>
    void BeginMatch()
    {
        string button = "button_" + BattleCompeController.GetButtonType(Dojo);
        Tap(button);
        if (button == "button_hardFirst") Tap("paper/button_start");
        PlayUntil(static () => KoikoiFirstAnime.GetInstance() is { isShow: true });
        // The points are looked at while the opening is still shown; neither player's may read 0
        // there.
        Assert.All(Match!.gameStateAreas, static area => Assert.NotEqual(0, area.pointNumObj.value));
        // From here it is the player's turn to choose from her hand, which the callers rely on.
        PlayUntil(static () => Match is { activeMode: GameKoikoi2.Mode.HandSelect });
    }

    void Lose()
    {
        BeginMatch();
        Resign();
    }

    void Resign()
    {
        TapToResign();
        Await(static () => IsAtResult);
    }

    void TapToResign()
    {
        foreach (string button in (string[])["MenuButton", "main_button_resign", GameResignSelect.ResignButton]) Tap(button);
    }

    /// <summary>The server is killed, and comes back. The match does too, by itself.</summary>
    void DieInTheMiddle()
    {
        string room = GlobalStates.networkDataRoomObj.room_id;
        KillServer();
        // The old match has to be gone first, or the next wait would be met by it at once.
        Await(static () => Match == null);
        PlayUntil(static () => Match is { activeMode: GameKoikoi2.Mode.HandSelect });
        // The same room shows that the match was taken up again and not replaced by a new one.
        Assert.Equal(room, GlobalStates.networkDataRoomObj.room_id);
    }
}
