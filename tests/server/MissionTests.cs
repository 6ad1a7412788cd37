/*
 * Checks how deeds are counted, which goals they reach and how rewards are handed out, also across
 * midnight. The tests move the fixture's Clock to change the day. Play grants a finished match
 * directly in the player's data, while the other helpers with a client ask over HTTP, so the tests
 * see the goals as a game does. A reward can be taken on the day its goal is reached; one of the
 * daily goals left over goes to the box.
 */
using System.Text.Json;
using Zuvanta.Server.Hosting;
using Zuvanta.Server.Players;
using static Zuvanta.Rewards.MissionManager;

namespace Zuvanta.Server.Tests;

public sealed class MissionTests : ServerFixture
{
    [Fact]
    public async Task Deeds_are_counted_for_ever_and_for_the_day()
    {
        var client = await NewClient().Join();
        // The value is added to the counter, not put in its place, and the reply tells the new
        // count.
        Task<MissionUpdateResponseFormat> Report(string counter, string girl, int value) =>
            client.Post<MissionUpdateResponseFormat>("mission/update_ex", new PostMissionUpdateFormat { check_data = new() { [counter] = new() { [girl] = value } } });

        await Report("13", "000", 2);
        await Report("14", "000", 2);
        // 2 + 3 = 5.
        Assert.Equal(5, (await Report("13", "000", 3)).new_data["13"]["000"]);
        // These refusals come as err 1 in a reply of status 200; another status would make Post
        // throw.
        Assert.Equal(1, (await Report("95", "000", -4)).err);
        Assert.Equal(1, (await Report("5", "000", 1)).err);
        Assert.Equal(1, (await Report("13", "777", 1)).err);

        Clock.Now = Clock.Now.AddDays(1);
        // Counter 14 stood at 2 yesterday and begins anew, so one more makes 1 and not 3.
        Assert.Equal(1, (await Report("14", "000", 1)).new_data["14"]["000"]);
        // Counter 13 keeps its 5 over midnight, and the refused reports have left no trace in it.
        Assert.Equal(5, (await client.LogIn()).Told.user_data.mission.data["13"]["000"]);
    }

    [Fact]
    public async Task A_clock_that_is_put_back_and_forth_begins_no_day_anew_and_keeps_nobody_waiting()
    {
        var client = await NewClient().Join();
        var start = Clock.Now;
        // Back on day 0, the third match leaves that day at 2 and counts for day 1, which then has
        // 3 with its own two. After the leap to day 400, days 2 and 3 count on at once instead of
        // waiting for day 400 to come round.
        foreach (var (day, matches) in new[] { (0, 1), (0, 2), (1, 1), (0, 2), (1, 3), (2, 1), (400, 1), (2, 2), (3, 1) })
        {
            Clock.Now = start.AddDays(day);
            await Play(client);
            // The day is equal on both sides and only shows in the message which step failed.
            await Change(client, player => Assert.Equal((day, matches), (day, player.Get<Deeds>().Count((int)VariableID.Matches + 1, AllGirls, DayOf(Clock.Now)))));
        }
    }

    [Fact]
    public async Task Whoever_plays_reaches_goals_from_the_first_match_on_and_takes_each_reward_once()
    {
        var client = await NewClient().Join();
        Assert.Empty(await ListReady(client));
        for (int match = 0; match < 3; match++) await Play(client);
        string[] ready = await ListReady(client);
        Assert.Equal(["710100000", "710200000", "721200000", "730200000", "730300000", "750200000"], ready);
        // The number shown to the player must agree with the goals that are ready.
        Assert.Equal(ready.Length, (await client.Get<UserDataJSONFormat>("users")).user_data.mission_item_cnt);

        // From several places at once, with the tokens that are still good.
        int before = (await Purse(client)).free_gem;
        // Send leaves the client's token alone, so these requests don't disturb one another. Odd
        // attempts ask in reverse order and add a goal that doesn't exist, which must not spoil
        // the rest.
        var replies = await Task.WhenAll(Enumerable.Range(0, 8).Select(async attempt =>
        {
            string[] order = attempt % 2 == 0 ? ready : [.. ready.Reverse(), $"{attempt}"];
            var (_, text) = await client.Send("POST", "mission/recive_items", new MissionReciveItemsPostFormat { mission_id = order });
            return JsonSerializer.Deserialize<MissionReciveItemsResponseFormat>(text, new JsonSerializerOptions { IncludeFields = true })!;
        }));
        // Several replies may confirm the same goal, hence Distinct. That each reward was given
        // only once shows in the gems below, 30 more in all.
        Assert.Equal(ready, replies.SelectMany(static reply => reply.result).Where(static one => one.recive).Select(static one => one.mission_id).Distinct().Order());
        await client.LogIn();
        Assert.Equal(before + 30, client.Told.user_data.savedata.free_gem);
        Assert.Equal(0, client.Told.user_data.mission_item_cnt);
        Assert.Contains((await client.Get<GetTitleResponseFormat>("users/title")).title_1, static title => title.title_id == "10004");
        Assert.Equal(ready, (await List(client, history: true)).Select(static goal => goal.mission_id).Order());
        // Whatever else waits in the box belongs to no goal.
        Assert.All(await Take(client, "710100000", "", "7"), static one => Assert.Equal((1, false), (one.err, one.recive)));
    }

    [Fact]
    public async Task What_was_reached_and_not_taken_before_midnight_waits_in_the_box()
    {
        var client = await NewClient().Join();
        await Play(client);
        Clock.Now = Clock.Now.AddDays(1);
        // The first two were reached yesterday and go to the box instead of straight to the
        // player. The third was not reached and is refused.
        var taken = await Take(client, "710100000", "710200000", "710300000");
        Assert.Equal([(0, true), (0, true), (1, false)], taken.Select(static one => (one.err, one.boxitem)));
        var box = await client.Get<GetBoxItemResponseFormat>("boxitem");
        // Only the first two are compared, since other presents may lie behind them.
        Assert.Equal([("20010002", 3), ("20020001", 200)], box.boxitem[..2].Select(static present => (present.item_data.item_id, present.item_data.quantity)));
        // The daily goal is open again today and needs a match of today, whatever was taken for
        // yesterday.
        Assert.DoesNotContain("710100000", await ListReady(client));
        await Play(client);
        Assert.Contains("710100000", await ListReady(client));
    }

    [Fact]
    public async Task Girls_have_goals_of_their_own_and_their_rewards_are_listed_for_everybody()
    {
        var client = await NewClient().Join(girl: 3);
        Assert.Equal(["725100003", "725200003", "740200003"], (await List(client, girl: "003")).Select(static goal => goal.mission_id));
        for (int match = 0; match < 5; match++) await Play(client);
        // ListReady asks for the common list, so a girl's goal appears there too once it is
        // reached.
        Assert.Contains("725200003", await ListReady(client));
        await Take(client, "710100000");
        Assert.False((await client.Get<MissionInfoResponseFormat>("mission/info?history=False&char_id=003")).recived);
        // A reached goal stays until its reward is taken, and the next one already stands beside
        // it.
        Assert.Equal(["725200003", "725201003"], (await List(client, girl: "003")).Where(static goal => goal.mission_id.StartsWith("7252", StringComparison.Ordinal)).Select(static goal => goal.mission_id));
        var taken = Assert.Single(await Take(client, "725200003"));
        Assert.Equal(("50030005", 1), (taken.recive_item!.item_id, taken.recive_item.quantity));
        Assert.True((await client.Get<MissionInfoResponseFormat>("mission/info?history=False&char_id=003")).recived);
        // Nobody is supported yet.
        for (int match = 0; match < 5; match++) await Play(client);
        Assert.DoesNotContain(await List(client), static goal => goal.mission_id[1] == '4');
        // All ten matches are counted, yet the goal isn't reached while she has no support.
        Assert.Equal((10, false), (await List(client, girl: "003")).Where(static goal => goal.mission_id == "740200003").Select(static goal => (goal.achieved_cnt, goal.clearFlag)).Single());
        Assert.Equal(1, (await Take(client, "740200003"))[0].err);
        // Support makes the earlier matches count: both goals are ready without another match.
        await Change(client, static player => player.Get<Supports>().girls.Add("003"));
        Assert.Equal(["740100000", "740200003"], (await ListReady(client)).Where(static goal => goal[1] == '4'));
    }

    /// <summary>
    /// Numbers the days by the server's zone. With a zone of nine hours, for example, 15:00 UTC
    /// would already belong to the next day. Deeds is asked with this number, so both must count
    /// days alike.
    /// </summary>
    int DayOf(DateTimeOffset time) => (int)((time + Work.Zone).Ticks / TimeSpan.TicksPerDay);

    static async Task<JSONMissionItem[]> List(GameClient client, string girl = "000", bool history = false) =>
        (await client.Get<MissionInfoResponseFormat>($"mission/info?history={history}&char_id={girl}")).list;

    static async Task<string[]> ListReady(GameClient client) => [.. (await List(client)).Where(static goal => goal.clearFlag == true).Select(static goal => goal.mission_id)];

    /// <summary>
    /// Expects one result for each goal, in the order asked; the tests compare them by position.
    /// </summary>
    static async Task<MissionReciveItemsResponseFormat.Result[]> Take(GameClient client, params string[] goals) =>
        (await client.Post<MissionReciveItemsResponseFormat>("mission/recive_items", new MissionReciveItemsPostFormat { mission_id = goals })).result;

    static async Task<JSONSaveData> Purse(GameClient client) => (await client.Get<UserDataJSONFormat>("users")).user_data.savedata;

    /// <summary>
    /// A new Guid makes each call a match of its own, so that none is taken for a repeat.
    /// </summary>
    Task Play(GameClient client) => PlayerData.Change(work =>
    {
        MatchRewards.Grant(work, work.Find(client.User), new(Guid.NewGuid().ToString(), Rounds: 3, Points: 5, Lead: 1, IsRanked: true, IsDeserted: false, RoundsWon: 2));
        return true;
    });
}
