namespace Zuvanta.Platform;

/// <summary>The bundles that were fetched from the web, each version in a folder of its own.</summary>
public static class BundleCache
{
    const string DataName = "__data";
    const string InfoName = "__info";

    static string Home => Path.Combine(UserFolder.Cache, "bundles");

    /// <summary>Where this version's data belongs, whether it is there or not.</summary>
    public static string FileOf(string name, string hash) => Path.Combine(FolderOf(name), Checked(hash), DataName);

    /// <summary>This version was fetched completely and is there.</summary>
    public static bool Contains(string name, string hash)
    {
        string file = FileOf(name, hash);
        return File.Exists(file) && File.Exists(Path.Combine(Path.GetDirectoryName(file)!, InfoName));
    }

    /// <summary>Makes a completely fetched version count as there, from its folder.</summary>
    public static void Add(string folder)
    {
        Directory.CreateDirectory(folder);
        File.WriteAllLines(Path.Combine(folder, InfoName), ["-1", $"{DateTimeOffset.UtcNow.ToUnixTimeSeconds()}", "1", DataName]);
    }

    public static void Remove(string name, string hash) => Delete(Path.GetDirectoryName(FileOf(name, hash))!);

    /// <summary>Removes all versions of the bundle but this one.</summary>
    public static void RemoveOthers(string name, string hash)
    {
        if (!Directory.Exists(FolderOf(name))) return;
        foreach (string folder in Directory.EnumerateDirectories(FolderOf(name)))
            if (Path.GetFileName(folder) != hash) Delete(folder);
    }

    public static void Clear() => Delete(Home);

    static string FolderOf(string name) => Path.Combine(Home, Checked(name));

    // Names and hashes come from a server's catalogue and must not lead out of the cache.
    static string Checked(string part) =>
        part is not ("" or "." or "..") && Path.GetFileName(part) == part && part.IndexOfAny(Path.GetInvalidFileNameChars()) < 0
            ? part
            : throw new InvalidDataException($"\"{part}\" can't name a bundle.");

    static void Delete(string folder)
    {
        if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
    }
}
