namespace Zuvanta.Match;

/// <summary>Shows developers what a match is made of, and leads to the stories by their numbers; scenes for players don't have it.</summary>
public sealed class DebugOutCanvas : TransitionalScene
{
    public const string Address = "StoryTest/Home_DebugOutCanvas", LauncherScene = "StoryTest";

    public required SceneObject allParent;
    public required Label debugOutText;

    public static DebugOutCanvas? GetInstance() => Stage.Find<DebugOutCanvas>();

    /// <summary>Gives the present scene its overlay if developers want to see one. It ends with the scene.</summary>
    public static DebugOutCanvas? Show()
    {
        if (GetInstance() == null && GlobalStates.isDebugDisp && OutGameAPIDataManager.isTestSvr) Catalogue.LoadNow<Template>(Address).Result?.Place();
        return GetInstance();
    }

    /// <summary>Bound to the button.</summary>
    public void OnCopyButtonClick(SceneObject sender) => Clipboard.Text = debugOutText.Text;

    /// <inheritdoc cref="OnCopyButtonClick"/>
    public void Home_OnStoryTestButtonClick(SceneObject sender)
    {
        BGM.Stop();
        Run(StartFadeOut(LauncherScene));
    }

    protected override void OnStart() => allParent.ActiveSelf = OutGameAPIDataManager.isTestSvr && GlobalStates.isDebugDisp;
}
