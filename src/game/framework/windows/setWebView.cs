namespace Zuvanta.Framework;

/// <summary>
/// Shows a page on its object: one of the game's own by its address in the content, or one of the game server by its path, as in "/rule/".
/// Any other page of the web opens in the browser.
/// </summary>
public sealed class setWebView : Component
{
    /// <summary>Seconds after which a page that hasn't come is given up.</summary>
    const float loadErrorSecond = 5;

    const string Missing = "このページは、いま読めません。\nしばらくしてから、もう一度お試しください。";

    SceneObject? page;

    /// <summary>The page that is opened next.</summary>
    public string myURL { get; set; } = "";

    /// <summary>Somebody is reading.</summary>
    public bool IsOpen => page != null;

    /// <summary>What stands over the page already, so that a page which begins with it doesn't say it twice.</summary>
    public string title { get; set; } = "";

    public void invokeViewWeb()
    {
        destroyWebView();
        string server = Connection.ServerURL;
        if (myURL.StartsWith('/')) Run(Fetch(server + myURL));
        else if (server.Length > 0 && myURL.StartsWith(server + "/", StringComparison.Ordinal)) Run(Fetch(myURL));
        else if (Uri.IsWellFormedUriString(myURL, UriKind.Absolute)) Desktop.OpenPage(myURL);
        else Run(Open());
    }

    public void destroyWebView()
    {
        StopRoutines();
        page?.Destroy();
        page = null;
    }

    protected override void OnDisable() => destroyWebView();

    Steps Fetch(string url)
    {
        var request = new WebRequest("GET", url) { Timeout = loadErrorSecond };
        request.SetHeader("Accept", "text/plain");
        request.Send();
        yield return Wait.Until(() => request.IsDone);
        Show(request is { Status: 200, Error: "" } ? request.Text : Missing);
    }

    Steps Open()
    {
        var text = Catalogue.Load<string>(myURL);
        yield return Wait.For(text);
        Show(text.Result ?? Missing);
        text.Release();
    }

    void Show(string text)
    {
        string heading = $"# {title}\n";
        if (text.StartsWith(heading, StringComparison.Ordinal)) text = text[heading.Length..].TrimStart();
        page = Stage.Place(PageText.Build(text), Object);
    }
}
