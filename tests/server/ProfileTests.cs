/*
 * Plays the requests of the profile, the birthday and the stamp settings through GameClient. What
 * was stored is read back by another way than it was written: by a second player, or from the data
 * that a new login tells. Refusals come in two forms, a negative err in a normal reply for
 * birthdays and an HTTP status for stamps and tokens.
 */
using System.Net;

namespace Zuvanta.Server.Tests;

/// <summary>What the drawers of the menu ask: records, birthday and stamps.</summary>
public sealed class ProfileTests : ServerFixture
{
    [Fact]
    public async Task What_a_player_has_reached_can_be_seen_by_whoever_is_signed_in()
    {
        var player = await NewClient().Join("はなこ");
        // These counts come back in the profile: the 2 under 33 as sanko_cnt and the 1 under 61 as
        // book_cnt. Nothing is reported for goko_cnt, which stays 0.
        await player.Post<MissionUpdateResponseFormat>("mission/update_ex", new PostMissionUpdateFormat { check_data = new() { ["33"] = new() { ["000"] = 2 }, ["61"] = new() { ["000"] = 1 } } });
        var visitor = await NewClient().Join("たろう");
        string path = $"/api/v1/users/profile?user_id={player.User}";
        var profile = (await visitor.Get<UserProfileResponseFormat>(path)).profile;
        Assert.Equal(("はなこ", 2, 1, 0, 1, 1), (profile.player_name, profile.sanko_cnt, profile.book_cnt, profile.goko_cnt, profile.login_days, profile.variation_num));
        Assert.Equal(player.Told.user_data.savedata.coin, profile.max_zeni);
        // The visitor's token must still serve for a request of their own after the look at
        // somebody else.
        Assert.Equal(HttpStatusCode.OK, (await visitor.Send("GET", "users")).Status);

        visitor.Token = "wrong";
        Assert.Equal(HttpStatusCode.Unauthorized, (await visitor.Send("GET", path)).Status);
    }

    /// <summary>
    /// There is no year, so 29 February has to be accepted.
    /// </summary>
    [Theory]
    [InlineData(2, 29, true)]
    [InlineData(2, 30, false)]
    [InlineData(13, 1, false)]
    [InlineData(4, 0, false)]
    public async Task A_birthday_is_registered_once(int month, int day, bool isDay)
    {
        var player = await NewClient().Join();
        Task<BirthdayResponseFormat> Register(int month, int day) => player.Post<BirthdayResponseFormat>("users/birth", new BirthdayPostFormat { month = month, day = day });
        Assert.Equal(isDay, (await Register(month, day)).err >= 0);
        if (!isDay) return;
        // The same day sent again is no error. 5 May is a real day, so its refusal can only come
        // from the one already registered.
        Assert.True((await Register(month, day)).err >= 0);
        Assert.True((await Register(5, 5)).err < 0);
        var birth = (await player.LogIn()).Told.user_data.birth;
        Assert.Equal((month, day), (birth.month, birth.day));
    }

    [Fact]
    public async Task Each_girl_has_four_places_for_the_players_own_stamps()
    {
        var player = await NewClient().Join(girl: 3);
        // Uses Send rather than Post because the status of a refusal is what counts here.
        Task<(HttpStatusCode Status, string Text)> Choose(string first, string second, string girl = "003") =>
            player.Send("POST", "stamp/setting", new StampPostFormat { stamp1 = first, stamp2 = second, char_id = girl });
        var before = await player.Get<GetStampResponseFormat>("stamp/setting?char_id=003");
        Assert.Equal(4, before.stamps.Length);
        // The first stamp is one the girl already has and is accepted further down, so each
        // refusal has another cause: the second stamp, the same stamp twice, or the wrong girl.
        Assert.Equal(HttpStatusCode.UnprocessableEntity, (await Choose(before.stamp1, "50010001")).Status);
        Assert.Equal(HttpStatusCode.UnprocessableEntity, (await Choose(before.stamp1, before.stamp1)).Status);
        Assert.Equal(HttpStatusCode.UnprocessableEntity, (await Choose(before.stamp1, "", "004")).Status);
        // A setting replaces all four places. The old fourth stamp goes to the first place and the
        // old first one to the third; the second and fourth, which aren't sent, end up empty.
        await player.Post<StampResponseFormat>("stamp/setting", new StampPostFormat { stamp1 = before.stamp4, stamp3 = before.stamp1, char_id = "003" });
        var after = (await player.LogIn()).Told.user_data.savedata;
        Assert.Equal((before.stamp4, "", before.stamp1, ""), (after.stamp1, after.stamp2, after.stamp3, after.stamp4));
    }
}
