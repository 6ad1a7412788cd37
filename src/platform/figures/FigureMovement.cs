namespace Zuvanta.Platform;

/// <summary>A movement that any figure with parts of these names can make.</summary>
/// <param name="Length">Seconds from beginning to end.</param>
/// <param name="Blend">Seconds in which the figure glides over from the pose before; 0 jumps.</param>
/// <param name="Rests">Whoever plays it over and over makes it once and then only breathes; an expression that rests has no room for habits.</param>
/// <param name="Breath">Where in the idle movement a jump begins, so that two figures that enter together don't blink together; that of a habit is for the blinks alone, since figures that breathe together cost less.</param>
public sealed record FigureMovement(float Length, float Blend, bool Rests, float Breath, FigureTrack[] Tracks);
