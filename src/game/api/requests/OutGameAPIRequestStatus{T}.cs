namespace Zuvanta.Api;

/// <summary>A request that hands back a part of its reply.</summary>
public sealed class OutGameAPIRequestStatus<T> : OutGameAPIRequestStatus
{
    public T? returnData;
}
