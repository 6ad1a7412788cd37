using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Keeps the pictures on the graphics card. They are sent soon after they were decoded, a few in each frame; otherwise all
/// pictures of a screen would be sent in the frame in which it opens, and that frame would be seen to stick.
/// </summary>
sealed class GraphicsCard : IDisposable
{
    /// <summary>Milliseconds of a frame after which no further picture is begun.</summary>
    const double Patience = 2;

    /// <summary>Frames without a new picture after which a screen is taken to be loaded.</summary>
    const int Loaded = 90;

    /// <summary>OpenGL's names for a plain texture and for its four bytes a pixel.</summary>
    const uint Texture2D = 0x0DE1, Rgba8 = 0x8058;

    static GraphicsCard? current;

    readonly GRContext context;
    readonly ConcurrentQueue<WeakReference<Pixels>> waiting = [];
    readonly ConcurrentQueue<SKImage> discarded = [];

    /// <summary>Pictures can only be freed here, on the thread that draws, so the collector must never get them.</summary>
    readonly HashSet<SKImage> pictures = [];

    readonly List<WeakReference<Pixels>> coarse = [];
    float screenScale;
    int quietFrames;

    /// <summary>Whether a window is open, so that pictures should be prepared for it.</summary>
    public static bool IsThere => current != null;

    public GraphicsCard(GRContext context)
    {
        this.context = context;
        current = this;
    }

    /// <summary>Tells that pixels wait to be sent; any thread may call this.</summary>
    public static void Announce(Pixels pixels) => current?.waiting.Enqueue(new(pixels));

    /// <summary>Frees a picture that nobody can show any more; any thread may call this.</summary>
    public static void Discard(SKImage picture) => current?.discarded.Enqueue(picture);

    /// <summary>Brings an image onto the card; none without one.</summary>
    public static SKImage? Send(PixelLevels levels, bool isOpaque) => current?.Take(levels, isOpaque);

    /// <summary>A place for drawing pictures that lie on the card; none without one. Its first row lies on top, as in the window's own picture: the card rounds edges otherwise.</summary>
    public static SKSurface? CreateSurface(SKImageInfo info) =>
        current == null ? null : SKSurface.Create(current.context, budgeted: false, info, 0, GRSurfaceOrigin.TopLeft);

    /// <summary>Sends the next ones, and frees those that are no longer needed.</summary>
    public void Update()
    {
        while (discarded.TryDequeue(out var picture))
        {
            pictures.Remove(picture);
            picture.Dispose();
        }
        RefineCoarse();
        quietFrames = waiting.IsEmpty ? quietFrames + 1 : 0;
        // Decoding has left much room behind.
        if (quietFrames == Loaded) Task.Run(NativeHeap.GiveBack);
        long start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start).TotalMilliseconds < Patience && waiting.TryDequeue(out var next))
        {
            if (!next.TryGetTarget(out var pixels)) continue;
            pixels.Send();
            // The window may have grown since they were decoded.
            if (pixels.IsTooCoarse) Task.Run(pixels.Prepare);
            else if (pixels.Coarseness > 1) coarse.Add(next);
        }
    }

    public void Dispose()
    {
        current = null;
        foreach (var picture in pictures) picture.Dispose();
    }

    /// <summary>Has pictures decoded anew that a larger window could show more finely.</summary>
    void RefineCoarse()
    {
        if (screenScale == Stage.ScreenScale) return;
        screenScale = Stage.ScreenScale;
        coarse.RemoveAll(static known =>
        {
            if (!known.TryGetTarget(out var pixels)) return true;
            if (!pixels.IsTooCoarse) return false;
            Task.Run(pixels.Prepare);
            return true;
        });
    }

    SKImage? Take(PixelLevels levels, bool isOpaque)
    {
        uint texture = OpenGl.LoadTexture(levels);
        // That happened behind Skia's back.
        context.ResetContext();
        using var held = new GRBackendTexture(levels.Width, levels.Height, true, new GRGlTextureInfo(Texture2D, texture, Rgba8));
        var picture = SKImage.FromAdoptedTexture(context, held, GRSurfaceOrigin.TopLeft, SKColorType.Rgba8888, isOpaque ? SKAlphaType.Opaque : SKAlphaType.Premul);
        if (picture != null) pictures.Add(picture);
        return picture;
    }
}
