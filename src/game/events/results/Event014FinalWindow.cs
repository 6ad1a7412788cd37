namespace Zuvanta.Events;

/// <inheritdoc cref="EventFinalWindow"/>
public sealed class Event014FinalWindow() : EventFinalWindow("GameKoikoi/Event014FinalWindow");
