namespace Zuvanta.Shell;

/// <summary>A window with a page of text.</summary>
public sealed class PageWindow() : SmallWindow("Main/page")
{
    string title = "", address = "";
    SEType closeSound;

    protected override bool NeedsPlayer => false;

    protected override SEType CloseSound => closeSound;

    /// <param name="address">The page's address in the content.</param>
    public static PageWindow start(string title, string address, SEType closeSound = SEType.s_return)
    {
        var window = start<PageWindow>();
        (window.title, window.address, window.closeSound) = (title, address, closeSound);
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
