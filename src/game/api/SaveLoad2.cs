namespace Zuvanta.Api;

/// <summary>Looks after the files in the player's private folder; lives for the whole run.</summary>
public sealed class SaveLoad2 : Component
{
    public static SaveLoad2 GetInstance() =>
        Stage.Find<SaveLoad2>() ?? Stage.Place(new("SaveLoad2") { Components = { new SaveLoad2() } }, Stage.Persistent).Get<SaveLoad2>()!;

    public bool ExistFile(string fileName) => File.Exists(PathOf(fileName));

    public bool DeleteFile(string fileName)
    {
        File.Delete(PathOf(fileName));
        return true;
    }

    static string PathOf(string fileName) => Path.Combine(UserFolder.Data, Path.GetFileName(fileName));
}
