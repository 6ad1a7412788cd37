using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>A picture of the stage in which only what has changed since the last frame is drawn anew.</summary>
public sealed class KeptPicture
{
    readonly DrawingPlayer player = new();
    readonly SlowChanges slow = new();
    readonly ChangedAreas changes = new();
    Drawing shown = new(), next = new();
    SKSurface? surface;

    /// <summary>Brings the picture up to date; false if it already was.</summary>
    public bool Update(SKSurface onto) => Update(onto, null);

    /// <inheritdoc cref="Update(SKSurface)"/>
    /// <param name="ground">Keeps the lowest part of the picture, if that is worth it.</param>
    internal bool Update(SKSurface onto, StillGround? ground)
    {
        Stage.Draw(next);
        if (surface == onto)
        {
            slow.Hold(shown, next);
            changes.Find(shown.Marks, next.Marks);
        }
        else changes.Find([], next.Marks);
        surface = onto;
        int done = ground?.Lay(next, changes.Still, changes.Areas, player) ?? 0;
        foreach (var area in changes.Areas) player.Play(next, onto.Canvas, area, done, int.MaxValue);
        (shown, next) = (next, shown);
        return changes.Areas.Count > 0;
    }
}
