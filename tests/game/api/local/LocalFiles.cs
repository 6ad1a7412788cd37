namespace Zuvanta.Tests;

/// <summary>A player's folder with the settings and the account of a fresh install.</summary>
public sealed class LocalFiles : IDisposable
{
    readonly PlayerFolder player = new();

    public string Settings => Path.Combine(UserFolder.Data, "settings.dat");

    public string Account => Path.Combine(UserFolder.Data, "acc.dat");

    public LocalFiles() => Open(player.Path);

    /// <summary>Begins as a program that has just started.</summary>
    public static void Open(string home)
    {
        UserFolder.Use(home);
        Crypto.guids = ["", "00112233445566778899aabbccddeeff", "ffeeddccbbaa99887766554433221100", ""];
        (SettingsSaveDataManager.localSaveData, SettingsSaveDataManager.ad) = (null, null);
        SettingsSaveDataManager.loadErrorType = SettingsSaveDataManager.LoadErrorType.None;
        // Where the run before has stopped doesn't matter any more.
        Rewards.LoginBonusChecker.loginBonusInfoBase = null;
        Zuvanta.Story.StoryMenuController.info.stop();
    }

    /// <summary>Loads the files as the next run does.</summary>
    public LocalSaveData Restart()
    {
        Open(player.Path);
        return SettingsSaveDataManager.LoadLocalSaveData();
    }

    public void Dispose()
    {
        Open(player.Path);
        Crypto.guids = ["", "", "", ""];
        player.Dispose();
    }
}
