/*
 * Gives match outcomes straight to MatchRewards.Grant and reads the result back as the game does,
 * by the name of the room. Play does both, so rooms must have different names within a test. Rank
 * and score are set beforehand in the Career, while the daily bonus and the charms build up from
 * match to match, which makes the order of the calls matter.
 */
using Zuvanta.Online;
using Zuvanta.Server.Players;

namespace Zuvanta.Server.Tests;

/// <summary>What matches against others bring, and how the rank moves with them.</summary>
public sealed class RewardTests : ServerFixture
{
    const string Charm = "20100001";

    /// <summary>
    /// In these rows a win adds 20, a draw 5, and a defeat takes 4, but never below 0. The borders
    /// are tried from both sides: at rank 3, 172 falls to 168 and loses the rank, while 173 falls
    /// to 169 and keeps it. At rank 12 the score still grows but the rank doesn't.
    /// </summary>
    [Theory]
    [InlineData(1, 0, -1, 1, 0, 0)]
    [InlineData(1, 0, 1, 1, 1, 20)]
    [InlineData(1, 55, 0, 2, 0, 60)]
    [InlineData(2, 165, 1, 3, 0, 185)]
    [InlineData(3, 172, -1, 2, 2, 168)]
    [InlineData(3, 173, -1, 3, 0, 169)]
    [InlineData(5, 890, 1, 6, 0, 910)]
    [InlineData(12, 4680, 1, 12, 2, 4700)]
    public async Task Ranks_rise_and_fall_with_the_score(int rank, int score, int lead, int newRank, int newClass, int newScore)
    {
        var client = await NewClient().Join();
        await Change(client, player => (player.Get<Career>().rank, player.Get<Career>().score) = (rank, score));
        var result = await Play(client, new("R1", Rounds: 3, Points: 5, lead, IsRanked: true, IsDeserted: false));
        Assert.Equal((newRank, newScore), (result.battle_rank, result.battle_score));
        var profile = (await client.Get<UserDataJSONFormat>("users")).user_data.profile;
        // The rank written into the Career above doesn't count as one reached: in the row that
        // falls from 3 to 2, the highest rank is 2.
        Assert.Equal((newRank, newClass, newScore, Math.Max(1, newRank)), (profile.battle_rank, profile.battle_class, profile.battle_score, profile.max_battle_rank));
    }

    /// <summary>
    /// The leading 2 is the day's double bonus. A win with 7 points brings 300 + 7 * 5 = 335, but
    /// 90 points bring 550 and not 750, so points count only up to a limit. Six rounds count as two
    /// lengths of three.
    /// </summary>
    [Theory]
    [InlineData(3, 7, 1, false, 2 * 335, 3)]
    [InlineData(3, 90, 1, false, 2 * 550, 3)]
    [InlineData(3, 0, -1, false, 2 * 200, 2)]
    [InlineData(6, 0, 0, false, 2 * 2 * 250, 4)]
    [InlineData(3, 30, 1, true, 0, 0)]
    public async Task A_match_brings_coins_gems_and_presents_unless_it_is_deserted(int rounds, int points, int lead, bool isDeserted, int coins, int gems)
    {
        var client = await NewClient().Join(girl: 3);
        var before = client.Told.user_data.savedata;
        var result = await Play(client, new("R1", rounds, points, lead, IsRanked: true, isDeserted));
        Assert.Equal((coins, gems), (result.zeni, result.free_gem));
        int length = rounds / 3;
        // Two things for each length, twice as many unless the match is lost: 4 for a win over
        // three rounds, 8 for a draw over six.
        Assert.Equal(isDeserted ? 0 : 2 * length * (lead >= 0 ? 2 : 1), result.bonus_item.Sum(static item => item.quantity));
        // The id ends its prefix with 003, the number of the girl chosen at joining. Such a thing
        // comes with a win or a draw only.
        Assert.Equal(!isDeserted && lead >= 0, result.bonus_item.Exists(static item => item.item_id.StartsWith("2001003", StringComparison.Ordinal)));
        var after = (await client.Get<UserDataJSONFormat>("users")).user_data.savedata;
        Assert.Equal((before.coin + coins, before.free_gem + gems), (after.coin, after.free_gem));
    }

    [Fact]
    public async Task Some_matches_a_day_bring_double_and_those_left_over_wait()
    {
        var client = await NewClient().Join();
        var amongFriends = await Play(client, Lost("R0") with { IsRanked = false });
        // A match that isn't ranked brings the simple 200 and uses up none of the three doubles.
        Assert.Equal((200, 3), (amongFriends.zeni, amongFriends.online_bonus[0]));
        var brought = new List<int>();
        for (int match = 1; match <= 4; match++) brought.Add((await Play(client, Lost($"R{match}"))).zeni);
        Assert.Equal([400, 400, 400, 200], brought);
        Clock.Now += TimeSpan.FromDays(2);
        var bonus = (await Play(client, Lost("R5"))).online_bonus;
        // None were left, two days bring 2 * 3 = 6, and this match uses one. After a hundred days
        // the number stops at 30.
        Assert.Equal([5, 5], bonus);
        Clock.Now += TimeSpan.FromDays(100);
        await client.LogIn();
        Assert.Equal([30, 30], client.Told.user_data.online_bonus);
    }

    [Fact]
    public async Task Every_tenth_match_brings_a_charm_that_takes_back_a_defeat()
    {
        var client = await NewClient().Join();
        // Without this, a charm from joining would still be there at the end, when none may be
        // left.
        await Change(client, static player => player.Get<Bag>().items.Remove(Charm));
        for (int match = 1; match <= 10; match++)
            Assert.Equal(match == 10, (await Play(client, Lost($"R{match}"))).bonus_item.Exists(static item => item.item_id == Charm));

        await Change(client, static player => (player.Get<Career>().rank, player.Get<Career>().score) = (5, 575));
        var result = await Play(client, Lost("R11"));
        // 575 - 10 = 565 costs the rank, and since a charm is there, the result offers to take the
        // defeat back.
        Assert.Equal((4, 565, Charm), (result.battle_rank, result.battle_score, result.guard_info!.cost_ticket));
        await Play(client, Lost("R12") with { Lead = 1 });
        // The defeat can be taken back after another match. The 10 points are added to the present
        // score, not the old score restored: 565 + 20 + 10 = 595, so the win in R12 isn't lost.
        Assert.Equal(0, (await client.Post<NetworkGame.ScoreGuardResultData>("online/score_guard?room_id=R11", new())).err);
        var data = (await client.Get<UserDataJSONFormat>("users")).user_data;
        Assert.Equal((5, 595, 0), (data.profile.battle_rank, data.profile.battle_score, Gift.Count(data, Charm)));
        Assert.Null((await Play(client, Lost("R13"))).guard_info);
    }

    /// <summary>
    /// Brings the least a finished match can, 200 coins before doubling, so the tests can vary one
    /// thing at a time.
    /// </summary>
    static MatchOutcome Lost(string room) => new(room, Rounds: 3, Points: 0, Lead: -1, IsRanked: true, IsDeserted: false);

    async Task<NetworkGame.ResutData> Play(GameClient client, MatchOutcome match)
    {
        await PlayerData.Change(work =>
        {
            MatchRewards.Grant(work, work.Find(client.User), match);
            return true;
        });
        return await client.Get<NetworkGame.ResutData>($"online/get_result_data?room_id={match.Room}");
    }
}
