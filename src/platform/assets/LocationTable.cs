namespace Zuvanta.Platform;

/// <summary>All addresses of the catalogues in use; what was added last goes before the same address of an earlier one.</summary>
sealed class LocationTable
{
    readonly Dictionary<string, AssetLocation> locations = [];
    readonly HashSet<string> labels = [];

    /// <param name="index">A catalogue.</param>
    /// <param name="home">The folder or the web address to which the catalogue's bundle files are relative.</param>
    public void Add(CatalogueIndex index, string home)
    {
        labels.UnionWith(index.Labels);
        var bundles = index.Bundles.ToDictionary(
            bundle => bundle.Key,
            bundle => new BundleLocation(bundle.Key, $"{home.TrimEnd('/')}/{bundle.Value.File}", bundle.Value));
        foreach (var (address, info) in index.Assets) locations[address] = new AssetLocation(address, info, bundles[info.Bundle]);
    }

    public AssetLocation? Find(string address) => locations.GetValueOrDefault(address);

    /// <summary>What a key stands for: the asset with this address, or all that carry it as a label.</summary>
    public IReadOnlyList<AssetLocation> FindAll(string key)
    {
        if (Find(key) is { } location) return [location];
        if (!labels.Contains(key)) throw new InvalidKeyException(key);
        return [.. locations.Values.Where(each => each.Info.Labels.Contains(key))];
    }
}
