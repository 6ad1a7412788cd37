using System.Globalization;

namespace Zuvanta.Startup;

/// <summary>The first page of a new player: a name in the ledger, or the pair with which an account is taken up again.</summary>
public sealed class UserCreationFirstPanel : TransitionalScene, IPressable
{
    const string Music = "39970021";
    const float RefusalSeconds = 1;

    bool validatingName, readEULA, readPrivacyPolicy;

    /// <summary>Whoever confirms a name agrees to the terms; false lets nobody do so who hasn't opened both pages.</summary>
    public bool skipReadingEULAAndPrivacy { get; init; } = true;

    /// <summary>Everything of this page.</summary>
    public required SceneObject namePanel { get; init; }

    /// <summary>The page on which the girl is chosen.</summary>
    public required SceneObject mainArea { get; init; }

    public required TextField nameInput { get; init; }
    public required Button nameConfirmButton { get; init; }

    /// <summary>Stamped as soon as there is a name.</summary>
    public required SceneObject seal { get; init; }

    /// <summary>How many letters there are, and may be.</summary>
    public required Label count { get; init; }

    bool HasName => nameInput.Text.Trim().Length > 0;

    /// <summary>Whoever taps beside the name, or once too often before it, can still type.</summary>
    public void OnPress(PointerEvent pointer)
    {
        // Windows over this page lie below it in the tree.
        if (namePanel.ActiveSelf && Pointers.Over?.GetInParents<SmallWindow>() == null) nameInput.Focus();
    }

    public void OnRelease(PointerEvent pointer) { }

    public void ValidateNameInput()
    {
        if (nameConfirmButton.Interactable) Run(CheckName());
    }

    public void ClickEULA()
    {
        CommonSE.PlaySE(SEType.s_ok01);
        readEULA = true;
        ActivateAgreeButton();
        Run(TypeAfter(PageWindow.start("利用規約", "pages/terms")));
    }

    public void ClickPrivacyPolicy()
    {
        CommonSE.PlaySE(SEType.s_ok01);
        readPrivacyPolicy = true;
        ActivateAgreeButton();
        Run(TypeAfter(PageWindow.start("プライバシーポリシー", "pages/privacy")));
    }

    /// <summary>Goes on to the choice of the girl.</summary>
    public void ConfirmNameInput()
    {
        namePanel.ActiveSelf = false;
        mainArea.ActiveSelf = true;
    }

    /// <summary>Back from the choice of the girl.</summary>
    public void ReturnToName()
    {
        CommonSE.PlaySE(SEType.s_return);
        mainArea.ActiveSelf = false;
        namePanel.ActiveSelf = true;
        nameInput.Focus();
    }

    public void ReturnToTitle()
    {
        CommonSE.PlaySE(SEType.s_return);
        Client.StopMusic();
        Run(StartFadeOut(loginSceneName));
    }

    public void ActivateRestorePanel()
    {
        CommonSE.PlaySE(SEType.s_ok01);
        Run(TypeAfter(RestoreWindow.start(this)));
    }

    /// <summary>Trades the pair for the account, keeps that on this machine and goes home with it.</summary>
    public Steps RestoreAccount(string id, string password, Action<bool> completed)
    {
        var status = new OutGameAPIRequestStatus<RebirthResponseFormat>();
        var connecting = ConnectEffect.start(ConnectEffect.Type.None);
        try
        {
            yield return Wait.For(Client.PostRebirth(id, password, status));
            yield return status;
        }
        finally
        {
            connecting.stop();
        }
        bool isRestored = status is { finished: true, failed: false, returnData: { } };
        completed(isRestored);
        if (!isRestored) yield break;
        var signIn = SignInServiceMod.instance!;
        signIn.ChangeUsernameAndPassword(status.returnData!.user_id, status.returnData.password);
        signIn.LoginUserButtonClick();
        BeginAuthorization(outGameSceneName);
    }

    protected override void OnStart()
    {
        Run(Open());
        Client.ClearMusic();
        Client.PlayMusic(Music);
        nameConfirmButton.Bound = _ => ValidateNameInput();
        nameInput.Submitted += _ => ValidateNameInput();
        nameInput.Changed += Filter;
        Filter(nameInput.Text);
    }

    /// <summary>A tap before the page can be reached would take the keys from the name.</summary>
    Steps Open()
    {
        yield return Wait.For(StartFadeIn());
        yield return Wait.Until(static () => Fade3.GetInstance() is not { IsBusy: true });
        nameInput.Focus();
    }

    /// <summary>Whoever has closed a window goes on with the name.</summary>
    Steps TypeAfter(SmallWindow window)
    {
        yield return window;
        if (namePanel.ActiveSelf) nameInput.Focus();
    }

    /// <summary>Letters that can't be shown are dropped while they are typed.</summary>
    void Filter(string text)
    {
        string shown = string.Concat(text.EnumerateRunes().Where(static rune => Fonts.CanDisplay(rune.Value)));
        if (shown != text) nameInput.Text = shown;
        int length = new StringInfo(shown).LengthInTextElements;
        count.Text = $"{length} / {nameInput.Edit.Limit}";
        seal.ActiveSelf = HasName;
        ActivateAgreeButton();
    }

    void ActivateAgreeButton() =>
        nameConfirmButton.Interactable = HasName && !validatingName && (skipReadingEULAAndPrivacy || readEULA && readPrivacyPolicy);

    /// <summary>Asks the server, which tells the player itself if the name can't be had.</summary>
    Steps CheckName()
    {
        validatingName = true;
        ActivateAgreeButton();
        CommonSE.PlaySE(SEType.s_ok01);
        string name = nameInput.Text.Trim();
        var status = new OutGameAPIRequestStatus<CheckUserOutput>();
        Client.CheckUserNamePost(status, name);
        yield return status;
        if (status.returnData is { result: true })
        {
            Client.SetUserNameInput(name);
            ConfirmNameInput();
        }
        else
        {
            if (status.failed) yield return MsgBox3.Tell(MsgBox3.NoNetworkTitle, MsgBox3.NoNetworkText);
            yield return Wait.Seconds(RefusalSeconds);
            // Closing the box that tells of it would take the keys away again.
            yield return Wait.Until(static () => Stage.Find<MsgBox3>() == null);
            nameInput.Focus();
        }
        validatingName = false;
        ActivateAgreeButton();
    }
}
