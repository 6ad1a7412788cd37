using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>The fonts that came with the game, if any did, and those of the machine, found by what they are needed for.</summary>
public static class Fonts
{
    // For Linux, macOS and Windows in turn; what a machine doesn't have is passed over.
    static readonly string[] Gothic =
    [
        "Noto Sans CJK JP", "Noto Sans JP", "Source Han Sans JP", "IPAexGothic", "IPAPGothic", "VL PGothic",
        "Hiragino Sans", "Hiragino Kaku Gothic ProN",
        "Yu Gothic UI", "Yu Gothic", "Meiryo", "MS PGothic",
    ];

    static readonly string[] Mincho =
    [
        "Noto Serif CJK JP", "Noto Serif JP", "Source Han Serif JP", "IPAexMincho", "IPAPMincho",
        "Hiragino Mincho ProN", "YuMincho",
        "Yu Mincho", "MS PMincho",
    ];

    static readonly string[] Brushes =
    [
        "AoyagiKouzanFontT", "AoyagiKouzanFont2", "KouzanBrushFont",
        "YuKyokasho Yoko", "Klee",
        "HGGyoshotai", "HGSeikaishotaiPRO", "UD Digi Kyokasho N-B",
    ];

    static readonly FontSet[] Sets =
    [
        new(FontRole.Sans, [.. Gothic, .. Mincho], 500),
        new(FontRole.SansBold, [.. Gothic, .. Mincho], 700),
        new(FontRole.Serif, [.. Mincho, .. Gothic], 400),
        new(FontRole.SerifBold, [.. Mincho, .. Gothic], 700),
        new(FontRole.Brush, [.. Brushes, .. Mincho, .. Gothic], 700),
    ];

    /// <summary>Whether a character can be written, with the fonts that stand in for the first one counted.</summary>
    public static bool CanDisplay(int character, FontRole role = FontRole.Sans) => Sets[(int)role].CanDisplay(character);

    /// <summary>Opens the fonts of all roles, so that the first text of each is as quick as the later ones.</summary>
    public static void Open()
    {
        foreach (var set in Sets) set.Shape("あ");
    }

    /// <summary>The first font of a role.</summary>
    public static SKTypeface FindTypeface(FontRole role) => Sets[(int)role].First;

    /// <summary>Name of the font for a role that may lie in the content's folder "fonts".</summary>
    public static string FileOf(FontRole role) => $"{role.ToString().ToLowerInvariant()}.otf";

    internal static FontRole Bold(FontRole role) => role switch
    {
        FontRole.Sans => FontRole.SansBold,
        FontRole.Serif => FontRole.SerifBold,
        _ => role,
    };

    internal static GlyphShape[] Shape(FontRole role, ReadOnlySpan<char> text) => Sets[(int)role].Shape(text);
}
