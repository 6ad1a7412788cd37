namespace Zuvanta.Server.Players;

/// <summary>The player's decks of card art. Each has an entry for every card and one for the back, always in the same order.</summary>
sealed class CardArt : IPlayerState
{
    public static string Name => "cards";

    /// <summary>From 1.</summary>
    public int selected = 1;

    public List<List<int>> decks = [];

    /// <summary>Levels of owned art by its id.</summary>
    public Dictionary<int, int> levels = [];
}
