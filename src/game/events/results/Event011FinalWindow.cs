namespace Zuvanta.Events;

/// <inheritdoc cref="EventFinalWindow"/>
public sealed class Event011FinalWindow() : EventFinalWindow("GameKoikoi/Event011FinalWindow");
