namespace Zuvanta.Server.Tables;

/// <summary>Something of which there is some each day. What isn't used waits, up to a limit.</summary>
record Ration(int ADay, int Most);
