namespace Zuvanta.Api;

// What the badges tell of goals and presents.
public sealed partial class OutGameAPIDataManager
{
    /// <summary>It keeps no other request waiting, and nobody is told if it fails.</summary>
    static readonly Endpoint badgesEndpoint = Endpoints.Own("GET", "users/badges") with { IsQueued = false, HasDialog = false };

    OutGameAPIRequestStatus<BadgesReply>? badges;

    /// <summary>Asks how much waits for the player now; an earlier question doesn't matter any more.</summary>
    public void RefreshBadges() => Run(RefreshBadgesAsync());

    Steps RefreshBadgesAsync()
    {
        var asked = badges = Ask(new ApiRequest<BadgesReply>(badgesEndpoint));
        yield return asked;
        if (asked != badges || asked.returnData is not { } reply) yield break;
        CUtil.applyUserMissionItemCnt(reply.mission_item_cnt);
        CUtil.applyUserBoxItemCnt(reply.box_item_cnt);
    }
}
