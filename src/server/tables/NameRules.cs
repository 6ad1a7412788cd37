using System.Globalization;
using System.Text;

namespace Zuvanta.Server.Tables;

/// <summary>Which names players may have.</summary>
/// <param name="Forbidden">Words that may not be part of one, in small letters.</param>
sealed record NameRules(int Longest, string[] Forbidden) : ITable
{
    public static string Name => "names";

    /// <summary>More accents one above the other reach into the lines around the name. No writing needs them.</summary>
    const int MostMarks = 3;

    public bool Allow(string name) =>
        name.Length > 0
        && name == name.Trim()
        && new StringInfo(name).LengthInTextElements <= Longest
        // Any number of letters of some writings may count as one.
        && name.Length <= Longest * (1 + MostMarks)
        && IsReadable(name)
        && !Forbidden.Any(word => name.Contains(word, StringComparison.OrdinalIgnoreCase));

    static bool IsReadable(string name)
    {
        // The first mark needs a letter too.
        int marks = MostMarks;
        foreach (var rune in name.EnumerateRunes())
        {
            var kind = Rune.GetUnicodeCategory(rune);
            marks = kind is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark ? marks + 1 : 0;
            if (marks > MostMarks || IsHidden(rune.Value, kind)) return false;
        }
        return true;
    }

    /// <summary>Angle brackets would change how texts look in which the name stands. Some letters and signs are only there to fill a place, and empty.</summary>
    static bool IsHidden(int rune, UnicodeCategory kind) =>
        rune is '<' or '>' or 0x034F or 0x115F or 0x1160 or 0x17B4 or 0x17B5 or 0x2800 or 0x3164 or 0xFFA0 or 0x1D159
        || kind is UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator
            or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned or UnicodeCategory.Surrogate;
}
