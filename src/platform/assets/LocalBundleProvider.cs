namespace Zuvanta.Platform;

/// <summary>Opens the bundles that lie as plain files beside the program.</summary>
public sealed class LocalBundleProvider : IBundleProvider
{
    public void Provide(ProvideHandle handle)
    {
        try
        {
            // A build may replace the file while the game runs.
            var stream = new FileStream(handle.Location.Path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            handle.Complete(new OpenBundle(new BundleFile(stream)));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            handle.Complete(null, e);
        }
    }

    public void Release(BundleLocation? location, IBundleResource? resource) => resource?.GetAssetBundle()?.Dispose();

    sealed record OpenBundle(BundleFile Bundle) : IBundleResource
    {
        public BundleFile GetAssetBundle() => Bundle;
    }
}
