namespace Zuvanta.Startup;

/// <summary>The first scene of a run.</summary>
static class Opening
{
    /// <summary>What can begin before there is a window.</summary>
    public static void Prepare(PlayOptions options)
    {
        if (options is { Server: { } url, Keys: { } keys })
        {
            var settings = LocalServer.Find(url, keys);
            ServerLink.Open(() => settings);
        }
        else if (options.IsPractice) ServerLink.OpenLater(LocalServer.Start);
        else ServerLink.Open(LocalServer.Start);
    }

    public static void Start(PlayOptions options)
    {
        GameContent.Register();
        QuickMatch.Level = options.Level;
        if (options.IsPractice)
        {
            QuickMatch.Practise(options.Level);
            return;
        }
        SceneAssetManager.ChangeScene(OutGameAPIDataManager.loginSceneName, true);
    }
}
