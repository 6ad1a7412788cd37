using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Fills a window that is wider than the stage. At either side the ground of the stage goes on, under a night that deepens with the
/// distance, so that nothing there takes the eye; a post parts it from the stage. The ground is whatever picture covers the whole
/// stage. If the content has another one under its address with "_beside" after it, that shows the same place as far as a wide window
/// does, and the stage stands before its middle.
/// In a window that is higher than the stage, beams close it off above and below.
/// </summary>
public sealed class Wings
{
    const string Beside = "_beside";
    const float FadeSeconds = 0.12f;

    /// <summary>Only the outermost part of a ground without such a picture is seen again, or a moon in its middle would rise three times.</summary>
    const float Share = 0.12f;

    /// <summary>Pixels of the soft picture that is made of it for a side.</summary>
    const int SoftWidth = 216, SoftHeight = 320;

    /// <summary>The light in which one sees what is next to the stage, and what is far from it.</summary>
    static readonly SKColor near = new(0xE6, 0xE2, 0xEA), far = new(0x8C, 0x84, 0x98);

    /// <summary>Less room than this stays as it is.</summary>
    const float LeastRoom = 2;

    Sides? shown, earlier;
    Sprite? wanted, ground;
    Task<Sides?>? making;
    float faded = 1;
    AssetHandle<Sprite>? post, beside;

    /// <summary>The address of the post at the left of the stage, which is mirrored for the right; none for no posts.</summary>
    public string? Post { get; set; }

    /// <summary>The sides aren't yet what they will be if the stage stays as it is.</summary>
    internal bool IsChanging => post is { IsDone: false } || beside != null || making != null || faded < 1 || wanted != ground;

    /// <summary>Changes to the ground that the stage has had in the last frame.</summary>
    internal void Advance(float seconds)
    {
        faded = Math.Min(faded + seconds / FadeSeconds, 1);
        if (making is { IsCompleted: true })
        {
            (earlier, shown, faded) = (shown, making.Result, 0);
            making = null;
        }
        if (beside is { IsDone: true })
        {
            making = Make(ground!, beside.Result);
            beside.Release();
            beside = null;
        }
        else if (beside == null && making == null && wanted != ground) Begin(ground = wanted);
    }

    /// <summary>Forgets the ground of a stage that has been cleared.</summary>
    internal void Clear()
    {
        beside?.Release();
        (shown, earlier, wanted, ground, beside, making, faded) = (null, null, null, null, null, null, 1);
    }

    void Begin(Sprite? next)
    {
        string? address = next == null ? null : Catalogue.AddressOf(next) + Beside;
        if (address != null && Catalogue.HasPicture(address)) beside = Catalogue.Load<Sprite>(address);
        else making = next == null ? Task.FromResult<Sides?>(null) : Make(next, null);
    }

    /// <summary>Draws both sides, after the stage itself.</summary>
    /// <param name="stage">The pixels of the stage.</param>
    internal void Draw(Drawing drawing, SKRect stage)
    {
        if (stage.Top >= LeastRoom)
        {
            DrawPost(drawing, new(stage.Right, stage.Top), 90, stage.Width, stage.Height);
            DrawPost(drawing, new(stage.Left, stage.Bottom), -90, stage.Width, stage.Height);
        }
        float room = stage.Left;
        if (room < LeastRoom) return;
        wanted = drawing.FindGround(SKRectI.Inflate(SKRectI.Round(stage), -2, -2), out var tint, out float light);
        if (shown != null && shown.Ground == wanted) shown.Tint = tint;
        // Whatever darkens the whole stage darkens its sides too.
        using var shade = new SKPaint { Color = Stage.Surround.Faded(1 - light) };
        foreach (bool isLeft in (bool[])[true, false])
        {
            var side = isLeft ? new SKRect(0, stage.Top, room, stage.Bottom) : new SKRect(stage.Right, stage.Top, stage.Right + room, stage.Bottom);
            if (faded < 1) earlier?.Draw(drawing, isLeft, side, 1);
            shown?.Draw(drawing, isLeft, side, faded);
            DrawPost(drawing, isLeft ? new(stage.Left, stage.Top) : new(stage.Right, stage.Bottom), isLeft ? 0 : 180, stage.Height, stage.Height);
            if (light < 1) drawing.DrawRect(side, shade);
        }
    }

    /// <param name="corner">Where the post begins.</param>
    /// <param name="turn">In degrees; upright it stands at the left of the corner and reaches down.</param>
    void DrawPost(Drawing drawing, SKPoint corner, float turn, float length, float stageHeight)
    {
        if (Post == null) return;
        post ??= Catalogue.Load<Sprite>(Post);
        if (post.Result is not { } sprite) return;
        float width = sprite.Size.X * stageHeight / Stage.CanvasSize.Y;
        drawing.Save();
        drawing.Translate(corner.X, corner.Y);
        drawing.RotateDegrees(turn);
        drawing.DrawSprite(sprite, sprite.Source, new SKRect(-width, 0, 0, length), SKColors.White);
        drawing.Restore();
    }

    static Task<Sides?> Make(Sprite ground, Sprite? beside) => Task.Run<Sides?>(() =>
    {
        // Decoding it takes longest.
        var image = (beside ?? ground).Pixels.Read();
        return beside != null
            ? new(ground, GoOn(beside, image, isLeft: true), GoOn(beside, image, isLeft: false))
            : new(ground, Stretch(ground, image, isLeft: true), Stretch(ground, image, isLeft: false));
    });

    /// <summary>What such a picture shows at one side of the stage.</summary>
    static Sprite GoOn(Sprite beside, SKImage image, bool isLeft)
    {
        int stage = (int)(Stage.CanvasSize.X * beside.Scale), width = (beside.Source.Width - stage) / 2;
        return Finish(width, beside.Source.Height, isLeft, canvas =>
            canvas.DrawImage(image, isLeft ? -beside.Source.Left : width - beside.Source.Right, -beside.Source.Top, SKSamplingOptions.Default));
    }

    /// <summary>The outer part of the ground, drawn out over the whole side.</summary>
    static Sprite Stretch(Sprite ground, SKImage image, bool isLeft) => Finish(SoftWidth, SoftHeight, isLeft, canvas =>
    {
        var area = SKRect.Create(SoftWidth, SoftHeight);
        var source = SKRect.Create(ground.Source.Left, ground.Source.Top, ground.Source.Width * Share, ground.Source.Height);
        if (!isLeft) source.Offset(ground.Source.Width * (1 - Share), 0);
        using var blur = SKImageFilter.CreateBlur(13, 4, SKShaderTileMode.Clamp, null, area);
        using var soft = new SKPaint { ImageFilter = blur };
        // What touches the edge of the stage touches it here too.
        canvas.Scale(-1, 1, SoftWidth / 2f, 0);
        canvas.DrawImage(image, source, area, DrawingPlayer.Smooth, soft);
    });

    static Sprite Finish(int width, int height, bool isLeft, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Opaque));
        var canvas = surface.Canvas;
        canvas.Save();
        draw(canvas);
        canvas.Restore();
        using var shade = SKShader.CreateLinearGradient(new(isLeft ? width : 0, 0), new(isLeft ? 0 : width, 0), [near, far], SKShaderTileMode.Clamp);
        using var night = new SKPaint { Shader = shade, BlendMode = SKBlendMode.Multiply };
        canvas.DrawRect(SKRect.Create(width, height), night);
        return new() { Name = Beside, Pixels = new(surface.Snapshot()), Source = new(0, 0, width, height), Size = new(width, height) };
    }

    /// <summary>What lies at the left and the right of a stage with this ground.</summary>
    sealed record Sides(Sprite Ground, Sprite Left, Sprite Right)
    {
        /// <summary>The ground is seen in it.</summary>
        public SKColor Tint { get; set; } = SKColors.White;

        public void Draw(Drawing drawing, bool isLeft, SKRect area, float alpha)
        {
            var sprite = isLeft ? Left : Right;
            // A narrow side shows only what is next to the stage.
            float seen = Math.Min(area.Width * sprite.Source.Height / area.Height, sprite.Source.Width), start = isLeft ? sprite.Source.Width - seen : 0;
            drawing.DrawSprite(sprite, SKRect.Create(start, 0, seen, sprite.Source.Height), area, Tint.Faded(alpha));
        }
    }
}
