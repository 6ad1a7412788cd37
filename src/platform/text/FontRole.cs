namespace Zuvanta.Platform;

/// <summary>What a piece of writing is for; each role has its own list of fonts.</summary>
public enum FontRole
{
    /// <summary>Messages and everything that is read at length.</summary>
    Sans,

    /// <summary>Buttons, names and captions.</summary>
    SansBold,

    /// <summary>Quiet lines on paper.</summary>
    Serif,

    /// <summary>Titles, sums and yaku.</summary>
    SerifBold,

    /// <summary>The great calls.</summary>
    Brush,
}
