extern alias server;

using System.Text.Json;
using server::Zuvanta.Server;
using server::Zuvanta.Server.Storage;

namespace Zuvanta.Startup;

/// <summary>Where the game finds its server: it brings one of its own, which runs in the same process, or is told of another.</summary>
public static class LocalServer
{
    static GameServer? server;

    /// <summary>Open as long as this game runs, so that no second one plays with the same data.</summary>
    static FileStream? guard;

    /// <summary>The data of the player to whom the server belongs.</summary>
    static string home = "";

    /// <summary>The same game is open in another window.</summary>
    public static bool IsOpenElsewhere { get; private set; }

    /// <summary>The player's data couldn't be read at the last start.</summary>
    public static bool IsDamaged { get; private set; }

    /// <summary>What the game's own server takes for the present, so that other days can be tried.</summary>
    public static TimeProvider Clock { get; set; } = TimeProvider.System;

    /// <summary>When the last copy of the player's data was made; none if there isn't one.</summary>
    public static DateTime? BackupTime => GameServer.FindBackup(Folder);

    static string Folder => Path.Combine(UserFolder.Data, "server");

    /// <summary>Starts the game's own server with the data of this player. It ends with the game.</summary>
    /// <exception cref="IOException">The player's data can't be used; the message tells the player why, and where they are.</exception>
    public static ApiSettings Start()
    {
        (server, IsDamaged, home) = (null, false, Folder);
        Guard();
        var settings = ServerSettings.LoadOrMend(Folder);
        (settings.Port, settings.Clock) = (0, Clock);
        try
        {
            server = GameServer.Start(settings).GetAwaiter().GetResult();
        }
        catch (DatabaseException error) when (error.Fault != DatabaseFault.Other)
        {
            IsDamaged = error.Fault == DatabaseFault.Damaged;
            throw new IOException($"{(IsDamaged ? "データが壊れています。" : "ディスクに空きがありません。")}\n{error.Path}", error);
        }
        return new()
        {
            Address = server.Address,
            ContentAddress = settings.HasContent ? ContentOf(server.Address) : null,
            ApiKey = settings.ApiKey,
            DeveloperWord = settings.DeveloperWord,
            FileKeys = settings.FileKeys,
            DataFolder = Folder,
        };
    }

    /// <summary>Login name and name of whoever has played on this machine last; none if nobody has, or the server is elsewhere.</summary>
    public static (string User, string Name)? FindLastPlayer() => home == Folder ? server?.FindLastPlayer() : null;

    /// <summary>Lets that player in again without the password, which is renewed.</summary>
    public static Task<string> RenewPassword(string user) => Task.Run(() => server!.RenewPassword(user));

    /// <summary>Takes that copy for the next start, or nothing, and lays the damaged data aside.</summary>
    public static void Restore() => GameServer.Restore(Folder);

    /// <summary>The system gives the file free however the game ends.</summary>
    static void Guard()
    {
        guard?.Dispose();
        IsOpenElsewhere = false;
        try
        {
            guard = new(Path.Combine(UserFolder.Data, "playing"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException) when (UserFolder.FindFault() == null)
        {
            IsOpenElsewhere = true;
            throw;
        }
    }

    static string ContentOf(string server) => server + GameServer.ContentPath;

    /// <summary>Reads how to play against a server elsewhere. What the player keeps for it on this machine has a folder of its own.</summary>
    /// <param name="keys">A file with the keys that this server shares with its games.</param>
    public static ApiSettings Find(Uri url, string keys)
    {
        try
        {
            var settings = CUtil.fromJson<ApiSettings>(File.ReadAllText(keys));
            if (settings?.FileKeys.Length != (int)Crypto.Key.Max) throw new FormatException($"{keys} lacks keys.");
            UserFolder.Use(Path.Combine(UserFolder.Data, "servers", $"{url.Host}-{url.Port}"));
            string address = url.GetLeftPart(UriPartial.Authority);
            return settings with { Address = address, ContentAddress = ContentOf(address) };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException)
        {
            throw new FormatException($"{keys} can't be read: {error.Message}");
        }
    }
}
