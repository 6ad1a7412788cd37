using Microsoft.Data.Sqlite;

namespace Zuvanta.Server.Storage;

/// <summary>The file with everything that the server remembers. Any number may read it at a time; changes come one after another.</summary>
sealed class Database : IDisposable
{
    const int Version = 1;

    readonly string source;
    readonly SqliteConnection writer;
    readonly SemaphoreSlim turn = new(1);

    public Database(string path)
    {
        source = new SqliteConnectionStringBuilder { DataSource = path, ForeignKeys = true }.ToString();
        writer = new(source);
        try
        {
            writer.Open();
            // What has been answered must be there after a power failure too.
            Run("PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL");
            Prepare(path);
        }
        catch (SqliteException error)
        {
            writer.Dispose();
            throw new InvalidDataException($"{path} can't be used: {error.Message}", error);
        }
        catch
        {
            writer.Dispose();
            throw;
        }
    }

    /// <summary>Runs a reading that sees the data as they are now, whatever changes meanwhile.</summary>
    public T Read<T>(Func<Transaction, T> work)
    {
        using var connection = new SqliteConnection(source);
        connection.Open();
        using var transaction = connection.BeginTransaction(deferred: true);
        return work(new(connection, transaction));
    }

    /// <summary>Runs a change, which takes place as a whole or, if it throws, not at all.</summary>
    /// <param name="isKept">False only tries it out.</param>
    public async Task<T> Change<T>(Func<Transaction, T> work, bool isKept = true)
    {
        await turn.WaitAsync();
        try
        {
            using var transaction = writer.BeginTransaction();
            var result = work(new(writer, transaction));
            if (isKept) transaction.Commit();
            return result;
        }
        finally
        {
            turn.Release();
        }
    }

    public void Dispose()
    {
        turn.Wait();
        writer.Dispose();
        SqliteConnection.ClearPool(writer);
    }

    void Prepare(string path)
    {
        using var transaction = writer.BeginTransaction();
        var data = new Transaction(writer, transaction);
        long version = data.Find<long>("PRAGMA user_version");
        if (version > Version) throw new InvalidDataException($"{path} was written by a newer server.");
        if (version == 0) data.Execute($"{Schema.Text} PRAGMA user_version = {Version}");
        transaction.Commit();
    }

    void Run(string sql)
    {
        using var command = writer.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }
}
