/*
 * Kills a server process again and again while players work, and checks after each new start that
 * answered changes are there and unanswered ones can be repeated without counting twice. The
 * rounds share one data folder. In each, the known players are connected to the new server and
 * checked, new ones are added, and some work until the kill. A BusyPlayer remembers the expected
 * name, the presents given and the request left without an answer.
 */
using System.Globalization;

namespace Zuvanta.Server.Tests;

/// <summary>A server that is killed while players change things. KILLS sets how often.</summary>
public sealed class KillTests : IDisposable
{
    const int Players = 4;

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("zuvanta-kill");

    [Fact]
    public async Task What_was_answered_is_there_and_nothing_is_half_done()
    {
        // The number also seeds the random waits, so equal settings draw equal numbers.
        int kills = int.Parse(Environment.GetEnvironmentVariable("KILLS") ?? "3", CultureInfo.InvariantCulture);
        var random = new Random(kills);
        var settings = ServerSettings.Load(folder.FullName);
        var players = new List<BusyPlayer>();
        // One start more than there are kills: with 3, the fourth server only serves the last
        // check.
        for (int kill = 0; kill <= kills; kill++)
        {
            using var server = await ServerProcess.Start(typeof(GameServer).Assembly.Location, folder.FullName);
            foreach (var player in players)
            {
                player.Connect(new(server.Address, settings));
                await player.CheckEverything();
            }
            if (kill == kills) break;

            // Accounts are made as well while the server dies.
            players.AddRange(Enumerable.Range(0, Players).Select(_ => new BusyPlayer(new(server.Address, settings))));
            // The new players work along with up to four earlier ones; others are only checked.
            // ToArray starts the work now, since the query would otherwise wait to be read.
            var work = players.TakeLast(2 * Players).Select(static player => player.WorkUntilCutOff()).ToArray();
            // The kill comes 0 to 199 answered changes later. The wait also ends when a player
            // stops early, so a failed assertion can't leave it hanging; WhenAll then reports it.
            int last = players.Sum(static player => player.Changes) + random.Next(200);
            while (players.Sum(static player => player.Changes) < last && !work.Any(static player => player.IsCompleted)) await Task.Delay(1);
            server.Kill();
            await Task.WhenAll(work);
            // Without a password there is no account to sign in to, so nothing can be checked.
            players.RemoveAll(static player => !player.HasJoined);
        }
        // Without these two checks the test would pass even if no player had ever done anything.
        Assert.NotEmpty(players);
        Assert.Contains(players, static player => player.Changes > 0);
    }

    public void Dispose() => folder.Delete(recursive: true);

    /// <summary>Changes one thing after the other and knows how everything must stand.</summary>
    sealed class BusyPlayer(GameClient client)
    {
        const int Supply = 700;

        GameClient client = client;
        string name = "はなこ";
        int given;

        /// <summary>Presents that the player had at first; none before they were counted.</summary>
        int? supply;

        /// <summary>The request that hasn't been answered.</summary>
        Func<Task>? pending;

        public int Changes { get; private set; }

        /// <summary>
        /// True as soon as the account is known, even if the sign-in after it was cut off.
        /// </summary>
        public bool HasJoined => client.Password.Length > 0;

        /// <summary>
        /// The token goes along, so a repeated request is signed as the unanswered one was.
        /// </summary>
        public void Connect(GameClient next)
        {
            (next.User, next.Password, next.IdToken, next.Token) = (client.User, client.Password, client.IdToken, client.Token);
            client.Dispose();
            client = next;
        }

        public async Task WorkUntilCutOff()
        {
            // Only errors without a status mean a lost connection. A refusal carries its status
            // and fails the test.
            try
            {
                if (!HasJoined) await client.Join(name);
                if (supply == null)
                {
                    // If the reply is lost, this is sent again in a later round, so the supply may
                    // have been added twice. It is therefore counted, not assumed.
                    await client.Post<AddItemResponseJSON>("users/add_item", new AddItemPostFormat { item_id = Gift.Bun, quantity = Supply });
                    supply = Gift.Count((await client.Get<UserDataJSONFormat>("users")).user_data, Gift.Bun);
                }
                for (; ; Changes++)
                {
                    // Set before sending, so that a cut leaves it for CheckEverything. Changes
                    // rises only after the answer, so a repeated Rename sends the same name.
                    pending = Changes % 2 == 0 ? Rename : Give;
                    await pending();
                    pending = null;
                }
            }
            catch (HttpRequestException error) when (error.StatusCode == null)
            {
                // The server has gone.
            }
        }

        public async Task CheckEverything()
        {
            if (client.Token.Length == 0) await client.LogIn();
            // The server may or may not have done this before it died. Either way it must count
            // once: given rises by one, and Give expects exactly one present fewer.
            if (pending != null) await pending();
            pending = null;
            var data = (await client.Get<UserDataJSONFormat>("users")).user_data;
            // Three buns given, for example, must have brought 60 experience.
            Assert.Equal((name, given * Gift.BunExp), (data.profile.player_name, data.chara_lv[0].exp));
            if (supply != null) Assert.Equal(supply - given, Gift.Count(data, Gift.Bun));
            await client.LogIn();
        }

        async Task Rename()
        {
            string next = $"{Changes}";
            Assert.Equal(0, (await client.Post<ChangeNameResponseFormat>("users/name", new ChangeNamePostFormat { name = next })).err);
            name = next;
        }

        async Task Give()
        {
            var reply = await client.Post<CharPresentResponseJSON>("char/present", Gift.Of(Gift.Bun, 1));
            given++;
            Assert.Equal((0, supply - given), (reply.err, reply.quantity));
        }
    }
}
