using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Zuvanta.Server.Hosting;
using Zuvanta.Server.Storage;
using Zuvanta.Server.Tables;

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

    GameServer(WebApplication app, Database database, Task rehearsal) => (this.app, this.database, this.rehearsal) = (app, database, rehearsal);

    /// <summary>Starts a server; it answers as soon as the task is done.</summary>
    public static async Task<GameServer> Start(ServerSettings settings)
    {
        if (!IPAddress.TryParse(settings.Address, out var address)) throw new InvalidDataException($"\"{settings.Address}\" is no network address like 127.0.0.1.");
        var tables = GameTables.Load(Path.Combine(AppContext.BaseDirectory, "tables"));
        var database = new Database(Path.Combine(settings.Folder, DatabaseName));
        try
        {
            var dispatcher = new Dispatcher(settings, tables, database);
            var builder = WebApplication.CreateEmptyBuilder(new());
            builder.WebHost.UseKestrelCore().ConfigureKestrel(options =>
            {
                options.Listen(address, settings.Port);
                options.Limits.MaxRequestBodySize = LargestBody;
            });
            builder.Services.AddRoutingCore();
            builder.Services.AddSingleton<IHostLifetime, HostedByProgram>();
            var app = builder.Build();
            foreach (var endpoint in EndpointList.OfAllFamilies())
                app.MapMethods(endpoint.Path, [endpoint.Method], context => dispatcher.Answer(context, endpoint));
            await app.StartAsync();
            return new(app, database, dispatcher.Rehearse());
        }
        catch
        {
            database.Dispose();
            throw;
        }
    }

    public async ValueTask DisposeAsync()
    {
        await rehearsal;
        await app.StopAsync(TimeSpan.FromSeconds(5));
        await app.DisposeAsync();
        database.Dispose();
    }
}
