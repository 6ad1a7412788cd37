namespace Zuvanta.Server.Tables;

/// <summary>Something that players can own.</summary>
/// <param name="Exp">Experience that it gives a girl as a present; 0 for what is none.</param>
sealed record Item(string Name, string Description, int Exp = 0)
{
    /// <summary>How the presents that every girl likes begin.</summary>
    public const string ForEverybody = "2001000";

    public const string Coins = "20020001", FreeGems = "20030001", PaidGems = "20030002";

    /// <summary>The kind of an item is part of its id.</summary>
    public static string TypeOf(string id) => id.Substring(1, 3);
}
