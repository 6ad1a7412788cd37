namespace Zuvanta.Rewards;

/// <summary>Marks the trophies in scenes that name them.</summary>
public sealed class TrophyManager : Component;
