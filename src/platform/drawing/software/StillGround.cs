using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Keeps what lies below everything that moves as one ready picture. Where the processor draws it is copied from there, which costs
/// next to nothing, wherever something above it has to be drawn anew.
/// </summary>
sealed class StillGround(int width, int height) : IDisposable
{
    /// <summary>
    /// Pictures' worth of pixels that have to be drawn anew above what lies still until that becomes the ground, and until more of it does:
    /// then it is worth to draw it apart.
    /// </summary>
    const float Proof = 1, LongProof = 6;

    readonly PixelSheet picture = new(width, height);
    int marks, proven = int.MaxValue;
    float drawn;

    /// <summary>Puts the ground into the areas and tells how many steps of the drawing are done with that.</summary>
    /// <param name="still">How many of the first marks are the same as in the last frame.</param>
    public int Lay(PixelSheet onto, Drawing drawing, int still, IReadOnlyList<SKRectI> areas, DrawingPlayer player)
    {
        if (still < marks)
        {
            marks = 0;
            Begin();
        }
        proven = Math.Min(proven, still);
        foreach (var area in areas) drawn += (float)area.Width * area.Height / (width * height);
        if (drawn >= (marks == 0 ? Proof : LongProof))
        {
            if (proven > marks) Extend(drawing, proven, player);
            Begin();
        }
        int steps = FindEnd(drawing, marks);
        if (steps > 0) picture.CopyTo(onto, areas);
        return steps;

        void Begin() => (proven, drawn) = (int.MaxValue, 0);
    }

    public void Dispose() => picture.Dispose();

    /// <summary>Adds what follows to the ground, up to a number of marks.</summary>
    void Extend(Drawing drawing, int count, DrawingPlayer player)
    {
        player.Play(drawing, picture, SKRectI.Create(width, height), FindEnd(drawing, marks), FindEnd(drawing, count));
        marks = count;
    }

    /// <summary>How many steps there are up to the last of some marks. Those that something hides leave none, and may come and go.</summary>
    static int FindEnd(Drawing drawing, int count)
    {
        if (count == 0) return 0;
        var steps = drawing.Steps;
        int end = drawing.Marks[count - 1].Step + 1;
        while (end < steps.Length && steps[end].Kind == StepKind.End) end++;
        // What belongs to a layer can't be seen without the rest of it.
        for (int i = 0; i < end; i++)
            if (steps[i] is { Kind: StepKind.Layer } layer && layer.End >= end) end = i;
        return end;
    }
}
