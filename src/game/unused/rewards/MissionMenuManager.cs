namespace Zuvanta.Rewards;

/// <summary>Marks the menu of goals in scenes that name it.</summary>
public sealed class MissionMenuManager : Component;
