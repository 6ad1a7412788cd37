namespace Zuvanta.Table;

/// <summary>
/// How the name of a yaku comes on. All land on the same beat; then the light flashes, the ring runs out and the sparks fly.
/// The animated object holds "logo/emblem", "logo/letters", "flash", "ring" and "sparks".
/// </summary>
static class LogoMoves
{
    /// <summary>The beat on which every name lands.</summary>
    const float Beat = 0.24f;

    /// <summary>As long as a yaku is shown; the name keeps growing slowly.</summary>
    const float End = 3.2f;

    /// <summary>Stamped on like a seal, with all its weight.</summary>
    public static readonly AnimationStates Stamped = Entry(
        Track.Alpha("logo/letters", new(0, 0), new(0.08f, 1)),
        Track.Scale("logo/letters", new(0, 3.2f), new(Beat, 1, Ease.InCubic), new(0.31f, 0.93f), new(0.42f, 1.02f), new(0.52f, 1), new(End, 1.05f)),
        Track.Alpha("logo/emblem", new(0.12f, 0), new(Beat, 1)),
        Track.Scale("logo/emblem", new(0.12f, 0.3f), new(0.36f, 1.12f, Ease.OutCubic), new(0.5f, 1)),
        Quake(26));

    /// <summary>Written from the left by a quick brush over its emblem.</summary>
    public static readonly AnimationStates Written = Entry(
        Track.Scale("logo/emblem", new(0, 0.2f), new(Beat, 1.08f, Ease.OutCubic), new(0.36f, 1)),
        Track.Rotation("logo/emblem", new(0, -24), new(0.36f, 0, Ease.OutCubic)),
        Track.Fill("logo/letters", new(0.04f, 0), new(0.5f, 1, Ease.OutQuad)),
        Track.Scale("logo/letters", new(0, 1.12f), new(0.5f, 1, Ease.OutCubic), new(End, 1.05f)),
        Quake(8));

    /// <summary>Opens like a flower.</summary>
    public static readonly AnimationStates Opened = Entry(
        Track.Scale("logo/emblem", new(0, 0), new(0.42f, 1, Ease.OutBack)),
        Track.Rotation("logo/emblem", new(0, -150), new(0.46f, 0, Ease.OutCubic)),
        Track.Alpha("logo/letters", new(0.1f, 0), new(Beat, 1)),
        Track.Scale("logo/letters", new(0.1f, 0.3f), new(0.46f, 1, Ease.OutBack), new(End, 1.05f)),
        Quake(0));

    /// <summary>Falls from the sky and bounces.</summary>
    public static readonly AnimationStates Dropped = Entry(
        Track.Alpha("logo/emblem", new(0, 0), new(0.1f, 1)),
        Track.Y("logo/emblem", new(0, 900), new(0.2f, 0, Ease.InQuad), new(0.3f, 50, Ease.OutQuad), new(0.4f, 0, Ease.InQuad)),
        Track.Alpha("logo/letters", new(0.04f, 0), new(0.1f, 1)),
        Track.Y("logo/letters", new(0.04f, 1100), new(Beat, 0, Ease.InQuad), new(0.36f, 70, Ease.OutQuad), new(0.48f, 0, Ease.InQuad)),
        Track.ScaleY("logo/letters", new(Beat - 0.02f, 1), new(Beat + 0.03f, 0.86f), new(0.36f, 1.04f), new(0.5f, 1)),
        Quake(18));

    /// <summary>Rises like the moon behind its letters.</summary>
    public static readonly AnimationStates Risen = Entry(
        Track.Alpha("logo/emblem", new(0, 0), new(0.14f, 1)),
        Track.Y("logo/emblem", new(0, -420), new(0.5f, 0, Ease.OutCubic)),
        Track.Alpha("logo/letters", new(0.1f, 0), new(0.34f, 1)),
        Track.Scale("logo/letters", new(0.1f, 1.7f), new(0.5f, 1, Ease.OutCubic), new(End, 1.05f)),
        Quake(0));

    /// <summary>The number of cards, stamped on after the name.</summary>
    public static readonly AnimationStates Counted = new()
    {
        ["enter"] = new Clip(0.72f)
        {
            Track.Alpha("", new(0.42f, 0), new(0.5f, 1)),
            Track.Scale("", new(0.42f, 2.4f), new(0.58f, 1, Ease.InCubic), new(0.64f, 0.92f), new(0.72f, 1)),
        },
    };

    static Track Quake(float strength) => Track.Y("logo",
        new(Beat, 0), new(Beat + 0.03f, -strength), new(Beat + 0.08f, strength * 0.7f), new(Beat + 0.13f, -strength * 0.45f),
        new(Beat + 0.18f, strength * 0.2f), new(Beat + 0.24f, 0));

    static AnimationStates Entry(params Track[] own)
    {
        var clip = new Clip(End)
        {
            Track.Alpha("flash", new(Beat - 0.04f, 0), new(Beat, 1), new(Beat + 0.4f, 0, Ease.OutQuad)),
            Track.Scale("flash", new(Beat - 0.04f, 0.6f), new(Beat + 0.4f, 1.3f, Ease.OutCubic)),
            Track.Alpha("ring", new(Beat - 0.01f, 0), new(Beat, 1), new(Beat + 0.5f, 0)),
            Track.Scale("ring", new(Beat, 0.5f), new(Beat + 0.5f, 3.6f, Ease.OutCubic)),
            Track.Active("sparks", new(0, 0), new(Beat, 1)),
        };
        foreach (var track in own) clip.Add(track);
        return new() { ["enter"] = clip };
    }
}
