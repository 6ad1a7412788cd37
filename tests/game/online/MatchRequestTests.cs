using Zuvanta.Online;
using static Zuvanta.Online.NetworkGame;

namespace Zuvanta.Tests;

public sealed class MatchRequestTests : ServedGame
{
    const string Player = "U 1:t0";

    int failures;

    [Theory]
    [InlineData("", "GET /api/v1/offline/setting?user_id=U%201&char_id=com&mode=3")]
    [InlineData("a&b", "GET /api/v1/offline/setting?user_id=U%201&char_id=com&mode=3&story_id=a%26b&battle_no=2")]
    public void Players_of_a_match_against_the_computer_come_from_the_server(string story, string line)
    {
        NetworkDataSetting? settings = null;
        Reply("""{"com": {"main_character": "10100011"}, "setting": {"rounds": 6}}""", 201);
        Finish(ServerAPI_GetOfflineSettingCoroutine("U 1", "com", 3, story, 2, Fail, reply => settings = reply));
        Assert.Equal(new Request(line, "", "sesame", null), Assert.Single(requests));
        Assert.Equal((true, "10100011", 6), (settings!.IsRead, settings.setting["com"].main_character, settings.story_rounds));
    }

    [Fact]
    public void A_raid_battle_takes_the_next_token_if_there_is_one()
    {
        foreach (string token in (string[])["", ""","csrf_token":"t1" """])
        {
            Reply($$"""{"err":0,"battle_pass":"P"{{token}}}""");
            Finish(ServerAPI_PostRaidBattleStartCoroutine("U 1", "7", "1", Fail, static reply => Assert.Equal("P", reply.raid_battle_pass)));
        }
        Assert.Equal(("t1", 0), (client.cachedCsrfToken, failures));
        Assert.Equal(new Request("POST /api/v1/offline/raid_battle_start?user_id=U%201", """{"event_id":"7","request_id":"1"}""", null, Player), requests.First());
    }

    [Fact]
    public void What_belongs_to_the_player_is_signed_by_the_player()
    {
        Reply("""{"err":0,"zeni":5,"bonus_item":[7,{"item_id":"20010001","extra":{"category":"char","some_name":"ねね"}}],"guard_info":null}""");
        ResutData? result = null;
        Finish(ServerAPI_GetResultDataCoroutine("R", "U 1", Fail, reply => result = reply));
        Assert.Equal((0, 5, null), (result!.err, result.zeni, result.guard_info));
        var item = Assert.Single(result.bonus_item).CreateItemData();
        Assert.Equal(("20010001", "char", "ねね", ""), (item.item_id, item.extra!.category, item.extra.some_name, item.extra.some_description));

        Reply("""{"err":3}""");
        Finish(ServerAPI_PostBonusUpCoroutine("R", "U 1", Fail, static reply => Assert.Equal(3, reply.err)));
        Reply("{}");
        Finish(ServerAPI_PostScoreGuardCoroutine("R", "U 1", Fail, static reply => Assert.Equal(-1, reply.err)));
        Reply("""{"err":0,"count":2,"count_info":[{"max_hp":9}]}""");
        Finish(ServerAPI_PostRaidBattleEndCoroutine("U 1", "7", 10, 20, "P", 1, RaidBattleEndResultStatus.Lose, [1, 2], [3], 4, Fail,
            static reply => Assert.Equal(9, reply.count_info[0].max_hp)));
        Assert.Equal(0, failures);
        Assert.Equal(
        [
            new("GET /api/v1/online/get_result_data?room_id=R&user_id=U%201", "", "sesame", Player),
            new("POST /api/v1/online/bonus_up?room_id=R&user_id=U%201", "{}", "sesame", Player),
            new("POST /api/v1/online/score_guard?room_id=R&user_id=U%201", "{}", "sesame", Player),
            new("POST /api/v1/offline/raid_battle_end?user_id=U%201",
                """{"event_id":"7","base_damage":10,"max_damage":20,"battle_pass":"P","koikoi_cnt":1,"result_status":2,"cpu_mon":[1,2],"player_mon":[3],"last_mon":4}""",
                "sesame", Player),
        ], requests);
    }

    [Fact]
    public void Whoever_asks_hears_of_a_failure()
    {
        using var log = new LogCapture();
        Reply("{}", 201);
        Finish(ServerAPI_PostReturnDojoCoroutine("R", "U 1", Fail, static _ => Assert.Fail()));
        Reply("{}", 500);
        Finish(ServerAPI_GetResultDataCoroutine("R", "U 1", Fail, static _ => Assert.Fail()));
        Reply("<html>");
        Finish(ServerAPI_GetOfflineSettingCoroutine("U 1", "com", 3, "", 1, Fail, static _ => Assert.Fail()));
        Assert.Equal(3, failures);
        Assert.Null(Stage.Find<MsgBox3>());
    }

    void Fail() => failures++;
}
