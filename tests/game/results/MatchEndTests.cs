/*
 * Stages finished or abandoned matches and checks how PointView2 presents them and lets the player
 * go. The constructor puts one view on the table; a test then fills the scores with StagedMatch,
 * calls Show and follows activeMode from RoundPoint through Result to Main while the driver moves
 * time on. The engine keeps scores by player and the view by seat, so the helpers convert between
 * them. Closed notes the view's callback in the inherited list.
 */
namespace Zuvanta.Tests;

public sealed class MatchEndTests : ResultStage
{
    readonly PointView2 view;

    public MatchEndTests()
    {
        table.Children.Add(PointViewTemplate.Build());
        view = PointView2.GetInstance()!;
        driver.Frame();
    }

    /// <summary>
    /// The winner is a player's number, while winnerSeat is a place in the view. For someone who
    /// sits second, player 1 is seat 0, so a winner of 1 means "win".
    /// </summary>
    [Theory]
    [InlineData(false, 0, "win", 0)]
    [InlineData(false, 1, "lose", 1)]
    [InlineData(false, -1, "draw", -1)]
    [InlineData(true, 1, "win", 0)]
    [InlineData(true, 0, "lose", 1)]
    public void Points_are_counted_round_by_round_and_the_winner_is_marked(bool isSecond, int winner, string logo, int winnerSeat)
    {
        if (isSecond) StagedMatch.SitSecond();
        StagedMatch.PlayOut(winner);
        view.Show(Closed);
        Assert.True(driver.WaitUntil(() => view.activeMode == PointView2.Mode.RoundPoint));
        Assert.Equal([0, 0], Totals());
        driver.Wait(1);
        // The XOR turns seats into players: for someone who sits second, seat 0 reads player 1 and
        // seat 1 reads player 0. The scores are those after round 1, which is as far as the
        // counting has come after a second.
        int[] first = [.. Enumerable.Range(0, 2).Select(seat => GlobalStates.think.m_bw.GetScore(1, seat ^ (isSecond ? 1 : 0)))];
        Assert.Equal(first, Totals());
        Assert.True(driver.WaitUntil(() => view.activeMode == PointView2.Mode.Main));
        Assert.Equal(FinalTotals(isSecond), Totals());
        Assert.True(IsVisible("logo_" + logo));
        // FindIndex returns -1 if no label is active, which is just what the row for a draw
        // expects.
        Assert.Equal(winnerSeat, Array.FindIndex(view.winLabels, static label => label.IsActive));
    }

    [Fact]
    public void A_tap_jumps_to_the_totals_and_another_one_to_the_buttons()
    {
        StagedMatch.PlayOut(0);
        view.Show(Closed);
        Assert.True(driver.WaitUntil(() => view.activeMode == PointView2.Mode.RoundPoint));
        driver.Wait(0.5f);
        TapAnywhere();
        Assert.Equal(FinalTotals(false), Totals());
        Assert.False(IsVisible("rounds"));
        Assert.Equal(PointView2.Mode.Result, view.activeMode);
        // The first tap leaves no skip behind, so the second one has to shorten the wait by
        // itself.
        Assert.False(view.IsSkip);
        double start = Stage.Time;
        TapAnywhere();
        Assert.True(driver.WaitUntil(() => view.activeMode == PointView2.Mode.Main));
        // The span includes the 0.1 seconds that TapAnywhere waits on its own.
        Assert.InRange(Stage.Time - start, 0, 1.1);
    }

    [Fact]
    public void The_player_may_play_again_once_everything_has_been_shown()
    {
        StagedMatch.PlayOut(1);
        // The 7 is a marker. A click on retry during Result must leave it alone, while the one in
        // Main replaces it with NoSeed.
        GlobalStates.gameStates.seed = 7;
        view.Show(Closed);
        Assert.True(driver.WaitUntil(() => view.activeMode == PointView2.Mode.Result));
        view.OnButtonClick(new SceneObject("main_button_retry"));
        Assert.Equal(7u, GlobalStates.gameStates.seed);
        Assert.True(driver.WaitUntil(() => view.activeMode == PointView2.Mode.Main));
        driver.Wait(0.6f);
        driver.Tap("buttonsFriend/main_button_retry");
        Assert.Equal((GameStates2.NoSeed, PointView2.Mode.None), (GlobalStates.gameStates.seed, view.activeMode));
        // Playing again closes the view without the callback.
        Assert.Empty(calls);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_back_key_leaves_and_so_can_the_game(bool isKey)
    {
        StagedMatch.PlayOut(1);
        view.Show(Closed);
        Assert.True(driver.WaitUntil(() => view.activeMode == PointView2.Mode.Main));
        driver.Wait(1);
        // The key goes through the input, the other way runs the cancel button's coroutine
        // directly. Both must end in Mode.None.
        if (isKey) GoBack();
        else view.Run(PointView2.EnterSelectCoroutine(view.cancelButtonFriend.Object));
        driver.Wait(0.5f);
        Assert.Equal(PointView2.Mode.None, view.activeMode);
    }

    /// <summary>
    /// The first value is the player who leaves: 1 makes the own player win, 0 makes her lose and
    /// -1 stands for nobody, which is a draw.
    /// </summary>
    [Theory]
    [InlineData(1, false, "r", "win")]
    [InlineData(1, true, "d", "win")]
    [InlineData(0, false, "r", "lose")]
    [InlineData(-1, true, "0", "draw")]
    public void Who_leaves_the_match_loses_it(int giveUpPlayer, bool isDisconnect, string mark, string logo)
    {
        view.Show(true, giveUpPlayer, isDisconnect, Closed);
        Assert.True(driver.WaitUntil(() => view.activeMode == PointView2.Mode.Main));
        // The mark stands at the place of the one who left. Without such a player, Max turns -1
        // into 0, and the first place has to begin with "0".
        Assert.StartsWith(mark, view.pointValues[Math.Max(0, giveUpPlayer)].text!.Text);
        Assert.True(IsVisible("logo_" + logo));
    }

    [Fact]
    public void After_a_raid_the_view_closes_and_gives_the_table_back()
    {
        GlobalStates.gameStates.gameMode = GameStates2.GameMode.RaidBattle;
        StagedMatch.PlayOut(0);
        view.Show(Closed);
        driver.Frame();
        // The 30 are coins, which the view must add up in Addcoins. The item has an unknown id on
        // purpose: the view still has to reach Main.
        view.earnings = new(30, 0, 0, false, [new() { item_id = "there is no such item" }]);
        Assert.True(driver.WaitUntil(() => view.activeMode == PointView2.Mode.Addcoins));
        driver.Wait(0.1f);
        Assert.Equal("+30", view.coinsArea.Get<PointCoinValues>()!.zeniPlusText!.Text);
        Assert.True(driver.WaitUntil(() => view.activeMode == PointView2.Mode.Main));
        Assert.Equal(30, view.coinsArea.Get<PointCoinValues>()!.zeniValue!.value);
        driver.Wait(0.6f);
        Assert.Equal("次へ", TextOf("buttons/main_button_end/text"));
        driver.Tap("buttons/main_button_end");
        // The callback comes some time after the tap, so it is waited for before the table is
        // checked.
        Assert.True(driver.WaitUntil(() => calls.Count > 0, 1));
        Assert.True(IsTableFree());
        Assert.False(view.IsShow);
    }

    [Fact]
    public void What_is_doubled_takes_the_places_that_are_free()
    {
        StagedMatch.PlayOut(0);
        view.Show(Closed);
        Assert.True(driver.WaitUntil(() => view.activeMode == PointView2.Mode.Main));
        view.itemTable.ActiveSelf = true;
        // Fills the first three of five places with the quantities 1, 2 and 3.
        for (int slot = 0; slot < 3; slot++) Finish(view.AddItemCoroutine(slot, Item(slot + 1)));
        // Three more items meet two free places: 10 and 20 go into them, and 30 finds none.
        Finish(view.BonusItemUpdateCoroutine([Item(10), Item(20), Item(30)]));
        Assert.Equal([1, 2, 3, 10, 20], view.itemParents.Select(static slot => slot.Get<PointViewItemSlot>()!.bonusItem!.quantity));
        // Full alpha and a scale of 1 show that no item, old or new, is left halfway through its
        // appearance.
        Assert.All(view.itemParents, static slot => Assert.Equal((1, 1), (Group.AlphaOf(slot), slot.Children[0].Rect.Scale.X)));
        Assert.All(view.itemParents, static slot => Assert.InRange(Stage.WorldToScreen(slot.Rect.PointToWorld(slot.Rect.Max)).X, 0, Stage.ScreenSize.X));

        static Online.NetworkGame.ResutData.BonusItem Item(int quantity) => new() { item_id = "20110001", quantity = quantity };
    }

    [Fact]
    public void A_lost_rank_doesnt_stay_below_the_offer_to_take_the_defeat_back()
    {
        var bar = view.pointViewScoreBar;
        // Shown by hand, so that HideResultLogo has something to hide without a whole match before
        // it.
        bar.rankDownLogo!.logoTarget.ActiveSelf = true;
        Finish(bar.HideResultLogo());
        Assert.False(bar.rankDownLogo.logoTarget.ActiveSelf);
    }

    [Fact]
    public void Girls_who_are_missing_keep_nobody_from_the_buttons()
    {
        StagedMatch.SitSecond(NoOutfit);
        StagedMatch.PlayOut(1);
        view.Show(Closed);
        Assert.True(driver.WaitUntil(() => view.activeMode == PointView2.Mode.Main));
        Assert.Equal("こはる", view.nameTexts[0].Text);
    }

    /// <summary>
    /// Points of kind B count only if kind A is exactly zero: 0 and 5 give 5, but -3 and 5 give -3,
    /// as a loss counts too. Event points alone also make HasCoins true.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, false, false, 0)]
    [InlineData(5, 0, 0, 0, true, false, 0)]
    [InlineData(0, 0, 0, 5, true, true, 5)]
    [InlineData(0, 0, -3, 5, true, true, -3)]
    public void Event_points_are_those_of_the_first_kind_if_there_are_any(int coins, int gems, int pointsA, int pointsB, bool hasCoins, bool isEvent, int points)
    {
        var earnings = MatchEarnings.Of(new Online.NetworkGame.ResutData { zeni = coins, free_gem = gems, event_point_A = pointsA, event_point_B = pointsB })!;
        Assert.Equal((hasCoins, isEvent, points), (earnings.HasCoins, earnings.IsEvent, earnings.Points));
        // An error in the reply yields null, even though there are 5 coins in it.
        Assert.Null(MatchEarnings.Of(new Online.NetworkGame.ResutData { err = 1, zeni = 5 }));
    }

    void Closed() => calls.Add("closed");

    int[] Totals() => [.. view.pointValues.Select(static points => points.value)];

    /// <summary>
    /// Scores are running totals, so the last finished round holds the final ones: in round 4 that
    /// is round 3. They are swapped for someone who sits second, to match the order of Totals.
    /// </summary>
    static int[] FinalTotals(bool isSecond)
    {
        var bw = GlobalStates.think.m_bw;
        int[] totals = [bw.GetScore(bw.GetCurrentRound() - 1, 0), bw.GetScore(bw.GetCurrentRound() - 1, 1)];
        return isSecond ? [totals[1], totals[0]] : totals;
    }

    /// <summary>
    /// The short wait lets the view handle the tap before the caller looks at it.
    /// </summary>
    void TapAnywhere()
    {
        Input.Feed.Tap(new(100, 300));
        driver.Wait(0.1f);
    }
}
