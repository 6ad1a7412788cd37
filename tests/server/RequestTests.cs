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
        int err = 1;
        var endpoint = new Endpoint("POST", "/spend", Access.Player, null, Changes: true, (call, _) =>
        {
            call.Player.Get<Bag>().Take(Gift.Tea, 4);
            call.Data.Execute("DELETE FROM transfers");
            return new ChangeNameResponseFormat { err = err };
        });
        await client.Post<UserCopyResponseFormat>("users/copy");
        var (status, reply) = await Ask(client, endpoint);
        Assert.Equal(200, status);
        var (_, second) = await Ask(client, endpoint);
        Assert.NotEqual(reply, second);
        Assert.Equal(10, Gift.Count((await client.Get<UserDataJSONFormat>("users")).user_data, Gift.Tea));
        Assert.Equal(1, Archive.Read(static work => work.Data.Find<long>("SELECT count(*) FROM transfers")));

        err = 0;
        await Ask(client, endpoint);
        Assert.Equal(6, Gift.Count((await client.Get<UserDataJSONFormat>("users")).user_data, Gift.Tea));
    }

    [Fact]
    public async Task A_reading_that_changes_something_fails()
    {
        var client = await NewClient().Join();
        Assert.Equal(200, (await Ask(client, Reading(static call => call.Player.Get<Career>()))).Status);
        Assert.Equal(500, (await Ask(client, Reading(static call => call.Player.Get<Career>().wins++))).Status);
        Assert.Equal(500, (await Ask(client, Reading(static call => call.Data.Execute("DELETE FROM transfers")))).Status);

        static Endpoint Reading(Action<Call> look) => new("GET", "/look", Access.Player, null, Changes: false, (call, _) =>
        {
            look(call);
            return true;
        });
    }

    async Task<(int Status, string Reply)> Ask(GameClient client, Endpoint endpoint)
    {
        var context = new DefaultHttpContext();
        context.Request.Headers.Authorization = "Basic " + Convert.ToBase64String(Encoding.Latin1.GetBytes($"{client.User}:{client.Token}"));
        using var reply = new MemoryStream();
        context.Response.Body = reply;
        await new Dispatcher(Archive).Answer(context, endpoint);
        return (context.Response.StatusCode, Encoding.UTF8.GetString(reply.ToArray()));
    }
}
