namespace Zuvanta.Server.Players;

/// <summary>A ranking as it stands or stood in one period: everybody who has taken part, the first place first.</summary>
sealed class RankingBoard
{
    public const int PageSize = 20;

    readonly Work work;
    readonly RankingTable.Ranking ranking;
    readonly Standings.Place[] places;

    /// <param name="back">How many periods ago; 0 for the present one.</param>
    public RankingBoard(Work work, RankingTable.Ranking ranking, int back)
    {
        (this.work, this.ranking) = (work, ranking);
        int begin = RankingPeriod.NumberAt(ranking.Mode, work.Tables.Rankings.Begin.ToDateTime(default));
        var (first, last) = RankingPeriod.DaysOf(ranking.Mode, Math.Max(begin, RankingPeriod.NumberAt(ranking.Mode, work.Now.UtcDateTime) - back));
        var everybody = Standings.List(work, ranking.Counts, first, last);
        // Of each girl there is only who has taken her furthest. Among equals the players come before the computer.
        var shown = IsOfGirls ? everybody.GroupBy(static place => place.Girl).Select(static girl => InOrder(girl).First()) : everybody;
        places = [.. InOrder(shown)];
    }

    public int Count => places.Length;

    bool IsOfGirls => ranking.Counts == Standings.DansOfGirls;

    /// <summary>The player's place, from 0; below 0 if she hasn't taken part.</summary>
    public int Find(Player player) => Array.FindIndex(places, place => place.User == player.Id);

    public long CountAt(int place) => place < 0 ? 0 : places[place].Count;

    /// <summary>A page of places from one on.</summary>
    public RankingChildDataFormat[] PageFrom(int offset) => [.. places.Index().Skip(offset).Take(PageSize).Select(place => Describe(place.Index, place.Item))];

    static IEnumerable<Standings.Place> InOrder(IEnumerable<Standings.Place> places) =>
        places.OrderByDescending(static place => place.Count).ThenByDescending(static place => place.User, StringComparer.Ordinal);

    RankingChildDataFormat Describe(int number, Standings.Place place)
    {
        var row = new RankingChildDataFormat { user_id = place.User, ranking_num = number, score = place.Count };
        if (ComputerPlayer.Find(work.Tables, place.User) is { } computer)
        {
            (row.player_name, row.title, row.variation_id, row.badge_info) = (computer.Name, computer.Title, computer.Outfit, computer.Badges);
            return row;
        }
        var player = work.Find(place.User);
        var companions = player.Get<Companions>();
        (row.player_name, row.title, row.badge_info) = (player.Get<Person>().name, Snapshot.TitleOf(work.Tables, player), player.Get<Supports>().Badges);
        row.variation_id = IsOfGirls && companions.MainGirl != place.Girl ? companions.outfits.Last(outfit => Companions.GirlOf(outfit) == place.Girl) : companions.main;
        return row;
    }
}
