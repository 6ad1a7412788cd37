/*
 * Offers logout, clearing the cache and contact, and passes each choice on to TitleMenu. Build
 * takes its handlers from menu, so start must have set that before Build runs.
 */
namespace Zuvanta.Startup;

/// <summary>The menu of the title.</summary>
public sealed class TitleMenuWindow() : SmallWindow("Title/menu")
{
    TitleMenu menu = null!;

    protected override bool NeedsPlayer => false;

    protected override SEType CloseSound => SEType.s_cancel;

    public static TitleMenuWindow start(TitleMenu menu)
    {
        var window = start<TitleMenuWindow>();
        window.menu = menu;
        return window;
    }

    protected override Button Build(SceneObject window)
    {
        LetChoose(window.Find<Button>("title_button_logout"), SEType.s_ok01, menu.onLogout);
        LetChoose(window.Find<Button>("title_button_clearCache"), SEType.s_ok01, menu.ClearCache);
        LetChoose(window.Find<Button>("title_button_contact"), SEType.s_ok01, TitleMenu.onInformation);
        if (GlobalStates.IsDataLoaded) LeaveOutCache(window);
        return window.Find<Button>("title_button_none")!;
    }

    /// <summary>What has been loaded from the downloads is in use, so that they stay until the next run.</summary>
    static void LeaveOutCache(SceneObject window)
    {
        SceneObject cache = window.Find("title_button_clearCache")!, contact = window.Find("title_button_contact")!;
        cache.ActiveSelf = false;
        // Closes the gap by one row: with the cache button at -100 and contact at -220, the window
        // loses 120. The distance has to be read before contact moves into the other's place, or
        // it would be gone.
        window.Rect.Height -= cache.Rect.LocalPosition.Y - contact.Rect.LocalPosition.Y;
        contact.Rect.Place = cache.Rect.Place;
    }
}
