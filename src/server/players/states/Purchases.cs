namespace Zuvanta.Server.Players;

/// <summary>What the player has bought in stores: the server's own record, by which it tells what is left and what has been credited.</summary>
sealed class Purchases : IPlayerState
{
    public static string Name => "purchases";

    /// <summary>In the order in which they were paid.</summary>
    public List<Purchase> made = [];

    /// <summary>When the player was born, as told before the first purchase for money; 0 if nobody has asked.</summary>
    public int birth_year, birth_month;

    /// <summary>The congratulations that have been shown. They don't come by themselves again.</summary>
    public SortedSet<int> offers_shown = [];

    public Purchase? Find(string transaction) => made.Find(purchase => purchase.transaction == transaction);

    public int Count(string product) => made.Count(purchase => purchase.product == product);

    public sealed class Purchase
    {
        public string transaction = "", product = "";

        /// <summary>In which it was paid.</summary>
        public int month;

        public int yen;
        public bool is_credited;
    }
}
