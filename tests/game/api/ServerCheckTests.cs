/*
 * Checks what the player is told, and where the game goes, after the server's answers to its two
 * system checks. Check signs in, sets the reply and runs CheckAPIVersion, whose callback leaves
 * its number in queued. The tests then read queued and the box, and press its button. The last one
 * looks at serverURL instead.
 */
namespace Zuvanta.Tests;

public sealed class ServerCheckTests : ServerStage
{
    /// <summary>
    /// Stays null until the callback is called: 0 lets the player go on, 1 comes with maintenance,
    /// and a new version leaves it null.
    /// </summary>
    int? queued;

    [Fact]
    public void A_player_who_may_go_on_hears_nothing()
    {
        Check("""{"server_time":1,"csrf_token":"t2"}""");
        Assert.Equal((0, null), (queued, BoxText));
    }

    [Fact]
    public void Maintenance_is_told_with_its_times_and_leads_to_the_title()
    {
        // Made from local time, as the box shows local time, so the expected text holds in any
        // time zone. The end time of 0 adds no line to it.
        long start = new DateTimeOffset(new DateTime(2031, 9, 5, 3, 55, 0, DateTimeKind.Local)).ToUnixTimeMilliseconds();
        Check($$$"""{"maintenance_info":{"name":"お月見の支度","start_time":{{{start}}},"end_time":0}}""");
        Assert.Equal(1, queued);
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Assert.Equal("お月見の支度\n開始日時：2031-09-05 03:55", BoxText);
        Answer(0);
        Assert.True(driver.WaitUntil(static () => Stage.SceneName == loginSceneName));
    }

    [Fact]
    public void A_new_version_is_told_and_the_player_stays()
    {
        Check("""{"version_up":true}""");
        Assert.Null(queued);
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Assert.StartsWith("新しいバージョンの", BoxText);
        Answer(0);
        Assert.True(driver.WaitUntil(() => Asked[^1] == "GET check/system"));
        Assert.NotEqual(loginSceneName, Stage.SceneName);
    }

    [Fact]
    public void A_refusal_counts_as_maintenance()
    {
        // The reply itself has status 200; the err in it is what makes the box say 503.
        Check("""{"err":7}""");
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Assert.EndsWith("(code: 503)", BoxText);
    }

    /// <summary>
    /// "same" stands for the address before the reply, known only at run time. Of these three, only
    /// the http address is taken over.
    /// </summary>
    [Theory]
    [InlineData("", "same")]
    [InlineData("ftp://elsewhere", "same")]
    [InlineData("http://127.0.0.1:1", "http://127.0.0.1:1")]
    public void The_server_can_send_the_game_elsewhere(string address, string result)
    {
        string before = serverURL;
        Finish(ServerLink.Await(static _ => { }));
        Replies["check/system"] = $$"""{"test_svr":true,"test_svr_url":"{{address}}"}""";
        Ask(new OutGameAPIRequestStatus<SystemCheckResult>(), status => Ask(status));
        // The title looks for the server again before each check.
        Finish(ServerLink.Await(static _ => { }));
        Assert.Equal(result == "same" ? before : result, serverURL);
    }

    void Check(string reply)
    {
        SignIn();
        Replies["check/user_system"] = reply;
        var status = new OutGameAPIRequestStatus<UserSystemResult>();
        client.Run(client.CheckAPIVersion(count => queued = count, status));
        Assert.True(driver.WaitUntil(() => status.finished));
    }

    /// <summary>
    /// GetSystemCheck starts its request by itself, while the inherited Ask wants steps to run;
    /// these make the call and end at once.
    /// </summary>
    static IEnumerator<Wait> Ask(OutGameAPIRequestStatus<SystemCheckResult> status)
    {
        client.GetSystemCheck(status);
        yield break;
    }
}
