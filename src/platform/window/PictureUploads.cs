using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Sends pictures to the graphics card soon after they were loaded, a few in each frame.
/// Otherwise all pictures of a screen would be sent in the frame in which it opens, and that frame would be seen to stick.
/// </summary>
sealed class PictureUploads : IDisposable
{
    /// <summary>Milliseconds of a frame after which no further picture is begun.</summary>
    const double Patience = 2;

    static PictureUploads? current;

    readonly ConcurrentQueue<WeakReference<SKImage>> waiting = [];
    readonly SKSurface surface;

    public PictureUploads(GRContext context)
    {
        surface = SKSurface.Create(context, budgeted: false, new SKImageInfo(1, 1));
        current = this;
    }

    /// <summary>Called for each decoded picture, from any thread; without a window there is nowhere to send it.</summary>
    public static void Add(SKImage image) => current?.waiting.Enqueue(new(image));

    /// <summary>Sends the next ones.</summary>
    public void Send()
    {
        long start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start).TotalMilliseconds < Patience && waiting.TryDequeue(out var next))
        {
            if (!next.TryGetTarget(out var image)) continue;
            // Drawn as small as can be, a picture is kept together with all its smaller copies.
            surface.Canvas.DrawImage(image, new SKRect(0, 0, 1, 1), DrawingPlayer.Smooth);
            surface.Flush();
        }
    }

    public void Dispose()
    {
        current = null;
        surface.Dispose();
    }
}
