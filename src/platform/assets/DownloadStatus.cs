namespace Zuvanta.Platform;

/// <summary>How much of a download has arrived.</summary>
public readonly record struct DownloadStatus(long TotalBytes, long DownloadedBytes, bool IsDone)
{
    /// <summary>From 0 to 1.</summary>
    public float Percent => TotalBytes > 0 ? (float)DownloadedBytes / TotalBytes : IsDone ? 1 : 0;

    public static DownloadStatus operator +(DownloadStatus one, DownloadStatus other) =>
        new(one.TotalBytes + other.TotalBytes, one.DownloadedBytes + other.DownloadedBytes, one.IsDone && other.IsDone);
}
