namespace Zuvanta.Platform;

/// <summary>The way from one key of a movement to the next.</summary>
public enum FigureEase
{
    /// <summary>Starts and stops softly.</summary>
    Soft,

    /// <summary>Starts slowly and arrives at full speed.</summary>
    In,

    /// <summary>Starts at full speed and arrives softly.</summary>
    Out,

    /// <summary>Shoots a little over the value and comes back to it.</summary>
    Over,

    /// <summary>Always the same speed.</summary>
    Even,
}
