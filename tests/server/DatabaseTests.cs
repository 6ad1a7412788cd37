/*
 * Puts the server's storage through an old schema, damaged files, a lock held from outside and a
 * full disk. The first two tests prepare files of their own under Folder and open them with a
 * Database or a whole GameServer. The other tests with a client disturb the database of the
 * fixture's running server and read the outcome from HTTP replies. The raw connections are
 * unpooled, so that closing one lets go of its file.
 */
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
            // Only the first step has run here, so user_version is 1 and the later steps are left
            // for Database to apply.
            command.CommandText = Schema.Steps[0] + "INSERT INTO accounts VALUES ('Z1', 'secret'); PRAGMA user_version = 1";
            command.ExecuteNonQuery();
        }
        using var database = new Database(path);
        // The insert needs the rooms table of the new schema, and the count of 1 shows that the
        // old account has survived.
        Assert.Equal(1, await database.Change(static data =>
        {
            data.Execute("INSERT INTO rooms VALUES ('R1', '{}')");
            return data.Find<long>("SELECT count(*) FROM accounts");
        }));
        Assert.Equal(Schema.Steps.Length, database.Read(static data => data.Find<long>("PRAGMA user_version")));
    }

    [Fact]
    public async Task Damage_within_the_data_is_found_at_the_start_and_the_copy_leads_back()
    {
        var settings = ServerSettings.Load(Path.Combine(Folder, "own"));
        string data = Path.Combine(settings.Folder, GameServer.DatabaseName);
        string user;
        await using (var server = await GameServer.Start(settings))
        {
            using var client = new GameClient(server.Address, settings);
            user = (await client.Join()).User;
        }
        // Each start keeps a copy of what it has found whole.
        await using (await GameServer.Start(settings)) Assert.True(SpinWait.SpinUntil(() => GameServer.FindBackup(settings.Folder) != null, TimeSpan.FromSeconds(20)));

        // Every pass ends with a restored and closed database, so each damage meets a whole file.
        // A missing file counts as damage here, although the first start in the new folder
        // succeeded without one.
        foreach (var damage in (Action[])[Overwrite, CutTexts, () => File.Delete(data), () => File.WriteAllText(data, "")])
        {
            damage();
            Assert.Equal(DatabaseFault.Damaged, (await Assert.ThrowsAsync<DatabaseException>(() => GameServer.Start(settings))).Fault);
            GameServer.Restore(settings.Folder);
            await using var restored = await GameServer.Start(settings);
            Assert.Equal((user, "はなこ"), restored.FindLastPlayer());
        }

        void Overwrite()
        {
            // OpenWrite doesn't shorten the file: of 80,000 bytes, those from 40,000 to 59,999
            // become zero.
            using var file = File.OpenWrite(data);
            file.Position = file.Length / 2;
            file.Write(new byte[file.Length / 4]);
        }

        void CutTexts()
        {
            using var other = new SqliteConnection($"Data Source={data};Pooling=False");
            other.Open();
            using var command = other.CreateCommand();
            // The file stays a sound SQLite database; only the values in it are cut, so a check of
            // the file's structure alone would miss this.
            command.CommandText = "UPDATE states SET value = substr(value, 1, 5)";
            command.ExecuteNonQuery();
        }
    }

    [Fact]
    public async Task A_game_hears_in_time_that_the_data_are_locked()
    {
        var client = await NewClient().Join();
        using (var other = new SqliteConnection($"Data Source={Path.Combine(Folder, GameServer.DatabaseName)};Pooling=False"))
        {
            other.Open();
            // This takes the write lock at once, without any change being made, and disposal rolls
            // it back.
            using var change = other.BeginTransaction();
            var time = Stopwatch.StartNew();
            var replies = await Task.WhenAll(Enumerable.Range(0, 3).Select(_ => client.Send("POST", "char/present", Gift.Of(Gift.Tea, 1))));
            Assert.All(replies, static reply => Assert.Equal(HttpStatusCode.TooManyRequests, reply.Status));
            Assert.InRange(time.Elapsed.TotalSeconds, 0, 20);
            // Reading must go on while writing is locked out.
            Assert.Equal(HttpStatusCode.OK, (await client.Send("GET", "users")).Status);
        }
        // Ten at the start less this one makes 9, so the refused requests took nothing.
        Assert.Equal(9, (await client.Post<CharPresentResponseJSON>("char/present", Gift.Of(Gift.Tea, 1))).quantity);
    }

    /// <summary>As the database tells it when there is room for nothing, and when there is room for some of it.</summary>
    [Theory]
    [InlineData(10, 4874)]
    [InlineData(13, 13)]
    public void A_full_disk_is_known_by_its_errors(int code, int extended) => Assert.Equal(DatabaseFault.NoRoom, Database.FaultOf(new("", code, extended)));

    [Fact]
    public async Task A_game_hears_that_the_disk_is_full_and_can_ask_again()
    {
        var client = await NewClient().Join();
        // No more pages than there are.
        await Limit(1);
        // Post throws on any status but 200, which is the way out of the endless loop.
        var refused = await Assert.ThrowsAsync<HttpRequestException>(async () =>
        {
            while (true) await client.Post<UserCopyResponseFormat>("users/copy");
        });
        Assert.Equal(HttpStatusCode.InsufficientStorage, refused.StatusCode);
        await Limit(1_000_000);
        await client.Post<UserCopyResponseFormat>("users/copy");

        // SQLite keeps this limit per connection, so it is set through the server's own, and
        // raises a limit below the present size to that size.
        Task Limit(int pages) => PlayerData.Change(work => work.Data.Find<long>($"PRAGMA max_page_count = {pages}"));
    }
}
