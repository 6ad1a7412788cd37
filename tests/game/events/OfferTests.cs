/*
 * Tests the window that offers to guard a score for a charm, against a server whose replies are
 * set for each case. The constructor signs in, gives the player one charm and opens the window at
 * a price of one, so the tests start with just enough. They then confirm, and compare the number
 * of requests sent with what the window shows or returns.
 */
namespace Zuvanta.Tests;

/// <summary>What can be had for a price after a match, with a server that doesn't always answer.</summary>
public sealed class OfferTests : ServerStage
{
    const string Charm = "20100001", Guard = "online/score_guard", Unreachable = "サーバーに接続できませんでした";

    readonly ScoreGuardConfirmWindow window;

    public OfferTests()
    {
        SignIn();
        client.userDataFromServer!.user_data.item = [new() { item_id = Charm, quantity = 1 }];
        window = ScoreGuardConfirmWindow.start(new() { cost_type = Price.Item, cost_value = 1, cost_ticket = Charm });
        Assert.True(driver.WaitUntil(() => window.m_mode == ControllerBase.MODE_MAIN));
        driver.Wait(0.3f);
    }

    /// <summary>
    /// Counts the requests really sent, retries included.
    /// </summary>
    int Tries => Asked.Count(static request => request == "POST " + Guard);

    [Fact]
    public void A_server_that_is_away_for_a_moment_is_asked_again()
    {
        Replies[Guard] = 500;
        driver.Tap("button_ok");
        Assert.True(driver.WaitUntil(() => Tries == 1));
        // Changed only after the first try has failed, so the window's own retry meets the good
        // reply.
        Replies[Guard] = """{"err":0}""";
        Assert.True(driver.WaitUntil(() => !window.Exists()));
        Assert.Equal((0, 2), (window.Reply?.err, Tries));
    }

    /// <summary>
    /// A status of 500 is tried three times before the player is told; a reply with an error inside
    /// is taken as final after one.
    /// </summary>
    [Theory]
    [InlineData(500, 3)]
    [InlineData("""{"err":1}""", 1)]
    public void A_server_that_keeps_refusing_keeps_nobody_at_the_window(object reply, int tries)
    {
        Replies[Guard] = reply;
        driver.Tap("button_ok");
        Assert.True(driver.WaitUntil(static () => BoxText == Unreachable));
        Assert.Equal(tries, Tries);
        Answer(0);
        // The same text stood there before, so the count is needed too: a second round makes 6
        // requests or 2.
        Assert.True(driver.WaitUntil(() => BoxText == Unreachable && Tries == 2 * tries));
        Answer(1);
        driver.Tap("button_cancel");
        Assert.True(driver.WaitUntil(() => !window.Exists()));
        Assert.Null(window.Reply);
    }

    [Fact]
    public void Who_has_too_little_hears_so_and_nothing_is_sent()
    {
        // Nothing left against a price of one, so the window refuses before asking the server.
        client.userDataFromServer!.user_data.item[0].quantity = 0;
        driver.Tap("button_ok");
        Assert.Equal("宝玉が足りません", BoxText);
        Answer(0);
        Assert.Equal((ControllerBase.MODE_MAIN, 0), (window.m_mode, Tries));
    }
}
