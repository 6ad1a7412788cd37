using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>What one step leaves on the picture.</summary>
/// <param name="Thing">Stands for what is drawn, wherever it is and in whatever colour.</param>
/// <param name="Look">Differs for everything that looks different apart from its colour.</param>
/// <param name="Step">The place of the step in its drawing.</param>
/// <param name="Frame">When it had this look.</param>
record struct DrawingMark(ulong Thing, ulong Look, SKColor Color, SKRectI Bounds, int Step, long Frame)
{
    public readonly bool LooksLike(in DrawingMark other) => Look == other.Look && Color == other.Color;

    /// <summary>How far its colour is from another, from 0 to 255.</summary>
    public readonly int ShadeTo(SKColor other) => Math.Max(
        Math.Max(Math.Abs(Color.Alpha - other.Alpha), Math.Abs(Color.Red - other.Red)),
        Math.Max(Math.Abs(Color.Green - other.Green), Math.Abs(Color.Blue - other.Blue)));
}
