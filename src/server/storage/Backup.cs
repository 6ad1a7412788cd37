using Microsoft.Extensions.Hosting;

namespace Zuvanta.Server.Storage;

/// <summary>Keeps a second copy of the players' data: of each start, when they have just been found whole, and of each day after it.</summary>
sealed class Backup(Database database, string path) : BackgroundService
{
    public static string PathOf(string data) => data + ".backup";

    /// <summary>Puts the copy, if there is one, in the place of damaged data, which stay beside it.</summary>
    public static void Restore(string data)
    {
        string draft = data + ".restored";
        bool isThere = File.Exists(PathOf(data));
        if (isThere) File.Copy(PathOf(data), draft, overwrite: true);
        if (File.Exists(data)) File.Copy(data, data + ".damaged", overwrite: true);
        // What was still to be written into the damaged file would be written into this one.
        foreach (string rest in (string[])["-wal", "-shm"]) File.Delete(data + rest);
        if (isThere) File.Move(draft, data, overwrite: true);
        else File.Delete(data);
    }

    protected override async Task ExecuteAsync(CancellationToken ended)
    {
        for (; !ended.IsCancellationRequested; await Task.Delay(TimeSpan.FromDays(1), ended).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing))
        {
            try
            {
                Make();
            }
            catch (Exception error)
            {
                // The players can go on without it.
                await Console.Error.WriteLineAsync($"{path} can't be written: {error.Message}");
            }
        }
    }

    /// <summary>Data without players never replace others: somebody may have removed the file by mistake.</summary>
    void Make()
    {
        if (database.Read(static data => data.Find<string>("SELECT user_id FROM accounts LIMIT 1")) != null) database.BackUp(path);
    }
}
