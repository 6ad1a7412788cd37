namespace Zuvanta.Framework;

/// <summary>The screen that fetches new content after the player has seen how much it is. Whatever fails can be tried again.</summary>
public sealed class Download : TransitionalScene
{
    public const string DOWNLOAD_LABEL = "download";

    public const string NextScene = "15_UserRegistrationMenu";

    readonly AssetHandles handleList = new();
    long downloadSize;
    bool isAccepted;
    bool isComplete;

    /// <summary>Progress of the present part.</summary>
    public required Picture meter { get; init; }

    /// <summary>Progress of the whole.</summary>
    public required Picture meterAll { get; init; }

    public required Label text { get; init; }

    public required Label errText { get; init; }

    public required SceneObject downloadButton { get; init; }

    protected override string? BackScene => Name;

    public void OnDownloadButtonClicked() => isAccepted = true;

    protected override void OnStart()
    {
        downloadButton.ActiveSelf = false;
        meter.Fill = meterAll.Fill = 0;
        Run(LoadCoroutine());
    }

    protected override void OnDestroy() => handleList.Release();

    Steps LoadCoroutine()
    {
        yield return Wait.For(GlobalStates.LoadGlobalDataFirstCoroutine(this));
        yield return Wait.For(StartFadeIn());
        // Without an answer from the server, the content that is there will do.
        yield return Wait.For(handleList.Keep(ContentServer.Update()));
        while (!isComplete)
        {
            var size = handleList.Keep(ContentServer.GetDownloadSize(DOWNLOAD_LABEL));
            yield return Wait.For(size);
            downloadSize = size.Result;
            text.Text = size.Error == null ? Format("size:{0:N0}", downloadSize) : "Asset GetSize Error: " + DOWNLOAD_LABEL;
            if (size.Error != null || downloadSize > 0) yield return Wait.For(AskCoroutine());
            if (size.Error == null) yield return Wait.For(DownloadCoroutine());
        }
        yield return Wait.For(GlobalStates.LoadGlobalDataCoroutine(this));
        while (true)
        {
            yield return Wait.For(StartFadeOut(NextScene));
            // Only if the next scene couldn't be shown does it go on here.
            yield return Wait.For(AskCoroutine());
        }
    }

    Steps AskCoroutine()
    {
        isAccepted = false;
        downloadButton.ActiveSelf = true;
        yield return Wait.Until(() => isAccepted);
        downloadButton.ActiveSelf = false;
        errText.Text = "";
    }

    /// <summary>Fetches the bundles one after the other. What has arrived before a failure stays.</summary>
    Steps DownloadCoroutine()
    {
        var locations = handleList.Keep(ContentServer.GetLocations(DOWNLOAD_LABEL));
        yield return Wait.For(locations);
        var groups = (locations.Result ?? []).GroupBy(static location => location.DependencyHashCode).ToArray();
        for (int i = 0; i < groups.Length; i++)
        {
            var part = handleList.Keep(ContentServer.Download(groups[i]));
            while (!part.IsDone)
            {
                ShowProgress(i, part.DownloadStatus.Percent, groups.Length);
                yield return Wait.Frame;
            }
            if (part.Error == null) continue;
            errText.Text = "ダウンロードできませんでした。\n通信状況を確認してから\n再度お試しください。";
            yield break;
        }
        isComplete = true;
        ShowProgress(groups.Length - 1, 1, groups.Length);
    }

    void ShowProgress(int index, float percent, int count)
    {
        meter.Fill = percent;
        meterAll.Fill = count > 0 ? (index + percent) / count : 1;
        text.Text = Format("size:{0:N0}\n{1:F2}％\n{2}/{3}", downloadSize, meterAll.Fill * 100, index + 1, count);
    }

    static string Format(string format, params object[] values) => string.Format(format, values);
}
