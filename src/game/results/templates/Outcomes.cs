using SkiaSharp;

namespace Zuvanta.Results;

/// <summary>What stands behind the girl at the end of a round: the darkened stage, a disc in the colour of the outcome, mist, and rays for a win.</summary>
static class Outcomes
{
    /// <summary>Middle of the disc on the screen.</summary>
    const float X = 20, Y = 400;

    static readonly SKColor Shade = new(0x1A, 0x0E, 0x1C, 158);

    static readonly AnimationStates Moves = new AnimationStates
    {
        ["in"] = new Clip(0.6f)
        {
            Track.Alpha("", new(0, 0), new(0.25f, 1)),
            Track.Scale("disc", new(0, 0.5f), new(0.45f, 1, Ease.OutBack)),
            Track.X("mist", new(0, -160), new(0.6f, 0, Ease.OutCubic)),
        },
        ["out"] = new Clip(0.5f) { Track.Alpha("", new(0, 1), new(0.2f, 1), new(0.5f, 0)) },
    }.OnTrigger(ResultView2.HIDE_ANIME_KEY, "out");

    static readonly AnimationStates Turn = new() { ["turn"] = TurnOn() };

    public static SceneObject Won() => Ground("won", Palette.PaleGold, new SceneObject("rays")
    {
        Place = Place.Centre(2600, 2600, X, Y),
        Components = { Lights.Rays(SKColors.White.Faded(0.6f)), new Animator(Turn) },
    });

    public static SceneObject Lost() => Ground("lost", new SKColor(0x8F, 0xA6, 0xCC));

    public static SceneObject Drawn() => Ground("drawn", new SKColor(0xC9, 0xD2, 0xA8));

    static SceneObject Ground(string outcome, SKColor mist, params SceneObject[] behind) => new(outcome)
    {
        ActiveSelf = false,
        Place = Place.Fill(),
        Components = { new Group(), new Animator(Moves) },
        Children =
        {
            new SceneObject("shade") { Place = Place.Fill(), Components = { new Fill(Shade) } },
            behind,
            Kit.Icon("disc", "Result/disc_" + outcome, Place.Centre(800, 800, X, Y)),
            Kit.Icon("mist", "Result/mist", Place.Box(0, 290, 1080, 480), color: mist),
        },
    };

    /// <summary>Turns the wheel by one spoke, after which it looks the same.</summary>
    static Clip TurnOn()
    {
        const float seconds = 5, spoke = 18;
        var clip = new Clip(seconds) { Loops = true };
        clip.Add(Track.Rotation("", new(0, 0), new(seconds, spoke)));
        return clip;
    }
}
