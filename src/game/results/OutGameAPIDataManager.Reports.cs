/*
 * Posts a complaint about a player, with the room and the reason, to the server; the caller's
 * status object goes along with the request.
 */
namespace Zuvanta.Api;

// Complaints about other players.
public sealed partial class OutGameAPIDataManager
{
    static readonly Endpoint reportEndpoint = Endpoints.Own("POST", "users/report");

    public Steps Report(OutGameAPIRequestStatus<ReportResponse>? status, string room, string target, string reason) =>
        Send(new ApiRequest<ReportResponse>(reportEndpoint, status) { Body = new ReportPostFormat { room_id = room, target = target, reason = reason } });
}
