namespace Zuvanta.Platform;

/// <summary>All assets of the catalogues in use; what was added last goes before the same asset of an earlier one.</summary>
sealed class LocationTable
{
    readonly Dictionary<string, List<AssetLocation>> locations = [];
    readonly HashSet<string> labels = [];

    /// <summary>Bundles that lie on this machine; a newer catalogue that names the same ones doesn't have to fetch them.</summary>
    readonly Dictionary<(string Name, string Hash), BundleLocation> installed = [];

    /// <summary>Pixels for a layout unit in the coarsest picture of each image.</summary>
    readonly Dictionary<string, float> densities = [];

    public bool IsEmpty => locations.Count == 0;

    /// <param name="index">A catalogue.</param>
    /// <param name="home">The folder or the web address in which the catalogue's bundle files lie.</param>
    public void Add(CatalogueIndex index, string home)
    {
        labels.UnionWith(index.Labels);
        var bundles = index.Bundles.ToDictionary(bundle => bundle.Key, bundle => Locate(bundle.Key, bundle.Value, home));
        foreach (var asset in index.Assets)
        {
            if (!locations.TryGetValue(asset.Address, out var sameAddress)) locations[asset.Address] = sameAddress = new(1);
            sameAddress.RemoveAll(location => location.Info.Kind == asset.Kind);
            sameAddress.Add(new AssetLocation(asset, bundles[asset.Bundle]));
            if (asset.Picture is { } picture) densities[asset.Entry] = Math.Min(picture.Density, densities.GetValueOrDefault(asset.Entry, float.MaxValue));
        }
    }

    public AssetLocation? Find(string address, string kind) =>
        locations.GetValueOrDefault(address)?.Find(location => location.Info.Kind == kind);

    public float DensityOf(string entry) => densities.GetValueOrDefault(entry);

    /// <summary>What a key stands for: the assets with this address, or all that carry it as a label.</summary>
    public IReadOnlyList<AssetLocation> FindAll(string key)
    {
        if (locations.TryGetValue(key, out var sameAddress)) return sameAddress;
        if (!labels.Contains(key)) throw new InvalidKeyException(key);
        return [.. locations.Values.SelectMany(each => each).Where(location => location.Info.Labels.Contains(key))];
    }

    BundleLocation Locate(string name, BundleInfo info, string home)
    {
        if (installed.TryGetValue((name, info.Hash), out var here)) return here;
        var location = new BundleLocation(name, $"{home.TrimEnd('/')}/{info.File}", info);
        if (!location.IsRemote) installed[(name, info.Hash)] = location;
        return location;
    }
}
