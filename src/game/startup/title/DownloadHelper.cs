namespace Zuvanta.Startup;

/// <summary>Fetches the content that a server offers beyond this copy of the game. What has arrived before a failure stays, so that the next try goes on from there.</summary>
public sealed class DownloadHelper : Component
{
    readonly AssetHandles handleList = new();

    /// <summary>Progress of the whole, and of the present part.</summary>
    public required Picture meterAll { get; init; }

    /// <inheritdoc cref="meterAll"/>
    public required Picture meter { get; init; }

    public required Label valueTMP { get; init; }

    /// <summary>Seen while something is fetched.</summary>
    public required SceneObject DownloadBar { get; init; }

    /// <summary>Bytes that are still to be fetched.</summary>
    public long download_size { get; private set; }

    /// <summary>The last download has brought everything.</summary>
    public bool isGood { get; private set; }

    /// <summary>Finds out how much there is to fetch. Without an answer, the content that is there will do.</summary>
    public Steps checkSize()
    {
        download_size = 0;
        if (ContentServer.Url == null) yield break;
        yield return Wait.For(handleList.Keep(ContentServer.Update()));
        var size = handleList.Keep(ContentServer.GetDownloadSize(Download.DOWNLOAD_LABEL));
        yield return Wait.For(size);
        if (size.Error == null) download_size = size.Result;
    }

    /// <summary>Fetches one bundle after the other.</summary>
    public Steps download()
    {
        isGood = false;
        DownloadBar.ActiveSelf = Desktop.KeepsScreenOn = true;
        try
        {
            var locations = handleList.Keep(ContentServer.GetLocations(Download.DOWNLOAD_LABEL));
            yield return Wait.For(locations);
            var groups = (locations.Result ?? []).GroupBy(static location => location.DependencyHashCode).ToArray();
            for (int i = 0; i < groups.Length; i++)
            {
                var part = handleList.Keep(ContentServer.Download(groups[i]));
                while (!part.IsDone)
                {
                    Show(i, part.DownloadStatus.Percent, groups.Length);
                    yield return Wait.Frame;
                }
                if (part.Error != null) yield break;
                Show(i, 1, groups.Length);
            }
            isGood = true;
        }
        finally
        {
            DownloadBar.ActiveSelf = Desktop.KeepsScreenOn = false;
        }
    }

    protected override void OnDestroy() => handleList.Release();

    void Show(int index, float percent, int count)
    {
        meter.Fill = percent;
        meterAll.Fill = (index + percent) / count;
        valueTMP.Text = $"{meterAll.Fill * 100:F2}%";
    }
}
