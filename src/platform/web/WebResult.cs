namespace Zuvanta.Platform;

/// <summary>How a web request has ended.</summary>
public enum WebResult
{
    InProgress,
    Success,

    /// <summary>No answer: no connection, a time-out, or the request was aborted.</summary>
    ConnectionError,

    /// <summary>The server answered with an error status.</summary>
    ProtocolError,

    /// <summary>An answer came, but it holds something else than was asked for.</summary>
    DataError,
}
