namespace Zuvanta.Online;

/// <summary>Waits for an opponent, of any kind of match.</summary>
public sealed class BattleMatchingWindow : WaitingPage
{
    public static BattleMatchingWindow GetInstance() => BattleNetworkManagger.GetInstance().Matching;

    /// <summary>Looks for a ranked match of as many rounds as the player has chosen.</summary>
    public static void ShowRatingMatching()
    {
        var mode = GlobalStates.gameConfig2.roundMode;
        int rank = OutGameAPIDataManager.instance?.userDataFromServer?.user_data.profile.battle_rank ?? 1;
        int rounds = RuleSettingKoikoi.GetRounds(mode == RuleSettingKoikoi.RoundMode.Month6 ? mode : RuleSettingKoikoi.RoundMode.Month3);
        GetInstance().Show("ランク戦", $"ランク{rank}　{rounds}回戦",
            static () => Entry.TestStartLogin(NetworkGame.GetRoomType(GlobalStates.gameConfig2.roundMode), "", NetworkGame.BattleMode.Normal));
    }

    /// <summary>Enters a friend's room.</summary>
    public static void ShowJoinRoom(string password) => GetInstance().Show("友だち対戦", "部屋に入っています", () => Entry.TestStartJoinRoomLogin(password));

    /// <summary>Looks for a match of an event or of the competition.</summary>
    /// <param name="outfit">Who plays; none for the player's main girl.</param>
    public static void ShowContest(string title, string roomType, string id, NetworkGame.BattleMode mode, string? outfit = null) =>
        GetInstance().Show(title, "", () => Entry.TestStartLogin(roomType, id, mode), outfit);

    /// <summary>Bound to the cancel button. The page stays until the server has let the player go.</summary>
    public void OnCancel(SceneObject sender)
    {
        CommonSE.PlaySE(SEType.s_cancel);
        Entry.MatchingCancel();
    }

    protected override void OnStart()
    {
        FollowEntry();
        Entry.OnErrorResponseJoinRoom += OnErrorResponseJoinRoom;
    }

    void OnErrorResponseJoinRoom(int err) => Hide("");

    void Show(string title, string note, Action begin, string? outfit = null)
    {
        if (IsShow) return;
        Room.HostOutfit = outfit is { Length: > 0 } ? outfit : null;
        (Title, Message) = (title, ("お相手を待っています", note));
        cancelButton.Object.ActiveSelf = true;
        Open(null);
        begin();
    }
}
