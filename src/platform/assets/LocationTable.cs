namespace Zuvanta.Platform;

/// <summary>All assets of the catalogues in use; what was added last goes before the same asset of an earlier one.</summary>
sealed class LocationTable
{
    readonly Dictionary<string, List<AssetLocation>> locations = [];
    readonly HashSet<string> labels = [];

    public bool IsEmpty => locations.Count == 0;

    /// <param name="index">A catalogue.</param>
    /// <param name="home">The folder or the web address in which the catalogue's bundle files lie.</param>
    public void Add(CatalogueIndex index, string home)
    {
        labels.UnionWith(index.Labels);
        var bundles = index.Bundles.ToDictionary(
            bundle => bundle.Key,
            bundle => new BundleLocation(bundle.Key, $"{home.TrimEnd('/')}/{bundle.Value.File}", bundle.Value));
        foreach (var asset in index.Assets)
        {
            if (!locations.TryGetValue(asset.Address, out var sameAddress)) locations[asset.Address] = sameAddress = new(1);
            sameAddress.RemoveAll(location => location.Info.Kind == asset.Kind);
            sameAddress.Add(new AssetLocation(asset, bundles[asset.Bundle]));
        }
    }

    public AssetLocation? Find(string address, string kind) =>
        locations.GetValueOrDefault(address)?.Find(location => location.Info.Kind == kind);

    /// <summary>What a key stands for: the assets with this address, or all that carry it as a label.</summary>
    public IReadOnlyList<AssetLocation> FindAll(string key)
    {
        if (locations.TryGetValue(key, out var sameAddress)) return sameAddress;
        if (!labels.Contains(key)) throw new InvalidKeyException(key);
        return [.. locations.Values.SelectMany(each => each).Where(location => location.Info.Labels.Contains(key))];
    }
}
