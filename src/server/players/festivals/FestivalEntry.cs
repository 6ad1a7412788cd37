namespace Zuvanta.Server.Players;

/// <summary>What it costs to play at a festival.</summary>
static class FestivalEntry
{
    /// <summary>Stands for as many as one likes.</summary>
    const int Unlimited = -1;

    public static int CountFree(Work work, Player player, FestivalTable.Kind kind) =>
        kind.Entry is { } terms ? player.Get<Festivities>().entries.GetValueOrDefault(kind.Id, new()).CountOn(work.Today, terms) : Unlimited;

    public static bool IsCovered(Work work, Player player, FestivalTable.Kind kind) =>
        kind.Entry is not { } terms || CountFree(work, player, kind) > 0 || Till.CanPay(player, terms.Price);

    /// <summary>Takes a free match if there is one, and the price if not.</summary>
    public static void Take(Work work, Player player, FestivalTable.Kind kind)
    {
        if (kind.Entry is { } terms && !BookOf(player, kind).Take(work.Today, terms)) Till.Pay(player, terms.Price);
    }

    /// <summary>Sells a match that can be played later; false if the player can't pay for it.</summary>
    public static bool Buy(Work work, Player player, FestivalTable.Kind kind)
    {
        if (kind.Entry is not { } terms || !Till.Pay(player, terms.Price)) return false;
        var book = BookOf(player, kind);
        (book.left, book.last_day) = (book.CountOn(work.Today, terms) + 1, work.Today);
        return true;
    }

    static RationBook BookOf(Player player, FestivalTable.Kind kind)
    {
        var entries = player.Get<Festivities>().entries;
        if (!entries.TryGetValue(kind.Id, out var book)) entries[kind.Id] = book = new();
        return book;
    }
}
