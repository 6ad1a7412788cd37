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
}
