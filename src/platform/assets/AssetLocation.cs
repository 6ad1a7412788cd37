namespace Zuvanta.Platform;

/// <summary>An address of the catalogue, with all that is known about what lies there.</summary>
public sealed record AssetLocation(string Address, AssetInfo Info, BundleLocation Bundle)
{
    /// <summary>Equal for all that lies in the same bundle, and so is fetched together.</summary>
    public int DependencyHashCode => Bundle.Path.GetHashCode();
}
