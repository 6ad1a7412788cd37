namespace Zuvanta.Api;

// Draws at the shrine.
public sealed partial class OutGameAPIDataManager
{
    static readonly Endpoint
        gachaInfoEndpoint = Endpoints.Own("GET", "gacha/info_ex"),
        gachaExecuteEndpoint = Endpoints.Own("POST", "gacha/execute_ex"),
        gachaSimulationEndpoint = new("POST", "gacha/simulation")
        {
            SignedBy = Endpoint.Signature.Developer,
            IsQueued = true,
            HasUserID = true,
            SignInPatience = 10,
            HasDialog = true,
        };

    /// <summary>What the shrine offered last.</summary>
    public GachaInfoGroupFormat? gachaInfo { get; private set; }

    public Steps GetGachaInfoTest(OutGameAPIRequestStatus<GachaInfoGroupFormat>? status) =>
        Send(new ApiRequest<GachaInfoGroupFormat>(gachaInfoEndpoint, status) { Accept = reply => gachaInfo = reply });

    /// <summary>Draws. What has come is kept until it has been shown, whatever becomes of the screen that has asked.</summary>
    /// <param name="gacha_10">Ten at once; otherwise as many as the offer gives for its single price.</param>
    public Steps PostGachaExecute(string gacha_id, bool gacha_10, OutGameAPIRequestStatus<PostGachaExecuteResponse>? status) =>
        Send(new ApiRequest<PostGachaExecuteResponse>(gachaExecuteEndpoint, status)
        {
            Query = QueryOfDraw(gacha_id, gacha_10),
            Accept = reply =>
            {
                if (reply.err == 0)
                    GachaController.History.add(gachaInfo?.gacha_info.FirstOrDefault(offer => offer.gacha_id == gacha_id) ?? new(), reply.result,
                        GachaController.History.Type.none);
            },
        });

    /// <summary>Tells what a draw might give, without drawing.</summary>
    public Steps PostGachaSimulation(string gacha_id, bool gacha_10, OutGameAPIRequestStatus<PostGachaSimulationResponse>? status) =>
        Send(new ApiRequest<PostGachaSimulationResponse>(gachaSimulationEndpoint, status) { Query = QueryOfDraw(gacha_id, gacha_10) });

    static Dictionary<string, string> QueryOfDraw(string gacha_id, bool gacha_10) => new() { [nameof(gacha_id)] = gacha_id, [nameof(gacha_10)] = gacha_10.ToString() };
}
