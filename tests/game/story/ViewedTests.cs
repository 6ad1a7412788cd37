/*
 * Checks how the record of viewed stories decides what is marked as new. The record is kept in the
 * local save data by category and story id, with -1 for not open, 0 for new and 1 for seen.
 * Stories from the server go in through addStory, isStoryNew marks them as seen, and gc drops
 * entries that the server no longer lists. LocalFiles is set up for each test and disposed after
 * it.
 */
using StoryData = Zuvanta.Api.OutGameAPIDataManager.GetStoryInfoResponse.StoryData;

namespace Zuvanta.Tests.Story;

/// <summary>What the player is told to be new.</summary>
public sealed class ViewedTests : IDisposable
{
    readonly LocalFiles files = new();

    static Dictionary<string, Dictionary<string, int>> Db => SettingsSaveDataManager.LoadLocalSaveData().storyViewedData.db;

    public void Dispose() => files.Dispose();

    [Theory]
    [InlineData(null, 0, false, -1)]
    [InlineData(null, 1, false, 0)]
    [InlineData(null, 1, true, 1)]
    [InlineData(-1, 1, false, 0)]
    [InlineData(-1, 1, true, 1)]
    [InlineData(0, 1, true, 1)]
    [InlineData(0, 0, false, -1)]
    [InlineData(1, 0, false, 1)]
    [InlineData(1, 1, false, 1)]
    public void A_story_is_new_from_its_opening_until_it_is_seen(int? before, int status, bool isRead, int expected)
    {
        // Null stands for a story without an entry, which differs from a stored -1 although both
        // lead to the same results.
        if (before is { } state) Db["1"] = new() { ["61100101"] = state };
        StoryMenuController.viewed.addStory(Story("61100101", 1, status, isRead));
        Assert.Equal(expected, Db["1"]["61100101"]);
    }

    [Fact]
    public void Badges_follow_what_has_been_seen()
    {
        var viewed = StoryMenuController.viewed;
        // With nothing recorded, everything counts as new.
        Assert.True(StoryMenuController.Viewed.isHomeNew() && StoryMenuController.Viewed.isSorrinNew("005"));
        var story = Story("61200501", 2);
        viewed.addStory(story);
        Assert.True(StoryMenuController.Viewed.isSorrinNew("005"));
        // The girl is found in the id: 61200501 holds 005 after its first three digits, so 001 is
        // not touched by it.
        Assert.False(StoryMenuController.Viewed.isSorrinNew("001"));
        // The call answers with the state before it and then stores the story as seen, which is
        // why the same call gives false the second time.
        Assert.True(viewed.isStoryNew(story, update: true));
        Assert.False(viewed.isStoryNew(story, update: true));
        Assert.False(StoryMenuController.Viewed.isHomeNew() || StoryMenuController.Viewed.isSorrinNew("005"));
    }

    [Fact]
    public void New_stories_that_are_gone_are_forgotten_unless_the_list_was_of_one_kind()
    {
        var viewed = StoryMenuController.viewed;
        Db["3"] = new() { ["61300101"] = 0, ["61300102"] = 1 };
        // A list with a single category says nothing about the others, so category 3 stays whole.
        // With two categories the list counts as complete, and 61300101 goes because it is still
        // new, while the seen 61300102 stays.
        viewed.gc(new() { ["1"] = [] });
        Assert.Equal(2, Db["3"].Count);
        viewed.gc(new() { ["1"] = [], ["2"] = [] });
        Assert.Equal(["61300102"], Db["3"].Keys);
    }

    static StoryData Story(string id, int category, int status = 1, bool isRead = false) =>
        new() { story_id = id, category = category, status = status, clear_at = isRead ? DateTime.UnixEpoch : null };
}
