/*
 * Hides one menu button at the start, and again once the user's data has arrived. Begin moves the
 * mode from MODE_IN to MODE_MAIN, and OnEnable and OnDisable act only in these two.
 */
namespace Zuvanta.Shell;

/// <summary>Keeps a button of the menu hidden: there is nothing to restore.</summary>
public sealed class MenuButtonRestorationController : ControllerBase
{
    const string Button = "menu_panel/main_panel/button_group/menu_button_restoration";

    public static bool isRestoreActive => false;

    protected override void OnStart() => Run(Begin());

    protected override void OnEnable()
    {
        if (m_mode is MODE_MAIN or MODE_IN) Run(Begin());
    }

    protected override void OnDisable()
    {
        if (m_mode is MODE_MAIN or MODE_IN) aap().release(true);
    }

    Steps Begin()
    {
        setMode(MODE_IN);
        Hide();
        yield return Patience.Until(static () => OutGameAPIDataManager.instance is { userDataFromServer: not null });
        // Hidden a second time in case something switched the button on during the wait.
        Hide();
        setMode(MODE_MAIN);
    }

    void Hide()
    {
        if (Object.Find(Button) is { } button) button.ActiveSelf = isRestoreActive;
    }
}
