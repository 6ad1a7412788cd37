/*
 * Buys through the game's own store and the launcher's, and breaks the purchase off at different
 * stages. A test usually joins a new player, starts the game, opens the store, buys and answers
 * the payment window with pay, later or cancel; starting and opening again then gives an
 * unfinished purchase its chance to go on. The books are compared as payments, credits and gems:
 * (1, 0, 100) is paid but not credited, (1, 1, 150) is complete. Failing requests are made by
 * changing serverURL, which has to be put back before the game can go on.
 */
extern alias server;

using server::Zuvanta.Server.Players;

namespace Zuvanta.Tests.Shop;

/// <summary>Purchases that are cut off, put off, cancelled and repeated: each is paid once and credited once.</summary>
public sealed class PurchaseTests : StoreStage
{
    const string Product = "gems.first";

    /// <summary>
    /// Added to the 100 gems with which a new player's books begin.
    /// </summary>
    const int Gems = 50;

    /// <summary>
    /// Its write time marks steps of a purchase, and one test overwrites it to damage it.
    /// </summary>
    static string Ledger => Path.Combine(UserFolder.Data, "purchases.dat");

    /// <summary>Kills the game at each moment at which something has changed, then lets the player go on.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_purchase_survives_a_kill_at_each_of_its_points(bool isFromLauncher)
    {
        var points = new List<long>();
        // The first run only records. No frame lies before the start, so -1 never matches and
        // nothing is killed. The frames it notes are then played again one by one, each with a new
        // player.
        Play(points, killAt: -1);
        // Too few points would mean that the recording missed the steps, and the loop below would
        // pass while testing hardly anything.
        Assert.True(points.Count > 6, $"{points.Count} points");
        foreach (long point in points) Play([], point);

        // A point is a number of frames since the store was ready, so a replay meets the same
        // moment only if the purchase runs through the same frames. Requests are therefore
        // finished within a frame and not left to real time.
        void Play(List<long> points, long killAt)
        {
            var player = Join();
            StartGame(player, isFromLauncher);
            OpenStore();
            var line = FindLine(Product);
            long start = Stage.Frame;
            // The state is never an empty string, so the first frame always becomes a point.
            string last = "";
            // Requests leave between two frames, so that the game can end before it hears an answer, however soon that comes.
            var between = new TaskCompletionSource();
            // The lambda reads the variable when a request is made, so each request waits for the
            // source that is current at that time.
            WebRequest.Weather = _ => between.Task;
            driver.BeforeFrame = () =>
            {
                // Three things joined into one string: whether a request runs, the mode of the
                // payment window, and the write time of the ledger, 0 if there is none. A change
                // in any of them makes a new point.
                string now = $"{WebRequest.Running > 0} {Stage.Find<PaymentWindow>()?.m_mode} {(File.Exists(Ledger) ? File.GetLastWriteTimeUtc(Ledger).Ticks : 0)}";
                if (now != last) points.Add(Stage.Frame - start);
                last = now;
                // The server has done what it was asked, but the game doesn't hear of it any more.
                between.SetResult();
                // Must come before the kill. Otherwise the server might not have acted yet, and
                // the case of an answer that is never heard would not be tested.
                AwaitRequests();
                // A source can be completed only once, so the requests of the next frame need a
                // new one.
                between = new();
                // Thrown out of the driver's wait, through the purchase, into the catch below.
                if (Stage.Frame - start == killAt) throw new KillException();
            };
            try
            {
                // The function that Buy returns gives null until the outcome is known, then true
                // or false.
                var result = Buy(line);
                Press("pay");
                Assert.True(driver.WaitUntil(() => result() != null));
                Assert.True(result());
            }
            catch (KillException)
            {
                // The next start finishes what the player had agreed to.
            }
            finally
            {
                // Without this, later requests would wait for a source that nobody completes any
                // more, and the restart would hang.
                WebRequest.Weather = null;
                driver.BeforeFrame = AwaitRequests;
            }
            StartGame(player, isFromLauncher);
            OpenStore();
            // If the product is still for sale, the kill came before the player was charged and
            // she buys it again. If not, the restart has already finished the purchase. Both ways
            // must end with one payment and one credit.
            if (FindLine(Product).enable)
            {
                Assert.Equal(0, ReadBooks(player).Charged);
                var result = Buy(FindLine(Product));
                Press("pay");
                Assert.True(driver.WaitUntil(() => result() == true));
            }
            Assert.Equal((1, 1, 100 + Gems), ReadBooks(player));
            Assert.Equal(100 + Gems, Data.savedata.free_gem);
            // One more start shows that a finished purchase isn't credited again.
            StartGame(player, isFromLauncher);
            OpenStore();
            Assert.Equal((1, 1, 100 + Gems), ReadBooks(player));
            Assert.Null(BoxText);
        }
    }

    /// <summary>The player has agreed, but the store couldn't tell its cashier any more.</summary>
    [Fact]
    public void An_order_that_was_never_sent_goes_on_at_the_next_start()
    {
        var player = Join();
        StartGame(player);
        OpenStore();
        Buy(FindLine(Product));
        string address = OutGameAPIDataManager.serverURL;
        // Changed only after the purchase has begun, so that the payment itself is what fails to
        // get through.
        OutGameAPIDataManager.serverURL = "http://127.0.0.1:9";
        Press("pay");
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        OutGameAPIDataManager.serverURL = address;
        // The failed order has cost nothing yet; the next start pays and credits it.
        Assert.Equal(0, ReadBooks(player).Charged);
        StartGame(player);
        OpenStore();
        Assert.Equal((1, 1, 100 + Gems), ReadBooks(player));
    }

    /// <summary>Whoever is asked about a failure may go to the title. The purchase waits there, and costs nothing more.</summary>
    [Fact]
    public void The_player_can_leave_in_the_middle_and_go_on()
    {
        var player = Join();
        StartGame(player);
        OpenStore();
        var left = Buy(FindLine(Product));
        string address = OutGameAPIDataManager.serverURL;
        OutGameAPIDataManager.serverURL = "http://127.0.0.1:9";
        Press("pay");
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        OutGameAPIDataManager.serverURL = address;
        // Goes to the title within the same game, where the other tests start it anew, so the
        // store must let go of the purchase by itself.
        GoToTitle();
        Assert.True(Store.isDone());
        SignIn(player);
        var result = Buy(FindLine(Product));
        Press("pay");
        Assert.True(driver.WaitUntil(() => result() == true));
        // The one who asked first never gets an answer, not even when the second purchase
        // succeeds.
        Assert.Null(left());
        Assert.Equal((1, 1, 100 + Gems), ReadBooks(player));
    }

    /// <summary>Paid, but the server couldn't be told to credit it: that goes on as soon as the player comes back from the title.</summary>
    [Fact]
    public void What_was_paid_before_the_player_left_is_there_after_signing_in_again()
    {
        var player = Join();
        StartGame(player);
        OpenStore();
        var line = FindLine(Product);
        string address = OutGameAPIDataManager.serverURL;
        // The callback runs after the payment and cuts the connection just before verifyItem, so
        // only the crediting fails.
        Store.purchase(Product, _ =>
        {
            OutGameAPIDataManager.serverURL = "http://127.0.0.1:9";
            Store.verifyItem(line, 1, null);
        });
        Press("pay");
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        OutGameAPIDataManager.serverURL = address;
        Assert.Equal((1, 0, 100), ReadBooks(player));
        GoToTitle();
        SignIn(player);
        // Signing in alone doesn't open the store; the credit arrives when OpenStore does.
        Assert.False(Store.isInitialized());
        OpenStore();
        Assert.Equal((1, 1, 100 + Gems), ReadBooks(player));
    }

    [Fact]
    public void What_is_put_off_arrives_with_the_next_start()
    {
        var player = Join();
        StartGame(player);
        OpenStore();
        var result = Buy(FindLine(Product));
        Press("later");
        // Putting off is reported as false, just like cancelling. Only isPurchasedProductDeferred
        // tells the two apart.
        Assert.True(driver.WaitUntil(() => result() == false));
        Assert.True(Store.isPurchasedProductDeferred(Product));
        Assert.Null(BoxText);
        Assert.Equal(0, ReadBooks(player).Charged);
        StartGame(player);
        OpenStore();
        Assert.Equal((1, 1, 100 + Gems), ReadBooks(player));
        Assert.False(Store.isPurchasedProductDeferred(Product));
    }

    /// <summary>The launcher's store is opened anew before whoever wanted to buy hears of it.</summary>
    [Theory]
    [InlineData(false, null)]
    [InlineData(true, "購入をキャンセルしました。\n(UserCancelled)")]
    public void Whoever_cancels_pays_nothing(bool isFromLauncher, string? told)
    {
        var player = Join();
        StartGame(player, isFromLauncher);
        OpenStore();
        var result = Buy(FindLine(Product));
        Press("cancel");
        // The launcher's store shows a box before it reports, the other reports at once without
        // one, so either ends the wait.
        Assert.True(driver.WaitUntil(() => result() != null || BoxText != null));
        Assert.Equal(told, BoxText);
        if (told != null) Answer();
        Assert.True(driver.WaitUntil(() => result() == false && Store.isDone()));
        StartGame(player, isFromLauncher);
        OpenStore();
        Assert.Equal((0, 0, 100), ReadBooks(player));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_is_sent_to_the_title_while_paying_hears_nothing_of_it(bool isFromLauncher)
    {
        StartGame(Join(), isFromLauncher);
        OpenStore();
        Buy(FindLine(Product));
        // The payment window must be in its main mode, so that the player really leaves in the
        // middle of paying.
        Assert.True(driver.WaitUntil(static () => Stage.Find<PaymentWindow>() is { m_mode: ControllerBase.MODE_MAIN }));
        GoToTitle();
        Assert.Null(BoxText);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_somebody_else_has_paid_on_this_machine_goes_to_her(bool isFromLauncher)
    {
        var (buyer, other) = (Join(), Join());
        StartGame(buyer, isFromLauncher);
        OpenStore();
        // The game ends between payment and crediting.
        Store.purchase(Product, static _ => { });
        Press("pay");
        Assert.True(driver.WaitUntil(static () => Store.isDone()));
        // The empty callback never asks for the crediting, which leaves the purchase paid but
        // without gems.
        Assert.Equal((1, 0, 100), ReadBooks(buyer));

        StartGame(other, isFromLauncher);
        OpenStore();
        // The other player's start credits the buyer and leaves her own books untouched.
        Assert.Equal(((1, 1, 100 + Gems), (0, 0, 100)), (ReadBooks(buyer), ReadBooks(other)));
        // The finished purchase must not block the product for the second player either.
        var result = Buy(FindLine(Product));
        Press("pay");
        Assert.True(driver.WaitUntil(() => result() == true));
        Assert.Equal(((1, 1, 100 + Gems), (1, 1, 100 + Gems)), (ReadBooks(buyer), ReadBooks(other)));
    }

    [Fact]
    public void What_somebody_else_has_put_off_can_still_be_bought()
    {
        var (first, second) = (Join(), Join());
        StartGame(first);
        OpenStore();
        var putOff = Buy(FindLine(Product));
        Press("later");
        Assert.True(driver.WaitUntil(() => putOff() == false));
        GoToTitle();
        SignIn(second);
        OpenStore();
        // The mark of a purchase put off belongs to the player, not to the machine.
        Assert.False(Store.isPurchasedProductDeferred(Product));
        var result = Buy(FindLine(Product));
        Press("pay");
        Assert.True(driver.WaitUntil(() => result() == true));
        // The first player's order arrives only now, with her own start, beside the second one's
        // purchase.
        StartGame(first);
        OpenStore();
        Assert.Equal(((1, 1, 100 + Gems), (1, 1, 100 + Gems)), (ReadBooks(first), ReadBooks(second)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Girls_are_supported_through_both_stores(bool isFromLauncher)
    {
        var player = Join();
        Change(player, static known => known.Get<Companions>().MainBond.exp = 100_000);
        StartGame(player, isFromLauncher);
        OpenStore();
        var result = Buy(FindLine("support.003"));
        // No payment window is answered here; the result becomes true by itself.
        Assert.True(driver.WaitUntil(() => result() == true));
        Assert.True(Data.support["003"].flag);
        // Paid and credited once, but the gems stay at 100, since this product sets a flag
        // instead.
        Assert.Equal((1, 1, 100), ReadBooks(player));
    }

    /// <summary>Without the store's book its cashier still knows; and nobody pays again for what was paid.</summary>
    [Fact]
    public void Nothing_is_lost_with_the_files_of_the_machine()
    {
        var player = Join();
        StartGame(player);
        OpenStore();
        Store.purchase(Product, static _ => { });
        Press("pay");
        Assert.True(driver.WaitUntil(static () => Store.isDone()));
        // Written after the payment and before the restart, so the next start finds no readable
        // ledger and depends on the server.
        File.WriteAllText(Ledger, "damaged");
        StartGame(player);
        OpenStore();
        Assert.Equal((1, 1, 100 + Gems), ReadBooks(player));
    }

    [Fact]
    public void Restoring_tells_what_was_found()
    {
        var player = Join();
        StartGame(player);
        OpenStore();
        // Asked before anything was bought, for comparison with the second answer below, which
        // also credits the purchase.
        Assert.Equal("課金情報は確認できませんでした。", Restore());
        Store.purchase(Product, static _ => { });
        Press("pay");
        Assert.True(driver.WaitUntil(static () => Store.isDone()));
        Assert.Equal("課金情報が見つかりました。", Restore());
        Assert.Equal((1, 1, 100 + Gems), ReadBooks(player));
    }

    [Fact]
    public void The_launchers_store_wants_a_token_and_rests_between_two_restorings()
    {
        StartGame(Join(), isFromLauncher: true, token: "/open_id=1");
        OpenStore();
        bool? isPaid = null;
        Store.purchase(Product, success => isPaid = success);
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Assert.Contains("再ログイン", BoxText);
        Answer();
        // The failure is reported only after the box has been answered.
        Assert.True(driver.WaitUntil(() => isPaid == false));

        // This restoring starts the rest period. The one right after it is refused, and after 12
        // seconds it is allowed again.
        Store.restore(null);
        Assert.True(driver.WaitUntil(static () => Store.isDone()));
        Assert.Contains("連続で行うことはできません", Restore());
        driver.Wait(12);
        // Called directly, because Restore waits for a box and none comes this time.
        Store.restore(null);
        Assert.True(driver.WaitUntil(static () => Store.isDone()));
        Assert.Null(BoxText);
    }

    /// <summary>Restores, and closes the box that tells of it.</summary>
    string Restore()
    {
        Store.restore(null);
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        // Read before Answer, which closes the box and takes the text with it.
        string text = BoxText!;
        Answer();
        Assert.True(driver.WaitUntil(static () => Store.isDone()));
        return text;
    }

    void GoToTitle()
    {
        Stage.ShowScene("title", static () => new("title"));
        driver.Wait(0.5f);
    }

    void Answer()
    {
        // The box gets time to open before the tap, and time to close after it.
        driver.Wait(0.3f);
        driver.Tap("button0");
        driver.Wait(0.3f);
    }

    /// <summary>
    /// A type of its own, so that the catch takes only the intended kill and lets failed assertions
    /// through.
    /// </summary>
    sealed class KillException : Exception;
}
