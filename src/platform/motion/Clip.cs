using System.Collections;

namespace Zuvanta.Platform;

/// <summary>A short animation as data: what changes on which objects below the animated one, over some seconds.</summary>
public sealed class Clip(float length) : IEnumerable<Track>
{
    readonly List<Track> tracks = [];

    public float Length { get; } = length;

    /// <summary>Starts again at its end.</summary>
    public bool Loops { get; init; }

    internal List<Track> Tracks => tracks;

    public void Add(Track track) => tracks.Add(track);

    public IEnumerator<Track> GetEnumerator() => tracks.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
