using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Lets Skia draw with the graphics card, through OpenGL.</summary>
sealed class OpenGlPicture : WindowPicture
{
    /// <summary>Bytes of pictures that the graphics card keeps. What one screen shows must fit, or it is sent anew in every frame.</summary>
    const long PictureMemory = 1L << 30;

    readonly GRGlInterface gl;
    readonly GRContext context;
    readonly PictureStore store;
    readonly DrawingRehearsal rehearsal;
    WindowTexture? texture;
    SKSurface? surface;

    public override SKSurface Surface => surface!;

    public OpenGlPicture()
    {
        gl = Need(GRGlInterface.Create());
        context = Need(GRContext.CreateGl(gl));
        context.SetResourceCacheLimit(PictureMemory);
        store = new(context);
        rehearsal = new(context);
    }

    public override bool Update(KeptPicture picture) => picture.Update(Surface);

    public override void Show()
    {
        context.Flush();
        texture!.CopyToWindow();
        context.ResetContext(GRGlBackendState.RenderTarget | GRGlBackendState.View);
    }

    public override void Prepare()
    {
        store.Update();
        rehearsal.Next();
    }

    public override void Dispose()
    {
        Clear();
        store.Dispose();
        rehearsal.Dispose();
        context.Dispose();
        gl.Dispose();
    }

    protected override bool TryResize(SKSizeI size)
    {
        Clear();
        texture = new(size);
        // All of that happened behind Skia's back.
        context.ResetContext();
        using var held = new GRBackendTexture(size.Width, size.Height, false, OpenGl.InfoOf(texture.Name));
        // The first row lies on top, as in windows that are drawn without a card.
        surface = SKSurface.Create(context, held, GRSurfaceOrigin.TopLeft, SKColorType.Rgba8888);
        return surface != null;
    }

    static T Need<T>(T? part) where T : class
    {
        if (part == null) Machine.GiveUpDrawing("the driver lacks functions that drawing needs");
        return part;
    }

    void Clear()
    {
        surface?.Dispose();
        texture?.Dispose();
    }
}
