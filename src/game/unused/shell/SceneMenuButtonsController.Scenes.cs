namespace Zuvanta.Shell;

// From an earlier house, whose places were scenes of their own and which showed films over its screens.
public sealed partial class SceneMenuButtonsController
{
    /// <summary>Shown while there is nothing to return to.</summary>
    public SceneObject[] returnDefaultButtons { get; init; } = [];

    /// <summary>What places are called, by key.</summary>
    public Dictionary<string, string> nameTable { get; } = [];

    /// <summary>How many texts there are about a character, by its number.</summary>
    public Dictionary<string, int> profileCounts { get; } = [];

    /// <summary>Where <see cref="PlayVideo"/> puts a film.</summary>
    public SceneObject? VideoSafeArea { get; init; }

    /// <summary>Holds the ground still until everything that a sign-in brings has been seen.</summary>
    public Steps AwaitLoginBonus()
    {
        var ground = BackgroundComponents!.Find<Animator>("screenBg_home");
        ground?.Enabled = false;
        yield return Wait.Until(static () => Client!.LoginBonusFinished());
        BackgroundComponents.ActiveSelf = true;
        ground?.Enabled = true;
    }

    /// <summary>Covers the house with an illustration.</summary>
    public Steps FadeOut()
    {
        yield return Wait.For(GlobalStates.LoadGlobalDataCoroutine(this));
        Fade3.GetInstance()?.StartFadeOut(FadeSeconds, true);
    }

    /// <summary>Marks a place of the bar as chosen and leaves for its scene.</summary>
    public void SelectSceneButton(string key)
    {
        UpdateButtons(key);
        BarButtons.FirstOrDefault(button => button.Key == key)?.LoadMenu();
    }

    /// <summary>Shows the film of the rules, in place of an earlier one.</summary>
    public StreamingVideoPlayer PlayVideo()
    {
        VideoSafeArea!.DestroyChildren();
        var screen = RuleFilmTemplate.Build(out var film);
        var player = new StreamingVideoPlayer { film = film };
        Stage.Place(new SceneObject("player") { Place = Place.Fill(), Components = { player }, Children = { screen } }, VideoSafeArea);
        return player;
    }
}
