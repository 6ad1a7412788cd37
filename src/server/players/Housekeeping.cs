/*
 * Moves whatever the tables don't know from a player's bag, bonds, outfits and titles into the
 * attic, and brings it back once they know it again. Tidy does this first, then repairs the values
 * that depend on what is left, such as the shown titles and the main outfit.
 */
namespace Zuvanta.Server.Players;

/// <summary>Lets a player's things fit the tables, which may have changed since the last visit, so that nobody else has to ask whether something is known.</summary>
static class Housekeeping
{
    public static void Tidy(GameTables tables, Player player)
    {
        var attic = player.Get<Attic>();
        var (companions, titles, bag) = (player.Get<Companions>(), player.Get<Titles>(), player.Get<Bag>());
        Sort(bag.items, attic.items, tables.Items.ContainsKey);
        Sort(companions.bonds, attic.bonds, tables.Girls.ContainsKey);
        Sort(companions.outfits, attic.outfits, tables.Outfits.ContainsKey);
        Sort(titles.owned, attic.titles, tables.Titles.ContainsKey);

        foreach (var bond in companions.bonds.Values) bond.breaks = Math.Min(bond.breaks, tables.Levels.BreakExp.Length);
        if (!titles.owned.Contains(titles.first) || !titles.owned.Contains(titles.second)) titles.first = titles.second = Titles.None;
        // The next line falls back on the first outfit, so the list must not be empty by then.
        if (companions.outfits.Count == 0) companions.Add(GameTables.FirstOutfitOf(tables.Girls.Keys.Min(StringComparer.Ordinal)!));
        if (!companions.outfits.Contains(companions.main)) companions.main = companions.outfits[0];
        player.Get<Stamps>().Add(companions.MainGirl);
    }

    static void Sort(List<string> used, List<string> attic, Func<string, bool> isKnown)
    {
        // Otherwise both lists are rebuilt, with what returns from the attic behind what was kept.
        if (used.TrueForAll(id => isKnown(id)) && attic.Count == 0) return;
        string[] all = [.. used, .. attic];
        used.Clear();
        attic.Clear();
        foreach (string id in all) (isKnown(id) ? used : attic).Add(id);
    }

    static void Sort<T>(IDictionary<string, T> used, IDictionary<string, T> attic, Func<string, bool> isKnown)
    {
        // If an id is in both, the value in use stays and the one from the attic is dropped.
        Move(used, attic, id => !isKnown(id));
        Move(attic, used, isKnown);
    }

    /// <summary>What is there already stays.</summary>
    static void Move<T>(IDictionary<string, T> from, IDictionary<string, T> to, Func<string, bool> isMoved)
    {
        // The keys are copied first because the loop removes from the dictionary it reads.
        foreach (string id in from.Keys.Where(isMoved).ToArray())
            if (from.Remove(id, out var value)) to.TryAdd(id, value);
    }
}
