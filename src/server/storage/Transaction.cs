using Microsoft.Data.Sqlite;

namespace Zuvanta.Server.Storage;

/// <summary>One reading or change of the database. Parameters are named @1, @2 and so on.</summary>
sealed class Transaction(SqliteConnection connection, SqliteTransaction transaction)
{
    public void Execute(string sql, params object?[] values)
    {
        using var command = Command(sql, values);
        command.ExecuteNonQuery();
    }

    /// <summary>The first column of the first row; none if there is no row or nothing in it.</summary>
    public T? Find<T>(string sql, params object?[] values)
    {
        using var command = Command(sql, values);
        return command.ExecuteScalar() is T found ? found : default;
    }

    public List<T> List<T>(string sql, Func<SqliteDataReader, T> read, params object?[] values)
    {
        using var command = Command(sql, values);
        using var reader = command.ExecuteReader();
        var rows = new List<T>();
        while (reader.Read()) rows.Add(read(reader));
        return rows;
    }

    /// <summary>Runs a part of a change, and undoes it if it says so itself.</summary>
    public T Try<T>(Func<T> part, Func<T, bool> isKept)
    {
        const string start = "part";
        transaction.Save(start);
        var result = part();
        if (!isKept(result)) transaction.Rollback(start);
        return result;
    }

    SqliteCommand Command(string sql, object?[] values)
    {
        var command = connection.CreateCommand();
        command.Transaction = transaction;
        command.CommandText = sql;
        for (int i = 0; i < values.Length; i++) command.Parameters.AddWithValue($"@{i + 1}", values[i] ?? DBNull.Value);
        return command;
    }
}
