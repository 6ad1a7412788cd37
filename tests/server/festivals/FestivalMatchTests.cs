/*
 * Checks what entering a festival does to a match and what it costs. The first two tests set the
 * Clock and enter through a client, while the last calls FestivalEntry directly inside
 * PlayerData.Change, with a festival changed to have a price.
 */
using Zuvanta.Server.Players;
using Zuvanta.Server.Tables;
using Zuvanta.Server.Tests.Battle;

namespace Zuvanta.Server.Tests.Festivals;

public sealed class FestivalMatchTests : BattleFixture
{
    const string Medal = "20110001";

    [Fact]
    public async Task A_match_at_a_festival_sounds_like_it_and_brings_medals()
    {
        // Noon on a Wednesday in Japan, within the week of festival 16.
        Clock.Now = new(2026, 3, 25, 3, 0, 0, TimeSpan.Zero);
        var game = await Play(await NewClient().Join());
        await game.Enter(contest: "16");
        var settings = game.Room.GetProperty("setting").GetProperty(game.User);
        Assert.Equal(("16", "39970008"), (settings.GetProperty("user_event_id").GetString(), settings.GetProperty("bgm").GetString()));
        // The festival is over before the match is.
        Clock.Now += TimeSpan.FromDays(7);
        await game.Play();
        var result = await ResultOf(game);
        Assert.Equal(Medal, result.bonus_item[0].item_id);
        // A new player has no other medals, so her stock must equal what the result told.
        Assert.Equal(result.bonus_item[0].quantity, Gift.Count(await DataOf(game), Medal));
    }

    [Theory]
    [InlineData("19")]
    [InlineData("7")]
    public async Task Only_the_festival_that_is_on_can_be_entered(string festival)
    {
        // In this week 16 is on, while 7 and 19 begin one and two weeks later.
        Clock.Now = new(2026, 3, 25, 3, 0, 0, TimeSpan.Zero);
        var game = await Play(await NewClient().Join());
        Assert.False(await game.TryEnter(contest: festival));
    }

    [Fact]
    public async Task Where_matches_cost_something_the_server_takes_it()
    {
        var client = await NewClient().Join();
        var kind = PlayerData.Tables.Get<FestivalTable>()["16"] with { Entry = new(ADay: 1, Most: 2, new(Zuvanta.Items.Price.Coins, 300)) };
        await Change(client, static player => player.Get<Purse>().coin = 500);
        // The values are those before Take: the free entry leaves 500 coins, the next costs 300
        // and leaves 200, and then a third isn't covered.
        foreach (var (free, coins, isAdmitted) in new[] { (1, 500, true), (0, 500, true), (0, 200, false) })
        {
            await PlayerData.Change(work =>
            {
                var player = work.Find(client.User);
                Assert.Equal((free, coins, isAdmitted), (FestivalEntry.CountFree(work, player, kind), player.Get<Purse>().coin, FestivalEntry.IsCovered(work, player, kind)));
                if (isAdmitted) FestivalEntry.Take(work, player, kind);
                return true;
            });
        }
    }
}
