namespace Zuvanta.Server.Players;

/// <summary>The player's decks of card art. Each has an entry for every card and one for the back, always in the same order.</summary>
sealed class CardArt : IPlayerState
{
    public static string Name => "cards";

    /// <summary>From 1.</summary>
    public int selected = 1;

    public List<List<int>> decks = [];

    /// <summary>Experience of art that has any, by its id.</summary>
    public Dictionary<int, int> exp = [];

    /// <summary>What the player owns besides what matches bring.</summary>
    public List<int> gifts = [];

    public int ExpOf(int art) => exp.GetValueOrDefault(art);

    /// <summary>All art that a player owns, series after series.</summary>
    public static int[] OwnedBy(GameTables tables, Player player) =>
        [.. tables.CardArts.After(player.Get<Career>().Matches).Union(player.Get<CardArt>().gifts).Order()];

    /// <summary>A deck as the game is told of it.</summary>
    /// <param name="number">From 1.</param>
    public FudaeDeck Describe(GameTables tables, int number) => new()
    {
        deck_no = number,
        select_id = [.. decks[number - 1].Select(art => new FudaeData { fuda_id = art, level = tables.CardArts.LevelAt(ExpOf(art)) })],
    };
}
