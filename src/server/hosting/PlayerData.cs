namespace Zuvanta.Server.Hosting;

/// <summary>The way to the players for every part of the server, whether somebody has asked or not.</summary>
sealed class PlayerData(ServerSettings settings, GameTables tables, Database database)
{
    public ServerSettings Settings => settings;

    public GameTables Tables => tables;

    public Database Database => database;

    public OpenMatches OpenMatches { get; } = new();

    public Presence Presence { get; } = new();

    public DateTimeOffset Now => settings.Clock.GetUtcNow();

    public T Read<T>(Func<Work, T> work) => database.Read(data => work(new(this, data)));

    /// <summary>Runs a change of any number of players, which takes place as a whole or, if it throws, not at all.</summary>
    public Task<T> Change<T>(Func<Work, T> change) => database.Change(data =>
    {
        var work = new Work(this, data);
        var result = change(work);
        work.Save();
        return result;
    });
}
