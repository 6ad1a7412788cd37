/*
 * Works out where one part stands at a given time, without keeping any state between calls. At
 * asks Value for each channel, which finds the two keys around the time and lets Ease bend the
 * share between them. Pictures don't blend but switch.
 */
namespace Zuvanta.Platform;

/// <summary>What one part does during a movement.</summary>
public sealed class FigureTrack
{
    public required string Part { get; init; }

    public FigureKey[] X { get; init; } = [];

    public FigureKey[] Y { get; init; } = [];

    public FigureKey[] Turn { get; init; } = [];

    public FigureKey[] Growth { get; init; } = [];

    public FigureKey[] Stretch { get; init; } = [];

    /// <summary>From when on the part shows which of its pictures; an empty name leaves the choice to the expression.</summary>
    public (float Time, string Name)[] Pictures { get; init; } = [];

    public FigureJoint At(float time) => new(
        new(Value(X, time), Value(Y, time)), Value(Turn, time), Value(Growth, time), Value(Stretch, time));

    public string? PictureAt(float time)
    {
        string? name = null;
        // The last entry in the list that has started wins, so entries have to be in order of
        // time.
        foreach (var (start, picture) in Pictures)
            if (start <= time) name = picture.Length > 0 ? picture : null;
        return name;
    }

    static float Value(FigureKey[] keys, float time)
    {
        if (keys.Length == 0) return 0;
        // Outside the keys the nearest value holds.
        if (time <= keys[0].Time) return keys[0].Value;
        for (int i = 1; i < keys.Length; i++)
        {
            if (time >= keys[i].Time) continue;
            var (from, to) = (keys[i - 1], keys[i]);
            // From 0 at 0 s to 10 at 2 s, Soft, the time 0.5 gives a share of 0.25, eased to
            // 0.156, so about 1.56.
            return float.Lerp(from.Value, to.Value, Ease(to.Ease, (time - from.Time) / (to.Time - from.Time)));
        }
        return keys[^1].Value;
    }

    static float Ease(FigureEase ease, float t)
    {
        float rest = 1 - t;
        // Each curve runs from 0 to 1; Over is at 1.0875 halfway.
        return ease switch
        {
            FigureEase.Soft => t * t * (3 - 2 * t),
            FigureEase.In => t * t * t,
            FigureEase.Out => 1 - rest * rest * rest,
            FigureEase.Over => 1 - rest * rest * (2.7f * rest - 1.7f),
            _ => t,
        };
    }
}
