namespace Zuvanta.Platform;

/// <summary>All assets of the catalogues in use; what was added last goes before the same asset of an earlier one.</summary>
sealed class LocationTable
{
    readonly Dictionary<(string Address, string Kind), AssetLocation> locations = [];
    readonly HashSet<string> labels = [];

    /// <param name="index">A catalogue.</param>
    /// <param name="home">The folder or the web address in which the catalogue's bundle files lie.</param>
    public void Add(CatalogueIndex index, string home)
    {
        labels.UnionWith(index.Labels);
        var bundles = index.Bundles.ToDictionary(
            bundle => bundle.Key,
            bundle => new BundleLocation(bundle.Key, $"{home.TrimEnd('/')}/{bundle.Value.File}", bundle.Value));
        foreach (var asset in index.Assets) locations[(asset.Address, asset.Kind)] = new AssetLocation(asset, bundles[asset.Bundle]);
    }

    public AssetLocation? Find(string address, string kind) => locations.GetValueOrDefault((address, kind));

    /// <summary>What a key stands for: the assets with this address, or all that carry it as a label.</summary>
    public IReadOnlyList<AssetLocation> FindAll(string key)
    {
        AssetLocation[] found = [.. locations.Values.Where(location => location.Address == key || location.Info.Labels.Contains(key))];
        return found.Length > 0 || labels.Contains(key) ? found : throw new InvalidKeyException(key);
    }
}
