using System.Numerics;

namespace Zuvanta.Framework;

/// <summary>Exponential curves between two values, for movements that go on frame by frame.</summary>
public static class TweenEx
{
    public delegate float PassedFunction(float start, float end, float value);

    extension(Tween)
    {
        /// <summary>Quick at first; ends a thousandth short of its goal.</summary>
        public static float easeOutExpo(float start, float end, float value) => (end - start) * (1 - MathF.Pow(2, -10 * value)) + start;

        public static float easeInOutExpo(float start, float end, float value)
        {
            float v = 2 * value - 1, half = (end - start) / 2;
            return v < 0 ? half * MathF.Pow(2, 10 * v) + start : half * (2 - MathF.Pow(2, -10 * v)) + start;
        }

        public static Vector2 PassFunction(PassedFunction f, Vector2 start, Vector2 end, float t) => new(f(start.X, end.X, t), f(start.Y, end.Y, t));
    }
}
