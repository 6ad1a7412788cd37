/*
 * Extends the signature that .NET gave a program so that it also covers Info.plist and the files
 * in Resources. Write first lists the resources with their hashes in CodeResources, then has Sign
 * put the hashes of that list and of Info.plist into the program. Since each step hashes the
 * result of an earlier one, the bundle must be complete before and stay unchanged afterwards.
 */
using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Zuvanta.Tools.Pack;

/// <summary>
/// Seals a game for macOS. .NET signs the program alone, and that system calls a downloaded bundle damaged whose signature doesn't cover its other files.
/// </summary>
static class BundleSeal
{
    const int HashSize = 32, PageSize = 4096, HeaderSize = 32;
    const uint SegmentCommand = 0x19, SignatureCommand = 0x1D;

    /// <summary>What the system itself writes into each seal: the files that it covers, for older and newer systems.</summary>
    static readonly (string Pattern, string Mark, int Weight)[] earlierRules =
    [
        ("^Resources/", "", 0),
        (@"^Resources/.*\.lproj/", "optional", 1000),
        (@"^Resources/.*\.lproj/locversion.plist$", "omit", 1100),
        (@"^Resources/Base\.lproj/", "", 1010),
        ("^version.plist$", "", 0),
    ];

    /// <inheritdoc cref="earlierRules"/>
    static readonly (string Pattern, string Mark, int Weight)[] rules =
    [
        (@".*\.dSYM($|/)", "", 11),
        (@"^(.*/)?\.DS_Store$", "omit", 2000),
        ("^(Frameworks|SharedFrameworks|PlugIns|Plug-ins|XPCServices|Helpers|MacOS|Library/(Automator|Spotlight|LoginItems))/", "nested", 10),
        ("^.*", "", 0),
        (@"^Info\.plist$", "omit", 20),
        ("^PkgInfo$", "omit", 20),
        ("^Resources/", "", 20),
        (@"^Resources/.*\.lproj/", "optional", 1000),
        (@"^Resources/.*\.lproj/locversion.plist$", "omit", 1100),
        (@"^Resources/Base\.lproj/", "", 1010),
        ("^[^/]+$", "nested", 10),
        (@"^embedded\.provisionprofile$", "", 20),
        (@"^version\.plist$", "", 20),
    ];

    /// <summary>
    /// Works once for each build: Sign demands two special hashes and leaves three, so a second run
    /// throws.
    /// </summary>
    public static void Write(string app)
    {
        string contents = Path.Combine(app, "Contents"), list = Path.Combine(contents, "_CodeSignature", "CodeResources");
        Directory.CreateDirectory(Path.GetDirectoryName(list)!);
        File.WriteAllText(list, ListFiles(contents));
        // Throws unless the folder holds exactly one file.
        string program = Directory.GetFiles(Path.Combine(contents, "MacOS")).Single();
        File.WriteAllBytes(program, Sign(File.ReadAllBytes(program), HashOf(Path.Combine(contents, "Info.plist")), HashOf(list)));
    }

    static string ListFiles(string contents)
    {
        StringBuilder earlier = new(), files = new();
        // A fixed order gives the same list, and so the same hash, for the same files.
        foreach (string file in Directory.GetFiles(Path.Combine(contents, "Resources"), "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            // Relative to Contents, because the rules match paths that begin with "Resources/".
            string key = $"<key>{Path.GetRelativePath(contents, file)}</key>";
            earlier.Append($"{key}<data>{Convert.ToBase64String(SHA1.HashData(File.ReadAllBytes(file)))}</data>\n");
            files.Append($"{key}<dict><key>hash2</key><data>{Convert.ToBase64String(HashOf(file))}</data></dict>\n");
        }
        return $"""
            <?xml version="1.0" encoding="UTF-8"?>
            <!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
            <plist version="1.0"><dict>
            <key>files</key><dict>
            {earlier}</dict>
            <key>files2</key><dict>
            {files}</dict>
            <key>rules</key><dict>{string.Concat(earlierRules.Select(Describe))}</dict>
            <key>rules2</key><dict>{string.Concat(rules.Select(Describe))}</dict>
            </dict></plist>

            """;
    }

    /// <summary>
    /// A weight of 0 becomes a bare true and would drop a mark, so a rule with a mark needs a
    /// weight. "^PkgInfo$" becomes a dictionary with omit and weight 20.
    /// </summary>
    static string Describe((string Pattern, string Mark, int Weight) rule) => $"<key>{rule.Pattern}</key>" + (rule.Weight == 0
        ? "<true/>"
        : $"<dict>{(rule.Mark.Length > 0 ? $"<key>{rule.Mark}</key><true/>" : "")}<key>weight</key><real>{rule.Weight}</real></dict>");

    /// <summary>Adds both hashes to the signature of a program, which has room for the first one.</summary>
    static byte[] Sign(byte[] program, byte[] about, byte[] list)
    {
        // The first two are places of size fields in the program, not sizes; signature is where
        // the signature itself begins.
        int signatureSize = 0, segmentSize = 0, signature = 0;
        // Commands differ in length, and each tells its own in its second field.
        for (int command = HeaderSize, left = Little(program, 16); left > 0; left--, command += Little(program, command + 4))
        {
            if (Little(program, command) == SignatureCommand) (signature, signatureSize) = (Little(program, command + 8), command + 12);
            // The last one, which ends with the signature.
            else if (Little(program, command) == SegmentCommand) segmentSize = command + 48;
        }
        // Special hashes lie before this place, counted backwards: Info.plist is the first, the
        // list of resources the third. The hashes of the pages follow from here on.
        int directory = signature + Big(program, signature + 16), hashes = directory + Big(program, directory + 16);
        // The segment's size in memory, 16 bytes before its size in the file, must have room for
        // one more hash, as it isn't raised below.
        if (Big(program, directory + 24) != 2 || Little(program, segmentSize - 16) < Little(program, segmentSize) + HashSize)
            throw new InvalidDataException(".NET has signed the program in another way than it used to.");

        // Goes in before the two present hashes and so becomes the third. What follows moves by 32
        // bytes, while the size fields changed below lie before it and keep their places.
        byte[] result = [.. program[..(hashes - 2 * HashSize)], .. list, .. program[(hashes - 2 * HashSize)..]];
        // After the shift, the first special hash begins where the page hashes did.
        about.CopyTo(result, hashes);
        // Both fields lie in the program's header, which is little-endian, unlike the signature.
        foreach (int size in new[] { signatureSize, segmentSize }) BinaryPrimitives.WriteInt32LittleEndian(result.AsSpan(size), Little(result, size) + HashSize);
        // Lengths of the whole and of the directory, and where the directory's hashes and the two parts behind it begin.
        foreach (int size in new[] { signature + 4, directory + 4, directory + 16, signature + 24, signature + 32 })
            BinaryPrimitives.WriteInt32BigEndian(result.AsSpan(size), Big(result, size) + HashSize);
        // Counts the special hashes, now with the list.
        BinaryPrimitives.WriteInt32BigEndian(result.AsSpan(directory + 24), 3);
        // The sizes belong to what is signed.
        for (int page = 0; page * PageSize < signature; page++)
            SHA256.HashData(result.AsSpan(page * PageSize, Math.Min(PageSize, signature - page * PageSize))).CopyTo(result, hashes + (page + 1) * HashSize);
        // Pages are hashed up to the signature, the last one maybe short: 10000 bytes make two of
        // 4096 and one of 1808.
        return result;
    }

    static byte[] HashOf(string file) => SHA256.HashData(File.ReadAllBytes(file));

    static int Little(byte[] data, int place) => BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(place));

    static int Big(byte[] data, int place) => BinaryPrimitives.ReadInt32BigEndian(data.AsSpan(place));
}
