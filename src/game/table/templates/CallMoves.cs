namespace Zuvanta.Table;

/// <summary>The moves of the two great calls. Both strike when the voice is heard.</summary>
static class CallMoves
{
    const float Strike = 0.4f, Leave = 1.5f, End = 1.9f;

    /// <summary>What happens around a call that is itself moved by <see cref="KoikoiAnime"/>: it trembles as it lands, then rocks on the waves.</summary>
    public static readonly AnimationStates Koikoi = new()
    {
        ["call"] = new Clip(End)
        {
            Track.Alpha("ring", new(Strike - 0.01f, 0), new(Strike, 1), new(Strike + 0.5f, 0)),
            Track.Scale("ring", new(Strike, 0.8f), new(Strike + 0.5f, 4, Ease.OutCubic)),
            Track.Scale("letters", new(Strike, 1), new(Strike + 0.06f, 0.9f), new(Strike + 0.16f, 1.04f), new(Strike + 0.26f, 1)),
            Track.Rotation("letters", new(Strike + 0.2f, 0), new(0.85f, -2, Ease.InOutSine), new(1.2f, 2, Ease.InOutSine), new(1.5f, 0, Ease.InOutSine)),
            Track.Active("sparks", new(0, 0), new(Strike, 1)),
        },
    };

    /// <summary>The moon opens, the letters strike, a blade of light cuts across, and all is blown away.</summary>
    public static readonly AnimationStates Shobu = new()
    {
        ["call"] = new Clip(End)
        {
            Track.Alpha("beams", new(Strike - 0.05f, 0), new(Strike, 1), new(Leave, 0.8f), new(End, 0)),
            Track.Rotation("beams", new(0, 0), new(End, 16)),
            Track.Alpha("moon", new(0, 0), new(0.15f, 1), new(Leave, 1), new(End, 0)),
            Track.Scale("moon", new(0, 0.2f), new(0.36f, 1.5f, Ease.OutBack), new(Leave, 1.6f), new(End, 2.4f, Ease.InCubic)),
            Track.Alpha("letters", new(0.16f, 0), new(0.26f, 1), new(Leave, 1), new(End, 0)),
            Track.Scale("letters", new(0.16f, 4), new(Strike, 1, Ease.InCubic), new(0.46f, 0.92f), new(0.56f, 1.02f), new(0.66f, 1),
                new(Leave, 1.06f), new(End, 1.8f, Ease.InCubic)),
            Track.Y("", new(Strike, 0), new(Strike + 0.03f, -30), new(Strike + 0.08f, 20), new(Strike + 0.13f, -12), new(Strike + 0.18f, 6), new(Strike + 0.24f, 0)),
            Track.Alpha("ring", new(Strike - 0.01f, 0), new(Strike, 1), new(Strike + 0.5f, 0)),
            Track.Scale("ring", new(Strike, 0.5f), new(Strike + 0.5f, 4, Ease.OutCubic)),
            Track.Alpha("slash", new(Strike + 0.04f, 0), new(Strike + 0.08f, 1), new(Strike + 0.34f, 0)),
            Track.X("slash", new(Strike + 0.04f, -900), new(Strike + 0.2f, 60, Ease.OutCubic), new(Strike + 0.34f, 300)),
            Track.Active("sparks", new(0, 0), new(Strike, 1)),
        },
    };
}
