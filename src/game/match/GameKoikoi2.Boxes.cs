namespace Zuvanta.Match;

// What the player is told when the match can't go on, or when a request has failed.
public sealed partial class GameKoikoi2
{
    const string PeriodOverMessage = "イベント開催期間は終了しました。", RetryText = "リトライ";

    /// <summary>The match ends here: the table is about to be left, or will be when a message is closed.</summary>
    bool isLeaving;

    static string CloseText => GlobalStates.GetLocalizedString("CLOSE");

    /// <summary>Tells why the match ends and leaves the table: after some seconds, or, for 0, when the player closes the box.</summary>
    public void NetworkErrorMsgBox(string message, float reconnectTime)
    {
        isLeaving = true;
        if (reconnectTime > 0)
        {
            ShowBox(MsgBox3.Create_0Button(), message, static _ => { });
            Run(SceneBackLaterCoroutine(reconnectTime));
        }
        else ShowBox(MsgBox3.Create_1Button(), message, _ => SceneBack(), (CloseText, MsgBoxSEType.cancel));
    }

    /// <summary>Goes on when the player wants to try again.</summary>
    public static Steps NetworkErrorMsgBoxRetryCoroutine(string message) =>
        AskCoroutine(MsgBox3.Create_1Button(), message, static _ => { }, (RetryText, MsgBoxSEType.ok));

    /// <summary>The same with a way out; tells the choice: 0 to try again, 1 to leave.</summary>
    public static Steps NetworkErrorMsgBoxRetryCacelCoroutine(string message, Action<int> returnFunc) =>
        AskCoroutine(MsgBox3.Create_2Buttons(), message, returnFunc, (RetryText, MsgBoxSEType.ok), (CloseText, MsgBoxSEType.cancel));

    static Steps AskCoroutine(MsgBox3? box, string message, Action<int> answer, params (string Text, MsgBoxSEType Sound)[] buttons)
    {
        bool isClosed = false;
        ShowBox(box, message, choice =>
        {
            answer(choice);
            isClosed = true;
        }, buttons);
        yield return Wait.Until(() => isClosed);
    }

    Steps SceneBackLaterCoroutine(float seconds)
    {
        yield return Wait.Seconds(seconds);
        SceneBack();
    }

    static void ShowBox(MsgBox3? box, string message, Action<int> listener, params ReadOnlySpan<(string Text, MsgBoxSEType Sound)> buttons)
    {
        if (box == null)
        {
            // Without boxes the game must still go on.
            Log.Error(message);
            listener(0);
            return;
        }
        box.SetText(message);
        for (int i = 0; i < buttons.Length; i++) box.SetButtonText(i, buttons[i].Text, buttons[i].Sound);
        box.SetOnSelectListener(listener);
        box.Show();
    }
}
