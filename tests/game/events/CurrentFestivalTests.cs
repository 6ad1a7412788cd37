/*
 * Tests the rules by which a festival is found, entered and ended early. Tell puts festivals into
 * the server's reply and has the client fetch it, after which GetCurrentEvent finds them; this
 * needs the sign-in done in the constructor. The rules for entry and for the end of matches are
 * asked directly with items made on the spot.
 */
using EventItem = Zuvanta.Api.OutGameAPIDataManager.GetBattleInfoResponse.EventItem;

namespace Zuvanta.Tests;

/// <summary>Which festival is on, who may enter it, and when its matches end.</summary>
public sealed class CurrentFestivalTests : ServerStage
{
    /// <summary>
    /// Kept in UTC. The server's times are written as Unix milliseconds and the questions are asked
    /// in local time, so the results don't depend on the machine's time zone.
    /// </summary>
    static readonly DateTime noon = new(2026, 4, 1, 12, 0, 0, DateTimeKind.Utc);

    public CurrentFestivalTests() => SignIn();

    /// <summary>
    /// Festival 16 runs from second 0 to 10 and 7 from 5 to 20. At 5 and at 10 both are on and the
    /// one listed first wins, and the last second still belongs to it.
    /// </summary>
    [Theory]
    [InlineData(-1, null)]
    [InlineData(0, "16")]
    [InlineData(5, "16")]
    [InlineData(10, "16")]
    [InlineData(11, "7")]
    [InlineData(21, null)]
    public void The_first_whose_time_it_is_counts(int seconds, string? expected)
    {
        Assert.Null(EventBattleButtonObj.GetCurrentEvent(noon));
        Tell($$"""{"event_id":"16",{{Between(0, 10)}} },{"event_id":"7",{{Between(5, 20)}} }""");
        Assert.Equal(expected, EventBattleButtonObj.GetCurrentEvent(noon.AddSeconds(seconds).ToLocalTime())?.event_id);
    }

    /// <summary>
    /// Only a JSON null is replaced, by 10010011; an empty text is kept as it came.
    /// </summary>
    [Theory]
    [InlineData("null", "10010011")]
    [InlineData("\"\"", "")]
    [InlineData("\"10030012\"", "10030012")]
    public void Without_a_girl_of_its_own_the_players_receives_the_guests(string told, string shown)
    {
        Tell($$"""{"event_mode_1_data":{"disp_main_character":{{told}} },"event_mode":1,{{Between(0, 10)}} }""");
        Assert.Equal(shown, EventBattleButtonObj.GetCurrentEvent(noon.ToLocalTime())!.event_mode_1_data!.disp_main_character);
    }

    /// <summary>
    /// The player's rank is 1. Kind 1 compares it with the value, so 1 is enough for 1 but not for
    /// 2, while kinds 0 and 2 admit her even at 9.
    /// </summary>
    [Theory]
    [InlineData(0, 9, true)]
    [InlineData(1, 1, true)]
    [InlineData(1, 2, false)]
    [InlineData(2, 9, true)]
    public void Only_one_kind_of_condition_asks_for_a_rank(int kind, int rank, bool isAdmitted)
    {
        client.userDataFromServer!.user_data.profile.battle_rank = 1;
        Assert.Equal(isAdmitted, EventBattleButtonObj.IsEligibility(new EventItem { entry_type = kind, entry_value = rank }));
    }

    /// <summary>
    /// A matches' end of 0 means there is none. Otherwise a check is needed if the festival's end
    /// is untold or 0, or if the matches end strictly before it: 50 against 100 needs one, 100
    /// against 100 doesn't.
    /// </summary>
    [Theory]
    [InlineData(0, true, 100, false)]
    [InlineData(50, false, 10, true)]
    [InlineData(50, true, 100, true)]
    [InlineData(50, true, 0, true)]
    [InlineData(100, true, 100, false)]
    [InlineData(150, true, 100, false)]
    public void Matches_may_end_before_the_festival_is_said_to(long matches, bool isTold, long festival, bool expected) =>
        Assert.Equal(expected, BattleEventController.isEventEndCheckNeed(new EventItem { disp_period = isTold, end = festival }, new EventItem.EventMode1Data { event_end = matches }));

    /// <summary>
    /// Gives two JSON members without braces, to be set into a festival's object; from and to are
    /// seconds after noon.
    /// </summary>
    static string Between(int from, int to) =>
        $"\"start\":{new DateTimeOffset(noon.AddSeconds(from)).ToUnixTimeMilliseconds()},\"end\":{new DateTimeOffset(noon.AddSeconds(to)).ToUnixTimeMilliseconds()}";

    void Tell(string events)
    {
        Replies["battle/info"] = $$"""{"event_battle":[{{events}}]}""";
        Ask(new OutGameAPIRequestStatus<OutGameAPIDataManager.GetBattleInfoResponse>(), client.GetBattleInfo);
    }
}
