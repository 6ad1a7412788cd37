namespace Zuvanta.Server.Hosting;

/// <summary>One reading or change of players, and what it needs to know besides them.</summary>
class Work(PlayerData playerData, Transaction data)
{
    /// <summary>Days change at midnight in Japan.</summary>
    public static readonly TimeSpan Zone = TimeSpan.FromHours(9);

    readonly Dictionary<string, Player> players = [];

    public ServerSettings Settings => playerData.Settings;

    public GameTables Tables => playerData.Tables;

    public OpenMatches OpenMatches => playerData.OpenMatches;

    public Presence Presence => playerData.Presence;

    /// <summary>What is done to it counts only if the work is finished.</summary>
    public Transaction Data => data;

    public DateTimeOffset Now { get; } = playerData.Now;

    /// <summary>Number of the day.</summary>
    public int Today => (int)((Now + Zone).Ticks / TimeSpan.TicksPerDay);

    /// <summary>How much of the day has passed.</summary>
    public TimeSpan TimeOfDay => new((Now + Zone).Ticks % TimeSpan.TicksPerDay);

    /// <summary>A player with an account, the same object each time.</summary>
    public Player Find(string user)
    {
        if (!players.TryGetValue(user, out var player)) players[user] = player = new(data, user);
        return player;
    }

    /// <summary>Stores what has changed.</summary>
    public void Save()
    {
        foreach (var player in players.Values) player.Save();
    }

    /// <summary>What a reading changes would be lost.</summary>
    public void ExpectNoChange()
    {
        foreach (var player in players.Values) player.ExpectNoChange();
    }
}
