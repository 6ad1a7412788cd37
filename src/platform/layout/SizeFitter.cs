using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>Gives its object the size that its contents want: a text, a picture or a layout group.</summary>
public sealed class SizeFitter : Component
{
    public bool Width { get; set; } = true;

    public bool Height { get; set; } = true;

    protected override void OnEnable() => Layouts.Mark(Object);

    internal void Fit()
    {
        if (!Enabled || Get<IPreferredSize>() is not { } content) return;
        Vector2 wanted = content.GetPreferredSize(), size = Rect.Size;
        Rect.Size = new(Width ? wanted.X : size.X, Height ? wanted.Y : size.Y);
    }
}
