namespace Zuvanta.Items;

/// <summary>The windows and icons of items by their addresses.</summary>
static class ItemTemplates
{
    public static void Register()
    {
        Template.Register("Main/Common/small_window_receiveitem", ItemWindows.Received);
        Template.Register("Main/small_window_itemInfo", ItemWindows.Info);
        ItemIcons.Register();
        PriceTemplates.Register();
        Template.Register("FudaePreviewBack", ItemWindows.CardArt);
    }
}
