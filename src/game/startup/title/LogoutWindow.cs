/*
 * Asks before leaving the account, and fetches the account's pair when the player wants to see it.
 * The window opens with the pair's area folded away; showInfoButton unfolds it and runs
 * UpdateUserData, which waits for the server, signs in and asks for the pair. The labels hold
 * either the pair or a placeholder, and SetButtons keeps copying and leaving in step with them.
 * Leaving itself is up to the caller, through confirmed.
 */
namespace Zuvanta.Startup;

/// <summary>Asks whether the player wants to leave the account, and shows on request the pair with which it can be taken up again.</summary>
public sealed class LogoutWindow() : SmallWindow("Title/logout")
{
    /// <summary>How much lower the window is while it doesn't show the pair.</summary>
    const float InfoHeight = 340;

    const string STR_ID_PASSWORD_GETTING = "(確認中...)", STR_ID_PASSWORD_ERROR = "(取得エラー)";

    LoginManager loginManager = null!;
    Action confirmed = null!;
    Label idText = null!, passwordText = null!;
    Button logoutButton = null!;
    Button[] copyButtons = [];
    bool isLoadUserData;

    protected override bool NeedsPlayer => false;

    protected override SEType CloseSound => SEType.s_cancel;

    public static LogoutWindow start(LoginManager loginManager, Action confirmed)
    {
        var window = start<LogoutWindow>();
        (window.loginManager, window.confirmed) = (loginManager, confirmed);
        return window;
    }

    protected override Button Build(SceneObject window)
    {
        var infoArea = window.Find("infoArea")!;
        infoArea.ActiveSelf = false;
        // The layout has the height of the unfolded window, so the share of the hidden area is
        // taken off here and given back by showInfoButton.
        window.Rect.Height -= InfoHeight;
        (idText, passwordText) = (infoArea.Find<Label>("id/text")!, infoArea.Find<Label>("password/text")!);
        copyButtons = [infoArea.Find<Button>("button_copy_ID")!, infoArea.Find<Button>("button_copy_Password")!];
        copyButtons[0].Bound = _ => Copy(idText.Text);
        copyButtons[1].Bound = _ => Copy(passwordText.Text);
        logoutButton = window.Find<Button>("button_logout")!;
        Let(logoutButton, SEType.s_ok01, () =>
        {
            // The window closes first, as confirmed may open a box of its own.
            stop();
            confirmed();
        });
        var showInfo = window.Find<Button>("showInfoButton")!;
        showInfo.Bound = _ =>
        {
            CommonSE.PlaySE(SEType.s_ok01);
            // Tested before the area is switched on, so that a second tap, say after a failed
            // request, doesn't add another 340.
            if (!infoArea.ActiveSelf) window.Rect.Height += InfoHeight;
            infoArea.ActiveSelf = true;
            Run(UpdateUserData());
        };
        return window.Find<Button>("button_cancel")!;
    }

    static void Copy(string text)
    {
        CommonSE.PlaySE(SEType.s_ok01);
        Clipboard.Text = text;
        MsgBox3.Note("クリップボードにコピーしました");
    }

    /// <summary>Fetches the pair after a new sign-in. Until it is there nobody can leave, as there would be no way back.</summary>
    Steps UpdateUserData()
    {
        // Stays true while a request runs and after it has succeeded. A failure resets it, so that
        // another tap tries again.
        if (isLoadUserData) yield break;
        isLoadUserData = true;
        SetButtons(false);
        idText.Text = passwordText.Text = STR_ID_PASSWORD_GETTING;
        bool isSignedIn = false;
        string? reason = null;
        yield return Wait.For(ServerLink.Await(error => reason = error));
        if (reason == null)
        {
            loginManager.LoginUserTest();
            yield return LoginManager.status;
            if (LoginManager.status.finished) yield return Wait.For(loginManager.DoLoginCoroutine(succeeded => isSignedIn = succeeded));
        }
        var pair = isSignedIn ? Client.Ask<OutGameAPIDataManager.UserCopyResponseFormat>(Client.PostUserCopyCoroutine) : null;
        if (pair != null) yield return pair;
        // No server, no sign-in and a reply without data all end here. Copying and leaving stay
        // disabled until a later try succeeds, since the labels now hold the error text.
        if (pair?.returnData is not { } reply)
        {
            idText.Text = passwordText.Text = STR_ID_PASSWORD_ERROR;
            isLoadUserData = false;
            yield break;
        }
        (idText.Text, passwordText.Text) = (reply.copy_user_id, reply.copy_password);
        SetButtons(true);
    }

    void SetButtons(bool usable)
    {
        logoutButton.Interactable = usable;
        foreach (var button in copyButtons) button.Interactable = usable;
    }
}
