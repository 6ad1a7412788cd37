using System.Diagnostics;

namespace Zuvanta.Tests;

/// <summary>The server as a program of its own, which can be killed.</summary>
sealed class ServerProcess : IDisposable
{
    readonly Process process;

    public string Address { get; }

    ServerProcess(Process process, string address) => (this.process, Address) = (process, address);

    /// <param name="program">The file of the server.</param>
    /// <param name="port">0 for any.</param>
    public static async Task<ServerProcess> Start(string program, string folder, int port = 0)
    {
        string[] arguments = [program, "--folder", folder, "--port", port.ToString(), "--developer"];
        // Without diagnostics no pipes of a debugger stay behind when it is killed.
        var start = new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true, Environment = { ["DOTNET_EnableDiagnostics"] = "0" } };
        var process = Process.Start(start)!;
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
