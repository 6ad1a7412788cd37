namespace Zuvanta.Collection;

/// <summary>The player's decks by their numbers.</summary>
public enum FudaeDeckState { Deck1 = 1, Deck2, Deck3 }
