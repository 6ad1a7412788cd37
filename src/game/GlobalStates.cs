namespace Zuvanta;

/// <summary>What the whole application shares: the engine session, the options, and the records of the present game.</summary>
public static partial class GlobalStates
{
    /// <summary>The screen for which distances of the pointer were chosen.</summary>
    public const int VIRTUAL_SCREEN_WIDTH = 1136, VIRTUAL_SCREEN_HEIGHT = 640;

    public static readonly Think think = new();
    public static readonly GameConfig2 gameConfig2 = new();
    public static GameStates2 gameStates = new();
    public static readonly RuleSettingKoikoi ruleSettingKoikoi = new(false);
    public static readonly RuleSettingKoikoi ruleSettingKoikoiWins = new(true);
    public static readonly RuleSettingHanaawase ruleSettingHanaawase = new(false);
    public static readonly RuleSettingHanaawase ruleSettingHanaawaseWins = new(true);
    public static readonly NetworkDataRoomObj networkDataRoomObj = new();
    public static NetworkDataSetting networkDataSetting = new();
    public static readonly NetworkDataUserInfo networkDataUserInfo = new();
    public static readonly NetworkReservedRoom networkReservedRoom = new();
    public static readonly GameStoryState gameStoryState = new();

    /// <summary>The message boxes by <see cref="MsgBoxType"/>; an empty slot isn't loaded yet.</summary>
    public static Template?[] msgBoxPrefabs = new Template?[(int)MsgBoxType.Len];

    /// <summary>Developers see what a match is made of.</summary>
    public static bool isDebugDisp { get; set; }

    /// <summary>The title has been left, so that everything is loaded.</summary>
    public static bool IsDataLoaded { get; set; }

    /// <summary>The own turn index: the first against the computer, the room's choice online.</summary>
    public static int GetPlayerTeban() =>
        gameStates.IsNetworkGame() ? networkDataRoomObj.GetTebanWithUID(networkDataUserInfo.user_id) : 0;

    public static bool IsPlayerMove() => think.m_playerToMove == GetPlayerTeban();

    public static float GetPlaySpeedRate() => gameConfig2.GetPlaySpeedRate();

    public static float GetPlaySpeedInterval() => gameConfig2.GetPlaySpeedInterval();
}
