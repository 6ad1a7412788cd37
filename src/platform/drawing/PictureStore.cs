using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Keeps the pictures ready for drawing: on the graphics card or, without one, in plain memory. To the card they are sent soon after they
/// were decoded, a few in each frame; otherwise all pictures of a screen would be sent in the frame in which it opens, and that frame
/// would be seen to stick.
/// </summary>
sealed class PictureStore : IDisposable
{
    /// <summary>Milliseconds of a frame after which no further picture is begun.</summary>
    const double Patience = 2;

    /// <summary>Frames without a new picture after which a screen is taken to be loaded.</summary>
    const int Loaded = 90;

    static PictureStore? current;

    readonly GRContext? context;
    readonly ConcurrentQueue<WeakReference<Pixels>> waiting = [];
    readonly ConcurrentQueue<SKImage> discarded = [];

    /// <summary>Pictures can only be freed here, on the thread that draws, so the collector must never get them.</summary>
    readonly HashSet<SKImage> pictures = [];

    readonly List<WeakReference<Pixels>> coarse = [];
    float screenScale;
    int quietFrames;

    /// <summary>Whether a window is open, so that pictures should be prepared for it.</summary>
    public static bool IsThere => current != null;

    /// <param name="context">The graphics card; none to keep plain memory.</param>
    public PictureStore(GRContext? context)
    {
        this.context = context;
        current = this;
    }

    /// <summary>Tells that pixels wait to be sent; any thread may call this.</summary>
    public static void Announce(Pixels pixels) => current?.waiting.Enqueue(new(pixels));

    /// <summary>Frees a picture that nobody can show any more; any thread may call this.</summary>
    public static void Discard(SKImage picture) => current?.discarded.Enqueue(picture);

    /// <summary>Whether pictures are drawn from plain memory, where smaller copies of them would only take room.</summary>
    public static bool IsPlain => current is { context: null };

    /// <summary>Takes an image over, onto the card if there is one; none without a window.</summary>
    public static SKImage? Send(PixelLevels levels, bool isOpaque) => current?.Take(levels, isOpaque);

    /// <summary>
    /// A place for drawing pictures that lie on the card; none without one. Its first row lies on top, as in the window's own picture: the
    /// card rounds edges otherwise.
    /// </summary>
    public static SKSurface? CreateSurface(SKImageInfo info) =>
        current?.context is { } context ? SKSurface.Create(context, budgeted: false, info, 0, GRSurfaceOrigin.TopLeft) : null;

    /// <summary>Sends the next ones, and frees those that are no longer needed.</summary>
    public void Update()
    {
        while (discarded.TryDequeue(out var picture))
        {
            lock (pictures) pictures.Remove(picture);
            picture.Dispose();
        }
        RefineCoarse();
        quietFrames = waiting.IsEmpty ? quietFrames + 1 : 0;
        // Decoding has left much room behind, and so has drawing in another size.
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
        quietFrames = 0;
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
        var alpha = isOpaque ? SKAlphaType.Opaque : SKAlphaType.Premul;
        var picture = context == null ? levels.ToImage(alpha) : Upload(context, levels, alpha);
        if (picture == null) return null;
        lock (pictures) pictures.Add(picture);
        return picture;
    }

    static SKImage? Upload(GRContext context, PixelLevels levels, SKAlphaType alpha)
    {
        uint texture = OpenGl.LoadTexture(levels);
        // That happened behind Skia's back.
        context.ResetContext();
        using var held = new GRBackendTexture(levels.Width, levels.Height, true, OpenGl.InfoOf(texture));
        return SKImage.FromAdoptedTexture(context, held, GRSurfaceOrigin.TopLeft, SKColorType.Rgba8888, alpha);
    }
}
