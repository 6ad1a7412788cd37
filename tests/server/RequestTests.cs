/*
 * Hands endpoints made for the test to the Dispatcher, on an HTTP context without a network, to
 * see when changes are kept, undone or forbidden. Ask signs the request with the client's current
 * user and token and returns status and body, but it takes over no new token, so asking twice
 * repeats the request. What really remains is then read through the normal requests or from the
 * database. The last test goes over the network to all GET endpoints instead.
 */
using System.Text;
using Microsoft.AspNetCore.Http;
using Zuvanta.Server.Hosting;
using Zuvanta.Server.Players;
using Endpoint = Zuvanta.Server.Hosting.Endpoint;

namespace Zuvanta.Server.Tests;

/// <summary>What becomes of requests in which a family does something wrong.</summary>
public sealed class RequestTests : ServerFixture
{
    [Fact]
    public async Task A_refused_request_is_undone_and_can_be_granted_the_next_time()
    {
        var client = await NewClient().Join();
        // The endpoint reads this variable at each call, so the same endpoint can refuse first and
        // grant later.
        int err = 1;
        var endpoint = new Endpoint("POST", "/spend", Access.Player, null, Changes: true, (call, _) =>
        {
            // One change to the player's things and one directly in the database: a refusal has to
            // undo both.
            call.Player.Get<Bag>().Take(Gift.Tea, 4);
            call.Data.Execute("DELETE FROM transfers");
            return new ChangeNameResponseFormat { err = err };
        });
        // Puts a row into transfers, so that there is something the endpoint could delete.
        await client.Post<UserCopyResponseFormat>("users/copy");
        var (status, reply) = await Ask(client, endpoint);
        Assert.Equal(200, status);
        var (_, second) = await Ask(client, endpoint);
        // A granted request gets its old reply when it is repeated. A refused one must not be
        // remembered, or the player could never succeed with the same token.
        Assert.NotEqual(reply, second);
        Assert.Equal(10, Gift.Count((await client.Get<UserDataJSONFormat>("users")).user_data, Gift.Tea));
        Assert.Equal(1, PlayerData.Read(static work => work.Data.Find<long>("SELECT count(*) FROM transfers")));

        // Now the change is kept, and 10 - 4 = 6 teas are left.
        err = 0;
        await Ask(client, endpoint);
        Assert.Equal(6, Gift.Count((await client.Get<UserDataJSONFormat>("users")).user_data, Gift.Tea));
    }

    [Fact]
    public async Task A_reading_that_changes_something_fails()
    {
        var client = await NewClient().Join();
        // Only looking at the data is allowed. A changed field and a statement sent to the
        // database both have to end in status 500, even though the endpoint itself returns
        // normally.
        Assert.Equal(200, (await Ask(client, Reading(static call => call.Player.Get<Career>()))).Status);
        Assert.Equal(500, (await Ask(client, Reading(static call => call.Player.Get<Career>().wins++))).Status);
        Assert.Equal(500, (await Ask(client, Reading(static call => call.Data.Execute("DELETE FROM transfers")))).Status);

        static Endpoint Reading(Action<Call> look) => new("GET", "/look", Access.Player, null, Changes: false, (call, _) =>
        {
            look(call);
            return true;
        });
    }

    /// <summary>Also with things that only other tables know, and without changing anything.</summary>
    [Fact]
    public async Task Every_reading_answers()
    {
        var client = await NewClient().Join(girl: 3);
        await Change(client, static player =>
        {
            player.Get<Bag>().Give("29990001", 3);
            player.Get<Companions>().Add("19990011");
            player.Get<Titles>().owned.Add("19999");
            player.Get<CardArt>().gifts.Add(62990013);
            player.Get<CardArt>().decks[1][0] = 62990013;
        });
        await client.Authorize();
        // Takes the endpoints from the list, so a new GET endpoint is tested without a change
        // here.
        foreach (var endpoint in EndpointList.OfAllFamilies(Services).Where(static endpoint => endpoint.Method == "GET"))
        {
            // All get the same query, whether they need its values or not. A refusal is a good
            // answer too; only an internal error fails, and the message then names the path.
            var (status, text) = await client.Send("GET", $"{endpoint.Path}?user_id={client.User}&char_id=003&id=1&type=1&fuda_id=62000010");
            Assert.True(status != System.Net.HttpStatusCode.InternalServerError, $"{endpoint.Path}: {status} {text}");
        }
    }

    async Task<(int Status, string Reply)> Ask(GameClient client, Endpoint endpoint)
    {
        var context = new DefaultHttpContext();
        context.Request.Headers.Authorization = "Basic " + Convert.ToBase64String(Encoding.Latin1.GetBytes($"{client.User}:{client.Token}"));
        using var reply = new MemoryStream();
        // The body of a DefaultHttpContext throws away what is written to it, so a stream that
        // keeps it takes its place.
        context.Response.Body = reply;
        // A new Dispatcher for each request: whatever has to last from one to the next must be in
        // PlayerData.
        await new Dispatcher(PlayerData).Answer(context, endpoint);
        return (context.Response.StatusCode, Encoding.UTF8.GetString(reply.ToArray()));
    }
}
