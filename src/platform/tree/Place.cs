using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>Where an object of a template sits in its parent: anchors, pivot, position, size, scale and turn.</summary>
public record struct Place()
{
    static readonly Vector2 Middle = new(0.5f, 0.5f);

    public Vector2 AnchorMin { get; set; } = Middle;
    public Vector2 AnchorMax { get; set; } = Middle;
    public Vector2 Pivot { get; set; } = Middle;

    /// <summary>Distance of the pivot from the anchors, y upwards.</summary>
    public Vector2 Position { get; set; }

    /// <summary>Size beyond the distance of the anchors; the size itself where they coincide.</summary>
    public Vector2 Size { get; set; }

    public Vector2 Scale { get; set; } = Vector2.One;

    /// <summary>In degrees, counter-clockwise.</summary>
    public float Rotation { get; set; }

    /// <summary>In the middle of the parent, moved by x and y.</summary>
    public static Place Centre(float width, float height, float x = 0, float y = 0) => Anchored(0.5f, 0.5f, width, height, x, y);

    /// <summary>Fills the parent, less a margin on each side.</summary>
    public static Place Fill(float left = 0, float top = 0, float right = 0, float bottom = 0) => new()
    {
        AnchorMin = Vector2.Zero,
        AnchorMax = Vector2.One,
        Position = new((left - right) / 2, (bottom - top) / 2),
        Size = new(-left - right, -top - bottom),
    };

    /// <summary>Keeps to a point of the parent (0, 0 is the lower left corner, 1, 1 the upper right one).</summary>
    public static Place Anchored(float anchorX, float anchorY, float width, float height, float x = 0, float y = 0) => new()
    {
        AnchorMin = new(anchorX, anchorY),
        AnchorMax = new(anchorX, anchorY),
        Position = new(x, y),
        Size = new(width, height),
    };

    /// <summary>As wide as the parent, keeping to its upper edge; y counts downwards from there.</summary>
    public static Place Top(float height, float y = 0, float margin = 0) => new()
    {
        AnchorMin = new(0, 1),
        AnchorMax = Vector2.One,
        Pivot = new(0.5f, 1),
        Position = new(0, -y),
        Size = new(-2 * margin, height),
    };

    /// <summary>As wide as the parent, keeping to its lower edge.</summary>
    public static Place Bottom(float height, float y = 0, float margin = 0) => new()
    {
        AnchorMin = Vector2.Zero,
        AnchorMax = new(1, 0),
        Pivot = new(0.5f, 0),
        Position = new(0, y),
        Size = new(-2 * margin, height),
    };

    /// <summary>A rectangle given by its upper left corner, counted from the upper left corner of the parent.</summary>
    public static Place Box(float left, float top, float width, float height) => new()
    {
        AnchorMin = new(0, 1),
        AnchorMax = new(0, 1),
        Position = new(left + width / 2, -top - height / 2),
        Size = new(width, height),
    };

    public readonly Place WithPivot(float x, float y) => this with
    {
        Pivot = new(x, y),
        Position = Position + (new Vector2(x, y) - Pivot) * Size,
    };
}
