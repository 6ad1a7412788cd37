namespace Zuvanta.Platform;

/// <summary>Applies clips to the objects below one object and remembers how those were at rest.</summary>
sealed class ClipPlayback(SceneObject root)
{
    readonly Dictionary<string, TrackTarget?> targets = [];

    /// <summary>Shows a clip at a time; objects that don't exist are left out.</summary>
    public void Apply(Clip clip, float time)
    {
        foreach (var track in clip.Tracks)
            if (TargetOf(track.Path) is { } target) track.Apply(target, time);
    }

    TrackTarget? TargetOf(string path)
    {
        if (targets.TryGetValue(path, out var known) && (known == null || known.Object.Exists())) return known;
        var subject = path.Length == 0 ? root : root.Find(path);
        if (subject == null) Log.Warning($"An animation of \"{root.PathText}\" looks for \"{path}\", which isn't there.");
        return targets[path] = subject == null ? null : new TrackTarget(subject);
    }
}
