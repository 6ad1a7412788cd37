namespace Zuvanta.Platform;

/// <summary>One track of a figure: what plays on it and how far that moves each part.</summary>
sealed class FigureLayer(int parts)
{
    readonly FigureJoint[] joints = new FigureJoint[parts];
    readonly FigureJoint[] before = new FigureJoint[parts];

    FigureTrack?[]? pose;
    FigureTrack?[] moves = [];
    float blend;
    float time;

    public FigureEntry? Entry { get; private set; }

    public ReadOnlySpan<FigureJoint> Joints => joints;

    /// <summary>Takes up a new entry; without a movement the pose stays as it is. The old entry ends.</summary>
    public void Play(FigureEntry? entry, float blend = 0, FigureTrack?[]? pose = null, FigureTrack?[]? moves = null)
    {
        var old = Entry;
        Entry = entry;
        if (moves != null)
        {
            joints.CopyTo(before, 0);
            this.pose = pose;
            this.moves = moves;
            this.blend = blend;
            Arrange();
        }
        old?.End();
    }

    /// <summary>The picture that the movement or the expression insists on for a part now, or none.</summary>
    public string? PictureOf(int part) => moves.Length == 0 ? null : moves[part]?.PictureAt(time) ?? pose?[part]?.PictureAt(0);

    /// <summary>Works out how far each part is moved now.</summary>
    public void Arrange()
    {
        if (Entry == null) return;
        time = Entry.Position;
        float share = Entry.Time < blend ? Entry.Time / blend : 1;
        share *= share * (3 - 2 * share);
        for (int i = 0; i < parts; i++)
        {
            var joint = (pose?[i]?.At(0) ?? default) + (moves[i]?.At(time) ?? default);
            joints[i] = share < 1 ? FigureJoint.Lerp(before[i], joint, share) : joint;
        }
    }
}
