/*
 * Serves two sets of rankings, the usual ones and those of competitions, to players and to games.
 * A request picks one ranking by its "type" and a period by its "day"; both go into a
 * RankingBoard, which finds places and cuts pages. Describe then answers with the player's own
 * place and the page around it, ReadPage with the page from a given offset. Parameters that can't
 * be read or lie out of range end the request with a Refusal. Tell names the same rankings in the
 * battle info.
 */
using System.Globalization;

namespace Zuvanta.Server.Endpoints;

/// <summary>Tells who stands where.</summary>
sealed class RankingEndpoints : IEndpointFamily, IBattleInfo
{
    public void Declare(EndpointList list)
    {
        list.Get("users/ranking", Access.Player, static call => Describe(call, call.Tables.Rankings.Rankings));
        list.Get("users/dojo_ranking", Access.Player, static call => Describe(call, call.Tables.Rankings.CompetitionRankings));
        list.Get("ranking/list", Access.Game, static call => ReadPage(call, call.Tables.Rankings.Rankings));
        list.Get("ranking/dojo_list", Access.Game, static call => ReadPage(call, call.Tables.Rankings.CompetitionRankings));
    }

    public void Tell(Call call, GetBattleInfoResponse info)
    {
        info.ranking = [.. call.Tables.Rankings.Rankings.Select(Name)];
        info.dojo_ranking = [.. call.Tables.Rankings.CompetitionRankings.Select(Name)];
    }

    static GetBattleInfoResponse.RankingItem Name(RankingTable.Ranking ranking) => new() { type = ranking.Type, text = ranking.Text, mode = ranking.Mode };

    /// <summary>Where the player stands, and who is around her.</summary>
    static GetRankingResponseFormat Describe(Call call, RankingTable.Ranking[] rankings)
    {
        var (ranking, player) = (Choose(call, rankings), call.Player);
        var board = new RankingBoard(call, ranking, PeriodsBack(call));
        int place = board.Find(player);
        bool isWeekly = ranking.Mode == RankingPeriod.Weekly;
        // Counted from the player's own first week: who began in week 100 and asks in week 105
        // with "day" at -2 gets 5 - 2 = 3, and all_week_cnt is 6. PeriodsBack counts in the
        // ranking's own periods, so the number is only used when these are weeks.
        int week = WeekOf(player, call.Now) - PeriodsBack(call);
        // Integer division takes the place down to the start of its page: if a page held 20, place
        // 47 would give 47 / 20 * 20 = 40. A negative place is raised to 0 and shows the first
        // page.
        return new()
        {
            ranking = new()
            {
                total_ranking_cnt = board.Count,
                ranking_num = place,
                score = board.CountAt(place),
                title = Snapshot.TitleOf(call.Tables, player),
                data = board.PageFrom(Math.Max(0, place) / RankingBoard.PageSize * RankingBoard.PageSize),
                icon = ranking.Icon,
                badge_info = player.Get<Supports>().Badges,
            },
            now_week_id = isWeekly ? week : -1,
            all_week_cnt = isWeekly ? WeekOf(player, call.Now) + 1 : 0,
        };
    }

    /// <summary>Everybody counts the weeks from her own first one, 0, so that a newcomer doesn't begin in the hundredth.</summary>
    static int WeekOf(Player player, DateTimeOffset time) => RankingPeriod.NumberAt(RankingPeriod.Weekly, time.UtcDateTime)
        - RankingPeriod.NumberAt(RankingPeriod.Weekly, DateTimeOffset.FromUnixTimeMilliseconds(player.Get<Person>().started).UtcDateTime);

    static RankingChildDataFormat[] ReadPage(Call call, RankingTable.Ranking[] rankings) =>
        new RankingBoard(call, Choose(call, rankings), PeriodsBack(call)).PageFrom(ReadNumber(call, "offset", 0, int.MaxValue));

    static RankingTable.Ranking Choose(Call call, RankingTable.Ranking[] rankings) =>
        rankings.FirstOrDefault(ranking => ranking.Type == call.Query("type")) ?? throw new Refusal(Refusal.Unreadable);

    /// <summary>Games count periods that are over below 0. The future isn't known.</summary>
    static int PeriodsBack(Call call) => -ReadNumber(call, "day", int.MinValue + 1, 0);

    /// <summary>
    /// Both limits are included, and text that isn't a number is refused instead of being read as
    /// 0. PeriodsBack starts from int.MinValue + 1 because int.MinValue itself can't be negated
    /// within an int.
    /// </summary>
    static int ReadNumber(Call call, string name, int least, int most) =>
        int.TryParse(call.Query(name), CultureInfo.InvariantCulture, out int number) && number >= least && number <= most ? number : throw new Refusal(Refusal.Unreadable);
}
