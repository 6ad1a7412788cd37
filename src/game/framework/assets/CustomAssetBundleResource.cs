using System.Diagnostics;

namespace Zuvanta.Framework;

/// <summary>
/// One bundle in use, fetched from the web if need be. It is read through its cipher and never lies in the clear, neither
/// on disk nor as a whole in memory.
/// </summary>
public sealed class CustomAssetBundleResource(ProvideHandle handle, float timeout, int retryCount) : IBundleResource
{
    /// <summary>How often a download is looked at until it counts as stalled.</summary>
    const int StallChecks = 6;

    /// <summary>Seconds for which a download may hold up the whole game.</summary>
    const int LongestBlock = 9;

    readonly BundleLocation location = handle.Location;
    readonly long downloadSize = handle.Location.DownloadSize;
    readonly Stopwatch blocked = new(), sinceBlock = Stopwatch.StartNew();
    volatile WebRequest? download;
    volatile BundleFile? assetBundle;
    volatile QrvRequestData data = new();

    /// <summary>Share of a compressed bundle that has been expanded.</summary>
    volatile float expanded;

    public BundleFile? GetAssetBundle() => assetBundle;

    /// <summary>Opens the bundle on a worker thread; the handle hears of the end in any case.</summary>
    public void Fetch()
    {
        handle.ProgressCallback = GetProgress;
        handle.DownloadStatusCallback = GetDownloadStatus;
        handle.WaitForCompletionCallback = checkHangup;
        Task.Run(async () =>
        {
            try
            {
                assetBundle = await Open().ConfigureAwait(false);
                handle.Complete(this);
            }
            catch (Exception e)
            {
                handle.Complete(null, e);
            }
        });
    }

    public void Unload() => assetBundle?.Dispose();

    async Task<BundleFile> Open()
    {
        data = QrvRequestData.Parse(location.Info.RequestData);
        if (!location.IsRemote) return Read(location.Path, 0);

        string file = BundleCache.FileOf(location.Name, location.Info.Hash);
        if (BundleCache.Contains(location.Name, location.Info.Hash))
        {
            try
            {
                return Read(file, location.Info.Crc);
            }
            catch (InvalidDataException)
            {
                DebugLogger.LogWarning($"The cached bundle {location.Name} is damaged and is fetched again.");
                BundleCache.Remove(location.Name, location.Info.Hash);
            }
        }
        for (int retries = 1; ; retries++)
        {
            try
            {
                await Download(file).ConfigureAwait(false);
                if (data.IsCompressed) Expand(file);
                var bundle = Read(file, location.Info.Crc);
                Keep(file);
                return bundle;
            }
            catch (Exception e) when (e is not TimeoutException && retries <= retryCount)
            {
                DebugLogger.LogWarning($"Web request failed, retrying ({retries}/{retryCount})...\n{e.Message}");
            }
        }
    }

    /// <summary>Fetches the bundle into a file; a download that stands still is given up.</summary>
    async Task Download(string file)
    {
        var request = download = new WebRequest("GET", location.Path) { DownloadFile = file, IsResumable = true, Timeout = 0 };
        request.Send();
        // Several looks, because after a sleep of the computer the first one says nothing about the server.
        long arrived = 0;
        for (int idle = 0; await Task.WhenAny(request.Ended, Task.Delay(TimeSpan.FromSeconds(timeout / StallChecks))).ConfigureAwait(false) != request.Ended;)
        {
            idle = request.DownloadedBytes == arrived ? idle + 1 : 0;
            arrived = request.DownloadedBytes;
            if (idle >= StallChecks) request.Abort();
        }
        if (request.Error == WebRequest.AbortedError) throw new TimeoutException($"{location}: {request.Error}");
        if (request.Result != WebResult.Success) throw new IOException($"{location}: {request.Error}");
    }

    void Expand(string file)
    {
        string draft = file + ".tmp";
        try
        {
            using (var packed = data.Decipher(File.OpenRead(file), location.Path))
            using (var target = data.Decipher(File.Create(draft), location.Path))
                BundleCompression.Expand(packed, target, share => expanded = share);
            File.Move(draft, file, overwrite: true);
        }
        finally
        {
            File.Delete(draft);
        }
    }

    BundleFile Read(string file, uint crc)
    {
        if (!File.Exists(file)) throw new FileNotFoundException($"Not found file='{file}'");
        // A build may replace the file while the game runs, and a newer version may push it out of the cache.
        var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        return BundleFile.Open(data.Decipher(stream, location.Path), crc);
    }

    void Keep(string file)
    {
        BundleCache.Add(Path.GetDirectoryName(file)!);
        try
        {
            BundleCache.RemoveOthers(location.Name, location.Info.Hash);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            DebugLogger.LogWarning($"Old versions of {location.Name} stay in the cache: {e.Message}");
        }
    }

    float GetProgress()
    {
        float downloaded = download?.Progress ?? 0;
        return data.IsCompressed ? (downloaded + expanded) / 2 : downloaded;
    }

    DownloadStatus GetDownloadStatus() => assetBundle != null
        ? new(downloadSize, downloadSize, true)
        : new(downloadSize, Math.Min(download?.DownloadedBytes ?? 0, downloadSize), false);

    /// <summary>Called again and again while the game stands still for a load; ends a download that takes too long for that.</summary>
    bool checkHangup()
    {
        // A pause between the calls means that the game went on meanwhile.
        if (sinceBlock.Elapsed.TotalSeconds > 1) blocked.Reset();
        sinceBlock.Restart();
        blocked.Start();
        if (blocked.Elapsed.TotalSeconds > LongestBlock) download?.Abort();
        return assetBundle != null;
    }
}
