namespace Zuvanta.Api;

// Complaints about other players.
public sealed partial class OutGameAPIDataManager
{
    static readonly Endpoint reportEndpoint = Endpoints.Own("POST", "users/report");

    public OutGameAPIRequestStatus<ReportResponse> Report(string room, string target, string reason) =>
        Ask(new ApiRequest<ReportResponse>(reportEndpoint) { Body = new ReportPostFormat { room_id = room, target = target, reason = reason } });
}
