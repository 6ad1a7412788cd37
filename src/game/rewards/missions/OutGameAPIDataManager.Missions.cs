namespace Zuvanta.Api;

// Reports of what counts towards missions.
public sealed partial class OutGameAPIDataManager
{
    static readonly Endpoint missionUpdate = Endpoints.Keyed("POST", "mission/update_ex") with
    {
        SignedBy = Endpoint.Signature.KeyAndPlayer, IsQueued = true, HasUserID = true, SignInPatience = 10,
    };

    readonly List<int> missionUpdates = [];

    /// <summary>Adds to the player's counters.</summary>
    public Steps PostMissionUpdate(JSONMissionData check_data, OutGameAPIRequestStatus<MissionUpdateResponseFormat>? status) =>
        Send(new ApiRequest<MissionUpdateResponseFormat>(missionUpdate, status) { Body = new PostMissionUpdateFormat { check_data = check_data } });

    /// <summary>Notes something that is reported as soon as the player is at home.</summary>
    public void QueueMissionUpdate(int vid) => missionUpdates.Add(vid);

    public void ExecuteMissionUpdates()
    {
        for (int i = missionUpdates.Count - 1; i >= 0; i--) Run(MissionManager.connectMissionUpdateAsync(missionUpdates[i], 1));
        missionUpdates.Clear();
    }
}
