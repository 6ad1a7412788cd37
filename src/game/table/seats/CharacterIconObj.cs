namespace Zuvanta.Table;

/// <summary>Shows the face of a seat's girl.</summary>
public sealed class CharacterIconObj : Component
{
    public const string CHARACTERICON_FILE_NAME_BASE = "Chara_{0}/main_character_icon_{0}";

    readonly AssetHandles handleList = new();

    /// <summary>Replaces the face; without its picture the place stays empty.</summary>
    public Steps LoadCoroutine(string variationID)
    {
        Object.DestroyChildren();
        yield return Wait.Frame;
        var load = handleList.Load<Template>(string.Format(CHARACTERICON_FILE_NAME_BASE, variationID));
        yield return Wait.For(load);
        load.Result?.Place(Object);
    }

    protected override void OnDestroy() => handleList.Release();
}
