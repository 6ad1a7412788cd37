using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>A picture of the stage in which only what has changed since the last frame is drawn anew.</summary>
public sealed class KeptPicture
{
    /// <summary>
    /// Without a graphics card: pictures' worth of pixels in a frame after which the next one may be left out. Even steps look smoother
    /// than frames that come late.
    /// </summary>
    const float Heavy = 3;

    readonly DrawingPlayer player = new();
    readonly DrawingTeam team = new();
    readonly SlowChanges slow = new();
    readonly ChangedAreas changes = new();
    Drawing shown = new(), next = new();
    SKSurface? surface;
    bool isHeavy;

    /// <summary>What the last update has drawn.</summary>
    internal IReadOnlyList<SKRectI> Changes => changes.Areas;

    /// <summary>Brings the picture up to date; false if it already was.</summary>
    public bool Update(SKSurface onto) => Update(onto, (areas, _) =>
    {
        foreach (var area in areas) player.Play(shown, onto.Canvas, area);
    });

    /// <inheritdoc cref="Update(SKSurface)"/>
    /// <param name="ground">Keeps the lowest part of the picture.</param>
    internal bool Update(PixelSheet onto, StillGround ground) => Update(onto.Surface, (areas, still) =>
    {
        PictureFiller.Prepare(shown);
        team.Play(shown, onto, areas, from: ground.Lay(onto, shown, still, areas, player));
        player.Pixels += team.Pixels;
    });

    bool Update(SKSurface onto, Action<IReadOnlyList<SKRectI>, int> draw)
    {
        if (isHeavy && surface == onto && Stage.Frame % Stage.FlightFrames != 0 && !Input.IsTouched)
        {
            isHeavy = false;
            return false;
        }
        Stage.Draw(next);
        if (surface == onto)
        {
            slow.Hold(shown, next);
            changes.Find(shown.Marks, next.Marks);
        }
        else changes.Find([], next.Marks);
        surface = onto;
        (shown, next) = (next, shown);
        player.Pixels = 0;
        if (changes.Areas.Count > 0) draw(changes.Areas, changes.Still);
        isHeavy = Stage.IsDear && player.Pixels > Heavy * Stage.ScreenSize.X * Stage.ScreenSize.Y;
        return changes.Areas.Count > 0;
    }
}
