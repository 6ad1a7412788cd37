/*
 * Turns marked-up text into a flat array of glyph records that still lack line and position, which
 * TextLayout gives them. Read resets the state and walks the text: ReadTag obeys a known tag, and
 * whatever it refuses goes to ReadCharacters, which shapes it or swaps it for a picture. New
 * glyphs pass through Add, which stamps the present state on them, so a tag affects just what
 * follows it. Stacks and counters let tags nest. The state lives in the thread's one instance, so
 * a Read must end before the next begins there.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>Turns a text with tags into its glyphs, not yet placed. One for each thread, because it keeps its stacks.</summary>
sealed class MarkupReader
{
    /// <summary>
    /// Bounds the search for '&gt;' after a '&lt;'. The '&gt;' has to be among these 64 characters,
    /// so a tag's content has at most 63.
    /// </summary>
    const int LongestTag = 64;

    /// <summary>How far letters that are pictures reach below the baseline, in sizes.</summary>
    const float MarkDescent = 0.18f;

    /// <summary>
    /// Shared by the readers of all threads, hence concurrent. The key is the whole message.
    /// </summary>
    static readonly ConcurrentDictionary<string, bool> Reported = new();

    [ThreadStatic] static MarkupReader? current;

    /// <summary>
    /// Values to return to when a tag closes; the values in force are in the fields below.
    /// </summary>
    readonly Stack<float> sizes = new(), spacings = new(), rises = new(), indents = new();
    readonly Stack<SKColor> colors = new();

    string text = "";
    TextStyle style;
    SpriteSheet? sprites;
    TextGlyph[] glyphs = [];
    int count;

    /// <summary>
    /// Pending is the room asked for by space tags that no glyph has taken yet; Add gives it to the
    /// next one.
    /// </summary>
    float size, spacing, rise, indent, pending;
    SKColor color;
    /// <summary>
    /// Bold and unbrokenDepth count open tags, so an inner end tag doesn't end the outer stretch.
    /// Unbroken numbers the stretches from 1.
    /// </summary>
    int bold, unbrokenDepth, unbroken;

    public static MarkupReader Current => current ??= new MarkupReader();

    FontRole Role => bold > 0 ? Fonts.Bold(style.Font) : style.Font;

    /// <summary>Fills the array, enlarging it where needed, and answers how many glyphs there are.</summary>
    public int Read(string source, in TextStyle with, SpriteSheet? pictures, ref TextGlyph[] into)
    {
        (text, style, sprites, glyphs, count) = (source, with, pictures, into, 0);
        (size, spacing, rise, indent, pending, color) = (style.Size, style.LetterSpacing * style.Size, 0, 0, 0, style.Color);
        (bold, unbrokenDepth, unbroken) = (0, 0, 0);
        // Tags left open in the last text leave values here, which a stray end tag in this one
        // would otherwise restore.
        sizes.Clear();
        spacings.Clear();
        rises.Clear();
        indents.Clear();
        colors.Clear();

        for (int i = 0; i < text.Length;)
        {
            // A 0 from ReadTag sends the '<' on as an ordinary character, so "a < b" shows as it
            // stands.
            int tag = style.Tags && text[i] == '<' ? ReadTag(i) : 0;
            i += tag > 0 ? tag : ReadCharacters(i);
        }
        // Room after the last glyph has no follower to carry it, so it widens that glyph; without
        // glyphs it is dropped.
        if (pending != 0 && count > 0) glyphs[count - 1].Width += pending;

        // Add may have replaced the array by a larger one, so the caller needs the present one
        // back.
        into = glyphs;
        (text, glyphs, sprites, style) = ("", [], null, default);
        return count;
    }

    /// <summary>Reads a word, a single character or a line break, and answers its length in the text.</summary>
    int ReadCharacters(int start)
    {
        char first = text[start];
        if (first is '\r' or '\n')
        {
            // "\r\n" is one break, and its glyph's index is that of the '\n'.
            int length = first == '\r' && start + 1 < text.Length && text[start + 1] == '\n' ? 2 : 1;
            Add(start + length - 1, '\n');
            return length;
        }
        if (style.Marks is { } marks && marks.IndexOf(text.AsSpan(start, 1)) is >= 0 and int mark)
        {
            // Changes the rise that Add has set. TextLayout lifts a glyph by its rise, so a larger
            // MarkDescent puts the picture lower.
            AddSprite(start, first, marks[mark]).Rise -= (MarkDescent - 0.5f + LineBreaker.Middle) * size;
            return 1;
        }

        // Steps by text elements, so an accent or surrogate pair isn't cut off. Word letters are
        // gathered and shaped in one call, others singly: "ab12" is shaped as "ab", "1", "2".
        int end = start + StringInfo.GetNextTextElementLength(text.AsSpan(start));
        if (IsWordLetter(start))
            while (end < text.Length && IsWordLetter(end)) end += StringInfo.GetNextTextElementLength(text.AsSpan(end));

        // A tab takes the shape of a blank but keeps its own code, which AddShape reads from the
        // text.
        var shapes = Fonts.Shape(Role, first == '\t' ? " " : text.AsSpan(start, end - start));
        for (int i = 0; i < shapes.Length; i++)
        {
            // Accents and the second half of a pair belong to the glyphs before them.
            if (shapes[i].Glyphs.Length > 0) AddShape(start + i, shapes[i]);
        }
        return end - start;
    }

    /// <summary>
    /// A letter that the marks replace ends the word, so that ReadCharacters meets it as a first
    /// character and draws the picture.
    /// </summary>
    bool IsWordLetter(int index) =>
        Rune.TryGetRuneAt(text, index, out var rune) && LineBreaks.IsWordLetter(rune)
        && (style.Marks == null || style.Marks.IndexOf(text.AsSpan(index, 1)) < 0);

    void AddShape(int index, GlyphShape shape)
    {
        // Half a surrogate pair on its own is no rune and gets the replacement character's code.
        int code = Rune.TryGetRuneAt(text, index, out var rune) ? rune.Value : '\uFFFD';
        ref var glyph = ref Add(index, code);
        glyph.Shape = shape;
        glyph.Width = shape.Advance * size;
        glyph.Spacing = spacing;
        if (!style.EvenDigits || code is < '0' or > '9') return;

        // Centres a digit in the room of a zero. With advances of 0.6 for "0" and 0.4 for "1" at
        // size 20, room is 2: Before grows by 2 and Width from 8 to 10, together 12 like the zero.
        float room = (Fonts.Shape(Role, "0")[0].Advance - shape.Advance) * size / 2;
        glyph.Before += room;
        glyph.Width += room;
    }

    ref TextGlyph AddSprite(int index, int code, Sprite sprite)
    {
        ref var glyph = ref Add(index, code);
        glyph.Sprite = sprite;
        // As high as the letters' size in its own proportions: 40 by 20 at size 30 becomes 60
        // wide. Without a height it is square, which avoids dividing by zero.
        glyph.Width = sprite.Size.Y > 0 ? size * sprite.Size.X / sprite.Size.Y : size;
        glyph.Spacing = spacing;
        return ref glyph;
    }

    /// <summary>
    /// The reference points into the array, so finish with it before the next Add, which may move
    /// the glyphs to a larger one.
    /// </summary>
    ref TextGlyph Add(int index, int code)
    {
        if (count == glyphs.Length) Array.Resize(ref glyphs, Math.Max(16, count * 2));
        ref var glyph = ref glyphs[count++];
        // Overwrites the whole record, because a reused array still holds the shapes and sprites
        // of the last text.
        glyph = new TextGlyph
        {
            Index = index, Code = code, Size = size, Color = color, Before = pending, Rise = rise, Indent = indent,
            Opacity = 1, Unbroken = unbrokenDepth > 0 ? unbroken : 0,
        };
        pending = 0;
        return ref glyph;
    }

    /// <summary>Obeys the tag at an index and answers its length, or 0 where the text is no tag.</summary>
    int ReadTag(int start)
    {
        var rest = text.AsSpan(start + 1, Math.Min(LongestTag, text.Length - start - 1));
        int length = rest.IndexOf('>');
        // Covers both a missing '>' and the empty "<>".
        if (length <= 0) return 0;

        var tag = rest[..length];
        bool known = tag[0] == '/' ? End(tag[1..]) : Begin(start, tag);
        if (known) return length + 2;
        // Something like "<3>" is shown without a warning.
        if (char.IsAsciiLetter(tag[0]) || tag[0] == '/') ReportOnce($"Unknown tag in a text: <{tag}>");
        return 0;
    }

    bool Begin(int start, ReadOnlySpan<char> tag)
    {
        int cut = tag.IndexOfAny('=', ' ');
        var name = cut < 0 ? tag : tag[..cut];
        var value = cut < 0 ? default : Unquoted(tag[(cut + 1)..]);
        float length;
        // A guard that fails ends in the default case, so a tag with a bad value stays visible as
        // text.
        switch (Lower(name, stackalloc char[12]))
        {
            case "b" when cut < 0:
                bold++;
                return true;
            case "br" when cut < 0:
                Add(start + tag.Length + 1, '\n');
                return true;
            case "nobr" when cut < 0:
                // Just the outermost tag takes a new number, so a line may still break between two
                // neighbouring stretches.
                if (unbrokenDepth++ == 0) unbroken++;
                return true;
            // Percentages refer to the style's size, not the present one, so nested ones don't
            // multiply.
            case "size" when TagValues.Size(value, style.Size, out length):
                return Push(sizes, ref size, length);
            case "color" when TagValues.Color(value, out var tone):
                colors.Push(color);
                // The style's alpha scales the tag's: 128 and 128 give 64.
                color = tone.WithAlpha((byte)(tone.Alpha * style.Color.Alpha / 255));
                return true;
            case "space" when TagValues.Length(value, size, out length):
                pending += length;
                return true;
            case "cspace" when TagValues.Length(value, size, out length):
                return Push(spacings, ref spacing, length);
            case "voffset" when TagValues.Length(value, size, out length):
                return Push(rises, ref rise, length);
            case "line-indent" when TagValues.Length(value, size, out length):
                return Push(indents, ref indent, length);
            case "sprite" when cut > 0:
                return ShowSprite(start, tag[(cut + 1)..].Trim(), tag[cut] == ' ');
            default:
                return false;
        }
    }

    /// <summary>
    /// An end tag without a beginning is swallowed and changes nothing.
    /// </summary>
    bool End(ReadOnlySpan<char> name)
    {
        switch (Lower(name, stackalloc char[12]))
        {
            case "b":
                bold = Math.Max(0, bold - 1);
                return true;
            case "nobr":
                unbrokenDepth = Math.Max(0, unbrokenDepth - 1);
                return true;
            case "color":
                if (colors.TryPop(out var tone)) color = tone;
                return true;
            case "size": return Pop(sizes, ref size);
            case "cspace": return Pop(spacings, ref spacing);
            case "voffset": return Pop(rises, ref rise);
            case "line-indent": return Pop(indents, ref indent);
            default: return false;
        }
    }

    /// <summary>A picture that the text's set doesn't have takes no room: the set may still be loading.</summary>
    bool ShowSprite(int start, ReadOnlySpan<char> value, bool hasAttribute)
    {
        int index;
        if (!hasAttribute || value.StartsWith("index=", StringComparison.OrdinalIgnoreCase))
        {
            if (!TagValues.Index(Unquoted(hasAttribute ? value[6..] : value), out index)) return false;
        }
        else if (value.StartsWith("name=", StringComparison.OrdinalIgnoreCase))
        {
            index = sprites?.IndexOf(Unquoted(value[5..])) ?? -1;
        }
        else
        {
            return false;
        }

        // Obeyed without a glyph, so the tag doesn't appear as text.
        if (sprites == null) return true;
        if (index >= 0 && index < sprites.Count) AddSprite(start, '\uFFFC', sprites[index]);
        else ReportOnce($"A text asks for a sprite that its set doesn't have: {value}");
        return true;
    }

    static bool Push(Stack<float> stack, ref float state, float value)
    {
        stack.Push(state);
        state = value;
        return true;
    }

    static bool Pop(Stack<float> stack, ref float state)
    {
        if (stack.TryPop(out float value)) state = value;
        return true;
    }

    static ReadOnlySpan<char> Unquoted(ReadOnlySpan<char> value) => value.Trim().Trim("\"'");

    static ReadOnlySpan<char> Lower(ReadOnlySpan<char> name, Span<char> buffer)
    {
        // Gives -1 for a name longer than the buffer; the empty result then matches no tag.
        int length = name.ToLowerInvariant(buffer);
        return length < 0 ? default : buffer[..length];
    }

    static void ReportOnce(string message)
    {
        if (Reported.TryAdd(message, true)) Log.Warning(message);
    }
}
