namespace Zuvanta.Table;

/// <summary>The look of every countdown: a red disc in a golden ring, with the seconds on it.</summary>
public static class Countdown
{
    /// <summary>Seconds that tick at the end of a countdown.</summary>
    const int Ticks = 5;

    /// <summary>Each second the disc shrinks and fades a little, and snaps back with the next one.</summary>
    static readonly AnimationStates Pulse = new AnimationStates
    {
        ["rest"] = new Clip(0) { Track.Scale("", new KeyFrame(0, 1)), Track.Alpha("", new KeyFrame(0, 1)) },
        ["pulse"] = new Clip(1) { Track.Scale("", new(0, 1), new(1, 0.8f)), Track.Alpha("", new(0, 1), new(1, 0.6f)) },
    }.OnTrigger("Play", "pulse");

    /// <summary>A countdown with its <see cref="TimerObj2"/>.</summary>
    public static SceneObject Build(Place place)
    {
        float size = place.Size.Y;
        var disc = new SceneObject("fill")
        {
            Place = Place.Fill(),
            Components = { new Picture("ui/timer-fill") { TakesTaps = false }, new Animator(Pulse) },
        };
        var digits = new Label("", new TextStyle { Font = FontRole.SerifBold, Size = size * 0.38f, Color = Palette.White, EvenDigits = true });
        return new("timer")
        {
            Place = place,
            Components =
            {
                new Group(),
                new Picture("ui/timer-ring") { TakesTaps = false },
                new TimerObj2 { countdownFillImageAnime = disc.Get<Animator>(), countdownText = digits, playSECount = Ticks },
            },
            Children = { disc, new SceneObject("seconds") { Place = Place.Fill(bottom: size * 0.03f), Components = { digits } } },
        };
    }
}
