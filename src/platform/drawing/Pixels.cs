using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// What one or more sprites show. In a window the pixels are kept only where they are drawn from, as fine as the window can show them;
/// the file stays, so that they can be decoded anew. Without a window that happens when somebody looks at them.
/// </summary>
public sealed class Pixels
{
    /// <summary>Up to this many times enlarged, pixels don't look blurred yet.</summary>
    const float MostEnlarged = 1.4f;

    /// <summary>Of the pixels that the screen has for a picture as large as it is made for, at least this share is kept. The finer level above isn't drawn then either.</summary>
    const float LeastShare = 0.75f;

    /// <summary>Frames for which something enlarged is taken for a movement that will soon be over.</summary>
    const int LongestFlight = 40;

    static int lastLook;

    /// <summary>A smaller copy is drawn where the image would shrink to less than this.</summary>
    const float LeastScale = 0.55f;

    readonly byte[]? file;
    readonly float density;
    readonly List<(PixelMap Map, uint[]? Owner)> maps = [];
    SKImage? whole, drawn;
    PixelLevels? waiting;
    int coarsestAllowed = int.MaxValue, framesEnlarged;
    long lastEnlarged;

    /// <summary>Of the image as it is packed.</summary>
    public SKSizeI Size { get; }

    /// <summary>Nothing shines through any part of it.</summary>
    public bool IsOpaque { get; }

    /// <summary>Another number for each image, and a new one when it is replaced by a finer one.</summary>
    internal int Look { get; private set; } = Interlocked.Increment(ref lastLook);

    /// <summary>Pixels of the file, across and down, for one of <see cref="Drawn"/>.</summary>
    internal int Coarseness { get; private set; } = 1;

    /// <summary>The image in full, for whoever looks at single pixels.</summary>
    public SKImage Whole => whole ??= ImageDecoder.Decode(file!);

    /// <summary>The image in full, without keeping it; on any thread.</summary>
    internal SKImage Read() => whole ?? ImageDecoder.Decode(file!);

    /// <summary>The image for drawing, smaller by its <see cref="Coarseness"/>.</summary>
    internal SKImage Drawn
    {
        get
        {
            if (drawn is { Handle: 0 }) Return();
            // What replaces an image comes between two frames: several processors may draw it now.
            if (drawn == null && IsWaiting) Send();
            return drawn ?? Whole;
        }
    }

    internal bool IsWaiting => Volatile.Read(ref waiting) != null;

    internal bool IsTooCoarse => Coarseness > CoarsenessFor(Stage.ScreenScale);

    public Pixels(SKImage image)
    {
        whole = image;
        Size = new(image.Width, image.Height);
        IsOpaque = image.AlphaType == SKAlphaType.Opaque;
    }

    /// <summary>Throws <see cref="InvalidDataException"/> when the file holds no image. Any thread may read one.</summary>
    /// <param name="density">Pixels for a layout unit in the coarsest sprite; 0 keeps all pixels.</param>
    public Pixels(byte[] file, float density)
    {
        this.file = file;
        this.density = density;
        (Size, IsOpaque) = ImageDecoder.Measure(file);
        if (PictureStore.IsThere) Prepare();
    }

    ~Pixels()
    {
        waiting?.Dispose();
        if (drawn != null) PictureStore.Discard(drawn);
    }

    /// <summary>Decodes the image for the window, which takes it soon after; any thread may do this.</summary>
    internal void Prepare()
    {
        Interlocked.Exchange(ref waiting, ImageDecoder.DecodeLevels(file!, CoarsenessFor(Stage.ScreenScale)))?.Dispose();
        PictureStore.Announce(this);
    }

    /// <summary>Sends what has been prepared, if it hasn't been sent yet.</summary>
    internal void Send()
    {
        using var levels = Interlocked.Exchange(ref waiting, null);
        if (levels == null || PictureStore.Send(levels, IsOpaque) is not { } sent) return;
        if (drawn != null) PictureStore.Discard(drawn);
        drawn = sent;
        maps.Clear();
        Coarseness = levels.Coarseness;
        Look = Interlocked.Increment(ref lastLook);
    }

    /// <summary>The image, or the smaller copy that suits the scale, if it lies in plain memory; otherwise empty.</summary>
    /// <param name="scale">Pixels on the screen for one of the file.</param>
    /// <param name="coarseness">Like <see cref="Coarseness"/>.</param>
    internal PixelMap MapFor(float scale, out int coarseness)
    {
        var image = Drawn;
        coarseness = Coarseness;
        if (maps.Count == 0)
        {
            using var pixels = image.PeekPixels();
            if (pixels?.ColorType != PixelMap.Order) return default;
            maps.Add((new(pixels.GetPixels(), image.Width, image.Height), null));
        }
        int copy = 0;
        for (scale *= coarseness; scale < LeastScale && maps[copy].Map is { Width: > 1, Height: > 1 } map; scale *= 2)
        {
            coarseness *= 2;
            if (++copy == maps.Count) maps.Add(PixelLevels.Halve(map));
        }
        return maps[copy].Map;
    }

    /// <summary>Takes the image in full again, since the window that had it has been closed, and has it prepared for the next one.</summary>
    void Return()
    {
        drawn = null;
        maps.Clear();
        Coarseness = 1;
        Look = Interlocked.Increment(ref lastLook);
        if (PictureStore.IsThere) Task.Run(Prepare);
    }

    /// <summary>Has finer pixels brought if these are too few for the size in which they stay on the screen; what only flies by may be blurred.</summary>
    /// <param name="scale">Units of the drawing's space for a pixel of the file.</param>
    internal void FitTo(float scale, in Matrix3x2 toScreen)
    {
        if (Coarseness == 1 || coarsestAllowed < Coarseness) return;
        scale *= Coarseness;
        if (scale * scale * (toScreen.M11 * toScreen.M11 + toScreen.M12 * toScreen.M12) <= MostEnlarged * MostEnlarged || Stage.Frame == lastEnlarged) return;
        framesEnlarged = Stage.Frame <= lastEnlarged + Stage.FlightFrames ? framesEnlarged + 1 : 0;
        lastEnlarged = Stage.Frame;
        if (framesEnlarged < LongestFlight) return;
        coarsestAllowed = Coarseness / 2;
        Task.Run(Prepare);
    }

    int CoarsenessFor(float screenScale)
    {
        int coarseness = 1;
        while (coarseness * 2 <= coarsestAllowed && density / (coarseness * 2) >= screenScale * LeastShare) coarseness *= 2;
        return coarseness;
    }
}
