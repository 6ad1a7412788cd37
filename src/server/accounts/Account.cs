namespace Zuvanta.Server.Accounts;

/// <summary>Login names and passwords.</summary>
static class Account
{
    const int PasswordLength = 24;

    public static bool Exists(Transaction data, string user) => data.Find<string>("SELECT user_id FROM accounts WHERE user_id = @1", user) != null;

    public static NewUserResult Create(Transaction data)
    {
        var account = new NewUserResult { user_id = "Z" + Secret.NewPassword(11), password = Secret.NewPassword(PasswordLength) };
        data.Execute("INSERT INTO accounts VALUES (@1, @2)", account.user_id, Secret.HashPassword(account.password));
        return account;
    }

    /// <summary>Gives an account a new password and makes the old one useless.</summary>
    public static NewUserResult Renew(Transaction data, string user)
    {
        var account = new NewUserResult { user_id = user, password = Secret.NewPassword(PasswordLength) };
        data.Execute("UPDATE accounts SET password = @2 WHERE user_id = @1", user, Secret.HashPassword(account.password));
        return account;
    }

    /// <summary>Forgets everything but the login name, and gives a new password.</summary>
    public static NewUserResult Restart(Transaction data, string user)
    {
        data.Execute("DELETE FROM states WHERE user_id = @1", user);
        return Renew(data, user);
    }

    /// <summary>Deletes an account with everything that belongs to it.</summary>
    public static void Delete(Transaction data, string user) => data.Execute("DELETE FROM accounts WHERE user_id = @1", user);

    /// <summary>Stands for the account with its present password, without telling anything of it.</summary>
    public static string? MarkOf(Transaction data, string user) =>
        data.Find<string>("SELECT password FROM accounts WHERE user_id = @1", user) is { } kept ? $"{user}.{Convert.ToHexStringLower(Secret.HashToken(kept))}" : null;

    /// <summary>The account for which a mark stands; none if it has another password by now.</summary>
    public static string? FindByMark(Transaction data, string mark)
    {
        string user = mark[..Math.Max(0, mark.LastIndexOf('.'))];
        return MarkOf(data, user) == mark ? user : null;
    }

    public static bool IsPassword(Transaction data, string user, string password) =>
        data.Find<string>("SELECT password FROM accounts WHERE user_id = @1", user) is { } kept && Secret.IsPassword(password, kept);
}
