namespace Zuvanta.Platform;

/// <summary>An object that a track changes, with the place it had at rest.</summary>
public sealed class TrackTarget(SceneObject subject)
{
    public SceneObject Object => subject;
    public Rect Rect => subject.Rect;
    public Place Rest { get; } = subject.Rect.Place;
    public Group Group => subject.GetOrAdd<Group>();
}
