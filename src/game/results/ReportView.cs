namespace Zuvanta.Results;

/// <summary>Lets the player report the opponent of an online match who has behaved badly.</summary>
public sealed class ReportView() : SmallWindow("Result/report")
{
    /// <summary>The reasons by the names of their buttons.</summary>
    public static readonly (string Name, string Text)[] Reasons = [("stalling", "わざと待たせる"), ("stamps", "スタンプでの嫌がらせ"), ("name", "不適切な名前"), ("cheating", "不正行為")];

    /// <summary>Opens the window; without a network there is only a message.</summary>
    public static void Show()
    {
        if (Reachability.CanReach(OutGameAPIDataManager.serverURL)) start<ReportView>();
        else MsgBox3.Note("ネットワークに接続されていません");
    }

    protected override Button Build(SceneObject window)
    {
        var room = GlobalStates.networkDataRoomObj;
        string target = room.GetNextUID(GlobalStates.networkDataUserInfo.user_id);
        window.Find<Label>("text")!.Text = $"{room.GetUserDataWithUID(target)?.name}さんについて";
        foreach (var (name, _) in Reasons) window.Find<Button>("reasons/" + name)!.Bound = _ => Run(Send(room.room_id, target, name));
        return window.Find<Button>("main_button_close")!;
    }

    Steps Send(string room, string target, string reason)
    {
        if (m_mode != MODE_MAIN) yield break;
        CommonSE.PlaySE(SEType.s_ok01);
        yield return Wait.For(Client.AskUntilDone<ReportResponse>(status => Client.Report(status, room, target, reason), static reply => reply.err, out var report));
        if (report.returnData == null) yield break;
        stop();
        MsgBox3.Note("ご報告ありがとうございます。");
    }
}
