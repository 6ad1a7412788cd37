namespace Zuvanta.Shell;

/// <summary>The menu and everything that comes out of its drawers.</summary>
static class MenuTemplates
{
    public static void Register()
    {
        Template.Register("Panels/menu", MenuPanel.Build);
        Template.Register("Menu/settings", SettingsWindows.Settings);
        Template.Register("Menu/window-size", static () => SettingsWindows.Sizes(ScreenSettingWindow.Names));
        Template.Register("Menu/profile", ProfilePage.Build);
        Template.Register("Menu/hogyoku", ThingWindows.Gems);
        Template.Register("Menu/itemlist", ThingWindows.Items);
        Template.Register("Menu/birthday", ThingWindows.Birthday);
        Template.Register("Menu/account", AccountWindow.Build);
    }
}
