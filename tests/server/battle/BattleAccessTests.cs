/*
 * Checks who is let into the battle rooms over the socket, and how the server turns others and
 * their messages away. Tests mostly sign in by Play of the fixture and then wait with Expect for
 * the answer, which passes over messages of other kinds. A refused message comes back as
 * response_err with a status code, while a player whose place is taken hears server_other_login.
 */
using System.Net;
using System.Net.WebSockets;

namespace Zuvanta.Server.Tests.Battle;

public sealed class BattleAccessTests : BattleFixture
{
    [Fact]
    public async Task Only_signed_in_players_come_in()
    {
        var client = await NewClient().Join();
        string token = client.Token;
        client.Token = "guessed";
        // Made by hand because Play drops the reply to the sign-in, which is looked at here; so
        // the test has to dispose it itself.
        await using var game = new OnlineGame(client);
        Assert.False((await game.SignIn(Address)).GetProperty("auth").GetBoolean());
        // This message carries the token that the server gave on connecting, so it is refused only
        // because the sign-in failed.
        await game.Send("entry_ex", new { room_type = "1" });
        Assert.Equal(401, (await game.Expect("response_err")).GetProperty("statusCode").GetInt32());
        // Set to zero only now: from the start, the time for signing in could have run out before
        // the refusals above. The old pace comes back before the next game signs in.
        Settings.Pace = Settings.Pace with { SignIn = TimeSpan.Zero };
        await game.Expect("server_timeout_init");
        Settings.Pace = Pace;

        client.Token = token;
        var right = await Play(client);
        // The other way round: the sign-in was right, and only the token that Send puts into each
        // message is wrong.
        right.Token = "guessed";
        await right.Send("entry_ex", new { room_type = "1" });
        Assert.Equal(401, (await right.Expect("response_err")).GetProperty("statusCode").GetInt32());
    }

    [Fact]
    public async Task A_later_sign_in_takes_the_place_of_the_one_before()
    {
        var first = await Play(await NewClient().Join());
        await first.Enter();
        await first.Play(() => first.State == Engine.GameState.HandMove);
        // The same client signs in on a second connection. SignIn takes up the running match from
        // the reply, so the room ids can be compared and the match played to its end.
        var second = await Play(first.Player);
        await first.Expect("server_other_login");
        Assert.Equal(first.RoomId, second.RoomId);
        await second.Play();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Whoever_is_signed_out_everywhere_has_to_go(bool isDeleted)
    {
        var game = await Play(await NewClient().Join());
        if (isDeleted) await game.Player.Ask<bool>("DELETE", "users", null);
        else
        {
            var pair = await game.Player.Post<UserCopyResponseFormat>("users/copy");
            // A new client takes over the account with the pair that the old one was given.
            await NewClient().Post<RebirthResponseFormat>("users/rebirth", new RebirthPostFormat { copy_user_id = pair.copy_user_id, copy_password = pair.copy_password });
        }
        await game.Expect("server_other_login");
    }

    [Fact]
    public async Task A_stamp_is_shown_to_both()
    {
        var (first, second) = await Match();
        // The stamp is sent under the other player's uid, yet both are told the sender's, so the
        // uid in a message doesn't count.
        await first.Send("send_room_data", new { room_data = new { stamp = new { uid = second.User, stampID = "50030001" } } });
        foreach (var game in (OnlineGame[])[first, second])
        {
            var stamp = (await game.Expect("server_room_data")).GetProperty("room_data").GetProperty("stamp");
            Assert.Equal((first.User, "50030001"), (stamp.GetProperty("uid").GetString(), stamp.GetProperty("stampID").GetString()));
        }
    }

    [Theory]
    [InlineData("entry_ex", 5)]
    [InlineData("send_put_ex", null)]
    public async Task What_cant_be_read_is_refused(string api, object? data)
    {
        var game = await Play(await NewClient().Join());
        // One value fills both fields, so that each row spoils the one its api reads: a number as
        // room_type, or null as data.
        await game.Send(api, new { data, room_type = data });
        Assert.Equal(422, (await game.Expect("response_err")).GetProperty("statusCode").GetInt32());
        // A refused message must not cost the connection; the same game can still find a match.
        await game.Enter();
    }

    [Theory]
    [InlineData("?EIO=4&transport=polling", "http")]
    [InlineData("?EIO=3&transport=websocket", "ws")]
    public async Task Other_ways_in_are_refused(string query, string scheme)
    {
        string address = $"{Address.Replace("http", scheme)}/socket.io/{query}";
        if (scheme == "http")
        {
            using var http = new HttpClient();
            Assert.Equal(HttpStatusCode.BadRequest, (await http.GetAsync(address)).StatusCode);
            return;
        }
        using var web = new ClientWebSocket();
        await Assert.ThrowsAsync<WebSocketException>(() => web.ConnectAsync(new(address), default));
    }
}
