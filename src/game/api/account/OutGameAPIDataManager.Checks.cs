using System.Text;

namespace Zuvanta.Api;

// Whether the game can be played now: maintenance and new versions.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>Seconds that <see cref="CheckServerStatus"/> waits for the server.</summary>
    const float CheckPatience = 10;

    /// <summary>The server has sent the game to another one, which it may do once.</summary>
    public static bool isTestSvr { get; set; }

    /// <summary>The last check of the server's clock; none while it is going on.</summary>
    public OutGameAPIRequestStatus<SystemCheckResult>? checkServerStatus { get; private set; }

    static string VersionText => VERSION_CODE.ToString();

    /// <summary>Asks whether the game is open, for which nobody has to be signed in.</summary>
    public void GetSystemCheck(OutGameAPIRequestStatus<SystemCheckResult> status) => Run(Send(new ApiRequest<SystemCheckResult>(Endpoints.CheckSystem, status)
    {
        Query =
        {
            ["user_id"] = SettingsSaveDataManager.LoadLocalSaveData().fbname,
            ["version_code"] = VersionText,
            ["os"] = SignInServiceMod.OSString,
        },
        Refuse = static reply => reply.err == 0 ? 0 : RefusedCode,
        Accept = static reply =>
        {
            GoToTestServer(reply);
            // Festivals begin by the server's clock, also for a player whose own is wrong.
            if (reply.server_time > 0) SetClock(reply.server_time);
        },
    }));

    /// <summary>Sets the clock by the server's.</summary>
    public Steps CheckServerStatus()
    {
        checkServerStatus = null;
        var status = new OutGameAPIRequestStatus<SystemCheckResult>();
        GetSystemCheck(status);
        yield return Patience.Until(() => status.IsOver, CheckPatience);
        checkServerStatus = status;
    }

    /// <summary>Asks whether the signed-in player may go on playing.</summary>
    public Steps GetUserSystem(OutGameAPIRequestStatus<UserSystemResult>? status) => Send(new ApiRequest<UserSystemResult>(Endpoints.CheckUserSystem, status)
    {
        Query = { ["version_code"] = VersionText },
        Accept = reply =>
        {
            if (reply.err != 0) HandleServerError(Maintenance, status, static _ => { });
        },
    });

    /// <summary>Asks whether the player may go on, and queues what there is to tell if not.</summary>
    /// <param name="completed">Hears how many boxes are queued, unless there is a new version.</param>
    public Steps CheckAPIVersion(Action<int>? completed, OutGameAPIRequestStatus<UserSystemResult>? returnStatus)
    {
        var status = new OutGameAPIRequestStatus<UserSystemResult>();
        yield return Wait.For(GetUserSystem(status));
        yield return status;
        if (status.returnData is { } known) SetClock(known.server_time);
        if (returnStatus != null)
            (returnStatus.returnData, returnStatus.finished, returnStatus.failed) = (status.returnData, status.finished, status.failed);
        if (status.returnData is { version_up: true })
        {
            ActionSequencer.addAction(showVersionUpMessage);
            yield break;
        }
        if (status.returnData?.maintenance_info is { } maintenance) ActionSequencer.addAction(action => showMaintenanceMessage(action, maintenance));
        completed?.Invoke(ActionSequencer.actionCount);
    }

    public Steps showVersionUpMessage(ActionSequencer.ActionInfo action)
    {
        yield return Wait.For(TellOfNewVersion());
        action.isDone = true;
        Run(CheckServerStatus());
    }

    public static Steps TellOfNewVersion()
    {
        yield return MsgBox3.Tell("バージョンアップのお知らせ", "新しいバージョンのアプリがあります。\nアプリを消さずに、バージョンアップをしてください。");
        CUtil.openStorePage();
    }

    /// <summary>Tells about the maintenance and goes to the title.</summary>
    public Steps showMaintenanceMessage(ActionSequencer.ActionInfo action, MaintenanceInfo info)
    {
        yield return Wait.For(showMaintenanceMessage("メンテナンス情報", info));
        action.isDone = true;
        Run(goToTitleAsync());
    }

    public static Steps showMaintenanceMessage(string title, MaintenanceInfo info)
    {
        var text = new StringBuilder(info.name.Length > 0 ? info.name : "ただいまメンテナンス中です。");
        if (info.start_time > 0) text.Append("\n開始日時：").Append(LocalTime(info.start_time));
        if (info.end_time > 0) text.Append("\n終了日時：").Append(LocalTime(info.end_time));
        yield return MsgBox3.Tell(title, text.ToString());
    }

    static string LocalTime(long milliseconds) =>
        ConvertUnixTime(milliseconds, false).ToLocalTime().ToString("yyyy-MM-dd HH:mm");

    static void GoToTestServer(SystemCheckResult reply)
    {
        if (isTestSvr || !reply.test_svr || !Uri.TryCreate(reply.test_svr_url, UriKind.Absolute, out var url)) return;
        if (url.Scheme != Uri.UriSchemeHttp && url.Scheme != Uri.UriSchemeHttps) return;
        isTestSvr = true;
        serverURL = reply.test_svr_url;
    }

    /// <summary>Back from the background, the player may have missed something. Whoever reads isn't disturbed.</summary>
    void OnPaused(bool isPaused)
    {
        if (!isPaused && authorizationComplete && Stage.SceneName == outGameSceneName
            && ActionSequencer.actionCount == 0 && !Stage.FindAll<setWebView>().Any(static view => view.IsOpen))
            Run(CheckAPIVersion(null, null));
    }
}
