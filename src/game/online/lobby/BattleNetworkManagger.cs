using System.Text.Json;

namespace Zuvanta.Online;

/// <summary>Tells the player what has gone wrong while a match was looked for, and takes up one that was left unfinished.</summary>
public sealed class BattleNetworkManagger : Component
{
    public const string Address = "Online/lobby";

    /// <summary>Stands on the screen while it isn't clear whether there is something to go back to.</summary>
    MsgBox3? msgbox;

    /// <summary>Holds the pictures of all pages for as long as they may be opened.</summary>
    AssetHandle? template;

    public required BattleMatchingWindow Matching { get; init; }

    public required BattleFriendMakeRoomWindow MakeRoom { get; init; }

    public required BattleFriendInputPasswordWindow Password { get; init; }

    /// <summary>The one of the scene, with all pages; made when it is first needed.</summary>
    public static BattleNetworkManagger GetInstance()
    {
        if (Stage.Find<BattleNetworkManagger>() is { } known) return known;
        var load = Catalogue.LoadNow<Template>(Address);
        var made = load.Result!.Place(ControllerBase.getSafeArea()).Get<BattleNetworkManagger>()!;
        made.template = load;
        return made;
    }

    /// <summary>Goes back to an unfinished match or to an open room, if the game server knows of one.</summary>
    public void CheckContinue()
    {
        if (OutGameAPIDataManager.instance is not { userDataFromServer: { } data } client) return;
        if (data.user_data.resume_online != true)
        {
            client.ReturnToBattleMenu(false, "");
            return;
        }
        // Whoever looks for a match already hears of an unfinished one there.
        if (Matching.IsShow || MakeRoom.IsShow || BattleCanvas.fadingOut) return;
        msgbox ??= MsgBox3.Open("", "再開中...", []);
        NetworkGameEntry.GetInstance()!.TestStartCheckContinueLogin();
    }

    /// <summary>Goes to the table at which somebody waits. Whoever can't get there finds the match unfinished at the next visit.</summary>
    public Steps GoToTable()
    {
        yield return BattleCanvas.LoadKoikoi();
        NetworkGame.GetInstance()?.Disconnect();
        HideMsgBox();
        HideWindows();
    }

    protected override void OnStart()
    {
        var entry = NetworkGameEntry.GetInstance()!;
        entry.OnError += OnError;
        entry.OnMaintenance += OnMaintenance;
        entry.OnLogin += OnLoginEvent;
        entry.OnContinueGame += () => Run(GoToTable());
        entry.OnContinueFriendlyRoom += OnContinueFriendlyRoomEvent;
    }

    void OnLoginEvent()
    {
        HideMsgBox();
        // What the game server said before the match ended doesn't hold any more.
        if (OutGameAPIDataManager.instance?.userDataFromServer is { } data) data.user_data.resume_online = false;
    }

    void OnContinueFriendlyRoomEvent(string password)
    {
        HideMsgBox();
        Matching.Hide("");
        Password.Hide("");
        MakeRoom.Show(GlobalStates.networkDataRoomObj.room_type);
    }

    void OnMaintenance(string api, string text) => ShowErrMsg("メンテナンス中です", isHideWindow: true);

    protected override void OnDestroy() => template?.Release();

    void OnError(string api, string text)
    {
        if (api == NetworkGame.API_SOCKET_EVENT_ERROR)
            ShowErrMsg($"ネットワークが切断されました\n({(text.Length > 0 ? NetworkGame.GetSocketEventName(JsonElement.Parse(text)) : "")})", isHideWindow: true);
        else if (api == "response_join_room") ShowErrMsg("ルームがありません", isHideWindow: false);
        else ShowErrMsg("マッチングできませんでした", isHideWindow: true);
    }

    void ShowErrMsg(string message, bool isHideWindow)
    {
        HideMsgBox();
        MsgBox3.Note(message, _ =>
        {
            if (isHideWindow) HideWindows();
        });
    }

    void HideWindows()
    {
        Matching.Hide("");
        MakeRoom.Hide("");
        Password.Hide("");
    }

    void HideMsgBox()
    {
        if (msgbox.Exists()) msgbox.Hide(0);
        msgbox = null;
    }
}
