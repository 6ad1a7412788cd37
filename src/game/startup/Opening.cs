namespace Zuvanta.Startup;

/// <summary>The first scene of a run.</summary>
static class Opening
{
    public static void Start(PlayOptions options)
    {
        GameContent.Register();
        if (options.IsPractice || options.Server == null)
        {
            QuickMatch.Practise(options.Level);
            return;
        }
        (TitleEntrance.Level, TitleEntrance.GoesOnByItself) = (options.Level, true);
        SceneAssetManager.ChangeScene(OutGameAPIDataManager.loginSceneName, true);
    }
}
