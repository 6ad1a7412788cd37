/*
 * Keeps one web page at a time: OpenPanel makes it, ClosePanel takes it down, and page is null
 * while there is none.
 */
namespace Zuvanta.Debug;

/// <summary>Opens and closes a page from the web.</summary>
public sealed class TestWebview : Component
{
    const float Margin = 100;

    setWebView? page;

    public required string url;

    public void OpenPanel()
    {
        if (page != null) return;
        page = new setWebView { myURL = url };
        Stage.Place(new SceneObject("WebViewObject") { Place = Place.Fill(Margin, Margin, Margin, Margin), Components = { page } }, Object);
        page.invokeViewWeb();
        Run(TellWhenLoaded(page));
    }

    public void ClosePanel()
    {
        if (page == null) return;
        page.destroyWebView();
        page.Object.Destroy();
        page = null;
    }

    Steps TellWhenLoaded(setWebView opened)
    {
        // Closing the page early must end the wait too; otherwise it would go on for a page that
        // never opens.
        yield return Wait.Until(() => opened.IsOpen || !opened.Exists());
        if (opened.IsOpen) DebugLogger.Log($"CallOnLoaded[{url}]");
    }
}
