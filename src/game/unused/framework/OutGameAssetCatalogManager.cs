namespace Zuvanta.Framework;

/// <summary>Shows a picture of the catalogue, and until it is loaded a text that says so.</summary>
public sealed class OutGameAssetCatalogManager : ControllerBase
{
    public required AssetLoadingDisplay assetLoadingDisplay { get; init; }

    /// <summary>Address of the picture.</summary>
    public required string tigerSpriteAssetReference { get; init; }

    protected override void OnStart()
    {
        assetLoadingDisplay.ShowLoadingDisplay();
        Run(loadAssetAsync<Sprite>(tigerSpriteAssetReference, sprite =>
        {
            Object.GetOrAdd<Picture>().Sprite = sprite;
            assetLoadingDisplay.HideLoadingDisplay();
        }));
    }
}
