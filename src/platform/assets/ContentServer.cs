using System.Net;

namespace Zuvanta.Platform;

/// <summary>Content that a server offers beyond what came with the game: newer catalogues, and the bundles they name. For the main thread.</summary>
public static class ContentServer
{
    const string Variable = "ZUVANTA_CONTENT_SERVER";

    static byte[]? newest;

    /// <summary>The web address of the folder with the server's catalogue; none when all content came with the game.</summary>
    public static string? Url { get; set; } = Environment.GetEnvironmentVariable(Variable) is { Length: > 0 } chosen ? chosen : null;

    static string KeptCatalogue => Path.Combine(UserFolder.Cache, "content", CatalogueIndex.FileName);

    /// <summary>Takes a server that the game has found, unless the player has chosen another one; what was taken over from it before counts at once.</summary>
    public static void Find(string url)
    {
        if (Url != null) return;
        Url = url;
        AddTo(Catalogue.Locations);
    }

    /// <summary>The result names the catalogues of which the server has a newer version.</summary>
    public static AssetHandle<IReadOnlyList<string>> CheckForUpdates() => new("catalogue updates", FindUpdates());

    /// <summary>Takes over the newest catalogue that the server has; the result tells whether there was one.</summary>
    public static AssetHandle<bool> Update()
    {
        var handle = new AssetHandle<bool>("catalogue update", KeepNewest());
        handle.WhenDone(() =>
        {
            if (handle.Result) AddTo(Catalogue.Locations);
        });
        return handle;
    }

    /// <summary>Bytes that are still to be fetched for an address or a label.</summary>
    public static AssetHandle<long> GetDownloadSize(string key) =>
        new(key, Ask(() => BundlesOf(Catalogue.Locations.FindAll(key)).Sum(bundle => bundle.DownloadSize)));

    /// <summary>What an address or a label stands for.</summary>
    public static AssetHandle<IReadOnlyList<AssetLocation>> GetLocations(string key) => new(key, Ask(() => Catalogue.Locations.FindAll(key)));

    /// <summary>Fetches all bundles that these assets need.</summary>
    public static AssetHandle<BundleFile[]> Download(IEnumerable<AssetLocation> locations)
    {
        ProvideHandle[] bundles = [.. BundlesOf(locations).Select(Catalogue.Bundles.Open)];
        return new AssetHandle<BundleFile[]>(string.Join(", ", bundles.Select(bundle => bundle.Location.Name)), Task.WhenAll(bundles.Select(bundle => bundle.Opened)))
        {
            MeasureProgress = () => bundles.Average(bundle => bundle.Progress),
            MeasureDownload = () => bundles.Aggregate(new DownloadStatus(0, 0, true), (sum, bundle) => sum + bundle.DownloadStatus),
        };
    }

    /// <summary>Adds the catalogue that was last taken over from the server.</summary>
    internal static void AddTo(LocationTable table)
    {
        if (Url != null && ReadKept() is { } index) table.Add(index, Url);
    }

    static CatalogueIndex? ReadKept()
    {
        try
        {
            return File.Exists(KeptCatalogue) ? CatalogueIndex.Read(KeptCatalogue) : null;
        }
        catch (InvalidDataException e)
        {
            Log.Warning($"{e.Message} It is fetched again with the next update.");
            return null;
        }
    }

    static async Task<IReadOnlyList<string>> FindUpdates()
    {
        if (Url == null) return [];
        string address = $"{Url.TrimEnd('/')}/{CatalogueIndex.FileName}";
        var request = new WebRequest("GET", address);
        request.Send();
        await request.Ended.ConfigureAwait(false);
        // Most servers have only players, and no content.
        if (request.Status == (int)HttpStatusCode.NotFound) return [];
        if (request.Result != WebResult.Success) throw new IOException($"{address}: {request.Error}");

        string version = CatalogueIndex.Parse(request.Data, address).Version;
        bool isNew = ReadKept()?.Version != version;
        newest = isNew ? request.Data : null;
        return isNew ? [address] : [];
    }

    static async Task<bool> KeepNewest()
    {
        if (newest == null) await FindUpdates().ConfigureAwait(false);
        if (newest == null) return false;
        SafeFile.Write(KeptCatalogue, newest);
        newest = null;
        return true;
    }

    static IEnumerable<BundleLocation> BundlesOf(IEnumerable<AssetLocation> locations) =>
        locations.Select(location => location.Bundle).DistinctBy(bundle => bundle.Path);

    static Task<T> Ask<T>(Func<T> answer)
    {
        try
        {
            return Task.FromResult(answer());
        }
        catch (InvalidKeyException e)
        {
            return Task.FromException<T>(e);
        }
    }
}
