using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Fills a window that is wider than the stage. At either side the ground of the stage goes on, soft and dark, so that nothing
/// there takes the eye; a post parts it from the stage. The ground is whatever picture covers the whole stage. If the content has
/// another one under its address with "_beside" after it, that is what lies there, mirrored at the edge of the stage.
/// In a window that is higher than the stage, beams close it off above and below.
/// </summary>
public sealed class Wings
{
    const string Beside = "_beside";
    const float FadeSeconds = 0.5f;

    /// <summary>Only the outermost part of a ground without such a picture is seen again, or a moon in its middle would rise three times.</summary>
    const float Share = 0.12f;

    /// <summary>Pixels of a soft picture as wide as the stage, and how many of them lie beside each other. It is enlarged to the whole side.</summary>
    const int StageWidth = 180, SoftHeight = 320;

    const float Stages = 1.2f;
    const int SoftWidth = (int)(StageWidth * Stages);

    /// <summary>How much night lies over it beside the stage, and far from it.</summary>
    const byte NearNight = 100, FarNight = 196;

    /// <summary>Less room than this stays as it is.</summary>
    const float LeastRoom = 2;

    readonly SKPaint paint = new();
    SKImage[] shown = [], earlier = [];
    Sprite? wanted, ground;
    Task<SKImage[]>? softening;
    float faded = 1;
    AssetHandle<Sprite>? post, beside;

    /// <summary>The address of the post at the left of the stage, which is mirrored for the right; none for no posts.</summary>
    public string? Post { get; set; }

    /// <summary>The sides aren't yet what they will be if the stage stays as it is.</summary>
    internal bool IsChanging => post is { IsDone: false } || beside != null || softening != null || faded < 1 || wanted != ground;

    /// <summary>Changes slowly to the ground that the stage has had in the last frame.</summary>
    internal void Advance(float seconds)
    {
        faded = Math.Min(faded + seconds / FadeSeconds, 1);
        if (softening is { IsCompleted: true } && faded == 1)
        {
            (earlier, shown, faded) = (shown, softening.Result, 0);
            softening = null;
        }
        if (beside is { IsDone: true })
        {
            softening = Soften(ground!, beside.Result);
            beside.Release();
            beside = null;
        }
        else if (beside == null && softening == null && wanted != ground) Begin(ground = wanted);
    }

    /// <summary>Forgets the ground of a stage that has been cleared.</summary>
    internal void Clear()
    {
        beside?.Release();
        (shown, earlier, wanted, ground, beside, softening, faded) = ([], [], null, null, null, null, 1);
    }

    void Begin(Sprite? next)
    {
        string? address = next == null ? null : Catalogue.AddressOf(next) + Beside;
        if (address != null && Catalogue.HasPicture(address)) beside = Catalogue.Load<Sprite>(address);
        else softening = next == null ? Task.FromResult<SKImage[]>([]) : Soften(next, null);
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
        wanted = drawing.FindGround(SKRectI.Inflate(SKRectI.Round(stage), -2, -2), out float light);
        // Whatever darkens the whole stage darkens its sides too.
        using var shade = new SKPaint { Color = Stage.Surround.Faded(1 - light) };
        foreach (bool isLeft in (bool[])[true, false])
        {
            var side = isLeft ? new SKRect(0, stage.Top, room, stage.Bottom) : new SKRect(stage.Right, stage.Top, stage.Right + room, stage.Bottom);
            if (faded < 1) Draw(drawing, earlier, isLeft, side, 1);
            Draw(drawing, shown, isLeft, side, faded);
            DrawPost(drawing, isLeft ? new(stage.Left, stage.Top) : new(stage.Right, stage.Bottom), isLeft ? 0 : 180, stage.Height, stage.Height);
            if (light < 1) drawing.DrawRect(side, shade);
        }
    }

    void Draw(Drawing drawing, SKImage[] pictures, bool isLeft, SKRect side, float alpha)
    {
        if (pictures.Length == 0) return;
        paint.Color = SKColors.White.Faded(alpha);
        // A narrow side shows only what is next to the stage.
        float seen = Math.Min(side.Width * SoftHeight / side.Height, SoftWidth), left = isLeft ? SoftWidth - seen : 0;
        drawing.DrawImage(pictures[isLeft ? 0 : 1], new SKRect(left, 0, left + seen, SoftHeight), side, paint);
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

    static Task<SKImage[]> Soften(Sprite ground, Sprite? beside) =>
        Task.Run(() => new[] { Soften(ground, beside, isLeft: true), Soften(ground, beside, isLeft: false) });

    static SKImage Soften(Sprite ground, Sprite? beside, bool isLeft)
    {
        using var surface = SKSurface.Create(new SKImageInfo(SoftWidth, SoftHeight));
        var canvas = surface.Canvas;
        // Drawn for the right side; the left one is its mirror.
        canvas.Save();
        if (isLeft) canvas.Scale(-1, 1, SoftWidth / 2f, 0);
        if (beside != null) GoOn(canvas, beside, isLeft);
        else Stretch(canvas, ground, isLeft);
        canvas.Restore();

        SKColor near = Stage.Surround.WithAlpha(NearNight), far = Stage.Surround.WithAlpha(FarNight);
        using var shade = SKShader.CreateLinearGradient(new(isLeft ? SoftWidth : 0, 0), new(isLeft ? 0 : SoftWidth, 0), [near, far], SKShaderTileMode.Clamp);
        using var night = new SKPaint { Shader = shade };
        canvas.DrawRect(SKRect.Create(SoftWidth, SoftHeight), night);
        return surface.Snapshot();
    }

    /// <summary>The picture again and again, each time mirrored, so that whatever touches an edge goes on behind it.</summary>
    static void GoOn(SKCanvas canvas, Sprite beside, bool isLeft)
    {
        using var blur = SKImageFilter.CreateBlur(1.6f, 1.6f);
        using var soft = new SKPaint { ImageFilter = blur };
        canvas.SaveLayer(soft);
        for (int i = 0; i < Stages; i++)
        {
            canvas.Save();
            canvas.Translate(i * StageWidth, 0);
            // On the right its right edge touches the stage; the left side is a mirror already.
            if (isLeft == (i % 2 != 0)) canvas.Scale(-1, 1, StageWidth / 2f, 0);
            canvas.DrawImage(beside.Pixels.Read(), beside.Source, SKRect.Create(StageWidth, SoftHeight), DrawingPlayer.Smooth);
            canvas.Restore();
        }
        canvas.Restore();
    }

    /// <summary>The outer part of the ground, drawn out over the whole side.</summary>
    static void Stretch(SKCanvas canvas, Sprite ground, bool isLeft)
    {
        var area = SKRect.Create(SoftWidth, SoftHeight);
        var source = SKRect.Create(ground.Source.Left, ground.Source.Top, ground.Source.Width * Share, ground.Source.Height);
        if (!isLeft) source.Offset(ground.Source.Width * (1 - Share), 0);
        using var blur = SKImageFilter.CreateBlur(13, 4, SKShaderTileMode.Clamp, null, area);
        using var soft = new SKPaint { ImageFilter = blur };
        // What touches the edge of the stage touches it here too.
        if (!isLeft) canvas.Scale(-1, 1, SoftWidth / 2f, 0);
        canvas.DrawImage(ground.Pixels.Read(), source, area, DrawingPlayer.Smooth, soft);
    }
}
