/*
 * Checks how the client queues, signs and gives up its requests, against the web server of
 * ServerStage. The tests start requests, let stage time run, and then compare the statuses with
 * what has reached the server. RequestIDsEmpty tells whether the queue still holds a request. Rows
 * of the endpoint table are looked up by method and path.
 */
namespace Zuvanta.Tests;

public sealed class RequestTests : ServerStage
{
    [Fact]
    public void Each_reply_signs_the_next_request()
    {
        SignIn();
        // SignIn has left the token t1. This reply brings t2, so the first request is signed with
        // t1 and the one after it with t2.
        Replies["users/title"] = """{"csrf_token":"t2"}""";
        var first = Ask(new OutGameAPIRequestStatus<GetTitleResponseFormat>(), client.GetUserTitle);
        Assert.Equal(Signature("koharu:t1"), LastRequest.Headers["Authorization"]);
        Assert.True(first.finished);
        Ask(new OutGameAPIRequestStatus<UserCopyResponseFormat>(), client.PostUserCopyCoroutine);
        Assert.Equal(Signature("koharu:t2"), LastRequest.Headers["Authorization"]);
        Assert.Equal(("?user_id=koharu", "application/json", ""), (LastRequest.Query, LastRequest.Headers["Content-Type"], LastRequest.Body));
    }

    [Fact]
    public void Requests_go_out_one_after_another_and_others_beside_them()
    {
        SignIn();
        // Has to be set before the requests start, so that what arrives is what the client sends
        // without waiting for a reply.
        Held = new();
        var statuses = new OutGameAPIRequestStatus<GetTitleResponseFormat>[] { new(), new() };
        foreach (var status in statuses) client.GetUserTitleFn(status);
        client.CheckUserNamePost(null, "ねね");
        // The three are the sign-in, the first title request and the name check, which doesn't
        // queue. The second title request waits for the reply to the first.
        Assert.True(SpinWait.SpinUntil(() => Asked.Length == 3, TimeSpan.FromSeconds(20)));
        driver.Wait(1);
        Assert.Equal(3, Asked.Length);
        Assert.False(client.RequestIDsEmpty());
        // Opened before it is let go, because the waiting replies hang on this very event.
        Held.Set();
        Held = null;
        Assert.True(driver.WaitUntil(() => statuses.All(static status => status.finished)));
        Assert.Equal(2, Asked.Count(static asked => asked == "GET users/title"));
        Assert.True(client.RequestIDsEmpty());
    }

    [Fact]
    public void Without_a_sign_in_a_request_fails_in_silence_and_lets_the_next_one_go()
    {
        var first = new OutGameAPIRequestStatus<GetTitleResponseFormat>();
        client.GetUserTitleFn(first);
        // The request waits ten seconds of stage time for a sign-in: at 9.9 it is still open, at
        // 10.1 it has failed without reaching the server.
        driver.Wait(9.9f);
        Assert.False(first.IsOver);
        driver.Wait(0.2f);
        Assert.True(first.failed);
        Assert.True(client.RequestIDsEmpty());
        Assert.Empty(Asked);
    }

    [Fact]
    public void A_request_whose_screen_has_gone_holds_nobody_up()
    {
        var screen = Stage.Place(new("screen") { Components = { new Screen() } });
        // The screen runs the steps, not the client, so they stop halfway when it is destroyed.
        // The place in the queue must be given back even so.
        screen.Get<Screen>()!.Run(client.GetUserTitle(null));
        Assert.False(client.RequestIDsEmpty());
        screen.Destroy();
        Assert.True(client.RequestIDsEmpty());
    }

    /// <summary>All that sets an endpoint apart from the usual ones.</summary>
    [Theory]
    [InlineData("GET char/info", true, false)]
    [InlineData("GET char/limitbreak_info", false, false)]
    [InlineData("POST char/present", true, true)]
    [InlineData("GET users/title", false, false)]
    public void Endpoints_differ_in_what_happens_without_a_sign_in(string name, bool isSent, bool renews)
    {
        // A sign-in succeeds only where one is expected. Elsewhere it would get a 500, and Asked
        // would still show the attempt.
        Replies["users/authorize"] = renews ? Authorized : 500;
        var status = Ask(new OutGameAPIRequestStatus<GetTitleResponseFormat>(), status => client.Send(new ApiRequest<GetTitleResponseFormat>(Find(name), status)));
        // A path without a reply of its own gets an empty record, so a request that is sent also
        // finishes.
        Assert.Equal((isSent, renews), (status.finished, Asked.Contains("POST users/authorize")));
    }

    [Theory]
    [InlineData("GET char/mvp", "tamsu-nezumi: key")]
    [InlineData("POST voice/play", "Content-Type: application/json, tamsu-nezumi: key")]
    [InlineData("POST users/login", "Content-Type: application/json")]
    [InlineData("DELETE users", "Authorization: Basic a29oYXJ1OnQx, Content-Type: application/json")]
    [InlineData("POST users/add_gem", "Content-Type: application/json, zuvanta: word")]
    public void Endpoints_differ_in_their_signature(string name, string headers)
    {
        string[] signatures = ["Authorization", "Content-Type", "tamsu-nezumi", "target-app-user-id", "zuvanta"];
        SignIn();
        client.Run(client.Send(new ApiRequest<GetTitleResponseFormat>(Find(name), null)));
        driver.Frame();
        // The wait before this frame lets the server take in what the frame before has sent; only
        // then is LastRequest the one meant.
        driver.Frame();
        Assert.Equal(name, LastRequest.ToString());
        // Lists the headers that are there, in the order of the array, so one too many fails as
        // well as one missing. No row has target-app-user-id, so it must be absent from them all.
        Assert.Equal(headers, string.Join(", ", from signature in signatures where LastRequest.Headers[signature] != null select $"{signature}: {LastRequest.Headers[signature]}"));
    }

    [Fact]
    public void What_a_request_tells_goes_nowhere_else()
    {
        bool isReached = false;
        using var other = new WebServer(context =>
        {
            isReached = true;
            context.Response.Close();
        });
        using var server = new WebServer(context =>
        {
            context.Response.Redirect(other.Url);
            // Redirect sets 302, so the status has to be changed after it. A 307 asks for the same
            // method and body again, so a client that followed it would hand the login to the
            // other server.
            context.Response.StatusCode = 307;
            context.Response.Close();
        });
        serverURL = server.Url.TrimEnd('/');
        client.LoginUserTest("koharu", "secret", null, null);
        Assert.True(driver.WaitUntil(static () => BoxText != null));
        Assert.EndsWith("(code: 307)", BoxText);
        Assert.False(isReached);
    }

    /// <summary>
    /// Single throws if no row or more than one fits, so a mistyped name can't pass unnoticed.
    /// </summary>
    static Endpoint Find(string name) => All.Single(row => $"{row.Method} {row.Path}" == name);

    /// <summary>
    /// GetValue(null) works for static fields only, and the cast wants each public field of
    /// Endpoints to be a row.
    /// </summary>
    static Endpoint[] All => [.. typeof(Endpoints).GetFields().Select(static row => (Endpoint)row.GetValue(null)!)];

    /// <summary>
    /// Latin-1 gives one byte for each character, the same encoding with which Request.Player reads
    /// the header back.
    /// </summary>
    static string Signature(string text) => "Basic " + Convert.ToBase64String(System.Text.Encoding.Latin1.GetBytes(text));

    /// <summary>
    /// Needs no content: it only owns the steps that end with it.
    /// </summary>
    sealed class Screen : Component;
}
