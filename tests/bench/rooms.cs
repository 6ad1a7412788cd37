/*
 * Starts a game server on a temporary folder, signs in two clients for each match and lets them
 * all enter together. Then each client runs its own Play loop until a common end, and the loops
 * put the time of each move into one bag that threads can share. The figures are worked out only
 * when all loops have returned, so nothing is added to the bag while it is sorted.
 */
#:project ../server/Server.Tests.csproj

// 500 matches between two players at once, with a move in each of them every second: how long a move takes until the mover hears of it.

using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using Zuvanta.Server;
using Zuvanta.Server.Tests;
using Zuvanta.Server.Tests.Battle;

const int Rooms = 500;
int seconds = args.Length > 0 ? int.Parse(args[0], CultureInfo.InvariantCulture) : 30;

var folder = Directory.CreateTempSubdirectory("zuvanta-bench");
var settings = ServerSettings.Load(folder.FullName);
await using (var server = await GameServer.Start(settings))
{
    var games = new OnlineGame[2 * Rooms];
    // Each pass fills only its own element, so the array needs no lock.
    await Parallel.ForAsync(0, games.Length, async (i, _) =>
    {
        games[i] = new(await new GameClient(server.Address, settings).Join());
        await games[i].SignIn(server.Address);
    });
    var start = Stopwatch.StartNew();
    await Task.WhenAll(games.Select(static game => game.Enter()));
    Console.WriteLine($"{Rooms} matches have begun after {start.Elapsed.TotalSeconds:F1} s");

    var times = new ConcurrentBag<double>();
    // Counted from here, so the time taken to enter doesn't shorten the play.
    var end = start.Elapsed + TimeSpan.FromSeconds(seconds);
    var before = Process.GetCurrentProcess().TotalProcessorTime;
    await Task.WhenAll(games.Select(game => Task.Run(() => Play(game))));
    Console.WriteLine($"processor: {(Process.GetCurrentProcess().TotalProcessorTime - before).TotalSeconds / seconds:F2} cores, the players' share included");
    double[] sorted = [.. times.Order()];
    Console.WriteLine($"{sorted.Length / seconds} moves a second: median {sorted[sorted.Length / 2]:F1} ms, 99 % within {sorted[sorted.Length * 99 / 100]:F1} ms");
    foreach (var game in games)
    {
        await game.DisposeAsync();
        game.Player.Dispose();
    }

    async Task Play(OnlineGame game)
    {
        // Spreads the players over a second, or their moves would reach the server in bursts.
        await Task.Delay(Random.Shared.Next(1000));
        while (!game.IsOver && start.Elapsed < end)
        {
            if (game.IsOwnTurn)
            {
                // The pause for thought comes before the clock is read, so it isn't part of the
                // move's time.
                await Task.Delay(1000);
                long sent = Stopwatch.GetTimestamp();
                await game.Move();
                times.Add(Stopwatch.GetElapsedTime(sent).TotalMilliseconds);
            }
            else await Task.WhenAny(game.Follow(), Task.Delay(TimeSpan.FromSeconds(seconds)));
        }
    }
}
folder.Delete(recursive: true);
