using Microsoft.Extensions.Hosting;

namespace Zuvanta.Server.Hosting;

/// <summary>Leaves the signals that end a program to the program: a server inside the game mustn't keep it alive.</summary>
sealed class HostedByProgram : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}
