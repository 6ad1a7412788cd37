using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Keeps what lies below everything that moves as one ready picture. Without a graphics card it is copied from there, which costs
/// next to nothing, wherever something above it has to be drawn anew.
/// </summary>
sealed class StillGround(GRContext context, LastingPicture onto) : IDisposable
{
    /// <summary>Changes above it that something has to lie still for until it belongs to the ground: then it is worth to draw it apart.</summary>
    const int Proof = 10;

    readonly LastingPicture picture = new(context, onto.Width, onto.Height);
    int marks, steps, proven = int.MaxValue, changes;

    /// <summary>Puts the ground into the areas and tells how many steps of the drawing are done with that.</summary>
    /// <param name="still">How many of the first marks are the same as in the last frame.</param>
    public int Lay(Drawing drawing, int still, IReadOnlyList<SKRectI> areas, DrawingPlayer player)
    {
        if (areas.Count == 0) return 0;
        if (still < marks) marks = steps = 0;
        if (marks == 0)
        {
            proven = Math.Min(proven, still);
            if (++changes >= Proof)
            {
                Draw(drawing, proven, player);
                (proven, changes) = (int.MaxValue, 0);
            }
        }
        if (steps > 0) picture.CopyTo(onto, areas);
        return steps;
    }

    public void Dispose() => picture.Dispose();

    void Draw(Drawing drawing, int count, DrawingPlayer player)
    {
        if (picture.Surface is not { } surface) return;
        int end = count < drawing.Marks.Length ? drawing.Marks[count].Step : drawing.Steps.Length;
        // What belongs to a layer can't be seen without the rest of it.
        for (int i = 0; i < end; i++)
            if (drawing.Steps[i] is { Kind: StepKind.Layer } layer && layer.End >= end) end = i;
        (marks, steps) = (count, end);
        player.Play(drawing, surface.Canvas, SKRectI.Create(onto.Width, onto.Height), 0, end);
    }
}
