/*
 * Runs the coroutines that ask the game server about matches, against replies laid down
 * beforehand. A test puts a reply under its path in Replies, drives the coroutine to its end with
 * Finish and looks at LastRequest for what was sent. A usable reply reaches the test's handler,
 * even if it carries an error number; otherwise Fail is called and counted in failures.
 */
using static Zuvanta.Online.NetworkGame;

namespace Zuvanta.Tests;

public sealed class MatchRequestTests : ServerStage
{
    int failures;

    /// <summary>
    /// Without a story its id and the battle number are left out, though 2 is passed. The sign in
    /// a&amp;b must be escaped as %26, or it would begin another parameter.
    /// </summary>
    [Theory]
    [InlineData("", "?user_id=U%201&char_id=com&mode=3")]
    [InlineData("a&b", "?user_id=U%201&char_id=com&mode=3&story_id=a%26b&battle_no=2")]
    public void Players_of_a_match_against_the_computer_come_from_the_server(string story, string query)
    {
        NetworkDataSetting? settings = null;
        Replies["offline/setting"] = (201, """{"com": {"main_character": "10100011"}, "setting": {"rounds": 6}}""");
        Finish(ServerAPI_GetOfflineSettingCoroutine("U 1", "com", 3, story, 2, Fail, reply => settings = reply));
        Assert.Equal((query, "key", null), (LastRequest.Query, LastRequest.Headers["tamsu-nezumi"], LastRequest.Player));
        Assert.Equal((true, "10100011", 6), (settings!.IsRead, settings.setting["com"].main_character, settings.story_rounds));
    }

    [Fact]
    public void A_raid_battle_takes_the_next_token_if_there_is_one()
    {
        SignIn();
        foreach (string token in (string[])["", ""","csrf_token":"t2" """])
        {
            // With two dollar signs only double braces take a value, so the last of the three
            // closes the JSON object.
            Replies["offline/raid_battle_start"] = $$"""{"err":0,"battle_pass":"P"{{token}}}""";
            Finish(ServerAPI_PostRaidBattleStartCoroutine("koharu", "7", "1", Fail, static reply => Assert.Equal("P", reply.raid_battle_pass)));
            // Both requests carry t1: the first reply brings no token and leaves the old one in
            // place, and t2 comes only with the second.
            Assert.Equal(("""{"event_id":"7","request_id":"1"}""", null, "koharu:t1"), (LastRequest.Body, LastRequest.Headers["tamsu-nezumi"], LastRequest.Player));
        }
        Assert.Equal(("t2", 0), (client.cachedCsrfToken, failures));
    }

    [Fact]
    public void A_result_tells_all_that_was_earned()
    {
        Replies["online/get_result_data"] = """
            {"err":0,"zeni":5,"bonus_item":[7,{"item_id":"20010001","extra":{"category":"char","some_name":"ねね"}}],"guard_info":null}
            """;
        ResutData? result = null;
        Finish(ServerAPI_GetResultDataCoroutine("R", "koharu", Fail, reply => result = reply));
        Assert.Equal((0, 5, null), (result!.err, result.zeni, result.guard_info));
        // The 7 is no object and is skipped, so one item remains. Its missing description becomes
        // empty text.
        var item = Assert.Single(result.bonus_item).CreateItemData();
        Assert.Equal(("20010001", "char", "ねね", ""), (item.item_id, item.extra!.category, item.extra.some_name, item.extra.some_description));
    }

    [Fact]
    public void Nobody_settles_a_match_for_somebody_else()
    {
        SignIn();
        (string Path, IEnumerator<Wait> Request, string Body)[] requests =
        [
            ("online/bonus_up", ServerAPI_PostBonusUpCoroutine("R", "koharu", Fail, static reply => Assert.Equal(3, reply.err)), "{}"),
            ("online/score_guard", ServerAPI_PostScoreGuardCoroutine("R", "koharu", Fail, static reply => Assert.Equal(3, reply.err)), "{}"),
            ("online/return_dojo", ServerAPI_PostReturnDojoCoroutine("R", "koharu", Fail, static reply => Assert.Equal(3, reply.err)), "{}"),
            ("online/get_result_data", ServerAPI_GetResultDataCoroutine("R", "koharu", Fail, static reply => Assert.Equal(3, reply.err)), ""),
            ("offline/raid_battle_end", ServerAPI_PostRaidBattleEndCoroutine("koharu", "7", 10, 20, "P", 1, RaidBattleEndResultStatus.Lose, [1, 2], [3], 4, Fail,
                static reply => Assert.Equal(3, reply.err)),
                """{"event_id":"7","base_damage":10,"max_damage":20,"battle_pass":"P","koikoi_cnt":1,"result_status":2,"cpu_mon":[1,2],"player_mon":[3],"last_mon":4}"""),
        ];
        // A coroutine sends its request only when Finish runs it, so the reply can still be laid
        // down here.
        foreach (var (path, request, body) in requests)
        {
            Replies[path] = """{"err":3}""";
            Finish(request);
            // No body names the player, who is told by the name and token of the sign-in.
            Assert.Equal((path, body, "key", "koharu:t1"), (LastRequest.Path, LastRequest.Body, LastRequest.Headers["tamsu-nezumi"], LastRequest.Player));
        }
        Assert.Equal(0, failures);
    }

    [Fact]
    public void Whoever_asks_hears_of_a_failure()
    {
        using var log = new LogCapture();
        // Three ways to fail follow: a status of 201, which offline/setting accepts but this
        // request doesn't, a status of 500, and a reply that isn't JSON.
        Replies["online/return_dojo"] = (201, "{}");
        Finish(ServerAPI_PostReturnDojoCoroutine("R", "koharu", Fail, static _ => Assert.Fail()));
        Replies["online/get_result_data"] = (500, "{}");
        Finish(ServerAPI_GetResultDataCoroutine("R", "koharu", Fail, static _ => Assert.Fail()));
        Replies["offline/setting"] = "<html>";
        Finish(ServerAPI_GetOfflineSettingCoroutine("koharu", "com", 3, "", 1, Fail, static _ => Assert.Fail()));
        // Each failure is reported once and opens no message box, so telling the player is left to
        // the caller.
        Assert.Equal((3, null), (failures, BoxText));
    }

    void Fail() => failures++;
}
