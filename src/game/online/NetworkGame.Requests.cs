namespace Zuvanta.Online;

// Requests to the game server. There is no connection to it yet, so that each ends without a reply.
public sealed partial class NetworkGame
{
    /// <summary>How both players of a match against the computer appear.</summary>
    public static Steps ServerAPI_GetOfflineSettingCoroutine(string user_id, string com_user_id, int mode, string story_id, int battle_no,
        Action networkErrorFunc, Action<NetworkDataSetting> resFunc) => NoReply(networkErrorFunc);

    public static Steps ServerAPI_PostRaidBattleStartCoroutine(string user_id, string event_id, string request_id,
        Action networkErrorFunc, Action<NetworkDataSetting?> resFunc) => NoReply(networkErrorFunc);

    public static Steps ServerAPI_PostRaidBattleEndCoroutine(string user_id, string event_id, int base_damage, int max_damage, string battle_pass,
        int koikoi_cnt, RaidBattleEndResultStatus result_status, List<int> cpu_mon, List<int> player_mon, int last_mon,
        Action networkErrorFunc, Action<RaidBattleEndData?> resFunc) => NoReply(networkErrorFunc);

    public static Steps ServerAPI_GetResultDataCoroutine(string room_id, string user_id,
        Action networkErrorFunc, Action<ResutData?> resFunc) => NoReply(networkErrorFunc);

    static Steps NoReply(Action networkErrorFunc)
    {
        networkErrorFunc();
        yield break;
    }
}
