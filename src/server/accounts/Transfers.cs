namespace Zuvanta.Server.Accounts;

/// <summary>Pairs of an id and a password with which an account can be taken to another machine.</summary>
static class Transfers
{
    const int Length = 12;

    public static (string Id, string Password) Create(Transaction data, string user)
    {
        var pair = (Id: Secret.NewPassword(Length), Password: Secret.NewPassword(Length));
        data.Execute("INSERT INTO transfers VALUES (@1, @2, @3)", pair.Id, Secret.HashPassword(pair.Password), user);
        return pair;
    }

    /// <summary>People type these; blanks and small letters don't matter.</summary>
    public static string? FindAccount(Transaction data, string id, string password)
    {
        id = Clean(id);
        return data.Find<string>("SELECT password FROM transfers WHERE copy_id = @1", id) is { } kept && Secret.IsPassword(Clean(password), kept)
            ? data.Find<string>("SELECT user_id FROM transfers WHERE copy_id = @1", id)
            : null;
    }

    static string Clean(string typed) => typed.Replace(" ", "", StringComparison.Ordinal).ToUpperInvariant();
}
