/*
 * Plays ranked matches through real clients and checks what both sides see, what is paid and what
 * survives a cut, a restart or a resignation. A test gets two seated players from Match, or one
 * from Play followed by Enter, and moves them on with a game's Play, which runs to the end or
 * halts where a given condition holds. Two players are run side by side under Task.WhenAll,
 * because either one needs the other's moves to get on. Afterwards ResultOf and DataOf read what
 * the server has stored. Settings.Pace holds the waiting times and must be changed before the step
 * that is meant to feel it.
 */
using Zuvanta.Engine;
using Zuvanta.Server.Players;

namespace Zuvanta.Server.Tests.Battle;

public sealed class RankedMatchTests : BattleFixture
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_computer_player_sits_down_when_nobody_comes_and_at_once_when_nobody_can(bool hasOthers)
    {
        // With another player about, the usual wait for an opponent has to run out first. With
        // nobody there, that wait is set to an hour, so the test gets through in reasonable time
        // only if the server doesn't wait.
        if (hasOthers) await (await NewClient().Join("つき")).Get<UserDataJSONFormat>("users");
        else Settings.Pace = Pace with { Opponent = TimeSpan.FromHours(1) };
        var game = await Play(await NewClient().Join());
        await game.Enter();
        Assert.True(game.Room.GetProperty("bot").GetBoolean());
        Assert.Equal(2, game.Room.GetProperty("setting").EnumerateObject().Count());
        await game.Play();
        // Points go by seat, so the user's own seat has to be looked up first.
        Assert.Equal(game.Points[Array.IndexOf(game.Seats, game.User)], (await ResultOf(game)).last_mon);
    }

    [Fact]
    public async Task Two_players_see_the_same_match_and_its_end_is_paid_once()
    {
        var (first, second) = await Match();
        // Read before the match is played, as the basis for checking the payment below.
        int coins = (await DataOf(first)).savedata.coin;
        await Task.WhenAll(first.Play(), second.Play());
        Assert.Equal(first.Points, second.Points);

        // The first player of the pair sits at index 0, so a positive lead means that she has won.
        int lead = first.Points[0] - first.Points[1];
        var (one, other) = (await ResultOf(first), await ResultOf(second));
        Assert.Equal((first.Points[0], first.Points[1]), (one.last_mon, other.last_mon));
        // A win brings 20, a draw 5 and a loss 0: a lead of 3 gives (20, 0), a lead of 0 gives (5,
        // 5).
        Assert.Equal((lead > 0 ? 20 : lead == 0 ? 5 : 0, lead < 0 ? 20 : lead == 0 ? 5 : 0), (one.battle_score, other.battle_score));
        // Asking again gives the same sum, and the coins read afterwards have grown by it once,
        // although the result was fetched twice.
        Assert.Equal(one.zeni, (await ResultOf(first)).zeni);
        var data = await DataOf(first);
        Assert.Equal((coins + one.zeni, false), (data.savedata.coin, data.resume_online));
        Assert.Equal([2, 2], data.online_bonus);
    }

    [Fact]
    public async Task A_move_that_isnt_allowed_changes_nothing()
    {
        var (first, second) = await Match();
        // Sent before either client has played a step, so it is refused even though the seat is
        // her own.
        await second.Put(1, second.User);
        Assert.Equal(1, (await second.Next()).GetProperty("err").GetInt32());
        // Both clients halt at the same state, so that mover and other are told apart from one
        // common position.
        await Task.WhenAll(first.Play(() => first.State == GameState.HandMove), second.Play(() => second.State == GameState.HandMove));
        var (mover, other) = first.IsOwnTurn ? (first, second) : (second, first);
        // Error 2 means that the seat named isn't the sender's, even if it is the one to move, as
        // in the third row. Error 1 means that the seat is right but the move isn't allowed or it
        // isn't her turn.
        foreach (var (game, word, seat, error) in new[]
        {
            (mover, mover.Choose(isAllowed: false), mover.User, 1),
            (mover, mover.Choose(), other.User, 2),
            (other, other.Choose(), mover.User, 2),
            (other, other.Choose(), other.User, 1),
        })
        {
            await game.Put(word, seat);
            Assert.Equal(error, (await game.Next()).GetProperty("err").GetInt32());
        }
        await Task.WhenAll(first.Play(), second.Play());
        Assert.Equal(first.Points, second.Points);
    }

    [Theory]
    [InlineData(true, GameState.HandMove)]
    [InlineData(true, GameState.PileMove)]
    [InlineData(true, GameState.RoundEnd)]
    [InlineData(false, GameState.HandMove)]
    public async Task Whoever_stays_plays_on_for_somebody_who_is_gone(bool isOwnTurn, GameState state)
    {
        var (first, second) = await Match();
        // The turn is seen from second, who is the one to leave: true halts at her move, false at
        // first's.
        bool IsMoment(OnlineGame game) => game.State == state && game.ToMove == (isOwnTurn ? second.User : first.User);
        await Task.WhenAll(first.Play(() => IsMoment(first)), second.Play(() => IsMoment(second)));
        // Play also ends when the match does, so this makes sure that the wanted moment really
        // came before second is cut.
        Assert.True(IsMoment(first));
        await second.Cut();
        await first.Play();
        Assert.True((await ResultOf(first)).zeni > 0);
        // Whoever left gets nothing, but isn't kept waiting for the match either.
        var result = await ResultOf(second);
        Assert.Equal((0, 0, false), (result.zeni, result.battle_score, (await DataOf(second)).resume_online));
    }

    [Fact]
    public async Task A_player_who_doesnt_send_the_deal_is_replaced()
    {
        var (first, second) = await Match();
        // Cut before first has played anything, so second gets to the end only if somebody stands
        // in for first from the deal on.
        await first.Cut();
        await second.Play();
        Assert.True(second.IsOver);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(30)]
    public async Task Both_come_back_one_after_the_other(int moves)
    {
        var (first, second) = await Match();
        // With 0 this holds at once, so both are cut before a move is made.
        bool IsMoment(OnlineGame game) => game.MoveCount >= moves;
        await Task.WhenAll(first.Play(() => IsMoment(first)), second.Play(() => IsMoment(second)));
        await Task.WhenAll(first.Cut(), second.Cut());
        Assert.True((await DataOf(first)).resume_online);

        // The first one plays for both until the other one returns.
        var again = await Play(first.Player);
        Assert.Equal(first.RoomId, again.RoomId);
        // Goes on for at least five moves, from 30 to 35 or later, and halts at her own turn while
        // the other one returns.
        await again.Play(() => again.MoveCount >= moves + 5 && again.ToMove == again.User);
        var late = await Play(second.Player);
        await Task.WhenAll(again.Play(), late.Play());
        Assert.Equal(again.Points, late.Points);
        Assert.True((await ResultOf(second)).zeni > 0);
    }

    [Fact]
    public async Task Whoever_played_for_somebody_waits_for_her_when_she_is_back()
    {
        var (first, second) = await Match();
        bool IsMoment(OnlineGame game) => game.State == GameState.HandMove && game.ToMove == first.User;
        await Task.WhenAll(first.Play(() => IsMoment(first)), second.Play(() => IsMoment(second)));
        await first.Cut();
        // The cut must have reached second before the pace changes and first comes back.
        await second.Expect("server_user_disconnect");
        Settings.Pace = Pace with { Turn = TimeSpan.Zero };
        var again = await Play(first.Player);
        // The match was halted at first's turn. Now that she is back, a move made for her gets
        // error 2, even with a turn time of zero.
        await second.Put(second.Choose());
        Assert.Equal(2, (await second.Next()).GetProperty("err").GetInt32());
        await Task.WhenAll(again.Play(), second.Play());
        Assert.Equal(again.Points, second.Points);
    }

    [Fact]
    public async Task A_match_outlives_the_server()
    {
        var game = await Play(await NewClient().Join());
        await game.Enter();
        await game.Play(() => game.State == GameState.PileMove);
        await Restart();
        Assert.True((await DataOf(game)).resume_online);
        var again = await Play(game.Player);
        // The old client still holds what it saw before the restart, so it serves as the expected
        // position.
        Assert.Equal((game.RoomId, game.ToMove, game.State), (again.RoomId, again.ToMove, again.State));
        await again.Play();
        Assert.True((await ResultOf(again)).zeni > 0);
    }

    [Fact]
    public async Task A_match_that_ends_on_a_full_disk_is_paid_as_soon_as_there_is_room()
    {
        var game = await Play(await NewClient().Join());
        await game.Enter();
        await FillDisk();
        // Not awaited here, since it can't finish until MakeRoom has run.
        var playing = game.Play();
        await Task.Delay(1000);
        Assert.False(playing.IsCompleted);
        await MakeRoom();
        await playing;
        Assert.True((await ResultOf(game)).zeni > 0);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Whoever_resigns_has_lost_and_the_other_plays_on(bool isOwnTurn)
    {
        var (first, second) = await Match();
        // Starts from a score with something to lose: resigning takes 10 and leaves 590.
        await Change(first.Player, static player => (player.Get<Career>().rank, player.Get<Career>().score) = (5, 600));
        bool IsMoment(OnlineGame game) => game.State == GameState.HandMove && game.ToMove == (isOwnTurn ? first.User : second.User);
        await Task.WhenAll(first.Play(() => IsMoment(first)), second.Play(() => IsMoment(second)));
        await first.Send("resign");
        Assert.Equal(0, (await first.Expect("response_resign")).GetProperty("err").GetInt32());
        var result = await ResultOf(first);
        Assert.Equal((0, 590, 1), (result.zeni, result.battle_score, result.renzoku_lose_cnt));
        Assert.False((await DataOf(first)).resume_online);
        await second.Play();
        Assert.True((await ResultOf(second)).zeni > 0);
        // The end of second's match must not charge first a second time.
        Assert.Equal(590, (await ResultOf(first)).battle_score);
    }

    [Fact]
    public async Task Whoever_has_resigned_can_play_another_match_at_once()
    {
        var (first, second) = await Match();
        await Task.WhenAll(first.Play(() => first.MoveCount >= 5), second.Play(() => second.MoveCount >= 5));
        await first.Send("resign");
        await first.Expect("response_resign");
        await first.Enter();
        await first.Play(() => first.MoveCount >= 5);
        // The old match ends while first is in the new one, and must not clear her mark for
        // resuming it.
        await second.Play();
        Assert.True((await DataOf(first)).resume_online);
        await first.Play();
        var record = (await DataOf(first)).battle_record;
        // The resigned match and the one played out count once each.
        Assert.Equal(2, record.win_cnt + record.lose_cnt + record.draw_cnt);
    }

    [Fact]
    public async Task Six_rounds_can_be_played_too()
    {
        var game = await Play(await NewClient().Join());
        await game.Enter("2");
        await game.Play();
        Assert.Equal(6, game.Room.GetProperty("game_count").GetInt32());
        Assert.True((await ResultOf(game)).free_gem >= 4);
    }

    [Fact]
    public async Task Waiting_can_be_ended()
    {
        Settings.Pace = Pace with { Opponent = TimeSpan.FromHours(1) };
        await Play(await NewClient().Join("つき"));
        var game = await Play(await NewClient().Join());
        await game.Send("entry_ex", new { use_com = true, room_type = "1" });
        await game.Expect("response_entry_ex");
        await game.Send("entry_ex_cancel");
        Assert.True((await game.Expect("response_entry_ex_cancel")).GetProperty("result").GetBoolean());
        Settings.Pace = Pace;
        // Waits for twice the usual span, so that an entry still queued would have time to get an
        // opponent. Next then takes whatever message comes first, and a match that had begun would
        // show up in place of the reply.
        await Task.Delay(Pace.Opponent * 2);
        await game.Send("entry_room_info", new { rooms_type = (string[])["1", "77"] });
        var types = (await game.Next()).GetProperty("rooms_type");
        Assert.Equal((false, true), (types.GetProperty("1").GetBoolean(), types.GetProperty("77").GetBoolean()));
    }
}
