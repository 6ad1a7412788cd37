using System.Globalization;

namespace Zuvanta.Server.Tables;

/// <summary>Which names players may have.</summary>
/// <param name="Forbidden">Words that may not be part of one, in small letters.</param>
sealed record NameRules(int Longest, string[] Forbidden)
{
    public bool Allow(string name) =>
        name.Length > 0
        && name == name.Trim()
        && new StringInfo(name).LengthInTextElements <= Longest
        && name.EnumerateRunes().All(static rune => !IsHidden(rune.Value, CharUnicodeInfo.GetUnicodeCategory(rune.Value)))
        && !Forbidden.Any(word => name.Contains(word, StringComparison.OrdinalIgnoreCase));

    /// <summary>Angle brackets would change how texts look in which the name stands.</summary>
    static bool IsHidden(int rune, UnicodeCategory kind) => rune is '<' or '>' || kind is UnicodeCategory.Control or UnicodeCategory.Format
        or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned or UnicodeCategory.Surrogate;
}
