namespace Zuvanta.Api;

public sealed partial class OutGameAPIDataManager
{
    /// <summary>Fetches what a match has earned, without what only the table needs to know. Nobody is told of a failure.</summary>
    public Steps GetResultData(string roomID, OutGameAPIRequestStatus<ResultDataResponseFormat>? status) =>
        Send(new ApiRequest<ResultDataResponseFormat>(Endpoints.Result with { HasUserID = true }, status)
        {
            Query = { ["room_id"] = roomID },
        });

    public sealed class ResultDataResponseFormat
    {
        public int? score;
        public NetworkGame.ResutData.BonusItem[] bonus_item = [];
        public int[] online_bonus = [];

        /// <summary>Coins.</summary>
        public int? zeni;
    }
}
