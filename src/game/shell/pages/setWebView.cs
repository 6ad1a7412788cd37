namespace Zuvanta.Shell;

/// <summary>
/// Shows a page of text on its object: one of the game's own by its address in the content, or in the browser one of the web.
/// </summary>
public sealed class setWebView : Component
{
    SceneObject? page;

    /// <summary>The page that is opened next.</summary>
    public string myURL { get; set; } = "";

    public void invokeViewWeb()
    {
        destroyWebView();
        if (Uri.IsWellFormedUriString(myURL, UriKind.Absolute)) Desktop.OpenPage(myURL);
        else Run(Open());
    }

    public void destroyWebView()
    {
        StopRoutines();
        page?.Destroy();
        page = null;
    }

    protected override void OnDisable() => destroyWebView();

    Steps Open()
    {
        var text = Catalogue.Load<string>(myURL);
        yield return Wait.For(text);
        page = Stage.Place(PageText.Build(text.Result ?? "このページは、いま読めません。"), Object);
        text.Release();
    }
}
