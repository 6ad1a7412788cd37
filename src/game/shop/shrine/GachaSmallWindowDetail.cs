/*
 * Opens a window with a web page about one offer, after a check of the network in Prepare; Fill
 * points the page at the offer's link.
 */
namespace Zuvanta.Shop;

/// <summary>Shows what an offer may bring, as the server tells this player.</summary>
public sealed class GachaSmallWindowDetail() : ShrineWindow("Main/Gacha/small_window_gachadetail")
{
    GachaInfoJSONFormat item = new();

    public static GachaSmallWindowDetail start(GachaInfoJSONFormat item)
    {
        var window = start<GachaSmallWindowDetail>();
        window.item = item;
        return window;
    }

    protected override Steps Prepare() => checkNetworkAsync();

    protected override Button Fill(SceneObject window)
    {
        // Address and title must be set before invokeViewWeb; the title is the layout's own, not
        // the offer's.
        var page = window.Find("main_small_window_scroll_forMainPanel")!.GetOrAdd<setWebView>();
        (page.myURL, page.title) = (item.linkUrl, window.Find<Label>("text_title")!.Text);
        page.invokeViewWeb();
        return window.Find<Button>("main_button_close")!;
    }
}
