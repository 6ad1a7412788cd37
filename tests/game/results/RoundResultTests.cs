/*
 * Checks how ResultView2 presents the end of a round: winner, yaku, total, countdown and the
 * return of the table. Make writes yaku straight into the engine's table, and Show then opens the
 * view, which reads them from there. Its two callbacks add "closing" and "closed" to the inherited
 * list, so two entries mean that the view is done. Rows reads back the lines that are visible.
 */
namespace Zuvanta.Tests;

public sealed class RoundResultTests : ResultStage
{
    readonly ResultView2 view;

    public RoundResultTests()
    {
        table.Children.Add(ResultViewTemplate.Build());
        view = ResultView2.GetInstance()!;
        driver.Frame();
    }

    [Theory]
    [InlineData(false, 0, "win", "プレイヤー1")]
    [InlineData(false, 1, "lose", "プレイヤー2")]
    [InlineData(true, 1, "win", "こはる")]
    [InlineData(true, 0, "lose", "ねね")]
    public void The_winner_is_named_with_all_yaku_and_the_doubled_total(bool isSecond, int winner, string label, string name)
    {
        if (isSecond) StagedMatch.SitSecond();
        // 6 and 2 points make 8. Having 7 or more doubles them to 16, and the koikoi that the
        // loser had called doubles them again to 32, hence the two seals.
        Make(winner, (Yakus.Inoshikacho, 6), (Yakus.Tane, 2));
        GlobalStates.gameStates.koikoiCount[1 - winner] = 1;
        Show(winner);
        driver.Wait(4.5f);
        Assert.Equal(name, TextOf("window/name"));
        Assert.True(IsVisible("label_" + label));
        // The text ends with the first letter of the label, as in "1r w" for a win.
        Assert.Equal($"1r {label[0]}", TextOf("text_" + label));
        Assert.Equal(["猪鹿蝶", "たね×6"], Rows().Select(static row => row.yakuNameText.Text));
        Assert.Equal(["6<size=42>文</size>", "2<size=42>文</size>"], Rows().Select(static row => row.yakuPointText.Text));
        Assert.Equal(2, view.Object.FindDeep("seals")!.Children.Count(static seal => seal.IsActive));
        Assert.Equal("32<size=42>文</size>", TextOf("window/total"));
    }

    [Fact]
    public void The_countdown_closes_the_view_and_gives_the_table_back()
    {
        Make(0, (Yakus.Akatan, 6));
        double start = Stage.Time;
        Show(0);
        driver.Wait(1);
        Assert.False(IsTableFree());
        Assert.True(driver.WaitUntil(() => calls.Count == 1));
        // Slides, a row, the total and the strip; then three seconds.
        Assert.Equal(2.5 + 3, Stage.Time - start, 0.2);
        // The first callback comes when the countdown is over but the view still stands; the
        // second comes only once it has gone.
        Assert.True(view.IsShow);
        Assert.True(driver.WaitUntil(() => calls.Count == 2, 3));
        Assert.Equal(["closing", "closed"], calls);
        Assert.False(view.IsShow || IsVisible("ResultView2/view"));
        Assert.True(IsTableFree());
    }

    [Fact]
    public void Nobody_has_to_wait_for_the_countdown()
    {
        Make(0, (Yakus.Akatan, 6));
        Show(0);
        // Just past the 2.5 seconds in which everything appears, so nearly the whole countdown is
        // still ahead.
        driver.Wait(2.6f);
        driver.Tap("result_button_next");
        Assert.True(driver.WaitUntil(() => calls.Count == 2, 2.5f));
        // Long enough for the countdown to have run out, which must not call back a second time.
        driver.Wait(3);
        Assert.Equal(["closing", "closed"], calls);
    }

    /// <summary>
    /// Nobody wins in either case, but the notice and the label of a draw belong only to a round
    /// that flows.
    /// </summary>
    [Theory]
    [InlineData(-1, true)]
    [InlineData(-1, false)]
    public void A_round_without_a_winner_is_worth_nothing(int winner, bool isFlow)
    {
        Show(winner, isFlow: isFlow);
        driver.Wait(3);
        Assert.Equal("0<size=42>文</size>", TextOf("window/total"));
        Assert.Empty(Rows());
        Assert.Equal(isFlow, IsVisible("window/none") && IsVisible("label_draw"));
        Assert.True(driver.WaitUntil(() => calls.Count == 2, 10));
    }

    [Fact]
    public void A_dealt_hand_wins_with_its_own_yaku_counted_from_the_dealer()
    {
        var think = GlobalStates.think;
        // Set to 8 because a total of 7 or more would be doubled in an ordinary round; a wrong
        // doubling would show 16.
        Rules.yakuPointsOverrides[Yakus.Teshi] = 8;
        think.Init(Think.RuleType.Koikoi, 1);
        think.m_oya = 1;
        // Each bit is a card: 0xF holds cards 0 to 3 and 0xF0 cards 4 to 7, a whole month for each
        // player. Both have the same yaku, so it matters that player 1 deals. The hands are set
        // after Init, so that they stay as staged.
        think.m_hand = [0xFul, 0xF0ul];
        Show(1, isTeyaku: true);
        driver.Wait(3);
        // The engine doesn't double what a dealt hand brings.
        Assert.Equal("8<size=42>文</size>", TextOf("window/total"));
        Assert.Equal(["手四"], Rows().Select(static row => row.yakuNameText.Text));
        Assert.True(IsVisible("label_lose_special"));
        Assert.Equal("プレイヤー2", TextOf("window/name"));
    }

    [Fact]
    public void A_girl_who_is_missing_holds_up_neither_countdown_nor_match()
    {
        StagedMatch.SitSecond(NoOutfit);
        Make(1, (Yakus.Akatan, 6));
        Show(1);
        Assert.True(driver.WaitUntil(() => calls.Count == 2, 10));
        Assert.True(IsTableFree());
    }

    [Fact]
    public void All_rows_fit_into_the_window_however_many_yaku_there_are()
    {
        (Yakus, int)[] all = [.. RuleSettingKoikoi.defaultYakuPoints.Select(static yaku => (yaku.Key, yaku.Value))];
        // Tries 1, 6, 11 and so on, up to the number of yaku that have default points.
        for (int count = 1; count <= all.Length; count += 5)
        {
            Array.Clear(GlobalStates.think.m_yakuMatch);
            Make(0, all[..count]);
            // Without this, the two entries of the pass before would add to the new ones, and the
            // wait for exactly two would go wrong.
            calls.Clear();
            Show(0);
            driver.Wait(1.2f);
            var rows = Rows().ToList();
            Assert.Equal(count, rows.Count);
            var room = view.yakuGroup.Rect;
            foreach (var row in rows)
            {
                // The lower corner of each row, converted into the coordinates of the group, so
                // that it can be compared with the group's own bounds. One unit of tolerance is
                // left at the low end.
                var corner = room.FromWorld(row.Rect.PointToWorld(row.Rect.Min));
                Assert.InRange(corner.X, room.Min.X - 1, room.Max.X);
                Assert.InRange(corner.Y, room.Min.Y - 1, room.Max.Y);
            }
            Assert.True(driver.WaitUntil(() => calls.Count == 2, 30));
        }
    }

    /// <summary>
    /// Sets only the yaku it is given; others already in the table stay, so a test that makes
    /// several rounds clears it first.
    /// </summary>
    static void Make(int player, params (Yakus Yaku, int Points)[] made)
    {
        foreach (var (yaku, points) in made) GlobalStates.think.m_yakuMatch[player, (int)yaku] = points;
    }

    void Show(int winner, bool isTeyaku = false, bool isFlow = false) =>
        view.Show(isTeyaku, new() { Winner = winner }, isFlow, () => calls.Add("closing"), () => calls.Add("closed"));

    /// <summary>
    /// Rows that are not in use are inactive children of the group and must not be counted.
    /// </summary>
    IEnumerable<ResultYakuTableObj> Rows() => view.yakuGroup.Children.Where(static row => row.IsActive).Select(static row => row.Get<ResultYakuTableObj>()!);
}
