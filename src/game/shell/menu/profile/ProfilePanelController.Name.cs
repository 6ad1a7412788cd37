/*
 * Lets the player edit her name on the profile page and sends it to the server in two steps.
 * BindName wires the widgets once; the button on the plate opens the editor, while the confirm
 * button and submitting the field both end in SaveNameEdit. That starts SaveName, which has the
 * name checked, then changed, and holds savingName until it ends.
 */
namespace Zuvanta.Shell;

// A new name. The server says whether it may be had, before it is kept.
public sealed partial class ProfilePanelController
{
    SceneObject nameEditPanel = null!;
    TextField nameInput = null!;
    Button nameConfirmButton = null!;
    bool savingName;

    public void ActivateNameEditPanel()
    {
        if (m_mode != MODE_MAIN || nameEditPanel.ActiveSelf) return;
        PlayConfirmSE();
        ShowOnPage(nameEditPanel);
        // Starts again from the stored name, so an abandoned edit isn't carried over.
        nameInput.Text = Data.profile.player_name;
        nameInput.Edit.MoveTo(nameInput.Text.Length);
        nameInput.Focus();
    }

    public void SaveNameEdit()
    {
        // Submitting the field doesn't pass through the button, so blank names and a second save
        // are turned away here too.
        if (savingName || nameInput.Text.Trim().Length == 0) return;
        PlayConfirmSE();
        Run(SaveName(nameInput.Text.Trim()));
    }

    void BindName(SceneObject window)
    {
        nameEditPanel = window.Find("page/NameEditPanel")!;
        nameInput = nameEditPanel.FindDeep("nameInput")!.Get<TextField>()!;
        nameConfirmButton = nameEditPanel.Find<Button>("confirm")!;
        nameConfirmButton.Bound = _ => SaveNameEdit();
        nameInput.Submitted += _ => SaveNameEdit();
        nameInput.Changed += Filter;
        window.Find<Button>("plate/OpenNameEditButton")!.Bound = _ => ActivateNameEditPanel();
    }

    /// <summary>Letters that can't be shown are dropped while they are typed.</summary>
    void Filter(string text)
    {
        // Goes by runes, so that a letter made of two chars is kept or dropped whole.
        string shown = string.Concat(text.EnumerateRunes().Where(static rune => Fonts.CanDisplay(rune.Value)));
        if (shown != text) nameInput.Text = shown;
        nameConfirmButton.Interactable = shown.Trim().Length > 0;
    }

    Steps SaveName(string name)
    {
        savingName = true;
        try
        {
            var check = new OutGameAPIRequestStatus<CheckUserOutput>();
            Client.CheckUserNamePost(check, name);
            yield return Wait.For(ConnectEffect.During(check));
            // Leaves the editor open for another try; the finally block still clears savingName.
            if (check.returnData is not { result: true }) yield break;
            var change = Client.Ask<ChangeNameResponseFormat>(status => Client.ChangeUserNamePost(name, status));
            yield return Wait.For(ConnectEffect.During(change));
            if (change.returnData is { err: 0 }) playerNameText.Text = Data.profile.player_name = name;
            ShowOnPage(recordGroup);
        }
        finally
        {
            savingName = false;
        }
    }
}
