namespace Zuvanta.Platform;

/// <summary>The catalogue's side of opening one bundle: the provider reads from it what is wanted and reports to it how far it is.</summary>
public sealed class ProvideHandle(BundleLocation location)
{
    readonly TaskCompletionSource<BundleFile> opened = new(TaskCreationOptions.RunContinuationsAsynchronously);
    int readers;

    public BundleLocation Location { get; } = location;

    /// <summary>Answers the share that is done, from 0 to 1.</summary>
    public Func<float>? ProgressCallback { get; set; }

    public Func<DownloadStatus>? DownloadStatusCallback { get; set; }

    /// <summary>Called again and again while somebody blocks until the bundle is open; answers whether it is.</summary>
    public Func<bool>? WaitForCompletionCallback { get; set; }

    internal Task<BundleFile> Opened => opened.Task;

    internal float Progress => Opened.IsCompleted ? 1 : ProgressCallback?.Invoke() ?? 0;

    internal DownloadStatus DownloadStatus => DownloadStatusCallback?.Invoke() ?? new DownloadStatus(0, 0, Opened.IsCompleted);

    internal IBundleResource? Resource { get; private set; }

    /// <summary>The bundle is still being opened, or somebody reads from it.</summary>
    internal bool IsBusy => !Opened.IsCompleted || Volatile.Read(ref readers) > 0;

    public void Complete(IBundleResource? resource, Exception? error = null)
    {
        Resource = resource;
        if (error == null && resource?.GetAssetBundle() is { } bundle) opened.TrySetResult(bundle);
        else opened.TrySetException(error ?? new InvalidDataException($"There is no bundle at {Location}."));
    }

    internal void AddReader() => Interlocked.Increment(ref readers);

    internal void RemoveReader() => Interlocked.Decrement(ref readers);
}
