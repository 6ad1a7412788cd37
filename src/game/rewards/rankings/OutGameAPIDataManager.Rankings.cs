namespace Zuvanta.Api;

// Who stands where. Days, weeks and seasons are counted back from the present one, 0, as −1, −2 and so on.
public sealed partial class OutGameAPIDataManager
{
    static readonly Endpoint ranking = Endpoints.Own("GET", "users/ranking"),
        dojoRanking = Endpoints.Own("GET", "users/dojo_ranking"),
        rankingList = Endpoints.Keyed("GET", "ranking/list"),
        dojoRankingList = Endpoints.Keyed("GET", "ranking/dojo_list");

    /// <summary>Where the player stands, and the page of the ranking on which that is.</summary>
    public Steps GetRanking(string type, int day, OutGameAPIRequestStatus<GetRankingResponseFormat>? status) => AskRanking(ranking, type, day, status);

    /// <summary>The same in a ranking of the competition.</summary>
    public Steps GetDojoRanking(string type, int day, OutGameAPIRequestStatus<GetRankingResponseFormat>? status) => AskRanking(dojoRanking, type, day, status);

    /// <summary>A page of a ranking from a place on, counted from 0.</summary>
    public Steps GetRankingList(int offset, string type, int day, Action<RankingChildDataFormat[]>? updateRankingMethod,
        OutGameAPIRequestStatus<RankingChildDataFormat[]>? status) =>
        AskPage(rankingList, offset, type, day, updateRankingMethod, status);

    /// <inheritdoc cref="GetRankingList"/>
    public Steps GetDojoRankingList(int offset, string type, int day, Action<RankingChildDataFormat[]>? updateRankingMethod,
        OutGameAPIRequestStatus<RankingChildDataFormat[]>? status) =>
        AskPage(dojoRankingList, offset, type, day, updateRankingMethod, status);

    Steps AskRanking(Endpoint endpoint, string type, int day, OutGameAPIRequestStatus<GetRankingResponseFormat>? status) =>
        Send(new ApiRequest<GetRankingResponseFormat>(endpoint, status) { Query = { ["type"] = type, ["day"] = Number(day) } });

    Steps AskPage(Endpoint endpoint, int offset, string type, int day, Action<RankingChildDataFormat[]>? told, OutGameAPIRequestStatus<RankingChildDataFormat[]>? status) =>
        Send(new ApiRequest<RankingChildDataFormat[]>(endpoint, status) { Query = { ["offset"] = Number(offset), ["type"] = type, ["day"] = Number(day) }, Accept = told });

    static string Number(int number) => number.ToString();
}
