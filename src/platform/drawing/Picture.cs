using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Shows a sprite in the object's rectangle: stretched, sliced, or filled from one side like a meter.</summary>
public sealed class Picture : Graphic, IUsesAssets
{
    string? address;
    AssetHandle<Sprite>? handle;

    /// <summary>What is shown; nothing while it is none.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Loads and shows the sprite of an address. A template's pictures are there before it appears.</summary>
    public string? Address
    {
        get => address;
        set
        {
            if (address == value) return;
            address = value;
            Sprite = null;
            if (HasWoken) LoadSprite();
        }
    }

    /// <summary>The part that is shown, from 0 to 1.</summary>
    public float Fill { get; set; } = 1;

    /// <summary>The side from which it fills.</summary>
    public FillFrom FillFrom { get; set; }

    /// <summary>How much brighter than the sprite it is; 1 doubles its light. Only for what is shown whole.</summary>
    public float Glow { get; set; }

    /// <summary>Keeps the sprite's proportions inside the rectangle.</summary>
    public bool KeepsAspect { get; set; }

    public Picture() { }

    public Picture(string address) => Address = address;

    public Picture(Sprite? sprite) => Sprite = sprite;

    /// <summary>Gives the object the sprite's own size.</summary>
    public void SetNativeSize()
    {
        if (Sprite != null) Rect.Size = Sprite.Size;
    }

    public IEnumerable<AssetHandle> LoadAssets() => address != null ? [Catalogue.Load<Sprite>(address)] : [];

    protected override void OnWake()
    {
        if (Sprite == null) LoadSprite();
    }

    protected override void OnDestroy() => handle?.Release();

    protected override void Paint(Painter painter, SKRect bounds, float alpha)
    {
        if (Sprite is not { } sprite || !(Fill > 0)) return;
        if (KeepsAspect) bounds = Fit(sprite.Size, bounds);
        if (Fill >= 1)
        {
            painter.Draw(sprite, bounds, Color, alpha);
            if (Glow > 0) AddGlow(painter, sprite, bounds, alpha);
            return;
        }
        var canvas = painter.Direct();
        canvas.Save();
        canvas.ClipRect(Part(bounds, Fill));
        painter.Draw(sprite, bounds, Color, alpha);
        canvas.Restore();
    }

    /// <summary>Adds the sprite's own light to it once more.</summary>
    void AddGlow(Painter painter, Sprite sprite, SKRect bounds, float alpha)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.Plus };
        var canvas = painter.Direct();
        canvas.SaveLayer(paint);
        painter.Draw(sprite, bounds, Color, alpha * Glow);
        canvas.Restore();
    }

    void LoadSprite()
    {
        // The old picture is given back last: often the new one is the same.
        var old = handle;
        handle = address == null ? null : Catalogue.Load<Sprite>(address);
        old?.Release();
        if (handle is not { } loading) return;
        loading.WhenDone(() =>
        {
            if (handle == loading && this.Exists()) Sprite = loading.Result;
        });
    }

    static SKRect Fit(Vector2 size, SKRect bounds)
    {
        float scale = Math.Min(bounds.Width / size.X, bounds.Height / size.Y);
        float width = size.X * scale, height = size.Y * scale;
        return SKRect.Create(bounds.MidX - width / 2, bounds.MidY - height / 2, width, height);
    }

    SKRect Part(SKRect bounds, float fill) => FillFrom switch
    {
        FillFrom.Left => bounds with { Right = bounds.Left + bounds.Width * fill },
        FillFrom.Right => bounds with { Left = bounds.Right - bounds.Width * fill },
        FillFrom.Bottom => bounds with { Top = bounds.Bottom - bounds.Height * fill },
        _ => bounds with { Bottom = bounds.Top + bounds.Height * fill },
    };
}
