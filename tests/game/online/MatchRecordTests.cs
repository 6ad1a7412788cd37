/*
 * Feeds hand-written JSON to the records of a room, a move and the players' settings, and checks
 * what they then hold. Many cases have missing, null, surplus or damaged values, none of which may
 * end in an exception. Parse makes the element that the reading methods take. xUnit builds the
 * class anew for each test, so room and settings start fresh, and a second reading within a test
 * shows what is kept or cleared.
 */
using System.Text.Json;

namespace Zuvanta.Tests;

/// <summary>What the servers tell about rooms and players, read as it comes.</summary>
public sealed class MatchRecordTests
{
    readonly NetworkDataRoomObj room = new();
    readonly NetworkDataSetting settings = new();

    public MatchRecordTests() => GlobalStates.gameStates.Init(Think.RuleType.Koikoi, false);

    [Fact]
    public void A_room_knows_its_players()
    {
        room.ReadJson(Parse("""
            {"room_id": "R1", "game_count": 6, "moti_sec": {"A": 120, "B": null}, "start_mon": [20, 20], "auto_bot": true, "disconnect": {"A": true, "B": false},
             "user_data": {"A": {"name": "こはる", "rating": {"1": {"cnt_win": 9, "human": {"cnt_win": 10}}}}, "B": {"com_level": 4}},
             "client_param": {"kifu": ["123", "x", "18446744073709551615"], "teban_uid": ["A", "B"]}, "client_result_param": {"win_uid": "B"}}
            """), isUpdate: false);
        // C has no seat in teban_uid: the player after it is A, but its turn index is -1.
        Assert.Equal(("B", "A", "A"), (room.GetNextUID("A"), room.GetNextUID("B"), room.GetNextUID("C")));
        Assert.Equal((0, 1, -1, 1), (room.GetTebanWithUID("A"), room.GetTebanWithUID("B"), room.GetTebanWithUID("C"), room.GetWinTeban()));
        Assert.Equal((120, 0, 4), (room.GetMotiSecWithTeban(0), room.GetMotiSecWithTeban(1), room.GetComLevelWithTeban(1)));
        Assert.Equal((true, false), (room.IsBotWithTeban(0), room.IsBotWithTeban(1)));
        // The unreadable x becomes 0 instead of being dropped, so later moves keep their places.
        // The last word is 2^64 - 1, the largest that fits.
        Assert.Equal([123, 0, ulong.MaxValue], room.client_param.kifu);
        Assert.Equal([20, 20], room.start_mon);
        var rating = room.user_data["A"].rating["1"];
        // Nine wins are too few for a credible rating, ten are enough. Values missing from the
        // message become 1000 for rating and -1 for rank.
        Assert.Equal((false, true, 1000, -1), (rating.IsRatingCredibility(), rating.human.IsRatingCredibility(), rating.rating, rating.rank));
    }

    [Fact]
    public void A_move_leaves_out_what_stays()
    {
        room.ReadJson(Parse("""{"friend": true, "rule": {"goko": 10, "tane": 1}, "user_data": {"A": {"name": "こはる"}}}"""), isUpdate: false);
        room.ReadJson(Parse("""{"room_id": "R1", "rule": {"rule_type": 2, "rule_yaku": "red", "rule_num": 3}}"""), isUpdate: true);
        // An update keeps the points and the name that it doesn't mention, but friend falls back
        // to false when absent.
        Assert.Equal((10, 1, "こはる", false), (room.rule[Yakus.Goko], room.rule[Yakus.Tane], room.user_data["A"].name, room.friend));
        Assert.Equal((2, Yakus.Akatan, 3), (room.rule_extra.rule_type, room.rule_extra.rule_yaku, room.rule_extra.rule_num));

        // Without isUpdate the old rule and players go. The damaged teban ends the reading
        // quietly: tesu is kept, but game_end_status stays 0 although the message says 1.
        room.ReadJson(Parse("""{"room_id": "R2", "client_param": {"tesu": 3, "teban": "damaged"}, "game_end_status": 1}"""), isUpdate: false);
        Assert.Equal(("R2", 3, 0, 0, 0), (room.room_id, room.client_param.tesu, room.game_end_status, room.rule.Count, room.user_data.Count));
        room.ReadJson(Parse("""{"room_id": "R3", "moti_sec": {"A": 120}, "rule": "damaged", "battle_mode": 1}"""), isUpdate: false);
        Assert.Equal(("R3", 120, 0), (room.room_id, room.GetMotiSecWithUID("A"), room.battle_mode));
    }

    [Fact]
    public void The_table_comes_with_each_move()
    {
        var extra = new NetworkPutExtraData();
        extra.ReadJson(Parse("""
            {"koikoi": [1, 2, 3], "timeout": [5], "tefuda": [[0, 4, 8], []], "bafuda": [[1], [2, 3]], "handMove": "1024", "pileMove": "-1", "oyaSelect": [7, 9]}
            """));
        // There is one count for each of two seats: a third is cut off, and a missing one becomes
        // 0.
        Assert.Equal([1, 2], extra.koikoiCount);
        Assert.Equal([5, 0], extra.gameTimeoutCount);
        Assert.Equal([7, 9], extra.oyaSelect);
        Assert.Equal((1024ul, 0ul), (extra.handMove, extra.pileMove));
        // Card n is bit n: 0, 4 and 8 give 1 + 16 + 256 = 0x111. The rows of bafuda count
        // together, so 1, 2 and 3 give 2 + 4 + 8 = 0xE.
        Assert.Equal((true, true, true, false), (extra.CheckTefuda(0, 0x111), extra.CheckTefuda(1, 0), extra.CheckBafuda(0xE), extra.CheckBafuda(0xF)));

        extra.ReadJson(Parse("""{"tefuda": [[64, 68], []], "oyaSelect": [7, 48]}"""));
        // C# takes a 64-bit shift modulo 64, so without a range check cards 64 and 68 would pass
        // for 0 and 4, which is 0x11.
        Assert.False(extra.CheckTefuda(0, 0x11));
        Assert.Equal([7, -1], extra.oyaSelect);
    }

    [Fact]
    public void Players_appear_as_the_server_tells()
    {
        settings.ReadJson(Parse("""
            {"A": {"main_character": "10030011", "voice": {"red": ["a", 0, "", 12], "match": "b"}, "user_event_id": 2, "badge_info": {"003": 1, "005": null},
                   "effect": {"goko": {"move": ["m"], "addon": ["x", "y"]}}},
             "com": {"user_event_id": 0}, "B": null, "setting": {"com_level": 4}}
            """));
        Assert.True(settings.IsRead);
        // A number becomes text, while 0 and empty text are left out.
        Assert.Equal(["a", "12"], settings.GetVoiceFileNamesWithUID("A", "red"));
        Assert.Equal(("b", "2", ""), (settings.GetVoiceFileNameWithUID("A", "match"), settings.GetUserEventIDWithUID("A"), settings.GetUserEventIDWithUID("com")));
        // Index 5 is past the two addons, so the last one, y, is taken.
        Assert.Equal(("m", "y", ""), (settings.GetCutinFileNameWithUID("A", Yakus.Goko), settings.GetEffectFileNameWithUID("A", Yakus.Goko, 5),
            settings.GetEffectFileNameWithUID("A", Yakus.Unknown, 1)));
        Assert.Equal((4, 3, GameStates2.StorySeedMode.Normal), (settings.story_com_level, settings.story_rounds, settings.story_seed_mode));
        // Null entries don't count, neither badge 005 nor player B. The entry named setting holds
        // terms and no player, so A and com remain.
        Assert.Equal((1, 0, 2), (settings.GetBadgeInfoWithUID("A").Count, settings.GetBadgeInfoWithUID("B").Count, settings.setting.Count));

        settings.ReadJson(Parse("""{"A": {}, "B": {"fuda": {}, "voice": "none"}, "C": {}}"""));
        // A word where voice needs an object leaves IsRead false. The count of 1 also shows that
        // the two entries read before are gone.
        Assert.Equal((false, 1), (settings.IsRead, settings.setting.Count));
    }

    [Fact]
    public void A_raid_battle_has_its_own_terms()
    {
        settings.ReadJsonRaidBattle("A", Parse("""{"err": 0, "user_setting": {"title": "月待ち"}, "com_setting": {}, "com_level": 5, "win_bonus_value": 1.5, "battle_pass": "P"}"""));
        Assert.Equal((true, 0, 5, 1.5f, 1f, "P"), (settings.IsRead, settings.err, settings.raid_com_level, settings.raid_win_bonus_value, settings.raid_damega_value, settings.raid_battle_pass));
        Assert.Equal("月待ち", settings.GetSettingsWithUID("A")!.title);
        settings.ReadJsonRaidBattle("A", Parse("{}"));
        // A reply without err counts as -1, not as the 0 of the reading before.
        Assert.Equal(-1, settings.err);
    }

    /// <summary>
    /// The keys are words of their own, not the names of the enum: akatan is unknown although
    /// Yakus.Akatan exists.
    /// </summary>
    [Theory]
    [InlineData("red", Yakus.Akatan)]
    [InlineData("book", Yakus.Akaaotan)]
    [InlineData("kuttuki", Yakus.Kuttsuki)]
    [InlineData("akatan", Yakus.Unknown)]
    [InlineData("", Yakus.Unknown)]
    public void Yaku_have_short_names(string key, Yakus yaku) => Assert.Equal(yaku, NetworkDataSetting.GetYakuWithString(key));

    /// <summary>
    /// The document stays undisposed, because its elements can be read only until then.
    /// </summary>
    static JsonElement Parse(string json) => JsonDocument.Parse(json).RootElement;
}
