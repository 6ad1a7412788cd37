using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Zuvanta.Server;

/// <summary>What a server is set up with. All of it stands in one file, which is made with keys of its own at the first start.</summary>
public sealed class ServerSettings
{
    public const string FileName = "settings.json";

    static readonly JsonSerializerOptions options = new() { WriteIndented = true };

    /// <summary>Where the settings and the players' data are.</summary>
    [JsonIgnore]
    public string Folder { get; private set; } = "";

    /// <summary>Bundles and their catalogue that are newer than those of the games, if there are any.</summary>
    [JsonIgnore]
    public string ContentFolder => Path.Combine(Folder, "content");

    /// <inheritdoc cref="ContentFolder"/>
    [JsonIgnore]
    public bool HasContent => Directory.Exists(ContentFolder);

    /// <summary>The network address to listen on. Only this machine reaches the usual one.</summary>
    public string Address { get; set; } = "127.0.0.1";

    /// <summary>0 for any free port; a server that runs alone then chooses one and stays there.</summary>
    public int Port { get; set; }

    /// <summary>Shared with the games that may play here.</summary>
    public string ApiKey { get; init; } = Letters(6);

    /// <summary>Whether requests that give things away for nothing are answered.</summary>
    public bool TakesDeveloperRequests { get; set; }

    /// <summary>Signs those requests.</summary>
    public string DeveloperWord { get; init; } = Letters(4);

    /// <summary>The keys with which the game ciphers its local files.</summary>
    public string[] FileKeys { get; init; } = [.. Enumerable.Range(0, 4).Select(static _ => RandomNumberGenerator.GetHexString(32, lowercase: true))];

    /// <summary>Signs what players prove their sign-in with.</summary>
    public string SigningKey { get; init; } = RandomNumberGenerator.GetHexString(64, lowercase: true);

    /// <summary>The one-time token of the launcher from which players may come; empty if there is none.</summary>
    public string LauncherToken { get; init; } = "";

    /// <summary>Password of ciphered content, for games under development.</summary>
    public string ContentPassword { get; init; } = "";

    /// <summary>Address of a film that explains the rules, as <c>Film.Write</c> makes them; empty for that of the games.</summary>
    public string MovieUrl { get; init; } = "";

    /// <summary>Address of the official page, to which the title leads; empty for one that this server has itself.</summary>
    public string OfficialPage { get; set; } = "";

    /// <summary>Address of the server of online matches, if it isn't this one.</summary>
    public string BattleServerUrl { get; set; } = "";

    /// <summary>Days and festivals go by it.</summary>
    [JsonIgnore]
    public TimeProvider Clock { get; set; } = TimeProvider.System;

    [JsonIgnore]
    internal Pace Pace { get; set; } = new();

    /// <summary>Reads the settings of a folder. What isn't there yet is made and kept.</summary>
    public static ServerSettings Load(string folder)
    {
        Directory.CreateDirectory(folder);
        string path = Path.Combine(folder, FileName);
        if (!File.Exists(path)) Make(path);
        var (settings, isWhole) = Read(path);
        if (!isWhole) settings = Complete(path);
        settings.Folder = folder;
        return settings;
    }

    /// <summary>
    /// The same for the server that a game brings for its player, who couldn't mend the file: there is a second copy of it, which takes its place when
    /// it is damaged or gone. Without that copy too, everything is made anew. The damaged file stays beside it.
    /// </summary>
    public static ServerSettings LoadOrMend(string folder)
    {
        Directory.CreateDirectory(folder);
        string path = Path.Combine(folder, FileName), copy = path + ".copy";
        if (TryRead(path) == null)
        {
            using var turn = WaitForTurn(path + ".lock");
            if (TryRead(path) == null)
            {
                if (File.Exists(path)) File.Move(path, path + ".damaged", overwrite: true);
                if (TryRead(copy) is { } kept) File.Move(WriteDraft(path, kept), path);
            }
        }
        var settings = Load(folder);
        if (TryRead(copy) == null || File.GetLastWriteTimeUtc(copy) < File.GetLastWriteTimeUtc(path)) File.Move(WriteDraft(copy, settings), copy, overwrite: true);
        return settings;
    }

    /// <summary>None if the file is damaged or isn't there.</summary>
    static ServerSettings? TryRead(string path)
    {
        try
        {
            return File.Exists(path) ? Read(path).Settings : null;
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }

    /// <summary>A file from before a setting was invented isn't whole.</summary>
    static (ServerSettings Settings, bool IsWhole) Read(string path)
    {
        try
        {
            var file = JsonSerializer.Deserialize<JsonObject>(File.ReadAllBytes(path)) ?? throw new JsonException("There is nothing in it.");
            var settings = file.Deserialize<ServerSettings>(options)!;
            return (settings, JsonSerializer.SerializeToNode(settings, options)!.AsObject().All(setting => file.ContainsKey(setting.Key)));
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"The server's settings in {path} can't be read: {error.Message}", error);
        }
    }

    /// <summary>Of servers that start together one makes what is missing, and the others take it.</summary>
    static ServerSettings Complete(string path)
    {
        using var turn = WaitForTurn(path + ".lock");
        var (settings, isWhole) = Read(path);
        if (!isWhole) File.Move(WriteDraft(path, settings), path, overwrite: true);
        return settings;
    }

    static FileStream WaitForTurn(string path)
    {
        for (int tries = 100; ; tries--)
        {
            try
            {
                return new(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            }
            catch (IOException) when (tries > 0)
            {
                Thread.Sleep(50);
            }
        }
    }

    /// <summary>Chooses a port once and for all, so that games find the server again where it was.</summary>
    public void KeepPort()
    {
        Port = RandomNumberGenerator.GetInt32(20_000, 30_000);
        string path = Path.Combine(Folder, FileName);
        File.Move(WriteDraft(path, this), path, overwrite: true);
    }

    /// <summary>Writes down what games need to play here, and where that is. With the settings themselves they could sign in as anybody.</summary>
    public string ShareKeys()
    {
        string path = Path.Combine(Folder, "keys.json");
        File.Move(WriteDraft(path, new { ApiKey, FileKeys }), path, overwrite: true);
        return path;
    }

    /// <summary>Of servers that start together one makes the file.</summary>
    static void Make(string path)
    {
        string draft = WriteDraft(path, new ServerSettings());
        try
        {
            File.Move(draft, path);
        }
        catch (IOException) when (File.Exists(path))
        {
            File.Delete(draft);
        }
    }

    /// <summary>Lets the file appear whole or not at all. Only its owner may read it.</summary>
    static string WriteDraft(string path, object content)
    {
        string draft = $"{path}.{Guid.NewGuid():N}";
        var access = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) access.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(draft, access);
        JsonSerializer.Serialize(file, content, options);
        file.Flush(flushToDisk: true);
        return draft;
    }

    static string Letters(int count) => RandomNumberGenerator.GetString("abcdefghijklmnopqrstuvwxyz", count);
}
