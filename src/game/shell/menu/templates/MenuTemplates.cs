/*
 * Binds the names by which windows are asked for to the functions that build them, plus one
 * license text in Catalogue. Each name must match the one its user passes:
 * BirthdayPanelController, for one, hands "Menu/birthday" to its base.
 */
namespace Zuvanta.Shell;

/// <summary>The menu and everything that comes out of its drawers.</summary>
static class MenuTemplates
{
    public static void Register()
    {
        Template.Register("Panels/menu", MenuPanel.Build);
        // The file is read when the lambda runs, not here, so a missing license.txt throws only at
        // that time.
        Catalogue.Register("pages/license", static () => File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "pages", "license.txt")));
        // Build has an out parameter, so it needs a lambda that discards it.
        Template.Register("Main/StreamingVideoWindow", static () => RuleFilmTemplate.Build(out _));
        Template.Register("Menu/settings", SettingsWindows.Settings);
        // Sizes takes the names as an argument; the lambda reads them when it runs.
        Template.Register("Menu/window-size", static () => SettingsWindows.Sizes(ScreenSettingWindow.Names));
        Template.Register("Menu/profile", ProfilePage.Build);
        Template.Register("Menu/hogyoku", ThingWindows.Gems);
        Template.Register("Menu/itemlist", ThingWindows.Items);
        Template.Register("Menu/birthday", ThingWindows.Birthday);
        Template.Register("Menu/account", AccountWindow.Build);
        Template.Register("Menu/stamp", StampWindows.Setting);
        Template.Register("Menu/stamp-swap", StampWindows.Swap);
        Template.Register("Menu/information", ReadingWindows.Information);
        Template.Register("Menu/howto", ReadingWindows.HowTo);
        Template.Register("Menu/yaku", ReadingWindows.Yaku);
    }
}
