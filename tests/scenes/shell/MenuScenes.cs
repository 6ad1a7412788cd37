/*
 * Shows the menu of a new player, either at rest or on a tour through its drawers. Visit gives the
 * list of steps to Tour.Start, and House.At runs the walk after arriving at the menu, with the
 * pages of help already marked as shown.
 */
namespace Zuvanta.Scenes.ShellScenes;

/// <summary>
/// The steps form a chain: many press what the step before has opened, so a window must be closed
/// before the next drawer is pressed. A button that is not found is logged, and the walk goes on.
/// Pictures are named after the button with slashes turned into dashes, so "voice/plus" becomes
/// "voice-plus", and repeated buttons repeat the name.
/// </summary>
public static class MenuScenes
{
    /// <summary>What is pressed after each other, and how long it takes to show.</summary>
    static readonly (string Button, float Seconds)[] tour =
    [
        ("menu_button_settings", 1), ("voice/plus", 0.6f), ("setting_button_screen/button", 1), ("小さい/button", 1), ("ScreenSettingWindow/window/button_close", 0.6f), ("button_close", 0.6f),
        ("menu_button_profile", 1.5f), ("right", 0.6f), ("right", 0.6f), ("right", 0.6f), ("OpenShogoEditButton", 0.8f), ("Shogo2Button", 0.4f), ("OpenNameEditButton", 0.6f), ("editor_button_return", 0.6f), ("main_button_return", 1),
        ("menu_button_hogyoku", 1), ("button_close", 0.6f), ("menu_button_itemlist", 1), ("thing", 0.8f), ("main_button_close", 0.6f), ("button_close", 0.6f),
        ("menu_button_birthday", 1), ("month/up", 0.3f), ("day/up", 0.3f), ("registerButton", 0.8f), ("button1", 1.2f), ("menu_button_birthday", 1), ("button_close", 0.6f),
        ("menu_button_account", 1), ("userID/cover", 0.6f), ("delete", 0.8f), ("button0", 0.6f), ("button_close", 0.6f),
        ("menu_button_stamp", 1.2f), ("stampSlot2", 0.5f), ("row/stamp", 0.8f), ("button_ok", 0.6f), ("confirm", 0.8f),
        ("menu_button_information", 1), ("license", 1), ("main_button_close", 0.6f), ("button_close", 0.6f), ("menu_button_help", 1), ("main_button_close", 0.6f),
        ("menu_button_howto", 1), ("movie", 2), ("film_button_skip", 1), ("button0", 1), ("rule", 1), ("main_button_close", 0.6f), ("yaku", 1), ("small_window_yaku/window/button_close", 0.6f), ("qa", 1), ("main_button_close", 0.6f), ("button_close", 0.6f),
    ];

    [TestScene("menu", "the menu as a new player finds it, with a server of its own")]
    public static SceneObject Menu() => House.At("menu");

    [TestScene("menu-tour", "opens every drawer of the menu; with --shots it saves a picture of each")]
    public static SceneObject Visit() => House.At("menu", Tour.Start("menu", tour));
}
