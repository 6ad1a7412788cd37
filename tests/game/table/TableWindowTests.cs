/*
 * Covers the two windows over the table, the list of yaku and the rules. What they share, opening,
 * closing and telling the listener, is tested through a function that finds the window, so both
 * run the same steps. The other tests set rules, game mode or countdown first, then show a window
 * and read its texts.
 */
namespace Zuvanta.Tests;

public sealed class TableWindowTests : TableStage
{
    /// <summary>
    /// Functions instead of windows, because the test data is gathered before the stage of a test
    /// and its windows exist.
    /// </summary>
    public static TheoryData<Func<TableWindow>> All => [static () => GameYakuView.GetInstance()!, static () => RuleView2.GetInstance()!];

    [Theory]
    [MemberData(nameof(All))]
    public void A_window_opens_and_closes_by_the_back_key_again_and_again(Func<TableWindow> find)
    {
        var window = find();
        List<string> closed = [];
        for (int round = 0; round < 2; round++)
        {
            window.Show(closed.Add);
            // Show on an open window must be ignored along with its listener, which would throw if
            // it were called.
            window.Show(static _ => throw new InvalidOperationException("The window was open already."));
            driver.Wait(0.6f);
            Assert.False(IsTableFree());
            GoBack();
            driver.Wait(0.6f);
            Assert.True(IsTableFree());
        }
        // Hiding a closed window calls nobody, so the list keeps just the two entries left by the
        // back key.
        window.Hide("");
        driver.Wait(0.3f);
        Assert.Equal(["main_button_none", "main_button_none"], closed);
    }

    [Theory]
    [MemberData(nameof(All))]
    public void A_window_closed_while_it_opens_tells_so_once(Func<TableWindow> find)
    {
        List<string> closed = [];
        find().Show(closed.Add);
        driver.Wait(0.05f);
        find().Hide("menu");
        // The first Hide decides what the listener is told, even though the window is still on its
        // way.
        find().Hide("again");
        driver.Wait(0.5f);
        Assert.Equal(["menu"], closed);
        Assert.True(IsTableFree());
    }

    [Fact]
    public void The_turns_countdown_goes_on_in_the_window()
    {
        Rules.timerMode = RuleSettingKoikoi.TimerMode.Timer20;
        turnTimer.ResetTimer(20, 0);
        turnTimer.Show(false);
        turnTimer.StartTimer();
        driver.Wait(3.5f);
        var window = GameYakuView.GetInstance()!;
        window.Show(static _ => { });
        driver.Wait(2);
        // 3.5 and 2 seconds have gone from 20, and the remaining 14.5 are shown rounded up as 15.
        Assert.Equal(("15", 1f), (window.timerObj.countdownText!.Text, window.timerObj.Get<Group>()!.Alpha));
        Assert.Equal(turnTimer.countdownText!.Text, window.timerObj.countdownText.Text);

        window.Hide("");
        // With the turn's countdown stopped, the window must open without showing a timer.
        turnTimer.StopTimer();
        driver.Wait(0.3f);
        window.Show(static _ => { });
        driver.Wait(0.5f);
        Assert.Equal(0, window.timerObj.Get<Group>()!.Alpha);
    }

    [Fact]
    public void The_list_shows_what_each_yaku_brings_in_this_game()
    {
        string Points(string yaku) => TextOf($"rows/{yaku}/titleArea/pointTMP");
        bool Shows(string yaku, string part) => Driver.Find($"rows/{yaku}/{part}") != null;

        GameYakuView.GetInstance()!.Show(static _ => { });
        driver.Wait(0.3f);
        Assert.Equal(("役一覧", "5<size=70%>文</size>", "1<size=70%>文</size>～"), (TextOf("window/text_title"), Points("Sanko"), Points("Kasu")));
        // A cover marks a yaku that doesn't count, an icon one whose points were changed. The
        // plain rules show neither on these rows.
        Assert.False(Shows("Nomi", "cover") || Shows("Sanko", "titleArea/icon"));
        GameYakuView.GetInstance()!.Hide("");
        driver.Wait(0.3f);

        // The rules change between two showings of the same window, so its rows have to be filled
        // anew by Show.
        Rules.ippai = false;
        Rules.yakuPointsOverrides = new() { [Yakus.Sanko] = 9, [Yakus.Tan] = 0 };
        GameYakuView.GetInstance()!.Show(static _ => { });
        driver.Wait(0.3f);
        Assert.Equal(("イベント役一覧", "9<size=70%>文</size>"), (TextOf("window/text_title"), Points("Sanko")));
        // Nomi is covered because ippai is off and Tan because it brings 0 points, while Sanko
        // gets the icon for its 9.
        Assert.True(Shows("Nomi", "cover") && Shows("Tan", "cover") && Shows("Sanko", "titleArea/icon"));
    }

    [Theory]
    [InlineData(GameStates2.GameMode.Training, 0, "3戦行い", "なし")]
    [InlineData(GameStates2.GameMode.NetworkRating, 0, "3戦行い", "45秒")]
    [InlineData(GameStates2.GameMode.NetworkRating, 1, "8戦目到達時", "45秒")]
    public void The_rules_tell_how_the_game_is_won_and_how_much_time_there_is(GameStates2.GameMode mode, int battleMode, string goal, string time)
    {
        GlobalStates.gameStates.gameMode = mode;
        // Set in the Training case as well, where the window must still say that there is no
        // limit.
        GlobalStates.networkDataUserInfo.moti_sec = 45;
        GlobalStates.networkDataRoomObj.battle_mode = battleMode;
        if (battleMode == 1) Rules.roundMode = RuleSettingKoikoi.RoundMode.Competition;
        Rules.over7 = false;
        RuleView2.GetInstance()!.Show(static _ => { });
        driver.Wait(0.3f);
        string[] lines = TextOf("RuleView2/frame/window/text").Split('\n');
        Assert.Contains(goal, lines[0]);
        // The search starts at 3 to pass the end of a leading bold tag at index 2. The cut then
        // falls behind the colour tag, so the colour doesn't matter to the comparison.
        Assert.Equal(["時間制限: </color></b>" + time, "7文以上は2倍: </color></b>なし"], new[] { lines[1], lines[4] }.Select(static line => line[line.IndexOf('>', 3)..][1..]));
        GlobalStates.networkDataRoomObj.Clear();
    }

    [Fact]
    public void Who_doesnt_know_the_game_reads_it_in_pictures_until_the_turn_ends()
    {
        RuleView2.GetInstance()!.Show(static _ => { });
        driver.Wait(0.6f);
        driver.Tap("picturesButton");
        driver.Wait(1);
        Assert.Equal("花札は、十二の月", Driver.Find("webViewSpace")!.GetInChildren<Label>()!.Text);
        // Hiding the rules must take the pictures lying over them away too.
        RuleView2.GetInstance()!.Hide("");
        driver.Wait(1);
        Assert.Null(Driver.Find("webViewSpace"));
        Assert.True(IsTableFree());
    }
}
