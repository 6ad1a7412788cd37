using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using Zuvanta.Framework;
using Zuvanta.Platform;

namespace Zuvanta.Tools.Pack;

/// <summary>The bundles in the output folder. Their entries are named by what they were made from, so whatever is there already needn't be made again.</summary>
sealed class BundleStore
{
    const string Ending = ".bundle";

    readonly string folder;
    readonly bool isCiphered;
    readonly ConcurrentDictionary<string, byte[]> entries = [];
    readonly Dictionary<string, byte[]> old = [];

    public BundleStore(string folder, bool isCiphered)
    {
        this.folder = folder;
        this.isCiphered = isCiphered;
    }

    string DamageFile => Path.Combine(folder, ContentDamage.FileName);

    /// <summary>The game has found bundles damaged that aren't packed anew yet.</summary>
    public bool IsDamaged => File.Exists(DamageFile);

    /// <summary>Looks up what the bundles hold from the last time.</summary>
    public void ReadOld()
    {
        if (IsDamaged)
            foreach (string file in File.ReadAllLines(DamageFile)) File.Delete(Path.Combine(folder, Path.GetFileName(file)));
        foreach (string file in Directory.EnumerateFiles(folder, "*" + Ending))
        {
            try
            {
                using var bundle = new BundleFile(RequestFor(file).Decipher(File.OpenRead(file), file));
                foreach (string name in bundle.Names) old[name] = bundle.Read(name);
            }
            catch (InvalidDataException)
            {
                File.Delete(file);
            }
        }
    }

    public bool Has(string name) => entries.ContainsKey(name);

    public long SizeOf(string name) => entries[name].Length;

    /// <summary>Takes the entry from the last time, or makes it and answers true.</summary>
    public bool Add(string name, Func<byte[]> make)
    {
        bool found = old.TryGetValue(name, out byte[]? data);
        entries[name] = data ?? make();
        return !found;
    }

    /// <summary>Writes the bundles that changed and removes those that nothing needs any more.</summary>
    public Dictionary<string, BundleInfo> Write(IEnumerable<AssetInfo> assets, Dictionary<string, BundleInfo> before)
    {
        var bundles = new Dictionary<string, BundleInfo>();
        foreach (var group in assets.Where(asset => asset.Entry != "").GroupBy(asset => asset.Bundle))
        {
            string[] names = [.. group.Select(asset => asset.Entry).Distinct().Order(StringComparer.Ordinal)];
            string hash = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join(' ', names))))[..32];
            string file = Path.Combine(folder, group.Key + Ending);
            bundles[group.Key] = before.TryGetValue(group.Key, out var same) && same.Hash == hash && File.Exists(file) ? same : Write(file, hash, names);
        }
        foreach (string file in Directory.EnumerateFiles(folder, "*" + Ending))
            if (!bundles.ContainsKey(Path.GetFileNameWithoutExtension(file))) File.Delete(file);
        File.Delete(DamageFile);
        return bundles;
    }

    BundleInfo Write(string file, string hash, string[] names)
    {
        using var bundle = new MemoryStream();
        BundleFile.Write(bundle, [.. names.Select(name => KeyValuePair.Create(name, entries[name]))]);
        byte[] bytes = bundle.ToArray();
        var request = RequestFor(file);
        SafeFile.Write(file, stream => request.Decipher(stream, file).Write(bytes));
        return new BundleInfo { File = Path.GetFileName(file), Size = bytes.Length, Hash = hash, Crc = Crc32.Of(bytes), RequestData = request.ToString() };
    }

    /// <summary>Each bundle has a password of its own, which stays the same as long as it is packed for the same company.</summary>
    QrvRequestData RequestFor(string file) => new(key: isCiphered ? Util.encrypt(Path.GetFileName(file)) : "");
}
