/*
 * Checks what the server answers before and after matches: the settings of both players, the
 * battles of stories, raid battles, and purchases that follow a result. Each test joins a new
 * player and asks over HTTP as a game would. The purchase test first writes a result straight into
 * the player's data, so no match has to be played. Where something is paid, requests are repeated
 * and the balances compared, since a repeat must neither charge nor reward again.
 */
using System.Text.Json;
using Zuvanta.Online;
using Zuvanta.Server.Players;

namespace Zuvanta.Server.Tests;

public sealed class MatchTests : ServerFixture
{
    [Fact]
    public async Task Both_players_of_a_match_appear_with_what_there_is()
    {
        var client = await NewClient().Join(girl: 5);
        var settings = await client.Get<Dictionary<string, NetworkDataSetting.Settings>>("offline/setting?char_id=com&mode=6");
        // The order counts as well: the player comes first, then the opponent.
        Assert.Equal([client.User, "com"], settings.Keys);
        Assert.Equal("10050011", settings[client.User].main_character);
        // The opponent must be another girl, whatever her outfit: those of girl 5 begin with 1005.
        Assert.False(settings["com"].main_character.StartsWith("1005", StringComparison.Ordinal));
        foreach (var player in settings.Values)
        {
            // Index 48, the last of the 49, holds the back of the cards, as the next check shows.
            Assert.Equal((49, 49, 4), (player.fuda.Count, player.fuda_lv.Count, player.stamp.Count));
            Assert.Equal(("62000013", "62000010", player.back), (player.fuda[0], player.fuda[3], player.fuda[48]));
            Assert.All(player.fuda, static art => Assert.True(Content.Has($"art/cards/{art}.svg"), art));
            Assert.True(Content.Has($"sound/BGM/{player.bgm}.ogg"));
            Assert.True(Content.Has($"art/Game/Stage{player.bg[4..]}/stage.svg"));
            // From 10050011 this takes 005, which names the folder of her voice.
            string girl = player.main_character.Substring(1, 3);
            // More keys than these are allowed, but none of these may be missing.
            Assert.Superset(NetworkDataSetting.VoiceTypeKeys.ToHashSet(), player.voice.Keys.ToHashSet());
            foreach (string yaku in NetworkDataSetting.YakuVoiceKeys.Where(static key => key.Length > 0))
            {
                Assert.NotEmpty(player.voice[yaku]);
                // Matches don't know random choices.
                Assert.All(player.effect[yaku].move.Concat(player.effect[yaku].addon), static id => Assert.Matches("^[0-9]{4}$", id));
            }
            // Each line that could be spoken needs its sound file; the line's name is the message
            // if it has none.
            Assert.All(player.voice.Values.SelectMany(static lines => lines), line => Assert.True(Content.Has($"sound/Voice_{girl}/{line}.ogg"), line));
        }
    }

    [Fact]
    public async Task A_battle_of_a_story_has_its_terms_and_its_opponent()
    {
        var client = await NewClient().Join();
        // Read as raw JSON because the terms under "setting" have another shape than the two
        // players beside them.
        var reply = await client.Get<Dictionary<string, JsonElement>>("offline/setting?char_id=com&mode=0&story_id=61100110&battle_no=1");
        var terms = reply["setting"];
        Assert.Equal((3, 3, 0), (terms.GetProperty("com_level").GetInt32(), terms.GetProperty("rounds").GetInt32(), terms.GetProperty("seed_mode").GetInt32()));
        Assert.Equal("10210012", reply["com"].GetProperty("main_character").GetString());
    }

    /// <summary>
    /// The opponent in this story is girl 11. Girl 3 keeps her outfit. Girl 11 appears as 10010011
    /// while she has no other outfit, and in 10110012 once she owns it.
    /// </summary>
    [Theory]
    [InlineData(3, false, "10030011")]
    [InlineData(11, false, "10010011")]
    [InlineData(11, true, "10110012")]
    public async Task Nobody_plays_against_her_own_likeness(int girl, bool hasAnotherOutfit, string expected)
    {
        var client = await NewClient().Join(girl: girl);
        if (hasAnotherOutfit) await client.Post<AddVariationResponseFormat>("char/add_variation", new CharChangePostFormat { variation_id = expected });
        var reply = await client.Get<Dictionary<string, JsonElement>>("offline/setting?char_id=com&mode=0&story_id=61100101&battle_no=1");
        Assert.Equal("10110011", reply["com"].GetProperty("main_character").GetString());
        Assert.Equal(expected, reply[client.User].GetProperty("main_character").GetString());
    }

    [Fact]
    public async Task A_raid_battle_is_paid_for_and_counts_once()
    {
        var client = await NewClient().Join();
        int coins = client.Told.user_data.savedata.coin;
        var start = new NetworkDataSetting.RaidBattleStartPostFormat { event_id = "7", request_id = "1" };
        var battle = await client.Post<NetworkDataSetting.RaidBattleStartResponse>("offline/raid_battle_start", start);
        // Starting leaves the coins as they were; the monster begins with all of its 100 points.
        Assert.Equal((0, 100, 100, coins), (battle.err, battle.remain_hp, battle.max_hp, await CountCoins(client)));

        // The damage runs on from one monster to the next: 250 beats two of 100 points and leaves
        // the third with 50, hence a count of 2 and the list 0, 0, 50.
        var end = new NetworkGame.RaidBattleEndPostFormat { event_id = "7", base_damage = 250, result_status = 2, battle_pass = battle.battle_pass };
        var result = await client.Post<NetworkGame.RaidBattleEndData>("offline/raid_battle_end", end);
        Assert.Equal((0, 2, 2), (result.err, result.count, result.total_count));
        Assert.Equal([0, 0, 50], result.count_info.Select(static monster => monster.remain_hp));
        // Asked again with another token, after other requests.
        await client.Post<ChangeNameResponseFormat>("users/name", new ChangeNamePostFormat { name = "はな" });
        // The same battle_pass must not count again: the total stays at 2, and the coins grow by
        // the first reply's zeni only.
        Assert.Equal(2, (await client.Post<NetworkGame.RaidBattleEndData>("offline/raid_battle_end", end)).total_count);
        coins += result.zeni;
        Assert.Equal(coins, await CountCoins(client));

        const int gaveUp = 3;
        // This battle goes on with the monster left at 50. Damage of 20 still counts after giving
        // up and leaves 30, but brings no coins.
        battle = await client.Post<NetworkDataSetting.RaidBattleStartResponse>("offline/raid_battle_start", start);
        (end.battle_pass, end.base_damage, end.result_status) = (battle.battle_pass, 20, gaveUp);
        result = await client.Post<NetworkGame.RaidBattleEndData>("offline/raid_battle_end", end);
        Assert.Equal((0, 30, 0, coins), (result.err, result.count_info[0].remain_hp, result.zeni, await CountCoins(client)));

        // A pass that no start has handed out is refused through err, in a reply whose status is
        // still 200.
        end.battle_pass = "invented";
        Assert.NotEqual(0, (await client.Post<NetworkGame.RaidBattleEndData>("offline/raid_battle_end", end)).err);
        start.event_id = "8";
        Assert.Equal(NetworkDataSetting.PeriodOver, (await client.Post<NetworkDataSetting.RaidBattleStartResponse>("offline/raid_battle_start", start)).err);
    }

    [Fact]
    public async Task What_is_bought_after_a_match_is_paid_once()
    {
        var client = await NewClient().Join();
        // The guard costs 10 gems and the bonus 5. The guard gives back the 20 lost points, and
        // the bonus brings 300 coins.
        var room = new MatchResults.Entry
        {
            result = { battle_score = 70, guard_info = new() { cost_type = 0, cost_value = 10 }, return_info = new() { cost_type = 0, cost_value = 1000 } },
            score_lost = 20,
            bonus_price = new(Zuvanta.Items.Price.Gems, 5),
            bonus = [new() { item_id = "20020001", quantity = 300 }],
        };
        // The score stands in two places, the room's result and the career. Both begin at 70 here,
        // because both are expected to rise to 90.
        await Change(client, player =>
        {
            player.Get<MatchResults>().rooms["R1"] = room;
            player.Get<Career>().score = 70;
        });
        int coins = await CountCoins(client);
        // Each purchase is asked for three times, with a rename in between so that the repeats
        // don't follow directly. Every repeat must be answered like the first.
        for (int i = 0; i < 3; i++)
        {
            Assert.Equal(0, (await client.Post<NetworkGame.ScoreGuardResultData>("online/score_guard?room_id=R1", new())).err);
            Assert.Single((await client.Post<NetworkGame.BonusUpResultData>("online/bonus_up?room_id=R1", new())).bonus_up_items);
            await client.Post<ChangeNameResponseFormat>("users/name", new ChangeNamePostFormat { name = "はな" });
        }
        // Refused, and without a charge: the gems below are only 15 fewer.
        Assert.NotEqual(0, (await client.Post<NetworkGame.ReturnDojoResultData>("online/return_dojo?room_id=R1", new())).err);
        var data = (await client.Get<UserDataJSONFormat>("users")).user_data;
        // Paid once, this makes 10 + 5 = 15 gems, 300 coins and 70 + 20 = 90 points. Paid three
        // times, it would be 45 gems and 900 coins.
        Assert.Equal((client.Told.user_data.savedata.free_gem - 15, coins + 300, 90), (data.savedata.free_gem, data.savedata.coin, data.profile.battle_score));
        Assert.Equal(90, (await client.Get<NetworkGame.ResutData>("online/get_result_data?room_id=R1")).battle_score);
        // A room the player has no result for gives an err, not an HTTP failure.
        Assert.NotEqual(0, (await client.Get<NetworkGame.ResutData>("online/get_result_data?room_id=R2")).err);
    }

    /// <summary>
    /// Asks the server anew, because client.Told stays as it was at the last sign-in.
    /// </summary>
    static async Task<int> CountCoins(GameClient client) => (await client.Get<UserDataJSONFormat>("users")).user_data.savedata.coin;
}
