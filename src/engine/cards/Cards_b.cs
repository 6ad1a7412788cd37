/*
 * Gives each of the 48 cards its own bit, at (month - 1) * 4 + place - 1, the same layout as the
 * sets in Cards: b_03_4 is bit 11, which cardsTwentyPoints contains.
 */
namespace Zuvanta.Engine;

/// <summary>The one-card set of each card, by month and place within the month.</summary>
public enum Cards_b : ulong
{
    b_01_1 = 1UL << 0, b_01_2 = 1UL << 1, b_01_3 = 1UL << 2, b_01_4 = 1UL << 3,
    b_02_1 = 1UL << 4, b_02_2 = 1UL << 5, b_02_3 = 1UL << 6, b_02_4 = 1UL << 7,
    b_03_1 = 1UL << 8, b_03_2 = 1UL << 9, b_03_3 = 1UL << 10, b_03_4 = 1UL << 11,
    b_04_1 = 1UL << 12, b_04_2 = 1UL << 13, b_04_3 = 1UL << 14, b_04_4 = 1UL << 15,
    b_05_1 = 1UL << 16, b_05_2 = 1UL << 17, b_05_3 = 1UL << 18, b_05_4 = 1UL << 19,
    b_06_1 = 1UL << 20, b_06_2 = 1UL << 21, b_06_3 = 1UL << 22, b_06_4 = 1UL << 23,
    b_07_1 = 1UL << 24, b_07_2 = 1UL << 25, b_07_3 = 1UL << 26, b_07_4 = 1UL << 27,
    b_08_1 = 1UL << 28, b_08_2 = 1UL << 29, b_08_3 = 1UL << 30, b_08_4 = 1UL << 31,
    /// <summary>
    /// From here on the 1UL is essential: an int shift uses only the count's low five bits, so 1
    /// &lt;&lt; 32 would be bit 0, January's first card.
    /// </summary>
    b_09_1 = 1UL << 32, b_09_2 = 1UL << 33, b_09_3 = 1UL << 34, b_09_4 = 1UL << 35,
    b_10_1 = 1UL << 36, b_10_2 = 1UL << 37, b_10_3 = 1UL << 38, b_10_4 = 1UL << 39,
    b_11_1 = 1UL << 40, b_11_2 = 1UL << 41, b_11_3 = 1UL << 42, b_11_4 = 1UL << 43,
    b_12_1 = 1UL << 44, b_12_2 = 1UL << 45, b_12_3 = 1UL << 46, b_12_4 = 1UL << 47,
}
