namespace Zuvanta.Platform;

/// <summary>One asset of the catalogue, with all that is known about where it lies.</summary>
public sealed record AssetLocation(AssetInfo Info, BundleLocation Bundle)
{
    public string Address => Info.Address;

    /// <summary>Equal for all that lies in the same bundle, and so is fetched together.</summary>
    public int DependencyHashCode => Bundle.Path.GetHashCode();
}
