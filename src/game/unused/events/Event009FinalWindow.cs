namespace Zuvanta.Events;

/// <summary>An earlier name of the offer to multiply medals.</summary>
public sealed class Event009FinalWindow() : EventBonusUpWindow("GameKoikoi/Event009FinalWindow");
