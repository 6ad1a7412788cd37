using System.Numerics;

namespace Zuvanta.Match;

/// <summary>Where things lie on the table, counted from the upper left corner of the screen.</summary>
static class TablePlaces
{
    public static readonly Place Mat = Place.Box(0, 262, 1080, 1054), Rest = Place.Box(0, 1590, 1080, 330);

    /// <summary>The upper left corners of each seat's two shelves.</summary>
    public static readonly Vector2[] Shelves = [new(462, 1066), new(12, 376)];

    public const float ShelfWidth = 606, ShelfHeight = 106, ShelfStep = 110;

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

    /// <summary>The first slip of each row of yaku, by seat and group: lights, animals, ribbons, chaff.</summary>
    public static readonly Vector2[][] Slips =
    [
        [new(642, 1718), new(26, 1718), new(26, 1784), new(642, 1784)],
        [new(16, 282), new(420, 282), new(16, 328), new(420, 328)],
    ];

    public static readonly float[] SlipScales = [1.08f, 0.88f];
}
