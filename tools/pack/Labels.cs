using System.IO.Enumeration;
using System.Security.Cryptography;
using System.Text.Json;

namespace Zuvanta.Tools.Pack;

/// <summary>The groups of content that the game fetches together: for each label, the addresses it stands for, with * for any text.</summary>
sealed class Labels
{
    public const string FileName = "labels.json";

    readonly Dictionary<string, string[]> patterns = [];

    public string[] Names => [.. patterns.Keys];

    public string Hash { get; } = "";

    public Labels(string file)
    {
        if (!File.Exists(file)) return;
        try
        {
            byte[] text = File.ReadAllBytes(file);
            patterns = JsonSerializer.Deserialize<Dictionary<string, string[]>>(text) ?? [];
            Hash = Convert.ToHexStringLower(SHA256.HashData(text));
        }
        catch (JsonException e)
        {
            throw new ContentException(file, e.Message);
        }
    }

    public string[] For(string address) =>
        [.. patterns.Where(label => label.Value.Any(pattern => FileSystemName.MatchesSimpleExpression(pattern, address, ignoreCase: false))).Select(label => label.Key)];
}
