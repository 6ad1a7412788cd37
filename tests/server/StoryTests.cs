/*
 * Reads stories as a game does and checks when they open, what they pay and how often they count
 * as news. story/info lists them by kind with their status and a sentence on what is still
 * missing, and story/clear marks one as read. The sentence is the tests' view of the server's
 * count of matches.
 */
using Zuvanta.Server.Players;

namespace Zuvanta.Server.Tests;

public sealed class StoryTests : ServerFixture
{
    const string First = "61100101", Second = "61100102", OfGirl = "61200501";

    [Fact]
    public async Task Stories_open_one_after_another_and_are_news_once()
    {
        var client = await NewClient().Join(girl: 5);
        // The first of the main story, and the first of the festival that is on.
        Assert.Equal(2, client.Told.user_data.home_story_cnt);

        // 000 asks for the stories of all girls, 005 for those of one, which leaves only kind 2.
        // Fetching the list also uses up the news: the count of 2 at login is 0 in this reply.
        var list = await client.Get<GetStoryInfoResponse>("story/info?any_id=000");
        Assert.Equal(["1", "2", "3"], list.info.Keys);
        Assert.Equal((10, 36), (list.info["1"].Count, list.info["2"].Count));
        Assert.Equal((1, "第一話　四十九枚め", ""), (list.info["1"][First].status, list.info["1"][First].story_title, list.info["1"][First].conditions_description));
        // Status 0 is closed, 1 is open. The sentence names only the conditions not yet met, so
        // its first half is gone once the first story is read.
        Assert.Equal((0, "第一話を読み、対戦あと3回で開きます"), (list.info["1"][Second].status, list.info["1"][Second].conditions_description));
        Assert.Equal("たまきのレベル5で開きます", list.info["2"][OfGirl].conditions_description);
        Assert.Equal("ねねが来ると開きます", list.info["2"]["61200101"].conditions_description);
        Assert.Equal((0, 0), (list.home_story_cnt, list.char_story_cnt["005"]));

        await client.Post<PostStoryClearResponse>($"story/clear?story_id={First}");
        list = await client.Get<GetStoryInfoResponse>("story/info?any_id=000");
        Assert.NotNull(list.info["1"][First].clear_at);
        // The match of the first story counts.
        Assert.Equal("対戦あと2回で開きます", list.info["1"][Second].conditions_description);
        Assert.Equal(["2"], (await client.Get<GetStoryInfoResponse>("story/info?any_id=005")).info.Keys);
    }

    [Fact]
    public async Task Matches_open_stories_only_when_they_are_played_to_their_end()
    {
        var client = await NewClient().Join();
        await PlayerData.Change(work =>
        {
            // The two matches differ in their room and in being deserted. Only the one played to
            // its end counts, so three missing matches become two.
            var match = new MatchOutcome("R1", Rounds: 3, Points: 0, Lead: -1, IsRanked: true, IsDeserted: true);
            MatchRewards.Grant(work, work.Find(client.User), match);
            MatchRewards.Grant(work, work.Find(client.User), match with { Room = "R2", IsDeserted = false });
            return true;
        });
        var list = await client.Get<GetStoryInfoResponse>("story/info?any_id=000");
        Assert.Equal("第一話を読み、対戦あと2回で開きます", list.info["1"][Second].conditions_description);
    }

    [Fact]
    public async Task A_story_pays_once_and_only_when_it_is_open()
    {
        var client = await NewClient().Join();
        int gems = client.Told.user_data.savedata.free_gem;
        var reply = await client.Post<PostStoryClearResponse>($"story/clear?story_id={First}");
        Assert.Equal((0, gems + 10, 10), (reply.err, reply.remain_free_gem, reply.recive_item!.quantity));
        // Reading again is answered with 2, the same gems and no item; 1 is for stories that are
        // closed or unknown.
        reply = await client.Post<PostStoryClearResponse>($"story/clear?story_id={First}");
        Assert.Equal((2, gems + 10), (reply.err, reply.remain_free_gem));
        Assert.Null(reply.recive_item);
        // Still closed although the first story is read, because matches are missing too.
        Assert.Equal(1, (await client.Post<PostStoryClearResponse>($"story/clear?story_id={Second}")).err);
        Assert.Equal(1, (await client.Post<PostStoryClearResponse>("story/clear?story_id=1")).err);
        Assert.Equal(1, (await client.Post<PostStoryClearResponse>("story/clear?story_id=61300101")).err);
    }
}
