using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Draws in plain memory. Without a graphics card OpenGL is a program too, and everything that goes through it costs several times
/// as much; so it only brings the finished pixels into the window.
/// </summary>
sealed class SoftwarePicture : WindowPicture
{
    readonly PictureStore store = new(null);
    PixelSheet? sheet;
    StillGround? ground;
    WindowTexture? texture;

    public override SKSurface Surface => sheet!.Surface;

    public override bool Update(KeptPicture picture)
    {
        if (!picture.Update(sheet!, ground!)) return false;
        OpenGl.Fill(texture!.Name, sheet!.Pixels, picture.Changes);
        return true;
    }

    public override void Show() => texture!.CopyToWindow();

    public override void Prepare() => store.Update();

    public override void Dispose()
    {
        Clear();
        store.Dispose();
    }

    protected override bool TryResize(SKSizeI size)
    {
        Clear();
        (texture, sheet, ground) = (new(size), new(size.Width, size.Height), new(size.Width, size.Height));
        return true;
    }

    void Clear()
    {
        texture?.Dispose();
        sheet?.Dispose();
        ground?.Dispose();
    }
}
