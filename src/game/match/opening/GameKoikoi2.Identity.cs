namespace Zuvanta.Match;

// Who sits where, and how each player appears. None of this needs a table, so that views can be tried without one.
public sealed partial class GameKoikoi2
{
    /// <summary>The computer's user id in games against it.</summary>
    public const string ComputerID = "com";

    public static readonly string[] playerNames = ["プレイヤー1", "プレイヤー2"];
    public static readonly string[] variationIDs = ["10210011", "10010011"];
    public static readonly string[] cutinIDs = ["0033", "0033"];
    public static readonly string stageID = "0009";
    public static readonly string bgmFileName = "39970007";

    const string UsualEffectID = "1464";

    /// <summary>Seconds that each turn which ran out of time costs in the next one, and what always remains.</summary>
    const int TimeoutPenalty = 5, LeastTurnSeconds = 5;

    static NetworkDataSetting Settings => GlobalStates.networkDataSetting;

    static OutGameAPIDataManager.UserDataJSONFormatChild.JSONProfile? Profile => OutGameAPIDataManager.instance?.userDataFromServer?.user_data.profile;

    static string OwnID => GetUIDWithTeban(GlobalStates.GetPlayerTeban());

    public static GameKoikoi2? GetInstance() => Stage.Find<GameKoikoi2>();

    /// <summary>Whether the own player moves second, so that turn indexes and seats on the screen run against each other.</summary>
    public static bool IsRev() => GetGameStates().IsNetworkGame() && GlobalStates.GetPlayerTeban() == 1;

    /// <summary>The seat on the screen: 0 is the own player at the bottom. The table, counted as player 2, is never the opponent's.</summary>
    public static int GetSeat(int teban) => teban ^ (IsRev() ? 1 : 0);

    public static Think think() => GlobalStates.think;

    public static GameStates2 GetGameStates() => GlobalStates.gameStates;

    public static RuleSettingKoikoi GetRuleSetting() => GetGameStates().GetRuleSettingKoikoi();

    public static string GetUIDWithTeban(int teban)
    {
        if (GetGameStates().IsNetworkGame()) return GlobalStates.networkDataRoomObj.GetUIDWithTeban(teban);
        if (!GetGameStates().IsOfflineGame()) return "";
        return teban == 1 ? ComputerID : Profile?.user_id ?? "";
    }

    public static string GetName(int teban)
    {
        if (GetGameStates().IsNetworkGame())
            return GlobalStates.networkDataRoomObj.GetUserDataWithTeban(teban)?.name ?? throw new InvalidOperationException("error: GetUserDataWithTeban");
        if (!GetGameStates().IsOfflineGame()) return playerNames[teban];
        bool isCharacter = teban == 1 || GetGameStates().IsStoryBattleGame() && GetGameStates().story_disp_chara_name;
        if (!isCharacter) return Profile?.player_name ?? playerNames[teban];
        return CharacterTable.Shared.FindCharacter(GetCharaID(teban))?.Name ?? throw new InvalidOperationException("error: GetCharacterProfileData");
    }

    public static string GetTitleName(int teban) =>
        GetGameStates().IsStoryBattleGame() && GetGameStates().story_disp_chara_name ? "" : SettingsOf(teban)?.title ?? "";

    /// <summary>The outfit in which a player's girl appears.</summary>
    public static string GetVariationID(int teban)
    {
        if (!Settings.IsRead) return variationIDs[teban];
        if (SettingsOf(teban) is not { } settings) return "";
        return IsOpponent(teban) && settings.original_main_character.Length > 0 ? settings.original_main_character : settings.main_character;
    }

    /// <summary>The three digits of an outfit's id that name the girl.</summary>
    public static string GetCharaID(string variationID) => variationID.Length < 4 ? "" : variationID.Substring(1, 3);

    public static string GetCharaID(int teban) => GetCharaID(GetVariationID(teban));

    /// <summary>The voice file that a player is heard with: the opponent speaks as the girl she is shown as.</summary>
    public static string ConvertVoiceFileName(string voiceID, int teban)
    {
        const int plainLength = 7;
        if (!Settings.IsRead || voiceID.Length <= plainLength) return voiceID;
        if (SettingsOf(teban) is not { } settings) return "";
        if (!IsOpponent(teban) || settings.original_main_character.Length == 0) return voiceID;
        return $"3{GetCharaID(settings.original_main_character)}{voiceID.AsSpan(4, 4)}";
    }

    /// <summary>Addresses of the player's card art by card number, then of the back; empty for the usual cards.</summary>
    public static List<string> GetFudaIDs(int teban) => SettingsOf(teban)?.fuda ?? [];

    public static List<int> GetFudaLvs(int teban) => SettingsOf(teban)?.fuda_lv ?? [];

    public static List<string> GetStampIDs(int teban) => SettingsOf(teban)?.stamp ?? [];

    /// <summary>How a player's girl comes on for a yaku.</summary>
    public static string GetCutinID(int teban, Yakus yaku) =>
        Settings.IsRead ? Settings.GetCutinFileNameWithUID(GetUIDWithTeban(teban), yaku) : cutinIDs[teban];

    public static string GetEffectID(int teban, Yakus yaku, int round) =>
        Settings.IsRead ? Settings.GetEffectFileNameWithUID(GetUIDWithTeban(teban), yaku, round) : UsualEffectID;

    public static string GetBattleBGMID() => Settings.IsRead ? Settings.GetBGMFileNameWithUID(OwnID) : bgmFileName;

    public static string GetStageID()
    {
        const int start = 4;
        if (!Settings.IsRead) return stageID;
        string name = Settings.GetBGFileNameWithUID(OwnID);
        return name.Length > start ? name[start..] : "";
    }

    public static string GetBackString() => Settings.IsRead ? Settings.GetBackStringWithUID(OwnID) : "";

    public static string GetUserEventIDString() => Settings.IsRead ? Settings.GetUserEventIDWithUID(OwnID) : "";

    public static bool IsEvent() => GetUserEventIDString() is not ("" or "0");

    /// <summary>Seconds for a player's next turn.</summary>
    public static int GetTimerSec(int teban)
    {
        int seconds = GetGameStates().IsNetworkGame() ? GlobalStates.networkDataUserInfo.moti_sec : (int)GetRuleSetting().GetTimer();
        return Math.Max(LeastTurnSeconds, seconds - TimeoutPenalty * GetGameStates().gameTimeoutCount[teban]);
    }

    static bool IsOpponent(int teban) => teban != GlobalStates.GetPlayerTeban();

    static NetworkDataSetting.Settings? SettingsOf(int teban) => Settings.IsRead ? Settings.GetSettingsWithUID(GetUIDWithTeban(teban)) : null;
}
