namespace Zuvanta.Startup;

/// <summary>Stands where the home screen will be: whoever leaves the table can play another match or go to the title.</summary>
sealed class MatchOver : Component
{
    public static void OnRepeat(SceneObject sender) => QuickMatch.Repeat();

    public static void OnTitle(SceneObject sender) => SceneAssetManager.instance.Run(QuickMatch.FadeTo(OutGameAPIDataManager.loginSceneName));

    protected override void OnStart()
    {
        Fade3.GetInstance()?.StartFadeIn(false);
        Run(TitleEntrance.PlayMusic(this));
    }
}
