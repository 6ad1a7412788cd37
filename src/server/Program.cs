/*
 * Runs the game server on its own from the command line until the system tells it to end.
 * Arguments are gathered first and laid over the settings loaded from the folder; then the server
 * starts, and the keys for games are written beside those settings. The exit code is 0 after a
 * normal end or requested help, 1 for a caught failure, and 2 for unusable arguments.
 */
using System.Net;
using System.Runtime.InteropServices;
using Zuvanta.Server;

const string help = """
    Keeps the accounts and the progress of players of Zuvanta.

      --folder PATH       where settings and data are (~/.local/share/zuvanta-server)
      --port NUMBER       instead of the one in the settings
      --address ADDRESS   network address to listen on; 0.0.0.0 lets other machines in
      --developer         also answers requests that give things away for nothing

    Games find it with --server ADDRESS and --keys FILE: keys.json from that folder.
    """;

string folder = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "zuvanta-server");
string? address = null;
int? port = null;
bool isDeveloper = false;

for (int i = 0; i < args.Length; i++)
{
    switch (args[i])
    {
        case "--folder" when i + 1 < args.Length:
            folder = args[++i];
            break;
        case "--address" when i + 1 < args.Length:
            address = args[++i];
            break;
        // A value outside 0 to 65535, such as 70000, fails this guard and ends in the help text
        // with code 2.
        case "--port" when i + 1 < args.Length && ushort.TryParse(args[i + 1], out ushort number):
            port = number;
            i++;
            break;
        case "--developer":
            isDeveloper = true;
            break;
        default:
            (args[i] is "--help" or "-h" ? Console.Out : Console.Error).WriteLine(help);
            return args[i] is "--help" or "-h" ? 0 : 2;
    }
}

try
{
    var settings = ServerSettings.Load(folder);
    // Comes before the overrides because KeepPort writes the whole object to the file, which would
    // make them permanent. With "--port 0" nothing is kept.
    if (port == null && settings.Port == 0) settings.KeepPort();
    settings.Address = address ?? settings.Address;
    settings.Port = port ?? settings.Port;
    // The switch can only turn this on; a true in the file stays.
    settings.TakesDeveloperRequests |= isDeveloper;
    await using var server = await GameServer.Start(settings);
    string reached = server.Address.Replace(IPAddress.Any.ToString(), Dns.GetHostName(), StringComparison.Ordinal);
    Console.WriteLine($"Games can play at {reached}; the keys are in {settings.ShareKeys()}.");
    await ToldToEnd();
    return 0;
}
catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}

static async Task ToldToEnd()
{
    var told = new TaskCompletionSource();
    void End(PosixSignalContext signal)
    {
        // Keeps the signal from ending the process at once, so that the server is still disposed.
        signal.Cancel = true;
        // A second signal finds the task already done, where SetResult would throw.
        told.TrySetResult();
    }

    using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
    using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
    await told.Task;
}
