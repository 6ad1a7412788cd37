/*
 * Checks the calendar of festivals and what matches, stories and supporters bring during them.
 * Tests set the Clock, mostly to a date in begins, before they ask the server anything that
 * depends on it. Matches aren't played out here: Play hands a made-up MatchOutcome to MatchRewards
 * and then fetches the result by its room as a game would. The room is the key to that result and
 * to its doubling, so a player's matches in one test need different rooms.
 */
using Zuvanta.Online;
using Zuvanta.Server.Players;

namespace Zuvanta.Server.Tests.Festivals;

public sealed class FestivalTests : ServerFixture
{
    const string Medal = "20110001", Cards = "16", GreatOne = "7", Evening = "19";

    /// <summary>Mondays in Japan on which each festival begins.</summary>
    static readonly Dictionary<string, DateTimeOffset> begins = new()
    {
        [Cards] = new(2026, 3, 23, 0, 0, 0, TimeSpan.FromHours(9)),
        [GreatOne] = new(2026, 3, 30, 0, 0, 0, TimeSpan.FromHours(9)),
        [Evening] = new(2026, 4, 6, 0, 0, 0, TimeSpan.FromHours(9)),
    };

    [Fact]
    public async Task One_is_always_on_and_games_know_the_next()
    {
        var client = await NewClient().Join();
        // Five weeks go once through the three festivals and on into the second round: weeks 3 and
        // 4 expect the first and second again.
        for (int week = 0; week < 5; week++)
        {
            Clock.Now = begins[Cards].AddDays(7 * week);
            var told = (await client.Get<GetBattleInfoResponse>("battle/info")).event_battle;
            // Relies on begins listing its entries in the order in which the festivals follow one
            // another.
            Assert.Equal(begins.Keys.ElementAt(week % 3), told[0].event_id);
            // The end is the last millisecond that still belongs to a festival, so the next one
            // starts at end + 1.
            Assert.Equal((Clock.Now.ToUnixTimeMilliseconds(), told[0].end + 1), (told[0].start, told[1].start));
            // The last second of the week must still show the same festival.
            Clock.Now = Clock.Now.AddDays(7).AddSeconds(-1);
            Assert.Equal(told[0].event_id, (await client.Get<GetBattleInfoResponse>("battle/info")).event_battle[0].event_id);
        }
    }

    [Fact]
    public async Task Who_comes_back_to_a_new_one_is_told_of_it_once()
    {
        Clock.Now = begins[GreatOne].AddDays(2);
        var client = await NewClient().Join();
        // Days count from the row before, so the logins fall on 1, 2, 8 and 9 April. The third is
        // the first in the week of Evening, which began on 6 April, and alone brings the banner.
        // The story stays unread until it is cleared below.
        foreach (var (days, banner, story, isRead) in new[] { (0, "", "", true), (1, "", "", false), (6, "Home/banner_evening", "61300301", false), (1, "", "61300301", false) })
        {
            Clock.Now = Clock.Now.AddDays(days);
            // A reply that was lost comes again.
            for (int sending = 0; sending < 2; sending++)
            {
                var told = (await client.LogIn()).Told.user_data;
                Assert.Equal((banner, story, isRead), (string.Concat(told.appeal), told.home_bg_tbl![0].event_story, told.home_bg_tbl[0].event_clear_flag));
            }
        }
        await client.Post<PostStoryClearResponse>("story/clear?story_id=61300301");
        Assert.True((await client.LogIn()).Told.user_data.home_bg_tbl![0].event_clear_flag);
    }

    /// <summary>
    /// The same win with 12 points brings 12 medals at Cards and 18 at Evening, while a loss brings
    /// 7 at both. A win with 90 points brings 20.
    /// </summary>
    [Theory]
    [InlineData(Cards, 12, -1, false, 7)]
    [InlineData(Cards, 12, 1, true, 12)]
    [InlineData(Cards, 90, 1, false, 20)]
    [InlineData(Evening, 12, 1, true, 18)]
    [InlineData(Evening, 12, -1, true, 7)]
    public async Task Medals_follow_from_the_match(string festival, int points, int lead, bool koikoi, int medals)
    {
        Clock.Now = begins[festival];
        var client = await NewClient().Join();
        var result = await Play(client, new("R1", 3, points, lead, IsRanked: true, IsDeserted: false, HasWonKoikoi: koikoi, Contest: festival));
        Assert.Equal((Medal, medals), (result.bonus_item[0].item_id, result.bonus_item[0].quantity));
        // What the result tells must also have reached the player's stock, which was empty before.
        Assert.Equal(medals, await CountMedals(client));
    }

    [Fact]
    public async Task Each_time_other_girls_bring_more()
    {
        Clock.Now = begins[Cards];
        var client = await NewClient().Join();
        // The girls are read from the server's answer, because they change from one time to the
        // next.
        var data = (await client.Get<GetBattleInfoResponse>("battle/info")).event_battle[0].event_mode_1_data!;
        foreach (var (girl, medals) in new[] { (data.bonus_main_variation[0], 18), (data.bonus_sub_variation[0], 15) })
        {
            await Change(client, player =>
            {
                player.Get<Companions>().Add(girl);
                player.Get<Companions>().main = girl;
            });
            // The girl's id serves as the room, which gives the two matches different results to
            // fetch.
            Assert.Equal(medals, (await Play(client, Won(girl, Cards))).bonus_item[0].quantity);
        }
    }

    /// <summary>
    /// The second number says how many entries of bonus_item, counted from the front, come again
    /// when a match is doubled.
    /// </summary>
    [Theory]
    [InlineData(Cards, 1)]
    [InlineData(Evening, 4)]
    public async Task Supporters_may_double_some_matches_a_day(string festival, int rewards)
    {
        Clock.Now = begins[festival];
        var client = await NewClient().Join();
        await Play(client, Won("R0", festival));
        // Refused with 1, as she supports nobody yet.
        Assert.Equal(1, (await client.Post<NetworkGame.BonusUpResultData>("online/bonus_up?room_id=R0")).err);
        await Change(client, static player => player.Get<Supports>().girls.Add("003"));
        for (int match = 1; match <= 4; match++)
        {
            var told = (await client.Get<GetBattleInfoResponse>("battle/info")).event_battle[0].event_mode_1_data!;
            // Asked before the match is doubled: 3, 2 and 1 are left, and at the fourth match 0,
            // with the bonus turned off.
            Assert.Equal((match <= 3, 4 - match), (told.enable_bonus, told.remain_bonus_count));
            var result = await Play(client, Won($"R{match}", festival));
            // Counted after the match has paid its own medals, so that only the doubling can
            // change the number.
            int before = await CountMedals(client);
            // The same doubling is asked for twice. Both answers must agree, but the medals may
            // come once. A minute and a change of name lie between them, so the second answer
            // can't depend on being the latest request sent again.
            for (int repeat = 0; repeat < 2; repeat++)
            {
                var doubled = await client.Post<NetworkGame.BonusUpResultData>($"online/bonus_up?room_id=R{match}");
                Assert.Equal(match <= 3 ? 0 : 1, doubled.err);
                if (match <= 3) Assert.Equal(result.bonus_item.Take(rewards).Select(static item => (item.item_id, item.quantity)), doubled.bonus_up_items.Select(static item => (item.item_id, item.quantity)));
                Clock.Now += TimeSpan.FromMinutes(1);
                await client.Post<ChangeNameResponseFormat>("users/name", new ChangeNamePostFormat { name = "はな" });
            }
            Assert.Equal(before + (match <= 3 ? result.bonus_item[0].quantity : 0), await CountMedals(client));
        }
    }

    [Fact]
    public async Task Guests_are_told_how_near_the_next_reward_is()
    {
        Clock.Now = begins[Cards];
        var client = await NewClient().Join();
        // The text is read before the match of its row. A win with 90 points brings 20 medals, so
        // 50 to go become 30, then 10, and then the goal is reached.
        foreach (var (match, told) in new[] { ("R1", "メダルあと50枚で、\n宝玉10個！"), ("R2", "メダルあと30枚で、\n宝玉10個！"), ("R3", "メダルあと10枚で、\n宝玉10個！"), ("R4", "「目標」に、\n宝玉10個！") })
        {
            Assert.Equal(told, (await client.Get<GetBattleInfoResponse>("battle/info")).event_battle[0].event_mode_1_data!.serifu_text);
            await Play(client, Won(match, Cards) with { Points = 90 });
        }
    }

    [Fact]
    public async Task Stories_open_by_matches_at_their_festival()
    {
        Clock.Now = begins[Cards];
        var client = await NewClient().Join();
        Assert.Equal(["", "第一話を読み、花札祭りの対戦あと2回で開きます"], await Locks(client, "61300101", "61300102"));
        Assert.Equal(["宵祭りで開きます"], await Locks(client, "61300301"));
        Assert.Equal(0, (await client.Post<PostStoryClearResponse>("story/clear?story_id=61300101")).err);
        Assert.True((await client.Get<GetBattleInfoResponse>("battle/info")).event_battle[0].event_mode_1_data!.clear_story);
        await Play(client, Won("R1", Cards));
        await Play(client, Won("R2", ""));
        // Of R1 and R2 only the one at Cards counts, so two to go have become one. R3 brings the
        // last.
        Assert.Equal(["花札祭りの対戦あと1回で開きます"], await Locks(client, "61300102"));
        await Play(client, Won("R3", Cards));
        // A story that was opened stays open after its festival has ended.
        Clock.Now = begins[GreatOne];
        Assert.Equal(["", ""], await Locks(client, "61300102", "61300601"));
    }

    [Fact]
    public async Task A_great_one_is_calmed_only_while_she_weeps()
    {
        // One second too early is refused, and the very start is accepted.
        Clock.Now = begins[GreatOne].AddSeconds(-1);
        var client = await NewClient().Join();
        Assert.Equal(NetworkDataSetting.PeriodOver, (await Start(client)).err);
        Clock.Now = begins[GreatOne];
        var battle = await Start(client);
        Assert.Equal((0, 1.6f, 0f), (battle.err, battle.damega_value, battle.support_damage_value));

        // What was begun in time counts, and as hard as the chosen opponent is.
        Clock.Now = begins[Evening];
        // The pass from the start ties this end to a battle begun in time, which is why it is
        // still taken in Evening's week.
        var end = new NetworkGame.RaidBattleEndPostFormat { event_id = GreatOne, base_damage = 10, max_damage = 4000, koikoi_cnt = 1, battle_pass = battle.battle_pass };
        var result = await client.Post<NetworkGame.RaidBattleEndData>("offline/raid_battle_end", end);
        // 4000 is sent as max_damage, but 49 of 100 are taken, the number that battle/info tells
        // as max_damage further down.
        Assert.Equal((0, 100 - 49), (result.err, result.count_info[0].remain_hp));

        // Three weeks on, the same festival is on again and the damage done is still there.
        Clock.Now = begins[GreatOne].AddDays(21);
        var told = (await client.Get<GetBattleInfoResponse>("battle/info")).event_battle[0].event_mode_2_data!;
        Assert.Equal((51, 100, 49, 4), (told.remain_hp, told.max_hp, told.max_damage, told.battle_select_panel.Length));
        end.battle_pass = (await Start(client)).battle_pass;
        // The festival is on once more at this time, so it is the pass from the round before that
        // gets refused.
        Clock.Now += TimeSpan.FromDays(21);
        Assert.Equal(NetworkDataSetting.PeriodOver, (await client.Post<NetworkGame.RaidBattleEndData>("offline/raid_battle_end", end)).err);
    }

    static Task<NetworkDataSetting.RaidBattleStartResponse> Start(GameClient client) =>
        client.Post<NetworkDataSetting.RaidBattleStartResponse>("offline/raid_battle_start", new NetworkDataSetting.RaidBattleStartPostFormat { event_id = GreatOne, request_id = "3" });

    /// <summary>
    /// A narrow win by one point; tests change single values using with, such as Points for a
    /// higher reward.
    /// </summary>
    static MatchOutcome Won(string room, string festival) => new(room, Rounds: 3, Points: 12, Lead: 1, IsRanked: true, IsDeserted: false, Contest: festival);

    /// <summary>
    /// Gives the texts in the order in which the stories were asked for, whatever the order of the
    /// server's list.
    /// </summary>
    static async Task<string[]> Locks(GameClient client, params string[] stories)
    {
        var list = (await client.Get<GetStoryInfoResponse>("story/info?any_id=000")).info["3"];
        return [.. stories.Select(story => list[story].conditions_description)];
    }

    static async Task<int> CountMedals(GameClient client) => Gift.Count((await client.Get<UserDataJSONFormat>("users")).user_data, Medal);

    async Task<NetworkGame.ResutData> Play(GameClient client, MatchOutcome match)
    {
        // Grant works inside one change of the player data, which must be finished before the
        // result is asked for.
        await PlayerData.Change(work =>
        {
            MatchRewards.Grant(work, work.Find(client.User), match);
            return true;
        });
        return await client.Get<NetworkGame.ResutData>($"online/get_result_data?room_id={match.Room}");
    }
}
