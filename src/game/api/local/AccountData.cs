using System.Text.Json.Serialization;

namespace Zuvanta.Api;

/// <summary>With what the player signs in to the game server; kept in a file of its own, never in the clear.</summary>
public sealed class AccountData
{
    public const string FILE = "/acc.dat";

    public string? user_id = "";
    public string? password = "";

    /// <summary>Changes that aren't in the file yet.</summary>
    [JsonIgnore]
    public int dirtyCnt;

    [JsonIgnore]
    public string? UserID
    {
        get => user_id;
        set => Set(ref user_id, value);
    }

    [JsonIgnore]
    public string? Password
    {
        get => password;
        set => Set(ref password, value);
    }

    static string FilePath => UserFolder.Data + FILE;

    /// <summary>The stored account. It is empty when there is none, and also when the file is damaged, which <see cref="SettingsSaveDataManager"/> remembers.</summary>
    public static AccountData load()
    {
        if (!File.Exists(FilePath)) return new();
        if (LocalFile.Read<AccountData>(FilePath, Crypto.Key.Account) is { } account) return account;
        SettingsSaveDataManager.loadErrorType = SettingsSaveDataManager.LoadErrorType.Account;
        return new();
    }

    /// <summary>The turn of making this machine's account, for one game at a time; none while another game has it.</summary>
    public static IDisposable? TakeTurn()
    {
        try
        {
            return new FileStream(FilePath + ".lock", FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>Writes what has changed; false if that fails, and the next time tries again.</summary>
    public bool save()
    {
        if (dirtyCnt <= 0) return true;
        if (!LocalFile.Write(FilePath, this, Crypto.Key.Account, isSecret: true)) return false;
        dirtyCnt = 0;
        return true;
    }

    void Set(ref string? field, string? value)
    {
        field = value;
        dirtyCnt++;
    }
}
