namespace Zuvanta.Api;

// The goals, and reports of what counts towards them.
public sealed partial class OutGameAPIDataManager
{
    static readonly Endpoint missionInfo = Endpoints.Own("GET", "mission/info"), missionReciveItems = Endpoints.Own("POST", "mission/recive_items");

    static readonly Endpoint missionUpdate = Endpoints.Keyed("POST", "mission/update_ex") with
    {
        SignedBy = Endpoint.Signature.KeyAndPlayer,
        IsQueued = true,
        HasUserID = true,
        SignInPatience = 10,
    };

    readonly List<Deed> delayedMissions = [];

    /// <summary>Fetches the goals for all girls together.</summary>
    public Steps GetMissionInfo(bool history, OutGameAPIRequestStatus<MissionInfoResponseFormat>? status) => GetMissionInfo(history, AllGirls, status);

    /// <summary>Fetches the goals with one girl.</summary>
    /// <param name="history">Those whose rewards have been taken, instead of the present ones.</param>
    public Steps GetMissionInfo(bool history, string char_id, OutGameAPIRequestStatus<MissionInfoResponseFormat>? status) =>
        Send(new ApiRequest<MissionInfoResponseFormat>(missionInfo, status) { Query = { ["history"] = history.ToString(), ["char_id"] = char_id } });

    /// <summary>Adds to the player's counters.</summary>
    public Steps PostMissionUpdate(JSONMissionData check_data, OutGameAPIRequestStatus<MissionUpdateResponseFormat>? status) =>
        Send(new ApiRequest<MissionUpdateResponseFormat>(missionUpdate, status) { Body = new PostMissionUpdateFormat { check_data = check_data } });

    /// <summary>Takes the rewards of goals.</summary>
    public Steps PostMissionReciveItems(string[] mission_ids, OutGameAPIRequestStatus<MissionReciveItemsResponseFormat>? status) =>
        Send(new ApiRequest<MissionReciveItemsResponseFormat>(missionReciveItems, status) { Body = new MissionReciveItemsPostFormat { mission_id = mission_ids } });

    /// <summary>Notes something that is reported as soon as the player is at home.</summary>
    public void QueueMissionUpdate(Deed missionID) => delayedMissions.Add(missionID);

    public void ExecuteMissionUpdates()
    {
        for (int i = delayedMissions.Count - 1; i >= 0; i--) Run(MissionManager.connectMissionUpdateAsync(delayedMissions[i], 1));
        delayedMissions.Clear();
    }
}
