/*
 * Checks the offers that pop up when a rank, a win streak or a bond level is reached, from the
 * check to the payment and the server's books. Visit starts a game and then raises the value on
 * the server, Check tells the client of it, and AwaitOpen waits until the window can be used. The
 * books are compared as payments, credits and gems: (1, 1, 110) is one payment, credited once, for
 * a player who began with 100 gems.
 */
extern alias server;

using server::Zuvanta.Server.Players;

namespace Zuvanta.Tests.Shop;

/// <summary>The congratulations that come by themselves, once each.</summary>
public sealed class OfferTests : StoreStage
{
    static OutGameAPIDataManager Client => OutGameAPIDataManager.instance!;

    /// <summary>
    /// An instance whose object is inactive counts as no window, so a closed pop-up reads as null.
    /// </summary>
    static SalePopUp? PopUp => SalePopUp.instance is { Object.IsActive: true } open ? open : null;

    static string Title => TextOf("ShopWindowSalePopUpMOD/window/window/text_title");

    [Theory]
    [InlineData("rank", 3, "昇格のお祝い")]
    [InlineData("rank", 2, null)]
    [InlineData("streak", 4, "連勝のお祝い")]
    [InlineData("streak", 2, null)]
    [InlineData("level", 20, "仲よしのお祝い")]
    [InlineData("level", 19, null)]
    public void Something_reached_brings_a_congratulation(string what, int value, string? title)
    {
        Visit(what, value);
        Check(what, value);
        // The result is ignored, because staying away is right in half of the cases. Where nothing
        // is expected, 2 seconds must do; otherwise up to 30 are allowed.
        driver.WaitUntil(static () => PopUp != null, title == null ? 2 : 30);
        Assert.Equal(title != null, PopUp != null);
        if (title == null) return;
        Assert.True(driver.WaitUntil(() => Title == title));
    }

    [Fact]
    public void What_is_taken_is_there_and_what_is_left_waits_at_its_stall()
    {
        var player = Visit("streak", 5);
        Check("streak", 5);
        AwaitOpen();
        Assert.Equal("¥120で購入", TextOf("window/buy/text"));
        driver.Tap("window/buy");
        Press("pay");
        Assert.True(driver.WaitUntil(static () => PopUp == null));
        // This offer adds 20 gems to the 100 at the start, in the books and in the game alike.
        Assert.Equal((120, 120), (ReadBooks(player).Gems, Data.savedata.free_gem));

        // The same streak brings a second offer after the first was bought. It is left without
        // buying, and its line in the store must then be open.
        Check("streak", 5);
        AwaitOpen();
        GoBack();
        Assert.True(driver.WaitUntil(static () => PopUp == null));
        Assert.True(FindLine("offer.11").enable);

        // Both have been shown, also to a game that has started anew.
        StartGame(player);
        Check("streak", 5);
        driver.Wait(3);
        Assert.Null(PopUp);
        // Still the one payment from the first offer.
        Assert.Equal(1, ReadBooks(player).Charged);
    }

    /// <summary>Whoever cancels at the store can still take it, and two taps buy one.</summary>
    [Fact]
    public void The_window_stays_until_the_store_has_sold()
    {
        var player = Visit("level", 20);
        Check("level", 20);
        AwaitOpen();
        driver.Tap("window/buy");
        Press("cancel");
        // Waits for the store to finish with the cancelling first; before that, an open window
        // would prove nothing.
        Assert.True(driver.WaitUntil(static () => Store.isDone()));
        driver.Wait(0.5f);
        Assert.NotNull(PopUp);
        // Called directly, so that both calls fall between the same two frames, closer together
        // than two taps would be.
        PopUp!.PurchaseButton();
        PopUp.PurchaseButton();
        Press("pay");
        Assert.True(driver.WaitUntil(static () => PopUp == null));
        Assert.Equal((1, 1, 110), ReadBooks(player));
    }

    [Fact]
    public void The_window_goes_when_the_player_will_pay_later()
    {
        var player = Visit("streak", 3);
        // Read before the offer is taken, to measure the 500 coins that come with the late
        // payment.
        int coins = Data.savedata.coin;
        Check("streak", 3);
        AwaitOpen();
        driver.Tap("window/buy");
        Press("later");
        Assert.True(driver.WaitUntil(static () => PopUp == null));
        StartGame(player);
        OpenStore();
        Assert.Equal((1, 1, 110), ReadBooks(player));
        // The server tells more of it than gems.
        Assert.True(driver.WaitUntil(() => Data.savedata.coin == coins + 500));
    }

    /// <summary>
    /// Smaller units are cut off, not rounded: 77 hours are 3 days and the remaining 5 hours are
    /// dropped, and 5 hours 59 minutes stay 5 hours.
    /// </summary>
    [Theory]
    [InlineData(3 * 24 + 5, 0, "あと3日!")]
    [InlineData(5, 59, "あと5時間!")]
    [InlineData(0, 59, "あと59分!")]
    public void The_time_left_is_told_by_its_largest_unit(int hours, int minutes, string text) => Assert.Equal(text, SalePopUp.TextOf(new(hours, minutes, 10)));

    /// <summary>Starts the game of a player who reaches something after having signed in.</summary>
    Person Visit(string what, int value)
    {
        var player = Join();
        StartGame(player);
        // Done after the start, so the running game learns the value from Check and not from the
        // data it signed in with.
        Change(player, known =>
        {
            // Any word but rank and streak is taken as a level. Level 20 reads exp_tbl[18] and
            // level 19 reads exp_tbl[17]; a value below 2 would give a negative index.
            if (what == "rank") known.Get<Career>().highest_rank = value;
            else if (what == "streak") known.Get<Career>().longest_streak = value;
            else known.Get<Companions>().MainBond.exp = Data.exp_tbl[value - 2];
        });
        return player;
    }

    void Check(string what, int value)
    {
        if (what == "rank") Client.RankUpSaleCheck(value, new());
        else if (what == "streak") Client.WinStreakSaleCheck(value, new());
        else Client.CharLevelSaleCheck(value, 1, new());
    }

    void AwaitOpen()
    {
        // The button can be reachable before its price has arrived, so the text must be filled as
        // well.
        Assert.True(driver.WaitUntil(static () => Driver.Find("window/buy") is { } buy && Driver.IsReachable(buy) && TextOf("window/buy/text").Length > 0));
        driver.Wait(0.5f);
    }
}
