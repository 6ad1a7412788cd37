using System.Collections;

namespace Zuvanta.Platform;

/// <summary>Sprites that belong together, found by number or by name.</summary>
public sealed class SpriteSheet(IReadOnlyList<Sprite> sprites) : IReadOnlyList<Sprite>
{
    public int Count => sprites.Count;

    public Sprite this[int index] => sprites[index];

    /// <summary>The first sprite with exactly this name, or none.</summary>
    public Sprite? Find(string name) => sprites.FirstOrDefault(sprite => sprite.Name == name);

    public IEnumerator<Sprite> GetEnumerator() => sprites.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
