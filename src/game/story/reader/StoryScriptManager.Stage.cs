/*
 * Carries out the script commands that set the place and that add, change, move, tint, scale or
 * light the girls in it. No list of girls is kept: they are the children of charaParent, and a
 * command finds its girl there by name when it begins. Changes that take time come back as steps
 * to be run, or as null when there is no such girl, so a command for an absent one passes without
 * effect. While the story is skipped, durations and delays become 0.
 */
using SkiaSharp;

namespace Zuvanta.Story;

// The place and the girls in it.
public sealed partial class StoryScriptManager
{
    public const string SCREENBG_FILENAME_BASE = "GameStory/Story_ScreenBg_{0}";
    public const float CHARA_ACTIVE_DURATION = 0.2f;

    /// <summary>How those look who don't speak.</summary>
    public static readonly SKColor NON_ACTIVE_COLOR = new(128, 128, 128);

    /// <summary>Holds the place.</summary>
    public required SceneObject bgParent { get; init; }

    /// <summary>Holds the girls; the later ones stand in front.</summary>
    public required SceneObject charaParent { get; init; }

    /// <summary>
    /// Read anew from the scene at each use; children without a StoryCharaObj are passed over.
    /// </summary>
    IEnumerable<StoryCharaObj> Figures => charaParent.Children.Select(static child => child.Get<StoryCharaObj>()).OfType<StoryCharaObj>();

    StoryCharaObj? FindFigure(string name) => Figures.FirstOrDefault(figure => figure.ObjName == name);

    StoryCharaObj? FindFigure(StoryCommand command) => FindFigure(command.Text("name"));

    /// <summary>The new place takes over as soon as it is loaded; a failed one leaves the old.</summary>
    Steps ShowGround(StoryCommand command)
    {
        string id = command.Text("screen_id");
        if (id.Length == 0)
        {
            bgParent.DestroyChildren();
            yield break;
        }
        yield return Wait.For(LoadCoroutine<Template>(string.Format(SCREENBG_FILENAME_BASE, id), ground =>
        {
            bgParent.DestroyChildren();
            ground.Place(bgParent);
        }));
    }

    Steps AddFigure(StoryCommand command)
    {
        string name = command.Text("name"), variation = command.Text("variation_id"), anime = command.Text("anime_name");
        // Checked before anything is destroyed, so an incomplete command leaves a girl of the same
        // name standing.
        if (variation.Length == 0 || anime.Length == 0) yield break;
        // A newcomer takes the place of the girl who has her name; one without a name replaces
        // nobody.
        if (name.Length > 0) FindFigure(name)?.Object.Destroy();
        var figure = new StoryCharaObj { ObjName = name, VariationID = variation };
        Stage.Place(new SceneObject(nameof(StoryCharaObj)) { Components = { figure } }, charaParent);
        yield return Wait.For(figure.SetAnimationAsync(anime, command.Number("offset_x"), HeightOf(figure, command)));
        figure.SetPosition(new(command.Position("pos_x"), command.Number("pos_y")));
        figure.SetScale(command.Number("scale", 1));
        // A missing part counts as 1, so no colour at all gives white, and "r" 0.5 alone gives
        // 128, 255, 255.
        figure.SetBaseColor(command.Colour(1));
        figure.SetOrder(command.Text("order"));
        yield return Wait.Frame;
    }

    Steps? ChangeFace(StoryCommand command)
    {
        string anime = command.Text("anime_name");
        if (anime.Length == 0 || FindFigure(command) is not { } figure) return null;
        return figure.SetAnimationAsync(anime, command.Number("offset_x"), HeightOf(figure, command));
    }

    /// <summary>
    /// A given offset_y wins, even 0; otherwise the variation decides.
    /// </summary>
    static float HeightOf(StoryCharaObj figure, StoryCommand command) => command.Number("offset_y", StoryCharaObj.GetHeightOffset(figure.VariationID));

    /// <summary>
    /// The target is absolute: a command with only pos_x also moves her to height 0.
    /// </summary>
    Steps? MoveFigure(StoryCommand command) =>
        FindFigure(command)?.SetPositionAsync(new(command.Position("pos_x"), command.Number("pos_y")), Time(command), command.Easing, Delay(command));

    Steps? TintFigure(StoryCommand command) => FindFigure(command)?.SetColorAsync(command.Colour(1), Time(command), command.Easing, Delay(command));

    Steps? ScaleFigure(StoryCommand command) => FindFigure(command)?.SetScaleAsync(command.Number("scale", 1), Time(command), command.Easing, Delay(command));

    /// <summary>Lights those who speak and brings them to the front, the last one foremost. Without a name all are lit.</summary>
    Steps HighlightCoroutine(string[] names)
    {
        var changes = new List<Routine>();
        foreach (var figure in Figures.ToArray())
        {
            bool isActive = names.Length == 0 || names.Contains(figure.ObjName);
            // All fades are started here and awaited only after the loop, so they run side by
            // side.
            changes.Add(figure.Run(figure.SetActiveColorAsync(isActive ? SKColors.White : NON_ACTIVE_COLOR, IsSkipping ? 0 : CHARA_ACTIVE_DURATION, "linear")));
        }
        foreach (string name in names) FindFigure(name)?.SetOrder("front");
        foreach (var change in changes) yield return change;
    }

    /// <summary>
    /// Read once when a change begins; switching the play mode later doesn't alter its length.
    /// </summary>
    float Time(StoryCommand command) => IsSkipping ? 0 : command.Number("time");

    float Delay(StoryCommand command) => IsSkipping ? 0 : command.Number("delay");
}
