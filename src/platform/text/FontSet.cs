/*
 * Picks a font for each piece of text and keeps the glyphs it yields. Shape answers from its cache
 * without locking; on a miss it takes the gate, finds a face and stores what that face shapes.
 * Fonts are opened one after another as characters call for them and stay in a list headed by the
 * main font. The private methods change that list without locking, so their callers must hold the
 * gate.
 */
using System.Collections.Concurrent;
using System.Text;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>The fonts of one role in order of preference, with everything they have shaped so far.</summary>
sealed class FontSet(FontRole role, string[] families, int weight)
{
    const int Japanese = 'あ';
    /// <summary>Steps of weight that are seen.</summary>
    const int LeastDifference = 150;

    const int CacheLimit = 20_000;

    static readonly string[] Languages = ["ja"];

    readonly SKFontStyle style = new(weight, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
    readonly Lock gate = new();
    readonly List<FontFace> faces = [];
    readonly Dictionary<int, FontFace?> faceOf = [];
    readonly ConcurrentDictionary<string, GlyphShape[]> shapes = new();
    /// <summary>
    /// Index of the next family to try. It only grows, so a family that is missing or lacks あ isn't
    /// asked for again.
    /// </summary>
    int opened;

    public SKTypeface First
    {
        get
        {
            lock (gate) return Main().Typeface;
        }
    }

    public bool CanDisplay(int character)
    {
        // Validity is tested first, as the Rune constructor throws on half a surrogate pair.
        if (!Rune.IsValid(character) || Rune.IsControl(new Rune(character))) return false;
        lock (gate) return Find(character) != null;
    }

    /// <summary>Shapes a word or a single character; the answer has one entry for each char of it.</summary>
    public GlyphShape[] Shape(ReadOnlySpan<char> text)
    {
        if (shapes.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(text, out var known)) return known;
        lock (gate)
        {
            // Empties the whole cache at the limit; arrays already handed out stay usable.
            if (shapes.Count >= CacheLimit) shapes.Clear();
            string key = text.ToString();
            return shapes[key] = FaceFor(key).Shape(key);
        }
    }

    /// <summary>
    /// Takes the first face found for one of the characters that has them all; failing that, the
    /// first face found, even if it lacks some.
    /// </summary>
    FontFace FaceFor(string text)
    {
        FontFace? first = null;
        foreach (var rune in text.EnumerateRunes())
        {
            var face = Find(rune.Value);
            if (face != null && face.HasAll(text)) return face;
            first ??= face;
        }
        return first ?? Main();
    }

    FontFace? Find(int character)
    {
        // A null is remembered too, so a character that no font has is searched for once.
        if (!faceOf.TryGetValue(character, out var face)) faceOf[character] = face = Search(character);
        return face;
    }

    /// <summary>The preferred font that has a character; opens further fonts only when they are needed.</summary>
    FontFace? Search(int character)
    {
        // Must come first: faces[0] counts as the main font, and AnyWith may add one that lacks あ.
        Main();
        foreach (var face in faces)
            if (face.Has(character)) return face;
        while (OpenNext() is { } next)
            if (next.Has(character)) return next;
        return AnyWith(character);
    }

    FontFace Main()
    {
        if (faces.Count > 0) return faces[0];
        string packed = Path.Combine(ContentFolder.Find(), "fonts", Fonts.FileOf(role));
        if (File.Exists(packed) && Open(SKTypeface.FromFile(packed), Japanese, isPacked: true) is { } own) return own;
        return OpenNext() ?? AnyWith(Japanese) ?? throw new InvalidOperationException(
            "This machine has no Japanese font, so the game can't write anything. "
            + "On Debian and Ubuntu install the package fonts-noto-cjk; elsewhere install \"Noto Sans CJK JP\".");
    }

    FontFace? OpenNext()
    {
        while (opened < families.Length)
            if (Open(SKFontManager.Default.MatchFamily(families[opened++], style), Japanese) is { } face) return face;
        return null;
    }

    FontFace? AnyWith(int character) =>
        Open(SKFontManager.Default.MatchCharacter(null, style, Languages, character), character);

    /// <summary>A missing family is answered with none or with a nameless font.</summary>
    FontFace? Open(SKTypeface? typeface, int needed, bool isPacked = false)
    {
        if (typeface == null || typeface.FamilyName.Length == 0) return null;
        // For weight 700, a packed font of 500 is too thin (650 < 700), one of 600 isn't (750).
        var face = new FontFace(typeface) { IsTooThin = isPacked && typeface.FontWeight + LeastDifference < weight };
        if (!face.Has(needed)) return null;
        faces.Add(face);
        return face;
    }
}
