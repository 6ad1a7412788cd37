namespace Zuvanta.Api;

/// <summary>Keeps the local settings and the account of this machine. Whoever changes them saves at once.</summary>
public static class SettingsSaveDataManager
{
    /// <summary>None until the first load.</summary>
    public static LocalSaveData? localSaveData;

    /// <inheritdoc cref="localSaveData"/>
    public static AccountData? ad;

    /// <summary>Which file was found damaged. Nothing is written until the player has agreed to start it afresh.</summary>
    public static LoadErrorType loadErrorType;

    public static string filePath => UserFolder.Data + "/settings.dat";

    /// <summary>This machine has no account, or none that can be read.</summary>
    public static bool IsAccountLost => loadErrorType == LoadErrorType.Account || !AccountData.Exists;

    public static bool isLoadError => loadErrorType != LoadErrorType.None;

    /// <summary>The shared record. Both files are read when it is first needed, and again after a damage.</summary>
    public static LocalSaveData LoadLocalSaveData()
    {
        if (!isLoadError && localSaveData != null) return localSaveData;
        loadErrorType = LoadErrorType.None;
        if (!SaveDataExists())
        {
            SaveLocalSaveData();
        }
        else if (LocalFile.Read<LocalSaveData>(filePath, Crypto.Key.Settings) is { } settings)
        {
            localSaveData = settings;
        }
        else
        {
            loadErrorType = LoadErrorType.Settings;
            localSaveData = new();
        }
        ad = AccountData.load();
        return localSaveData!;
    }

    /// <summary>Writes the settings, and the account if it has changed; nothing while a damage is pending.</summary>
    public static LocalSaveData? SaveLocalSaveData()
    {
        if (isLoadError) return localSaveData;
        ad?.save();
        localSaveData ??= new();
        LocalFile.Write(filePath, localSaveData, Crypto.Key.Settings, isSecret: false);
        return localSaveData;
    }

    /// <summary>Forgets everything but the volumes and the account.</summary>
    public static void ResetLocalSaveData()
    {
        if (localSaveData is { } old)
            localSaveData = new() { seVolume = old.seVolume, bgmVolume = old.bgmVolume, voiceVolume = old.voiceVolume };
        SaveLocalSaveData();
    }

    /// <summary>Takes over the account that another game has made on this machine meanwhile; false if there is none.</summary>
    public static bool AdoptAccount()
    {
        var stored = AccountData.load();
        if (string.IsNullOrEmpty(stored.UserID) || stored.UserID == ad?.UserID) return false;
        ad = stored;
        return true;
    }

    public static bool SaveDataExists() => File.Exists(filePath);

    /// <summary>The player agrees to start afresh what is damaged.</summary>
    public static void acceptLoadError()
    {
        if (loadErrorType == LoadErrorType.Account) AccountData.GiveUp();
        else if (loadErrorType == LoadErrorType.Settings) LocalFile.PutAside(filePath);
        loadErrorType = LoadErrorType.None;
    }

    public enum LoadErrorType { None, Account, Settings }
}
