/*
 * Collects the password and hands it to BattleMatchingWindow, which joins the room, or leads to
 * BattleFriendMakeRoomWindow. Neither way hides this page from here; only OnCancel does. OnStart
 * ties the text field to the button, so that the button works only while there is text.
 */
namespace Zuvanta.Online;

/// <summary>The first page of a match among friends: enter a room by its password, or open one.</summary>
public sealed class BattleFriendInputPasswordWindow : WaitingPage
{
    public required TextField inputPasswordText { get; init; }

    public required Button nextButton { get; init; }

    public static BattleFriendInputPasswordWindow GetInstance() => BattleNetworkManagger.GetInstance().Password;

    public void Show()
    {
        if (IsShow) return;
        Title = "友だち対戦";
        Open(null);
        inputPasswordText.Text = "";
        nextButton.Interactable = false;
        inputPasswordText.Focus();
    }

    public void OnEnter(SceneObject sender)
    {
        // Submitting from the field calls this directly, whatever the state of the button, so
        // empty text has to be turned away here too.
        if (inputPasswordText.Text.Length == 0) return;
        CommonSE.PlaySE(SEType.s_ok01);
        BattleMatchingWindow.ShowJoinRoom(inputPasswordText.Text);
    }

    public void OnMakeRoom(SceneObject sender)
    {
        CommonSE.PlaySE(SEType.s_ok01);
        BattleFriendMakeRoomWindow.GetInstance().Show();
    }

    public void OnCancel(SceneObject sender)
    {
        CommonSE.PlaySE(SEType.s_cancel);
        Hide(sender.Name);
    }

    protected override void OnStart()
    {
        inputPasswordText.Changed += OnInputFieldValueChanged;
        inputPasswordText.Submitted += _ => OnEnter(nextButton.Object);
    }

    void OnInputFieldValueChanged(string text) => nextButton.Interactable = text.Length > 0;
}
