namespace Zuvanta.Events;

/// <summary>What the practice hall has in common with its windows and with what follows its matches.</summary>
static class ContestPieces
{
    /// <summary>On the board of a run.</summary>
    public static readonly TextStyle OnWood = Lettering.List with { Color = Palette.White, Edge = new(Palette.DarkWood, 5), Align = TextAlign.Left };

    /// <summary>Places for the marks of a run in the practice hall, all still empty.</summary>
    /// <param name="star">The picture of one that has been earned.</param>
    /// <param name="size">Of each, if there is room for all.</param>
    /// <param name="count">The most that can be shown.</param>
    public static SceneObject Marks(string name, string star, Place place, float size, int count = 7) => new(name)
    {
        Place = place.WithPivot(0, 0.5f),
        Components = { new Row { Spacing = size * 0.08f, Alignment = new(0, 0.5f) }, new RunMarks { Star = star } },
        Children = { Enumerable.Range(0, count).Select(_ => Kit.Icon("mark", "ui/star-open", Place.Centre(size, size * 1.053f))) },
    };

    /// <summary>A window above which the girl who is concerned stays bright; <see cref="SeatGirl"/> brings her. Its contents lie on "paper".</summary>
    public static SceneObject Window(string name, string title, float height, params IEnumerable<SceneObject> contents)
    {
        const float foot = 1860;
        var paper = Kit.Window(title, Place.Box(40, foot - height, 1000, height).WithPivot(0.5f, 0), contents);
        paper.Name = "paper";
        return new(name)
        {
            Place = Place.Fill(),
            Components = { new Animator(WindowMoves.Window) },
            Children = { new SceneObject("window") { Place = Place.Fill(), Children = { new SceneObject("girl") { Place = GirlPlace.At(0.79f, 560, 1400) }, paper } } },
        };
    }

    /// <summary>Puts a girl behind the paper of such a window, and says which.</summary>
    /// <param name="outfit">None for the player's main girl.</param>
    public static string SeatGirl(SceneObject window, string? outfit, string mood)
    {
        outfit ??= Client.userDataFromServer!.user_data.profile.main_character;
        if (CharacterTable.Shared.FindVariation(outfit) is { } girl) window.Find("girl")!.Add(new FigureView(girl.Figure) { InitialAnimation = mood });
        return outfit;
    }

    /// <summary>Nobody else stands on the screen as long as such a window is open.</summary>
    public static Steps MakeWay(SceneObject others, ControllerBase window)
    {
        others.ActiveSelf = false;
        yield return window;
        others.ActiveSelf = true;
    }
}
