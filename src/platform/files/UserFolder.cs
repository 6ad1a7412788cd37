namespace Zuvanta.Platform;

/// <summary>The player's own folders on this machine: one for what must not be lost, one for what can be fetched again.</summary>
public static class UserFolder
{
    const string Name = "zuvanta";
    const string Variable = "ZUVANTA_HOME";

    static string? chosen = Environment.GetEnvironmentVariable(Variable) is { Length: > 0 } home ? Path.GetFullPath(home) : null;

    /// <summary>Settings and saved games; only the player can read it.</summary>
    public static string Data => Create(chosen != null ? Path.Combine(chosen, "data")
        : Path.Combine(Environment.GetFolderPath(DataBase, Environment.SpecialFolderOption.DoNotVerify), Name));

    /// <summary>Downloads; the player may empty it at any time.</summary>
    public static string Cache => Create(chosen != null ? Path.Combine(chosen, "cache")
        : Path.Combine(CacheBase, Name));

    // On Linux the local folder is the one of XDG_DATA_HOME; on Windows settings follow the player with the roaming one.
    static Environment.SpecialFolder DataBase =>
        OperatingSystem.IsWindows() ? Environment.SpecialFolder.ApplicationData : Environment.SpecialFolder.LocalApplicationData;

    static string CacheBase
    {
        get
        {
            string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
            if (OperatingSystem.IsWindows()) return Path.GetTempPath();
            if (OperatingSystem.IsMacOS()) return Path.Combine(home, "Library", "Caches");
            return Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } cache ? cache : Path.Combine(home, ".cache");
        }
    }

    /// <summary>Why nothing can be kept in the folder for the player's files, with its path; none if all is well.</summary>
    public static string? FindFault()
    {
        try
        {
            new FileStream(Path.Combine(Data, $".try-{Guid.NewGuid():N}"), FileMode.CreateNew, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose).Dispose();
            return null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return error.Message;
        }
    }

    /// <summary>Keeps everything under this folder instead, for tests and for a second player on the same machine.</summary>
    public static void Use(string folder) => chosen = Path.GetFullPath(folder);

    static string Create(string folder)
    {
        if (Directory.Exists(folder)) return folder;
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        return folder;
    }
}
