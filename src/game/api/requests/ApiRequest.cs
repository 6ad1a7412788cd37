namespace Zuvanta.Api;

/// <summary>A request to the game server and what becomes of its reply. It can be sent again as it is.</summary>
/// <param name="status">Hears how the request ends, and gets the reply if it asks for a whole one.</param>
public sealed class ApiRequest<TReply>(Endpoint endpoint, OutGameAPIRequestStatus? status)
{
    /// <summary>A request that hands back its whole reply in a status of its own.</summary>
    public ApiRequest(Endpoint endpoint) : this(endpoint, new OutGameAPIRequestStatus<TReply>())
    {
    }

    public Endpoint Endpoint { get; } = endpoint;

    public OutGameAPIRequestStatus? Status { get; } = status;

    /// <summary>What the address tells besides the player.</summary>
    public Dictionary<string, string> Query { get; init; } = [];

    /// <summary>The record that is sent along.</summary>
    public object? Body { get; init; }

    /// <summary>Stores a reply.</summary>
    public Action<TReply>? Accept { get; init; }

    /// <summary>The code with which a reply counts as a failure; 0 for a good one.</summary>
    public Func<TReply, int>? Refuse { get; init; }

    /// <summary>Hears of a failure, before the player does.</summary>
    public Action? Failed { get; init; }
}
