namespace Zuvanta.Shell;

/// <summary>A window with a page of text.</summary>
public sealed class PageWindow() : SmallWindow("Main/page")
{
    string title = "", address = "";

    protected override bool NeedsPlayer => false;

    /// <param name="address">The page's address in the content.</param>
    public static PageWindow start(string title, string address)
    {
        var window = start<PageWindow>();
        (window.title, window.address) = (title, address);
        return window;
    }

    protected override Button Build(SceneObject window)
    {
        window.Find<Label>("text_title")!.Text = title;
        var view = window.Find<setWebView>("webViewSpace")!;
        (view.title, view.myURL) = (title, address);
        view.invokeViewWeb();
        return window.Find<Button>("main_button_close")!;
    }
}
