/*
 * Makes requests fail and follows what the player is told, whether a repeat is offered and what
 * becomes of other requests. A status stays undecided while its message box is open, because a
 * repeat may still finish it. Going to the title instead drops the requests without deciding them.
 */
namespace Zuvanta.Tests;

public sealed class ErrorDialogTests : ServerStage
{
    readonly LogCapture log = new();

    public override void Dispose()
    {
        // The capture ends before the base class takes the stage down.
        log.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Failures_are_told_one_after_another_and_each_request_can_be_repeated()
    {
        SignIn();
        foreach (string path in new[] { "users/title", "users/copy", "char/mvp" }) Replies[path] = 500;
        var titles = new OutGameAPIRequestStatus<GetTitleResponseFormat>();
        var copy = new OutGameAPIRequestStatus<UserCopyResponseFormat>();
        var honours = new OutGameAPIRequestStatus<GetTitleResponseFormat>();
        client.GetUserTitleFn(titles);
        client.PostUserCopy(copy);
        // Run directly instead of through the queue, so it goes out without waiting for the two
        // above.
        client.Run(client.Send(new ApiRequest<GetTitleResponseFormat>(Endpoints.MostValued, honours)));
        for (int i = 0; i < 3; i++)
        {
            Assert.True(driver.WaitUntil(static () => BoxText != null));
            Assert.Equal("しばらくしてから再度お試しください。\n(code: 500)", BoxText);
            Assert.Single(Stage.FindAll<MsgBox3>());
            // All three are still open here: a failure is only final once the player has chosen
            // not to repeat.
            Assert.False(titles.failed || copy.failed || honours.failed);
            Replies.Clear();
            // The second queued request hasn't gone out yet, so it fails only now.
            if (i == 0) Replies["users/copy"] = 500;
            // The repeat finds the replies cleared, and a path without a set reply is answered
            // well enough to finish.
            Answer(1);
        }
        Assert.True(driver.WaitUntil(() => titles.finished && copy.finished && honours.finished));
        Assert.True(client.RequestIDsEmpty());
    }

    /// <summary>
    /// A number is sent as the HTTP status, a text as the body. 401, 400 and 503 offer no repeat;
    /// 402, 507 and an unreadable body do, the last being told as code -1.
    /// </summary>
    [Theory]
    [InlineData(401, "タイトルへ戻ります。\n(code: 401)", false)]
    [InlineData(400, "アカウントが削除または停止された\n可能性がございます。\n異議がある場合はお問い合わせください。\n(code: 400)", false)]
    [InlineData(503, "ただいまメンテナンス中です。\nタイトルへ戻ります。\n(code: 503)", false)]
    [InlineData(402, "しばらくしてから再度お試しください。\n(code: 402)", true)]
    [InlineData(507, "ディスクに空きがなく、\n保存できませんでした。", true)]
    [InlineData("no JSON", "しばらくしてから再度お試しください。\n(code: -1)", true)]
    public void What_went_wrong_decides_whether_the_player_can_try_again(object reply, string text, bool canRetry)
    {
        SignIn();
        Replies["users/title"] = reply;
        Ask(new OutGameAPIRequestStatus<GetTitleResponseFormat>(), client.GetUserTitle);
        Assert.Equal(text, BoxText);
        driver.Wait(0.3f);
        Assert.Equal(canRetry, Driver.Find("button1") != null);
    }

    [Fact]
    public void The_way_to_the_title_lies_over_every_cover_and_leaves_nothing_behind()
    {
        SignIn();
        Replies["users/title"] = 500;
        // Both covers are up before the failure, so GoBack only works if the message box lies
        // above them.
        ConnectEffect.start(ConnectEffect.Type.None);
        InputBlocker.start(false, null);
        var status = Ask(new OutGameAPIRequestStatus<GetTitleResponseFormat>(), client.GetUserTitle);
        client.PostUserCopy(null);
        driver.Wait(0.5f);
        GoBack();
        Assert.True(driver.WaitUntil(static () => Stage.SceneName == loginSceneName));
        Assert.Null(Stage.Find<ConnectEffect>());
        client.InitOutGameAPIDataManager();
        driver.Wait(1);
        // Neither finished nor failed: after the reset nothing goes on with the old request.
        Assert.False(status.IsOver);
        // The copy request waited behind the failed one and was never sent.
        Assert.Equal("GET users/title", Asked[^1]);
        // Request ids begin at 1 again, so none is left over from before.
        Assert.Equal(1, client.AddRequestID());
    }

    [Fact]
    public void A_server_that_has_stopped_is_told_as_a_failed_connection()
    {
        SignIn();
        // Nothing should listen on this port, so there is no HTTP status and the text has no code.
        serverURL = "http://127.0.0.1:1";
        Ask(new OutGameAPIRequestStatus<GetTitleResponseFormat>(), client.GetUserTitle);
        Assert.Equal("通信状況を確認してから\n再度お試しください。", BoxText);
    }
}
