using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>
/// Lets slow movements and glows wait until they have gone far enough to be seen, so that a girl who only breathes isn't drawn
/// in every frame. All that waits moves on in the same frames, and nothing waits for longer than half a second.
/// </summary>
sealed class SlowChanges
{
    /// <summary>Frames after which everything is shown exactly as it is, in the next common step.</summary>
    const int LongestWait = 20;

    /// <summary>Pixels that something may be away from its place, and how far from its shade, without being noticed.</summary>
    const float Unseen = 0.3f;
    const int NearShade = 12;

    /// <summary>Without a graphics card: frames for a step of what moves slowly by itself, and how many pixels in a frame are slow.</summary>
    const int SlowFrames = 2 * Stage.SceneryFrames;
    const float Slow = 0.4f;

    /// <summary>Pixels for which there is a step in between, together with petals and snow.</summary>
    const float LongStep = 1;

    /// <summary>Beams of light are so soft that they may stay behind so many times as far.</summary>
    const float Softness = 4;

    int waited;

    /// <summary>Puts what may wait back to where it is still shown.</summary>
    public void Hold(Drawing shown, Drawing next)
    {
        if (++waited >= LongestWait && (Stage.Frame % SlowFrames == 0 || waited >= LongestWait + SlowFrames))
        {
            waited = 0;
            return;
        }
        ReadOnlySpan<DrawingMark> before = shown.Marks, now = next.Marks;
        int i = 0, j = 0;
        while (i < before.Length && j < now.Length)
        {
            if (before[i].Thing != now[j].Thing)
            {
                var (gone, come) = ChangedAreas.FindNextCommon(before[i..], now[j..], static (a, b) => a.Thing == b.Thing);
                i += gone;
                j += come;
                continue;
            }
            if (!before[i].LooksLike(now[j]))
            {
                float patience = Patience(before[i].Frame);
                bool isSoft = patience > Unseen && next.Steps[now[j].Step].Kind == StepKind.Mesh;
                if (before[i].ShadeTo(now[j].Color) <= (patience > Unseen ? 3 * NearShade : NearShade)
                    && IsWithin(isSoft ? Softness * patience : patience, before[i], shown.Steps[before[i].Step].Matrix, next.Steps[now[j].Step].Matrix)) next.Hold(j, shown, i);
            }
            i++;
            j++;
        }
    }

    /// <summary>How many pixels something may now be away from where it was shown in an earlier frame.</summary>
    static float Patience(long shown)
    {
        // What the player moves follows at once.
        if (!Stage.IsDear || Input.IsTouched || Stage.Frame % SlowFrames == 0) return Unseen;
        float slow = Unseen + (Stage.Frame - shown) * Slow;
        if (Stage.Frame % Stage.SceneryFrames == 0) return Math.Min(slow, LongStep);
        // Whatever can wait for the next frame moves there, together with what flies.
        return Stage.Frame % Stage.FlightFrames == 0 ? slow : slow + LongStep;
    }

    /// <summary>Whether no corner of what is shown has to move further than some pixels.</summary>
    static bool IsWithin(float pixels, in DrawingMark mark, in Matrix3x2 from, in Matrix3x2 to)
    {
        if (from == to) return true;
        if (!Matrix3x2.Invert(from, out var back)) return false;
        var way = back * to;
        var area = mark.Bounds;
        foreach (var corner in (ReadOnlySpan<Vector2>)[new(area.Left, area.Top), new(area.Right, area.Top), new(area.Left, area.Bottom), new(area.Right, area.Bottom)])
            if (!(Vector2.DistanceSquared(corner, Vector2.Transform(corner, way)) <= pixels * pixels)) return false;
        return true;
    }
}
