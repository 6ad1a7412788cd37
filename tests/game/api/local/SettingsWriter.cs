namespace Zuvanta.Tests;

/// <summary>
/// A program that changes settings and account again and again until it is killed, and tells each change that is safe.
/// With "read" it tells what it finds instead.
/// </summary>
public static class SettingsWriter
{
    public static void Main(string[] args)
    {
        if (!Directory.Exists(args.FirstOrDefault())) throw new ArgumentException("The tests start this with a folder of theirs.");
        LocalFiles.Open(args[0]);
        var settings = SettingsSaveDataManager.LoadLocalSaveData();
        if (args.Length > 1)
        {
            Console.Write(SettingsSaveDataManager.isLoadError ? "damaged" : $"{settings.userBirthdayMonth} {settings.fbname}");
            return;
        }
        for (int i = 0; ; i++)
        {
            settings.userBirthdayMonth = i;
            settings.fbname = $"{i}";
            SettingsSaveDataManager.SaveLocalSaveData();
            Console.WriteLine(i);
        }
    }
}
