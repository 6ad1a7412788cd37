/*
 * Answers two requests: one lists stories with their locks and rewards, the other marks a story as
 * read and hands out its reward. Both ask Bookshelf.LockOf whether a story is open, where null
 * means open and a text is the condition shown to the player. Readings keeps two separate records:
 * listed holds open stories that have been shown, read holds when each was read.
 */
using System.Globalization;

namespace Zuvanta.Server.Endpoints;

/// <summary>The stories, and what reading them brings.</summary>
sealed class StoryEndpoints : IEndpointFamily
{
    /// <summary>The story had been read before, so it brings nothing.</summary>
    const int AlreadyRead = 2;

    public void Declare(EndpointList list)
    {
        // A GET that writes: Tell has the additions to listed saved, which Get would not.
        list.Tell("story/info", Access.Player, ListStories);
        list.Post("story/clear", Access.Player, Read);
    }

    /// <summary>Lists the stories of everybody or of one girl. From then on they are no news.</summary>
    static GetStoryInfoResponse ListStories(Call call)
    {
        string asked = call.Query("any_id");
        var shelf = new Bookshelf(call, call.Player);
        var listed = call.Player.Get<Readings>().listed;
        var reply = new GetStoryInfoResponse();
        foreach (var (id, story) in call.Tables.Stories)
        {
            // Stories without a girl have null here, so they come only when all are asked for.
            if (asked != AllGirls && Story.GirlOf(id) != asked) continue;
            string category = story.Category.ToString();
            if (!reply.info.TryGetValue(category, out var stories)) reply.info[category] = stories = [];
            var told = stories[id] = Describe(call, shelf, id, story);
            // A locked story stays out of listed, so it can still count as news once it opens.
            if (told.status != 0 && !listed.Contains(id)) listed.Add(id);
        }
        // What has been left out of this list is still to be told.
        (reply.home_story_cnt, reply.char_story_cnt) = shelf.CountNews();
        foreach (string girl in call.Tables.Girls.Keys) reply.char_story_cnt.TryAdd(girl, 0);
        return reply;
    }

    static PostStoryClearResponse Read(Call call)
    {
        string id = call.Query("story_id");
        var readings = call.Player.Get<Readings>();
        // Checked before anything is given, so a reward comes once. Any err but 0 counts as a
        // refusal, and nothing is saved.
        if (readings.read.ContainsKey(id)) return new() { err = AlreadyRead, remain_free_gem = call.Player.Get<Purse>().free_gem };
        if (!call.Tables.Stories.TryGetValue(id, out var story) || new Bookshelf(call, call.Player).LockOf(id) != null) return new() { err = Err.Refused };
        readings.read[id] = call.Now.UtcDateTime;
        var reward = Gifts.Give(call.Tables, call.Player, story.Reward);
        // The purse is read after the gift, so the balance includes gems just received.
        return new() { remain_free_gem = call.Player.Get<Purse>().free_gem, recive_item = reward };
    }

    static GetStoryInfoResponse.StoryData Describe(Call call, Bookshelf shelf, string id, Story story)
    {
        string? closed = shelf.LockOf(id);
        // The first six digits of an id are the group, the rest the number: "00100203" gives 1002
        // and 3.
        return new()
        {
            story_id = id,
            category = story.Category,
            group_no = int.Parse(id.AsSpan(0, 6), CultureInfo.InvariantCulture),
            group_title = Story.GirlOf(id) is { } girl ? call.Tables.Figures[girl].Name : story.Unlock.Event is { } festival ? call.Tables.Get<FestivalTable>()[festival].Name : "",
            story_no = int.Parse(id.AsSpan(6), CultureInfo.InvariantCulture),
            story_title = $"{Bookshelf.ChapterOf(id)}　{story.Title}",
            story_description = story.Teaser,
            icon_id = story.Icon,
            item_data = Gifts.Describe(call.Tables, story.Reward),
            clear_at = call.Player.Get<Readings>().read.TryGetValue(id, out var read) ? read : null,
            status = closed == null ? 1 : 0,
            conditions_description = closed ?? "",
        };
    }
}
