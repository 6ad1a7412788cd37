namespace Zuvanta.Platform;

/// <summary>A load that is under way or done. Everybody who asked for the same thing shares it, and each gives it back with <see cref="Release"/>.</summary>
public abstract class AssetHandle(string address) : IWaitable
{
    int users;
    Action? completed;

    public string Address { get; } = address;

    public LoadStatus Status { get; private set; }

    public bool IsDone => Status != LoadStatus.None;

    /// <summary>Somebody still holds it.</summary>
    public bool IsValid => users > 0;

    /// <summary>Why there is no result.</summary>
    public Exception? Error { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float Progress => IsDone ? 1 : MeasureProgress?.Invoke() ?? 0;

    /// <summary>What of it had to be fetched from the web, and how much has arrived.</summary>
    public DownloadStatus DownloadStatus => MeasureDownload?.Invoke() ?? new DownloadStatus(0, 0, IsDone);

    /// <summary><see cref="Catalogue.Slowness"/> still holds it back.</summary>
    internal abstract bool IsLate { get; }

    internal Func<float>? MeasureProgress { get; set; }

    internal Func<DownloadStatus>? MeasureDownload { get; set; }

    /// <summary>Whoever asks for the same thing now may share this load.</summary>
    internal virtual bool CanBeShared => Status != LoadStatus.Failed;

    /// <summary>Runs the action on the main thread once the load has ended, well or badly; at once when it already has.</summary>
    public void WhenDone(Action action)
    {
        if (IsDone) action();
        else completed += action;
    }

    /// <summary>Blocks until the load has ended.</summary>
    public abstract void Wait();

    /// <summary>Gives one hold back; what nobody holds is freed with the next <see cref="Catalogue.ReleaseUnused"/>.</summary>
    public void Release()
    {
        if (users == 0) throw new InvalidOperationException($"{Address} was released more often than it was loaded.");
        if (--users == 0) Free();
    }

    public override string ToString() => $"{Address} ({Status})";

    internal void Hold() => users++;

    /// <summary>Gives back what the result itself holds, when nobody holds the result any more.</summary>
    protected virtual void Free()
    {
    }

    protected void End(Exception? error)
    {
        Error = error;
        Status = error == null ? LoadStatus.Succeeded : LoadStatus.Failed;
        var actions = completed;
        completed = null;
        actions?.Invoke();
    }
}
