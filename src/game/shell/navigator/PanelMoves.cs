using System.Numerics;

namespace Zuvanta.Shell;

/// <summary>How the parts of a screen come and go: each slides in from the side on which it sits, and leaves by the same way.</summary>
public static class PanelMoves
{
    /// <summary>The state that brings a part in; run backwards it takes it out.</summary>
    public const string SlideIn = "slideIn";

    public const float Seconds = 1 / 3f;

    /// <summary>Seconds between one part and the next.</summary>
    const float Step = 0.04f;

    /// <param name="turn">How many parts begin before this one.</param>
    public static Animator FromLeft(int turn = 0) => From(new(-560, 0), turn);

    /// <inheritdoc cref="FromLeft"/>
    public static Animator FromRight(int turn = 0) => From(new(560, 0), turn);

    /// <inheritdoc cref="FromLeft"/>
    public static Animator FromBelow(int turn = 0) => From(new(0, -360), turn);

    /// <summary>For grounds and girls, which stay where they are.</summary>
    public static Animator Appear(int turn = 0) => From(Vector2.Zero, turn);

    /// <summary>Lets all parts of a screen slide out together; ends when the last one is gone.</summary>
    public static Steps SlideOut(SceneObject screen)
    {
        var parts = screen.GetAllInChildren<Animator>().Where(static part => part.IsOn && part.HasState(SlideIn)).ToArray();
        foreach (var part in parts)
        {
            part.SpeedParameter = -1;
            part.Play(SlideIn, 1);
        }
        yield return Wait.Until(() => parts.All(static part => !part.IsOn || part.NormalizedTime <= 0));
        foreach (var part in parts) part.SpeedParameter = 1;
    }

    static Animator From(Vector2 away, int turn)
    {
        float start = turn * Step, end = start + Seconds;
        return new(new()
        {
            [SlideIn] = new Clip(end)
            {
                Track.X("", new(start, away.X), new(end, 0, Ease.OutCubic)),
                Track.Y("", new(start, away.Y), new(end, 0, Ease.OutCubic)),
                Track.Alpha("", new(start, 0), new(end, 1, Ease.OutCubic)),
            },
        });
    }
}
