namespace Zuvanta.Rewards;

/// <summary>Reports what the player has done to the game server, which counts it towards missions.</summary>
public static partial class MissionManager
{
    /// <summary>Adds to a counter. Without the server's agreement the player may have it tried again.</summary>
    /// <param name="variation_id">The outfit in which the player's girl did it; that of the main girl if none is given.</param>
    /// <param name="completed">Hears the number of what went wrong, 0 after a success.</param>
    public static Steps connectMissionUpdateAsync(VariableID vid, int value, string? variation_id = null, Action<int>? completed = null)
    {
        if (instance is not { userDataFromServer: { } player } client) yield break;
        var counters = CountersOf(vid, value, (variation_id ?? player.user_data.profile.main_character).Substring(1, 3));
        yield return Wait.For(client.AskUntilDone<MissionUpdateResponseFormat>(status => client.PostMissionUpdate(counters, status), static reply => reply.err, out var request));
        if (request.returnData is { } reply) Take(reply, player.user_data);
        completed?.Invoke(request.errorCode);
    }

    static JSONMissionData CountersOf(VariableID vid, int value, string girl)
    {
        var counters = new JSONMissionData();
        for (int i = 0; i < (vid <= VariableID.Kuttsuki ? BlockSize : 1); i++)
            counters[((int)vid + i).ToString()] = new() { [i < BlockSize / 2 ? AllGirls : girl] = value };
        return counters;
    }

    static void Take(MissionUpdateResponseFormat reply, UserDataJSONFormatChild data)
    {
        foreach (var (counter, values) in reply.new_data) data.mission.data[counter] = values;
        if (reply.mission_item_cnt >= 0) CUtil.applyUserMissionItemCnt(reply.mission_item_cnt);
    }
}
