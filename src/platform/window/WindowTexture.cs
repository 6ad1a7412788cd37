using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// A texture of the window's size that lasts, while the window's own picture is lost each time it is shown. It gets there as
/// plain pixels: without a graphics card that costs a thirtieth of drawing it.
/// </summary>
sealed unsafe partial class WindowTexture : IDisposable
{
    /// <summary>OpenGL's names for the picture to read from and the one to write to, and for what is copied.</summary>
    const uint ReadFrom = 0x8CA8, WriteTo = 0x8CA9, Colours = 0x4000;

    readonly uint frame;

    /// <summary>What OpenGL calls it. Its first row lies on top.</summary>
    public uint Name { get; }

    public SKSizeI Size { get; }

    public WindowTexture(SKSizeI size)
    {
        Size = size;
        Name = Rlgl.LoadTexture(null, size.Width, size.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        OpenGl.OrderLikeWindow(Name, size.Width, size.Height);
        frame = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(frame, Name, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
    }

    /// <summary>Fills the window's own picture.</summary>
    public void CopyToWindow()
    {
        Rlgl.DisableScissorTest();
        Rlgl.BindFramebuffer(ReadFrom, frame);
        Rlgl.BindFramebuffer(WriteTo, 0);
        BlitFramebuffer(0, 0, Size.Width, Size.Height, 0, Size.Height, Size.Width, 0, Colours);
        Rlgl.BindFramebuffer(ReadFrom, 0);
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(frame);
        Rlgl.UnloadTexture(Name);
    }

    // The binding of this function lacks its parameters.
    [LibraryImport(Raylib.NativeLibName, EntryPoint = "rlBlitFramebuffer")]
    private static partial void BlitFramebuffer(int left, int top, int right, int bottom, int toLeft, int toTop, int toRight, int toBottom, uint parts);
}
