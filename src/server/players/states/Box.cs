namespace Zuvanta.Server.Players;

/// <summary>
/// Presents that wait until the player takes them. None is ever lost: what has waited too long, or has no room any more, comes to the player by itself.
/// </summary>
sealed class Box : IPlayerState
{
    public static string Name => "box";

    /// <summary>The oldest first.</summary>
    public List<Parcel> waiting = [];

    /// <summary>The last ones that were taken, the newest at the end.</summary>
    public List<Parcel> received = [];

    /// <summary>Number of the last present.</summary>
    public int last;

    /// <summary>The days of the year that have brought a present, each with its year.</summary>
    public List<string> celebrated = [];

    /// <summary>Puts something into a player's box.</summary>
    /// <param name="text">Why it is there, as the player reads it.</param>
    /// <param name="goal">The goal that it belongs to, if any.</param>
    public static void Put(Work work, Player player, Gift gift, string text, string goal = "")
    {
        var (box, terms) = (player.Get<Box>(), work.Tables.Get<BoxTable>());
        box.waiting.Add(new()
        {
            id = (++box.last).ToString(),
            item = gift.Item,
            count = gift.Count,
            text = text,
            goal = goal,
            until = work.Now.AddDays(terms.KeepDays).ToUnixTimeMilliseconds(),
        });
        if (box.waiting.Count > terms.Most) box.Take(work, player, box.Waiting(work.Tables).First());
    }

    /// <summary>What waits and can be given; the tables may have forgotten a thing for a while.</summary>
    public IEnumerable<Parcel> Waiting(GameTables tables) => waiting.Where(parcel => Gifts.CanBeGiven(tables, parcel.item));

    /// <summary>Gives a waiting present to the player and tells what it was.</summary>
    public ItemDataJSONFormat Take(Work work, Player player, Parcel parcel)
    {
        waiting.Remove(parcel);
        parcel.taken = work.Now.UtcDateTime;
        received.Add(parcel);
        if (received.Count > work.Tables.Get<BoxTable>().Received) received.RemoveAt(0);
        return Gifts.Give(work.Tables, player, parcel.Gift);
    }

    /// <summary>Brings what has waited too long to the player.</summary>
    public void Deliver(Work work, Player player)
    {
        long now = work.Now.ToUnixTimeMilliseconds();
        foreach (var parcel in Waiting(work.Tables).Where(parcel => parcel.until <= now).ToArray()) Take(work, player, parcel);
    }

    public sealed class Parcel
    {
        public string id = "", item = "", text = "", goal = "";
        public int count;

        /// <summary>How long it waits, in milliseconds.</summary>
        public long until;

        public DateTime? taken;

        public Gift Gift => new(item, count);
    }
}
