/*
 * Tests the girls: their list, their levels, outfits, effects and the player's title. Most tests
 * join with a chosen girl, send one change and read the player's data again, because a reply alone
 * doesn't prove that anything was stored. Ids share a pattern that the checks rely on: the three
 * digits after the first are the girl's number, as in outfit 10040012 or voice 30041070 of girl
 * 004. What a new player lacks is added through requests such as users/add_item before the real
 * test begins.
 */
using System.Net;

namespace Zuvanta.Server.Tests;

public sealed class CharacterTests : ServerFixture
{
    [Fact]
    public async Task All_girls_are_listed_in_order_with_a_text_about_each()
    {
        var list = await NewClient().Get<CharacterJSONFormat>("char/first_select_list");
        // Numbers are filled up to three digits, from 001 to 012, and must come in that order.
        Assert.Equal(Enumerable.Range(1, 12).Select(static number => $"{number:D3}"), list.character.Select(static girl => girl.char_id));
        Assert.All(list.character, static girl => Assert.True(girl is { profiles.Length: 1, name.Length: > 0, name_tamsu.Length: 1 }));
        // Index 2 is girl 003, and her picture has the number of her first outfit.
        Assert.Equal(10030011, list.character[2].starter_img);
    }

    [Fact]
    public async Task Each_rank_is_led_by_another_girl()
    {
        var client = await NewClient().Join();
        var leaders = (await client.Get<GetBattleInfoResponse>("battle/info")).mvp!.mvp_char_id;
        // Twelve different leaders, so no girl leads two ranks. Both requests below must tell the
        // same list.
        Assert.Equal(12, leaders.Distinct().Count());
        Assert.Equal(leaders, (await client.Get<GetCharMVPResponseFormat>("char/mvp")).mvp_char_id);
    }

    [Fact]
    public async Task Presents_raise_a_girl_up_to_her_highest_level_and_then_beyond_it()
    {
        var client = await NewClient().Join();
        await client.Post<AddItemResponseJSON>("users/add_item", new AddItemPostFormat { item_id = Gift.Brocade, quantity = 200 });
        // The offer to go beyond the highest level is refused as long as she hasn't reached it.
        Assert.True((await client.Get<GetCharLimitbreakInfoResponse>("char/limitbreak_info")).err > 0);

        // An item counts as new until some of it is given away.
        Assert.True(await IsNew(Gift.Brocade));
        var risen = await Give(client, 1);
        Assert.False(await IsNew(Gift.Brocade));
        // One brocade lifts her from level 1 to 3 at once.
        Assert.Equal((3, Gift.BrocadeExp, 199, false, 3), (risen.char_lv.level, risen.char_lv.exp, risen.quantity, risen.lv_cap, risen.player_level));
        // The level that was passed over has its reward too, not just the one she ended on.
        Assert.Equal(["2", "3"], risen.get_data.Keys);
        Assert.All(risen.get_data.Values, static rewards => Assert.NotEmpty(rewards));
        // An effect from a reward must already be among the owned ones in the same reply, or the
        // game couldn't offer it at once.
        foreach (var reward in risen.get_data["3"].Where(static reward => reward.category == "effect"))
            Assert.Contains(reward.some_id, risen.effects.get_effect.Concat(risen.effects.get_effect_2));

        // What is beyond her highest level is lost.
        risen = await Give(client, 100);
        Assert.Equal((40, 40, true), (risen.char_lv.level, risen.char_lv.cap_level, risen.lv_cap));
        // Level 40 has entry 38 of the table. Her experience stops exactly there, however much was
        // given.
        Assert.Equal(client.Told.user_data.exp_tbl[38], risen.char_lv.exp);
        // At the highest level a further present is refused, so it isn't wasted.
        Assert.NotEqual(0, (await Give(client, 1)).err);

        var offer = await client.Get<GetCharLimitbreakInfoResponse>("char/limitbreak_info");
        Assert.Equal((0, 60, 800, 0, 0), (offer.err, offer.limit_level, offer.limit_exp, offer.now_limit_exp, offer.mode));
        Assert.False((await GiveForBreak(client, 1)).unlock);
        // What was given towards the 800 is kept between requests. One brocade isn't enough, but
        // with the next four, five in all, the limit opens.
        Assert.Equal(Gift.BrocadeExp, (await client.Get<GetCharLimitbreakInfoResponse>("char/limitbreak_info")).now_limit_exp);
        Assert.True((await GiveForBreak(client, 4)).unlock);
        // The limit is now 60, and the same present that was refused at level 40 is taken again.
        Assert.Equal((0, 60), ((await Give(client, 1)).err, (await client.Get<UserDataJSONFormat>("users")).user_data.effects.cap_level));

        async Task<bool?> IsNew(string item) => (await client.Get<UserDataJSONFormat>("users")).user_data.item.Single(owned => owned.item_id == item).is_new;
    }

    /// <summary>
    /// A new player has 10 teas, so 0, -5 and 11 are all out of range. Then come an item that is no
    /// present, one that doesn't exist, an outfit of girl 004, whom the player doesn't have, and no
    /// outfit.
    /// </summary>
    [Theory]
    [InlineData("10030011", Gift.Tea, 0)]
    [InlineData("10030011", Gift.Tea, -5)]
    [InlineData("10030011", Gift.Tea, 11)]
    [InlineData("10030011", "20020001", 1)]
    [InlineData("10030011", "nothing", 1)]
    [InlineData("10040011", Gift.Tea, 1)]
    [InlineData("", Gift.Tea, 1)]
    public async Task Nobody_gives_what_she_hasnt_got(string outfit, string item, int count)
    {
        var client = await NewClient().Join(girl: 3);
        Assert.NotEqual(0, (await client.Post<CharPresentResponseJSON>("char/present", Gift.Of(item, count, outfit))).err);
        var data = (await client.Get<UserDataJSONFormat>("users")).user_data;
        // Neither her experience nor the tea may have changed.
        Assert.Equal((0, 10), (data.chara_lv[0].exp, Gift.Count(data, Gift.Tea)));
    }

    [Fact]
    public async Task The_player_changes_to_owned_outfits_and_girls_only()
    {
        var client = await NewClient().Join(girl: 3);
        // Refused while the outfit isn't owned. The same request succeeds once it has been added,
        // so ownership is what decides.
        Assert.NotEqual(0, (await Change(client, "10040012")).err);
        await client.Post<AddVariationResponseFormat>("char/add_variation", new CharChangePostFormat { variation_id = "10040012" });

        var changed = await Change(client, "10040012");
        Assert.Equal((0, "10040012", "004"), (changed.err, changed.change.profile.main_character, changed.change.effects.char_id));
        // Stamps and voices go with the girl: both now carry the number 004.
        Assert.Equal("50040001", changed.savedata.stamp1);
        Assert.All(changed.home_voice_tbl, static voice => Assert.StartsWith("3004", voice.voice_id, StringComparison.Ordinal));
        // The number of a girl will do instead of an outfit, and the server picks the outfit for
        // her.
        Assert.Equal("10030011", (await Change(client, "003")).change.profile.main_character);
    }

    [Fact]
    public async Task Only_owned_staging_is_taken_and_the_rest_stays()
    {
        var client = await NewClient().Join(girl: 3);
        var wanted = client.Told.user_data.effects.ef_setting;
        string owned = client.Told.user_data.effects.get_effect[0];
        // Three cases in one: an effect she owns, an addon she doesn't, and a voice of girl 004.
        wanted.goko = new() { move = owned, addon = "1089", voice = "30041070" };
        wanted.match_voice = JSONEffectSetting.None;
        var stored = (await client.Post<SetEffectResponseFormat>("users/effect?char_id=003", wanted)).ef_setting;
        // The owned effect stays, the addon becomes the random choice, and 30041070 turns into
        // girl 003's own 30031070. None is a valid wish and is kept.
        Assert.Equal((owned, JSONEffectSetting.Random, "30031070", JSONEffectSetting.None), (stored.goko.move, stored.goko.addon, stored.goko.voice, stored.match_voice));
        Assert.Equal(owned, (await client.Get<GetEffectResponse>("users/effect?char_id=003")).effect.ef_setting.goko.move);
        // For a girl the player doesn't have, the request itself fails instead of being corrected.
        Assert.NotEqual(HttpStatusCode.OK, (await client.Send("POST", "users/effect?char_id=004", wanted)).Status);
    }

    [Fact]
    public async Task A_background_effect_leaves_the_random_choice_and_comes_back()
    {
        var client = await NewClient().Join();
        // The request names no state but turns the present one round: the first takes the effect
        // out, the second below brings it back. A repeated request would therefore undo itself.
        Assert.False((await client.Post<PostBGEffectResponse>("users/bg_effect?effect_4_id=1464")).use_random);
        Assert.False((await client.Get<GetBGEffectResponse>("users/bg_effect")).effect["1464"].use_random);
        Assert.False((await client.Get<UserDataJSONFormat>("users")).user_data.use_random_effect["1464"]);
        Assert.True((await client.Post<PostBGEffectResponse>("users/bg_effect?effect_4_id=1464")).use_random);
    }

    [Fact]
    public async Task A_title_needs_two_owned_halves()
    {
        var client = await NewClient().Join();
        var titles = await client.Get<GetTitleResponseFormat>("users/title");
        // The lists are the player's own, so their last entries are owned. First and second halves
        // come from separate lists.
        var (first, second) = (titles.title_1[^1], titles.title_2[^1]);
        Assert.Equal((0, first.title + second.title), await Choose(first.title_id, second.title_id));
        // Halves in the wrong places are refused, and so is one that isn't owned. The title chosen
        // before stays in both cases.
        Assert.Equal((1, first.title + second.title), await Choose(second.title_id, first.title_id));
        Assert.Equal((1, first.title + second.title), await Choose("10004", second.title_id));
        // "0" stands for no half. That is accepted, and without a second half no title is shown at
        // all.
        Assert.Equal((0, ""), await Choose(first.title_id, "0"));

        async Task<(int Err, string Title)> Choose(string one, string other)
        {
            int err = (await client.Post<ChangeTitlePostFormat>($"users/title?title_1_id={one}&title_2_id={other}")).err;
            // The title is read from the player's data and not from the reply, so a refused choice
            // shows what was kept.
            return (err, (await client.Get<UserDataJSONFormat>("users")).user_data.title_name);
        }
    }

    static Task<CharPresentResponseJSON> Give(GameClient client, int count) => client.Post<CharPresentResponseJSON>("char/present", Gift.Of(Gift.Brocade, count));

    /// <summary>
    /// Goes to another request than Give: these presents count towards the next limit and not
    /// towards her level.
    /// </summary>
    static Task<PostCharPresentLimitbreakResponse> GiveForBreak(GameClient client, int count) =>
        client.Post<PostCharPresentLimitbreakResponse>("char/present_limitbreak", Gift.Of(Gift.Brocade, count));

    /// <summary>
    /// The id may be that of an outfit or the number of a girl.
    /// </summary>
    static Task<CharChangeResponseFormat> Change(GameClient client, string id) =>
        client.Post<CharChangeResponseFormat>("char/change_variation", new CharChangePostFormat { variation_id = id });
}
