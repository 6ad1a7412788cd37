namespace Zuvanta.Api;

// Boxes and content for screens that have nothing of their own to load them with.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>Opens a message box with up to two buttons; the listener gets the index of the pressed one.</summary>
    public static MsgBox3? showMsgBox(string title, string text, string[] buttonTexts, Action<int>? listener = null) =>
        MsgBox3.Open(title, text, buttonTexts, listener);

    /// <summary>Puts a copy of a template under a parent, at its own size times a factor. Nothing comes if the parent is emptied meanwhile.</summary>
    public void InstantiateSceneObject(string address, SceneObject parent, float scale, OutGameAPIRequestStatus<SceneObject> status)
    {
        // Holds the place for it.
        var claim = parent.Exists() ? Stage.Place(new("coming"), parent) : null;
        Run(loadAssetAsync<Template>(address, template =>
        {
            bool isWanted = claim.Exists();
            var copy = isWanted ? template?.Place(parent) : null;
            claim?.Destroy();
            if (copy != null) copy.Rect.Scale *= scale;
            Finish(status, address, copy, isWanted);
        }));
    }

    /// <summary>Shows a picture on an object that has one.</summary>
    public void InstantiateSprite(string address, SceneObject target, OutGameAPIRequestStatus<Sprite> status) =>
        Run(loadAssetAsync<Sprite>(address, sprite =>
        {
            if (sprite != null && target.Exists() && target.Get<Picture>() is { } picture) picture.Sprite = sprite;
            Finish(status, address, sprite);
        }));

    /// <summary>Gives back what these two have loaded.</summary>
    public void ReleaseCatalogAssets() => aap().release(true);

    static void Finish<T>(OutGameAPIRequestStatus<T> status, string address, T? asset, bool isWanted = true) where T : class
    {
        if (asset == null && isWanted) DebugLogger.LogWarning($"{address} can't be shown.");
        (status.returnData, status.finished, status.failed) = (asset, asset != null, asset == null);
    }
}
