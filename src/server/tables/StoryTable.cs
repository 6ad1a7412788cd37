/*
 * Maps ids to stories and checks each entry against the tables of girls, festivals, outfits and
 * gifts, yielding a sentence for each rule broken.
 */
namespace Zuvanta.Server.Tables;

/// <summary>The stories by their ids, in the order in which they are listed.</summary>
sealed class StoryTable : Dictionary<string, Story>, ITable
{
    public static string Name => "stories";

    public IEnumerable<string> FindFaults(GameTables tables)
    {
        foreach (var (id, story) in this)
        {
            // The length has to be tested first: GirlOf cuts three characters after the prefix, so
            // "6121" would make Substring throw.
            if (id.Length != 8) yield return $"{id} isn't an id of eight digits.";
            else if (Story.GirlOf(id) is { } girl && !tables.Girls.ContainsKey(girl)) yield return $"{id} belongs to no girl.";
            // A story without a predecessor has null here and is skipped; one that waits for
            // itself could never be opened.
            if (story.Unlock.After is { } before && (before == id || !ContainsKey(before))) yield return $"{id} waits for {before}, which nobody can read before.";
            if (story.Unlock.Event is { } festival && !Array.Exists(tables.Get<FestivalTable>().Turns, kind => kind.Id == festival))
                yield return $"{id} belongs to festival {festival}, which never comes.";
            foreach (var (number, battle) in story.Battles)
                if (!tables.SeenOutfits.Contains(battle.Opponent)) yield return $"Nobody can play battle {number} of {id} as {battle.Opponent}.";
        }
        foreach (string fault in Gift.FindFaults(tables, Values.Select(static story => story.Reward))) yield return fault;
    }
}
