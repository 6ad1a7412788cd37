using System.Numerics;

namespace Zuvanta.Match;

/// <summary>Where things lie on the table, counted from the upper left corner of the screen.</summary>
static class TablePlaces
{
    public static readonly Place Mat = Place.Box(0, 262, 1080, 1054), Rest = Place.Box(0, 1590, 1080, 330);

    /// <summary>The plates, by their size and lower left corner, from which they are moved.</summary>
    public static readonly Vector2 PlateSize = new(450, 204);

    /// <summary>Where the plates' places count from, so that they end up at 0, 1070 and 631, 382.</summary>
    public static readonly Place[] Plates = [Place.Centre(0, 0, 1, -58), Place.Centre(0, 0)];

    /// <summary>The upper left corners of each seat's two shelves.</summary>
    public static readonly Vector2[] Shelves = [new(462, 1066), new(12, 376)];

    public static readonly Vector2 ShelfSize = new(606, 106);
    public const float ShelfStep = 110;

    /// <summary>A shelf holds two kinds of cards: the left and the width of each part.</summary>
    public static readonly (float Left, float Width)[] ShelfParts = [(0, 248), (254, 352)];

    /// <summary>The middle of a pile's first card, counted from the right and the upper edge of its part of the shelf.</summary>
    public static readonly Vector2 FirstCaptured = new(40, 53);

    /// <summary>The rows of table cards.</summary>
    public static readonly Place[] Rows = [Place.Box(48, 617, 700, 201), Place.Box(48, 835, 700, 201)];

    /// <summary>The draw pile's lowest card.</summary>
    public static readonly Place DrawPile = Place.Box(850, 735, 123, 201);

    /// <summary>Where the own hand and the table cards can be touched.</summary>
    public static readonly Place HandTouch = Place.Box(0, 1240, 1080, 440), TableTouch = Place.Box(0, 590, 830, 470);

    /// <summary>The button that takes the choice of a hand card back, below the draw pile.</summary>
    public static readonly Place Back = Place.Box(790, 945, 240, 125) with { Scale = new(0.72f) };

    public static readonly Place Timer = Place.Box(452, 1688, 176, 176);

    /// <summary>The rows of yaku slips by seat and group (lights, animals, ribbons, chaff): left end, middle line and length.</summary>
    public static readonly (float Left, float Middle, float Width)[][] Slips =
    [
        [(26, 1716, 420), (26, 1764, 420), (26, 1812, 420), (26, 1860, 420)],
        [(16, 306, 400), (420, 306, 650), (16, 352, 400), (420, 352, 650)],
    ];

    public static readonly float[] SlipScales = [0.88f, 0.88f];

    /// <summary>What explains the own slips, beside the countdown.</summary>
    public static readonly Place Legend = Place.Box(648, 1760, 280, 80);

    public static Place Shelf(int seat, int level) => Place.Box(Shelves[seat].X, Shelves[seat].Y + level * ShelfStep, ShelfSize.X, ShelfSize.Y);
}
