namespace Zuvanta.Shell;

/// <summary>A window with a page of text.</summary>
public sealed class PageWindow() : SmallWindow("Main/page")
{
    string title = "", address = "";
    SEType closeSound;
    bool needsNetwork;

    protected override bool NeedsPlayer => false;

    protected override SEType CloseSound => closeSound;

    /// <param name="address">The page's address in the content.</param>
    /// <param name="needsNetwork">Without a network it doesn't open, and the player may try again.</param>
    public static PageWindow start(string title, string address, SEType closeSound = SEType.s_return, bool needsNetwork = false)
    {
        var window = start<PageWindow>();
        (window.title, window.address, window.closeSound, window.needsNetwork) = (title, address, closeSound, needsNetwork);
        return window;
    }

    protected override Steps Prepare() => needsNetwork ? checkNetworkAsync() : base.Prepare();

    protected override Button Build(SceneObject window)
    {
        window.Find<Label>("text_title")!.Text = title;
        var view = window.Find<setWebView>("webViewSpace")!;
        (view.title, view.myURL) = (title, address);
        view.invokeViewWeb();
        return window.Find<Button>("main_button_close")!;
    }
}
