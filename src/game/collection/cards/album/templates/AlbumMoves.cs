namespace Zuvanta.Collection;

/// <summary>How pages of the album come and go: they fade, so that what is the same on two of them seems to stay.</summary>
static class AlbumMoves
{
    const float Seconds = 1 / 6f;

    public static readonly AnimationStates Page = new()
    {
        ["view"] = new Clip(Seconds) { Track.Alpha("", new(0, 0), new(Seconds, 1)) },
        ["hide"] = new Clip(Seconds) { Track.Alpha("", new(0, 1), new(Seconds, 0)) },
    };
}
