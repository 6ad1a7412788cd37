/*
 * Checks whom the server answers, which bodies it refuses to read, and with what settings and data
 * it starts. ServerFixture gives the tests a running server with its Address, Folder and Settings,
 * and clients whose Join makes a player and signs in. Some tests ask through such a client, others
 * through a bare HttpClient, where they must choose the headers by hand. The tests on settings
 * load a folder again, often after breaking its files, and compare the keys that come back.
 */
using System.Net;
using System.Text.Json.Nodes;
using Zuvanta.Server.Hosting;
using Zuvanta.Server.Storage;

namespace Zuvanta.Server.Tests;

public sealed class AccessTests : ServerFixture
{
    [Fact]
    public async Task Every_request_needs_its_key_or_signature()
    {
        var player = await NewClient().Join();
        using var stranger = new HttpClient();
        foreach (var endpoint in EndpointList.OfAllFamilies(Services).Where(static endpoint => endpoint.Access != Access.Anyone))
        {
            // The user id is that of a real player, so no refusal can come from an unknown
            // account. Neither key nor signature is sent along.
            using var request = new HttpRequestMessage(new(endpoint.Method), $"{Address}{endpoint.Path}?user_id={player.User}") { Content = new StringContent("{}") };
            var status = (await stranger.SendAsync(request)).StatusCode;
            // An unreadable body is answered with 422, which isn't accepted here, so the right to
            // ask must be checked before the body is read.
            Assert.True(status is HttpStatusCode.BadRequest or HttpStatusCode.Unauthorized or HttpStatusCode.Forbidden, $"{endpoint.Path}: {status}");
        }
    }

    [Fact]
    public async Task Developers_are_served_only_if_the_server_is_set_up_to()
    {
        var client = await NewClient().Join();
        Assert.Equal(HttpStatusCode.OK, (await client.Send("POST", "users/add_gem", new AddGemPostFormat { coin = 1 })).Status);
        // This changes the settings of the running server. The same request from the same client
        // is then refused, so the setting has to be looked up per request and not just at the
        // start.
        Settings.TakesDeveloperRequests = false;
        Assert.Equal(HttpStatusCode.Forbidden, (await client.Send("POST", "users/add_gem", new AddGemPostFormat { coin = 1 })).Status);
    }

    [Theory]
    [InlineData("{")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("""{"name": null}""")]
    public async Task What_cant_be_read_is_refused(string body)
    {
        using var http = new HttpClient();
        // With the right key the request passes the access check, which leaves the body as the
        // reason for the refusal.
        http.DefaultRequestHeaders.Add("tamsu-nezumi", Settings.ApiKey);
        var reply = await http.PostAsync($"{Address}/api/v1/users/name_test", new StringContent(body));
        Assert.Equal(HttpStatusCode.UnprocessableEntity, reply.StatusCode);
    }

    [Theory]
    [InlineData("mission/update_ex", """{"check_data": {"21": null}}""")]
    [InlineData("mission/update_ex", """{"check_data": {"21": {}}}""")]
    [InlineData("fuda/present", """{"fuda_id": 62000010, "present": [null]}""")]
    [InlineData("boxitem/all", """{"unique_ids": [null]}""")]
    public async Task So_is_what_has_holes(string path, string body)
    {
        var client = await NewClient().Join();
        // These bodies are valid JSON, or Parse would throw here. The gap lies deeper, in a list
        // or a dictionary entry, and must be found before a handler trips over it.
        Assert.Equal(HttpStatusCode.UnprocessableEntity, (await client.Send("POST", path, JsonNode.Parse(body))).Status);
    }

    /// <summary>A page can send requests to this machine, and be reached itself by a name that leads here.</summary>
    [Theory]
    [InlineData("Origin", "https://elsewhere.example", HttpStatusCode.Forbidden)]
    [InlineData("Origin", "null", HttpStatusCode.Forbidden)]
    [InlineData("Origin", "", HttpStatusCode.OK)]
    [InlineData("Host", "elsewhere.example", HttpStatusCode.Forbidden)]
    [InlineData("Host", "localhost:1", HttpStatusCode.OK)]
    public async Task Web_pages_are_kept_out(string header, string value, HttpStatusCode expected)
    {
        using var http = new HttpClient();
        http.DefaultRequestHeaders.Add("tamsu-nezumi", Settings.ApiKey);
        using var request = new HttpRequestMessage(HttpMethod.Get, $"{Address}/api/v1/check/system");
        // The server's address is known only at run time and can't stand in an attribute, so an
        // empty value means that address. A Host set here changes the header alone: the connection
        // still goes to Address. "localhost:1" passes although the port is wrong, so the name
        // decides.
        request.Headers.TryAddWithoutValidation(header, value.Length > 0 ? value : Address);
        Assert.Equal(expected, (await http.SendAsync(request)).StatusCode);
    }

    [Fact]
    public void Settings_are_made_once_and_only_for_their_owner()
    {
        // The port has to be kept before the folder is loaded again, because the comparison below
        // includes it.
        Settings.KeepPort();
        var again = ServerSettings.Load(Folder);
        Assert.Equal((Settings.Port, Settings.SigningKey, Settings.FileKeys[3]), (again.Port, again.SigningKey, again.FileKeys[3]));
        string path = Path.Combine(Folder, ServerSettings.FileName);
        // Windows has no such file modes, and asking for them there throws.
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(path));

        // Writing the settings must leave no second file beside them whose name begins the same
        // way.
        Assert.Equal(path, Assert.Single(Directory.EnumerateFiles(Folder, "settings*")));

        string shared = File.ReadAllText(Settings.ShareKeys());
        // The shared file holds the key that clients need, but not the one the server signs with.
        Assert.Equal((true, false), (shared.Contains(Settings.ApiKey), shared.Contains(Settings.SigningKey)));

        // A file from before a setting was invented gets it once and for all.
        string before = File.ReadAllText(path);
        // Renaming the entry does two things at once: the signing key is missing, and there is an
        // entry that the loader doesn't know and has to put up with.
        File.WriteAllText(path, before.Replace("\"SigningKey\"", "\"Unknown\""));
        again = ServerSettings.Load(Folder);
        Assert.NotEqual(Settings.SigningKey, again.SigningKey);
        // The other key survives, and a further load finds the same new signing key, so it was
        // written back to the file.
        Assert.Equal((Settings.ApiKey, again.SigningKey), (again.ApiKey, ServerSettings.Load(Folder).SigningKey));

        File.WriteAllText(path, "{");
        // Load doesn't replace a broken file with new keys. It throws, and the message names the
        // file to look at.
        Assert.Contains(path, Assert.Throws<InvalidDataException>(() => ServerSettings.Load(Folder)).Message);
    }

    [Theory]
    [InlineData("")]
    [InlineData("{")]
    [InlineData(null)]
    public void A_players_own_server_finds_its_settings_again(string? damage)
    {
        string folder = Path.Combine(Folder, "own"), path = Path.Combine(folder, ServerSettings.FileName);
        string key = ServerSettings.LoadOrMend(folder).SigningKey;
        Damage(path);
        // Only the settings file was damaged, so the key must come from something else that
        // LoadOrMend keeps in the folder. The strict Load below then shows that the file itself
        // was mended.
        Assert.Equal(key, ServerSettings.LoadOrMend(folder).SigningKey);
        Assert.Equal(key, ServerSettings.Load(folder).SigningKey);

        // Now whatever could restore the key is damaged too, so a new one is made, and it must
        // last. GetFiles has the whole list before the first file is deleted.
        foreach (string file in Directory.GetFiles(folder)) Damage(file);
        string next = ServerSettings.LoadOrMend(folder).SigningKey;
        Assert.NotEqual(key, next);
        Assert.Equal(next, ServerSettings.LoadOrMend(folder).SigningKey);

        void Damage(string file)
        {
            if (damage == null) File.Delete(file);
            else File.WriteAllText(file, damage);
        }
    }

    /// <summary>An address that isn't one would let everybody in.</summary>
    [Fact]
    public async Task A_server_starts_only_with_a_true_address_and_whole_data()
    {
        var other = ServerSettings.Load(Path.Combine(Folder, "other"));
        // The last character is a small letter L, not the digit one.
        other.Address = "127.0.0.l";
        await Assert.ThrowsAsync<InvalidDataException>(() => GameServer.Start(other));
        other.Address = "127.0.0.1";
        // 70000 lies above 65535, the highest port there is, and the other port is held by the
        // fixture's own server. The message must name the port in both cases.
        foreach (int port in (int[])[70_000, new Uri(Address).Port])
        {
            other.Port = port;
            Assert.Contains($"{port}", (await Assert.ThrowsAsync<InvalidDataException>(() => GameServer.Start(other))).Message);
        }
        string data = Path.Combine(other.Folder, GameServer.DatabaseName);
        // Port still has the value from the last round, which is taken. As DatabaseException is
        // expected nevertheless, the database must be opened before the port.
        await File.WriteAllTextAsync(data, new string('?', 5000));
        Assert.Contains(data, (await Assert.ThrowsAsync<DatabaseException>(() => GameServer.Start(other))).Message);
    }
}
