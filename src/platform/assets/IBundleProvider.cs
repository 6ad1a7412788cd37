namespace Zuvanta.Platform;

/// <summary>Opens bundles for the catalogue, wherever and in whatever form they lie; called on the main thread.</summary>
public interface IBundleProvider
{
    /// <summary>Opens the bundle at the handle's location and completes the handle, at once or later.</summary>
    void Provide(ProvideHandle handle);

    /// <summary>Closes what <see cref="Provide"/> has opened.</summary>
    void Release(BundleLocation? location, IBundleResource? resource);
}
