using System.Buffers.Binary;
using System.Text;
using System.Text.Json;
using System.Xml.Linq;
using SkiaSharp;
using Zuvanta.Platform;

namespace Zuvanta.Tools.Pack;

/// <summary>Writes the page that names everything by others that a game is built with: its packages, its fonts, and what the content is made from.</summary>
static class Licences
{
    const uint NameTable = 0x6E616D65;

    const int Copyright = 0, Family = 1, Licence = 13, LicenceAddress = 14;

    /// <param name="assets">What the build has found out about the game's packages.</param>
    /// <param name="credits">The part about the content.</param>
    /// <param name="output">The page. What the packages say about their own parts goes into a second file beside it.</param>
    public static void Write(string assets, string credits, string output)
    {
        var page = new StringBuilder(File.ReadAllText(credits).ReplaceLineEndings("\n")).Append("\n# 書体\n");
        foreach (var typeface in Enum.GetValues<FontRole>().Select(Fonts.FindTypeface).DistinctBy(static typeface => typeface.FamilyName)) Describe(typeface, page);
        page.Append("# ソフトウェア\n");
        HashSet<string> texts = [], notices = [];
        using var document = JsonDocument.Parse(File.ReadAllText(assets));
        string[] packages = [.. PackagesOf(document.RootElement)];
        foreach (var same in packages.Select(Describe).Append((Name: ".NET、ASP.NET Core", About: "MIT\n© .NET Foundation and Contributors")).GroupBy(static package => package.About))
            page.Append($"- {string.Join("、", same.Select(static package => package.Name))}\n{same.Key}\n");
        foreach (string folder in packages.Concat(RuntimesOf(document.RootElement)))
        {
            foreach (string file in Directory.EnumerateFiles(folder).Order(StringComparer.Ordinal))
            {
                string name = Path.GetFileName(file).ToUpperInvariant();
                if (name.StartsWith("LICENSE", StringComparison.Ordinal)) texts.Add(Clean(File.ReadAllText(file)));
                else if (name.StartsWith("THIRD-PARTY", StringComparison.Ordinal)) notices.Add(Clean(File.ReadAllText(file)));
            }
        }
        page.Append("> /app/license/notices/ 部品のライセンス全文（ブラウザ）\n\n# ライセンスの本文\n").AppendJoin("\n\n", texts);
        Directory.CreateDirectory(Path.GetDirectoryName(output)!);
        File.WriteAllText(output, page.ToString());
        File.WriteAllText(Path.ChangeExtension(output, ".notices.txt"), string.Join("\n\n", notices));
    }

    /// <summary>The folders of the packages of which something runs with the game.</summary>
    static IEnumerable<string> PackagesOf(JsonElement root)
    {
        var packages = new SortedSet<string>(StringComparer.OrdinalIgnoreCase);
        // The last target is the one for the system that is built for.
        foreach (var package in root.GetProperty("targets").EnumerateObject().Last().Value.EnumerateObject())
            if (package.Value.GetProperty("type").GetString() == "package" && ((string[])["runtime", "native"]).Any(part => HasFiles(package.Value, part)))
                packages.Add(root.GetProperty("libraries").GetProperty(package.Name).GetProperty("path").GetString()!);
        return packages.Select(path => FolderOf(root, path));
    }

    /// <summary>The folders of what a packed game brings of .NET itself; others use that of their machine.</summary>
    static IEnumerable<string> RuntimesOf(JsonElement root) =>
        from framework in root.GetProperty("project").GetProperty("frameworks").EnumerateObject()
        where framework.Value.TryGetProperty("downloadDependencies", out _)
        from package in framework.Value.GetProperty("downloadDependencies").EnumerateArray()
        let name = package.GetProperty("name").GetString()!
        where name.Contains(".App.Runtime.", StringComparison.Ordinal)
        // The version is a range of one, as in "[10.0.1, 10.0.1]".
        let version = package.GetProperty("version").GetString()!.Trim('[', ']').Split(',')[0]
        select FolderOf(root, $"{name.ToLowerInvariant()}/{version}");

    static string FolderOf(JsonElement root, string package) =>
        root.GetProperty("packageFolders").EnumerateObject().Select(store => Path.Combine(store.Name, package)).First(Directory.Exists);

    /// <summary>A package for another system has a file without a name in place of its own.</summary>
    static bool HasFiles(JsonElement package, string part) =>
        package.TryGetProperty(part, out var files) && files.EnumerateObject().Any(static file => !file.Name.EndsWith("/_._", StringComparison.Ordinal));

    static (string Name, string About) Describe(string folder)
    {
        var about = XDocument.Load(Directory.EnumerateFiles(folder, "*.nuspec").First()).Root!.Elements().First(static element => element.Name.LocalName == "metadata");
        string Tell(string name) => about.Elements().FirstOrDefault(element => element.Name.LocalName == name)?.Value.Trim() ?? "";
        var licence = about.Elements().FirstOrDefault(static element => element.Name.LocalName == "license");
        string kind = licence?.Attribute("type")?.Value == "expression" ? licence.Value : "ライセンス本文は下に";
        return ($"{Tell("id")} {Tell("version")}", $"{kind}\n{(Tell("copyright") is { Length: > 0 } owner ? owner : "© " + Tell("authors"))}");
    }

    static void Describe(SKTypeface typeface, StringBuilder page)
    {
        var names = NamesOf(typeface);
        page.Append($"- {names.GetValueOrDefault(Family, typeface.FamilyName)}\n{Clean(names.GetValueOrDefault(Copyright, ""))}\n{Clean(names.GetValueOrDefault(Licence, ""))}\n");
        if (names.GetValueOrDefault(LicenceAddress) is { } address && address.StartsWith("http", StringComparison.Ordinal)) page.Append($"> {address}\n");
        page.Append('\n');
    }

    /// <summary>What a font tells of itself in English, by the numbers of its table.</summary>
    static Dictionary<int, string> NamesOf(SKTypeface typeface)
    {
        const int headSize = 6, entrySize = 12, windows = 3, english = 0x409;
        var names = new Dictionary<int, string>();
        if (!typeface.TryGetTableData(NameTable, out byte[] table)) return names;
        int Read(int place) => BinaryPrimitives.ReadUInt16BigEndian(table.AsSpan(place));
        for (int entry = headSize; entry < headSize + Read(2) * entrySize; entry += entrySize)
            if (Read(entry) == windows && Read(entry + 4) == english) names[Read(entry + 6)] = Encoding.BigEndianUnicode.GetString(table, Read(4) + Read(entry + 10), Read(entry + 8));
        return names;
    }

    /// <summary>A text by others mustn't be taken for the marks of a page.</summary>
    static string Clean(string text) => string.Join('\n', text.ReplaceLineEndings("\n").Split('\n').Select(static line => line.Trim() is ['#' or '-' or '!' or '>', ' ', ..] marked ? "・" + marked[2..] : line.Trim())).Trim();
}
