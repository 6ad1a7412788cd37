namespace Zuvanta.Api;

// What can be played beside ranked matches.
public sealed partial class OutGameAPIDataManager
{
    static readonly Endpoint infoEndpoint = Endpoints.Own("GET", "battle/info"), continueEventEndpoint = Endpoints.Own("POST", "battle/event_continue"),
        competitionRewardsEndpoint = Endpoints.Own("GET", "battle/dojo_battle_reward");

    /// <summary>As last told; none before the server has been asked.</summary>
    public GetBattleInfoResponse? battleInfo { get; set; }

    /// <summary>Fetches the events, the competition, the rankings and who leads the ranks.</summary>
    public Steps GetBattleInfo(OutGameAPIRequestStatus<GetBattleInfoResponse>? status) => Send(new ApiRequest<GetBattleInfoResponse>(infoEndpoint, status)
    {
        Refuse = static reply => reply.err < 0 ? RefusedCode : 0,
        Accept = reply =>
        {
            battleInfo = reply;
            if (reply.mvp is { } leaders) mvpData = leaders.mvp_char_id;
        },
    });

    /// <summary>Buys further battles of an event.</summary>
    public Steps PostBattleEventContinue(string event_id, OutGameAPIRequestStatus<PostBattleContinueResponse>? status) =>
        Send(new ApiRequest<PostBattleContinueResponse>(continueEventEndpoint, status)
        {
            Query = { ["event_id"] = event_id },
            Refuse = static reply => reply.err < 0 ? RefusedCode : 0,
        });

    /// <summary>Fetches what each dan of the competition brings.</summary>
    public Steps GetDojoBattleReward(OutGameAPIRequestStatus<GetDojoBattleRewardResponse>? status) =>
        Send(new ApiRequest<GetDojoBattleRewardResponse>(competitionRewardsEndpoint, status));
}
