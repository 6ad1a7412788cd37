namespace Zuvanta.Server.Storage;

/// <summary>The file with the players' data can't be used.</summary>
public sealed class DatabaseException(string path, DatabaseFault fault, Exception reason) : IOException($"{path} can't be used: {reason.Message}", reason)
{
    public string Path => path;

    public DatabaseFault Fault => fault;
}
