/*
 * Goes through the tables in turn and yields a sentence, opening with the name of the JSON file,
 * where an entry breaks a rule or names an id that another table lacks. The sentences are made
 * lazily, so a caller has to enumerate to the end to learn of all faults. IsRising tests the lists
 * of experience, and GiftsIn gathers the gifts of four tables for one shared test at the end.
 * StagingTable, StartTable, StoryTable, RewardTable and VoiceTable state many of the same rules in
 * their own FindFaults, so a changed rule belongs in both places.
 */
namespace Zuvanta.Server.Tables;

/// <summary>Finds what in one table names something that isn't in another.</summary>
static class TableCheck
{
    /// <summary>One sentence for each fault.</summary>
    public static IEnumerable<string> FindFaults(GameTables tables)
    {
        foreach (var (id, girl) in tables.Girls)
        {
            if (!tables.Outfits.ContainsKey(GameTables.FirstOutfitOf(id))) yield return $"characters.json: {id} has no figure.";
            // The pattern wants exactly two numbers, the month first: [13, 1] and [5] are both
            // reported.
            if (girl.Birthday is not [>= 1 and <= 12, >= 1 and <= 31]) yield return $"characters.json: the birthday of {id} isn't a month and a day.";
            if (girl.Presents.Length != 5) yield return $"characters.json: {id} must like five presents best.";
            // An unknown id gives the default, which fails the pattern just as an item without
            // experience does, so one test finds both.
            foreach (string present in girl.Presents)
                if (tables.Items.GetValueOrDefault(present) is not { Exp: > 0 }) yield return $"characters.json: {id} likes {present}, which is no present in items.json.";
        }
        foreach (string id in tables.Items.Keys)
            if (id.Length != 8 || !id.All(char.IsAsciiDigit)) yield return $"items.json: {id} isn't an id of eight digits.";
        foreach (string currency in (string[])[Item.Coins, Item.FreeGems, Item.PaidGems])
            if (!tables.Items.ContainsKey(currency)) yield return $"items.json: the currency {currency} is missing.";

        // Reflection makes the public fields of JSONVoiceItems the list of valid occasions, so
        // renaming a field there changes what voices.json may say. The comparison heeds upper and
        // lower case.
        var occasions = typeof(JSONVoiceItems).GetFields().Select(static field => field.Name).ToHashSet();
        foreach (var line in tables.Voices)
            if (!occasions.Contains(line.Occasion)) yield return $"voices.json: nobody speaks on the occasion \"{line.Occasion}\".";
        // A voice id is "3" followed by the girl's id: for girl 101 it has to begin with 3101.
        foreach (var line in tables.HomeLines)
            if (!line.voice_id.StartsWith("3" + line.charactor_id, StringComparison.Ordinal)) yield return $"home-lines.json: {line.voice_id} isn't a line of {line.charactor_id}.";
        // The pattern fails for an empty list too, so there is at least one background, and the
        // last has no starting date.
        if (tables.Home.Backgrounds is not [.., { From: null }]) yield return "home.json: the last background must be there all year.";

        if (tables.Staging.Effects.All(effect => effect.Id != tables.Staging.AlwaysRandom)) yield return $"staging.json: there is no effect {tables.Staging.AlwaysRandom}.";
        if (tables.Staging.Movements.All(static option => option.Level > 1)) yield return "staging.json: a new girl has no movement.";
        if (tables.Staging.Effects.All(static option => option.Level > 1)) yield return "staging.json: a new girl has no effect.";

        var levels = tables.Levels;
        if (!IsRising(levels.Exp)) yield return "levels.json: each level must take more experience than the one before.";
        // The first cap holds before any break, so three breaks need four caps.
        if (levels.Caps.Length != levels.BreakExp.Length + 1) yield return "levels.json: each break needs a highest level after it.";
        // Level 1 takes no experience, so a list of 99 steps reaches level 100 and a cap of 101 is
        // reported. The test for an empty list comes first because Max throws on one.
        if (levels.Caps.Length == 0 || levels.Caps.Max() > levels.Exp.Length + 1) yield return "levels.json: the highest level is beyond the table of experience.";

        foreach (string item in tables.Start.Items.Keys)
            if (!tables.Items.ContainsKey(item)) yield return $"start.json: there is no item {item}.";
        foreach (string title in tables.Start.Titles)
            if (!tables.Titles.ContainsKey(title)) yield return $"start.json: there is no title {title}.";
        if (tables.LoginBonus.Days.Length == 0) yield return "login-bonus.json: there are no days.";
        foreach (var (id, raid) in tables.Raids)
            if (!tables.Items.ContainsKey(raid.Reward) || raid.Hp <= 0) yield return $"raids.json: {id} needs a reward of items.json and something to strike at.";
        // Bounds must be exactly two numbers, and equal ones are reported as well: [100, 100]
        // leaves no score between them.
        foreach (var (key, bounds) in tables.Ranks)
            if (bounds is not [var down, var up] || down >= up) yield return $"ranks.json: {key} needs a lower and a higher score.";
        if (!tables.Ranks.ContainsKey("010")) yield return "ranks.json: the first rank is missing.";

        // The first two characters of a key tell the rank, so "010" and "011" count as one. Lost
        // and Computers hold one number for each such rank, not for each key.
        int ranks = tables.Ranks.Keys.Select(static key => key[..2]).Distinct().Count();
        var score = tables.Rewards.Score;
        if (score.Lost.Length != ranks || score.Computers.Length != ranks) yield return $"rewards.json: defeats and computers need a number for each of the {ranks} ranks.";
        if (tables.Rewards.Favourites.Lots.Length != 5) yield return "rewards.json: a girl likes five presents best.";
        foreach (string item in tables.Rewards.Presents.Lots.Keys.Append(score.Guard.Ticket))
            if (!tables.Items.ContainsKey(item)) yield return $"rewards.json: there is no item {item}.";

        var names = tables.Rankings.Computers.Names;
        // A name joins one of each half, so 20 first and 30 second halves are enough for 600
        // computer players.
        if (names.First.Length * names.Second.Length < tables.Rankings.Computers.Count) yield return "rankings.json: there are more computer players than names.";

        var arts = tables.CardArts;
        if (!IsRising(arts.Exp)) yield return "card-arts.json: each level must take more experience than the one before.";
        foreach (string item in arts.Items.Keys)
            if (!tables.Items.ContainsKey(item)) yield return $"card-arts.json: there is no item {item}.";
        if (arts.Items.Count != 5 || arts.Items.Values.Any(static exp => exp <= 0)) yield return "card-arts.json: cards are cared for with five items, each of which must be worth something.";
        if (arts.Cards.Length != CardArtTable.CardCount || arts.Cards.Any(static card => card.Length != 2)) yield return "card-arts.json: all 48 cards need a name and a text.";
        // Both lists must open with an entry that needs no matches, since a new player has played
        // none; an empty list fails as well.
        if (arts.Series is not [{ Matches: 0 }, ..] || arts.Backs is not [{ Matches: 0 }, ..]) yield return "card-arts.json: the first series and the first back belong to everybody.";
        foreach (var series in arts.Series)
            if (!tables.Outfits.ContainsKey(series.Girl)) yield return $"card-arts.json: there is no outfit {series.Girl}.";

        foreach (var (id, story) in tables.Stories)
        {
            // The else matters: GirlOf takes three characters after its prefix and would throw on
            // an id that is too short.
            if (id.Length != 8) yield return $"stories.json: {id} isn't an id of eight digits.";
            else if (Story.GirlOf(id) is { } girl && !tables.Girls.ContainsKey(girl)) yield return $"stories.json: {id} belongs to no girl.";
            // Only a story waiting for itself or for an unknown id is found here; longer circles
            // aren't followed.
            if (story.Unlock.After is { } before && (before == id || !tables.Stories.ContainsKey(before))) yield return $"stories.json: {id} waits for {before}, which nobody can read before.";
            foreach (var (number, battle) in story.Battles)
                if (!tables.SeenOutfits.Contains(battle.Opponent)) yield return $"stories.json: nobody can play battle {number} of {id} as {battle.Opponent}.";
        }

        // Gifts are tested together after the other rules, so a bad one is reported under the name
        // of its table but without its place there.
        foreach (var (table, gift) in GiftsIn(tables))
            if (!Gifts.CanBeGiven(tables, gift.Item) || gift.Count <= 0) yield return $"{table}.json: {gift.Count} of {gift.Item} can't be given.";
    }

    /// <summary>
    /// Compares the list with its own distinct, positive, sorted values, which is equal only if it
    /// already rises strictly from above 0. [10, 30, 30] shrinks to [10, 30] and fails, as do [0,
    /// 10] and [30, 10]; an empty list passes.
    /// </summary>
    static bool IsRising(int[] exp) => exp.SequenceEqual(exp.Distinct().Where(static exp => exp > 0).Order());

    /// <summary>
    /// Each gift is paired with its file name without the ending, which the caller adds. A further
    /// table that holds gifts has to be added here for this check to see them.
    /// </summary>
    static IEnumerable<(string Table, Gift Gift)> GiftsIn(GameTables tables) =>
    [
        .. tables.LoginBonus.Days.Select(static gift => ("login-bonus", gift)),
        .. tables.Boards.SelectMany(static board => board.Days).Select(static gift => ("boards", gift)),
        .. tables.CardArts.Rewards.Values.Select(static gift => ("card-arts", gift)),
        .. tables.Stories.Values.Select(static story => ("stories", story.Reward)),
    ];
}
