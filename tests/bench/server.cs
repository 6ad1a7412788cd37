/*
 * Times requests to a server that runs on a temporary folder, either one after another with
 * Measure or one per player together with MeasureAtOnce. Both take each duration from Time and
 * hand the list to Tell. The order of the rounds matters: the outfits are added before the rich
 * account's sign-in is timed, and the round of new accounts fills the clients that the later
 * rounds use.
 */
#:project ../server/Server.Tests.csproj

// A sign-in with everything that a player can own, alone and by 200 players at once, what they do afterwards, and rankings.

using System.Diagnostics;
using Zuvanta.Server;
using Zuvanta.Server.Tests;
using static Zuvanta.Api.OutGameAPIDataManager;

const int Players = 200, SignIns = 200;

var folder = Directory.CreateTempSubdirectory("zuvanta-bench");
var settings = ServerSettings.Load(folder.FullName);
settings.TakesDeveloperRequests = true;
await using (var server = await GameServer.Start(settings))
{
    using var rich = await new GameClient(server.Address, settings).Join();
    // Girl 3 with outfit 2 gives the id 10030012; 36 requests in all.
    for (int girl = 1; girl <= 12; girl++)
        for (int outfit = 1; outfit <= 3; outfit++)
            await rich.Post<AddVariationResponseFormat>("char/add_variation", new CharChangePostFormat { variation_id = $"1{girl:D3}001{outfit}" });
    await Measure("sign-in with all girls", SignIns, _ => rich.Authorize());

    var clients = new GameClient[Players];
    await MeasureAtOnce("new accounts", async i => clients[i] = await new GameClient(server.Address, settings).Join());
    await MeasureAtOnce("sign-ins", i => clients[i].Authorize());
    await MeasureAtOnce("changes", i => clients[i].Post<ChangeNameResponseFormat>("users/name", new ChangeNamePostFormat { name = $"{i}" }));
    await MeasureAtOnce("readings", i => clients[i].Get<UserDataJSONFormat>("users"));
    // The day runs from 0 down to -49 and starts again, so 200 looks ask for each day four times.
    foreach (string ranking in new[] { "ranking?type=1", "ranking?type=2", "ranking?type=3", "dojo_ranking?type=0" })
        await Measure($"a look at {ranking}", SignIns, i => rich.Get<GetRankingResponseFormat>($"users/{ranking}&day={-i % 50}"));
    foreach (var client in clients) client.Dispose();
}
folder.Delete(recursive: true);

static async Task Measure(string name, int count, Func<int, Task> work)
{
    var times = new List<double>();
    for (int i = 0; i < count; i++) times.Add(await Time(() => work(i)));
    Tell(name, times);
}

// A request's clock starts when its task runs, so waiting for a free thread before that isn't
// counted.
static async Task MeasureAtOnce(string name, Func<int, Task> work) =>
    Tell($"{Players} {name} at once", [.. await Task.WhenAll(Enumerable.Range(0, Players).Select(i => Task.Run(() => Time(() => work(i)))))]);

static async Task<double> Time(Func<Task> work)
{
    long start = Stopwatch.GetTimestamp();
    await work();
    return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
}

static void Tell(string name, List<double> times)
{
    // The places below need ascending order. Of 200 times they are 100 and 198, which leaves one
    // slower time above the second.
    times.Sort();
    Console.WriteLine($"{name}: median {times[times.Count / 2]:F1} ms, 99 % within {times[times.Count * 99 / 100]:F1} ms");
}
