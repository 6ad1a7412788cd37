/*
 * Pure functions that map progress x to eased progress; none of them clamps x, so it has to lie
 * between 0 and 1.
 */
namespace Zuvanta.Framework;

// The curves of the screens' own motions, from 0 to 1.
public abstract partial class ControllerBase
{
    public static float easeOutSine(float x) => MathF.Sin(x * MathF.PI / 2);

    public static float easeInSine(float x) => 1 - MathF.Cos(x * MathF.PI / 2);

    public static float easeInOutSine(float x) => (1 - MathF.Cos(MathF.PI * x)) / 2;

    public static float easeOutPower(float x, float p) => 1 - MathF.Pow(1 - x, p);

    public static float easeInPower(float x, float p) => MathF.Pow(x, p);

    public static float easeInOutPower(float x, float p) => x < 0.5f ? MathF.Pow(2 * x, p) / 2 : 1 - MathF.Pow(2 - 2 * x, p) / 2;

    /// <summary>
    /// The end needs its own case: at x = 1 the formula alone gives 1 - 1/1024, about 0.999.
    /// </summary>
    public static float easeOutExpo(float x) => x == 1 ? 1 : 1 - MathF.Pow(2, -10 * x);

    public static float easeInExpo(float x) => x == 0 ? 0 : MathF.Pow(2, 10 * x - 10);

    public static float easeInOutExpo(float x) => x is 0 or 1 ? x : x < 0.5f ? MathF.Pow(2, 20 * x - 10) / 2 : (2 - MathF.Pow(2, 10 - 20 * x)) / 2;

    /// <summary>
    /// Overshoots before it settles: x = 0.15 gives about 1.35, so what it drives must bear going
    /// past its end.
    /// </summary>
    public static float easeOutElastic(float x) => x is 0 or 1 ? x : MathF.Pow(2, -10 * x) * MathF.Sin((10 * x - 0.75f) * (2 * MathF.PI / 3)) + 1;
}
