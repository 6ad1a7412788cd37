namespace Zuvanta.Framework;

// Boxes in one call.
public sealed partial class MsgBox3
{
    /// <summary>What the player is told without a network.</summary>
    public const string NoNetworkTitle = "接続失敗", NoNetworkText = "通信状況を確認してから\n再度お試しください。";

    /// <summary>Opens a box with up to two buttons; without a title it has none. The listener gets the index of the pressed button.</summary>
    public static MsgBox3? Open(string title, string text, string[] buttonTexts, Action<int>? listener = null, MsgBoxSEType sound = MsgBoxSEType.ok)
    {
        var type = (MsgBoxType)(buttonTexts.Length + (title.Length > 0 ? (int)MsgBoxType.Title_0Button : 0));
        if (CreateInstance(type) is not { } box) return null;
        box.SetTitleText(title);
        box.SetText(text);
        for (int i = 0; i < buttonTexts.Length; i++) box.SetButtonText(i, buttonTexts[i], sound);
        if (listener != null) box.SetOnSelectListener(listener);
        box.Show();
        return box;
    }

    /// <summary>Tells the player something in passing: the one button only puts it away, and sounds like that.</summary>
    public static MsgBox3? Note(string text, Action<int>? listener = null) =>
        Open("", text, [GlobalStates.GetLocalizedString("CLOSE")], listener, MsgBoxSEType.cancel);

    /// <summary>Asks the player, and hands back the answer to wait for.</summary>
    public static Answer Ask(string title, string text, params string[] buttonTexts) => new(title, text, buttonTexts);

    /// <summary>Tells the player something that is closed by its one button.</summary>
    public static Answer Tell(string title, string text) => new(title, text, ["OK"]);

    /// <summary>There is no network: 1 tries again, anything else gives up.</summary>
    public static Answer AskToReconnect() => Ask(NoNetworkTitle, NoNetworkText, "キャンセル", "再接続");
}
