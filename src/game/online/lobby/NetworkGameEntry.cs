namespace Zuvanta.Online;

/// <summary>
/// Leads a player from "not connected" to "match found": rated, with a friend's room, or back into what was left unfinished.
/// It shows nothing; the windows of the battle tab listen to its events. Every failure ends the attempt.
/// </summary>
public sealed partial class NetworkGameEntry : Component
{
    /// <summary>Where nobody else waits, a computer player takes the seat.</summary>
    const bool IS_USE_BOT = true;

    /// <summary>Levels of the computer for the three strengths of practice.</summary>
    static readonly int[] SELECT_TO_LEVEL = [0, 2, 4];

    string userID = "", appUserKey = "", selectRating = "", currentEventID = "", roomPassword = "";
    string currentRoomType = NetworkGame.ROOMTYPE_NORMAL;
    NetworkGame.BattleMode currentBattleMode;
    MatchingMode matchingMode;

    /// <summary>Can be pressed only while the server knows of something to cancel.</summary>
    public List<Button> cancelButton { get; } = [];

    static NetworkGame Connection => NetworkGame.GetInstance()!;

    static OutGameAPIDataManager? Client => OutGameAPIDataManager.instance;

    public static NetworkGameEntry? GetInstance() => Stage.Find<NetworkGameEntry>();

    /// <summary>A match against the computer.</summary>
    /// <param name="select">How strong it is: 0, 1 or 2.</param>
    public static void SetTrainingMode(int select)
    {
        var states = BeginOffline(GameStates2.GameMode.Training);
        states.playerCharactorIDs[1] = Think.GetCharactorIDWithLevel(SELECT_TO_LEVEL[select]);
        states.trainingModeSelectLevel = select;
    }

    public static void SetRaidBattleMode(string eventID, string requestID)
    {
        var states = BeginOffline(GameStates2.GameMode.RaidBattle);
        states.raid_event_id = eventID;
        states.raid_request_id = requestID;
    }

    /// <param name="story_id">Empty for the story that is running.</param>
    /// <param name="story_disp_chara_name">The player appears under the name of the girl she is.</param>
    public static void SetStoryMode(int battle_no, string story_id, bool story_disp_chara_name)
    {
        var states = BeginOffline(GameStates2.GameMode.StoryBattle);
        states.story_battle_no = battle_no;
        states.story_id = story_id.Length > 0 ? story_id : GlobalStates.gameStoryState.storyID;
        states.story_disp_chara_name = story_disp_chara_name;
    }

    /// <summary>Looks for an opponent, also in an event or a competition.</summary>
    public void TestStartLogin(string roomType, string eventID, NetworkGame.BattleMode battleMode)
    {
        matchingMode = MatchingMode.Rating;
        (currentRoomType, currentEventID, currentBattleMode) = (roomType, eventID, battleMode);
        StartLogin();
    }

    /// <summary>Opens a room for a friend.</summary>
    /// <param name="password">Empty for one that the server chooses.</param>
    public void TestStartReservedRoomLogin(string password, string roomType)
    {
        matchingMode = MatchingMode.FriendReservedRoom;
        (roomPassword, currentRoomType, currentEventID, currentBattleMode) = (password, roomType, "", NetworkGame.BattleMode.Normal);
        StartLogin();
    }

    /// <summary>Enters a friend's room.</summary>
    public void TestStartJoinRoomLogin(string password)
    {
        matchingMode = MatchingMode.FriendJoinRoom;
        roomPassword = password;
        StartLogin();
    }

    /// <summary>Takes up what was left unfinished, if there is anything.</summary>
    public void TestStartCheckContinueLogin()
    {
        matchingMode = MatchingMode.Continue;
        StartLogin();
    }

    public void StartLogin(string userID, string appUserKey)
    {
        (this.userID, this.appUserKey) = (userID, appUserKey);
        SetCancelButtonActive(false);
        StopRoutines();
        Run(Login());
    }

    /// <summary>Looks for an opponent over the connection that stands.</summary>
    public void StartRatingMatching(string selectRating)
    {
        matchingMode = MatchingMode.Rating;
        this.selectRating = selectRating;
        Ask(() => Connection.EntryRoomInfo(currentRoomType));
    }

    /// <summary>Opens a room over the connection that stands.</summary>
    public void StartReservedRoom(string password)
    {
        matchingMode = MatchingMode.FriendReservedRoom;
        roomPassword = password;
        Ask(() => Connection.EntryRoomInfo(currentRoomType));
    }

    /// <summary>Enters a room over the connection that stands.</summary>
    public void StartJoinRoom(string password)
    {
        matchingMode = MatchingMode.FriendJoinRoom;
        roomPassword = password;
        Ask(() => Connection.JoinRoom(roomPassword));
    }

    /// <summary>Asks the server to let the player go; it may have found an opponent just now.</summary>
    public void MatchingCancel()
    {
        SetCancelButtonActive(false);
        if (matchingMode == MatchingMode.FriendReservedRoom) Connection.RoomCancel();
        else Connection.EntryCancel();
    }

    public void SetCancelButtonActive(bool sw)
    {
        foreach (var button in cancelButton) button.Interactable = sw;
    }

    protected override void OnStart()
    {
        GlobalStates.SendPushToken();
        if (NetworkRecieveEvents.GetInstance() is { } pump) pump.OnRecieveEvent += NetworkRecieveEvent;
        DebugOutCanvas.Show();
    }

    static GameStates2 BeginOffline(GameStates2.GameMode mode)
    {
        RoomNews.Forget();
        var states = GlobalStates.gameStates;
        states.Init(Think.RuleType.Koikoi, false);
        states.gameMode = mode;
        return states;
    }

    void StartLogin() => StartLogin(Client?.userDataFromServer?.user_id ?? "", Client?.cachedCsrfToken ?? "");

    Steps Login()
    {
        yield return Wait.For(GlobalStates.LoadGlobalDataCoroutine(this));
        RoomNews.Forget();
        Ask(Connection.Connect);
    }

    /// <summary>Sends something and lets the answer come, whenever that is.</summary>
    static void Ask(Action request)
    {
        request();
        if (NetworkRecieveEvents.GetInstance() is { } pump) pump.IsActive = true;
    }

    enum MatchingMode { Rating, FriendReservedRoom, FriendJoinRoom, Continue }
}
