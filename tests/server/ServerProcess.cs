using System.Diagnostics;

namespace Zuvanta.Server.Tests;

/// <summary>The server as a program of its own, which can be killed.</summary>
sealed class ServerProcess : IDisposable
{
    readonly Process process;

    ServerProcess(Process process, string address) => (this.process, Address) = (process, address);

    public string Address { get; }

    public static async Task<ServerProcess> Start(string folder)
    {
        string[] arguments = [typeof(GameServer).Assembly.Location, "--folder", folder, "--port", "0", "--developer"];
        var process = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
        string line = await process.StandardOutput.ReadLineAsync() ?? throw new InvalidOperationException("The server didn't start.");
        return new(process, line.Split(' ', ';').First(static word => word.StartsWith("http", StringComparison.Ordinal)));
    }

    /// <summary>Ends it in the middle of whatever it does.</summary>
    public void Kill()
    {
        process.Kill();
        process.WaitForExit();
    }

    public void Dispose()
    {
        Kill();
        process.Dispose();
    }
}
