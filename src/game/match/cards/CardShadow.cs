using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Match;

/// <summary>The soft shadow below a card: it falls down the screen however the card lies, and grows and pales as the card rises.</summary>
public sealed class CardShadow : Graphic, IUsesAssets
{
    const string Address = "card_shadow";

    /// <summary>Distance from the card on the table and at the top of a throw, as parts of the card's height.</summary>
    const float LowDistance = 0.012f, HighDistance = 0.2f;

    const float HighGrowth = 0.12f, HighAlpha = 0.5f;

    /// <summary>A card this close over the one below it belongs to a pile, which throws one shadow.</summary>
    const float PileStep = 6;

    /// <summary>Of the edges in a pile, every so many shows as a line; all would run into one.</summary>
    const int EdgeStep = 4;

    static readonly SKPaint edge = new() { Style = SKPaintStyle.Stroke, StrokeWidth = 5, IsAntialias = true };
    static readonly SKColor edgeColor = new(0x8C, 0x62, 0x59);

    AssetHandle<Sprite>? handle;
    CardObj? card;

    public IEnumerable<AssetHandle> LoadAssets() => [Catalogue.Load<Sprite>(Address)];

    protected override void OnWake()
    {
        handle = Catalogue.Load<Sprite>(Address);
        card = Get<CardObj>();
    }

    protected override void OnDestroy() => handle?.Release();

    protected override void Paint(Painter painter, SKRect bounds, float alpha)
    {
        if (handle?.Result is not { } sprite || card == null) return;
        var face = card.GetFaceImageObj().Rect;
        float height = Math.Min(1, card.Height + face.Position.Y / CardObj.CARD_SIZE_BASE_H + (face.Scale.Y - 1) / 2);
        if (height <= 0 && IsPiled())
        {
            if (Object.SiblingIndex % EdgeStep == 0) PaintEdge(painter, face.Size, alpha);
            return;
        }

        var m = Rect.ToWorld;
        float angle = MathF.Atan2(m.M12, m.M11), distance = bounds.Height * (LowDistance + (HighDistance - LowDistance) * height);
        float width = face.Size.X * face.Scale.X * (1 + HighGrowth * height), tall = face.Size.Y * (1 + HighGrowth * height);
        float edgeX = sprite.Edge * width / sprite.Size.X, edgeY = sprite.Edge * tall / sprite.Size.Y;
        float x = MathF.Sin(angle) * -distance, y = MathF.Cos(angle) * distance;
        var target = new SKRect(x - width / 2 - edgeX, y - tall / 2 - edgeY, x + width / 2 + edgeX, y + tall / 2 + edgeY);
        painter.Draw(sprite, sprite.Source, target, Color.WithAlpha((byte)(255 * alpha * (1 - (1 - HighAlpha) * height))));
    }

    static void PaintEdge(Painter painter, Vector2 size, float alpha)
    {
        const float corner = 14;
        edge.Color = edgeColor.WithAlpha((byte)(255 * alpha));
        painter.Direct().DrawRoundRect(SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y), corner, edge);
    }

    bool IsPiled()
    {
        var row = Object.Parent!.Children;
        int index = Object.SiblingIndex;
        return index > 0 && Vector2.DistanceSquared(row[index - 1].Rect.Position, Rect.Position) < PileStep * PileStep;
    }
}
