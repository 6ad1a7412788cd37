namespace Zuvanta.Server.Hosting;

/// <summary>Ends a request that changes nothing with an HTTP status. What the game itself has to decide goes out as "err" in a reply instead.</summary>
sealed class Refusal(int status) : Exception
{
    /// <summary>The account isn't known (any more).</summary>
    public const int NoAccount = 400;

    /// <summary>Not signed in, or somewhere else by now.</summary>
    public const int NotSignedIn = 401;

    /// <summary>The key is wrong, or this server doesn't do such things.</summary>
    public const int Forbidden = 403;

    /// <summary>No game would ask like this.</summary>
    public const int Unreadable = 422;

    public int Status => status;
}
