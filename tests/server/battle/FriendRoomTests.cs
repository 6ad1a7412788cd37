/*
 * Checks matches between friends who meet by a password, and what becomes of a room when somebody
 * waits, leaves or plays elsewhere. One player reserves a room, the other joins with its password,
 * and both wait in Begin for the match. Join gives the err of the reply: 0 if the room opened, 2
 * if it didn't. Waiting times are cut short through Settings.Pace or passed by moving Clock, once
 * the players stand where the test needs them.
 */
using System.Diagnostics;
using Zuvanta.Engine;

namespace Zuvanta.Server.Tests.Battle;

public sealed class FriendRoomTests : BattleFixture
{
    [Fact]
    public async Task Friends_meet_by_a_password_and_play_again()
    {
        var (host, guest) = await MatchFriends();
        // Without auto_bot a game doesn't take over the seat of a friend who has gone, and neither
        // should the server.
        Assert.Equal((true, false), (host.Room.GetProperty("friend").GetBoolean(), host.Room.GetProperty("auto_bot").GetBoolean()));
        await Task.WhenAll(host.Play(), guest.Play());
        var result = await ResultOf(host);
        Assert.Equal((0, true), (result.battle_score, result.zeni > 0));

        // Kept because Begin replaces the room, and a rematch must be played in a new one.
        string before = host.RoomId;
        await host.Send("rematching", new { room_type = "1", moti_sec = 120 });
        await guest.Send("rematching", new { room_type = "1", moti_sec = 120 });
        await Task.WhenAll(host.Begin(), guest.Begin());
        Assert.NotEqual(before, host.RoomId);
        await Task.WhenAll(host.Play(), guest.Play());

        // Only one asks this time. The guest's leaving calls the rematch off, and asking again
        // once she is gone is answered the same way.
        await host.Send("rematching", new { room_type = "1", moti_sec = 120 });
        await guest.Cut();
        await host.Expect("server_rematching_cancel");
        await host.Send("rematching", new { room_type = "1", moti_sec = 120 });
        await host.Expect("server_rematching_cancel");
    }

    [Fact]
    public async Task A_room_opens_only_with_its_password_while_its_host_waits()
    {
        var (host, guest) = (await Play(await NewClient().Join()), await Play(await NewClient().Join()));
        Assert.Equal(2, await guest.Join("123"));
        string password = await host.Reserve();
        // A host can't be her own guest; the password isn't used up by trying.
        Assert.Equal(2, await host.Join(password));
        await host.Send("reserved_room_cancel");
        Assert.Equal(0, (await host.Expect("response_reserved_room_cancel")).GetProperty("err").GetInt32());
        Assert.Equal(2, await guest.Join(password));

        password = await host.Reserve();
        // Reserve asks for 600 seconds, so eleven minutes are past the end.
        Clock.Now += TimeSpan.FromMinutes(11);
        Assert.Equal(password, (await host.Expect("server_expired_reserved")).GetProperty("password").GetString());
        Assert.Equal(2, await guest.Join(password));
    }

    [Fact]
    public async Task Passwords_cant_be_tried_faster_over_several_connections()
    {
        OnlineGame[] guests = [await Play(await NewClient().Join()), await Play(await NewClient().Join()), await Play(await NewClient().Join())];
        // Started after the sign-ins, so that only the guesses are timed. Three guesses at once
        // would take about one wait if each connection had its own; more than two waits show that
        // they are held up one after another.
        var start = Stopwatch.StartNew();
        await Task.WhenAll(guests.Select(static guest => guest.Join("123")));
        Assert.True(start.Elapsed > Pace.WrongPassword * 2);
    }

    [Fact]
    public async Task Nobody_waits_in_two_places()
    {
        var (host, guest, stranger) = (await Play(await NewClient().Join()), await Play(await NewClient().Join()), await Play(await NewClient().Join()));
        // Both look for anybody first, in different room types so that they don't find each other.
        // Meeting by password must take them out of both queues.
        foreach (var game in (OnlineGame[])[host, guest]) await game.Send("entry_ex", new { use_com = false, room_type = game == host ? "1" : "2" });
        string password = await host.Reserve();
        Assert.Equal(0, await guest.Join(password));
        await Task.WhenAll(host.Begin(), guest.Begin());
        foreach (string type in (string[])["1", "2"])
        {
            await stranger.Enter(type);
            // A computer as opponent shows that nobody was left waiting in this queue. She resigns
            // to be free for the next one.
            Assert.True(stranger.Room.GetProperty("bot").GetBoolean());
            await stranger.Send("resign");
            await stranger.Expect("response_resign");
        }
    }

    [Fact]
    public async Task A_room_waits_for_its_host_too()
    {
        var (host, guest) = (await Play(await NewClient().Join()), await Play(await NewClient().Join()));
        string password = await host.Reserve();
        await host.Cut();
        Assert.True((await DataOf(host)).resume_online);
        Assert.Equal(0, await guest.Join(password));

        // Made by hand because the reply to the sign-in is needed: it tells of the room still
        // waiting, and only then is there a match to wait for. Otherwise SignIn has already taken
        // up the running one.
        await using var again = new OnlineGame(host.Player);
        // If the server hadn't noticed yet that the host was gone, the match has begun without her.
        if ((await again.SignIn(Address)).TryGetProperty("reserved_room", out var room))
        {
            Assert.Equal(password, room.GetProperty("password").GetString());
            await again.Begin();
        }
        await guest.Begin();
        await Task.WhenAll(again.Play(), guest.Play());
    }

    [Theory]
    [InlineData(true, "server_resign")]
    [InlineData(false, "server_end_game")]
    public async Task Nobody_plays_for_a_friend_who_leaves(bool isResigned, string told)
    {
        var (host, guest) = await MatchFriends();
        // Both stop at the same point, after the deal and a card from the hand, so the match is
        // surely under way when the guest leaves.
        await Task.WhenAll(host.Play(() => host.State == GameState.PileMove), guest.Play(() => guest.State == GameState.PileMove));
        if (isResigned) await guest.Send("resign");
        else await guest.Cut();
        // Shortened only after the guest has gone, so that no earlier pause could end the match.
        Settings.Pace = Pace with { Friend = TimeSpan.Zero };
        var message = await host.Expect(told);
        if (!isResigned) Assert.Equal((host.User, 3), (message.GetProperty("win_uid").GetString(), message.GetProperty("game_end_status").GetInt32()));
        var (won, lost) = (await ResultOf(host), await ResultOf(guest));
        Assert.Equal((1, 0, 1), (won.renzoku_win_cnt, lost.zeni, lost.renzoku_lose_cnt));
        Assert.True(won.zeni > 0);
    }

    [Fact]
    public async Task A_match_that_cant_be_stored_yet_holds_up_no_other()
    {
        var (host, guest) = await MatchFriends();
        var (first, second) = await Match();
        // Comes after both matches have begun, so that it is their ends that can't be stored.
        await FillDisk();
        Settings.Pace = Pace with { Friend = TimeSpan.Zero };
        await Task.WhenAll(guest.Cut(), first.Cut());
        // The friends' match is stuck on its end here, and still the other room must hear of its
        // own player's leaving.
        await second.Expect("server_user_disconnect");
        await MakeRoom();
        // The end isn't lost: it is told once it can be stored, and the result can then be read.
        await host.Expect("server_end_game");
        Assert.True((await ResultOf(host)).zeni > 0);
    }
}
