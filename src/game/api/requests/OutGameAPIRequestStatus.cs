namespace Zuvanta.Api;

/// <summary>How far a request to the game server has come. A routine waits for its end with <c>yield return</c>.</summary>
/// <remarks>While the player is asked about a failure, the request is neither finished nor failed.</remarks>
public class OutGameAPIRequestStatus : IWaitable
{
    /// <summary>The reply has come and is stored.</summary>
    public bool finished;

    /// <summary>There will be no reply, and nobody has told the player.</summary>
    public bool failed;

    /// <summary>The token that a sign-in has brought.</summary>
    public string csrf_token = "";

    /// <summary>The server's own number for what went wrong; 0 after a success.</summary>
    public int errorCode;

    /// <summary>HTTP status of the failure; 0 without a connection, −1 for a reply that can't be read.</summary>
    public long responseCode;

    /// <summary>Repeats the failed request if it is given true.</summary>
    public Action<bool>? completed;

    public bool IsOver => finished || failed;

    bool IWaitable.IsDone => IsOver;

    public static implicit operator Wait(OutGameAPIRequestStatus status) => Wait.For(status);
}
