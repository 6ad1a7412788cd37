using System.Diagnostics;

namespace Zuvanta.Framework;

/// <summary>
/// One bundle in use, fetched from the web if need be. It is read through its cipher and never lies in the clear, neither
/// on disk nor as a whole in memory.
/// </summary>
public sealed class CustomAssetBundleResource(ProvideHandle provideHandle, float timeout, int retryCount) : IBundleResource
{
    /// <summary>How often a download is looked at until it counts as stalled.</summary>
    const int StallChecks = 6;

    /// <summary>Whole seconds for which a download may hold up the game.</summary>
    const int LongestBlock = 9;

    /// <summary>Of the progress of a compressed bundle; the rest is its expansion.</summary>
    const float ShareOfDownload = 0.25f;

    readonly BundleLocation location = provideHandle.Location;
    readonly long m_BytesToDownload = provideHandle.Location.DownloadSize;
    readonly Stopwatch waitTime = new(), sinceWait = Stopwatch.StartNew();
    volatile WebRequest? requestOperation;
    volatile BundleFile? assetBundle;
    volatile QrvRequestData requestData = new();

    /// <summary>Share of a compressed bundle that has been expanded.</summary>
    volatile float progress;

    public BundleFile? GetAssetBundle() => assetBundle;

    /// <summary>Opens the bundle on a worker thread; the handle hears of the end in any case.</summary>
    public void Fetch()
    {
        provideHandle.ProgressCallback = GetProgress;
        provideHandle.DownloadStatusCallback = GetDownloadStatus;
        provideHandle.WaitForCompletionCallback = checkHangup;
        Task.Run(async () =>
        {
            try
            {
                assetBundle = await Open().ConfigureAwait(false);
                provideHandle.Complete(this);
            }
            catch (Exception e)
            {
                provideHandle.Complete(null, e);
            }
        });
    }

    public void Unload() => assetBundle?.Dispose();

    async Task<BundleFile> Open()
    {
        requestData = QrvRequestData.Parse(location.Info.RequestData);
        if (!location.IsRemote) return DecryptAndLoadAssetBundle(location.Path, 0);

        string cachePath = BundleCache.FileOf(location.Name, location.Info.Hash);
        if (BundleCache.Contains(location.Name, location.Info.Hash))
        {
            try
            {
                return DecryptAndLoadAssetBundle(cachePath, location.Info.Crc);
            }
            catch (InvalidDataException)
            {
                DebugLogger.LogWarning("The cached AssetBundle will be cleared from the cache and re-downloaded. Retrying...");
                BundleCache.Remove(location.Name, location.Info.Hash);
            }
        }
        for (int retries = 1; ; retries++)
        {
            try
            {
                await BeginWebRequestOperation(cachePath).ConfigureAwait(false);
                if (requestData.isRecompress) CryptorStream(cachePath);
                var bundle = DecryptAndLoadAssetBundle(cachePath, location.Info.Crc);
                AddCacheAtPath(Path.GetDirectoryName(cachePath)!);
                return bundle;
            }
            catch (Exception e) when (e is not TimeoutException && retries <= retryCount)
            {
                DebugLogger.LogWarning($"Web request failed, retrying ({retries}/{retryCount})...\n{e.Message}");
            }
        }
    }

    /// <summary>Fetches the bundle into a file; a download that stands still is given up.</summary>
    async Task BeginWebRequestOperation(string cachePath)
    {
        var request = requestOperation = new WebRequest("GET", location.Path) { DownloadFile = cachePath, IsResumable = true, Timeout = 0 };
        request.Send();
        // Several looks, because after a sleep of the computer the first one says nothing about the server.
        long arrived = 0;
        for (int idle = 0; await Task.WhenAny(request.Ended, Task.Delay(TimeSpan.FromSeconds(timeout / StallChecks))).ConfigureAwait(false) != request.Ended;)
        {
            idle = request.DownloadedBytes == arrived ? idle + 1 : 0;
            arrived = request.DownloadedBytes;
            if (idle >= StallChecks) request.Abort();
        }
        if (request.Error == WebRequest.AbortedError)
            throw new TimeoutException($"{location}: {(waitTime.Elapsed.Seconds > LongestBlock ? $"Time out {waitTime.Elapsed.Seconds}" : request.Error)}");
        if (request.Result != WebResult.Success) throw new IOException($"{location}: {request.Error}");
    }

    /// <summary>Expands a compressed bundle in its file, from cipher to cipher.</summary>
    void CryptorStream(string cachePath)
    {
        string draft = cachePath + ".tmp";
        try
        {
            using (var packed = requestData.Decipher(File.OpenRead(cachePath), location.Path))
            using (var target = requestData.Decipher(File.Create(draft), location.Path))
                BundleCompression.Expand(packed, target, share => progress = share);
            File.Move(draft, cachePath, overwrite: true);
        }
        finally
        {
            File.Delete(draft);
        }
    }

    BundleFile DecryptAndLoadAssetBundle(string path, uint crc)
    {
        if (!File.Exists(path)) throw new FileNotFoundException($"Not found file='{path}'");
        // A build may replace the file while the game runs, and a newer version may push it out of the cache.
        var fileStream = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        return BundleFile.Open(requestData.Decipher(fileStream, location.Path), crc);
    }

    /// <summary>Makes the fetched version count as there, in place of all older ones.</summary>
    void AddCacheAtPath(string folder)
    {
        BundleCache.Add(folder);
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
        float downloaded = requestOperation?.Progress ?? 0;
        return requestData.isRecompress ? float.Lerp(progress, downloaded, ShareOfDownload) : downloaded;
    }

    DownloadStatus GetDownloadStatus() => new(m_BytesToDownload, (long)(GetProgress() * m_BytesToDownload), assetBundle != null);

    /// <summary>Called again and again while the game stands still for a load; ends a download that takes too long for that.</summary>
    bool checkHangup()
    {
        // A pause between the calls means that the game went on meanwhile.
        if (sinceWait.Elapsed.TotalSeconds > 1) waitTime.Reset();
        sinceWait.Restart();
        waitTime.Start();
        if (waitTime.Elapsed.Seconds > LongestBlock) requestOperation?.Abort();
        return assetBundle != null;
    }
}
