using System.Diagnostics;
using System.Net;
using Microsoft.Data.Sqlite;
using Zuvanta.Server.Storage;

namespace Zuvanta.Server.Tests;

public sealed class DatabaseTests : ServerFixture
{
    [Fact]
    public async Task The_data_of_an_earlier_server_are_brought_up_to_date()
    {
        string path = Path.Combine(Folder, "earlier.db");
        using (var earlier = new SqliteConnection($"Data Source={path};Pooling=False"))
        {
            earlier.Open();
            using var command = earlier.CreateCommand();
            command.CommandText = Schema.Steps[0] + "INSERT INTO accounts VALUES ('Z1', 'secret'); PRAGMA user_version = 1";
            command.ExecuteNonQuery();
        }
        using var database = new Database(path);
        Assert.Equal(1, await database.Change(static data =>
        {
            data.Execute("INSERT INTO rooms VALUES ('R1', '{}')");
            return data.Find<long>("SELECT count(*) FROM accounts");
        }));
        Assert.Equal(Schema.Steps.Length, database.Read(static data => data.Find<long>("PRAGMA user_version")));
    }

    [Fact]
    public async Task A_game_hears_in_time_that_the_data_are_locked()
    {
        var client = await NewClient().Join();
        using (var other = new SqliteConnection($"Data Source={Path.Combine(Folder, GameServer.DatabaseName)};Pooling=False"))
        {
            other.Open();
            using var change = other.BeginTransaction();
            var time = Stopwatch.StartNew();
            var replies = await Task.WhenAll(Enumerable.Range(0, 3).Select(_ => client.Send("POST", "char/present", Gift.Of(Gift.Tea, 1))));
            Assert.All(replies, static reply => Assert.Equal(HttpStatusCode.TooManyRequests, reply.Status));
            Assert.InRange(time.Elapsed.TotalSeconds, 0, 20);
            Assert.Equal(HttpStatusCode.OK, (await client.Send("GET", "users")).Status);
        }
        Assert.Equal(9, (await client.Post<CharPresentResponseJSON>("char/present", Gift.Of(Gift.Tea, 1))).quantity);
    }
}
