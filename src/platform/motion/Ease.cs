/*
 * Maps progress from 0 to 1 onto a curve's value, either by calling a function directly or by
 * looking it up through Named. Many curves are built from a few "in" shapes: mirroring one gives
 * its "out" form, and Both joins the two halves. Back, elastic, spring and punch leave the range
 * from 0 to 1 on the way, so callers must bear values outside it.
 */
namespace Zuvanta.Platform;

/// <summary>Curves from 0 to 1 that tell how a change runs, as functions and by their usual names.</summary>
public static class Ease
{
    const float Overshoot = 1.70158f;

    /// <summary>
    /// Keys are case-sensitive. Out and Both build their delegates once, when the table is
    /// initialised.
    /// </summary>
    static readonly Dictionary<string, Func<float, float>> ByName = new()
    {
        ["linear"] = Linear,
        ["easeInQuad"] = InQuad, ["easeOutQuad"] = OutQuad, ["easeInOutQuad"] = Both(InQuad),
        ["easeInCubic"] = InCubic, ["easeOutCubic"] = OutCubic, ["easeInOutCubic"] = Both(InCubic),
        ["easeInQuart"] = InQuart, ["easeOutQuart"] = Out(InQuart), ["easeInOutQuart"] = Both(InQuart),
        ["easeInQuint"] = InQuint, ["easeOutQuint"] = OutQuint, ["easeInOutQuint"] = Both(InQuint),
        ["easeInSine"] = InSine, ["easeOutSine"] = OutSine, ["easeInOutSine"] = InOutSine,
        ["easeInExpo"] = InExpo, ["easeOutExpo"] = OutExpo, ["easeInOutExpo"] = Both(InExpo),
        ["easeInCirc"] = InCirc, ["easeOutCirc"] = Out(InCirc), ["easeInOutCirc"] = Both(InCirc),
        ["easeInBack"] = InBack, ["easeOutBack"] = OutBack, ["easeInOutBack"] = Both(InBack),
        ["easeInElastic"] = InElastic, ["easeOutElastic"] = OutElastic, ["easeInOutElastic"] = Both(InElastic),
        ["easeInBounce"] = InBounce, ["easeOutBounce"] = OutBounce, ["easeInOutBounce"] = Both(InBounce),
        ["spring"] = Spring, ["punch"] = Punch,
    };

    public static IEnumerable<string> Names => ByName.Keys;

    /// <summary>The curve of a name; an unknown one runs evenly.</summary>
    public static Func<float, float> Named(string name) => ByName.GetValueOrDefault(name, Linear);

    public static float Linear(float x) => x;
    public static float InQuad(float x) => x * x;
    public static float OutQuad(float x) => x * (2 - x);
    public static float InCubic(float x) => x * x * x;
    public static float OutCubic(float x) => 1 - InCubic(1 - x);
    public static float InQuart(float x) => x * x * x * x;
    public static float InQuint(float x) => x * x * x * x * x;
    public static float OutQuint(float x) => 1 - InQuint(1 - x);
    public static float InSine(float x) => 1 - MathF.Cos(x * MathF.PI / 2);
    public static float OutSine(float x) => MathF.Sin(x * MathF.PI / 2);
    public static float InOutSine(float x) => (1 - MathF.Cos(x * MathF.PI)) / 2;
    /// <summary>
    /// The power alone would give about 0.001 at 0, so the start is set to exactly 0.
    /// </summary>
    public static float InExpo(float x) => x <= 0 ? 0 : MathF.Pow(2, 10 * x - 10);
    public static float OutExpo(float x) => 1 - InExpo(1 - x);
    /// <summary>
    /// Max keeps the root from becoming NaN when x lies beyond 1.
    /// </summary>
    public static float InCirc(float x) => 1 - MathF.Sqrt(Math.Max(0, 1 - x * x));
    /// <summary>
    /// Dips to about -0.1 near x = 0.42 before rising to 1.
    /// </summary>
    public static float InBack(float x) => x * x * ((Overshoot + 1) * x - Overshoot);
    public static float OutBack(float x) => 1 - InBack(1 - x);
    public static float OutElastic(float x) => 1 - InElastic(1 - x);
    public static float InBounce(float x) => 1 - OutBounce(1 - x);

    /// <summary>
    /// The ends are returned exactly, and x outside them is held at 0 or 1; between them a sine
    /// swings with growing strength.
    /// </summary>
    public static float InElastic(float x) =>
        x is <= 0 or >= 1 ? Math.Clamp(x, 0, 1) : -MathF.Pow(2, 10 * x - 10) * MathF.Sin((10 * x - 10.75f) * 2 * MathF.PI / 3);

    public static float OutBounce(float x)
    {
        // Strength is Width squared, so the first parabola reaches exactly 1 at x = 1 / Width,
        // where the next one takes over.
        const float Strength = 7.5625f, Width = 2.75f;
        if (x < 1 / Width) return Strength * x * x;
        // The assignment shifts x before the second factor reads it, which squares the shifted
        // value: 0.5 becomes about -0.045 and gives 0.766.
        if (x < 2 / Width) return Strength * (x -= 1.5f / Width) * x + 0.75f;
        if (x < 2.5f / Width) return Strength * (x -= 2.25f / Width) * x + 0.9375f;
        return Strength * (x -= 2.625f / Width) * x + 0.984375f;
    }

    /// <summary>Swings past the end a few times and comes to rest there.</summary>
    public static float Spring(float x)
    {
        float rest = 1 - x;
        // At x = 1 rest is 0, which removes both the swing and the extra factor, leaving exactly
        // 1. Beyond 1 the fractional power of a negative rest is NaN.
        return (MathF.Sin(x * MathF.PI * (0.2f + 2.5f * x * x * x)) * MathF.Pow(rest, 2.2f) + x) * (1 + 1.2f * rest);
    }

    /// <summary>Goes out and swings back to where it began.</summary>
    public static float Punch(float x) => x is <= 0 or >= 1 ? 0 : MathF.Pow(2, -10 * x) * MathF.Sin(x * 2 * MathF.PI / 0.3f);

    static Func<float, float> Out(Func<float, float> curve) => x => 1 - curve(1 - x);

    /// <summary>
    /// Runs the curve at half size, then its mirror image. With InQuad, 0.25 gives 0.125 and 0.75
    /// gives 0.875; the halves meet at 0.5 because the curve ends at 1.
    /// </summary>
    static Func<float, float> Both(Func<float, float> curve) =>
        x => x < 0.5f ? curve(2 * x) / 2 : 1 - curve(2 - 2 * x) / 2;
}
