using Microsoft.Data.Sqlite;

namespace Zuvanta.Server.Storage;

/// <summary>The file with everything that the server remembers. Any number may read it at a time; changes come one after another.</summary>
sealed class Database : IDisposable
{
    /// <summary>Seconds after which whoever waits for the data gives up. Games wait longer, so that they hear of it.</summary>
    const int Patience = 5;

    const int Locked = 5, Full = 13, Corrupt = 11, NoDatabase = 26;

    /// <summary>The file that all connections share can't grow. On a full disk that is the first thing to fail.</summary>
    const int SharedFull = 4874;

    readonly string readerSource;
    readonly SqliteConnection writer;
    readonly SemaphoreSlim turn = new(1);

    public Database(string path)
    {
        var source = new SqliteConnectionStringBuilder { DataSource = path, ForeignKeys = true, DefaultTimeout = Patience };
        writer = new(source.ToString());
        source.Mode = SqliteOpenMode.ReadOnly;
        readerSource = source.ToString();
        try
        {
            writer.Open();
            // What has been answered must be there after a power failure too.
            Run("PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL");
            Check("PRAGMA integrity_check(1)");
            Prepare(path);
            // That doesn't look into texts.
            Check("SELECT iif(EXISTS (SELECT 1 FROM states WHERE NOT json_valid(value)), 'damaged', 'ok')");
        }
        catch (SqliteException error)
        {
            Close();
            throw new DatabaseException(path, FaultOf(error), error);
        }
        catch
        {
            Close();
            throw;
        }
    }

    public static DatabaseFault FaultOf(SqliteException error) => error switch
    {
        { SqliteErrorCode: Full } or { SqliteExtendedErrorCode: SharedFull } => DatabaseFault.NoRoom,
        { SqliteErrorCode: Corrupt or NoDatabase } => DatabaseFault.Damaged,
        _ => DatabaseFault.Other,
    };

    /// <summary>Runs a reading that sees the data as they are now, whatever changes meanwhile. It can't change any.</summary>
    public T Read<T>(Func<Transaction, T> work)
    {
        try
        {
            using var connection = new SqliteConnection(readerSource);
            connection.Open();
            using var transaction = connection.BeginTransaction(deferred: true);
            return work(new(connection, transaction));
        }
        catch (SqliteException error) when (error.SqliteErrorCode == Locked)
        {
            throw new TimeoutException("Another program keeps the data locked.", error);
        }
    }

    /// <summary>Runs a change, which takes place as a whole or, if it throws, not at all.</summary>
    /// <param name="isKept">False only tries it out.</param>
    /// <exception cref="TimeoutException">Somebody else keeps the data locked.</exception>
    /// <exception cref="DatabaseException">There is no room left for it.</exception>
    public async Task<T> Change<T>(Func<Transaction, T> work, bool isKept = true)
    {
        if (!await turn.WaitAsync(TimeSpan.FromSeconds(Patience))) throw new TimeoutException("Other changes take too long.");
        try
        {
            using var transaction = writer.BeginTransaction();
            var result = work(new(writer, transaction));
            if (isKept) transaction.Commit();
            return result;
        }
        catch (SqliteException error) when (error.SqliteErrorCode == Locked)
        {
            throw new TimeoutException("Another program keeps the data locked.", error);
        }
        catch (SqliteException error) when (FaultOf(error) == DatabaseFault.NoRoom)
        {
            throw new DatabaseException(writer.DataSource, DatabaseFault.NoRoom, error);
        }
        finally
        {
            turn.Release();
        }
    }

    /// <summary>Copies everything as it is now into another file, whatever changes meanwhile. That file is replaced as a whole or not at all.</summary>
    public void BackUp(string path)
    {
        string draft = $"{path}.{Guid.NewGuid():N}";
        try
        {
            using (var source = new SqliteConnection(readerSource))
            using (var target = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = draft, Pooling = false }.ToString()))
            {
                source.Open();
                target.Open();
                source.BackupDatabase(target);
            }
            File.Move(draft, path, overwrite: true);
        }
        finally
        {
            File.Delete(draft);
        }
    }

    public void Dispose()
    {
        turn.Wait();
        // The last to close the file has to be one that may write: it brings everything into it.
        using (var reader = new SqliteConnection(readerSource)) SqliteConnection.ClearPool(reader);
        Close();
    }

    /// <summary>Closes the file too, which another one may replace.</summary>
    void Close()
    {
        writer.Dispose();
        SqliteConnection.ClearPool(writer);
    }

    /// <summary>Finds damage before players do, who would only hear that something has failed.</summary>
    void Check(string question)
    {
        using var command = writer.CreateCommand();
        command.CommandText = question;
        if (command.ExecuteScalar() is not "ok") throw new SqliteException("A part of it is damaged.", Corrupt);
    }

    /// <summary>Brings the tables of an earlier server, or none, up to date.</summary>
    void Prepare(string path)
    {
        using var transaction = writer.BeginTransaction();
        var data = new Transaction(writer, transaction);
        int version = (int)data.Find<long>("PRAGMA user_version");
        if (version > Schema.Steps.Length) throw new InvalidDataException($"{path} was written by a newer server.");
        foreach (string step in Schema.Steps[version..]) data.Execute(step);
        data.Execute($"PRAGMA user_version = {Schema.Steps.Length}");
        transaction.Commit();
    }

    void Run(string sql)
    {
        using var command = writer.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }
}
