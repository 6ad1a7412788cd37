using System.Globalization;
using System.Threading.Channels;

namespace Zuvanta.Server.Tests.Battle;

/// <summary>Matches whose connections are cut at random moments. CUTS sets how many matches.</summary>
public sealed class CutTests : BattleFixture
{
    [Fact]
    public async Task Every_match_comes_to_the_same_end_for_both()
    {
        int matches = int.Parse(Environment.GetEnvironmentVariable("CUTS") ?? "10", CultureInfo.InvariantCulture);
        var random = new Random(matches);
        int seen = 0;
        for (int i = 0; i < matches; i++)
        {
            var (first, second) = await Match();
            string room = first.RoomId;
            var ends = await Task.WhenAll(PlayWithCuts(first, new(random.Next())), PlayWithCuts(second, new(random.Next())));
            // Whoever was away at the end has heard of it by the result only.
            var (one, other) = (await ResultOf(first, room), await ResultOf(second, room));
            Assert.Equal((0, 0), (one.err, other.err));
            Assert.All(ends.OfType<(int, int)>(), end => Assert.Equal((one.last_mon, other.last_mon), end));
            seen += ends.Count(static end => end != null);
        }
        Assert.True(seen >= matches / 2);
    }

    /// <summary>Plays, goes away now and then, and comes back; the points of both at the end, or none if the match was over before.</summary>
    async Task<(int First, int Second)?> PlayWithCuts(OnlineGame game, Random random)
    {
        while (!game.IsOver)
        {
            int last = game.MoveCount + random.Next(1, 40);
            bool isInTheMiddle = random.Next(2) == 0;
            var playing = game.Play(() => !isInTheMiddle && game.MoveCount >= last);
            if (isInTheMiddle) await Task.WhenAny(playing, Task.Delay(random.Next(60)));
            else await playing;
            if (game.IsOver) break;
            await game.Cut();
            await EndOf(playing);
            await Task.Delay(random.Next(700));
            game = await Play(game.Player);
            if (game.Room.ValueKind == default) return null;
        }
        return (game.Points[0], game.Points[1]);
    }

    static async Task EndOf(Task playing)
    {
        try
        {
            await playing;
        }
        catch (Exception error) when (error is ChannelClosedException or System.Net.WebSockets.WebSocketException or OperationCanceledException or ObjectDisposedException)
        {
            // That is what a cut does.
        }
    }
}
