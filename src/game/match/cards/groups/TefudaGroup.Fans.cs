/*
 * Supplies GetPosition and GetRotZ with a card's place and lean, looked up by seat, then hand
 * size, then index. The row for a size has exactly that many entries and the rows end at eight, so
 * a larger hand would run past the table. Row 0 is only a filler, as both methods answer for an
 * empty hand themselves.
 */
namespace Zuvanta.Match;

// The fans: for each seat and number of cards, where the cards lie from left to right as their owner sees them.
public sealed partial class TefudaGroup
{
    /// <summary>
    /// From five cards on the ends stay near ±395 and the cards close up: about 197 apart with
    /// five, 113 with eight.
    /// </summary>
    static readonly CardPosition[][] ownFans =
    [
        [],
        [new(0, -470, 0)],
        [new(-111, -474, 3.5f), new(111, -474, -3.5f)],
        [new(-191, -480, 6), new(0, -470, 0), new(191, -480, -6)],
        [new(-285, -493, 9), new(-95, -473, 3), new(95, -473, -3), new(285, -493, -9)],
        [new(-395, -513, 12.5f), new(-199, -481, 6.25f), new(0, -470, 0), new(199, -481, -6.25f), new(394, -513, -12.5f)],
        [new(-395, -513, 12.5f), new(-238, -486, 7.5f), new(-80, -472, 2.5f), new(80, -472, -2.5f), new(238, -486, -7.5f), new(394, -513, -12.5f)],
        [new(-395, -513, 12.5f), new(-264, -489, 8.33f), new(-133, -475, 4.17f), new(0, -470, 0), new(133, -475, -4.17f), new(264, -489, -8.33f), new(394, -513, -12.5f)],
        [new(-395, -513, 12.5f), new(-283, -492, 8.93f), new(-170, -478, 5.36f), new(-57, -471, 1.79f),
            new(57, -471, -1.79f), new(170, -478, -5.36f), new(283, -492, -8.93f), new(394, -513, -12.5f)],
    ];

    /// <summary>
    /// X falls as the index rises, since this owner sits opposite. Angles cross the half turn, so
    /// -178 and 178 are only 4 degrees apart.
    /// </summary>
    static readonly CardPosition[][] opponentFans =
    [
        [],
        [new(0, 848, -180)],
        [new(77, 849, -178.7f), new(-77, 849, 178.7f)],
        [new(118, 850, -178), new(0, 848, -180), new(-118, 850, 178)],
        [new(177, 852.5f, -177), new(60, 848.5f, -179), new(-60, 848.5f, 179), new(-177, 852.5f, 177)],
        [new(237, 856.5f, -176), new(118, 850, -178), new(0, 848, -180), new(-118, 850, 178), new(-237, 856.5f, 176)],
        [new(296, 860, -175), new(177, 852.5f, -177), new(60, 848.5f, -179), new(-60, 848.5f, 179), new(-177, 852.5f, 177), new(-296, 860, 175)],
        [new(355, 866.5f, -174), new(237, 856.5f, -176), new(118, 850, -178), new(0, 848, -180), new(-118, 850, 178), new(-237, 856.5f, 176), new(-355, 866.5f, 174)],
        [new(355, 866.5f, -174), new(254, 857.5f, -175.71f), new(152, 850.5f, -177.43f), new(51, 848.5f, -179.14f),
            new(-51, 848.5f, 179.14f), new(-152, 850.5f, 177.43f), new(-254, 857.5f, 175.71f), new(-355, 866.5f, 174)],
    ];

    /// <summary>
    /// Must stay below both tables: static initialisers run in textual order, so above them it
    /// would capture nulls.
    /// </summary>
    static readonly CardPosition[][][] posList = [ownFans, opponentFans];
}
