using System.Numerics;

namespace Zuvanta.Match;

/// <summary>Where things lie on the table, counted from the upper left corner of the screen.</summary>
static class TablePlaces
{
    public static readonly Place Mat = Place.Box(0, 242, 1080, 1086), Rest = Place.Box(0, 1590, 1080, 330);

    /// <summary>The plates, by their size and lower left corner, from which they are moved.</summary>
    public static readonly Vector2 PlateSize = new(450, 204);

    /// <summary>Where the plates' places count from, so that they end up at 0, 1062 and 631, 366.</summary>
    public static readonly Place[] Plates = [Place.Centre(0, 0, 1, -50), Place.Centre(0, 0, 0, 16)];

    /// <summary>The upper left corners of each seat's two shelves.</summary>
    public static readonly Vector2[] Shelves = [new(462, 1034), new(12, 338)];

    public static readonly Vector2 ShelfSize = new(606, 128);
    public const float ShelfStep = 132;

    /// <summary>A shelf holds two kinds of cards: by shelf, the left and the width of each part.</summary>
    public static readonly (float Left, float Width)[][] ShelfParts = [[(0, 248), (254, 352)], [(0, 300), (306, 300)]];

    /// <summary>What the name of a kind takes at the left of its part.</summary>
    public const float KindWidth = 50;

    public const float CapturedScale = 0.318f;

    /// <summary>The middle of a pile's first card, counted from the right and the upper edge of its part of the shelf.</summary>
    public static readonly Vector2 FirstCaptured = new(46, 64);

    /// <summary>The rows of table cards.</summary>
    public static readonly Place[] Rows = [Place.Box(36, 610, 766, 201), Place.Box(36, 821, 766, 201)];

    /// <summary>The draw pile's lowest card.</summary>
    public static readonly Place DrawPile = Place.Box(880, 716, 123, 201);

    /// <summary>How far the own hand is held below the middle of the screen, so that it stays clear of the mat.</summary>
    public const float HandDrop = 12;

    /// <summary>Where the own hand and the table cards can be touched.</summary>
    public static readonly Place HandTouch = Place.Box(0, 1252, 1080, 440), TableTouch = Place.Box(0, 600, 840, 432);

    /// <summary>The button that takes the choice of a hand card back, below the draw pile.</summary>
    public static readonly Place Back = Place.Box(822, 921, 240, 125) with { Scale = new(0.72f) };

    /// <summary>What is asked about a card from the pile, in the same place.</summary>
    public static readonly Place Question = Place.Box(812, 936, 260, 92);

    public static readonly Place Timer = Place.Box(452, 1688, 176, 176);

    /// <summary>Where the yaku slips of each seat stand: beside the countdown, and above the opponent's shelves.</summary>
    public static readonly Place[] Slips = [Place.Box(34, 1702, 396, 164), Place.Box(16, 278, 1048, 56)];

    /// <summary>What names the own slips, on the edge of the tray that holds them; counted from the rest.</summary>
    public static readonly Place SlipsName = Place.Box(188, 72, 72, 40);

    /// <summary>How large the slips are while there are few.</summary>
    public static readonly float[] SlipScales = [1.36f, 1];

    /// <summary>What explains the own slips, beside the countdown.</summary>
    public static readonly Place Legend = Place.Box(650, 1736, 288, 80);

    public static Place Shelf(int seat, int level) => Place.Box(Shelves[seat].X, Shelves[seat].Y + level * ShelfStep, ShelfSize.X, ShelfSize.Y);
}
