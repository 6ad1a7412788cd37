using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// The rectangle of a scene object. It is computed when it is read, so it is right at once after any change.
/// Local space has its origin in the pivot; the world is the canvas of 1080 × 1920 units with its origin in the middle.
/// </summary>
public sealed class Rect
{
    readonly SceneObject owner;
    Place place = new() { Size = new(100, 100) };
    float turn;

    // Whoever is dirty has only dirty descendants, so marking can stop at the first dirty one.
    bool isDirty = true;
    Vector2 size;
    Vector2 localPosition;
    Matrix3x2 toWorld;

    /// <summary>All values that a template sets, at once.</summary>
    public Place Place
    {
        get => place;
        set { place = value; MarkDirty(); }
    }

    public Vector2 AnchorMin { get => place.AnchorMin; set { place.AnchorMin = value; MarkDirty(); } }
    public Vector2 AnchorMax { get => place.AnchorMax; set { place.AnchorMax = value; MarkDirty(); } }
    public Vector2 Pivot { get => place.Pivot; set { place.Pivot = value; MarkDirty(); } }

    /// <summary>Position of the pivot relative to the anchors.</summary>
    public Vector2 Position
    {
        get => place.Position;
        set { if (place.Position != value) { place.Position = value; MarkDirty(); } }
    }

    /// <summary>Size beyond the distance of the anchors.</summary>
    public Vector2 SizeDelta
    {
        get => place.Size;
        set
        {
            if (place.Size == value) return;
            place.Size = value;
            MarkDirty();
            Layouts.Mark(owner.Parent);
        }
    }

    public Vector2 Scale
    {
        get => place.Scale;
        set { if (place.Scale != value) { place.Scale = value; MarkDirty(); } }
    }

    /// <summary>Degrees about the z axis, counter-clockwise.</summary>
    public float Rotation
    {
        get => place.Rotation;
        set { if (place.Rotation != value) { place.Rotation = value; MarkDirty(); } }
    }

    /// <summary>Degrees about the upright axis: at 90 the object is seen from its edge, beyond that mirrored.</summary>
    public float Turn
    {
        get => turn;
        set { if (turn != value) { turn = value; MarkDirty(); } }
    }

    /// <summary>Distance of the lower left corner from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => place.Position - place.Size * place.Pivot;
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>Distance of the upper right corner from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => place.Position + place.Size * (Vector2.One - place.Pivot);
        set => SetOffsets(OffsetMin, value);
    }

    /// <summary>The size that the object has now; setting it keeps the anchors.</summary>
    public Vector2 Size
    {
        get { Refresh(); return size; }
        set => SizeDelta += value - Size;
    }

    public float Width { get => Size.X; set => Size = new(value, Size.Y); }
    public float Height { get => Size.Y; set => Size = new(Size.X, value); }

    /// <summary>Corners in local space: the origin is the pivot, y upwards.</summary>
    public Vector2 Min => -Size * place.Pivot;

    /// <inheritdoc cref="Min"/>
    public Vector2 Max => Size * (Vector2.One - place.Pivot);

    /// <summary>The rectangle as drawing sees it: origin in the pivot, y downwards.</summary>
    public SKRect Bounds
    {
        get
        {
            Vector2 min = Min, max = Max;
            return new(min.X, -max.Y, max.X, -min.Y);
        }
    }

    /// <summary>Position of the pivot in the parent's local space.</summary>
    public Vector2 LocalPosition
    {
        get { Refresh(); return localPosition; }
        set => Position += value - LocalPosition;
    }

    public Matrix3x2 ToWorld
    {
        get { Refresh(); return toWorld; }
    }

    public Vector2 WorldPosition
    {
        get => ToWorld.Translation;
        set => LocalPosition = owner.Parent is { } parent ? parent.Rect.FromWorld(value) : value;
    }

    /// <summary>The middle of the rectangle, wherever the pivot is.</summary>
    public Vector2 WorldMiddle => PointToWorld((Min + Max) / 2);

    /// <summary>Scale in the world along the own axes.</summary>
    public Vector2 WorldScale
    {
        get
        {
            var m = ToWorld;
            return new(new Vector2(m.M11, m.M12).Length(), new Vector2(m.M21, m.M22).Length());
        }
    }

    internal Rect(SceneObject owner) => this.owner = owner;

    public Vector2 PointToWorld(Vector2 local) => Vector2.Transform(local, ToWorld);

    /// <summary>A point of the world in local space; far away when the object has no extent.</summary>
    public Vector2 FromWorld(Vector2 world) =>
        Matrix3x2.Invert(ToWorld, out var inverse) ? Vector2.Transform(world, inverse) : new(float.MaxValue);

    public bool Contains(Vector2 world)
    {
        Vector2 local = FromWorld(world), min = Min, max = Max;
        return local.X >= min.X && local.X <= max.X && local.Y >= min.Y && local.Y <= max.Y;
    }

    internal void MarkDirty()
    {
        if (isDirty) return;
        isDirty = true;
        foreach (var child in owner.ChildList) child.Rect.MarkDirty();
    }

    /// <summary>Moves, turns and scales the object so that it looks the same under its present parent.</summary>
    internal void Restore(Matrix3x2 world)
    {
        if (owner.Parent is not { } parent || !Matrix3x2.Invert(parent.Rect.ToWorld, out var inverse)) return;
        var local = world * inverse;
        Vector2 x = new(local.M11, local.M12), y = new(local.M21, local.M22);
        float mirrored = local.GetDeterminant() < 0 ? -1 : 1;
        // A card half turned over has lost part of its width to the turn, not to its scale.
        float turned = MathF.Cos(turn * MathF.PI / 180);
        float width = MathF.Abs(turned) > 0.01f ? x.Length() * mirrored / turned : place.Scale.X;
        Scale = new(width, y.Length());
        Rotation = MathF.Atan2(-y.X, y.Y) * 180 / MathF.PI;
        LocalPosition = local.Translation;
    }

    void SetOffsets(Vector2 min, Vector2 max)
    {
        SizeDelta = max - min;
        Position = min + (max - min) * place.Pivot;
    }

    void Refresh()
    {
        if (!isDirty) return;
        var parent = owner.Parent?.Rect;
        Vector2 parentSize = default, parentMin = default;
        var parentToWorld = Matrix3x2.Identity;
        if (parent != null)
        {
            parentSize = parent.Size;
            parentMin = parent.Min;
            parentToWorld = parent.toWorld;
        }
        size = (place.AnchorMax - place.AnchorMin) * parentSize + place.Size;
        localPosition = parentMin
            + (place.AnchorMin + (place.AnchorMax - place.AnchorMin) * place.Pivot) * parentSize
            + place.Position;
        var local = Matrix3x2.CreateScale(place.Scale.X, place.Scale.Y);
        if (turn != 0) local = Matrix3x2.CreateScale(place.Scale.X * MathF.Cos(turn * MathF.PI / 180), place.Scale.Y);
        if (place.Rotation != 0) local *= Matrix3x2.CreateRotation(place.Rotation * MathF.PI / 180);
        local.Translation = localPosition;
        toWorld = local * parentToWorld;
        isDirty = false;
    }
}
