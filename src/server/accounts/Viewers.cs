namespace Zuvanta.Server.Accounts;

/// <summary>Players who come from a launcher, by its name for them.</summary>
static class Viewers
{
    /// <summary>The viewer's account; none if there isn't one yet.</summary>
    public static string? AccountOf(Transaction data, string viewer) => data.Find<string>("SELECT user_id FROM viewers WHERE viewer_id = @1", viewer);

    public static void Link(Transaction data, string viewer, string account) => data.Execute("INSERT OR REPLACE INTO viewers VALUES (@1, @2)", viewer, account);
}
