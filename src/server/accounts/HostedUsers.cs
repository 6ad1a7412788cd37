namespace Zuvanta.Server.Accounts;

/// <summary>Users of the sign-in service. An account has one at a time: whoever signs in takes the place of the one before.</summary>
static class HostedUsers
{
    /// <param name="account">None for somebody who is new.</param>
    public static HostedUser Create(Transaction data, string? account)
    {
        var user = new HostedUser { uid = Secret.NewToken(), secret = Secret.NewToken() };
        if (account != null) RemoveFrom(data, account);
        data.Execute("INSERT INTO hosted_users VALUES (@1, @2, @3)", user.uid, Secret.HashToken(user.secret), account);
        return user;
    }

    /// <summary>Whoever had signed in to the account has to do so anew.</summary>
    public static void RemoveFrom(Transaction data, string account) => data.Execute("DELETE FROM hosted_users WHERE user_id = @1", account);

    public static bool IsSecret(Transaction data, HostedUser user) =>
        data.Find<string>("SELECT uid FROM hosted_users WHERE uid = @1 AND secret = @2", user.uid, Secret.HashToken(user.secret)) != null;

    public static bool Exists(Transaction data, string uid) => data.Find<string>("SELECT uid FROM hosted_users WHERE uid = @1", uid) != null;

    /// <summary>The user's account; none if there isn't one yet.</summary>
    public static string? AccountOf(Transaction data, string uid) => data.Find<string>("SELECT user_id FROM hosted_users WHERE uid = @1", uid);

    public static void Link(Transaction data, string uid, string account) => data.Execute("UPDATE hosted_users SET user_id = @2 WHERE uid = @1", uid, account);
}
