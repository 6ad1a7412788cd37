using Zuvanta.Server.Players;
using static Zuvanta.Api.OutGameAPIDataManager;

namespace Zuvanta.Server.Tests;

public sealed class MissionTests : ServerFixture
{
    [Fact]
    public async Task Deeds_are_counted_for_ever_and_for_the_day()
    {
        var client = await NewClient().Join();
        Task<MissionUpdateResponseFormat> Report(string counter, string girl, int value) =>
            client.Post<MissionUpdateResponseFormat>("mission/update_ex", new PostMissionUpdateFormat { check_data = new() { [counter] = new() { [girl] = value } } });

        await Report("13", "000", 2);
        await Report("14", "000", 2);
        Assert.Equal(5, (await Report("13", "000", 3)).new_data["13"]["000"]);
        Assert.Equal(1, (await Report("95", "000", -4)).err);
        Assert.Equal(1, (await Report("5", "000", 1)).err);
        Assert.Equal(1, (await Report("13", "777", 1)).err);

        Clock.Now = Clock.Now.AddDays(1);
        Assert.Equal(1, (await Report("14", "000", 1)).new_data["14"]["000"]);
        Assert.Equal(5, (await client.LogIn()).Told.user_data.mission.data["13"]["000"]);
    }

    [Fact]
    public async Task A_clock_that_is_put_back_and_forth_begins_no_day_anew_and_keeps_nobody_waiting()
    {
        var client = await NewClient().Join();
        var start = Clock.Now;
        foreach (var (day, matches) in new[] { (0, 1), (0, 2), (1, 1), (0, 2), (1, 3), (2, 1), (400, 1), (2, 2), (3, 1) })
        {
            Clock.Now = start.AddDays(day);
            await Play(client);
            await Change(client, player => Assert.Equal((day, matches), (day, player.Get<Deeds>().Count((int)Deed.Matches + 1, Deeds.Everybody))));
        }
    }

    Task Play(GameClient client) => Archive.Change(work =>
    {
        MatchRewards.Grant(work, work.Find(client.User), new(Guid.NewGuid().ToString(), Rounds: 3, Points: 5, Lead: 1, IsRanked: true, IsDeserted: false, RoundsWon: 2));
        return true;
    });
}
