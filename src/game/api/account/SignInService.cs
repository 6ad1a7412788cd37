using System.Text;

namespace Zuvanta.Api;

/// <summary>
/// The service that vouches for players. It knows nothing of their accounts: a user gets an id token, and the game server
/// believes that token. Every call ends with one call back, with nothing if it has failed.
/// </summary>
public sealed class SignInService
{
    /// <summary>Seconds after which an answer isn't awaited any more.</summary>
    const float Timeout = 30;

    public static SignInService DefaultInstance { get; } = new();

    public HostedUser? CurrentUser { get; private set; }

    public void SignOut() => CurrentUser = null;

    public void SignInAnonymously(Action<HostedUser?> completed) => SignIn("anonymous", null, completed);

    /// <param name="token">The game server's, for a player with an account.</param>
    public void SignInWithCustomToken(string token, Action<HostedUser?> completed) =>
        SignIn("custom", new CustomSignInInput { token = token }, completed);

    /// <summary>Fetches a fresh id token of the present user.</summary>
    public void GetIdToken(Action<string?> completed)
    {
        if (CurrentUser == null) completed(null);
        else Ask<IdTokenResult>("id_token", CurrentUser, reply => completed(reply?.idtoken));
    }

    void SignIn(string way, object? input, Action<HostedUser?> completed) => Ask<HostedUser>(way, input, user =>
    {
        if (user != null) CurrentUser = user;
        completed(user);
    });

    static void Ask<TReply>(string what, object? input, Action<TReply?> completed) where TReply : class
    {
        var request = new WebRequest("POST", $"{NetworkGame.GetServerAPIURL()}/auth/{what}")
        {
            Timeout = Timeout,
            StaysHere = true,
            Body = Encoding.UTF8.GetBytes(CUtil.toJson(input ?? new object(), prettyPrint: false)),
        };
        request.SetHeader("Content-Type", "application/json");
        request.Send();
        request.WhenDone(() => completed(request.Status == 200 ? fromJson<TReply>(request.Text) : null));
    }
}
