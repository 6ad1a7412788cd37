namespace Zuvanta.Startup;

/// <summary>The first scene of a run.</summary>
static class Opening
{
    /// <summary>What can begin before there is a window.</summary>
    public static void Prepare(PlayOptions options)
    {
        if (options.IsPractice) return;
        if (options is { Server: { } url, Keys: { } keys })
        {
            var settings = LocalServer.Find(url, keys);
            ServerLink.Open(() => settings);
        }
        else ServerLink.Open(LocalServer.Start);
    }

    public static void Start(PlayOptions options)
    {
        GameContent.Register();
        if (options.IsPractice)
        {
            QuickMatch.Practise(options.Level);
            return;
        }
        (TitleEntrance.Level, TitleEntrance.GoesOnByItself) = (options.Level, true);
        SceneAssetManager.ChangeScene(OutGameAPIDataManager.loginSceneName, true);
    }
}
