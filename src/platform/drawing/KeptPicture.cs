using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>A picture of the stage in which only what has changed since the last frame is drawn anew.</summary>
public sealed class KeptPicture
{
    /// <summary>Frames for which slight changes of a shade may wait: what only glows or fades slowly is then drawn several times less often.</summary>
    const int LongestWait = 5;

    readonly DrawingPlayer player = new();
    readonly ChangedAreas changes = new();
    Drawing shown = new(), next = new();
    SKSurface? surface;
    int waited;

    /// <summary>Brings the picture up to date; false if it already was.</summary>
    public bool Update(SKSurface onto)
    {
        Stage.Draw(next);
        if (surface == onto) changes.Find(shown.Marks, next.Marks);
        else changes.Find([], next.Marks);
        surface = onto;
        if (changes.Areas.Count > 0 && changes.AreSlight && waited++ < LongestWait) return false;
        waited = 0;
        foreach (var area in changes.Areas) player.Play(next, onto.Canvas, area);
        (shown, next) = (next, shown);
        return changes.Areas.Count > 0;
    }
}
