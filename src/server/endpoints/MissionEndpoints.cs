/*
 * Reports goals, counts deeds and hands out rewards, all on the state that the player's Goals,
 * Deeds, Trophies and Box share. The game reads the list from mission/info, posts counters to
 * mission/update_ex and asks for rewards with mission/recive_items. Listing open goals, counting
 * and taking call Goals.Begin before they make their Goals; the history of taken ones is read
 * without it.
 */
using System.Globalization;

namespace Zuvanta.Server.Endpoints;

/// <summary>The goals: how far the player is with them, what counts towards them, and their rewards.</summary>
sealed class MissionEndpoints : IEndpointFamily
{
    /// <summary>More than that nobody does at once.</summary>
    const int MostAtOnce = 10_000;

    public void Declare(EndpointList list)
    {
        list.Tell("mission/info", Access.Player, static call => call.Query("history") == bool.TrueString ? ListTaken(call) : List(call));
        list.Post<PostMissionUpdateFormat, MissionUpdateResponseFormat>("mission/update_ex", Access.Player, Count);
        list.Post<MissionReciveItemsPostFormat, MissionReciveItemsResponseFormat>("mission/recive_items", Access.Player, Take);
    }

    static MissionInfoResponseFormat List(Call call)
    {
        Goals.Begin(call, call.Player);
        string girl = GirlOf(call);
        var goals = new Goals(call, call.Player);
        return Tell(call, girl, [.. goals.List(girl).Select(milestone => goals.Describe(milestone, girl))]);
    }

    /// <summary>Those whose rewards the player has taken, the newest first.</summary>
    static MissionInfoResponseFormat ListTaken(Call call)
    {
        string girl = GirlOf(call);
        var goals = new Goals(call, call.Player);
        var list = new List<JSONMissionItem>();
        foreach (var entry in Enumerable.Reverse(call.Player.Get<Trophies>().log))
        {
            // Skips an entry whose goal isn't in the tables, and one that belongs to another girl
            // than the one asked for.
            if (Milestone.Find(call.Tables, entry.id) is not { } milestone || girl != AllGirls && girl != milestone.Girl) continue;
            // Describe tells how the goal stands now, so the next step overwrites that as finished
            // and taken: the count at its target, both flags set, no end.
            var told = goals.Describe(milestone, girl);
            (told.achieved_cnt, told.clearFlag, told.recivedFlag, told.recive_at, told.end_date) = (milestone.Target, true, true, entry.at, null);
            list.Add(told);
        }
        return Tell(call, girl, [.. list]);
    }

    static MissionUpdateResponseFormat Count(Call call, PostMissionUpdateFormat input)
    {
        // Each counter has to bring at least one girl's count, because the reply looks every key
        // up in deeds.counters after the additions.
        if (!input.check_data.Values.All(static counts => counts is { Count: > 0 })) throw new Refusal(Refusal.Unreadable);
        var added = input.check_data.SelectMany(static counter => counter.Value.Select(girl => (Counter: counter.Key, Girl: girl.Key, girl.Value))).ToArray();
        // All counts are checked before the first is added, so that a report is taken whole or not
        // at all.
        if (!added.All(one => IsFair(call, one.Counter, one.Girl, one.Value))) return new() { err = Err.Refused };
        Goals.Begin(call, call.Player);
        var deeds = call.Player.Get<Deeds>();
        foreach (var (counter, girl, value) in added) deeds.Add(counter, girl, value);
        // Made after the additions, so that Ready takes them in.
        var reply = new MissionUpdateResponseFormat { mission_item_cnt = new Goals(call, call.Player).Ready };
        foreach (string counter in input.check_data.Keys) reply.new_data[counter] = deeds.counters[counter];
        return reply;
    }

    static MissionReciveItemsResponseFormat Take(Call call, MissionReciveItemsPostFormat input)
    {
        Goals.Begin(call, call.Player);
        var goals = new Goals(call, call.Player);
        // An id sent twice is tried once. Each id gets its own result, so that one refusal doesn't
        // stop the rest.
        return new() { result = [.. input.mission_id.Distinct().Select(id => Take(call, goals, id))] };
    }

    /// <summary>The day may have ended while the player was looking at its goals: then the reward waits in the box.</summary>
    static MissionReciveItemsResponseFormat.Result Take(Call call, Goals goals, string id)
    {
        var refused = new MissionReciveItemsResponseFormat.Result { mission_id = id, err = Err.Refused };
        if (Milestone.Find(call.Tables, id) is not { } milestone) return refused;
        // The box is searched only if the goal itself gives nothing, and then for the last parcel
        // that came from it. That parcel is just described here, with boxitem set.
        if (goals.Take(milestone) is { } item) return new() { mission_id = id, recive = true, recive_item = item };
        return call.Player.Get<Box>().Waiting(call.Tables).LastOrDefault(parcel => parcel.goal == id) is { } parcel
            ? new() { mission_id = id, recive = true, recive_item = Gifts.Describe(call.Tables, parcel.Gift), boxitem = true }
            : refused;
    }

    static MissionInfoResponseFormat Tell(Call call, string girl, JSONMissionItem[] list) => new()
    {
        list = list,
        data = Snapshot.MissionDataOf(call, call.Player),
        recived = call.Player.Get<Trophies>().log.Exists(entry => girl == AllGirls || Milestone.Find(call.Tables, entry.id)?.Girl == girl),
        player_level = Snapshot.LevelOf(call.Tables, call.Player),
    };

    static string GirlOf(Call call) => call.Query("char_id") is "" or AllGirls ? AllGirls : call.QueryGirl("char_id");

    /// <summary>
    /// The number must read back as the same text, since the text itself is the counter's key:
    /// "007" parses to 7 and is refused. NumberStyles.None admits digits only, so signs and spaces
    /// fail too. A count of 0 passes.
    /// </summary>
    static bool IsFair(Call call, string counter, string girl, int value) =>
        int.TryParse(counter, NumberStyles.None, CultureInfo.InvariantCulture, out int number) && number.ToString() == counter && MissionManager.IsReported(number)
        && (girl == AllGirls || call.Tables.Girls.ContainsKey(girl)) && value is >= 0 and <= MostAtOnce;
}
