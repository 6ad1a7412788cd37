using System.Numerics;

namespace Zuvanta.Platform;

/// <summary>
/// Lets slow movements and glows wait until they have gone far enough to be seen, so that a girl who only breathes isn't drawn
/// in every frame. All that waits moves on in the same frames, and nothing waits for longer than half a second.
/// </summary>
/// <param name="isDear">There is no graphics card: then what moves slowly by itself moves in fewer, larger steps.</param>
sealed class SlowChanges(bool isDear)
{
    /// <summary>Frames after which everything is shown exactly as it is.</summary>
    const int LongestWait = 30;

    /// <summary>Pixels that something may be away from its place, and how far from its shade, without being noticed.</summary>
    const float Unseen = 0.3f;
    const int NearShade = 12;

    /// <summary>Where drawing is dear: frames for a step of what moves slowly, and the pixels in a frame up to which it is slow; then the same for petals and snow.</summary>
    const int SlowFrames = 6, DriftFrames = 3;
    const float Slow = 0.4f, Drift = 2.2f;

    int frame;

    /// <summary>Puts what may wait back to where it is still shown.</summary>
    public void Hold(Drawing shown, Drawing next)
    {
        if (++frame % LongestWait == 0) return;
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
                float patience = Patience(now[j]);
                if (before[i].ShadeTo(now[j].Color) <= (patience > Unseen ? 2 * NearShade : NearShade)
                    && IsWithin(patience, before[i], shown.Steps[before[i].Step].Matrix, next.Steps[now[j].Step].Matrix)) next.Hold(j, shown, i);
            }
            i++;
            j++;
        }
    }

    /// <summary>How many pixels something may stay behind in this frame.</summary>
    float Patience(in DrawingMark mark)
    {
        // What the player moves follows at once.
        if (!isDear || Input.IsTouched) return Unseen;
        return Unseen + (mark.IsAdrift ? frame % DriftFrames * Drift : frame % SlowFrames * Slow);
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
