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

    /// <summary>Marks a place of the bar as chosen and leaves for its scene.</summary>
    public void SelectSceneButton(string key)
    {
        UpdateButtons(key);
        BarButtons.FirstOrDefault(button => button.Key == key)?.LoadMenu();
    }

    /// <summary>Puts the film of the rules in place of an earlier one; it begins with <see cref="StreamingVideoWindow.Play"/>.</summary>
    public StreamingVideoWindow PlayVideo()
    {
        VideoSafeArea!.DestroyChildren();
        Stage.Place(RuleFilmTemplate.Build(out var film), VideoSafeArea);
        return film;
    }
}
