namespace Zuvanta.Shell;

/// <summary>Shows a stamp on its object, as large as that is.</summary>
public sealed class StampView : Component
{
    AssetHandle<Template>? load;

    /// <summary>The stamp's id; empty for none.</summary>
    public string Id
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            Object.DestroyChildren();
            load?.Release();
            load = value.Length > 0 ? Catalogue.Load<Template>(GameStampSelect.GetStampFileName(value)) : null;
            load?.WhenDone(() =>
            {
                if (Object.Exists() && field == value) Show();
            });
        }
    } = "";

    protected override void OnDestroy() => load?.Release();

    void Show()
    {
        // Somebody who goes back and forth in a list may have asked for it twice.
        Object.DestroyChildren();
        if (load?.Result?.Place(Object) is not { } stamp) return;
        stamp.Rect.Scale = Rect.Size / stamp.Rect.Size;
    }
}
