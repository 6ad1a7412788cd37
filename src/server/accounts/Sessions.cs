namespace Zuvanta.Server.Accounts;

/// <summary>
/// Where each player is signed in. Every change brings a new request token. The ones before it stay good for a while, because a game that has
/// lost a reply doesn't know the new one.
/// </summary>
static class Sessions
{
    const int KeptTokens = 8;

    /// <summary>Signs a player in here and out everywhere else; gives the first request token.</summary>
    public static string Open(Transaction data, string user)
    {
        Close(data, user);
        data.Execute("INSERT INTO sessions VALUES (@1)", user);
        return NewToken(data, user);
    }

    /// <summary>Signs a player out, wherever that is.</summary>
    public static void Close(Transaction data, string user) => data.Execute("DELETE FROM sessions WHERE user_id = @1", user);

    public static string NewToken(Transaction data, string user)
    {
        string token = Secret.NewToken();
        data.Execute("INSERT INTO tokens (hash, user_id) VALUES (@1, @2)", Secret.HashToken(token), user);
        data.Execute("DELETE FROM tokens WHERE user_id = @1 AND id NOT IN (SELECT id FROM tokens WHERE user_id = @1 ORDER BY id DESC LIMIT @2)", user, KeptTokens);
        return token;
    }

    public static bool IsOpen(Transaction data, string user) => data.Find<string>("SELECT user_id FROM sessions WHERE user_id = @1", user) != null;

    /// <summary>Whoever has changed something last.</summary>
    public static string? FindLast(Transaction data) => data.Find<string>("SELECT user_id FROM tokens ORDER BY id DESC LIMIT 1");

    /// <summary>The number of the token that signs a request; none if it isn't good.</summary>
    public static long? FindToken(Transaction data, Signature signature) =>
        data.Find<long?>("SELECT id FROM tokens WHERE hash = @1 AND user_id = @2", Secret.HashToken(signature.Token), signature.User);
}
