namespace Zuvanta.Table;

/// <summary>Lets the label beside it write certain letters as the pictures of a sheet.</summary>
public sealed class LetterMarks(string sheet) : Component, IUsesAssets
{
    AssetHandle<SpriteSheet>? handle;

    public IEnumerable<AssetHandle> LoadAssets() => [Catalogue.Load<SpriteSheet>(sheet)];

    protected override void OnWake()
    {
        var loading = handle = Catalogue.Load<SpriteSheet>(sheet);
        loading.WhenDone(() =>
        {
            if (this.Exists() && Get<Label>() is { } label) label.Style = label.Style with { Marks = loading.Result };
        });
    }

    protected override void OnDestroy() => handle?.Release();
}
