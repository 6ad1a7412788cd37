namespace Zuvanta.Platform;

/// <summary>The pictures that a text can show between its letters, in a fixed order and by name.</summary>
public sealed class TextSprites
{
    readonly Sprite[] sprites;
    readonly Dictionary<string, int> indices = [];

    public TextSprites(IEnumerable<Sprite> sprites)
    {
        this.sprites = [.. sprites];
        for (int i = 0; i < this.sprites.Length; i++) indices.TryAdd(ShortName(this.sprites[i].Name), i);
    }

    public int Count => sprites.Length;

    /// <summary>The sprite at an index, or none where the set has no such index.</summary>
    public Sprite? this[int index] => (uint)index < (uint)sprites.Length ? sprites[index] : null;

    /// <summary>The index of the sprite with a name, or -1.</summary>
    public int IndexOf(string name) => IndexOf(name.AsSpan());

    internal int IndexOf(ReadOnlySpan<char> name) =>
        indices.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name, out int index) ? index : -1;

    /// <summary>"Set[coin]" and "Main/Common/coin" are both called "coin" in a text.</summary>
    static string ShortName(string name)
    {
        int open = name.IndexOf('[');
        return open >= 0 && name.EndsWith(']') ? name[(open + 1)..^1] : name[(name.LastIndexOf('/') + 1)..];
    }
}
