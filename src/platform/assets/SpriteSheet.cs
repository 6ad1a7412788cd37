using System.Collections;

namespace Zuvanta.Platform;

/// <summary>Sprites that belong together, found by number or by name.</summary>
public sealed class SpriteSheet(IReadOnlyList<Sprite> sprites) : IReadOnlyList<Sprite>
{
    public int Count => sprites.Count;

    public Sprite this[int index] => sprites[index];

    /// <summary>The first sprite with exactly this name, or none.</summary>
    public Sprite? Find(string name) => IndexOf(name) is >= 0 and int index ? sprites[index] : null;

    /// <summary>The number of the first sprite with exactly this name, or -1.</summary>
    public int IndexOf(ReadOnlySpan<char> name)
    {
        for (int i = 0; i < sprites.Count; i++)
            if (name.SequenceEqual(sprites[i].Name)) return i;
        return -1;
    }

    public IEnumerator<Sprite> GetEnumerator() => sprites.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
