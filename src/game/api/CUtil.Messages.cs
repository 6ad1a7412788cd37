namespace Zuvanta;

// Boxes that many screens show.
public static partial class CUtil
{
    /// <summary>Tells that a request has failed, or without a status that there is no network. Button 1 tries again, 0 gives up.</summary>
    public static MsgBox3? showMsgForNetErr(OutGameAPIRequestStatus? status, Action<int> listener)
    {
        var (title, text) = status == null
            ? (MsgBox3.NoNetworkTitle, MsgBox3.NoNetworkText)
            : ("通信失敗", $"しばらくしてから再度お試しください。\n(status: {status.errorCode})");
        return MsgBox3.Open(title, text, ["キャンセル", "再接続"], listener);
    }

    /// <summary>This version of the game comes from no store, so the player is told where to look.</summary>
    public static void openStorePage() => ShowNoStore();

    /// <inheritdoc cref="openStorePage"/>
    public static void openManageSubscriptions() => ShowNoStore();

    static void ShowNoStore() =>
        MsgBox3.Note("ストアのページを開けません。\nゲームの入手元でご確認ください。");
}
