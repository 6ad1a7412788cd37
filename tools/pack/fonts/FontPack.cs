using System.Text;
using Zuvanta.Platform;

namespace Zuvanta.Tools.Pack;

/// <summary>
/// Gives a packed game its own fonts, so that it looks alike on all systems: those of this machine, with the characters
/// that the game writes and the usual ones that players may.
/// </summary>
static class FontPack
{
    /// <summary>Letters, marks and kana.</summary>
    static readonly (int First, int Last)[] usual = [(0x20, 0x7E), (0xA0, 0xFF), (0x2010, 0x2027), (0x3000, 0x30FF), (0xFF01, 0xFF9F)];

    /// <param name="root">The project, whose texts are read.</param>
    public static void Write(string root, string output)
    {
        var characters = new SortedSet<int>(usual.SelectMany(static range => Enumerable.Range(range.First, range.Last - range.First + 1)));
        characters.UnionWith(CommonKanji());
        foreach (string file in new[] { "src", "content" }.SelectMany(folder => Directory.EnumerateFiles(Path.Combine(root, folder), "*", SearchOption.AllDirectories)))
            if (Path.GetExtension(file) is ".cs" or ".txt" or ".json" or ".csv")
                foreach (var rune in File.ReadAllText(file).EnumerateRunes()) characters.Add(rune.Value);
        Directory.CreateDirectory(output);
        foreach (var role in Enum.GetValues<FontRole>())
        {
            byte[] font = FontSubset.Cut(Fonts.FindTypeface(role), characters);
            File.WriteAllBytes(Path.Combine(output, Fonts.FileOf(role)), font);
        }
    }

    /// <summary>The first level of the Japanese standard, which has almost all that names are written with.</summary>
    static IEnumerable<int> CommonKanji()
    {
        const int firstRow = 16, lastRow = 47, places = 94, offset = 0xA0;
        Encoding.RegisterProvider(CodePagesEncodingProvider.Instance);
        var table = Encoding.GetEncoding("euc-jp");
        for (int row = firstRow; row <= lastRow; row++)
            for (int place = 1; place <= places; place++)
                if (table.GetString([(byte)(offset + row), (byte)(offset + place)]) is [var kanji] && kanji >= 0x4E00) yield return kanji;
    }
}
