using System.Globalization;

namespace Zuvanta.Server.Endpoints;

/// <summary>Counts what players do. There are no missions yet that would ask for it.</summary>
sealed class MissionEndpoints : IEndpointFamily
{
    /// <summary>More than that nobody does at once.</summary>
    const int MostAtOnce = 10_000;

    public void Declare(EndpointList list) => list.Post<PostMissionUpdateFormat, MissionUpdateResponseFormat>("mission/update_ex", Access.Player, Count);

    static MissionUpdateResponseFormat Count(Call call, PostMissionUpdateFormat input)
    {
        if (!input.check_data.Values.All(static counts => counts is { Count: > 0 })) throw new Refusal(Refusal.Unreadable);
        var added = input.check_data.SelectMany(static counter => counter.Value.Select(girl => (Counter: counter.Key, Girl: girl.Key, girl.Value))).ToArray();
        if (!added.All(one => IsFair(call, one.Counter, one.Girl, one.Value))) return new() { err = Err.Refused };
        var deeds = call.Player.Get<Deeds>();
        deeds.Begin(call.Today);
        foreach (var (counter, girl, value) in added) deeds.Add(counter, girl, value);
        var reply = new MissionUpdateResponseFormat();
        foreach (string counter in input.check_data.Keys) reply.new_data[counter] = deeds.counters[counter];
        return reply;
    }

    static bool IsFair(Call call, string counter, string girl, int value) =>
        int.TryParse(counter, NumberStyles.None, CultureInfo.InvariantCulture, out int number) && number.ToString(CultureInfo.InvariantCulture) == counter && MayReport(number)
        && (girl == Deeds.Everybody || call.Tables.Girls.ContainsKey(girl)) && value is >= 0 and <= MostAtOnce;

    static bool MayReport(int counter) => counter is >= (int)Deed.Koikoi and <= (int)Deed.Staging or (int)Deed.Points;
}
