using System.Net;
using System.Net.Sockets;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.FileProviders;
using Microsoft.Extensions.Hosting;

namespace Zuvanta.Server;

/// <summary>A running server that keeps players' accounts and progress. It can run inside the game or alone.</summary>
public sealed class GameServer : IAsyncDisposable
{
    internal const string DatabaseName = "players.db";
    const int LargestBody = 64 * 1024;

    readonly WebApplication app;
    readonly Database database;
    readonly Task rehearsal;

    /// <summary>Where games reach it, as in "http://127.0.0.1:49152".</summary>
    public string Address => app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.First();

    internal IServiceProvider Services => app.Services;

    PlayerData PlayerData => Services.GetRequiredService<PlayerData>();

    GameServer(WebApplication app, Database database, Task rehearsal) => (this.app, this.database, this.rehearsal) = (app, database, rehearsal);

    /// <summary>Below it lies the newest content.</summary>
    public const string ContentPath = "/content";

    /// <summary>Starts a server; it answers as soon as the task is done.</summary>
    /// <exception cref="InvalidDataException">What it is set up with or its tables can't be used; the message says why.</exception>
    /// <exception cref="DatabaseException">The players' data can't be used.</exception>
    public static async Task<GameServer> Start(ServerSettings settings)
    {
        if (!IPAddress.TryParse(settings.Address, out var address)) throw new InvalidDataException($"\"{settings.Address}\" is no network address like 127.0.0.1.");
        if (settings.Port is < 0 or > ushort.MaxValue)
            throw new InvalidDataException($"{settings.Port} is no port: there are those from 1 to {ushort.MaxValue}, and 0 for any free one.");
        var tables = GameTables.Load(Path.Combine(AppContext.BaseDirectory, "tables"));
        string data = Path.Combine(settings.Folder, DatabaseName);
        // The database would take an empty file for a new one.
        if (new FileInfo(data) is not { Exists: true, Length: > 0 } && File.Exists(Backup.PathOf(data)))
            throw new DatabaseException(data, DatabaseFault.Damaged, new FileNotFoundException($"Everything in it is gone, but not its copy {Backup.PathOf(data)}."));
        var database = new Database(data);
        try
        {
            var builder = WebApplication.CreateEmptyBuilder(new());
            builder.WebHost.UseKestrelCore().ConfigureKestrel(options =>
            {
                options.Listen(address, settings.Port);
                options.Limits.MaxRequestBodySize = LargestBody;
            });
            builder.Services.AddRoutingCore();
            builder.Services.AddSingleton<IHostLifetime, HostedByProgram>();
            builder.Services.AddSingleton(new PlayerData(settings, tables, database));
            builder.Services.AddHostedService(_ => new Backup(database, Backup.PathOf(data)));
            builder.Services.AddSingleton<Dispatcher>();
            builder.Services.AddSingleton<BattleHall>();

            var app = builder.Build();
            app.Use(new Visitors(address).Admit);
            app.UseWebSockets();
            app.Map(GameSocket.Path, app.Services.GetRequiredService<BattleHall>().Serve);
            if (settings.HasContent)
                app.UseStaticFiles(new StaticFileOptions
                {
                    FileProvider = new PhysicalFileProvider(settings.ContentFolder),
                    RequestPath = ContentPath,
                    ServeUnknownFileTypes = true,
                });
            Pages.Map(app, app.Services.GetRequiredService<PlayerData>());
            var dispatcher = app.Services.GetRequiredService<Dispatcher>();
            foreach (var endpoint in EndpointList.OfAllFamilies(app.Services))
                app.MapMethods(endpoint.Path, [endpoint.Method], context => dispatcher.Answer(context, endpoint));
            await Listen(app, settings);
            return new(app, database, dispatcher.Rehearse());
        }
        catch
        {
            database.Dispose();
            throw;
        }
    }

    /// <summary>Login name and name of the player who was here last; none if nobody has been.</summary>
    public (string User, string Name)? FindLastPlayer() => PlayerData.Read<(string, string)?>(static work =>
        Sessions.FindLast(work.Data) is { } user ? (user, work.Find(user).Get<Person>().name) : null);

    /// <summary>
    /// Gives an account a new password, for whoever has lost the old one. Nobody is asked for anything, so only the program that has started this server
    /// for its own player can do it; no request leads here.
    /// </summary>
    public Task<string> RenewPassword(string user) => PlayerData.Change(work => Account.Renew(work.Data, user).password);

    /// <summary>When the last copy of a folder's players was made; none if there isn't one.</summary>
    public static DateTime? FindBackup(string folder) => new FileInfo(Backup.PathOf(Path.Combine(folder, DatabaseName))) is { Exists: true } copy ? copy.LastWriteTime : null;

    /// <summary>Goes back to that copy, or to the beginning without one. The server must not run.</summary>
    public static void Restore(string folder) => Backup.Restore(Path.Combine(folder, DatabaseName));

    public async ValueTask DisposeAsync()
    {
        await rehearsal;
        await Services.GetRequiredService<BattleHall>().DisposeAsync();
        await app.StopAsync(TimeSpan.FromSeconds(5));
        await app.DisposeAsync();
        database.Dispose();
    }

    static async Task Listen(WebApplication app, ServerSettings settings)
    {
        try
        {
            await app.StartAsync();
        }
        catch (Exception error) when (error is IOException or SocketException)
        {
            await app.DisposeAsync();
            string where = $"port {settings.Port} of {settings.Address}";
            throw new InvalidDataException($"The server can't listen at {where}: {error.GetBaseException().Message}. Another port can be chosen with --port; 0 takes any free one.",
                error);
        }
    }
}
