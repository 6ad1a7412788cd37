/*
 * Finds the source files of the content and derives from each path the address, the bundle and a
 * hash of the bytes. FindAll gathers pictures, sounds and texts through Find, which describes them
 * in parallel, and sorts them afterwards because they arrive in no fixed order.
 */
using System.Security.Cryptography;
using System.Text.RegularExpressions;
using Zuvanta.Platform;

namespace Zuvanta.Tools.Pack;

/// <summary>A source file of the content, with the address under which the game asks for it.</summary>
sealed partial record ContentFile(string Path, string Kind, string Address, string Bundle, string Hash)
{
    const string Cards = "cards/";
    const string SheetEnding = ".sheet";

    /// <summary>The sheet that this picture belongs to, if any.</summary>
    public string? Sheet => Address.EndsWith(']') ? Address[..Address.LastIndexOf('[')] : null;

    /// <summary>All content in a fixed order in which "10" follows "9".</summary>
    public static List<ContentFile> FindAll(string root)
    {
        var found = Find(root, "art", "*.svg", AssetKind.Picture)
            .Concat(Find(root, "sound", "*.ogg", AssetKind.Sound))
            .Concat(Find(root, "text", "*", AssetKind.Text));
        // Compares digits padded to twelve places, so "a9" comes before "a10". Files with the same
        // address are ordered by path.
        return [.. found.OrderBy(file => Numbers().Replace(file.Address, number => number.Value.PadLeft(12, '0')), StringComparer.Ordinal).ThenBy(file => file.Path, StringComparer.Ordinal)];
    }

    static IEnumerable<ContentFile> Find(string root, string folder, string pattern, string kind)
    {
        string home = System.IO.Path.Combine(root, folder);
        // A missing folder counts as empty.
        if (!Directory.Exists(home)) return [];
        return Directory.EnumerateFiles(home, pattern, SearchOption.AllDirectories)
            .Where(path => !System.IO.Path.GetFileName(path).StartsWith('.'))
            .AsParallel()
            .Select(path => Describe(path, System.IO.Path.GetRelativePath(home, path).Replace('\\', '/'), kind));
    }

    static ContentFile Describe(string path, string relative, string kind)
    {
        string address = relative[..^System.IO.Path.GetExtension(relative).Length];
        // Must come before the address of a card loses its folders: "cards/x/y" becomes "y" but
        // stays in the bundle "cards".
        string bundle = address.Contains('/') ? address[..address.IndexOf('/')] : kind;
        if (kind == AssetKind.Picture)
        {
            if (address.StartsWith(Cards)) address = address[(address.LastIndexOf('/') + 1)..];
            int sheet = address.IndexOf(SheetEnding + "/", StringComparison.Ordinal);
            // "a/b.sheet/c" becomes "a/b[c]", from which Sheet reads "a/b".
            if (sheet >= 0) address = $"{address[..sheet]}[{address[(sheet + SheetEnding.Length + 1)..]}]";
        }
        using var stream = File.OpenRead(path);
        // A sheet at the top level gives its bundle the name without the ending.
        return new ContentFile(path, kind, address, bundle.Replace(SheetEnding, ""), Convert.ToHexStringLower(SHA256.HashData(stream)));
    }

    [GeneratedRegex(@"\d+")]
    private static partial Regex Numbers();
}
