namespace Zuvanta.Server.Tables;

/// <summary>Some of an item, as the tables give it away.</summary>
sealed record Gift(string Item, int Count);
