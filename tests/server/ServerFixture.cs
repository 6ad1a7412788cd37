using Zuvanta.Server.Hosting;
using Zuvanta.Server.Players;

namespace Zuvanta.Server.Tests;

/// <summary>A server of its own for each test, in a folder that vanishes afterwards.</summary>
public abstract class ServerFixture : IAsyncLifetime
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("zuvanta-server");
    readonly List<GameClient> clients = [];
    GameServer? server;

    internal ManualClock Clock { get; } = new();

    protected ServerSettings Settings { get; private set; } = null!;

    protected string Folder => folder.FullName;

    protected string Address => server!.Address;

    internal PlayerData PlayerData => (PlayerData)Services.GetService(typeof(PlayerData))!;

    protected IServiceProvider Services => server!.Services;

    public virtual async Task InitializeAsync()
    {
        Settings = ServerSettings.Load(Folder);
        Settings.Clock = Clock;
        Settings.TakesDeveloperRequests = true;
        Adjust(Settings);
        server = await GameServer.Start(Settings);
    }

    public virtual async Task DisposeAsync()
    {
        foreach (var client in clients) client.Dispose();
        await server!.DisposeAsync();
        folder.Delete(recursive: true);
    }

    /// <summary>Sets the server up in another way for some tests.</summary>
    private protected virtual void Adjust(ServerSettings settings)
    {
    }

    protected GameClient NewClient()
    {
        var client = new GameClient(Address, Settings);
        clients.Add(client);
        return client;
    }

    /// <summary>Games find the new server where the old one was.</summary>
    protected async Task Restart()
    {
        Settings.Port = new Uri(Address).Port;
        await server!.DisposeAsync();
        server = await GameServer.Start(Settings);
    }

    /// <summary>Changes what the server keeps of a player.</summary>
    internal Task Change(GameClient client, Action<Player> change) => PlayerData.Change(work =>
    {
        change(work.Find(client.User));
        return true;
    });

    internal sealed class ManualClock : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = new(2026, 4, 1, 3, 0, 0, TimeSpan.Zero);

        public override DateTimeOffset GetUtcNow() => Now;
    }
}
