using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// A picture on the graphics card that lasts, while the window's own is lost each time it is shown. It gets there as
/// plain pixels: without a graphics card that costs a thirtieth of drawing it.
/// </summary>
sealed unsafe partial class LastingPicture : IDisposable
{
    /// <summary>OpenGL's names for a plain texture and its four bytes a pixel, for the picture to read from and the one to write to, and for what is copied.</summary>
    const uint Texture2D = 0x0DE1, Rgba8 = 0x8058, ReadFrom = 0x8CA8, WriteTo = 0x8CA9, Colours = 0x4000;

    readonly GRContext context;
    readonly uint texture, frame;

    public int Width { get; }

    public int Height { get; }

    /// <summary>For drawing on it; none if the driver refuses.</summary>
    public SKSurface? Surface { get; }

    public LastingPicture(GRContext context, int width, int height)
    {
        (this.context, Width, Height) = (context, width, height);
        texture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        OpenGl.OrderLikeWindow(texture, width, height);
        frame = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(frame, texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        // All of that happened behind Skia's back.
        context.ResetContext();
        using var held = new GRBackendTexture(width, height, false, new GRGlTextureInfo(Texture2D, texture, Rgba8));
        // The first row lies on top, as in windows that are drawn without a card.
        Surface = SKSurface.Create(context, held, GRSurfaceOrigin.TopLeft, SKColorType.Rgba8888);
    }

    /// <summary>Fills the window's own picture, which is of the same size.</summary>
    public void CopyToWindow()
    {
        Begin(0);
        BlitFramebuffer(0, 0, Width, Height, 0, Height, Width, 0, Colours);
        End();
    }

    /// <summary>Copies areas into a picture of the same size.</summary>
    public void CopyTo(LastingPicture other, IReadOnlyList<SKRectI> areas)
    {
        Begin(other.frame);
        foreach (var area in areas) BlitFramebuffer(area.Left, area.Top, area.Right, area.Bottom, area.Left, area.Top, area.Right, area.Bottom, Colours);
        End();
    }

    public void Dispose()
    {
        Surface?.Dispose();
        Rlgl.UnloadFramebuffer(frame);
        Rlgl.UnloadTexture(texture);
    }

    void Begin(uint target)
    {
        context.Flush();
        Rlgl.DisableScissorTest();
        Rlgl.BindFramebuffer(ReadFrom, frame);
        Rlgl.BindFramebuffer(WriteTo, target);
    }

    void End()
    {
        Rlgl.BindFramebuffer(ReadFrom, 0);
        Rlgl.BindFramebuffer(WriteTo, 0);
        context.ResetContext(GRGlBackendState.RenderTarget | GRGlBackendState.View);
    }

    // The binding of this function lacks its parameters.
    [LibraryImport(Raylib.NativeLibName, EntryPoint = "rlBlitFramebuffer")]
    private static partial void BlitFramebuffer(int left, int top, int right, int bottom, int toLeft, int toTop, int toRight, int toBottom, uint parts);
}
