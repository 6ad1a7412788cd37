namespace Zuvanta.Table;

/// <summary>The logos that come over the table without stopping the game.</summary>
static class LogoTemplates
{
    /// <summary>Stamped onto the table, held, and blown away.</summary>
    static readonly AnimationStates Start = new()
    {
        ["play"] = new Clip(1)
        {
            Track.Alpha("", new(0, 0), new(0.12f, 1), new(0.8f, 1), new(1, 0)),
            Track.Scale("", new(0, 1.6f), new(0.2f, 0.98f, Ease.InQuad), new(0.3f, 1), new(0.8f, 1.03f), new(1, 1.25f, Ease.InQuad)),
        },
    };

    /// <summary>Looks in from the right edge, and is gone again soon.</summary>
    static readonly AnimationStates YourMove = new()
    {
        ["play"] = new Clip(1.1f)
        {
            Track.Alpha("", new(0, 0), new(0.15f, 1), new(0.9f, 1), new(1.1f, 0)),
            Track.X("", new(0, 200), new(0.25f, 6, Ease.OutCubic), new(0.85f, -6), new(1.1f, 200, Ease.InCubic)),
        },
    };

    /// <summary>Bobs as long as it is there.</summary>
    static readonly AnimationStates Thinking = new() { ["play"] = Bob() };

    /// <summary>"対局開始" before the first turn.</summary>
    public static SceneObject BuildStart() => Logo("logoStart", "Game/logo_start", Place.Centre(1000, 340, 0, 130), Start);

    /// <summary>Below the draw pile: it comes at every turn, and the player wants to see the cards then.</summary>
    public static SceneObject BuildYourMove() => Logo("logoYourMove", "Game/logo_your_move", Place.Centre(268, 78, 400, -14), YourMove);

    /// <summary>Where the own turn is announced too: nothing else lies below the draw pile meanwhile.</summary>
    public static SceneObject BuildThinking()
    {
        var logo = Picture("Game/logo_thinking", Place.Centre(250, 74), Thinking);
        return new("logoThinking")
        {
            Place = Place.Centre(250, 74, 402, -12) with { Scale = new(0.9f) },
            Components = { new GameThinkingLogo { targetObj = logo } },
            Children = { logo },
        };
    }

    static Clip Bob()
    {
        var clip = new Clip(1.6f) { Loops = true };
        clip.Add(Track.Y("", new(0, 0), new(0.8f, 7, Ease.InOutSine), new(1.6f, 0, Ease.InOutSine)));
        return clip;
    }

    static SceneObject Logo(string name, string picture, Place place, AnimationStates states)
    {
        var logo = Picture(picture, Place.Fill(), states);
        return new(name) { Place = place, Components = { new GameLogoAnime { targetObj = logo } }, Children = { logo } };
    }

    static SceneObject Picture(string picture, Place place, AnimationStates states) => new("logo")
    {
        Place = place,
        Components = { new Group(), new Picture(picture) { TakesTaps = false }, new Animator(states) },
    };
}
