/*
 * Shows movement in three ways: easings as drawn curves, an animator that runs a state to and fro,
 * and particles. Easings makes one cell for each name in Ease.Names, and the Curve in it draws the
 * function and a dot travelling on it. Animators pairs the Panel states with BackAndForth, which
 * waits for the animator and starts it again in the other direction.
 */
using SkiaSharp;

namespace Zuvanta.Scenes.StageScenes;

public static class MotionScenes
{
    static readonly SKColor Gold = new(0xE0, 0xA5, 0x2C), Washi = new(0xF6, 0xEF, 0xDF);

    /// <summary>
    /// The track for "card" matches the name of the child in Animators, and BackAndForth plays
    /// "slideIn" by name; rename these together.
    /// </summary>
    static readonly AnimationStates Panel = new AnimationStates
    {
        ["slideIn"] = new Clip(1) { Track.X("", new(0, -900), new(1, 0, Ease.OutBack)), Track.Rotation("card", new(0, 180), new(1, 0, Ease.OutCubic)) },
    };

    [TestScene("easings", "all named easings as curves, each with a card that moves by it")]
    public static SceneObject Easings()
    {
        var grid = new SceneObject("grid") { Place = Place.Fill(20, 20, 20, 20), Components = { new Grid { CellSize = new(200, 250), Spacing = new(8, 8), Alignment = new(0.5f, 1) } } };
        foreach (string name in Ease.Names)
            grid.Children.Add(new SceneObject(name)
            {
                Components = { new Curve(Ease.Named(name)) },
                Children = { new SceneObject("name") { Place = Place.Bottom(36), Components = { new Label(name, new() { Size = 24, Color = Washi, MinSize = 16 }) } } },
            });
        return grid;
    }

    [TestScene("animator", "a state played forwards, then backwards, again and again")]
    public static SceneObject Animators() => new("panel")
    {
        Place = Place.Centre(800, 500),
        Components = { new Picture("ui/window-plain"), new Animator(Panel), new BackAndForth() },
        Children = { new SceneObject("card") { Place = Place.Centre(165, 270), Components = { new Picture("62000080") } } },
    };

    [TestScene("particles", "petals, snow and sparks")]
    public static SceneObject ParticleKinds() => new("particles")
    {
        Place = Place.Fill(),
        Components = { new Picture("Game/Stage0009/stage") },
        Children =
        {
            new SceneObject("petals")
            {
                Place = Place.Top(10),
                Components = { new Particles("fx/petal") { Rate = 12, Life = (6, 9), Speed = (150, 260), Direction = (250, 290), Size = (0.4f, 0.9f), Sway = 60 } },
            },
            new SceneObject("snow")
            {
                Place = Place.Top(10),
                Components = { new Particles("fx/snow") { Rate = 30, Life = (8, 12), Speed = (120, 200), Direction = (260, 280), Size = (0.2f, 0.6f), Sway = 30 } },
            },
            new SceneObject("sparks")
            {
                Place = Place.Centre(40, 40),
                Components = { new Particles("fx/spark") { Rate = 60, Life = (0.5f, 1.2f), Speed = (300, 700), Size = (0.3f, 0.8f), Pull = new(0, -900), Growth = 0.2f } },
            },
        },
    };

    /// <summary>Draws an easing as a curve and runs a dot along it.</summary>
    sealed class Curve(Func<float, float> ease) : Graphic
    {
        /// <summary>
        /// One paint serves the whole drawing, so its colour is set before each use. As it only
        /// strokes, the dot comes out as a ring.
        /// </summary>
        readonly SKPaint paint = new() { IsAntialias = true, IsStroke = true, StrokeWidth = 4 };

        protected override void Paint(Painter painter, SKRect bounds, float alpha)
        {
            var canvas = painter.Direct();
            // The margins leave room above for curves that overshoot and below for the name. A
            // cell of 200 by 250 keeps a field of 160 by 135.
            var field = new SKRect(bounds.Left + 20, bounds.Top + 45, bounds.Right - 20, bounds.Bottom - 70);
            // Takes x from 0 to 1. The height is subtracted because y grows downwards; an easing
            // that returns 1.1 lands 13.5 above a field 135 high.
            SKPoint At(float x) => new(field.Left + field.Width * x, field.Bottom - field.Height * ease(x));
            paint.Color = Washi.WithAlpha(60);
            canvas.DrawRect(field, paint);
            paint.Color = Gold;
            // Forty straight pieces, the last ending at x = 1, stand in for the curve.
            for (int i = 0; i < 40; i++) canvas.DrawLine(At(i / 40f), At((i + 1) / 40f), paint);
            // The dot crosses in two seconds and jumps back to the start: at time 3, 1.5 % 1 puts
            // it in the middle.
            canvas.DrawCircle(At((float)(Stage.Time / 2 % 1)), 7, paint);
        }
    }

    sealed class BackAndForth : Component
    {
        protected override void OnStart() => Run(Play());

        IEnumerator<Wait> Play()
        {
            // Needs an Animator on the same object.
            var animator = Get<Animator>()!;
            while (true)
            {
                // Waiting comes first, so a run already under way ends before the direction is
                // turned.
                yield return new WaitForAnimation(animator);
                yield return Wait.Seconds(0.5f);
                animator.SpeedParameter = -animator.SpeedParameter;
                // Going backwards has to start at the end of the clip, 1, and going forwards at 0;
                // otherwise the run would have no way left to go.
                animator.Play("slideIn", animator.SpeedParameter < 0 ? 1 : 0);
            }
        }
    }
}
