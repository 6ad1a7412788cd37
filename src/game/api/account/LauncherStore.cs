namespace Zuvanta.Api;

/// <summary>Stands in for the store behind a launcher. It knows nobody by itself and believes what the launcher has told.</summary>
public sealed class LauncherStore : IStoreSdk
{
    string accessToken = "", onetimeToken = "";

    public bool Initialize(string accessToken, string viewerId, string onetimeToken, bool sandbox)
    {
        (this.accessToken, this.onetimeToken) = (accessToken, onetimeToken);
        return viewerId.Length > 0;
    }

    public void CheckLogin() { }

    /// <summary>The tokens stay good, so that the new ones are the old ones.</summary>
    public void UpdateToken(Action<string, string> updated) => updated(accessToken, onetimeToken);
}
