using System.Text.Json;
using Settings = Zuvanta.Online.NetworkDataSetting;

namespace Zuvanta.Online;

// What the game server is asked about matches. Nothing of it is shown: whoever asks hears of the reply or of a failure.
public sealed partial class NetworkGame
{
    /// <summary>Value of "err" in a reply that doesn't have one.</summary>
    const int NoReply = -1;

    /// <summary>Seconds after which no reply can come any more.</summary>
    const float ReplyPatience = 35;

    static OutGameAPIDataManager? Client => OutGameAPIDataManager.instance;

    /// <summary>The game server's address without a path.</summary>
    public static string GetServerAPIURL() => Client is { useLocalURL: true } ? ApiSettings.Current.LocalAddress : OutGameAPIDataManager.serverURL;

    /// <summary>Fetches how both players of a match against the computer appear.</summary>
    public static Steps ServerAPI_GetOfflineSettingCoroutine(string user_id, string com_user_id, int mode, string story_id, int battle_no,
        Action networkErrorFunc, Action<Settings> resFunc)
    {
        Dictionary<string, string> query = new() { ["user_id"] = user_id, ["char_id"] = com_user_id, ["mode"] = Text(mode) };
        if (story_id.Length > 0) (query["story_id"], query["battle_no"]) = (story_id, Text(battle_no));
        return Ask(Endpoints.OfflineSetting, query, null, networkErrorFunc, reply =>
        {
            var settings = new Settings();
            settings.ReadJson(reply);
            resFunc(settings);
        });
    }

    /// <summary>Takes the price of a raid battle and fetches its players and terms.</summary>
    public static Steps ServerAPI_PostRaidBattleStartCoroutine(string user_id, string event_id, string request_id,
        Action networkErrorFunc, Action<Settings> resFunc)
    {
        var body = new Settings.RaidBattleStartPostFormat { event_id = event_id, request_id = request_id };
        return Ask(Endpoints.StartRaid, new() { ["user_id"] = user_id }, body, networkErrorFunc, reply =>
        {
            var settings = new Settings();
            settings.ReadJsonRaidBattle(user_id, reply);
            if (JsonRecord.Find(reply, "csrf_token") is { } token) Client!.cachedCsrfToken = JsonRecord.ReadText(token);
            resFunc(settings);
        });
    }

    public static Steps ServerAPI_PostRaidBattleEndCoroutine(string user_id, string event_id, int base_damage, int max_damage, string battle_pass,
        int koikoi_cnt, RaidBattleEndResultStatus result_status, List<int> cpu_mon, List<int> player_mon, int last_mon,
        Action networkErrorFunc, Action<RaidBattleEndData> resFunc)
    {
        var body = new RaidBattleEndPostFormat
        {
            event_id = event_id,
            base_damage = base_damage,
            max_damage = max_damage,
            battle_pass = battle_pass,
            koikoi_cnt = koikoi_cnt,
            result_status = (int)result_status,
            cpu_mon = cpu_mon,
            player_mon = player_mon,
            last_mon = last_mon,
        };
        return Ask(Endpoints.EndRaid, new() { ["user_id"] = user_id }, body, networkErrorFunc, resFunc, new() { err = NoReply });
    }

    /// <summary>Fetches what an online match has earned.</summary>
    public static Steps ServerAPI_GetResultDataCoroutine(string room_id, string user_id, Action networkErrorFunc, Action<ResutData> resFunc) =>
        Ask(Endpoints.Result, InRoom(room_id, user_id), null, networkErrorFunc, resFunc, new() { err = NoReply });

    /// <summary>Buys a better reward.</summary>
    public static Steps ServerAPI_PostBonusUpCoroutine(string room_id, string user_id, Action networkErrorFunc, Action<BonusUpResultData> resFunc) =>
        Ask(Endpoints.BonusUp, InRoom(room_id, user_id), new(), networkErrorFunc, resFunc, new() { err = NoReply });

    /// <summary>Buys back the rank score that a lost match has cost.</summary>
    public static Steps ServerAPI_PostScoreGuardCoroutine(string room_id, string user_id, Action networkErrorFunc, Action<ScoreGuardResultData> resFunc) =>
        Ask(Endpoints.ScoreGuard, InRoom(room_id, user_id), new(), networkErrorFunc, resFunc, new() { err = NoReply });

    /// <summary>Buys another try in a competition.</summary>
    public static Steps ServerAPI_PostReturnDojoCoroutine(string room_id, string user_id, Action networkErrorFunc, Action<ReturnDojoResultData> resFunc) =>
        Ask(Endpoints.ReturnToCompetition, InRoom(room_id, user_id), new(), networkErrorFunc, resFunc, new() { err = NoReply });

    static Dictionary<string, string> InRoom(string room, string user) => new() { ["room_id"] = room, ["user_id"] = user };

    static string Text(int number) => number.ToString();

    /// <summary>Reads the reply into a record, as far as it can be read.</summary>
    static Steps Ask<T>(Endpoint endpoint, Dictionary<string, string> query, object? body, Action networkErrorFunc, Action<T> resFunc, T record) where T : notnull =>
        Ask(endpoint, query, body, networkErrorFunc, reply =>
        {
            JsonRecord.TryRead(() => JsonRecord.Fill(record, reply));
            resFunc(record);
        });

    static Steps Ask(Endpoint endpoint, Dictionary<string, string> query, object? body, Action networkErrorFunc, Action<JsonElement> resFunc)
    {
        var status = new OutGameAPIRequestStatus<JsonElement>();
        if (Client is { } client)
        {
            yield return Wait.For(client.Send(new ApiRequest<JsonElement>(endpoint, status) { Query = query, Body = body }));
            yield return Patience.Until(() => status.IsOver, ReplyPatience);
        }
        if (status.finished) resFunc(status.returnData);
        else
        {
            DebugLogger.LogWarning($"{endpoint.Path} has brought nothing: status {status.responseCode}.");
            networkErrorFunc();
        }
    }
}
