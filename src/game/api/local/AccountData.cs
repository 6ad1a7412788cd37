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

    /// <summary>There has been an account on this machine, or somebody has left one.</summary>
    public static bool Exists => File.Exists(FilePath) || File.Exists(CopyPath);

    static string FilePath => UserFolder.Data + FILE;

    /// <summary>The same again. Without the account a player is locked out, and the file is small.</summary>
    static string CopyPath => FilePath + ".copy";

    /// <summary>The stored account. It is empty when there is none, and also when file and copy are damaged, which <see cref="SettingsSaveDataManager"/> remembers.</summary>
    public static AccountData load()
    {
        if (!Exists) return new();
        if (LocalFile.Read<AccountData>(FilePath, Crypto.Key.Account) is { } account)
        {
            LocalFile.Copy(FilePath, CopyPath);
            return account;
        }
        if (File.Exists(CopyPath) && LocalFile.Read<AccountData>(CopyPath, Crypto.Key.Account) is { } kept)
        {
            LocalFile.PutAside(FilePath);
            LocalFile.Copy(CopyPath, FilePath);
            return kept;
        }
        SettingsSaveDataManager.loadErrorType = SettingsSaveDataManager.LoadErrorType.Account;
        return new();
    }

    /// <summary>Makes room for another account; the damaged files stay beside it.</summary>
    public static void GiveUp()
    {
        LocalFile.PutAside(FilePath);
        LocalFile.PutAside(CopyPath);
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
        LocalFile.Copy(FilePath, CopyPath);
        dirtyCnt = 0;
        return true;
    }

    void Set(ref string? field, string? value)
    {
        field = value;
        dirtyCnt++;
    }
}
