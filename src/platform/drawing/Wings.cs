using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Fills a window that is wider than the stage. At either side lies what the stage has for a ground, soft and dark, so that nothing
/// there takes the eye; a post parts it from the stage. The ground is whatever picture covers the whole stage.
/// </summary>
public sealed class Wings
{
    const float FadeSeconds = 0.5f;

    /// <summary>Only the outermost part of the ground is seen again, or a moon in its middle would rise three times.</summary>
    const float Share = 0.12f;

    /// <summary>Pixels of a soft picture; it is enlarged to the whole side.</summary>
    const int SoftWidth = 64, SoftHeight = 160;

    /// <summary>How much night lies over it beside the stage, and at the edge of the window.</summary>
    const byte NearNight = 118, FarNight = 204;

    /// <summary>Less room than this stays as it is.</summary>
    const float LeastRoom = 2;

    readonly SKPaint paint = new();
    SKImage[] shown = [], earlier = [];
    Sprite? wanted, ground;
    Task<SKImage[]>? softening;
    float faded = 1;
    AssetHandle<Sprite>? post;

    /// <summary>The address of the post at the left of the stage, which is mirrored for the right; none for no posts.</summary>
    public string? Post { get; set; }

    /// <summary>The sides aren't yet what they will be if the stage stays as it is.</summary>
    internal bool IsChanging => softening != null || faded < 1 || wanted != ground;

    /// <summary>Changes slowly to the ground that the stage has had in the last frame.</summary>
    internal void Advance(float seconds)
    {
        faded = Math.Min(faded + seconds / FadeSeconds, 1);
        if (softening is { IsCompleted: true } && faded == 1)
        {
            (earlier, shown, faded) = (shown, softening.Result, 0);
            softening = null;
        }
        if (softening == null && wanted != ground) softening = Soften(ground = wanted);
    }

    /// <summary>Draws both sides, after the stage itself.</summary>
    /// <param name="stage">The pixels of the stage.</param>
    internal void Draw(Drawing drawing, SKRect stage)
    {
        float room = stage.Left;
        if (room < LeastRoom) return;
        wanted = drawing.FindGround(SKRectI.Inflate(SKRectI.Round(stage), -2, -2), out float light);
        // Whatever darkens the whole stage darkens its sides too.
        using var shade = new SKPaint { Color = Stage.Surround.Faded(1 - light) };
        foreach (bool isLeft in (bool[])[true, false])
        {
            var side = isLeft ? new SKRect(0, stage.Top, room, stage.Bottom) : new SKRect(stage.Right, stage.Top, stage.Right + room, stage.Bottom);
            if (faded < 1) Draw(drawing, earlier, isLeft, side, 1);
            Draw(drawing, shown, isLeft, side, faded);
            DrawPost(drawing, stage, isLeft);
            if (light < 1) drawing.DrawRect(side, shade);
        }
    }

    void Draw(Drawing drawing, SKImage[] pictures, bool isLeft, SKRect side, float alpha)
    {
        if (pictures.Length == 0) return;
        paint.Color = SKColors.White.Faded(alpha);
        drawing.DrawImage(pictures[isLeft ? 0 : 1], new SKRect(0, 0, SoftWidth, SoftHeight), side, paint);
    }

    void DrawPost(Drawing drawing, SKRect stage, bool isLeft)
    {
        if (Post == null) return;
        post ??= Catalogue.Load<Sprite>(Post);
        if (post.Result is not { } sprite) return;
        float width = sprite.Size.X * stage.Height / Stage.CanvasSize.Y;
        drawing.Save();
        drawing.Translate(isLeft ? stage.Left : stage.Right, stage.Top);
        if (!isLeft) drawing.Scale(-1, 1);
        drawing.DrawSprite(sprite, sprite.Source, new SKRect(-width, 0, 0, stage.Height), SKColors.White);
        drawing.Restore();
    }

    static Task<SKImage[]> Soften(Sprite? ground) =>
        ground == null ? Task.FromResult<SKImage[]>([]) : Task.Run(() => new[] { Soften(ground, isLeft: true), Soften(ground, isLeft: false) });

    /// <summary>The outer part of a ground, mirrored at the edge of the stage, so that what touches it there goes on.</summary>
    static SKImage Soften(Sprite ground, bool isLeft)
    {
        using var surface = SKSurface.Create(new SKImageInfo(SoftWidth, SoftHeight));
        var canvas = surface.Canvas;
        var area = SKRect.Create(SoftWidth, SoftHeight);
        var source = SKRect.Create(ground.Source.Left, ground.Source.Top, ground.Source.Width * Share, ground.Source.Height);
        if (!isLeft) source.Offset(ground.Source.Width * (1 - Share), 0);

        using var blur = SKImageFilter.CreateBlur(4, 2, SKShaderTileMode.Clamp, null, area);
        using var soft = new SKPaint { ImageFilter = blur };
        canvas.Save();
        canvas.Scale(-1, 1, SoftWidth / 2f, 0);
        canvas.DrawImage(ground.Pixels.Read(), source, area, DrawingPlayer.Smooth, soft);
        canvas.Restore();

        SKColor near = Stage.Surround.WithAlpha(NearNight), far = Stage.Surround.WithAlpha(FarNight);
        using var shade = SKShader.CreateLinearGradient(new(isLeft ? SoftWidth : 0, 0), new(isLeft ? 0 : SoftWidth, 0), [near, far], SKShaderTileMode.Clamp);
        using var night = new SKPaint { Shader = shade };
        canvas.DrawRect(area, night);
        return surface.Snapshot();
    }
}
