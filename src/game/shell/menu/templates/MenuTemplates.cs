namespace Zuvanta.Shell;

/// <summary>The menu and everything that comes out of its drawers.</summary>
static class MenuTemplates
{
    public static void Register()
    {
        Template.Register("Panels/menu", MenuPanel.Build);
        Template.Register("Menu/settings", SettingsWindows.Settings);
        Template.Register("Menu/window-size", static () => SettingsWindows.Sizes(ScreenSettingWindow.Names));
    }
}
