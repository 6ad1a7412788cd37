/*
 * Sends the same request again in several ways: after a restart, one after the other, over cut
 * connections and many at once. The token decides what counts as a repetition. GameClient.Send
 * leaves the client's token as it is, so a second Send repeats the first, while Post takes over
 * the new token from the reply and makes the next request a new one. The tests mix the two on
 * purpose, and replacing one by the other changes what is tested.
 */
using System.Net;

namespace Zuvanta.Server.Tests;

/// <summary>Replies get lost. Whoever asks again with the same token gets the same reply, and nothing is done twice.</summary>
public sealed class RepeatedRequestTests : ServerFixture
{
    [Fact]
    public async Task A_repeated_request_gets_the_same_reply_and_counts_once()
    {
        var client = await NewClient().Join();
        string token = client.Token;
        var (_, first) = await client.Send("POST", "char/present", Gift.Of(Gift.Tea, 2));
        // The reply must outlast the process that gave it.
        await Restart();
        var (_, second) = await client.Send("POST", "char/present", Gift.Of(Gift.Tea, 2));
        Assert.Equal(first, second);

        // Still the old token, so this is the third time the same present is sent: 10 - 2 = 8 are
        // left. Only the Post after it has a new token and counts, which leaves 6.
        var reply = await client.Post<CharPresentResponseJSON>("char/present", Gift.Of(Gift.Tea, 2));
        Assert.Equal((2 * Gift.TeaExp, 8), (reply.char_lv.exp, reply.quantity));
        Assert.NotEqual(token, client.Token);
        reply = await client.Post<CharPresentResponseJSON>("char/present", Gift.Of(Gift.Tea, 2));
        Assert.Equal((4 * Gift.TeaExp, 6), (reply.char_lv.exp, reply.quantity));
    }

    [Fact]
    public async Task Equal_reports_one_after_the_other_count_each_and_a_repeated_one_once()
    {
        var client = await NewClient().Join();
        // It may be as long as any request.
        var report = new { check_data = new JSONMissionData { ["13"] = new() { ["000"] = 1 } }, more = new string('x', 50_000) };
        Assert.Equal(await client.Send("POST", "mission/update_ex", report), await client.Send("POST", "mission/update_ex", report));
        // The first Post repeats the two Sends above and gets their reply with a count of 1. After
        // that each Post has a new token, and the equal report counts again.
        for (int count = 1; count <= 3; count++)
            Assert.Equal(count, (await client.Post<MissionUpdateResponseFormat>("mission/update_ex", report)).new_data["13"]["000"]);
    }

    [Fact]
    public async Task The_tokens_before_the_last_one_stay_good_for_a_while()
    {
        var client = await NewClient().Join();
        string token = client.Token;
        await client.Post<CharPresentResponseJSON>("char/present", Gift.Of(Gift.Tea, 1));
        (string newer, client.Token) = (client.Token, token);
        // Three teas instead of one, so this is a new request with an old token and not a
        // repetition, and it has to be done.
        Assert.Equal(HttpStatusCode.OK, (await client.Send("POST", "char/present", Gift.Of(Gift.Tea, 3))).Status);
        client.Token = newer;
        // Each change of name brings another token. After eight of them the first one is too old
        // and is refused.
        for (int i = 0; i < 8; i++) await client.Post<ChangeNameResponseFormat>("users/name", new ChangeNamePostFormat { name = $"{i}" });
        client.Token = token;
        Assert.Equal(HttpStatusCode.Unauthorized, (await client.Send("GET", "users")).Status);
    }

    [Fact]
    public async Task Connections_cut_between_request_and_reply_neither_double_nor_lose_anything()
    {
        const int presents = 50;
        var client = await NewClient().Join();
        await client.Post<AddItemResponseJSON>("users/add_item", new AddItemPostFormat { item_id = Gift.Tea, quantity = presents });
        int before = (await Count(client)).Left;
        // The fixed seed gives the same delays in each run, though not the same moment at which
        // the server is cut off.
        var random = new Random(1);
        for (int given = 1; given <= presents; given++)
        {
            // Cut after 0 to 4 ms, the request may have been carried out or not. The Post repeats
            // it with the same token, so either way exactly one tea more must be gone after each
            // round.
            await client.SendAndHangUp("char/present", Gift.Of(Gift.Tea, 1), TimeSpan.FromMilliseconds(random.NextDouble() * 4));
            var reply = await client.Post<CharPresentResponseJSON>("char/present", Gift.Of(Gift.Tea, 1));
            Assert.Equal((0, given * Gift.TeaExp, before - given), (reply.err, reply.char_lv.exp, reply.quantity));
        }
    }

    [Fact]
    public async Task The_same_request_sent_many_times_at_once_counts_once()
    {
        var client = await NewClient().Join();
        var replies = await Task.WhenAll(Enumerable.Range(0, 20).Select(_ => client.Send("POST", "char/present", Gift.Of(Gift.Tea, 1))));
        // The replies are pairs of status and text, so all twenty must agree in both.
        Assert.Single(replies.Distinct());
        Assert.Equal((1 * Gift.TeaExp, 9), await Count(client));
    }

    static async Task<(int Exp, int Left)> Count(GameClient client)
    {
        var data = (await client.Get<UserDataJSONFormat>("users")).user_data;
        return (data.chara_lv[0].exp, Gift.Count(data, Gift.Tea));
    }
}
