using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Where and with what the stage is drawn for the window: by a graphics card or, without one, by the processor.</summary>
abstract class WindowPicture : IDisposable
{
    public SKSizeI Size { get; private set; }

    /// <summary>Holds what has been drawn last.</summary>
    public abstract SKSurface Surface { get; }

    /// <summary>Begins to draw for a window that has just been opened.</summary>
    public static WindowPicture Create(bool onCard)
    {
        Stage.IsDear = !onCard;
        return onCard ? new OpenGlPicture() : new SoftwarePicture();
    }

    /// <summary>Takes another size; what has been drawn is lost.</summary>
    public void Resize(SKSizeI size)
    {
        Size = size;
        if (!TryResize(size)) Machine.GiveUpDrawing($"the driver refused a drawing area of {size.Width} x {size.Height} pixels");
    }

    /// <summary>Draws what has changed on the stage; false if nothing has.</summary>
    public abstract bool Update(KeptPicture picture);

    /// <summary>Brings it into the window.</summary>
    public abstract void Show();

    /// <summary>Makes ready, in a small part of a frame, what later frames may need.</summary>
    public abstract void Prepare();

    public abstract void Dispose();

    protected abstract bool TryResize(SKSizeI size);
}
