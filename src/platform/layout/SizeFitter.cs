using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>Gives its object the size that its contents want: a text, a picture or a layout group.</summary>
public sealed class SizeFitter : Component
{
    public bool Width { get; set; } = true;

    public bool Height { get; set; } = true;

    /// <summary>How high the object may become; its contents have to be scrolled or cut off from there on.</summary>
    public float MaxHeight { get; set; } = float.PositiveInfinity;

    protected override void OnEnable() => Layouts.Mark(Object);

    internal void Fit()
    {
        if (!Enabled || Get<IPreferredSize>() is not { } content) return;
        Vector2 wanted = content.GetPreferredSize(), size = Rect.Size;
        Rect.Size = new(Width ? wanted.X : size.X, Height ? Math.Min(wanted.Y, MaxHeight) : size.Y);
    }
}
