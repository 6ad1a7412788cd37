using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>One piece of a jointed figure: what it hangs on, where it turns and which pictures it can show.</summary>
public sealed class FigurePart
{
    /// <summary>Name under which a part keeps the picture for every expression that has none of its own.</summary>
    public const string Always = "";

    readonly Dictionary<string, FigurePicture?> pictures;

    public string Name { get; }

    /// <summary>Index of the part that carries this one, or -1.</summary>
    public int Parent { get; }

    public Vector2 Pivot { get; }

    public FigureSway? Sway { get; }

    public FigurePart(string name, int parent, Vector2 pivot, FigureSway? sway, Dictionary<string, FigurePicture?> pictures)
    {
        Name = name;
        Parent = parent;
        Pivot = pivot;
        Sway = sway;
        this.pictures = pictures;
    }

    /// <summary>The picture of that name, else the one for every expression; none where the part stays hidden.</summary>
    public FigurePicture? Picture(string name) =>
        pictures.TryGetValue(name, out var picture) || pictures.TryGetValue(Always, out picture) ? picture : null;
}
