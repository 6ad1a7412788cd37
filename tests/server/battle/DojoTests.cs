/*
 * Plays matches of the practice hall through the battle rooms and checks what the server then says
 * of the run. A test enters with a month, mostly lets PlayOut choose cards for a win or a defeat,
 * and reads the run back by RunOf. Where a run has to stand near its end, Change writes the counts
 * straight into the player's data before the next entry.
 */
using Zuvanta.Online;
using Zuvanta.Server.Players;

namespace Zuvanta.Server.Tests.Battle;

/// <summary>Runs in the practice hall: three wins before three losses raise the dan.</summary>
public sealed class DojoTests : BattleFixture
{
    /// <summary>
    /// The months are the ids of the dojo, sent as event_id on entering. The tests rely on the
    /// clock starting in the first of them, since the server refuses a month that is past.
    /// </summary>
    const string Charm = "20100001", April = "202604", May = "202605";

    [Fact]
    public async Task Three_wins_raise_the_dan_however_often_the_server_goes_away()
    {
        var game = await Play(await NewClient().Join());
        Assert.Equal((0, 0, 0, false), await RunOf(game));
        await game.EnterDojo(April);
        Assert.Equal((0, 0, 0, true), await RunOf(game));
        // Cards can be chosen only after entering, because the search for a seed needs the seats
        // and stakes of the room.
        await game.PlayOut(isWin: true);
        Assert.Equal((0, 1, 0, true), await RunOf(game));

        await game.EnterDojo(April);
        await game.Play(() => game.MoveCount > 20);
        string room = game.RoomId;
        // The server goes away in the middle of a match. Signing in again must bring back the same
        // room, still with battle mode 1, and no second match may be entered beside it.
        await Restart();
        game = await Play(game.Player);
        Assert.Equal((room, 1), (game.RoomId, game.Room.GetProperty("battle_mode").GetInt32()));
        Assert.False(await game.TryEnter(contest: April, mode: 1));
        await game.Play();
        var (_, wins, losses, _) = await RunOf(game);
        // One win stands from before. This match may add nothing, one win or one defeat, or two
        // wins with the yaku of the month, hence 1 to 3.
        Assert.InRange(wins + losses, 1, 3);

        // Whatever that match brought, the run now stands at two each, so the next win ends it:
        // the dan goes from 0 to 1, the counts return to zero and the run is closed.
        await Change(game.Player, static player => (player.Get<DojoRun>().wins, player.Get<DojoRun>().losses) = (2, 2));
        await game.EnterDojo(April);
        await game.PlayOut(isWin: true);
        Assert.Equal((1, 0, 0, false), await RunOf(game));
        var result = await ResultOf(game);
        Assert.Equal((1, "20007", 3), (result.battle_dan, result.dan_up_bonus_item[0].item_id, result.dan_up_bonus_item[1].quantity));
        Assert.Equal(3, Gift.Count(await DataOf(game), "20019003"));
        Assert.Equal(0, result.battle_score);
    }

    [Fact]
    public async Task The_yaku_of_the_month_makes_a_win_count_double_but_no_defeat()
    {
        var game = await Play(await NewClient().Join());
        await game.EnterDojo(April);
        Assert.Contains("「三光」", (await DojoOf(game)).rule_text);
        Assert.Equal("""{"rule_type":1,"rule_yaku":"sanko","rule_num":1}""", game.Room.GetProperty("rule").GetRawText());
        // The seed found here lets her make the yaku and still lose. That counts as one defeat and
        // no win; the win with the yaku below then takes the wins from 0 to 2.
        await game.PlayOut(isWin: false, doesTask: true);
        Assert.Equal((0, 0, 1, true), await RunOf(game));
        await game.EnterDojo(April);
        await game.PlayOut(isWin: true, doesTask: true);
        Assert.Equal((0, 2, 1, true), await RunOf(game));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_charm_takes_back_the_third_defeat_once(bool hasCharm)
    {
        var game = await Play(await NewClient().Join());
        // With two losses the next defeat is the third. It closes the run and clears the counts,
        // but leaves the dan at 4.
        await Change(game.Player, player =>
        {
            (player.Get<DojoRun>().dan, player.Get<DojoRun>().wins, player.Get<DojoRun>().losses, player.Get<DojoRun>().is_open) = (4, 1, 2, true);
            player.Get<Bag>().items[Charm] = hasCharm ? 2 : 0;
        });
        await game.EnterDojo(April);
        await game.PlayOut(isWin: false);
        Assert.Equal((4, 0, 0, false), await RunOf(game));
        Assert.Equal(hasCharm, (await ResultOf(game)).return_info != null);
        string path = $"online/return_dojo?room_id={game.RoomId}";
        // The offer to return must outlast a restart, so it can't live in the server's memory
        // only.
        await Restart();
        // Asking twice must do no more than asking once: both calls give 0, but the charms go from
        // 2 to 1 only. The run is back at one win and two losses, as before the lost match.
        // Without a charm both calls give 1 and nothing changes.
        for (int tries = 0; tries < 2; tries++) Assert.Equal(hasCharm ? 0 : 1, (await game.Player.Post<NetworkGame.ReturnDojoResultData>(path)).err);
        Assert.Equal(hasCharm ? (4, 1, 2, true) : (4, 0, 0, false), await RunOf(game));
        Assert.Equal(hasCharm ? 1 : 0, await CharmsOf(game));
    }

    [Fact]
    public async Task A_lost_run_is_past_once_another_has_begun()
    {
        var game = await Play(await NewClient().Join());
        await Change(game.Player, static player =>
        {
            (player.Get<DojoRun>().losses, player.Get<DojoRun>().is_open) = (2, true);
            player.Get<Bag>().items[Charm] = 1;
        });
        await game.EnterDojo(April);
        await game.PlayOut(isWin: false);
        // Kept because the next entry replaces the game's room, while the return is asked for the
        // lost one.
        string room = game.RoomId;
        await game.EnterDojo(April);
        Assert.Equal(1, (await game.Player.Post<NetworkGame.ReturnDojoResultData>($"online/return_dojo?room_id={room}")).err);
        Assert.Equal((0, 0, 0, true), await RunOf(game));
        Assert.Equal(1, await CharmsOf(game));
    }

    [Fact]
    public async Task One_girl_plays_a_whole_run_in_every_second_month()
    {
        var game = await Play(await NewClient().Join());
        var dojo = await DojoOf(game);
        // The month binds a run to one girl, but none is named before the first match has been
        // played.
        Assert.Equal((true, null, "4月の陣"), (dojo.musha_training, dojo.musha_training_character, dojo.season_text));
        await game.EnterDojo(April);
        await game.PlayOut(isWin: true);
        // The main girl is changed in the middle of the run; the run and its next room must keep
        // to the one it began with.
        await Change(game.Player, static player =>
        {
            player.Get<Companions>().Add("10010011");
            player.Get<Companions>().main = "10010011";
        });
        Assert.Equal("10030011", (await DojoOf(game)).musha_training_character);
        await game.EnterDojo(April);
        Assert.Equal("10030011", game.Room.GetProperty("setting").GetProperty(game.User).GetProperty("main_character").GetString());
        await game.PlayOut(isWin: false);

        Clock.Now = Clock.Now.AddMonths(1);
        dojo = await DojoOf(game);
        // The new month has its own id and binds no girl, but the open run goes on with its one
        // win and one defeat.
        Assert.Equal((May, false, null, 1, 1), (dojo.dojo_id, dojo.musha_training, dojo.musha_training_character, dojo.record.win_count, dojo.record.lose_count));
        Assert.InRange(Clock.Now.ToUnixTimeMilliseconds(), dojo.start, dojo.end);
        Assert.False(await game.TryEnter(contest: April, mode: 1));
        await game.EnterDojo(May);
        Assert.Equal("10010011", game.Room.GetProperty("setting").GetProperty(game.User).GetProperty("main_character").GetString());
    }

    [Fact]
    public async Task Two_players_win_their_points_from_each_other()
    {
        var (one, other) = (await Play(await NewClient().Join("はな")), await Play(await NewClient().Join("つき")));
        await Task.WhenAll(one.EnterDojo(April, takesComputer: false), other.EnterDojo(April, takesComputer: false));
        Assert.Equal(one.RoomId, other.RoomId);
        await Task.WhenAll(one.Play(), other.Play());
        Assert.Equal((one.Points[0], one.Points[1]), (other.Points[0], other.Points[1]));
        // Points pass from one seat to the other, so the sum stays the same whoever wins.
        Assert.Equal(40, one.Points.Sum());
        var (first, second) = (await RunOf(one), await RunOf(other));
        // The counts mirror each other only if the winner didn't make the yaku of the month, which
        // would count two wins against one defeat.
        Assert.Equal((first.Wins, first.Losses), (second.Losses, second.Wins));
    }

    [Fact]
    public async Task Games_hear_of_a_task_also_when_the_server_ends_the_round()
    {
        var (one, other) = (await Play(await NewClient().Join("はな")), await Play(await NewClient().Join("つき")));
        await Task.WhenAll(one.EnterDojo(April, takesComputer: false), other.EnterDojo(April, takesComputer: false));
        // The first seat deals, so only cards chosen in that player's game have an effect.
        var (first, second) = one.Seats[0] == one.User ? (one, other) : (other, one);
        first.Stack(isWin: true, doesTask: true);
        await Task.WhenAll(first.Play(() => first.HasDoneTask), second.Play(() => second.HasDoneTask));
        // She goes while the match stands at the end of the round, before her game has sent the
        // next move.
        await first.Cut();
        await second.Follow();
        // The flags are in the order of the seats, so the first is hers.
        Assert.Equal("[true,false]", second.Room.GetProperty("client_param").GetProperty("extra").GetProperty("ruleExtraComplete").GetRawText());
    }

    [Fact]
    public async Task Whoever_resigns_has_lost()
    {
        var game = await Play(await NewClient().Join());
        await game.EnterDojo(April);
        await game.Play(() => game.MoveCount > 5);
        await game.Send("resign");
        Assert.Equal(0, (await game.Expect("response_resign")).GetProperty("err").GetInt32());
        Assert.Equal((0, 0, 1, true), await RunOf(game));
    }

    static async Task<GetBattleInfoResponse.DojoBattle> DojoOf(OnlineGame game) => (await game.Player.Get<GetBattleInfoResponse>("battle/info")).dojo_battle!;

    static async Task<int> CharmsOf(OnlineGame game) => (await DataOf(game)).item.Find(static item => item.item_id == Charm)?.quantity ?? 0;

    static async Task<(int Dan, int Wins, int Losses, bool IsOpen)> RunOf(OnlineGame game)
    {
        // Asks the server anew each time, so it shows what was stored and not what the game was
        // told.
        var dojo = await DojoOf(game);
        return (dojo.dan, dojo.record.win_count, dojo.record.lose_count, dojo.try_now);
    }
}
