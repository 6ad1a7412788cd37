namespace Zuvanta.Shell;

/// <summary>The list of news and the page of each. After a sign-in it opens by itself if there is something that this machine has never heard of.</summary>
public sealed class NewsPanelController : MiniPanel, IPanel
{
    /// <summary>Opens a page outside of the game.</summary>
    const string InBrowser = "urlto://";

    /// <summary>What the check at the sign-in has brought, so that it isn't asked for twice.</summary>
    static NewsItem[]? fetched;

    /// <summary>Holds the list, with the animator that brings it in and out.</summary>
    public required SceneObject listFrame { get; init; }

    /// <summary>Holds the rows.</summary>
    public required SceneObject newsItems { get; init; }

    /// <summary>Seen when there are no news.</summary>
    public required SceneObject nothingText { get; init; }

    /// <summary>Holds the page that is open.</summary>
    public required SceneObject newsContents { get; init; }

    public required Label newsContentTitleHeader { get; init; }
    public required Label newsContentDateHeader { get; init; }
    public required Picture newsContentCategory { get; init; }
    public required setWebView webView { get; init; }

    /// <summary>Closes the list.</summary>
    public required Button closeButton { get; init; }

    /// <summary>Closes the page.</summary>
    public required Button backButton { get; init; }

    /// <summary>Builds a row for an entry; the second value tells whether it is new.</summary>
    public required Func<NewsItem, bool, SceneObject> buildRow { get; init; }

    public bool isHideBusy { get; private set; }

    /// <summary>The check at the sign-in. The home screen waits until the news have been read, or there are none.</summary>
    public static Steps StartForHome()
    {
        yield return Wait.For(Fetch());
        if (Remember(fetched ?? []) && SceneMenuButtonsController.instance?.Panels is { } panels)
        {
            panels.Show("news");
            yield break;
        }
        fetched = null;
        Client.FinishLoginNews();
    }

    public void hide()
    {
        if (!Object.IsActive || isHideBusy) return;
        isHideBusy = true;
        StopRoutines();
        Client.FinishLoginNews();
        Run(Leave());
    }

    /// <summary>Closes the list as the player does.</summary>
    public void Deactivate()
    {
        CommonSE.PlaySE(SEType.s_return);
        hide();
    }

    public void CloseNewsContent()
    {
        CommonSE.PlaySE(SEType.s_return);
        webView.destroyWebView();
        closeButton.Object.ActiveSelf = true;
        newsContents.Get<Animator>()!.SetTrigger("hideTrigger");
    }

    protected override void OnWake()
    {
        closeButton.Bound = _ => Deactivate();
        backButton.Bound = _ => CloseNewsContent();
    }

    protected override void OnEnable()
    {
        isHideBusy = false;
        // Lifting a panel over the others switches it off and on, so that this begins only once.
        if (!mpActivated) Run(LoadData());
    }

    protected override void OnDestroy() => Client.FinishLoginNews();

    /// <summary>Notes what there is, and tells whether any of it is heard of for the first time.</summary>
    static bool Remember(NewsItem[] news)
    {
        var known = SettingsSaveDataManager.LoadLocalSaveData().newsIDs;
        bool hasNew = false;
        foreach (var item in news) hasNew |= known.TryAdd(item.news_id, 1);
        if (hasNew) SettingsSaveDataManager.SaveLocalSaveData();
        return hasNew;
    }

    static Steps Fetch()
    {
        var status = Client.Ask<GetNewsAppInfoResponseFormat>(Client.GetNewsAppInfo);
        yield return Wait.For(ConnectEffect.During(status));
        fetched = status.returnData?.new_info;
    }

    Steps LoadData()
    {
        yield return Wait.Frame;
        if (fetched == null) yield return Wait.For(Fetch());
        var news = fetched ?? [];
        fetched = null;
        Remember(news);
        newsItems.DestroyChildren();
        foreach (var item in news) AddRow(item);
        nothingText.ActiveSelf = news.Length == 0;
        closeButton.Object.ActiveSelf = true;
        listFrame.Find("window")!.Rect.Height = NewsTemplate.HeightFor(news.Length);
        ActivateClickBlocker(null, showShadow: true);
        listFrame.Get<Animator>()!.SetTrigger("viewTrigger");
        BackKeyManager.Regist(closeButton, BackKeyManager.DELAY);
        BackKeyManager.Regist(backButton, BackKeyManager.DELAY);
    }

    void AddRow(NewsItem item)
    {
        var viewed = SettingsSaveDataManager.LoadLocalSaveData().viewedNewsItems;
        var row = Stage.Place(buildRow(item, !viewed.ContainsKey(item.news_id)), newsItems);
        // An entry without a page has been read with its title.
        if (item.news_url.Length == 0) MarkRead(item);
        else row.Get<Button>()!.Bound = _ =>
        {
            CommonSE.PlaySE(SEType.s_ok01);
            if (row.FindDeep("new") is { } mark) mark.ActiveSelf = false;
            OpenNewsContent(item);
        };
    }

    void OpenNewsContent(NewsItem item)
    {
        MarkRead(item);
        if (item.news_url.StartsWith(InBrowser, StringComparison.Ordinal))
        {
            Desktop.OpenPage(item.news_url[InBrowser.Length..]);
            return;
        }
        newsContentTitleHeader.Text = item.disp_title;
        newsContentDateHeader.Text = item.disp_date;
        newsContentCategory.Address = NewsTemplate.IconOf(item.category);
        // Its edge would look out behind the page.
        closeButton.Object.ActiveSelf = false;
        newsContents.Get<Animator>()!.SetTrigger("viewTrigger");
        (webView.title, webView.myURL) = (item.disp_title, item.news_url);
        webView.invokeViewWeb();
    }

    static void MarkRead(NewsItem item)
    {
        var saved = SettingsSaveDataManager.LoadLocalSaveData();
        if (!saved.viewedNewsItems.TryAdd(item.news_id, true)) return;
        SettingsSaveDataManager.SaveLocalSaveData();
    }

    Steps Leave()
    {
        listFrame.Get<Animator>()!.SetTrigger("hideTrigger");
        newsContents.Get<Animator>()!.SetTrigger("hideTrigger");
        webView.destroyWebView();
        yield return Wait.Seconds(WindowMoves.Seconds);
        DeactivateClickBlocker();
        Object.ActiveSelf = false;
    }
}
