/*
 * Checks that a refused battle/info request leaves the last good battle data in place.
 */
namespace Zuvanta.Tests;

public sealed class BattleInfoTests : ServerStage
{
    public BattleInfoTests() => SignIn();

    [Fact]
    public void What_can_be_played_stays_known_when_the_server_refuses_to_tell()
    {
        Replies["battle/info"] = """{"err":0,"mvp":{"mvp_char_id":["003","999"]},"event_battle":[{"event_id":"7","event_mode_2_data":{"max_hp":5}}],"csrf_token":"t2"}""";
        Ask(new OutGameAPIRequestStatus<GetBattleInfoResponse>(), client.GetBattleInfo);
        Assert.Equal((5, "003"), (client.battleInfo!.event_battle[0].event_mode_2_data!.max_hp, client.mvpData![0]));

        Replies["battle/info"] = """{"err":-1,"csrf_token":"t3"}""";
        var status = Ask(new OutGameAPIRequestStatus<GetBattleInfoResponse>(), client.GetBattleInfo);
        // The refusal brings no events, so the length 1 comes from the reply before. The token
        // still moves on to t3, or the next request would carry an old one.
        Assert.Equal(("t3", 1, false), (client.cachedCsrfToken, client.battleInfo.event_battle.Length, status.finished));
        Assert.Contains("-2", BoxText);
    }
}
