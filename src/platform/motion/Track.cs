namespace Zuvanta.Platform;

/// <summary>How one property of one object changes during a clip. Places are offsets from where the template put the object.</summary>
public sealed class Track
{
    readonly KeyFrame[] keys;
    readonly Action<TrackTarget, float> apply;

    /// <summary>The object below the animated one; empty for itself.</summary>
    public string Path { get; }

    Track(string path, KeyFrame[] keys, Action<TrackTarget, float> apply)
    {
        Path = path;
        this.keys = keys;
        this.apply = apply;
    }

    /// <summary>Opacity of the object's group; a group is added if there is none.</summary>
    public static Track Alpha(string path, params KeyFrame[] keys) => new(path, keys, static (target, value) => target.Group.Alpha = value);

    public static Track X(string path, params KeyFrame[] keys) =>
        new(path, keys, static (target, value) => target.Rect.Position = target.Rect.Position with { X = target.Rest.Position.X + value });

    public static Track Y(string path, params KeyFrame[] keys) =>
        new(path, keys, static (target, value) => target.Rect.Position = target.Rect.Position with { Y = target.Rest.Position.Y + value });

    /// <summary>Size as a factor of the object's own scale.</summary>
    public static Track Scale(string path, params KeyFrame[] keys) =>
        new(path, keys, static (target, value) => target.Rect.Scale = target.Rest.Scale * value);

    public static Track ScaleX(string path, params KeyFrame[] keys) =>
        new(path, keys, static (target, value) => target.Rect.Scale = target.Rect.Scale with { X = target.Rest.Scale.X * value });

    public static Track ScaleY(string path, params KeyFrame[] keys) =>
        new(path, keys, static (target, value) => target.Rect.Scale = target.Rect.Scale with { Y = target.Rest.Scale.Y * value });

    /// <summary>Degrees added to the object's own turn.</summary>
    public static Track Rotation(string path, params KeyFrame[] keys) =>
        new(path, keys, static (target, value) => target.Rect.Rotation = target.Rest.Rotation + value);

    public static Track Fill(string path, params KeyFrame[] keys) =>
        new(path, keys, static (target, value) => { if (target.Object.Get<Picture>() is { } picture) picture.Fill = value; });

    /// <summary>Switches the object on while the value is over a half; without curves between the keys.</summary>
    public static Track Active(string path, params KeyFrame[] keys) =>
        new(path, [.. keys.Select(static key => key with { Ease = static x => x < 1 ? 0 : 1 })], static (target, value) => target.Object.ActiveSelf = value > 0.5f);

    /// <summary>Anything else.</summary>
    public static Track Custom(string path, Action<SceneObject, float> set, params KeyFrame[] keys) =>
        new(path, keys, (target, value) => set(target.Object, value));

    internal void Apply(TrackTarget target, float time) => apply(target, ValueAt(time));

    float ValueAt(float time)
    {
        if (time <= keys[0].Time) return keys[0].Value;
        for (int i = 1; i < keys.Length; i++)
        {
            var (end, value, ease) = keys[i];
            if (time >= end) continue;
            var before = keys[i - 1];
            float part = (time - before.Time) / (end - before.Time);
            return before.Value + (value - before.Value) * (ease ?? Ease.Linear)(part);
        }
        return keys[^1].Value;
    }
}
