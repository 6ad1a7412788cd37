using System.Globalization;
using System.Text;

namespace Zuvanta.Platform;

/// <summary>The rules of where a Japanese or Western line may end.</summary>
static class LineBreaks
{
    const string NotAtStart =
        ",)]｝、〕〉》」』】〙〗〟’”｠»‐゠–〜～?!‼⁇⁈⁉・:;/。.…？！ァィゥェォッャュョヮヵヶっぁぃぅぇぉゃゅょゎ"
        + "}）］，．：；‥ーゝゞヽヾ々〻％%‰℃｡｣､･ｧｨｩｪｫｬｭｮｯｰﾞﾟ";

    const string NotAtEnd = "([{（［｛「『【〈《〔〘〖〝‘“｟«｢¥￥$＄£#＃№";

    const string HalfEmptyAtEnd = "、。，．」』）】〉》〕］｝";

    const string HalfEmptyAtStart = "「『（【〈《〔［｛";

    const string Inseparable = "…‥―—─";

    const string PhraseEnds = "、。，．！？!?,.";

    static readonly HashSet<int> Starts = [.. NotAtStart.EnumerateRunes().Select(r => r.Value)];
    static readonly HashSet<int> Ends = [.. NotAtEnd.EnumerateRunes().Select(r => r.Value)];
    static readonly HashSet<int> Pauses = [.. PhraseEnds.EnumerateRunes().Select(r => r.Value)];

    public static bool IsBlank(int code) => code is ' ' or '　' or '\t' or '\n' or '\u200B' or '\u00A0';

    /// <summary>Blanks that vanish at the end of a line instead of starting the next one.</summary>
    public static bool Hangs(int code) => code is ' ' or '　' or '\t' or '\u200B';

    /// <summary>Full-width marks whose right half is empty: at the end of a line they need only half their room.</summary>
    public static bool EndsHalfEmpty(int code) => code > 0xFF && HalfEmptyAtEnd.Contains((char)code);

    /// <summary>The free room that an opening bracket leaves at the start of a line.</summary>
    public static float EmptyStart(ReadOnlySpan<TextGlyph> glyphs, int start) =>
        start < glyphs.Length && glyphs[start].Code > 0xFF && HalfEmptyAtStart.Contains((char)glyphs[start].Code) ? glyphs[start].Width / 2 : 0;

    /// <summary>Letters that are written and shaped together as a word.</summary>
    public static bool IsWordLetter(Rune rune) => rune.Value < 0x2E80 && Rune.IsLetter(rune);

    /// <summary>How far a line is moved in. An outdent moves the lines below a paragraph's first one in instead, so that nothing leaves the text's place.</summary>
    public static float Indent(ReadOnlySpan<TextGlyph> glyphs, int start)
    {
        if (start == glyphs.Length) return 0;
        bool isFirst = start == 0 || glyphs[start - 1].IsBreak;
        return Math.Max(0, isFirst ? glyphs[start].Indent : -glyphs[start].Indent);
    }

    /// <summary>
    /// Where the line that starts at a glyph ends when it may be as long as the limit; the end is the next line's start.
    /// The line may be shorter by the slack where that keeps a phrase together.
    /// </summary>
    public static int EndOfLine(ReadOnlySpan<TextGlyph> glyphs, int start, float limit, float slack, bool kinsoku)
    {
        float pen = Indent(glyphs, start), phrasePen = pen;
        int possible = start, phrase = start;
        for (int i = start; i < glyphs.Length; i++)
        {
            ref readonly var glyph = ref glyphs[i];
            if (glyph.IsBreak) return i + 1;
            if (i > start && IsAllowedAt(glyphs, i, kinsoku))
            {
                possible = i;
                if (slack > 0 && EndsPhrase(glyphs[i - 1].Code, glyph.Code)) (phrase, phrasePen) = (i, pen);
            }

            float right = pen + glyph.Before + glyph.Width * (EndsHalfEmpty(glyph.Code) ? 0.5f : 1);
            if (right > limit && i > start && !Hangs(glyph.Code))
            {
                if (phrase > start && phrasePen >= limit - slack) return phrase;
                return possible > start ? possible : EndWithin(glyphs, start, i, kinsoku);
            }
            pen += glyph.Room;
        }
        return glyphs.Length;
    }

    /// <summary>Whether a line may start with a glyph.</summary>
    public static bool IsAllowedAt(ReadOnlySpan<TextGlyph> glyphs, int start, bool kinsoku)
    {
        ref readonly var before = ref glyphs[start - 1];
        ref readonly var after = ref glyphs[start];
        if (before.IsBreak) return true;
        return (after.Unbroken == 0 || after.Unbroken != before.Unbroken) && Allows(before.Code, after.Code, kinsoku);
    }

    /// <summary>For a stretch that is to stay together but is longer than the whole line.</summary>
    static int EndWithin(ReadOnlySpan<TextGlyph> glyphs, int start, int last, bool kinsoku)
    {
        for (int i = last; i > start; i--)
            if (Allows(glyphs[i - 1].Code, glyphs[i].Code, kinsoku)) return i;
        return last;
    }

    static bool Allows(int before, int after, bool kinsoku)
    {
        if (Hangs(after)) return false;
        if (Hangs(before)) return true;
        if (before == '\u00A0' || after == '\u00A0') return false;
        if (IsWestern(before) && IsWestern(after)) return before == '-' && Rune.IsLetter(new Rune(after));
        if (!kinsoku) return true;
        if (before == after && before < 0x10000 && Inseparable.Contains((char)before)) return false;
        return !Starts.Contains(after) && !Ends.Contains(before);
    }

    /// <summary>A rough guess at where a reader pauses: after marks and blanks, and where kana endings give way to the next word.</summary>
    static bool EndsPhrase(int before, int after)
    {
        if (Hangs(before) || Pauses.Contains(before)) return true;
        return !IsHiragana(after) && before is not ('お' or 'ご') && (IsHiragana(before) || EndsHalfEmpty(before));
    }

    static bool IsHiragana(int code) => code is >= 'ぁ' and <= 'ゟ';

    static bool IsWestern(int code) => code is > ' ' and < 0x2000 && Rune.IsValid(code)
        && Rune.GetUnicodeCategory(new Rune(code)) != UnicodeCategory.Control;
}
