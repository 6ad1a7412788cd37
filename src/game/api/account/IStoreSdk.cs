namespace Zuvanta.Api;

/// <summary>A store whose launcher starts the game.</summary>
public interface IStoreSdk
{
    /// <summary>False if the store can't be reached with these.</summary>
    bool Initialize(string accessToken, string viewerId, string onetimeToken, bool sandbox);

    void CheckLogin();

    /// <summary>The callback gets the new access token and the new one-time token; after a failure it isn't called.</summary>
    void UpdateToken(Action<string, string> updated);
}
