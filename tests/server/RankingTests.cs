/*
 * Checks the ranking tables by moving the clock through weeks and seasons and asking for the
 * present period (day=0) or earlier ones (day=-1 and below). Matches aren't played: Play and
 * Standings.Add write their results straight into the player data, and Own reads the player's own
 * place back over HTTP. Places count from 0, and -1 means that the player isn't in the table. The
 * clock mostly starts on Sunday at 21:00 in Japan, three hours before a new week, so that small
 * steps cross the border.
 */
using System.Net;
using Zuvanta.Rewards;
using Zuvanta.Server.Players;

namespace Zuvanta.Server.Tests;

/// <summary>Who stands where, among computer players of whom nothing is kept.</summary>
public sealed class RankingTests : ServerFixture
{
    /// <summary>
    /// What a type means depends on the address: type=1 is wins at users/ranking, but at
    /// users/dojo_ranking it asks for the table in which Standings.Dans are counted.
    /// </summary>
    const string Wins = "type=1", Score = "type=2", Medals = "type=3", Girls = "type=0";

    /// <summary>A Sunday evening.</summary>
    static readonly DateTimeOffset sunday = new(2026, 4, 5, 12, 0, 0, TimeSpan.Zero);

    [Fact]
    public async Task A_first_ranked_match_brings_a_player_into_this_weeks_ranking()
    {
        Clock.Now = sunday;
        var client = await NewClient().Join("はなこ");
        var before = await client.Get<GetRankingResponseFormat>($"users/ranking?{Wins}&day=0");
        // Before any match there is a full first page of 20 rows, although the player has no place
        // yet.
        Assert.Equal((0, -1, 0L, 20, 0), (before.err, before.ranking!.ranking_num, before.ranking.score, before.ranking.data.Length, before.ranking.data[0].ranking_num));

        // A defeat, a win and a win that isn't ranked: only the ranked win may count, so the score
        // is 1. The total grows by one for the player, not by one for each match.
        await Play(client, lead: -1);
        Assert.Equal(0, (await Own(client, Wins)).score);
        await Play(client, lead: 1);
        await Play(client, lead: 1, isRanked: false);
        var own = await Own(client, Wins);
        Assert.Equal((1, before.ranking.total_ranking_cnt + 1), (own.score, own.total_ranking_cnt));
        // The page on which she stands, in order.
        int place = (int)own.ranking_num!;
        Assert.Equal("はなこ", own.data[place % 20].player_name);
        Assert.Equal(Enumerable.Range(place / 20 * 20, own.data.Length), own.data.Select(static row => (int)row.ranking_num!));
        // Compares scores only, so rows with equal scores may stand in any order.
        Assert.Equal(own.data.OrderByDescending(static row => row.score).Select(static row => row.score), own.data.Select(static row => row.score));

        // Monday evening in Japan, and so a new week: she has no place in it, but last week's
        // table still has her win.
        Clock.Now += TimeSpan.FromDays(1);
        Assert.Equal(-1, (await Own(client, Wins)).ranking_num);
        Assert.Equal(1, (await Own(client, Wins, day: -1)).score);
    }

    [Fact]
    public async Task A_look_back_shows_the_same_and_the_present_goes_on()
    {
        Clock.Now = sunday;
        var client = await NewClient().Join();
        string first = await Top(client, day: -1), now = await Top(client, day: 0);
        // 23:00 in Japan, still the same week. Last week's table must not move any more, while
        // this week's has to change although nobody has played.
        Clock.Now += TimeSpan.FromHours(2);
        Assert.Equal(first, await Top(client, day: -1));
        Assert.NotEqual(now, await Top(client, day: 0));
        // What was on Sunday's last minute is what there was of that week for ever.
        Clock.Now = sunday + TimeSpan.FromMinutes(179.9);
        now = await Top(client, day: 0);
        Clock.Now += TimeSpan.FromDays(20);
        Assert.Equal(now, await Top(client, day: -3));

        // The whole reply is compared as text, so a difference in any field of any row is noticed.
        static async Task<string> Top(GameClient client, int day) => (await client.Send("GET", $"ranking/list?{Wins}&day={day}&offset=0")).Text;
    }

    [Fact]
    public async Task Weeks_count_from_the_players_first_one()
    {
        Clock.Now = sunday;
        var client = await NewClient().Join();
        Assert.Equal((0, 1), await Week(day: 0));
        Clock.Now += TimeSpan.FromDays(8);
        // Eight days after the Sunday is the Monday of the second week after, so the week has id 2
        // and there are three in all, also counting the one in which the player did nothing.
        // Looking back changes the id but not the count.
        Assert.Equal((2, 3), await Week(day: 0));
        Assert.Equal((1, 3), await Week(day: -1));

        async Task<(int, int)> Week(int day)
        {
            var told = await client.Get<GetRankingResponseFormat>($"users/ranking?{Wins}&day={day}");
            return (told.now_week_id, told.all_week_cnt);
        }
    }

    /// <summary>
    /// Guards the strength of the computer players: in each of the last eight finished weeks, third
    /// place must have 50 to 73 wins and place 122 must have 8 to 14. The offset counts from 0 and
    /// the place from 1, hence place - 1.
    /// </summary>
    [Theory]
    [InlineData(3, 50, 73)]
    [InlineData(122, 8, 14)]
    public async Task A_week_is_as_full_as_the_table_means_it(int place, int least, int most)
    {
        Clock.Now = sunday + TimeSpan.FromDays(3);
        var client = await NewClient().Join();
        for (int week = -8; week < 0; week++)
            Assert.InRange((await client.Get<RankingChildDataFormat[]>($"ranking/list?{Wins}&day={week}&offset={place - 1}"))[0].score!.Value, least, most);
    }

    [Fact]
    public async Task Everybody_in_a_list_has_a_profile()
    {
        Clock.Now = sunday;
        var client = await NewClient().Join("はなこ");
        await Play(client, lead: 1);
        var rows = (await Own(client, Wins)).data;
        // Kept because it is put back before each request, so that one token serves for all rows
        // and for the refusal at the end.
        string token = client.Token;
        foreach (var row in rows)
        {
            // Visitors aren't given another one.
            client.Token = token;
            var profile = (await client.Get<UserProfileResponseFormat>($"/api/v1/users/profile?user_id={row.user_id}")).profile;
            Assert.Equal((row.player_name, row.title, row.variation_id, row.badge_info.Count), (profile.player_name, profile.title, profile.variation_id, profile.badge.Length));
            // The wins of a week are part of all wins, so a profile may show more than the table
            // but never fewer. This has to hold for computer players too, whose profile must agree
            // with their row.
            Assert.True(profile.win_cnt >= row.score);
            Assert.Equal(profile.battle_cnt, profile.win_cnt + profile.draw_cnt + profile.lose_cnt);
        }
        client.Token = token;
        // An id that names nobody is refused and doesn't get an invented profile.
        Assert.Equal(HttpStatusCode.UnprocessableEntity, (await client.Send("GET", "/api/v1/users/profile?user_id=C319")).Status);
    }

    [Fact]
    public async Task Medals_and_dans_count_for_their_season_and_each_girl_stands_there_once()
    {
        Clock.Now = sunday;
        var client = await NewClient().Join("はなこ", girl: 3);
        await PlayerData.Change(work =>
        {
            var player = work.Find(client.User);
            // Amounts add up within a season: 40 and 2 make 42.
            Standings.Add(work, player, Standings.Medals, 40);
            Standings.Add(work, player, Standings.Medals, 2);
            Standings.Add(work, player, Standings.Dans, 50);
            return true;
        });
        Assert.Equal(42, (await Own(client, Medals)).score);
        var dans = (await client.Get<GetRankingResponseFormat>("users/dojo_ranking?type=1&day=0")).ranking!;
        Assert.Equal((0, 50, 3), (dans.ranking_num, dans.score, dans.icon));
        var girls = await client.Get<RankingChildDataFormat[]>($"ranking/dojo_list?{Girls}&day=0&offset=0");
        Assert.Equal(("はなこ", "10030011"), (girls[0].player_name, girls[0].variation_id));
        // The first four characters of a variation tell the girl: 10030011 begins with 1003 for
        // girl 3. If one girl stood there twice, fewer different beginnings than rows would be
        // left.
        Assert.Equal(girls.Length, girls.DistinctBy(static row => row.variation_id[..4]).Count());
        // From 5 April to 5 May, which is the next season, so the medals are found one period
        // back.
        Clock.Now += TimeSpan.FromDays(30);
        Assert.Equal(-1, (await Own(client, Medals)).ranking_num);
        Assert.Equal(42, (await Own(client, Medals, day: -1)).score);
    }

    [Fact]
    public async Task The_score_is_as_it_is_now()
    {
        var client = await NewClient().Join();
        await Play(client, lead: 1);
        await Play(client, lead: 1);
        var own = await Own(client, Score);
        // Each of the two wins adds 20 to a score that began at 0.
        Assert.Equal((40, 320), (own.score, own.total_ranking_cnt));
    }

    /// <summary>
    /// A table that doesn't exist, a week still to come, something that isn't a number, and a
    /// number too small for an int. The last two must be refused like the others and not end in a
    /// server error.
    /// </summary>
    [Theory]
    [InlineData("type=9&day=0")]
    [InlineData("type=1&day=1")]
    [InlineData("type=1&day=x")]
    [InlineData("type=1&day=-99999999999")]
    public async Task What_there_isnt_is_refused(string query) =>
        Assert.Equal(HttpStatusCode.UnprocessableEntity, (await (await NewClient().Join()).Send("GET", $"users/ranking?{query}")).Status);

    [Theory]
    [InlineData(RankingPeriod.Daily, 7)]
    [InlineData(RankingPeriod.Weekly, 2)]
    [InlineData(RankingPeriod.Term, 2)]
    [InlineData(0, 1)]
    public void Periods_begin_at_midnight_in_Japan(int mode, int count)
    {
        // From a Thursday to the Wednesday after it, with the end of a month between them.
        var midnight = new DateTime(2026, 4, 29, 15, 0, 0, DateTimeKind.Utc);
        // The days run from 30 April to 6 May in Japan. That is seven days, two weeks, as a new
        // one begins on Monday 4 May, and two terms, as one begins on 1 May. Mode 0 keeps one
        // number throughout and so has no neighbour to compare with below.
        int[] numbers = [.. Enumerable.Range(0, 7).Select(day => RankingPeriod.NumberAt(mode, midnight.AddDays(day)))];
        Assert.Equal(count, numbers.Distinct().Count());
        if (mode == 0) return;
        // One tick earlier it is still Wednesday 29 April: another day, but the same week and the
        // same term.
        Assert.Equal(numbers[0] - (mode == RankingPeriod.Daily ? 1 : 0), RankingPeriod.NumberAt(mode, midnight.AddTicks(-1)));
        // DaysOf answers in the numbers of the daily mode. Each period must contain its own days,
        // and the next one must begin on the day after its last, without a gap or an overlap.
        var (first, last) = RankingPeriod.DaysOf(mode, numbers[0]);
        Assert.InRange(RankingPeriod.NumberAt(RankingPeriod.Daily, midnight), first, last);
        Assert.Equal(last + 1, RankingPeriod.DaysOf(mode, numbers[0] + 1).First);
    }

    /// <summary>
    /// Sends no offset, so the server chooses the page, and for a player who has a place it is the
    /// one on which they stand.
    /// </summary>
    static async Task<RankingChildFormat> Own(GameClient client, string type, int day = 0) =>
        (await client.Get<GetRankingResponseFormat>($"users/ranking?{type}&day={day}")).ranking!;

    Task Play(GameClient client, int lead, bool isRanked = true) => PlayerData.Change(work =>
    {
        // Each call has a room of its own, so each counts as another match. A lead above 0 is a
        // win, one below 0 a defeat.
        MatchRewards.Grant(work, work.Find(client.User), new(Guid.NewGuid().ToString(), Rounds: 3, Points: 5, lead, isRanked, IsDeserted: false));
        return true;
    });
}
