namespace Zuvanta.Framework;

/// <summary>Opens the game's ciphered bundles for the catalogue, wherever they lie.</summary>
public sealed class CustomAssetBundleProvider : IBundleProvider
{
    /// <summary>Seconds without a new byte after which a download is given up.</summary>
    public float Timeout { get; init; } = 10;

    /// <summary>How often a failed download is tried again.</summary>
    public int RetryCount { get; init; } = 3;

    public void Provide(ProvideHandle handle) => new CustomAssetBundleResource(handle, Timeout, RetryCount).Fetch();

    public void Release(BundleLocation? location, IBundleResource? resource)
    {
        ArgumentNullException.ThrowIfNull(location);
        if (resource is CustomAssetBundleResource opened) opened.Unload();
        else DebugLogger.LogWarning($"Releasing null asset bundle from location {location}.  This is an indication that the bundle failed to load.");
    }
}
